/*
 * Renders a headline from a translated title and the number of pieces in a cart, as in "Cart (6)".
 */
import { Headline } from "@app/components/common/Headline";
import type { Basket } from "@core/basket/Basket";
import { getEntriesQuantity } from "@core/basket/getEntriesQuantity";
import { useAppContext } from "@core/react/AppContext";

interface TitleWithQuantityProps {
  /** The cart or the reservation whose pieces are counted. */
  cart?: Pick<Basket, "entries">;
  /** Message code of the title. */
  code?: string;
  hideZero?: boolean;
  borderBottom?: boolean;
}

export function TitleWithQuantity({
  cart,
  code = "titleWithQuantity.reserve",
  hideZero = false,
  borderBottom = false,
}: TitleWithQuantityProps) {
  const { locale } = useAppContext();
  const quantity = getEntriesQuantity(cart?.entries);
  // hideZero drops the brackets at 0 only; the space behind the title stays. Without a cart the
  // quantity is 0 too.
  const count = hideZero && quantity === 0 ? "" : `<span>(${quantity})</span>`;
  const text = `<b>${locale.getMessage(code)}</b> ${count}`;
  return <Headline type="h1" text={text} borderBottom={borderBottom} />;
}
