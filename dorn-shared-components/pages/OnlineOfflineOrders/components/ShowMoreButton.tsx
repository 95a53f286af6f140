/*
 * Draws a toggle whose arrow, text and `aria-expanded` follow `isOpen`; it holds no state, and
 * without `onClick` the click is left to an enclosing element, as in CatalogDescription.
 */
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";

export const ShowMoreButton = ClassNamePrefix(function ShowMoreButton({
  isOpen,
  onClick,
}: {
  isOpen: boolean;
  onClick?: () => void;
}) {
  return (
    <button
      type="button"
      className={clsx("show-more text-button icon -after", isOpen ? "-arrow-up" : "-arrow-down")}
      aria-expanded={isOpen}
      onClick={onClick}
    >
      <Message code={isOpen ? "shared.orders.showlessbutton.text" : "shared.orders.showmorebutton.text"} />
    </button>
  );
});
