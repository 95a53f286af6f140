import type { KeyboardEvent, MouseEventHandler } from "react";

/**
 * Lets an element that is no button be pressed like one, by touch, mouse and keyboard. What shows no text needs a
 * label for screen readers.
 */
export function pressable<Pressed extends HTMLElement>(onClick: MouseEventHandler<Pressed>, label?: string) {
  return {
    role: "button",
    "aria-label": label,
    tabIndex: 0,
    onClick,
    onKeyDown(event: KeyboardEvent<Pressed>) {
      // A link or field inside has keys of its own.
      if (event.target !== event.currentTarget) return;
      if (event.key !== "Enter" && event.key !== " ") return;
      event.preventDefault();
      event.currentTarget.click();
    },
  };
}
