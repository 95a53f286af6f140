/*
 * Draws one order as a list item: a head with dot, date and title, then the facts, then the
 * suborder rows. The caller supplies facts and rows ready made, so the card needs no knowledge of
 * which history the order comes from. Its root is an li, so it has to be placed inside a list
 * element.
 */
import { useAppContext } from "@core/react/AppContext";
import { Headline } from "@shared/components/text/Headline";
import { Text } from "@shared/components/text/Text";
import { formatTimestamp } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { replaceResourcePath } from "@shared/utils/replaceResourcePath";
import type { ReactNode } from "react";
import "./OrderCard.css";

interface OrderCardProps {
  /**
   * Goes into the tracking attribute; the card doesn't display it.
   */
  code?: string;
  /** The file of the sign in its dot. */
  icon?: "order-dot-cart.svg" | "order-dot-filiale.svg";
  created?: string;
  titleCode: string;
  /**
   * Handed to the headline with titleCode, as the parameters of its message.
   */
  titleParams?: string[];
  /** What is said of the whole order. */
  facts: ReactNode;
  /** The rows of its suborders. */
  children: ReactNode;
}

/** One order of either history. */
export const OrderCard = ClassNamePrefix(function OrderCard(card: OrderCardProps) {
  // Kept whole because formatTimestamp takes the context itself as an argument.
  const context = useAppContext();
  const { config } = context;
  // The folder depends on the configured rail, so a sign has to exist under the same file name for
  // each rail that shows it.
  const folder = `../resources/images/${config.get("rail")}/`;
  return (
    <li className="order" data-tracking-scope="Order" data-tracking-code={card.code}>
      <div className="order-head">
        <span className="order-dot">
          {card.icon && <img src={replaceResourcePath(config, folder + card.icon)} alt="" />}
        </span>
        <Text type="B" variant="label">
          {formatTimestamp(context, card.created)}
        </Text>
        <Headline
          code={card.titleCode}
          messageParams={card.titleParams}
          tagName={config.isPllr ? "h3" : "h2"}
          size={config.isPllr ? "headline3" : "headline2"}
        />
      </div>
      <div className="order-facts _row">{card.facts}</div>
      {card.children}
    </li>
  );
});
