/*
 * Sends reports through the global callback, as an outside script would, and checks the data that
 * reaches the store.
 */
import { applyMiddleware, createStore } from "redux";
import { thunk } from "redux-thunk";
import { expect, it } from "vitest";
import "./Peerius";
import { configureStore } from "@app/store/configureStore";
import type { Action } from "./store/action";

it("keeps the recommended variants of each place, the last report of a place winning", () => {
  const actions: Action[] = [];
  // The reducer records matching actions, and the thunk middleware is needed because
  // `savePeeriusData` returns a function.
  const recorder = createStore((_state: unknown, action: Action) => {
    if (action.type === "SAVE_PEERIUS_DATA") actions.push(action);
    return null;
  }, applyMiddleware(thunk));
  globalThis.reduxStore = { ...configureStore(), dispatch: recorder.dispatch };
  const report = globalThis.dorn?.products?.smartRecsCallback;

  // Neither an empty report nor the junk below may dispatch anything, or the final list would hold
  // more than one entry.
  report?.([]);
  // Any script of the page can call it with anything.
  for (const junk of ['{"position":"home"}', "[null,5]", '{"length":1}']) report?.(JSON.parse(junk));
  report?.([
    { position: "__proto__", recs: [{ id: 0, refCode: "X" }] },
    { position: "basket", recs: [{ id: 1, refCode: "A" }] },
    { position: "home", recs: [{ id: 2, refCode: "B" }] },
    { position: "basket", recs: [{ id: 3, refCode: "C" }] },
  ]);

  // The `__proto__` place is dropped, and for `basket` recommendation 3 replaces 1.
  expect(actions.map(({ data }) => data)).toEqual([
    {
      basket: [{ recId: 3, selectedVariantCode: "C" }],
      home: [{ recId: 2, selectedVariantCode: "B" }],
    },
  ]);
});
