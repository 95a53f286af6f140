import { setStickyFooter } from "@app/actions/stickyfooter";
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";
import { StickyFooter } from "./StickyFooter";

it("takes what is set at its own address only", () => {
  window.history.replaceState(null, "", "/");
  const { page, store } = showInShop(<StickyFooter />);
  const set = (content?: string) =>
    update(() => void store.dispatch(setStickyFooter({ hidden: !content, content })));

  set("stores and cart");
  expect(page.querySelector(".stickyfooter")?.textContent).toBe("stores and cart");
  set();
  expect(page.querySelector(".stickyfooter")).toBeNull();

  set("stores and cart");
  window.history.replaceState(null, "", "/cart");
  set();
  expect(page.textContent).toBe("stores and cart");
});
