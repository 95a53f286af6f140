import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { Dropdown } from "./Dropdown";

function showDropdown(properties: Partial<Parameters<typeof Dropdown>[0]> = {}) {
  const onChange = vi.fn();
  const onBlur = vi.fn();
  const options = [{ value: "a", label: "First" }, { label: "Second" }, "Third"];
  const element = (
    <Dropdown
      options={options}
      value="a"
      onChange={onChange}
      onBlur={onBlur}
      fieldName="sort"
      {...properties}
    />
  );
  const { page } = showInShop(element);
  const control = page.querySelector<HTMLElement>("[role=combobox]");
  return {
    page,
    onChange,
    onBlur,
    open: () => update(() => control?.click()),
    press: (key: string) =>
      update(() => void control?.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }))),
    isOpen: () => page.querySelector("[role=listbox]") !== null,
    marked: () => document.getElementById(control?.getAttribute("aria-activedescendant") ?? "")?.textContent,
  };
}

it("is used by keyboard", () => {
  const { press, marked, isOpen, onChange, onBlur } = showDropdown();
  const scrolled = vi.spyOn(Element.prototype, "scrollIntoView");
  press("ArrowDown");
  expect(marked()).toBe("First");
  press("End");
  press("ArrowDown");
  expect(marked()).toBe("Third");
  expect(scrolled.mock.contexts.at(-1)).toHaveProperty("textContent", "Third");
  press("ArrowUp");
  press("Enter");
  expect(onChange.mock.calls).toEqual([[null, "Second", "sort"]]);
  press(" ");
  press("Escape");
  expect(isOpen()).toBe(false);
  press("Tab");
  press("Tab");
  expect(onBlur).toHaveBeenCalledOnce();
});

it("closes on the first click elsewhere, also where that click is stopped", () => {
  const { open, isOpen, onBlur, page } = showDropdown();
  const elsewhere = page.appendChild(document.createElement("div"));
  elsewhere.addEventListener("click", (event) => event.stopPropagation());
  update(() => elsewhere.click());
  expect(onBlur).not.toHaveBeenCalled();
  open();
  update(() => elsewhere.click());
  update(() => elsewhere.click());
  expect(isOpen()).toBe(false);
  expect(onBlur).toHaveBeenCalledOnce();
});

it.each([
  ["waits for its entries", { options: [], value: "" }, ".sc__menu .sc__animation-frame.sc__-dots", "..."],
  [
    "shows its placeholder for an unknown value",
    { value: "x", placeholder: "Sort" },
    ".sc__-placeholder",
    "Sort",
  ],
])("%s", (_, properties, selector, text) => {
  const { open, page } = showDropdown(properties);
  open();
  expect(page.querySelector(selector)).not.toBeNull();
  expect(page.querySelector(".sc__value")?.textContent).toBe(text);
});

it("stays closed while disabled", () => {
  const { open, press, isOpen } = showDropdown({ disabled: true });
  open();
  press("Enter");
  expect(isOpen()).toBe(false);
});
