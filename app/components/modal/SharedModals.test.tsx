/*
 * Tests the shared dialogs against a real store and the real DOM: their order, when their
 * callbacks run and what closes them. A test opens the shop, sends actions to its store and then
 * reads the open dialog or the state. Closing takes time, so tests either poll with waitFor or
 * move fake timers forward by hand. The environment is set before each test, and timers and the
 * dialog container are put back after it.
 */
import { showInShop } from "@app/testing/showInShop";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { openConfirmationModal } from "@shared/actions/confirmationModal";
import { showErrors } from "@shared/actions/errors";
import { closeModal, openModal, openModalOnPage } from "@shared/actions/modal";
import { openNotice } from "@shared/actions/openNotice";
import type { SharedThunk } from "@shared/reducers/reducers";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { SharedModals } from "./SharedModals";

/**
 * The actions carry codes, while the page shows these texts: a notice titled "shared.yes" is found
 * as "Yes".
 */
const messages = { "shared.yes": "Yes", "shared.no": "No", "shared.error": "Error" };
const question = { approvalButtonMessageCode: "shared.yes", cancelButtonMessageCode: "shared.no" };

/**
 * Dispatching inside update lets the page be read straight after send, without waiting.
 */
function openShop() {
  const { store, history } = showInShop(<SharedModals />, { messages });
  return { store, history, send: (action: SharedThunk) => update(() => store.dispatch(action)) };
}

/**
 * Matches an open dialog in the shared container alone, so null means that none is open there.
 */
const dialog = () => document.querySelector<HTMLDialogElement>("#modal-container-shared dialog[open]");
const pressCloseMark = () => update(() => dialog()?.querySelector<HTMLElement>(".sc__dialog-close")?.click());
/**
 * Does nothing if no button has this text, so pressing a button that has already gone does not
 * fail a test.
 */
const press = (text: string) =>
  update(() =>
    [...(dialog()?.querySelectorAll("button") ?? [])].find((b) => b.textContent === text)?.click(),
  );

// The dialogs are drawn in the phone app only. The last test overrides this before it opens the
// shop.
beforeEach(() => setEnvironment({ isNative: true }));
afterEach(() => {
  vi.useRealTimers();
  // The container is looked up in the whole document, so one left behind could show the next test
  // an old dialog.
  document.getElementById("modal-container-shared")?.remove();
});

it("tells its caller after a customer has closed it, and only then forgets the request", async () => {
  const { store, send } = openShop();
  // The expectation sits inside the callback because it is about the moment of the call: the
  // request must still be open then.
  const callback = vi.fn(() => expect(store.getState().sharedModal.open).toBe(true));
  send(openModal({ content: <p className="text">Login</p>, classNames: "-full-screen-md-down", callback }));
  expect(dialog()?.querySelector(".sc__-full-screen-md-down .sc__text")?.textContent).toBe("Login");

  pressCloseMark();
  // The click only starts the closing. Callback and state follow later, hence the wait below.
  expect(callback).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(store.getState().sharedModal.open).toBe(false));
  expect(callback).toHaveBeenCalledOnce();
  expect(dialog()).toBeNull();
});

it("tells its notices one after the other, also while a dialog is just fading out", async () => {
  const { store, send } = openShop();
  globalThis.reduxStore = store;
  send(openModal({ content: <p>Login</p> }));
  // Both notices are requested while the login dialog is still open, and neither is awaited, so
  // they have to queue behind it and behind each other.
  for (const title of ["shared.yes", "shared.no"])
    void store.dispatch(openNotice({ title, text: "shared.error" }));
  pressCloseMark();
  // Each round closes the notice that it has found, which makes way for the next one.
  for (const title of ["Yes", "No"]) {
    await vi.waitFor(() => expect(dialog()?.textContent).toContain(title));
    expect(dialog()?.textContent).not.toContain("Login");
    pressCloseMark();
  }
});

it("lists errors on its own, also after the dialog around them was closed from outside", async () => {
  const { store, send } = openShop();
  const callback = vi.fn();
  send(openModal({ content: <p>Login</p>, callback }));
  send(showErrors({ errors: [{ message: "Too late" }] }));
  // This closes the dialog but leaves the errors, which are kept in a state of their own. As the
  // customer did not close the dialog, its callback must not run, not even when the errors are
  // dismissed.
  send(closeModal());
  expect(dialog()?.textContent).toContain("Too late");
  expect(dialog()?.textContent).not.toContain("Login");

  pressCloseMark();
  await vi.waitFor(() => expect(store.getState().sharedErrors.errors).toEqual([]));
  expect(callback).not.toHaveBeenCalled();
});

it.each([
  ["a dialog", openModalOnPage({ content: <p>Help</p> })],
  ["a question", openConfirmationModal({ content: <p>Really?</p>, ...question })],
])("closes %s with the page to which it belongs", (_, open) => {
  const { history, send } = openShop();
  send(open);
  expect(dialog()).not.toBeNull();
  update(() => history.push("/elsewhere"));
  expect(dialog()).toBeNull();
});

it("takes one answer to a question, however often a button is pressed", () => {
  vi.useFakeTimers();
  const { store, send } = openShop();
  const approvalCallback = vi.fn();
  const cancelCallback = vi.fn();
  send(openConfirmationModal({ ...question, approvalCallback, cancelCallback }));

  // The first answer counts. The second "Yes" and the "No" come before its callback has run and
  // must change nothing.
  press("Yes");
  press("Yes");
  press("No");
  // The answer is passed on after exactly 300 ms: not at 299, but at 299 + 1. The question stays
  // open for another 300 ms and is closed at 600.
  update(() => void vi.advanceTimersByTime(299));
  expect(approvalCallback).not.toHaveBeenCalled();
  update(() => void vi.advanceTimersByTime(1));
  expect(approvalCallback).toHaveBeenCalledOnce();
  expect(store.getState().sharedConfirmationModal.open).toBe(true);
  update(() => void vi.advanceTimersByTime(300));
  expect(store.getState().sharedConfirmationModal.open).toBe(false);
  expect(cancelCallback).not.toHaveBeenCalled();
});

it("keeps the question that an answer leads to", () => {
  vi.useFakeTimers();
  const { store, send } = openShop();
  const next = { ...question, content: "Surely?" };
  // The close mark counts as a cancellation, and the callback opens the next question while the
  // first is still closing.
  const cancelCallback = () => store.dispatch(openConfirmationModal(next));
  send(openConfirmationModal({ ...question, cancelCallback }));
  pressCloseMark();
  // 1000 ms is well past both steps of 300 ms, so a late closing of the first question would have
  // taken the second with it by now.
  update(() => void vi.advanceTimersByTime(1000));
  expect(dialog()?.textContent).toContain("Surely?");
});

it("draws in the phone app only", () => {
  setEnvironment({ isNative: false });
  openShop().send(openModal({ content: "Login" }));
  expect(dialog()).toBeNull();
});
