import { actiontypes } from "@app/actiontypes";
import { expect, it } from "vitest";
import { cacheFactory, getStateFromCache } from "./reducerFactories";

const { GET_PRODUCT, GET_PRODUCT_SUCCESS, GET_PRODUCT_FAILURE } = actiontypes;

/** What a cache of products holds after actions for these ids. */
function cacheAfter(actions: [type: string, ids: string[]][]) {
  const productStates = cacheFactory("product", GET_PRODUCT);
  return actions
    .flatMap(([type, ids]) =>
      ids.map((cacheId) => ({ type, data: { cacheId, data: "answer", error: "no" } })),
    )
    .reduce<ReturnType<typeof productStates>>(productStates, {});
}

const ids = Array.from({ length: 21 }, (_, index) => `p${index}`);
const [first = "", ...others] = ids;

it.each([
  ["drops the oldest answer", [first], others],
  ["keeps a request that still runs", [], ids],
])("%s when the cache is full", (_, answered, kept) => {
  const cache = cacheAfter([
    [GET_PRODUCT, [first]],
    [GET_PRODUCT_SUCCESS, answered],
    [GET_PRODUCT, others],
  ]);
  expect(Object.keys(cache)).toEqual(kept);
});

it.each([
  ["runs", GET_PRODUCT, { cachedDataState: null, cachedLoadingState: true }],
  ["was answered", GET_PRODUCT_SUCCESS, { cachedDataState: "answer", cachedLoadingState: false }],
  ["has failed", GET_PRODUCT_FAILURE, {}],
])("tells loaders that a request %s", (_, type, found) => {
  const productStates = cacheAfter([
    [GET_PRODUCT, [first]],
    [type, [first]],
  ]);
  expect(getStateFromCache(() => ({ product: { productStates } }), first, "product", "product")).toEqual(
    found,
  );
});
