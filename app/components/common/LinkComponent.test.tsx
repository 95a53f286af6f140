/*
 * Presses links with addresses as editors write them and checks where each press leads: to a path
 * in the shop, to another window, to a part of the page, or to the browser itself. Each case goes
 * through click, which renders one link on /cart and reports the outcome.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { createPath } from "history";
import { expect, it, vi } from "vitest";
import { LinkComponent } from "./LinkComponent";

function click(href: string | undefined, onClick?: () => void) {
  // The stub keeps the test from opening a window and records the address; "opened" stays
  // undefined if the link never calls it.
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const { page, history } = showInShop(<LinkComponent href={href} onClick={onClick} />, {
    address: "/cart",
    config: testConfig({ baseHybrisImageUrl: "https://media.test" }),
  });
  const link = page.querySelector("a")!;
  // Must be cancelable, or preventDefault would have no effect and isLeftToBrowser would be true
  // throughout.
  const event = new MouseEvent("click", { bubbles: true, cancelable: true });
  update(() => link.dispatchEvent(event));
  return {
    address: link.getAttribute("href"),
    opened: open.mock.calls[0]?.[0],
    path: createPath(history.location),
    isLeftToBrowser: !event.defaultPrevented,
  };
}

// Hash prefixes are dropped and a missing leading slash is added. "/#news" keeps its hash because
// no "!" or "/" follows it, and a "javascript:" address becomes a harmless path instead of code to
// run.
it.each([
  ["#!/c/sale", "/c/sale"],
  ["#/p/100", "/p/100"],
  ["c/sale?x=1", "/c/sale?x=1"],
  ["#!/", "/"],
  ["/#/c/sale", "/c/sale"],
  ["/#news", "/#news"],
  ["javascript:alert(1)", "/javascript:alert(1)"],
])("opens %s inside the shop", (href, path) => {
  expect(click(href)).toEqual({ address: path, opened: undefined, path, isLeftToBrowser: false });
});

// An address without a scheme gets https, blanks around it go, and "/medias/" is put on the
// configured media host. The shop stays on /cart.
it.each([
  ["//shop.example/a", "https://shop.example/a"],
  ["mailto:service@shop.example", "mailto:service@shop.example"],
  [" HTTPS://Shop.example/A\n", "https://Shop.example/A"],
  ["/medias/form.pdf?context=a//b", "https://media.test/medias/form.pdf?context=a//b"],
])("opens %s beside the shop", (href, address) => {
  expect(click(href)).toEqual({ address, opened: address, path: "/cart", isLeftToBrowser: false });
});

it.each([
  ["#sizes", "/cart"],
  ["/c/sofas#sizes", "/c/sofas#sizes"],
])("shows the part of the page that %s names", async (href, path) => {
  const scroll = vi.fn();
  document.body.innerHTML = "<a name='sizes'></a>";
  // The test replaces scrollIntoView on the named element to count the calls.
  document.getElementsByName("sizes")[0]!.scrollIntoView = scroll;
  expect(click(href)).toMatchObject({ path, isLeftToBrowser: false });
  // Scrolling may come after the click has returned, so the count is polled.
  await expect.poll(() => scroll.mock.calls.length).toBe(1);
});

it("leaves telephone numbers to the phone", () => {
  const address = "tel:+43 1 234";
  expect(click(address)).toEqual({ address, opened: undefined, path: "/cart", isLeftToBrowser: true });
});

it.each([undefined, "#", "/#top"])("stays on the page with the address %s", (href) => {
  expect(click(href)).toMatchObject({ path: "/cart", isLeftToBrowser: false });
});

// The given handler takes the place of the link's own, so neither window.open nor preventDefault
// is called.
it("leaves an outside address to the handler that it is given", () => {
  const onClick = vi.fn();
  expect(click("https://shop.example", onClick)).toMatchObject({ opened: undefined, isLeftToBrowser: true });
  expect(onClick).toHaveBeenCalledOnce();
});
