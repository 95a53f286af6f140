import { newTask } from "@core/newTask";

declare global {
  /** The button that was pressed last. A script in the server's page notes it, since nothing else answers yet. */
  var earlyPress: HTMLElement | null | undefined;
}

/** Called when the framework begins to take the page over, for it answers to every later press by itself. */
export function endEarlyPresses() {
  const forget = ({ isTrusted }: Event) => {
    // A box that is ticked once more is no press of the customer's.
    if (isTrusted) globalThis.earlyPress = null;
  };
  window.addEventListener("click", forget, true);
}

/**
 * Tells the page of what was typed, ticked or filled in by the browser while the server's markup still waited for
 * its scripts; the next drawing would wipe it out. The button that was pressed last is pressed once more.
 */
export function repeatEarlyEntries() {
  const inputs = [...document.querySelectorAll<HTMLInputElement>("input, textarea")];
  const lists = [...document.querySelectorAll("select")];
  // All are read before the first is repeated, for that draws the page.
  const entries = [...inputs.map(earlyEntryOf), ...lists.map(earlyChoiceOf)];
  for (const repeat of entries) repeat?.();
  // Only once the page has taken them in: else the amount that was chosen would not go into the cart.
  void newTask().then(() => globalThis.earlyPress?.click());
}

function earlyEntryOf(input: HTMLInputElement) {
  const { type, value, defaultValue, checked, defaultChecked } = input;
  if (type === "checkbox" || type === "radio") {
    // Of a group of choices only the chosen one tells of a change.
    if (checked === defaultChecked || (type === "radio" && !checked)) return;
    return () => {
      input.checked = !checked;
      input.click();
    };
  }
  if (value === defaultValue) return;
  return () => {
    // The framework watches the element's own property; its prototype's setter goes past the watch.
    input.value = defaultValue;
    Reflect.set(Object.getPrototypeOf(input), "value", value, input);
    input.dispatchEvent(new Event("input", { bubbles: true }));
  };
}

function earlyChoiceOf(list: HTMLSelectElement) {
  const { selectedIndex, options } = list;
  const served = [...options].findIndex((option) => option.hasAttribute("selected"));
  if (selectedIndex === Math.max(served, 0)) return;
  return () => {
    list.selectedIndex = selectedIndex;
    list.dispatchEvent(new Event("change", { bubbles: true }));
  };
}
