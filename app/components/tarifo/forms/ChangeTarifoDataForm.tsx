/*
 * Builds the form for changing a card holder's data, from the shared holder fields plus the card's
 * number, and leaves drawing and checking to HolderForm.
 */
import type { AddressLayout } from "@app/forms/address/addressLayout";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { HolderForm, holderFields, personRows } from "./HolderForm";

const formFields = [...holderFields, "number"];

/**
 * HolderForm derives its checks from this layout as well, so a row taken out here is no longer
 * checked either.
 */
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
