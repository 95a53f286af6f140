import type { AddressLayout } from "@app/forms/address/addressLayout";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { HolderForm, personRows } from "./HolderForm";

const formFields = [
  "gender",
  "title",
  "firstname",
  "lastname",
  "street",
  "postalcode",
  "town",
  "country",
  "phone",
  "userid",
  "dateOfBirth",
  "number",
];

const layout: AddressLayout = [
  ...personRows,
  { name: "street", label: "checkout.address.label" },
  ["postalcode", { name: "town", label: "form.label.town" }],
  "country",
  "phone",
  "userid",
  "number",
];

function ChangeTarifoDataFormView(form: FormViewProps) {
  return <HolderForm {...form} layout={layout} submitButtonText="form.button.save" />;
}

export const ChangeTarifoDataForm = createForm({ fields: formFields })(ChangeTarifoDataFormView);
