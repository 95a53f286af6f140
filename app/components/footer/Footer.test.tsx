/*
 * Renders the footer with made-up settings and, where a test needs it, a page of editors' content
 * already in the store. The first test lets the footer load its content from faked answers; the
 * others check what it makes of the content, the settings and the environment. Links are compared
 * by their `href` within one part of the footer.
 */
import type { RootState } from "@app/reducer/reducers";
import { configureStore } from "@app/store/configureStore";
import { showInShop } from "@app/testing/showInShop";
import type { CmsComponent } from "@core/cms/types";
import type { SettingsSection } from "@core/configuration/configuration";
import { answerRequests, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { Footer } from "./Footer";

const settings: SettingsSection = {
  baseUrl: "https://shop.test",
  countryCode: "de",
  desktopBaseUrl: "https://desktop.test",
  desktopUrlMapperTemplate: "{0}/askmobile/?urlmapper_askmobile=true&url={1}",
  desktopDirectUrlTemplate: "{0}/askmobile/to/desktop?url={1}",
  trustedShopUrl: "https://trust.test",
  trustedShopId: "X1",
  cms: { imprint: "impressum", agb: "agb" },
};

const link = (fields: CmsComponent) => ({ className: "RESTCmsLinkComponentDTO", ...fields });
/**
 * Builds a page with the two slots that the tests fill: the list of links and the text holding the
 * social links.
 */
const footPage = (links: CmsComponent[], text = "") => ({
  code: "mobile_footpage",
  contentSlots: [
    { position: "links", components: links },
    { position: "socialmediabar", components: [{ className: "RESTCmsTextImageComponentDTO", text }] },
  ],
});

function openFooter(page?: ReturnType<typeof footPage>, desktopUrl?: string) {
  // Keeps the store's initial `cms` state and adds the page as if it had been loaded with success.
  // Without a page the footer starts with nothing loaded.
  const cms: RootState["cms"] = {
    ...configureStore().getState().cms,
    ...(page && { footpageData: { cmspage: page, success: true } }),
  };
  const config = testConfig(settings, ["footerImprint", "footerAgb", "footerPriceDisclaimer"]);
  const { page: element } = showInShop(<Footer desktopUrl={desktopUrl} />, { config, state: { cms } });
  const links = (list: string) =>
    Array.from(element.querySelectorAll(`${list} a`), (anchor) => anchor.getAttribute("href"));
  return { element, links };
}

it("loads its content once, when the customer first sees a footer", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  // Gives every element a box from 100 to 150 pixels down the page, so that the footer can count
  // as seen. A test DOM without layout would report zeros.
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockReturnValue(new DOMRect(0, 100, 300, 50));
  // The disclaimer succeeds and the request for the page fails, so one run covers both outcomes.
  const sent = answerRequests(({ url }) =>
    url.includes("special-offer-info-text")
      ? json({ data: { text: 'Incl. VAT, <a href="/cms/page/agb">details</a>' } })
      : json({ success: false, errorDetails: { errors: [{ message: "No such page" }] } }),
  );
  const { element, links } = openFooter();
  // Rendering alone must not ask for anything; the requests follow once the footer is found
  // visible.
  expect(sent).toEqual([]);

  await vi.waitFor(() => expect(element.querySelector(".footer__deliverycosts a")).not.toBeNull());
  const disclaimer = element.querySelector(".footer__deliverycosts a");
  // The editors' link to "/cms/page/agb" has become a click handler that leads to "/c/agb" inside
  // the shop.
  expect(disclaimer?.getAttribute("onclick")).toContain("handleClick(event, '/c/agb')");
  await vi.waitFor(() => expect(console.error).toHaveBeenCalledWith("No such page"));
  // With the page missing, the links come from the `cms` settings.
  expect(links(".footer__inner")).toEqual(["/c/impressum", "/c/agb"]);

  openFooter();
  // Gives a second footer time to ask. The count has to stay at two, one request for each kind of
  // content.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(sent).toHaveLength(2);
});

it("shows the links that the editors chose", () => {
  // A page code wins over the address beside it, a category code becomes a category address, and
  // other addresses stay as they are. A link without a name or without a target is left out.
  const { links } = openFooter(
    footPage([
      link({ linkName: "Imprint", pageCode: "impressum", url: "/elsewhere" }),
      link({ linkName: "Sofas", categoryCode: "C1" }),
      link({ linkName: "Jobs", url: "https://jobs.test/" }),
      link({ linkName: "Call us", url: "tel:+431234" }),
      link({ linkName: "", pageCode: "nameless" }),
      link({ linkName: "Nowhere" }),
    ]),
  );
  expect(links(".footer__inner")).toEqual([
    "/c/impressum",
    "/categories/C1",
    "https://jobs.test/",
    "tel:+431234",
  ]);
});

it("keeps the legal links where the editors chose none", () => {
  // The slot is not empty, but its component is no link, so the legal links still appear.
  const { links } = openFooter(footPage([{ className: "RESTCmsParagraphComponentDTO", text: "x" }]));
  expect(links(".footer__inner")).toEqual(["/c/impressum", "/c/agb"]);
});

// The block is taken over when it stands in one line, without the text around it. Spread over two
// lines it counts as missing.
it.each([
  [
    "in one line",
    `<p>x</p>\n<div class='socialLinks'><a class="facebook-icon" href="https://social.test/a">f</a></div><p>y</p>`,
    "https://social.test/a",
  ],
  ["over two lines", `<div class='socialLinks'>\n<a href="https://social.test/a">f</a></div>`, undefined],
  ["missing", "<p>x</p>", undefined],
])("shows the block of social links: %s", (_, text, address) => {
  const bar = openFooter(footPage([], text)).element.querySelector(".footer__socialmediabar--grid");
  expect(bar?.querySelector("a")?.getAttribute("href")).toBe(address);
  // Where no address is expected this compares with undefined, which holds if the bar itself is
  // not rendered; an empty bar would give an empty string.
  expect(bar?.textContent).toBe(address && "f");
});

it("leads to the desktop shop, except in the phone app", () => {
  const addresses = (desktopUrl?: string) =>
    openFooter(undefined, desktopUrl).links(".footer__external-links");
  const desktop = "https://desktop.test";
  // Without an address of its own the screen leads to the desktop shop's base address, which fills
  // both placeholders of the template.
  expect(addresses()).toEqual([`${desktop}/askmobile/?urlmapper_askmobile=true&url=${desktop}`]);
  expect(addresses(`${desktop}/p/1#ratings`)).toEqual([
    `${desktop}/askmobile/to/desktop?url=${desktop}/p/1#ratings`,
  ]);
  // Set before the next footer is rendered, because the footer reads the environment while
  // rendering.
  setEnvironment({ isNative: true });
  expect(addresses()).toEqual([]);
});

it("opens the certificate of the trust seal", () => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  openFooter().element.querySelector<HTMLElement>(".footer__trustedshop")?.click();
  // The returned promise keeps the test running until the window has been asked for.
  return vi.waitFor(() =>
    expect(open).toHaveBeenCalledWith("https://trust.test/shop/certificate.php?shop_id=X1&tb", "_blank"),
  );
});
