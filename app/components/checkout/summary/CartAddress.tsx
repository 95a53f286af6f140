/*
 * Shows an address as short paragraphs: salutation and name, then street, then town. Addressee can
 * also be used alone where only the person matters.
 */
import Message from "@app/components/common/Message";
import type { AddressRecord } from "@core/account/types";
import { useAppContext } from "@core/react/AppContext";
import { isEmpty } from "@core/values/isEmpty";

type Address = Partial<AddressRecord>;

/**
 * A missing address becomes an empty one, and both render nothing rather than blank paragraphs.
 */
export function CartAddress({ address = {} }: { address?: Address }) {
  if (isEmpty(address)) return null;
  return (
    <div className="summary-details">
      <Addressee address={address} />
      <AddressDetailGroup address={address} addressAttributes={["street", "streetNumber"]} />
      <AddressDetailGroup address={address} addressAttributes={["postalcode", "town"]} />
    </div>
  );
}

/** Salutation and name. */
export function Addressee({ address }: { address: Address }) {
  const { locale } = useAppContext();
  const { gender, title } = address;
  // The gender selects a message by its lower-case code and is left out if unset. The title is
  // replaced by its localized text in a copy, so the record itself stays as it was.
  return (
    <>
      {gender && <Message tagName="p" code={`checkout.summary.customer.gender.${gender.toLowerCase()}`} />}
      <AddressDetailGroup
        address={{ ...address, title: title && locale.getTitle(title) }}
        addressAttributes={["title", "firstname", "lastname"]}
      />
    </>
  );
}

function AddressDetailGroup({
  address,
  addressAttributes,
}: {
  address: Address;
  addressAttributes: (keyof Address)[];
}) {
  // Missing parts become empty strings but keep their space: without a title, Ann Lee gives " Ann
  // Lee", and HTML collapses the extra blank.
  return <p>{addressAttributes.map((name) => address[name] ?? "").join(" ")}</p>;
}
