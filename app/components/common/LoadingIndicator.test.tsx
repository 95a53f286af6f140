/*
 * Checks when the indicator becomes visible: after its default delay of 300 ms, or at once where
 * the server has already drawn it.
 */
import { showInShop } from "@app/testing/showInShop";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { LoadingIndicator } from "./LoadingIndicator";

const config = testConfig({ loadingIndicatorContent: "<b>wait</b>" });

it("appears only when loading takes a while", () => {
  // Fake timers have to be in place before rendering, since the delay starts on mounting.
  vi.useFakeTimers();
  const { page } = showInShop(<LoadingIndicator loading />, { config });
  update(() => vi.advanceTimersByTime(299));
  expect(page.innerHTML).toBe("");
  update(() => vi.advanceTimersByTime(1));
  expect(page.innerHTML).toBe('<div class="app-loading-indicator"><b>wait</b></div>');
});

// No time passes here, so only the overlay type shows its text; the image box still waits for its
// delay.
it.each([
  ["loadingindicator", "wait"],
  ["image", ""],
] as const)("repeats the server's markup at once: %s", (type, text) => {
  setEnvironment({ initialSSRClientRender: true });
  expect(showInShop(<LoadingIndicator loading type={type} />, { config }).page.textContent).toBe(text);
});
