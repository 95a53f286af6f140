/** What browsers and phones can fill into the fields of the shop's forms, by field name. */
const autocompleteValues: Partial<Record<string, string>> = {
  title: "honorific-prefix",
  firstname: "given-name",
  lastname: "family-name",
  orderLastname: "family-name",
  company: "organization",
  street: "address-line1",
  additional: "address-line2",
  addressAddon: "address-line2",
  postalcode: "postal-code",
  town: "address-level2",
  country: "country",
  phone: "tel",
  phone1: "tel",
  phoneNumber: "tel",
  email: "email",
  alias: "nickname",
  randomStr: "one-time-code",
  userid: "email",
  password: "current-password",
  passwordConfirmation: "new-password",
  passwordrepeat: "new-password",
};

/**
 * The value of the autocomplete attribute for a field. Fields of a separate delivery address begin with "delivery",
 * those of an appointment with "customer.".
 */
export function autocompleteOf(fullName: string): string | undefined {
  const fieldName = fullName.replace(/^customer\./, "");
  const name = fieldName.replace(/^delivery/, "");
  const value = autocompleteValues[name];
  return value && name !== fieldName ? `shipping ${value}` : value;
}

/** The phone's keyboard for a field of plain text that takes something else. */
export function inputModeOf(fieldName: string): "email" | undefined {
  return autocompleteOf(fieldName)?.endsWith("email") ? "email" : undefined;
}
