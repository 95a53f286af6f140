/*
 * Shows the component for a module that could not be loaded, and checks when it reloads the page
 * by itself and when it leaves that to the customer. The reload is a spy, the shop's answer
 * follows isShopDown, and the count of reloads lives in the session storage, which is therefore
 * cleared before each test.
 */
import { showInShop } from "@app/testing/showInShop";
import { storage } from "@core/storage/storage";
import { answerRequests, empty } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { beforeEach, expect, it, vi } from "vitest";
import { ErrorAsyncComponent } from "./ErrorAsyncComponent";

let reload: ReturnType<typeof vi.spyOn>;
let isShopDown = false;
/**
 * This is not set back between tests, so each one starts at an address that no earlier one has
 * used.
 */
let pages = 0;

beforeEach(() => {
  window.sessionStorage.clear();
  window.history.replaceState(null, "", `/page-${++pages}`);
  vi.spyOn(console, "error").mockReturnValue();
  reload = vi.spyOn(window.location, "reload").mockReturnValue();
  isShopDown = false;
  // The flag is read when the function runs, so a test can still set isShopDown after this line.
  answerRequests(() => empty(isShopDown ? 503 : 200));
});

/** Shows the component, and waits for the notice that takes the place of the screen. */
async function showNotice() {
  const { page } = showInShop(<ErrorAsyncComponent error={new Error("no network")} />);
  // The component begins with the loading indicator; the notice appears only once reloadOnce has
  // settled with false.
  await vi.waitFor(() => expect(page.querySelector(".shop-unreachable")).not.toBeNull());
  expect(page.querySelector(".error404")).toBeNull();
  return {
    page,
    tryAgain: () => update(() => page.querySelector<HTMLElement>(".shop-unreachable button")?.click()),
  };
}

it("reloads the page once, and after a second failure only when the customer wants it", async () => {
  // What is missing beside it does not undo the mark.
  for (const _module of [1, 2]) showInShop(<ErrorAsyncComponent error={new Error("no network")} />);
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
  // Two components were shown, yet the count is 1 and not 2.
  expect(storage.session().get("retryAsyncResolveCount")).toBe(1);

  // The new address plays the part of the reloaded page, while the stored count of 1 remains.
  // Finding it, the component shows the notice and the count is gone afterwards.
  window.history.replaceState(null, "", "/after-the-reload");
  const { tryAgain } = await showNotice();
  expect(reload).toHaveBeenCalledOnce();
  expect(storage.session().has("retryAsyncResolveCount")).toBe(false);

  tryAgain();
  // The button asks whether the shop is there before it reloads, so the second call comes a little
  // later.
  await vi.waitFor(() => expect(reload).toHaveBeenCalledTimes(2));
});

it("never reloads by itself where the browser keeps no mark of it", async () => {
  vi.stubGlobal("sessionStorage", undefined);
  await showNotice();
  expect(reload).not.toHaveBeenCalled();
});

it("keeps the page while the shop is down, also when the customer tries again", async () => {
  isShopDown = true;
  const { page, tryAgain } = await showNotice();
  tryAgain();
  // Trying again sets isReloading first, so the notice gives way to the loading indicator until
  // the 503 brings it back.
  expect(page.querySelector(".shop-unreachable")).toBeNull();
  await vi.waitFor(() => expect(page.querySelector(".shop-unreachable")).not.toBeNull());
  expect(reload).not.toHaveBeenCalled();
});

it("reloads a page that was offline once it is back", async () => {
  const isOnline = vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  await showNotice();
  expect(reload).not.toHaveBeenCalled();

  isOnline.mockReturnValue(true);
  // A changed onLine value alone triggers nothing; this event makes the component run its retry
  // again.
  window.dispatchEvent(new Event("online"));
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
});
