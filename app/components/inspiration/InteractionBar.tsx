/*
 * Draws the two choice buttons of the stack with links to the wish list and the theme between
 * them. It holds no state: the scales come in from the running drag, and a click passes its choice
 * back to the parent.
 */
import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { safeEncode } from "@core/urls/safeEncode";
import clsx from "clsx";
import { type ButtonScales, type Choice, LARGEST_SCALE } from "./swipeRules";

interface InteractionBarProps {
  themeCode: string;
  scales: ButtonScales;
  /**
   * Affects look and announcement alone; clicks still reach onChoice, and the stack ignores them
   * once it has no card left.
   */
  isDisabled: boolean;
  onChoice: (choice: Choice) => void;
}

/** The buttons that do what a swipe does, and between them the ways to wish list and theme. */
export function InteractionBar({ themeCode, scales, isDisabled, onChoice }: InteractionBarProps) {
  const { locale } = useAppContext();

  // The choice is part of the class name, so renaming one breaks the style sheet's icon for it.
  // Comparing for equality works because scales are capped at that very constant: a drag of 29
  // pixels gives 1.45 and does not mark the button, one of 30 gives exactly 1.5.
  const buttonFor = (choice: Choice, label: string) => (
    <button
      type="button"
      className={clsx(`button__${choice} icon`, {
        [`button__${choice}--disabled`]: isDisabled,
        "button--deciding": scales[choice] === LARGEST_SCALE,
      })}
      style={{ transform: `scale(${scales[choice]})` }}
      aria-label={label}
      // A disabled button would drop the keyboard's focus after the last card.
      aria-disabled={isDisabled}
      onClick={() => onChoice(choice)}
    />
  );

  return (
    <div className="interaction inspiration__interaction contentbox">
      {buttonFor("discard", locale.getMessage("shared.next"))}
      <Link to="/wishlist">
        <span className="button__gotowishlist icon" />
        <Message code="cms.inspiration.myFavorites" />
      </Link>
      <div className="placeholder" />
      <Link to={`/themes/${safeEncode(themeCode)}`}>
        <span className="button__gototheme icon" />
        <Message code="cms.inspiration.showAllProducts" />
      </Link>
      {buttonFor("addtowishlist", locale.getMessage("product.detail.addToWishlist"))}
    </div>
  );
}
