/*
 * Shows the name, address and contacts of the store in charge, or nothing at all if its name or
 * address is missing. Callers can therefore pass on whatever the lookup has given them without
 * checking it first.
 */
import Message from "@app/components/common/Message";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { isEmpty } from "@core/values/isEmpty";
import { memo } from "react";

/**
 * `kind` picks the label's message key, so a new kind needs a message of the same name.
 */
interface ContactLineProps {
  kind: "phone" | "fax" | "email";
  value?: string;
  /** Makes the value a link. */
  scheme?: "tel" | "mailto";
}

/** The store in charge of a purchase. */
export const OrderStatusSubsidiary = memo(function OrderStatusSubsidiary({
  subsidiary,
}: {
  subsidiary?: Subsidiary;
}) {
  // `isEmpty` is needed beside the check for a missing address, because an empty object is truthy
  // and would leave a box of blank lines.
  if (!subsidiary?.name || !subsidiary.address || isEmpty(subsidiary.address)) return null;
  const { street, postalcode, town, phone1, fax, email } = subsidiary.address;
  return (
    <div className="contentbox contentbox--noborder orderstatus-subsidiary">
      <Message tagName="h2" className="subsidiary--title" code="orderstatus.overview.subsidiary.title" />
      <div>{subsidiary.name}</div>
      <div>{street}</div>
      <div>
        {postalcode} {town}
      </div>
      <ContactLine kind="phone" value={phone1} scheme="tel" />
      <ContactLine kind="fax" value={fax} />
      <ContactLine kind="email" value={email} scheme="mailto" />
      <Message tagName="p" className="subsidiary-info" code="orderstatus.overview.subsidiary.payment.info" />
    </div>
  );
});

/**
 * A contact without a value leaves no label behind. With a scheme the value is put behind it, so
 * "tel" and "0123" link to "tel:0123"; the fax number is given none and stays text.
 */
function ContactLine({ kind, value, scheme }: ContactLineProps) {
  if (!value) return null;
  return (
    <div className="orderstatus-subsidiary__contact">
      <Message code={`orderstatus.overview.subsidiary.label.${kind}`} />{" "}
      {scheme ? <a href={`${scheme}:${value}`}>{value}</a> : value}
    </div>
  );
}
