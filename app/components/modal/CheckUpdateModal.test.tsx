/*
 * Plays a check for a newer app through the store and looks at whether the update dialog opens.
 * The dialog is searched in the document, since it is drawn into a container outside the rendered
 * component.
 */
import { actiontypes } from "@app/actiontypes";
import { showInShop } from "@app/testing/showInShop";
import { storage } from "@core/storage/storage";
import type { Action } from "@core/store/action";
import { update } from "@core/testing/show";
import { afterEach, expect, it, vi } from "vitest";
import { CheckUpdateModal } from "./CheckUpdateModal";

const messages = { "mobile.notification.checkUpdate.button.later": "Later" };
const dialog = () => document.querySelector("#modal-container dialog[open]");
// The container outlives a test, so a dialog left in it would be found by the next one.
afterEach(() => document.getElementById("modal-container")?.remove());

/**
 * Starts the check before ending it, because the component reacts to the change of loading and not
 * to the result alone.
 */
function checkEndsWith(outcome: Action) {
  const { store } = showInShop(<CheckUpdateModal />, { messages });
  update(() => void store.dispatch({ type: actiontypes.UPDATE_CHECK }));
  update(() => void store.dispatch(outcome));
}

it("offers a newer app, and remembers when the customer has put it off", async () => {
  checkEndsWith({ type: actiontypes.UPDATE_CHECK_SUCCESS, data: { major: 9, url: "https://shop.test" } });
  await vi.waitFor(() => expect(dialog()).not.toBeNull());
  const later = [...document.querySelectorAll("button")].find((button) => button.textContent === "Later");
  update(() => later?.click());
  expect(dialog()).toBeNull();
  expect(storage.local().get("lastNativeUpdateCheck")).toBeGreaterThan(Date.now() - 5000);
});

it.each([
  ["nothing newer", { type: actiontypes.UPDATE_CHECK_SUCCESS, data: null }],
  ["a version without address", { type: actiontypes.UPDATE_CHECK_SUCCESS, data: { major: 9 } }],
  ["a failure", { type: actiontypes.UPDATE_CHECK_FAILURE, data: { errors: [] } }],
])("stays hidden after %s", async (_, outcome) => {
  checkEndsWith(outcome);
  // Waits for the dialog's module, so that a missing dialog is not merely one that has yet to
  // load.
  await import("./UpdateDialog");
  expect(dialog()).toBeNull();
});
