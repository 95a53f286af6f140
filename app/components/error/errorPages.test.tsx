/*
 * Tests what customers see when a page is missing or the shop is down. The first cases cover which
 * values count as an error, the wording and links per brand, and equal markup on server and
 * client. The last two share `ShopThatIsDown`, which shows the 500 page until `leave` is called,
 * and look at the toolbar state in the store before and after.
 */
import { setToolbarAction } from "@app/actions/toolbar";
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { Error404 } from "./Error404";
import { Error500 } from "./Error500";
import { ErrorImage } from "./ErrorImage";
import { handlePossibleError } from "./ErrorPageHandler";

it.each([
  ["nothing", null, false],
  ["an empty record", {}, false],
  ["an empty list", [], false],
  ["a list of errors", { errors: [{ code: "X" }] }, true],
  ["a text", "timeout", true],
  ["a failure with nothing of its own", new TypeError("Failed to fetch"), true],
])("takes %s for an error: %s", (_name, error, isError) => {
  expect(handlePossibleError(error) !== undefined).toBe(isError);
});

// Each row names the brand flag, the message codes in the order they must appear, and the number
// of links in the list.
it.each([
  ["isVok", ["error.404.headLine2", "error.404.headLine1"], 0],
  ["isPllr", ["error.404.headLine1", "error.404.headLine2", "error.404.subHeader"], 3],
  ["isSndr", ["error.404.headLine2", "error.404.headLine1"], 3],
])("says in the words of the brand (%s) that there is no such page", (brand, codes, links) => {
  // Each text is its own code plus a space, so the rendered text, trimmed and split at spaces,
  // gives back the list of codes in order.
  const messages = Object.fromEntries(codes.map((code) => [`mobile.${code}`, `${code} `]));
  // `isVok` is switched off first; the computed key comes after it and so can switch it on again
  // in that brand's own row.
  const config = { ...testConfig(), isVok: false, [brand]: true };
  const { page } = showInShop(<Error404 />, { config, messages });
  expect(page.querySelector(".error404 .contentbox")?.textContent?.trim().split(" ")).toEqual(codes);
  expect(page.querySelectorAll(".error404 .linklist a")).toHaveLength(links);
});

it("shows the very picture that the server has drawn", () => {
  const [served, takenOver] = [{ isSSR: true }, { isSSR: false, initialSSRClientRender: true }].map(
    (setting) => {
      setEnvironment(setting);
      return showInShop(<ErrorImage />).page.innerHTML;
    },
  );
  expect(takenOver).toBe(served);
});

/**
 * Filled in whenever `ShopThatIsDown` renders, so a test must show that component before it calls
 * this.
 */
let leave: () => void = () => undefined;

function ShopThatIsDown() {
  const [isDown, setDown] = useState(true);
  leave = () => setDown(false);
  return isDown && <Error500 />;
}

it("gives the header back and asks no more when the customer leaves the page of a shop that is down", () => {
  // The clock has to be faked before the page is shown, or the polling would start on real timers
  // that `advanceTimersByTime` cannot move.
  vi.useFakeTimers();
  const sent = answerRequests(() => json({}, 503));
  const config = testConfig({ error: { 500: { pollingInterval: "1000" } } });
  const { store } = showInShop(<ShopThatIsDown />, { config });
  expect(store.getState().toolbar.toolbarConfig.type).toBe("error");
  vi.advanceTimersByTime(1000);
  const polls = sent.length;
  expect(polls).toBeGreaterThan(0);

  update(leave);
  // Five polling intervals of 1000 ms pass here, so a timer that survived the unmount would add to
  // `sent`.
  vi.advanceTimersByTime(5000);
  vi.useRealTimers();
  expect(sent).toHaveLength(polls);
  expect(store.getState().toolbar.toolbarConfig.type).toBe("default");
});

it("leaves the header to a next screen that has chosen its own", () => {
  const { store } = showInShop(<ShopThatIsDown />);
  update(() => void store.dispatch(setToolbarAction({ type: "checkout" })));
  update(leave);
  expect(store.getState().toolbar.toolbarConfig.type).toBe("checkout");
});
