import { hasActiveCountry } from "@app/utils/addressutils";
import type { AccountAddressBook, DefaultAddressPair } from "@core/account/types";
import { useAppContext } from "@core/react/AppContext";
import { AccountAddress } from "./AccountAddress";
import "./AccountAddressList.css";

interface AccountAddressListProps {
  address: AccountAddressBook | null;
  /** Told which addresses are to be the defaults. */
  onClick: (defaults: DefaultAddressPair) => void;
  /** The id of an address completes it. */
  editUrl?: string;
}

/** The cards of an address book, in the account and in the checkout. */
export function AccountAddressList({
  address: book,
  onClick,
  editUrl = "account/addresses/edit/",
}: AccountAddressListProps) {
  const { config } = useAppContext();
  if (!book?.addresses) return null;
  return (
    <div className="addresslist" data-tracking-scope="AddressManagement">
      {book.addresses.map((address) => (
        <AccountAddress
          key={address.id}
          address={address}
          defaultPaymentAddress={book.defaultPaymentAddress}
          defaultShippingAddress={book.defaultShippingAddress}
          disabled={!hasActiveCountry(config, address)}
          onClick={onClick}
          editUrl={editUrl}
        />
      ))}
    </div>
  );
}
