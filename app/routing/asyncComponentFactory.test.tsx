/*
 * Tests on-demand screens with fake timers: when a module appears, when a screen starts anew, and
 * what is shown if loading fails. Note makes this visible in its text, as its number rises with
 * every new mount while a mere redraw keeps it.
 */
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, empty } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { act, useState } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { asyncComponentFactory } from "./asyncComponentFactory";

let visits = 0;

/** Shows which visit it belongs to, and what it was told last. */
function Note({ text }: { text: string }) {
  // The initializer runs once per mount, so "note 2" means that the screen was thrown away and
  // built again.
  const [visit] = useState(() => ++visits);
  return `${text} ${visit}`;
}

beforeEach(() => {
  visits = 0;
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockReturnValue();
  vi.spyOn(window.location, "reload").mockReturnValue();
  answerRequests(() => empty(503));
});

const after = <Value,>(milliseconds: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(resolve, milliseconds, value));

async function pass(milliseconds: number) {
  globalThis.IS_REACT_ACT_ENVIRONMENT = true;
  await act(() => vi.advanceTimersByTimeAsync(milliseconds));
}

it("shows a quick module after the minimum delay, and the loaded one at once", async () => {
  // The module is there after 100 ms, but the minimum delay of 300 ms runs beside it, and the
  // later of the two counts.
  const Screen = asyncComponentFactory({ chunkName: "Note", load: () => after(100, { default: Note }) });
  const { page } = showInShop(<Screen text="note" />);
  await pass(299);
  expect(page.textContent).toBe("");
  await pass(1);
  expect(page.textContent).toBe("note 1");
  // The module now holds its screen, so a second mount draws it without any timer; it is visit 2.
  expect(showInShop(<Screen text="again" />).page.textContent).toBe("again 2");
});

// The outcome follows from the key: none for a main screen, only the query with hasAnchors,
// otherwise the whole location. So #part keeps an anchored screen, and page=2 does not.
it.each([
  [{}, "/s?page=2", "note 2"],
  [{ isMainScreen: true }, "/s?page=2", "note 1"],
  [{}, "/s?page=1#part", "note 2"],
  [{ hasAnchors: true }, "/s?page=1#part", "note 1"],
  [{ hasAnchors: true }, "/s?page=2", "note 2"],
])("starts a screen with %j anew, or keeps it, on the way to %s", async (kind, address, shown) => {
  const Screen = asyncComponentFactory({
    chunkName: "Note",
    load: async () => ({ default: Note }),
    ...kind,
  });
  // Loaded beforehand, so that the first drawing is already visit 1 and only the navigation can
  // raise the number.
  await Screen.loadScreen?.();
  const { page, history } = showInShop(<Screen text="note" />, { address: "/s?page=1" });
  update(() => history.push(address));
  expect(page.textContent).toBe(shown);
});

// A missing export rejects at once, without the minimum delay, so no time has to pass; a module
// that never comes fails at 15 seconds.
it.each([
  ["without a screen", () => Promise.resolve({}), 0],
  ["that never comes", () => new Promise<never>(() => {}), 15_000],
])("tells of trouble, not of a missing page, for a module %s", async (_, load, wait) => {
  const Screen = asyncComponentFactory({ chunkName: "Note", load });
  const { page } = showInShop(<Screen />);
  await pass(wait);
  expect(page.querySelector(".shop-unreachable")).not.toBeNull();
});

it("shows a module that comes after it was given up", async () => {
  const Screen = asyncComponentFactory({ chunkName: "Note", load: () => after(20_000, { default: Note }) });
  const { page } = showInShop(<Screen text="note" />);
  // Loading gives up here, but the pending import is still listened to and replaces the error at
  // 20 seconds.
  await pass(15_000);
  expect(page.querySelector(".shop-unreachable")).not.toBeNull();
  await pass(5000);
  expect(page.textContent).toBe("note 1");
});
