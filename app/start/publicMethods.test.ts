/*
 * Calls the cart hook that content pages find at `globalThis.dorn`, with a real store behind it
 * and a back end whose answers each test sets first. openHooks registers the hook on a new store
 * and returns that store, so a test can judge by the requests sent and the state left behind. The
 * cases follow the hook's ways out: product added, product not found, script not loaded.
 */
import { configureStore } from "@app/store/configureStore";
import { createHistory } from "@core/history/createHistory";
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import { whenModuleIsMissing } from "@core/loadModule";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { setPublicMethods } from "./publicMethods";

const sofa = { code: "123", name: "Sofa" };

function openHooks() {
  const store = configureStore({ config: testConfig({ baseUrl: "http://shop.test", countryCode: "de" }) });
  setPublicMethods(store, actionTypeEnhancer(createHistory()));
  return store;
}

it("lets a content page put a product into the cart and shows it", async () => {
  const sent = answerRequests(({ url }) => {
    if (url.endsWith("/product/123")) return json({ success: true, data: { product: sofa } });
    return json({ success: true, data: url.endsWith("csrftoken") ? "token" : { entries: [] } });
  });
  const store = openHooks();
  await globalThis.dorn?.cart?.addProductToCart("123", 2);

  // The product has to be loaded before it can be added, so the add is the last request.
  expect(sent.at(-1)).toMatchObject({
    method: "POST",
    url: "http://shop.test/m/mobile/de/v1/cart/addproduct",
  });
  expect(JSON.parse(String(sent.at(-1)?.body))).toEqual({ productCode: "123", quantity: 2 });
  expect(store.getState().modal).toMatchObject({ open: true, content: sofa, notificationType: "addtocart" });
});

it("adds nothing when the product can't be loaded", async () => {
  const sent = answerRequests(() => empty(404));
  const store = openHooks();
  await globalThis.dorn?.cart?.addProductToCart("123");

  // The 404 brings no product, so the hook returns before addToCart and no POST follows.
  expect(sent.map(({ method }) => method)).toEqual(["GET"]);
  expect(store.getState().product.productStates["123"]).toMatchObject({ productLoading: false });
});

it("leaves it to the page when the cart's own script can't be loaded", async () => {
  const recover = vi.fn();
  whenModuleIsMissing(recover);
  // doMock affects later imports only, and the hook imports when it is called. One rejected import
  // fails the Promise.all for both, before the product is asked for.
  vi.doMock("@app/actions/cart/addToCart", () => Promise.reject(new Error("Offline")));
  vi.spyOn(console, "error").mockImplementation(() => {});
  const sent = answerRequests(() => empty(404));
  openHooks();
  await globalThis.dorn?.cart?.addProductToCart("123");
  vi.doUnmock("@app/actions/cart/addToCart");

  expect(recover).toHaveBeenCalledOnce();
  expect(sent).toEqual([]);
});
