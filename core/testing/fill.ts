import { update } from "./show";

type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;

/** Types or chooses a value as a customer does: the page hears of it only afterwards. */
export function fill(field: Field | null | undefined, value: string) {
  if (!field) throw new Error("There is no such field on the page.");
  // The framework watches the element's own property; its prototype's setter goes past the watch.
  Reflect.set(Object.getPrototypeOf(field), "value", value, field);
  const type = field instanceof HTMLSelectElement ? "change" : "input";
  update(() => void field.dispatchEvent(new Event(type, { bubbles: true })));
}

export function leave(field: Field | null | undefined) {
  update(() => void field?.dispatchEvent(new FocusEvent("focusout", { bubbles: true })));
}
