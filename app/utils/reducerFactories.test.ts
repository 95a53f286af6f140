/*
 * Feeds lists of actions to the reducer of `cacheFactory` and compares the cache that they leave:
 * which entries stay when it is full, and what an entry tells about its request.
 */
import type { Action } from "@core/store/action";
import { expect, it } from "vitest";
import { cacheFactory } from "./reducerFactories";

const data = { product: { code: "1", name: "Sofa" } };
const request = (cacheId: string): Action => ({ type: "GET_PRODUCT", data: { cacheId } });
const success = (cacheId: string): Action => ({ type: "GET_PRODUCT_SUCCESS", data: { cacheId, data } });
const failure = (cacheId: string): Action => ({
  type: "GET_PRODUCT_FAILURE",
  data: { cacheId, error: { errors: [] } },
});

/** One reducer for all tests, as for all stores of a server. */
const reducer = cacheFactory("product", "GET_PRODUCT");
/**
 * Each run starts with an empty cache, so the shared reducer carries nothing from test to test.
 */
const cacheAfter = (actions: Action[]) => actions.reduce<ReturnType<typeof reducer>>(reducer, {});

/**
 * One more than the 20 entries that a "product" cache holds.
 */
const ids = Array.from({ length: 21 }, (_, index) => `p${index}`);
const [first = "", ...others] = ids;

it.each([
  ["drops the oldest answer", [first], others],
  ["keeps a request that still runs", [], ids],
])("%s when the cache is full", (_, answered, kept) => {
  // The last request gets index 20, so an entry needs an index above 20 - 20 = 0 or must still be
  // loading. "p0" has index 0 and goes once it is answered.
  const cache = cacheAfter([request(first), ...answered.map(success), ...others.map(request)]);
  expect(Object.keys(cache)).toEqual(kept);
});

it.each([
  ["runs", request, { productData: null, productLoading: true, productError: null }],
  ["was answered", success, { productData: data, productLoading: false, productError: null }],
  ["has failed", failure, { productData: null, productLoading: false, productError: { errors: [] } }],
])("tells that a request %s", (_, step, entry) => {
  expect(cacheAfter([request(first), step(first)])[first]).toMatchObject(entry);
});
