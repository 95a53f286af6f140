/*
 * Draws the ways of delivery of one cart position as a group of radio buttons, and turns a tap
 * into either a change of the cart or a visit to the store selection. The chosen option is not
 * kept here: it comes back with the entry after the parent has applied the change. The row for
 * pick-up also holds links to the stores, which must not count as a choice.
 */
import Message from "@app/components/common/Message";
import { createDeliveryAndAssemblyOption } from "@app/utils/productutils";
import type { CartChange, CartEntry, ChosenStore } from "@core/basket/Basket";
import type { DeliveryOption } from "@core/basket/DeliveryOption";
import { referenceOf } from "@core/basket/entries";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import clsx from "clsx";
import type { MouseEvent } from "react";
import { storePath, storeSelectionPath } from "./basketPaths";
import { costLabel, deliveryText, pickupTimeText } from "./deliveryTexts";
import "./CartDeliveryOptionsSelection.css";

interface CartDeliveryOptionsSelectionProps {
  cartEntry: CartEntry;
  /**
   * Without it the options are still drawn, but choosing one changes nothing; only the way to the
   * store selection remains.
   */
  updateCartEntry?: (change: CartChange) => void;
}

interface OptionRowProps {
  entry: CartEntry;
  option: DeliveryOption;
  /**
   * Already bound to the option of its row.
   */
  onChoose: () => void;
}

/** How one position reaches the customer: picked up in a store, delivered, or delivered and assembled. */
export function CartDeliveryOptionsSelection({
  cartEntry: entry,
  updateCartEntry,
}: CartDeliveryOptionsSelectionProps) {
  const { config, locale, history } = useAppContext();
  // Drops gaps and options without a code, since the code serves as key, class, message name and
  // the value sent.
  const offered = entry.deliveryOptions?.filter((option) => option?.code) ?? [];
  // An option that can be assembled becomes two rows: pick-up and a delivery with assembly make
  // three, the last with the code "deliveryAndAssembly".
  const options = createDeliveryAndAssemblyOption(
    config,
    offered,
    locale.getMessage("cart.assemblyCostText"),
  );

  // Pick-up needs a store first. Without one the customer is sent to choose it and the cart stays
  // untouched; with store "S1" the change goes out at once. The reference to the entry includes
  // the id of a configured product, so that two configurations of one product are not mixed up.
  function choose(deliveryOption: string) {
    if (deliveryOption === "selfservice" && !entry.selectedStore?.code)
      history.push(storeSelectionPath(entry));
    else updateCartEntry?.({ ...referenceOf(entry), deliveryOption });
  }

  return (
    <div className="deliveryoptionselection" role="radiogroup" aria-label={entry.product.name}>
      {options.map((option) => (
        <OptionRow key={option.code} entry={entry} option={option} onChoose={() => choose(option.code)} />
      ))}
    </div>
  );
}

function OptionRow({ entry, option, onChoose }: OptionRowProps) {
  const { config } = useAppContext();
  const isChosen = option.code === entry.selectedDeliveryOption;
  const isPickup = option.code === "selfservice";
  // The handler sits on the outer element so that the whole row can be tapped. A key press on the
  // button raises a click there, which bubbles up to the same handler.
  return (
    <div className={clsx("accordionelement", isChosen && "open")}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: the keyboard presses the button inside */}
      <div className={clsx("accordion__toggle", option.code)} onClick={onChoose}>
        <button type="button" className="deliveryoption" role="radio" aria-checked={isChosen}>
          <Message code={`cart.options.${option.code}`} className="deliveryoption__title" />{" "}
          <Markup tagName="span" className="deliveryoption__cost" html={`(${costLabel(config, option)})`} />
          {isPickup ? (
            <PickupDetail option={option} store={entry.selectedStore} />
          ) : (
            <Markup tagName="span" className="deliveryoption__detail" html={deliveryText(config, option)} />
          )}
        </button>
        {isPickup && <SelfServiceLinks entry={entry} />}
      </div>
    </div>
  );
}

function PickupDetail({ option, store }: { option: DeliveryOption; store?: ChosenStore }) {
  const { config } = useAppContext();
  // Depends on the store's name, whereas the choice and the links depend on its code.
  if (!store?.name) return null;
  return (
    <span className="deliveryoption__detail">
      {" "}
      <Message code="cart.options.insubsidiary" /> {store.name}
      <Markup tagName="span" className="deliveryoption__time" html={pickupTimeText(config, option)} />
    </span>
  );
}

/**
 * Stands beside the button, not in it, as links must not be nested in a button, but still inside
 * the element that takes the taps.
 */
function SelfServiceLinks({ entry }: { entry: CartEntry }) {
  // Without a store the link to its page is missing, and the link to the selection is marked as
  // invalid.
  const storeCode = entry.selectedStore?.code;
  return (
    <div className="selfservice__links">
      {storeCode && (
        <Link to={storePath(storeCode)} onClick={chooseNothing}>
          <Message code="cart.options.selfservice.locationinfo" />
        </Link>
      )}
      <Link
        to={storeSelectionPath(entry)}
        className={storeCode ? undefined : "selfservice__links--invalid"}
        onClick={chooseNothing}
      >
        <Message code="cart.options.choosesubsidiary" />
      </Link>
    </div>
  );
}

/**
 * Keeps a tap on a link from reaching the row. Otherwise it would choose pick-up as well: without
 * a store the selection would be opened a second time, with one a change would be sent along with
 * the visit to the store.
 */
const chooseNothing = (event: MouseEvent) => event.stopPropagation();
