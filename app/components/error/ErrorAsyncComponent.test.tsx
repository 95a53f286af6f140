import { showInShop } from "@app/testing/showInShop";
import { storage } from "@core/storage/storage";
import { beforeEach, expect, it, vi } from "vitest";
import { ErrorAsyncComponent } from "./ErrorAsyncComponent";

beforeEach(() => {
  window.sessionStorage.clear();
  vi.spyOn(console, "error").mockReturnValue();
});

it("reloads the page once, and after a second failure only when the device is back online", () => {
  const reload = vi.spyOn(window.location, "reload").mockReturnValue();
  showInShop(<ErrorAsyncComponent error={new Error("no network")} />);
  expect(reload).toHaveBeenCalledTimes(1);

  // What is missing beside it does not undo the mark.
  showInShop(<ErrorAsyncComponent />);
  expect(storage.session().get("retryAsyncResolveCount")).toBe(1);

  window.history.replaceState(null, "", "/after-the-reload");
  showInShop(<ErrorAsyncComponent />);
  expect(reload).toHaveBeenCalledTimes(1);
  expect(storage.session().has("retryAsyncResolveCount")).toBe(false);
});

it("never reloads where the browser keeps no mark of it", () => {
  const reload = vi.spyOn(window.location, "reload").mockReturnValue();
  vi.stubGlobal("sessionStorage", undefined);
  const { page } = showInShop(<ErrorAsyncComponent />);
  expect(reload).not.toHaveBeenCalled();
  expect(page.querySelector(".error404")).not.toBeNull();
});

it("does not tell a customer who is offline that the page is gone, and reloads once they are back", () => {
  const reload = vi.spyOn(window.location, "reload").mockReturnValue();
  const isOnline = vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  const { page } = showInShop(<ErrorAsyncComponent />);
  expect(page.querySelector(".shop-unreachable")).not.toBeNull();
  expect(page.querySelector(".error404")).toBeNull();
  expect(reload).not.toHaveBeenCalled();

  isOnline.mockReturnValue(true);
  window.dispatchEvent(new Event("online"));
  expect(reload).toHaveBeenCalledOnce();
});
