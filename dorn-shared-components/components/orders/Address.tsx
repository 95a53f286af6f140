import type { OrderAddress } from "@core/order/OnlineOfflineOrder";
import Message from "@shared/components/text/Message";
import type { AddressEntry } from "@shared/utils/addressUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { Fact } from "./Label";

interface AddressProps {
  address: Partial<OrderAddress>;
  classname?: string;
}

/** Three lines, in the same order in every country. */
export const Address = ClassNamePrefix(function Address({ address, classname }: AddressProps) {
  return (
    <div className={clsx("address", classname)}>
      <div>
        <span>{address.firstName}</span> <span>{address.lastName}</span>
      </div>
      <div>
        <span>{address.street}</span>
      </div>
      <div>
        <span>{address.zip}</span> <span>{address.city}</span>
      </div>
    </div>
  );
});

/** An address under the name of its type, or the note that stands in its place. */
export const AddressFact = ClassNamePrefix(function AddressFact({ entry }: { entry: AddressEntry }) {
  const { type, messageCode } = entry;
  return (
    <Fact label={`shared.orders.address.${type}`} className="-address">
      {messageCode ? (
        <Message code={messageCode} fallBack={messageCode} />
      ) : (
        <Address address={entry} classname={type} />
      )}
    </Fact>
  );
});
