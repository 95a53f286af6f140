import { startedStore } from "@app/testing/startedStore";
import { answerRequests, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { beforeEach, expect, it } from "vitest";
import { getCMSComponentsAction, getCmsPage, getPriceDisclaimerCms, refreshProductCells } from "./cms";

beforeEach(() => setEnvironment({ isSSR: false }));

const cell = (productProvider: string, campaign?: string) => ({
  className: "RESTCmsProductCellContainerDTO",
  productProvider,
  campaign,
});

/** Answers pages, and each campaign that it is asked for. */
function openBackend(components: object[] = []) {
  return answerRequests(({ url }) => {
    const address = new URL(url);
    if (url.includes("broken"))
      return json({ success: false, errorDetails: { errors: [{ message: "No" }] } });
    if (!url.includes("/campaign?")) {
      return json({ data: { code: address.pathname.split("/").at(-1), contentSlots: [{ components }] } });
    }
    const { campaignSearchList } = JSON.parse(address.searchParams.get("search") ?? "");
    return json({ data: { campaigns: campaignSearchList } });
  });
}

it("keeps the ten pages that were loaded last, and none after a failure", async () => {
  openBackend();
  const store = startedStore();
  const kept = () => store.getState().cms.cmsPages.map(({ id }) => id);

  for (let number = 1; number <= 11; number += 1) await store.dispatch(getCmsPage(`p${number}`));
  await store.dispatch(getCmsPage("p2"));
  expect(kept()).toEqual(["p3", "p4", "p5", "p6", "p7", "p8", "p9", "p10", "p11", "p2"]);

  await store.dispatch(getCmsPage("broken"));
  expect(kept()).toEqual([]);
  expect(store.getState().cms.error).toMatchObject({ errors: [{ message: "No" }] });
});

it("loads all products of a page in one request for each kind", async () => {
  const sent = openBackend([cell("ASYNC", 'A"'), cell("ASYNC", "B"), cell("RECENTLY_VIEWED")]);
  const store = startedStore();
  await store.dispatch(getCmsPage('a"b'));

  const [page, recentlyViewed, campaigns] = sent.map(({ url }) => url.replace("https://shop.test", ""));
  expect(page).toBe("/m/mobile/at/v1/cms/page/a%22b");
  expect(recentlyViewed).toBe("/rest/desktop/v2/product/cellData?codes=");
  expect(JSON.parse(decodeURIComponent(campaigns?.split("search=")[1] ?? ""))).toEqual({
    cmsPageCode: 'a"b',
    campaignSearchList: [{ campaignId: 'A"' }, { campaignId: "B" }],
  });
  expect(sent).toHaveLength(3);
});

it("leaves the products that only the device knows to the browser", async () => {
  setEnvironment({ isSSR: true });
  const sent = openBackend([cell("RECENTLY_VIEWED")]);
  await startedStore().dispatch(getCmsPage("start"));
  expect(sent).toHaveLength(1);
});

it("loads the products of a kept page again once another page's have taken their place", async () => {
  const sent = openBackend([cell("ASYNC", "A")]);
  const store = startedStore();
  const { answer: page } = await store.dispatch(getCmsPage("start"));
  if (!page) throw new Error("The page has not come.");

  await store.dispatch(refreshProductCells("start", page));
  expect(sent).toHaveLength(2);

  openBackend([cell("ASYNC", "B")]);
  await store.dispatch(getCmsPage("product"));
  const sentLater = openBackend();
  await store.dispatch(refreshProductCells("start", page));
  expect(sentLater).toHaveLength(1);
  expect(store.getState().productcell.asyncContent?.[0]).toMatchObject({ campaignId: "A" });
});

it("keeps what editors write as it came, for some of it is plain text", async () => {
  const components = [{ className: "RESTCmsHeaderComponentDTO", bulletpoints: ["Größe <M und mehr"] }];
  const sent = answerRequests(() => json({ data: { components } }));
  const store = startedStore();
  await store.dispatch(getCMSComponentsAction(["a", "b/c"]));

  expect(sent[0]?.url).toMatch(/components\/a,b%2Fc$/);
  expect(store.getState().cms.cmsComponents).toEqual(components);
});

it("takes a price note without text as an empty one", async () => {
  answerRequests(() => json({ data: { code: "special-offer-info-text" } }));
  const store = startedStore();
  await store.dispatch(getPriceDisclaimerCms());
  expect(store.getState().cms.priceDisclaimerData).toEqual({ priceDisclaimerText: "", success: true });
});
