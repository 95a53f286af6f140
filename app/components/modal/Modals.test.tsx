/*
 * Sends dialog requests through the store and checks what the mounted modals make of them: hints,
 * questions about products, push messages and dialogs tied to a page. Each test opens a shop of
 * its own, but the dialog is drawn into a container of the document, which is removed after each
 * test. The dialog modules are loaded beforehand, so that waiting does not depend on the speed of
 * the machine.
 */
import { showErrorMessage } from "@app/actions/errorActions";
import { closeModal, openModal } from "@app/actions/modal";
import { openModalOnPage } from "@app/actions/openModalOnPage";

import type { ModalRequest } from "@app/reducer/modal";
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { useState } from "react";
import { afterEach, beforeAll, expect, it, vi } from "vitest";
import { Modals } from "./Modals";

const messages = {
  "mobile.notification.hint.title": "Hint",
  "mobile.notification.product.title.remove": "Really?",
  "mobile.notification.product.title.removefromcart": "Remove it?",
  "mobile.notification.product.title.addtocart": "Added",
  "mobile.notification.product.button.remove": "Remove",
  "mobile.notification.product.button.cart": "To the cart",
};
/**
 * With isVok switched off, a hint without a title gets no default heading.
 */
const sisterBrand = { ...testConfig({ countryCode: "AT" }), isVok: false };

function openShop(config = testConfig({ countryCode: "AT" })) {
  const shop = showInShop(<Modals />, { config, messages });
  return {
    ...shop,
    open: (request: ModalRequest) => update(() => void shop.store.dispatch(openModal(request))),
  };
}

/**
 * Keeps the first code it was mounted with, so it reveals whether a later request reuses the old
 * body.
 */
const Editor = ({ code }: { code: string }) => <p>{useState(code)[0]}</p>;
const Terms = ({ actionCallback }: { actionCallback?: () => void }) => (
  <button type="button" onClick={actionCallback}>
    Go
  </button>
);

const dialog = () => document.querySelector<HTMLDialogElement>("#modal-container dialog[open]");
const part = (selector: string) => dialog()?.querySelector<HTMLElement>(selector);
const isShown = (text: string) => vi.waitFor(() => expect(dialog()?.textContent).toContain(text));
/**
 * Finds a button by its exact text; if there is none, nothing is pressed and the expectation that
 * follows has to fail.
 */
const press = (text: string) =>
  update(() =>
    [...(dialog()?.querySelectorAll("button") ?? [])].find((b) => b.textContent === text)?.click(),
  );

// Loaded on demand, which takes its time on a busy machine.
beforeAll(() => Promise.all([import("./Modal"), import("./ProductModal")]));
afterEach(() => document.getElementById("modal-container")?.remove());

it("shows a request that came before the dialog was loaded, and none that has been closed", async () => {
  const { store, open } = openShop();
  open({ content: "First" });
  // Replaces the first request before anything is awaited, so only the second may appear, under
  // the default title "Hint".
  open({ content: <p>Second</p>, classNames: "own", dataTracking: { scope: "Terms", code: "" } });
  await isShown("HintSecond");
  expect(part(".own.at.modal__inner.hint")).not.toBeNull();
  // An empty tracking code must leave the attribute out instead of writing an empty one.
  expect(part("[data-tracking-scope=Terms]")?.hasAttribute("data-tracking-code")).toBe(false);

  update(() => void store.dispatch(closeModal()));
  expect(dialog()).toBeNull();
});

it.each([
  ["the close mark", ".dialog-close", { closable: false }],
  ["a press beside it", ".dialog-mask", { maskClosable: false }],
])("closes by %s unless that is switched off", async (_, selector, switchedOff) => {
  const { store, open } = openShop();
  open({ content: "Hint" });
  await isShown("Hint");
  update(() => part(selector)?.click());
  expect(store.getState().modal.open).toBe(false);

  open({ content: "Stays", ...switchedOff });
  await isShown("Stays");
  update(() => part(selector)?.click());
  expect(store.getState().modal.open).toBe(true);
});

it("asks before a product is removed, and tells where an added one lies", async () => {
  const { store, history, open } = openShop();
  // Closes the dialog itself, as the confirming action is expected to do.
  const callback = vi.fn(() => void store.dispatch(closeModal()));
  open({ notificationType: "removefromcart", content: {}, callback });
  await isShown("Really?Remove it?");
  press("Remove");
  expect(callback).toHaveBeenCalledOnce();

  // An empty object is no hint, having neither notificationId nor message, so together with the
  // type it is drawn as a product.
  open({ notificationType: "addtocart", content: {} });
  await isShown("Added");
  expect(part(".cms-page-container")).not.toBeNull();
  press("To the cart");
  expect(store.getState().modal.open).toBe(false);
  expect(history.location.pathname).toBe("/cart");
});

it("never shows a hint with the buttons of the question that it replaces", async () => {
  const { open } = openShop();
  const remove = vi.fn();
  // One body is an element and the other a push message. Both count as hints, so a type left over
  // from the question about the sofa must not bring its buttons back.
  for (const content of [<p key="error">Out of stock</p>, { notificationId: "n1", message: "Sale" }]) {
    open({ notificationType: "removefromcart", content: { name: "Sofa" }, callback: remove });
    await isShown("Remove it?");
    open({ content });
    // Read at once, without waiting: even the first drawing of the new hint may not contain the
    // old button.
    expect(dialog()?.textContent).not.toContain("Remove");
    expect(dialog()?.textContent).toMatch(/Out of stock|Sale/);
  }
});

it("starts the body anew for each request", async () => {
  const { open } = openShop();
  open({ content: <Editor code="one" /> });
  await isShown("one");
  // The same component at the same place would normally keep its state and still say "one"; the
  // body has to be mounted anew.
  open({ content: <Editor code="two" /> });
  expect(part("p")?.textContent).toBe("two");
});

it("hands the dialog's actions to the body, but not to plain tags", async () => {
  // React reports an unknown handler on a plain tag through console.error, so silence shows that
  // the paragraph was not given the dialog's actions.
  const complaint = vi.spyOn(console, "error");
  const callback = vi.fn();
  const { open } = openShop();
  open({ content: <p>Plain</p>, callback });
  await isShown("Plain");
  open({ content: <Terms />, callback });
  press("Go");
  expect(callback).toHaveBeenCalledOnce();
  expect(complaint).not.toHaveBeenCalled();
});

// The tags in the push message must be rendered and not shown as text: "<b>-20 %</b>" reads "-20
// %".
it.each([
  ["a request without anything", {}, "", ""],
  [
    "a push message without a page",
    { title: "<i>Sale</i>", content: { message: "<b>-20 %</b>" } },
    "Sale",
    "-20 %",
  ],
  ["an empty title", { title: "", content: "Text" }, undefined, "Text"],
])("draws %s", async (_, request, title, body) => {
  const { open } = openShop(sisterBrand);
  open(request);
  await vi.waitFor(() => expect(dialog()).not.toBeNull());
  // A missing title and an empty one are treated alike here, as both sides turn an empty text into
  // undefined.
  expect(part(".dialog-title")?.textContent || undefined).toBe(title || undefined);
  expect(part(".dialog-body")?.textContent).toBe(body);
});

it("closes what belongs to a page when the customer leaves it, and nothing that has opened since", async () => {
  const { store, history } = openShop();
  const openOnPage = () => update(() => void store.dispatch(openModalOnPage({ content: "Costs" })));
  openOnPage();
  await isShown("Costs");
  // Replacing the address does not count as leaving the page, whereas the push below does and
  // closes the dialog.
  update(() => history.replace("/p/sofa-1"));
  expect(dialog()).not.toBeNull();
  update(() => history.push("/c/delivery"));
  expect(dialog()).toBeNull();

  openOnPage();
  // The error takes the place of the page's dialog. Going back then leaves that page, which must
  // not close the error that opened in the meantime.
  update(() => void store.dispatch(showErrorMessage(null, "Failed")));
  update(() => history.back());
  // The browser goes back asynchronously, so the path has to be polled before the dialog is looked
  // at.
  await expect.poll(() => history.location.pathname).toBe("/p/sofa-1");
  await isShown("Failed");
});
