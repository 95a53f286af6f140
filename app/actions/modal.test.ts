/*
 * Feeds the actions of openModal and closeModal straight to modalReducer, without dispatching
 * them, to check the defaults and what one dialog hands on to the next.
 */
import { closeModal, openModal } from "@app/actions/modal";
import { modalReducer } from "@app/reducer/modal";
import { configureStore } from "@app/store/configureStore";
import { expect, it } from "vitest";

const start = configureStore().getState().modal;

it("opens the hint form by default", () => {
  const state = modalReducer(start, openModal({ content: "Hint" }));
  expect(state).toEqual({
    open: true,
    content: "Hint",
    title: "",
    notificationType: null,
    callback: expect.any(Function),
    closable: true,
    maskClosable: true,
    dataTracking: null,
    classNames: null,
  });
  // An explicit null is kept, because a default parameter steps in for undefined only.
  expect(modalReducer(start, openModal({ title: null })).title).toBeNull();
});

it("keeps the notification type until the dialog closes", () => {
  const product = { code: "123" };
  let state = modalReducer(start, openModal({ content: product, notificationType: "addtocart" }));
  // The second dialog replaces the content, but its empty type does not overwrite "addtocart".
  state = modalReducer(state, openModal({ content: "Hint", notificationType: "" }));
  expect(state).toMatchObject({ content: "Hint", notificationType: "addtocart" });

  state = modalReducer(state, closeModal());
  expect(state).toMatchObject({ open: false, content: null, closable: null, maskClosable: null });
  // Closing has dropped the type, so nothing is left over for the next dialog.
  expect(modalReducer(state, openModal({ content: "Hint" })).notificationType).toBeNull();
});
