/*
 * Shows one stored address as a card with a link for editing and two radio buttons, one for each
 * default. The card keeps no choice of its own: what is marked follows from the default ids in its
 * props. A click is stopped and reported to the host as a complete new pair of defaults, and the
 * mark moves when new props arrive.
 */
import Message from "@app/components/common/Message";
import type { AccountAddressBook, DefaultAddressPair, StoredAddress } from "@core/account/types";
import { Link } from "@core/router/Link";
import { getRelativePath } from "@core/urls/address";
import { safeEncode } from "@core/urls/safeEncode";
import { type MouseEvent, useId } from "react";
import { AddressLines } from "./AddressLines";

interface AccountAddressProps
  extends Pick<AccountAddressBook, "defaultPaymentAddress" | "defaultShippingAddress"> {
  address: StoredAddress;
  /** For an address outside the shop's country. */
  disabled?: boolean;
  /**
   * Receives both defaults, the changed one and the one that stays.
   */
  onClick?: (defaults: DefaultAddressPair) => void;
  /**
   * The encoded id is appended directly, so this has to end in a slash: "account/addresses/edit/"
   * and "a1" give "account/addresses/edit/a1".
   */
  editUrl: string;
}

/**
 * Each name is at once the key in the pair of defaults and the name of the radio group. As all
 * cards use the same two names, their radio buttons form groups across the cards.
 */
const uses = [
  { name: "shippingAddress", label: "checkout.addressSelection.deliveryAddress" },
  { name: "paymentAddress", label: "checkout.addressSelection.paymentAddress" },
] as const;

/** One address, with the choice of making it a default. */
export function AccountAddress({
  address,
  defaultPaymentAddress,
  defaultShippingAddress,
  disabled,
  onClick,
  editUrl,
}: AccountAddressProps) {
  const { id } = address;
  // Links the card's group role to the address lines, so that assistive technology announces the
  // card by its address.
  const linesId = useId();
  const defaults = { paymentAddress: defaultPaymentAddress, shippingAddress: defaultShippingAddress };

  function choose(event: MouseEvent, name: keyof DefaultAddressPair) {
    // The mark moves when the back end has agreed.
    event.preventDefault();
    // With payment "p1" and shipping "s1", choosing card "a2" for shipping reports payment "p1"
    // and shipping "a2".
    onClick?.({ ...defaults, [name]: id });
  }

  // The radio buttons are controlled through checked and have no onChange; readOnly tells React
  // that this is intended and avoids its warning.
  return (
    <div
      className="addresscard"
      role="group"
      aria-labelledby={linesId}
      data-tracking-scope="Address"
      data-tracking-code={id}
    >
      <div id={linesId} className="addresscard__lines">
        <AddressLines address={address} />
      </div>
      <Link
        className="addresscard__edit"
        to={getRelativePath(editUrl + safeEncode(id))}
        data-tracking-scope="edit"
      >
        <Message code="account.accountAddress.edit" />
      </Link>
      <div className="addresscard__uses choices-container">
        {uses.map(({ name, label }) => (
          <label key={name} className={disabled ? "disabled" : undefined}>
            <input
              type="radio"
              id={name + id}
              name={name}
              value={id}
              checked={defaults[name] === id}
              disabled={disabled}
              readOnly
              onClick={(event) => choose(event, name)}
            />
            <Message code={label} />
          </label>
        ))}
      </div>
    </div>
  );
}
