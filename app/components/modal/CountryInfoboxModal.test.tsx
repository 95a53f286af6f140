/*
 * Mounts the modals with a prepared infobox answer and checks when the country dialog appears,
 * when it waits and when it stays away for good. The content is put together from small builders
 * for paragraphs and button containers. The cookie that remembers the dismissal is shared between
 * the tests and has to be removed after each.
 */
import { closeModal, openModal } from "@app/actions/modal";
import { showInShop } from "@app/testing/showInShop";
import { storage } from "@core/storage/storage";
import { answerRequests, json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { afterEach, beforeAll, expect, it, vi } from "vitest";
import { Modals } from "./Modals";

const paragraph = (title: string) => ({ restType: "CmsParagraphComponent", title, content: "Where to?" });
const buttons = (...components: object[]) => ({ restType: "CmsComponentContainer", components });
const stay = { uid: "stay", linkName: "Stay", cssClass: "close" };
/**
 * Has neither an address nor the class "close", so pressing it does nothing at all.
 */
const idle = { uid: "idle", linkName: "Idle" };

const dialog = () => document.querySelector("#modal-container dialog[open]");
const isDiscarded = () => storage.cookie().get("discard-infobox");

// Loaded on demand, which takes its time on a busy machine.
beforeAll(() => Promise.all([import("./Modal"), import("./CountryInfoboxModal")]));
// A cookie left behind would keep the next test from even sending its request.
afterEach(() => {
  document.getElementById("modal-container")?.remove();
  storage.cookie().remove("discard-infobox");
});

function visit(...components: object[]) {
  const sent = answerRequests(() => json({ contentSlots: [{ components }] }));
  const config = testConfig({ baseUrl: "https://shop.test", baseSite: "dornvale.at" });
  return { sent, ...showInShop(<Modals />, { config }) };
}

it("stays away once one of its buttons has been used", async () => {
  // Of the two paragraphs the later one is expected to win, while the buttons of both containers
  // are shown together in their order: "Idle", then "Stay".
  const { sent } = visit(paragraph("Old"), buttons(idle), paragraph("Welcome"), buttons(stay));
  await vi.waitFor(() => expect(dialog()?.textContent).toBe("WelcomeWhere to?IdleStay"));
  expect(sent[0]?.url).toBe("https://shop.test/api/v3/dornvale.at/content/infobox");

  const [first, second] = document.querySelectorAll<HTMLElement>(".country-infobox__button");
  expect(first?.className).toContain("btn--action");
  // The idle button must leave the cookie unset, otherwise the box would be gone without an
  // effective press.
  update(() => first?.click());
  expect(isDiscarded()).toBeNull();
  update(() => second?.click());
  expect(isDiscarded()).toBe(true);
  expect(dialog()).toBeNull();
});

it("waits until an open dialog has been read", async () => {
  const { store } = visit(paragraph("Welcome"), buttons(stay));
  globalThis.reduxStore = store;
  store.dispatch(openModal({ content: "Refused" }));
  // The infobox has arrived by now, yet the dialog opened earlier must still be the one on the
  // screen.
  await vi.waitFor(() => expect(store.getState().sharedContent.infobox).not.toBeNull());
  expect(dialog()?.textContent).toBe("Refused");

  update(() => store.dispatch(closeModal()));
  await vi.waitFor(() => expect(dialog()?.textContent).toBe("WelcomeWhere to?Stay"));
});

it.each([
  ["title", [buttons(stay)]],
  ["buttons", [paragraph("Welcome")]],
])("shows nothing without %s", async (_, components) => {
  const { store } = visit(...components);
  // Waits for the answer to reach the store, since before that the dialog would be closed in any
  // case.
  await vi.waitFor(() => expect(store.getState().sharedContent.infobox).not.toBeNull());
  expect(store.getState().modal.open).toBe(false);
});
