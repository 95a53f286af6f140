/*
 * Checks what the store holds after loading components and content pages, including answers that
 * arrive out of order. The requests are answered by the end of their address, and the list of sent
 * requests shows how codes are written into it.
 */
import { configureStore } from "@app/store/configureStore";
import { answerRequests, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { clearCmsReducer, fetchCmsPage, getCmsComponents } from "./cms";

const openStore = () =>
  configureStore({ config: testConfig({ baseUrl: "https://shop.test", baseSite: "dornvale.at" }) });

it("loads components by their codes, and none after a failure", async () => {
  const store = openStore();
  const sent = answerRequests(({ url }) =>
    url.endsWith("lost")
      ? json({ errors: [{ code: "LOST" }] }, 400)
      : json({ success: true, data: { components: [{ title: "A" }] } }),
  );
  // Loads and returns the three fields that tell how it went: components, loading flag and error.
  const load = async (...codes: string[]) => {
    await store.dispatch(getCmsComponents(codes));
    const { components, componentLoading, componentError } = store.getState().sharedCms;
    return [components, componentLoading, componentError];
  };

  expect(await load("faq 1", "b")).toEqual([[{ title: "A" }], false, null]);
  // The components of the load before are gone, and the error has gained the response's status.
  expect(await load("lost")).toEqual([null, false, [{ code: "LOST", status: 400 }]]);
  await load();
  // Each code is encoded by itself, so the space becomes "%20" while the comma between codes
  // stays. An empty list still sends a request.
  expect(sent.map(({ url }) => url.replace("https://shop.test/rest/desktop/v1/cms", ""))).toEqual([
    "/components/faq%201,b",
    "/components/lost",
    "/components/",
  ]);

  store.dispatch(clearCmsReducer());
  expect(store.getState().sharedCms.components).toBeNull();
});

it("keeps the page that was asked for last, also when an earlier one arrives after it", async () => {
  const store = openStore();
  // Takes the promise's `resolve` out, so the test decides when the slow page arrives.
  let answerSlow = (_response: Response) => {};
  const slowAnswer = new Promise<Response>((resolve) => {
    answerSlow = resolve;
  });
  const sent = answerRequests(({ url }) => (url.endsWith("/slow") ? slowAnswer : json({ title: "Fast" })));
  const slow = store.dispatch(fetchCmsPage("slow"));
  // Asked for while the slow page is still on its way, and finished before it.
  expect(await store.dispatch(fetchCmsPage("a/b"))).toMatchObject({ state: "done" });

  answerSlow(json({ title: "Slow" }));
  await slow;
  // The late answer neither replaces the page nor leaves the loading flag set.
  expect(store.getState().sharedCms).toMatchObject({ page: { title: "Fast" }, pageloading: false });
  expect(sent.at(-1)?.url).toBe("https://shop.test/api/v3/dornvale.at/content/pages/a%2Fb");
});
