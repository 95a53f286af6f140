// @vitest-environment jsdom
import type { ShopStore } from "@app/store/configureStore";
import { startedStore } from "@app/testing/startedStore";
import { setEnvironment } from "@core/testing/setEnvironment";
import { beforeEach, describe, expect, it } from "vitest";
import { closeModal } from "./modal";
import { convertServerErrorsToMessage, showError, showErrorInTurn } from "./showError";

/**
 * The code asks for these texts without the first part of the key: error.title.attention finds
 * mobile.error.title.attention.
 */
const messages = {
  "mobile.error.message.default": "Please try again later.",
  "mobile.error.title.attention": "Attention",
};
const errors = [{ message: "A" }, { message: "B" }];

describe("showError", () => {
  let store: ShopStore;
  // A new store for each test, as a dialog left open by the last one would make showErrorInTurn
  // wait. showError takes the store from globalThis.reduxStore, so it has to be started before the
  // call.
  beforeEach(() => {
    store = startedStore(messages);
  });

  // Each row holds a name, the message and the markup expected for it. A lost connection has a
  // message but no list of errors, so its technical text gives way to the default one.
  it.each([
    ["a text", "A", "A"],
    ["a list of texts", ["A", "B"], "A<br/>B"],
    ["the messages of a failed answer", { errors }, "A<br/>B"],
    ["the default text for nothing", undefined, messages["mobile.error.message.default"]],
    ["the default text for an empty list", { errors: [] }, messages["mobile.error.message.default"]],
    [
      "the default text for a lost connection",
      { message: "Failed to fetch" },
      messages["mobile.error.message.default"],
    ],
    [
      "outside markup without its scripts",
      { errors: [{ message: "<b>A</b><img src=x onerror=x()>" }] },
      "<b>A</b>",
    ],
  ])("shows %s", (_, message, markup) => {
    showError("error.title.attention", message);
    expect(store.getState().modal).toMatchObject({
      open: true,
      title: "Attention",
      content: { props: { html: markup } },
    });
  });

  it("shows no title without a code", () => {
    showError();
    expect(store.getState().modal.title).toBeNull();
  });

  it("shows what has ended late in turn, each once, and never in the place of an open dialog", async () => {
    // The first A opens at once and the second is dropped, because the open dialog says the same.
    // B, C and B wait. When A closes, the first B opens, C waits again, and the last B finds its
    // own words already on show.
    const seen: unknown[] = [];
    for (const text of ["A", "A", "B", "C", "B"]) showErrorInTurn(null, text);
    for (let dialog = store.getState().modal; dialog.open; dialog = store.getState().modal) {
      seen.push(dialog.content);
      store.dispatch(closeModal());
      // Gives what waits for the closing its turn to open the next dialog, before the loop looks
      // at the state again.
      await Promise.resolve();
    }
    expect(seen).toMatchObject(["A", "B", "C"].map((html) => ({ props: { html } })));
  });

  it("refuses to work on the server", () => {
    // The environment is checked before the store, so the call throws although a store has been
    // started.
    setEnvironment({ isSSR: true });
    expect(() => showError(null, "A")).toThrow();
  });
});

// An empty list of errors is passed over in favour of details.errors; if that has nothing either,
// the fallback is returned.
it.each([
  [{ errors }, "A B"],
  [{ errors: [], details: { errors } }, "A B"],
  [{ errors: [] }, "Fallback"],
  [undefined, "Fallback"],
])("tells a failure %j in one line", (failure, text) => {
  expect(convertServerErrorsToMessage(failure, "Fallback")).toBe(text);
});
