/*
 * Opens the shop at the address of a screen below a product, or of a bargain, and checks what it
 * draws, requests and leaves in the address. Each test hands openProductShop a start address and a
 * table from request path to answer, then moves on by links and button presses. Answers arrive
 * asynchronously, so their effects are polled for; a plain expect right after a step demands that
 * the result is already there.
 */
import { accepted, lost } from "@app/testing/basketShop";
import { heldBack, openProductShop, productAnswer } from "@app/testing/productShop";
import { answerMaps } from "@core/testing/answerMaps";
import { fill } from "@core/testing/fill";
import { expect, it, vi } from "vitest";

const SERVICES = "cms/components/pay,productdetail-service-reserveandcollect,";
/**
 * Each component's text is its own code, so a screen's text spells out what it drew and in which
 * order: components("van", "store") reads "vanstore". It returns a function so that a repeated
 * request gets a fresh answer.
 */
const components =
  (...codes: string[]) =>
  () =>
    accepted({ components: codes.map((code) => ({ code, text: code })) });

it("loads what is told about delivery once for each product, also by a link from product to product", async () => {
  const shop = await openProductShop("/p/1/delivery?x=1", {
    "product/1": productAnswer("1", {}, { cmsContent: { shippingInfoTab: ["van", "store"] } }),
    "product/2": productAnswer("2"),
    "cms/components/van,store": components("van", "store"),
  });
  const text = () => shop.find(".productdetails--delivery")?.textContent;
  await expect.poll(text).toBe("vanstore");
  // The address began with the bare code 1. It is brought to the product's own path, and both the
  // screen's part and the query must survive that.
  expect(shop.history.getCurrentPath()).toBe("/p/sofa-1/delivery?x=1");

  shop.go("/p/sofa-2/delivery");
  await shop.showsProduct("2");
  // Product 2 names no delivery components, so the text of product 1 must not linger.
  expect(text()).toBe("");
  shop.go("/p/sofa-1/delivery");
  // Not polled: what was loaded before must be drawn at once on the way back.
  expect(text()).toBe("vanstore");
  expect([...shop.sentTo("product/1"), ...shop.sentTo("cms/components/van,store")]).toHaveLength(2);
});

it("shows the services that a product has, and its data sheets in any case", async () => {
  const dataSheets = [{ dataSheetName: "Guide", dataSheetUrl: "/guide.pdf" }];
  const shop = await openProductShop("/p/sofa-1/service", {
    "product/1": productAnswer("1", { sellable: true, reserveable: true }),
    "product/2": productAnswer("2", { sellable: true }),
    "product/3": productAnswer("3", { reserveable: true }, { dataSheets }),
    [SERVICES]: components("pay", "productdetail-service-reserveandcollect"),
  });
  const text = () => shop.find(".productdetails--service")?.textContent;
  await expect.poll(text).toBe("payproductdetail-service-reserveandcollect");
  shop.go("/p/sofa-2/service");
  await expect.poll(text).toBe("pay");
  shop.go("/p/sofa-3/service");
  // Product 1 is sellable and reserveable and shows both services, product 2 is only sellable and
  // shows "pay". Product 3 is given reserveable alone and shows neither, but its data sheet still
  // appears.
  await expect.poll(text).toBe("Guide");
  expect(shop.sentTo(SERVICES)).toHaveLength(1);
});

it.each([
  ["delivery", "cms/components/van"],
  ["service", SERVICES],
])("says that the %s texts were lost, and loads them again", async (screen, path) => {
  // Only the first request is lost, so the button in the alert leads to the answer "pay".
  const answer = vi.fn<() => Response | Promise<Response>>(components("pay")).mockImplementationOnce(lost);
  const shop = await openProductShop(`/p/sofa-1/${screen}`, {
    "product/1": productAnswer("1", { sellable: true }, { cmsContent: { shippingInfoTab: ["van"] } }),
    [path]: answer,
  });
  await shop.press("[role=alert] button");
  // Compares the whole screen's text, so an error message left standing would fail it.
  await expect.poll(() => shop.find(".productdetails")?.textContent).toBe("pay");
});

it("lists the stores with their stock, tells a failure, and searches before the product is there", async () => {
  answerMaps();
  const availabilityInfo = [true, false].map((availableInWarehouse, n) => ({
    code: `S${n}`,
    availableInWarehouse,
  }));
  // The answers are keyed by coordinates: the search for Graz asks with 47/15, the one for Linz
  // with 48/14, which is lost for product 1 but answered for product 2.
  const shop = await openProductShop("/p/sofa-1/availability", {
    "product/1": productAnswer("1"),
    "product/1/deliveryinfo?latitude=47&longitude=15": () => accepted({ availabilityInfo }),
    "product/1/deliveryinfo?latitude=48&longitude=14": lost,
    "product/2": heldBack(productAnswer("2")),
    "product/2/deliveryinfo?latitude=48&longitude=14": () => accepted({ availabilityInfo }),
  });
  async function search(place: string) {
    fill(await shop.appears<HTMLInputElement>(".location-search input"), place);
    await shop.press(".location-search__btn");
  }

  await search("Graz");
  await shop.appears(".available[data-tracking-code=S0] + .no-availability[data-tracking-code=S1]");
  await search("Linz");
  // The stores found for Graz must go when the next search fails, or they would pass for those of
  // Linz.
  await expect.poll(() => shop.find(".shoplist__shop")).toBeNull();
  expect(shop.find(".info-message")).not.toBeNull();

  // Nothing is typed again, so the place last searched for must carry over to product 2, whose own
  // answer is still held back.
  shop.go("/p/sofa-2/availability");
  await shop.appears(".shoplist__shop");
  // They stay when the screen that was left has gone.
  await expect.poll(() => document.querySelectorAll(".transition-group__content")).toHaveLength(1);
  expect(shop.find(".shoplist__shop")).not.toBeNull();
});

it("closes an energy label that a link has opened to its product, and sells nothing there", async () => {
  const shop = await openProductShop("/p/1/image/label/zoom?EELABEL=TRUE", {
    "product/1": productAnswer("1", { eeLabel: { hashCode: "label" } }),
  });
  await shop.appears(".productzoom img[src*=label]");
  await expect.poll(shop.history.getCurrentPath).toBe("/p/sofa-1/image/label/zoom?EELABEL=TRUE");
  expect(shop.find(".btn--cart")).toBeNull();

  await shop.press(".zoomimage__close");
  expect(shop.history.getCurrentPath()).toBe("/p/sofa-1");
});

it.each([
  [{ street: "Main Street", postalcode: "8010", town: "Graz" }, 1],
  [{ town: "Graz" }, 0],
])("shows a bargain with the way to its store at %j", async (address, windows) => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  // The given address overrides the blanks. With only a town, street and postal code stay empty
  // and the button opens no window.
  const subsidiary = { code: "S1", name: "Graz", address: { street: "", postalcode: "", ...address } };
  const desktopUrl = "https://www.shop.test/h/sofa-1";
  const shop = await openProductShop("/h/1", {
    "product/1": productAnswer("1", { desktopUrl }, { subsidiary }),
  });
  await shop.showsProduct("1");
  await expect.poll(shop.viewedCodes).toEqual(["1"]);
  expect(shop.history.getCurrentPath()).toBe("/h/sofa-1");

  await shop.press(".product__subsidiary_route button");
  expect(open).toHaveBeenCalledTimes(windows);
});
