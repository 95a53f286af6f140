/*
 * Checks button, headline and icon by the markup they produce, and the button also by what a press
 * does to the history. showButton starts at a cart address with a query, so staying there can be
 * told from opening a target. Events are sent inside update, so that the assertions see the page
 * after React has drawn it again.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import type { ComponentProps } from "react";
import { expect, it, vi } from "vitest";
import { Button } from "./Button";
import { Headline } from "./Headline";
import { Icon } from "./Icon";

/**
 * The message contains an element, which tells a label read as markup from raw text, whose special
 * characters are escaped.
 */
const messages = { "mobile.save": "Save <i>it</i>" };

function showButton(props: ComponentProps<typeof Button>) {
  const { page, history } = showInShop(<Button {...props} />, { address: "/cart?tab=2", messages });
  const press = () => update(() => page.querySelector("button")?.click());
  return { page, history, press, button: page.querySelector("button") };
}

// Repeated slashes collapse into one. Without a target the address stays, query included, and the
// stack gets no new entry.
it.each([
  ["account", "/account"],
  ["//account//orders", "/account/orders"],
  [undefined, "/cart?tab=2"],
])("opens %s", (target, address) => {
  const { history, press } = showButton({ text: "save", target });
  const entries = history.getHistoryStack().length;
  press();
  expect(history.location.pathname + history.location.search).toBe(address);
  expect(history.getHistoryStack()).toHaveLength(target ? entries + 1 : entries);
});

// The first has no link around it, the second sends the click on to the link already cancelled,
// and in the third the link itself cancels the click.
it.each([
  ["a plain button", { target: "account", useATag: false }],
  [
    "a handler that cancels the click",
    { target: "account", onClick: (event: Event) => event.preventDefault() },
  ],
  ["a disabled button", { target: "account", disabled: true, icon: <i>x</i> }],
])("opens nothing with %s", (_what, props) => {
  const { page, history } = showButton(props as ComponentProps<typeof Button>);
  const pressed = page.querySelector<HTMLElement>("button i, button");
  // The event has to be cancelable, or preventDefault would do nothing. It is dispatched by hand
  // because click() on a disabled button sends no event.
  update(() => pressed?.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true })));
  expect(history.location.pathname).toBe("/cart");
});

it("shows icon, label and badge, each only when there is one", () => {
  const { button } = showButton({ text: "save", icon: <i />, badge: { text: 3 }, className: "btn" });
  expect(button?.innerHTML).toBe('<i></i><span>Save <i>it</i></span><span class="badge">3</span>');
  // Raw text skips the message lookup, and React escapes its ampersand.
  expect(showButton({ text: "a & b", isRawText: true }).button?.innerHTML).toBe("<span>a &amp; b</span>");
  expect(showButton({ text: "save", showMessage: false }).button?.innerHTML).toBe("");
});

it("looks pressed while it is touched, and closes the phone's keyboard before it acts", () => {
  // Returns what has the focus at the moment the handler runs: the body means that the input had
  // lost it before.
  const onClick = vi.fn(() => document.activeElement);
  // Without a link the touch handlers sit on the button itself; otherwise the link carries them.
  const { button, press } = showButton({ useATag: false, onClick });
  const touch = (type: string) => update(() => button?.dispatchEvent(new Event(type, { bubbles: true })));
  touch("touchstart");
  expect(button?.className).toBe("button-pressing");
  touch("touchend");
  // An empty class list becomes undefined, so the whole attribute goes.
  expect(button?.hasAttribute("class")).toBe(false);

  const input = document.body.appendChild(document.createElement("input"));
  input.focus();
  press();
  expect(onClick).toHaveReturnedWith(document.body);
  input.remove();
});

// A code wins over the text, h5 has no class of its own, and an icon without a type draws nothing.
it.each([
  [<Headline key="1" type="H1" text="a<br>b" />, '<h1 class="headline-1">a<br>b</h1>'],
  [<Headline key="2" type="h5" text="a" bold />, "<h5><b>a</b></h5>"],
  [
    <Headline key="3" code="save" text="a" borderBottom className="x" />,
    '<h3 class="x headline-3 borderbottom">Save <i>it</i></h3>',
  ],
  [<Icon key="4" content="a" />, ""],
  [<Icon key="5" type="edit" content="<b>a</b>" />, '<span class="icon icon--edit"><b>a</b></span>'],
])("draws %#", (element, markup) => {
  expect(showInShop(element, { messages }).page.innerHTML).toBe(markup);
});
