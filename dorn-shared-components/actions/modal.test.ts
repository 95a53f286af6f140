/*
 * Tests the shared dialog, the confirmation dialog and the error list against a real store.
 * Actions are dispatched and the resulting slices compared, without rendering anything. The store
 * is built anew before each test, so no open dialog or listed error reaches the next one.
 */
import { configureStore } from "@app/store/configureStore";
import { actionTypes } from "@shared/actionTypes";
import { beforeEach, expect, it } from "vitest";
import { closeConfirmationModal, openConfirmationModal } from "./confirmationModal";
import { showErrors, showFilteredErrors } from "./errors";
import { clearModal, closeModal, openModal } from "./modal";

let store = configureStore();
beforeEach(() => {
  store = configureStore();
});

it("replaces the shared dialog's request and forgets it on closing", () => {
  const callback = () => {};
  store.dispatch(openModal({ title: "Login", callback, showErrors: false }));
  // An empty request must bring back the defaults, so neither the title nor the showErrors: false
  // of the first one may remain.
  store.dispatch(openModal({}));
  expect(store.getState().sharedModal).toEqual({
    open: true,
    title: null,
    content: null,
    callback: expect.any(Function),
    classNames: "",
    showErrors: true,
  });
  // The comparison above accepts any function, so only this line proves that the first callback is
  // gone.
  expect(store.getState().sharedModal.callback).not.toBe(callback);

  store.dispatch(closeModal());
  expect(store.getState().sharedModal).toMatchObject({ open: false, callback: null, showErrors: true });
});

it("empties the error list only when the closed dialog is cleared", () => {
  store.dispatch(showErrors({ errors: [{ message: "Too late" }] }));
  // Closing keeps the errors in the list; they go with clearModal, which dispatches clearErrors as
  // well.
  store.dispatch(closeModal());
  expect(store.getState().sharedErrors.errors).toHaveLength(1);
  store.dispatch(clearModal());
  expect(store.getState().sharedErrors.errors).toEqual([]);
});

it("asks for a confirmation", () => {
  const approvalCallback = () => {};
  store.dispatch(openConfirmationModal({ approvalCallback }));
  expect(store.getState().sharedConfirmationModal).toMatchObject({
    open: true,
    content: null,
    approvalCallback,
    cancelButtonMessageCode: "",
  });
  store.dispatch(closeConfirmationModal());
  expect(store.getState().sharedConfirmationModal).toMatchObject({ open: false, approvalCallback: null });
});

// Each row gives the data and the entries expected from it. In the first, the error for the field
// "email" is dropped and the other filled up with defaults; in the second, the status 502 alone
// makes one entry.
it.each([
  [
    "a list without the errors of form fields",
    {
      errors: [
        { message: "A", field: "email" },
        { message: "B", title: "File" },
      ],
      status: 400,
    },
    [{ title: "File", titleKey: "shared.error", code: "", message: "B", messageKey: "" }],
  ],
  [
    "a failed request without a list",
    { status: 502 },
    [{ titleKey: "shared.error", status: 502, message: "" }],
  ],
  ["nothing for a lost connection", { message: "Failed to fetch" }, []],
  ["nothing without data", undefined, []],
])("lists %s", (_, data, entries) => {
  // Dispatched as a plain action, so that the reducer also meets data that is undefined.
  store.dispatch({ type: actionTypes.SHARED_SHOW_ERRORS, data });
  expect(store.getState().sharedErrors.errors).toEqual(entries);
});

it("filters errors that are not for the customer", () => {
  const displayed = { code: "a", display: true };
  const hidden = { code: "b", display: false };
  store.dispatch(showFilteredErrors([displayed, hidden]));
  expect(store.getState().sharedErrors.errors).toMatchObject([{ code: "a" }]);

  const before = store.getState().sharedErrors;
  store.dispatch(showFilteredErrors({ errors: [hidden], type: "server" }));
  store.dispatch(showFilteredErrors(null));
  // Compares identity, not content: when nothing is left to show, no action may touch the slice.
  expect(store.getState().sharedErrors).toBe(before);
});
