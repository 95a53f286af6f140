/*
 * Builds the form for reporting a lost card. It declares the widest set of fields once, then picks
 * the rows to show when it renders, depending on the shop's isVok setting. HolderForm draws and
 * checks those rows and adds the terms box.
 */
import type { AddressLayout } from "@app/forms/address/addressLayout";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { useAppContext } from "@core/react/AppContext";
import { HolderForm, holderFields, optionalCountry, personRows } from "./HolderForm";

const formFields = [
  ...holderFields,
  "streetNumber",
  "phoneAlternative",
  "floor",
  "lift",
  "additional",
  "acceptedAgb",
];

function TarifoLostFormView(form: FormViewProps) {
  const { isVok } = useAppContext().config;
  // Where isVok is off, its entries are false and the form asks only for the person, street,
  // postal code, town and country, so neither phone nor userid is drawn or checked.
  const layout: AddressLayout = [
    ...personRows,
    ["street", "streetNumber"],
    isVok && ["floor", "lift"],
    isVok && "additional",
    ["postalcode", "town"],
    optionalCountry,
    isVok && "phone",
    isVok && "phoneAlternative",
    isVok && "userid",
  ];
  return (
    <HolderForm
      {...form}
      layout={layout}
      termsLabel="form.label.acceptTermsTarifoLost"
      submitButtonText="form.button.lostTarifo"
    />
  );
}

/** Asks for the person, since the number has gone with the card. */
export const TarifoLostForm = createForm({ fields: formFields })(TarifoLostFormView);
