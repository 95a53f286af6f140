/*
 * Describes one postal address of the checkout and draws it. The same layout function feeds the
 * rules and the visible rows, so a field that a configuration leaves out is missing from both. A
 * form with two addresses holds the second under prefixed names.
 */
import Message from "@app/components/common/Message";
import { AddressFields } from "@app/forms/address/AddressFields";
import { type AddressLayout, type AddressPrefix, addressSchema } from "@app/forms/address/addressLayout";
import { postalFields, postalRows } from "@app/forms/address/postalAddress";
import type { FormViewProps } from "@app/forms/createForm";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";

interface AddressProps
  extends Pick<FormViewProps, "fields" | "changeValidationSchema" | "currentValidationSchema"> {
  prefix: AddressPrefix;
  /** Marks the field; the form's rules decide. */
  isPhoneRequired?: boolean;
  classes?: string;
}

export const paymentFields = [...postalFields, "tarifcardNr"] as const;

/**
 * The prefix is put in front without changing the name: "tarifcardNr" becomes
 * "deliverytarifcardNr", not "deliveryTarifcardNr".
 */
export const deliveryFields = paymentFields.map((name) => `delivery${name}` as const);

/**
 * A condition that does not hold leaves false in place of a row.
 */
const layoutOf = (config: Config, isPhoneRequired: boolean, hasCountry = false): AddressLayout => [
  ...postalRows(config),
  hasCountry && "country",
  { name: "phone1", required: isPhoneRequired },
  config.isVok && "phone2",
  config.isVok && "tarifcardNr",
  "email",
];

/**
 * Passes no third argument, so the country row takes no part in these rules.
 */
export const addressRules = (config: Config, prefix: AddressPrefix, isPhoneRequired: boolean) =>
  addressSchema(config, layoutOf(config, isPhoneRequired), prefix);

/** One postal address of a form that may hold two. */
export function Address({ classes, isPhoneRequired = false, ...form }: AddressProps) {
  const { config } = useAppContext();
  return (
    <div className={classes}>
      <Message code="form.requiredField" className="required-field" />
      <AddressFields {...form} layout={layoutOf(config, isPhoneRequired, "country" in form.fields)} />
    </div>
  );
}
