import type { LocalizableFieldProps } from "@app/forms/LocalizableField";
import valdra, { type CustomChain, type StringChain } from "@valdra/valdra";

/** How a field is drawn, and what it must look like when it is filled. */
export interface AddressField extends Omit<LocalizableFieldProps, "field"> {
  /** Only chained when a form is made: the rules are not known before. */
  rule?: () => StringChain | CustomChain;
}

const text = () => valdra.string();

const phone: AddressField = {
  type: "tel",
  label: "form.label.phone",
  placeholder: "formdata.general.phoneCountryCodes.choices",
  required: true,
  rule: () => text().phone(),
};
const secondPhone: AddressField = { ...phone, label: "form.label.alternativePhone", required: false };
const email: AddressField = {
  type: "email",
  label: "form.label.email",
  required: true,
  rule: () => text().email(),
};
const additional: AddressField = { type: "text", label: "form.label.addressAddition" };
const lift: AddressField = {
  type: "checkbox",
  label: "form.label.lift",
  labelPosition: "inline",
  infoIcon: "form.infoText.lift",
};
const newPassword: AddressField = { type: "password", required: true, autoComplete: "new-password" };

/** Every field that a form may ask about a person and where they live. */
export const addressFieldTable = {
  gender: { type: "radio", label: "form.label.genders", required: true, rule: () => text().gender() },
  title: { type: "select", label: "form.label.titles" },
  firstname: { type: "text", label: "form.label.firstName", required: true, rule: () => text().firstname() },
  lastname: { type: "text", label: "form.label.lastName", required: true, rule: () => text().lastname() },
  alias: {
    type: "text",
    label: "account.address.alias",
    infoIcon: "form.tooltip.alias",
    showInfoInLabel: true,
  },
  dateOfBirth: {
    type: "date",
    label: "form.label.dateOfBirth",
    placeholder: "form.placeholder.dateOfBirth",
    required: true,
    rule: () => valdra.custom().dateOfBirth(),
  },
  street: { type: "text", label: "form.label.street", required: true, rule: () => text().streetname() },
  streetNumber: {
    type: "text",
    label: "form.label.streetNumber",
    required: true,
    rule: () => text().streetnumber(),
  },
  floor: { type: "text", label: "form.label.floor", rule: () => text().floor() },
  lift,
  additional,
  postalcode: {
    type: "tel",
    label: "form.label.postalCode",
    required: true,
    rule: () => text().postalcode(),
  },
  town: { type: "text", label: "form.label.townWithDeliveryInfo", required: true, rule: () => text().town() },
  country: { type: "select", label: "form.label.countries", required: true, rule: () => text().country() },
  phone1: phone,
  phone2: secondPhone,
  tarifcardNr: { type: "tel", label: "form.label.tarifoNumberShort", autoComplete: "off" },
  email,

  // The price card's forms have names of their own for these.
  elevatorAvailable: lift,
  addressAddon: additional,
  phone,
  phoneAlternative: secondPhone,
  userid: email,

  // What only the price card's forms ask.
  password: { ...newPassword, label: "form.label.password", rule: text },
  passwordConfirmation: {
    ...newPassword,
    label: "form.label.passwordConfirmation",
    // Blanks alone are a missing password, not a different one.
    rule: () => text().required().sameAs("password"),
  },
  number: { type: "text", label: "form.label.tarifoNumber", disabled: true },
} satisfies Record<string, AddressField>;

export type AddressFieldName = keyof typeof addressFieldTable;
