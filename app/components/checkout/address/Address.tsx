import Message from "@app/components/common/Message";
import { AddressFields } from "@app/forms/address/AddressFields";
import { type AddressLayout, type AddressPrefix, addressSchema } from "@app/forms/address/addressLayout";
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

/** Those that a brand does not show are sent back as they came. */
export const addressFields = [
  "gender",
  "title",
  "firstname",
  "lastname",
  "street",
  "streetNumber",
  "postalcode",
  "town",
  "company",
  "phone1",
  "phone2",
  "email",
  "floor",
  "lift",
  "tarifcardNr",
  "additional",
] as const;

export const deliveryFields = addressFields.map((name) => `delivery${name}` as const);

const layoutOf = ({ isVok }: Config, isPhoneRequired: boolean, hasCountry = false): AddressLayout => [
  "gender",
  "title",
  "firstname",
  "lastname",
  ["street", "streetNumber"],
  isVok && ["floor", "lift"],
  isVok && "additional",
  ["postalcode", "town"],
  "company",
  hasCountry && "country",
  { name: "phone1", required: isPhoneRequired },
  isVok && "phone2",
  isVok && "tarifcardNr",
  "email",
];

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
