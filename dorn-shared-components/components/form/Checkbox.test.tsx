import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { Checkbox } from "./Checkbox";

it.each([
  [undefined, true],
  [true, true],
  [false, false],
])("starts as its owner says: %s", (checked, expected) => {
  const { page } = showInShop(<Checkbox code="shared.anonymous" checked={checked} />);
  expect(page.querySelector("input")?.checked).toBe(expected);
});

let setOwner: (state: { checked: boolean }) => void;

function Owner({ onChange }: { onChange: (wasChecked: boolean) => void }) {
  const [{ checked }, setState] = useState({ checked: true });
  setOwner = setState;
  return <Checkbox code="shared.anonymous" label="Anonymous" checked={checked} onChange={onChange} />;
}

it("shows what its owner says after a click", () => {
  const onChange = vi.fn();
  const { page } = showInShop(<Owner onChange={onChange} />);
  const box = page.querySelector("input");
  expect(page.textContent).toBe("Anonymous");
  update(() => box?.click());
  expect(onChange).toHaveBeenCalledExactlyOnceWith(true);
  expect(box?.checked).toBe(false);
  update(() => setOwner({ checked: true }));
  expect(box?.checked).toBe(true);
});
