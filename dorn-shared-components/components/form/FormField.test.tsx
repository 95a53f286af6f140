/*
 * Checks form fields as drawn inside a test shop, with a hand-made field state whose handlers are
 * spies. The tests look at the classes, ids and texts in the page, then act on the controls and
 * read what reached the spies or the store. The last one uses a real form instead, because it is
 * about which fields draw again when one value changes.
 */
import { showInShop } from "@app/testing/showInShop";
import type { FieldState } from "@core/forms/fieldState";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { createForm, type FormViewProps } from "@shared/forms/createForm";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { expect, it, vi } from "vitest";
import { FormField, type FormFieldProps } from "./FormField";

/**
 * The error text carries a tag to show that messages are drawn as markup and not as plain text.
 */
const messages = {
  "shared.email": "E-mail",
  "shared.please.choose": "Please choose",
  "shared.invalid": "Is <b>wrong</b>",
};
/**
 * The first option shares its empty value with the placeholder, which puts the two at risk of
 * being mixed up.
 */
const options = [
  { value: "", label: "All" },
  { value: "a", label: "First" },
];

/**
 * Draws one field; properties replace the defaults of the component, state those of the field. The
 * spies come back in field, so a test can ask what the control called.
 */
function showField(properties: Partial<FormFieldProps>, state: Partial<FieldState> = {}) {
  const field: FieldState = {
    name: "mail",
    value: "",
    error: null,
    touched: false,
    clear: vi.fn(),
    onBlur: vi.fn(),
    onChange: vi.fn(),
    ...state,
  };
  const element = <FormField type="text" field={field} label="shared.email" {...properties} />;
  const { page, store } = showInShop(element, { messages });
  const root = page.firstElementChild;
  // Narrows the type for the tests and fails at once when nothing was drawn.
  if (!(root instanceof HTMLElement)) throw new Error("No field was drawn.");
  return { root, field, store };
}

// The label must point to the input by id and the input to the error, since assistive technology
// relies on both links. The star after "E-mail" comes from required alone.
it("binds label and error to its input", () => {
  const { root } = showField({ required: true }, { error: "shared.invalid", touched: true });
  expect(root.className).toBe("sc__form-field sc__-text sc__-labelpos-default sc__-invalid");
  const input = root.querySelector("input");
  expect(root.querySelector(`label[for="${input?.id}"]`)?.textContent).toBe("E-mail *");
  const error = root.querySelector(".sc__errors");
  expect(error?.innerHTML).toBe("Is <b>wrong</b>");
  expect(input?.getAttribute("aria-describedby")).toBe(error?.id);
  expect(root.querySelector(".sc__clearable > .sc__addon.sc__-error")).not.toBeNull();
});

// An error may also be an object with a finished text instead of a message code. Simple tags such
// as b stay, while the image and its handler are dropped.
it("takes scripts out of what the back end says about a field", () => {
  const error = { value: 'No <b>such</b> address<img src="x" onerror="alert(1)">' };
  const { root } = showField({}, { error, touched: true });
  expect(root.querySelector(".sc__errors")?.innerHTML).toBe("No <b>such</b> address");
});

// The place of the error holds a no-break space while there is nothing to tell, so it is never
// empty.
it("tells the error only of a field that was touched", () => {
  const { root } = showField({}, { error: "shared.invalid" });
  expect(root.querySelector(".sc__errors")?.textContent).toBe("\u00a0");
  expect(root.outerHTML).not.toContain("sc__-invalid");
});

// Each row names a selector that must match nothing. The input is looked for as well, or a field
// that drew nothing at all would pass.
it.each<[string, Partial<FormFieldProps>, string]>([
  ["no label beside its control", { labelPosition: "none" }, "label"],
  ["no label of a hidden input", { type: "hidden" }, "label"],
  ["no label and error in the compact style", { style: "compact" }, "label, .sc__errors"],
  ["nothing around a disabled input", { disabled: true }, ".sc__clearable"],
])("shows %s", (_, properties, missing) => {
  const { root } = showField(properties);
  expect(root.querySelector("input")).not.toBeNull();
  expect(root.querySelector(missing)).toBeNull();
});

// Clearing has three effects: the field's own clear runs, the errors listed in the store go, and
// the focus returns to the input so that typing can go on.
it("drops listed errors and the value when it is emptied", () => {
  const { root, field, store } = showField({}, { value: "abc" });
  update(() => void store.dispatch({ type: "SHARED_SHOW_ERRORS", data: { status: 500 } }));
  update(() => root.querySelector<HTMLElement>(".sc__-clear")?.click());
  expect(field.clear).toHaveBeenCalledOnce();
  expect(store.getState().sharedErrors.errors).toEqual([]);
  expect(document.activeElement).toBe(root.querySelector("input"));
});

// Both lists are in the page at once. The spy changes no state, so the value is still "a" when the
// second list is read.
it("hands the same value on from its own list and from the phone's", () => {
  const { root, field } = showField({ type: "select", options }, { value: "a" });
  update(() => root.querySelector<HTMLElement>("[role=combobox]")?.click());
  const entries = [...root.querySelectorAll<HTMLElement>("[role=option]")];
  expect(entries.map(({ textContent }) => textContent)).toEqual(["Please choose", "All", "First"]);
  // Index 1 is "All", after the placeholder. Its empty value must arrive as a choice like any
  // other.
  update(() => entries[1]?.click());
  expect(field.onChange).toHaveBeenLastCalledWith(null, "");

  const select = root.querySelector("select");
  expect(select?.value).toBe("a");
  fill(select, "");
  // The native select hands on its change event as the only argument, whereas the own list calls
  // with null and the value.
  expect(vi.mocked(field.onChange).mock.lastCall).toEqual([expect.objectContaining({ type: "change" })]);
});

// "3.7" counts as three stars, so the third input is checked. Index 3 is the fourth star and
// reports the text "4".
it("takes a rating by its stars", () => {
  const { root, field } = showField({ type: "stars" }, { value: "3.7" });
  const stars = [...root.querySelectorAll("input")];
  expect(stars.map(({ checked }) => checked)).toEqual([false, false, true, false, false]);
  update(() => stars[3]?.click());
  expect(field.onChange).toHaveBeenCalledWith(null, "4");
});

// Guards the memo around the field: typing in one field must leave the props of the others the
// same, or each key press would draw the whole form again.
it("draws only the field that is typed in", () => {
  const names = ["alias", "headline", "message"];
  const Form = createForm({ fields: names })(
    ClassNamePrefix(({ fields }: FormViewProps) => (
      <div>
        {Object.values(fields).map((field) => (
          <FormField key={field.name} type="text" label={field.name} field={field} className="_m-s1" />
        ))}
      </div>
    )),
  );
  const { page, store } = showInShop(<Form formName="test" onSubmit={() => {}} />);
  // Every drawing of a field looks its label up.
  const lookUp = vi.spyOn(store.getState().locale, "getMessage");
  fill(page.querySelector<HTMLInputElement>("[name=headline]"), "a");
  // The field names serve as label codes, so the codes looked up tell which fields were drawn.
  // Other codes are filtered out, and the set ignores how often a field was drawn.
  const labels = lookUp.mock.calls.map(([code]) => code).filter((code) => names.includes(code));
  expect(new Set(labels)).toEqual(new Set(["headline"]));
});
