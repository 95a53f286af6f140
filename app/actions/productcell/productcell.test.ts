/*
 * Runs the product cell actions against a real store with faked HTTP answers, for campaigns,
 * recently viewed products, hotspots and recommendations. The tests look at how codes are written
 * into URLs, which requests may run side by side, and which answers are dropped. Where order
 * matters, answerLater collects the resolvers, and a test waits until the expected number of
 * requests has gone out before it answers them.
 */
import { configureStore, type ShopStore } from "@app/store/configureStore";
import { savePeeriusData } from "@core/Peerius";
import { answerRequests, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import {
  getPeeriusProductCellDataContent,
  getProductCellCampaignContent,
  getProductCellDataContent,
} from "./productcell";

const openShop = () => configureStore({ config: testConfig({ baseUrl: "https://shop.test" }) });

/** Products that arrive when the test says so, in the order of the requests. */
function answerLater() {
  const answers: ((body: unknown) => void)[] = [];
  const sent = answerRequests(() => new Promise((resolve) => answers.push((body) => resolve(json(body)))));
  return { sent, answers };
}

/**
 * Builds an answer with one cell for each code, in the order given.
 */
const cellsOf = (...codes: string[]) => ({
  listingData: codes.map((selectedVariantCode) => ({ selectedVariantCode })),
});

/**
 * Stores a report for the place "home" and derives each id from the code, so "5" gets "rec-5".
 */
const recommend = (store: ShopStore, ...codes: string[]) =>
  store.dispatch(
    savePeeriusData({
      home: codes.map((code) => ({ recId: `rec-${code}`, selectedVariantCode: code })),
    }),
  );

it("asks for campaigns and products by safely written codes", async () => {
  const store = openShop();
  const sent = answerRequests(() => json({}));
  const campaigns = [{ campaignId: "A", maxShown: 4 }, { campaignId: "B" }];
  await store.dispatch(getProductCellCampaignContent('c"}', campaigns, "1/2"));
  await store.dispatch(
    getProductCellDataContent({ productCodes: ["1&2", "3"], actionTypeSufix: "RECENTLYVIEWED" }),
  );
  await store.dispatch(getProductCellDataContent({ actionTypeSufix: "RECENTLYVIEWED" }));

  const [campaign, ...cells] = sent.map(({ url }) => url.replace("https://shop.test/rest/desktop/v2/", ""));
  // The quote in the page code is escaped and can't end the JSON string early. Campaign B has no
  // maxShown, so the field is left out.
  expect(decodeURIComponent(campaign ?? "")).toBe(
    'campaign?search={"cmsPageCode":"c\\"}","productCode":"1/2","campaignSearchList":[{"campaignId":"A","maxShown":4},{"campaignId":"B"}]}',
  );
  // The & inside a code becomes %26, so "1&2" reads 1%262, while the comma between codes stays as
  // it is. Without codes the request still goes out, with an empty list.
  expect(cells).toEqual(["product/cellData?codes=1%262,3", "product/cellData?codes="]);
});

it("gives two pages that wait at once the goods of their own campaigns, and keeps them when a dialog gets none", async () => {
  const store = openShop();
  const { answers } = answerLater();
  const first = store.dispatch(getProductCellCampaignContent("start", [{ campaignId: "A" }]));
  const second = store.dispatch(getProductCellCampaignContent("product", [{ campaignId: "A" }]));
  await expect.poll(() => answers.length).toBe(2);

  // Answers the second page first, to show that neither request overtakes the other: their keys
  // differ by page code.
  answers[1]?.({ campaigns: [{ campaignId: "A", items: [{ code: "2" }] }] });
  await second;
  answers[0]?.({ campaigns: [{ campaignId: "A", items: [{ code: "1" }] }] });
  await first;
  answerRequests(() => json({}, 500));
  const { state } = await store.dispatch(getProductCellCampaignContent("dialog", [{ campaignId: "A" }]));
  expect(state).toBe("failed");
  // Both entries are for campaign "A", and cmsPageCode tells them apart. The dialog's failure has
  // removed neither.
  expect(store.getState().productcell.asyncContent).toEqual([
    { campaignId: "A", items: [{ code: "1" }], cmsPageCode: "start" },
    { campaignId: "A", items: [{ code: "2" }], cmsPageCode: "product" },
  ]);
});

it("asks for the products of a picture once at a time", async () => {
  const store = openShop();
  const { sent, answers } = answerLater();
  const load = () =>
    store.dispatch(
      getProductCellDataContent({ productCodes: ["1"], componentCode: "h", actionTypeSufix: "HOTSPOT" }),
    );
  const requests = [load(), load()];
  // Two loads have sent a single request, and its answer settles both.
  await expect.poll(() => answers.length).toBe(1);
  answers[0]?.(cellsOf("1"));
  expect(await Promise.all(requests)).toMatchObject([{ state: "done" }, { state: "done" }]);
  expect(store.getState().productcell.hotspotStates.h?.hotspotData).toEqual(cellsOf("1"));
  // Once the first request is over, a new load asks again. It is not awaited, because this test
  // never answers it.
  void load();
  await expect.poll(() => sent.length).toBe(2);
});

it("gives recommended products the id of their recommendation, and drops answers to older reports", async () => {
  const store = openShop();
  const { answers } = answerLater();
  const content = () => store.getState().productcell.peeriusContent.home;
  const load = (...codes: string[]) => store.dispatch(getPeeriusProductCellDataContent(codes, "home"));

  recommend(store, "1", "2", "3");
  const outdated = load("1", "2", "3");
  recommend(store, "4", "5");
  // The new report is laid over the old one place by place: "4" and "5" replace "1" and "2", and
  // "3" stays, as the second report has no third place.
  expect(content()).toMatchObject(["4", "5", "3"].map((code) => ({ selectedVariantCode: code })));

  const newest = load("4", "5");
  await expect.poll(() => answers.length).toBe(2);
  // The outdated request is answered as well, and its cell "1" must not show up.
  answers[0]?.(cellsOf("1"));
  answers[1]?.(cellsOf("5", "6"));
  await Promise.all([outdated, newest]);
  // "5" was in the report and gets its id. "6" was not, so it has none.
  expect(content()).toEqual({
    listingData: [{ selectedVariantCode: "5", recId: "rec-5" }, { selectedVariantCode: "6" }],
  });

  recommend(store, "7");
  // A new report takes the place of the loaded cells, so the content is a plain list again.
  expect(content()).toMatchObject([{ selectedVariantCode: "7" }]);
});
