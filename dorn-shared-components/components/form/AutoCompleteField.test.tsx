import { showInShop } from "@app/testing/showInShop";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { ARROW_DOWN_KEY_NR, ARROW_UP_KEY_NR, AutoCompleteField, ENTER_KEY_NR } from "./AutoCompleteField";

const suggestions = [
  { id: 1, label: "1010 Vienna", value: "1010" },
  { id: 2, label: "1020 Vienna", value: "1020" },
];

function showField(offered = suggestions) {
  const handlers = { onChange: vi.fn(), onSelect: vi.fn(), onSearch: vi.fn(), onBlur: vi.fn() };
  const { page } = showInShop(<AutoCompleteField suggestions={offered} {...handlers} />);
  const input = page.querySelector("input");
  const press = (keyCode: number) =>
    update(() => void input?.dispatchEvent(new KeyboardEvent("keyup", { keyCode, bubbles: true })));
  const options = () => [...page.querySelectorAll<HTMLElement>("[role=option]")];
  const selected = () => page.querySelector("[aria-selected=true]")?.textContent;
  return { ...handlers, page, input, press, options, selected };
}

it("moves through its suggestions and takes one by keyboard", () => {
  const { input, press, options, selected, onSelect, onSearch, onChange } = showField();
  press(ENTER_KEY_NR);
  expect(onSearch).not.toHaveBeenCalled();
  const scrolled = vi.spyOn(Element.prototype, "scrollIntoView");
  fill(input, "10");
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ type: "change" }), "10");
  expect(options()).toHaveLength(2);
  press(ARROW_UP_KEY_NR);
  expect(selected()).toBeUndefined();
  for (let times = 0; times < 3; times += 1) press(ARROW_DOWN_KEY_NR);
  expect(selected()).toBe("1020 Vienna");
  expect(scrolled.mock.contexts.at(-1)).toHaveProperty("textContent", "1020 Vienna");
  press(ENTER_KEY_NR);
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(expect.anything(), suggestions[1]);
  expect(input?.value).toBe("1020");
  expect(options()).toHaveLength(0);
  press(ARROW_DOWN_KEY_NR);
  expect(options()).toHaveLength(2);
  expect(selected()).toBeUndefined();
});

it("searches the typed text where no suggestion is taken", () => {
  const { input, press, onSearch, onSelect } = showField([]);
  fill(input, "Linz");
  press(ENTER_KEY_NR);
  expect(onSearch).toHaveBeenCalledExactlyOnceWith("Linz");
  expect(onSelect).not.toHaveBeenCalled();
});

it("keeps the typed text when a suggestion is clicked", () => {
  const { input, options, onSelect } = showField();
  fill(input, "10");
  update(() => options()[0]?.click());
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(expect.anything(), suggestions[0]);
  expect(input?.value).toBe("10");
  expect(options()).toHaveLength(0);
});

it("closes on a click elsewhere and on Escape", () => {
  const { input, options, onBlur } = showField();
  fill(input, "10");
  update(() => document.body.click());
  update(() => document.body.click());
  expect(options()).toHaveLength(0);
  expect(onBlur.mock.calls).toEqual([[]]);
  fill(input, "1");
  update(() => void input?.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape", bubbles: true })));
  expect(options()).toHaveLength(0);
});
