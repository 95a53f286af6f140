import Message from "@app/components/common/Message";
import type { AddressRecord } from "@core/account/types";
import { useAppContext } from "@core/react/AppContext";

/** An address as it stands on a letter. */
export function AddressLines({ address }: { address: AddressRecord }) {
  const { locale } = useAppContext();
  const { gender, title, firstname, lastname, street, streetNumber, postalcode, town } = address;
  return (
    <>
      {gender && <Message tagName="div" code={`checkout.summary.customer.gender.${gender.toLowerCase()}`} />}
      <div>{lineOf(title && locale.getTitle(title), firstname, lastname)}</div>
      <div>{lineOf(street, streetNumber)}</div>
      <div>{lineOf(postalcode, town)}</div>
    </>
  );
}

/** In the checkout's record, which is sent back as it came, an absent part is null. */
const lineOf = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(" ");
