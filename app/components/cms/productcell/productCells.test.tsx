/*
 * Draws campaigns, product offers, product cell containers and hotspot pictures through
 * `showInShop` and checks what ends up on the page, in the store and in the requests. Products
 * reach a component by three ways: in its own data, by actions dispatched to the store, or by
 * answers to requests. `codesIn` then reads back which tiles were drawn and in what order. Tests
 * that count requests call `answerRequests` before they draw, and the list it returns grows with
 * each request. Changes after the first drawing go through `update`, and answers that arrive later
 * are awaited with `vi.waitFor`.
 */
import { openModal } from "@app/actions/modal";
import { actiontypes } from "@app/actiontypes";
import { showInShop } from "@app/testing/showInShop";
import type { CmsHotspotImage, CmsProductCellContainer } from "@core/cms/types";
import { savePeeriusData } from "@core/Peerius";
import { storage } from "@core/storage/storage";
import type { Action } from "@core/store/action";
import { answerRequests, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { ComponentProps } from "react";
import { describe, expect, it, vi } from "vitest";
import { CmsFredhopperCampaignComponent } from "./CmsFredhopperCampaignComponent";
import { CmsHotspotImageComponent } from "./CmsHotspotImageComponent";
import { CmsProductCellContainerComponent } from "./CmsProductCellContainerComponent";
import { CmsProductOfferComponent } from "./CmsProductOfferComponent";

/**
 * The grid width of 2 shapes results further down: a list breaks into rows of two, and an
 * advertisement two columns wide finds no place.
 */
const config = testConfig({ baseUrl: "https://shop.test", baseImageUrl: "/i/", cms: { maxGridWidth: 2 } });

/** A product cell; its name is its code. */
const cell = (code: string) => ({
  type: "PRODUCTDATA",
  selectedVariantCode: code,
  variantProductWrapperMap: { [code]: { data: { code, name: code } } },
});

/**
 * Works on a whole page, a row or a single slide, and keeps the order of the document. A slide
 * without a tile gives an empty list.
 */
const codesIn = (page: HTMLElement) =>
  Array.from(page.querySelectorAll<HTMLElement>(".producttile"), ({ dataset }) => dataset.trackingCode);

/** Answers with the products that were asked for. */
const answerCells = () =>
  answerRequests(({ url }) => {
    // Splitting an empty `codes` parameter gives one empty string, which the filter removes, so
    // that no product without a code is answered.
    const codes = new URL(url).searchParams.get("codes")?.split(",").filter(Boolean) ?? [];
    return json({ listingData: codes.map(cell) });
  });

describe("a campaign", () => {
  const items = ["1", "2", "3", "4", "5"].map((code) => ({ code, name: code, price: 5 }));

  function showCampaign(props: ComponentProps<typeof CmsFredhopperCampaignComponent>) {
    return showInShop(<CmsFredhopperCampaignComponent {...props} />, { config });
  }

  it("stands in rows with its title, also products without a name", () => {
    const component = {
      items: [...items.slice(1), { code: "x", name: "" }],
      title: "T",
      representationType: "LIST",
    };
    const { page } = showCampaign({ component, columns: 3 });
    expect(page.querySelector("h1")?.textContent).toBe("T");
    // Five products with `columns: 3` still stand two in a row, as `maxGridWidth` is 2, and the
    // last row holds the nameless one alone.
    const rows = Array.from(page.querySelectorAll<HTMLElement>(".productlist__row"), codesIn);
    expect(rows).toEqual([["2", "3"], ["4", "5"], ["x"]]);
  });

  it("goes through a carousel, which leaves out products without a name", () => {
    const component = {
      items: [{ code: "x", name: "" }, ...items],
      title: "T",
      restType: "Campaign",
      uid: "c1",
    };
    const { page } = showCampaign({ component });
    expect(page.querySelector("h2")?.textContent).toBe("T");
    expect(page.querySelectorAll(".slick-slide")).toHaveLength(5);
    // There is a slide for each of the five named products, but only the first two slides hold a
    // tile so far.
    expect(codesIn(page)).toEqual(["1", "2"]);
    expect(
      page.querySelector(".cmscarousel[data-tracking-scope=Campaign][data-tracking-code=c1]"),
    ).toBeTruthy();
  });

  it.each(["LIST", undefined])(
    "has room for an advertisement as wide as a tile (%s)",
    (representationType) => {
      const advertisement = (id: string, resultGridWidth: number) => ({
        type: "CAMPAIGNDATA",
        id,
        resultGridWidth,
        imageUrl: "https://media.test/a.png",
        link: `c/${id}`,
      });
      const component = {
        items: [advertisement("wide", 2), cell("1"), advertisement("sale", 1)],
        representationType,
      };
      const { page } = showCampaign({ component, isProductCellComponent: true });
      const links = Array.from(page.querySelectorAll("a"), (link) => link.getAttribute("href"));
      // The set removes repeated links to one address. The advertisement with a width of 2 is
      // gone, while the one with a width of 1 stands after the product.
      expect([...new Set(links)]).toEqual(["/p/1", "/c/sale"]);
    },
  );

  // Each case is wrapped in an array of its own, because `it.each` spreads a row into arguments:
  // `[[]]` passes an empty list. The parameter hides the `items` of the whole block.
  it.each([[undefined], [[]], [[{ code: "x", name: "" }]]])("draws no title above nothing: %j", (items) => {
    expect(showCampaign({ component: { items, title: "T" } }).page.innerHTML).toBe("");
  });

  // Following a product link closes the `addtocart` dialog but leaves the `error` dialog open. The
  // address changes in both cases.
  it.each([
    ["addtocart", false],
    ["error", true],
  ])("opens a product in front of a dialog of the type %s, which stays: %s", (notificationType, stays) => {
    const { page, store, history } = showCampaign({ component: { items } });
    store.dispatch(openModal({ notificationType }));
    update(() => page.querySelector("a")?.click());
    expect(history.location.pathname).toBe("/p/1");
    expect(store.getState().modal.open).toBe(stays);
  });
});

// Without a link `querySelector` gives null and the optional chain turns that into `undefined`,
// which is why the last two cases expect `undefined` and not null.
it.each([
  [{ pk: "77", mainPicture: { hashCode: "o1" } }, "/monthlyoffers/77"],
  [{ pk: "77", mainPicture: {} }, undefined],
  [{ mainPicture: { hashCode: "o1" } }, undefined],
])("leads from the product offer %j to %s", (component, expected) => {
  const { page } = showInShop(<CmsProductOfferComponent component={component} />, { config });
  expect(page.querySelector("a")?.getAttribute("href")).toBe(expected);
});

describe("a product cell container", () => {
  function showContainer(component: CmsProductCellContainer, props = {}) {
    return showInShop(<CmsProductCellContainerComponent component={component} {...props} />, { config });
  }

  const campaign = { productProvider: "ASYNC", campaign: "A", asyncLoadingAnimation: "PROGRESS" };
  const request: Action = { type: "REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT" };
  const failure: Action = { type: "REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_FAILURE", data: { errors: [] } };
  // Each campaign gets one product named after it, so the code of a tile tells which campaign it
  // was taken from: `success("B", "A")` brings `of B` and `of A`.
  const success = (...ids: string[]): Action => ({
    type: "REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_SUCCESS",
    data: { campaigns: ids.map((campaignId) => ({ campaignId, items: [cell(`of ${campaignId}`)] })) },
  });

  it("shows its campaign, whatever other pages and dialogs load afterwards", () => {
    const { page, store } = showContainer(campaign);
    const dispatch = (action: Action) => update(() => void store.dispatch(action));
    expect(page.innerHTML).toBe("");
    dispatch(request);
    expect(page.querySelector(".cmsproductcellcontainer")).toBeTruthy();
    // A stands second in the answer, so taking simply the first campaign would show `of B` here.
    dispatch(success("B", "A"));
    expect(codesIn(page)).toEqual(["of A"]);

    // A new request, an answer without A and a failure each come after the goods are there, and
    // none of them may clear the page.
    for (const action of [request, success("C"), failure]) {
      dispatch(action);
      expect(codesIn(page)).toEqual(["of A"]);
    }
  });

  it("shows the goods that its own page has of a campaign", () => {
    const { page, store } = showContainer(campaign, { cmsPageCode: "start" });
    // Both answers carry a campaign A, and the one for the other page comes last. It must not
    // replace the goods that came for `start`.
    for (const cmsPageCode of ["start", "other"]) {
      const campaigns = [{ campaignId: "A", items: [cell(`of ${cmsPageCode}`)] }];
      const data = { cmsPageCode, campaigns };
      update(() => void store.dispatch({ type: "REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_SUCCESS", data }));
    }
    expect(codesIn(page)).toEqual(["of start"]);
  });

  it("shows nothing when its campaign fails or is not there", () => {
    const { page, store } = showContainer(campaign);
    // Both rounds use the same store, and each begins with a new request, so the second also
    // starts from a state in which a failure was left behind.
    for (const end of [failure, success("B")]) {
      update(() => void store.dispatch(request));
      update(() => void store.dispatch(end));
      expect(page.innerHTML).toBe("");
    }
  });

  // The expected parts are looked for in the address of the single request; `undefined` means that
  // no request may be sent, as when a campaign code is missing or the provider is unknown.
  it.each([
    [{ ...campaign, maxShown: 3 }, ['"cmsPageCode":"none"', '[{"campaignId":"A","maxShown":3}]']],
    [{ productProvider: "RECENTLY_VIEWED" }, ["codes=2,1"]],
    [{ productProvider: "ASYNC" }, undefined],
    [{ productProvider: "ELSEWHERE", campaign: "A" }, undefined],
  ])("loads the products of %j itself where no page does", async (component, expected) => {
    storage.local().set("recentlyViewedProducts", ["2", "1"]);
    const sent = answerCells();
    showContainer(component);
    // The same component is drawn twice: first without `standalone`, which must send nothing, then
    // with it. The request counted below therefore belongs to the second drawing.
    expect(sent).toHaveLength(0);
    showContainer(component, { standalone: true });
    await vi.waitFor(() => expect(sent).toHaveLength(expected ? 1 : 0));
    // The campaign case sends JSON within the address, so its quotes and brackets can be compared
    // only after decoding.
    for (const part of expected ?? []) expect(decodeURIComponent(sent[0]?.url ?? "")).toContain(part);
  });

  it("asks once for each report of the recommendation service, also when that fails", async () => {
    // A request is already in the list when its answer is made, so a length of 1 means the first
    // one, which fails. For the others the greedy pattern cuts up to the last equals sign, which
    // works as long as the codes stand at the end.
    const sent = answerRequests(({ url }) =>
      sent.length === 1 ? json({}, 404) : json({ listingData: url.replace(/.*=/, "").split(",").map(cell) }),
    );
    const { page, store } = showContainer({ productProvider: "PEERIUS", campaign: "home", maxShown: 2 });
    // Plays the recommendation service: stores the codes under a position on the page, with 7 as
    // the `recId` that the drawn markup has to carry.
    const report = (position: string, codes: string[]) =>
      update(() => {
        const data = codes.map((selectedVariantCode) => ({ recId: 7, selectedVariantCode }));
        store.dispatch(savePeeriusData({ [position]: data }));
      });
    expect(page.innerHTML).toBe("");

    report("home", ["1", "2", "3"]);
    await vi.waitFor(() => expect(store.getState().productcell.peeriusContentError).toBeTruthy());
    // A report for another position changes the stored data but not what `home` shows, so it must
    // not set off a second attempt after the failure.
    report("basket", ["9"]);
    await vi.waitFor(() => expect(page.innerHTML).toBe(""));
    expect(sent).toHaveLength(1);

    report("home", ["4", "5", "6"]);
    await vi.waitFor(() => expect(codesIn(page)).toEqual(["4", "5"]));
    // Three codes were reported each time, but `maxShown: 2` cuts them before the request, not
    // only before drawing.
    expect(sent.map(({ url }) => url.replace(/.*codes=/, ""))).toEqual(["1,2", "4,5"]);
    expect(page.querySelector("[data-recommendation-id='7']")).toBeTruthy();
  });
});

describe("a picture with products", () => {
  const hotspot = (productCode: string, positionX = 0.5) => ({ productCode, positionX, positionY: 0.25 });
  // Of the six hotspots, `2` lies on the edge and one has no code, so neither is asked for. `gone`
  // is asked for but never answered, which leaves markers for 1, 3 and 4.
  const picture: CmsHotspotImage = {
    code: "h1",
    hotspotImage: { hashCode: "room", maxWidth: 1200, maxHeight: 760 },
    hotspots: [
      hotspot("1", 0.125),
      hotspot("2", 1),
      hotspot(""),
      hotspot("gone"),
      hotspot("3"),
      hotspot("4"),
    ],
  };

  const showPicture = (component = picture) =>
    showInShop(<CmsHotspotImageComponent component={component} />, { config });

  const markers = (page: HTMLElement) => Array.from(page.querySelectorAll<HTMLElement>(".hotspot"));
  // The last circle of `HotspotSvg` is the one filled with `fillColor`; the circles before it are
  // white.
  const colours = (page: HTMLElement) =>
    markers(page).map((marker) => marker.querySelector("circle:last-child")?.getAttribute("fill"));

  it("brings up the product of the tapped marker, in whatever order the products come", async () => {
    // The answer has another order than the hotspots and a product without a marker.
    // `markProducts` turns it into 1, 3, 4, other.
    const sent = answerRequests(() => json({ listingData: ["4", "other", "1", "3"].map(cell) }));
    const { page } = showPicture();
    await vi.waitFor(() => expect(markers(page)).toHaveLength(3));
    expect(sent.map(({ url }) => url.replace(/.*codes=/, ""))).toEqual(["1,gone,3,4"]);
    expect(markers(page).map((marker) => marker.getAttribute("aria-label"))).toEqual(["1", "3", "4"]);
    // The position is a share of the picture and becomes percent: 0.125 gives 12.5 and 0.25 gives
    // 25.
    expect(markers(page)[0]?.style).toMatchObject({ left: "12.5%", top: "25%" });
    expect(colours(page)).toEqual(["#e20015", "#e20015", "#e20015"]);

    const carousel = page.querySelector<HTMLElement>(".cmshotspotimagecomponent__carousel");
    expect(carousel?.className).toContain("--hidden");
    update(() => markers(page)[2]?.click());
    expect(carousel?.className).not.toContain("--hidden");
    // Before a tap all markers have the strong colour; afterwards only the tapped one keeps it and
    // the others turn grey.
    expect(colours(page)).toEqual(["#ccc", "#ccc", "#e20015"]);
    const inView = carousel?.querySelectorAll<HTMLElement>(".slick-slide.slick-active") ?? [];
    // The third marker belongs to the third item, so the carousel moves to `4`, with `other`
    // following it in view.
    expect(Array.from(inView, (slide) => codesIn(slide)[0])).toEqual(["4", "other"]);
  });

  it("stays while its products are loaded anew, and goes when that fails", async () => {
    const sent = answerRequests(() => (sent.length > 1 ? json({}, 404) : json({ listingData: [cell("1")] })));
    const { page, store } = showPicture();
    await vi.waitFor(() => expect(markers(page)).toHaveLength(1));
    // `cacheId` is the code of the picture, `h1`, which ties these actions to the products already
    // drawn.
    update(() => {
      store.dispatch({ type: actiontypes.REQUEST_PRODUCTCELL_HOTSPOT_CONTENT, data: { cacheId: "h1" } });
    });
    expect(markers(page)).toHaveLength(1);
    update(() => {
      const data = { cacheId: "h1", error: { errors: [] } };
      store.dispatch({ type: actiontypes.REQUEST_PRODUCTCELL_HOTSPOT_CONTENT_FAILURE, data });
    });
    expect(page.innerHTML).toBe("");
  });

  it("is drawn without markers by the server, and not at all without a single product", () => {
    const sent = answerCells();
    setEnvironment({ isSSR: true });
    const { page } = showPicture();
    expect(page.querySelector("img")).toBeTruthy();
    expect(markers(page)).toHaveLength(0);
    // The first picture may have sent requests of its own, so only the difference counts: a
    // picture whose single hotspot has no code must add none.
    const before = sent.length;
    expect(showPicture({ ...picture, code: "h2", hotspots: [hotspot("")] }).page.innerHTML).toBe("");
    expect(sent).toHaveLength(before);
  });
});
