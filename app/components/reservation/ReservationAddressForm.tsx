/*
 * Draws the address form of a reservation and turns its values into the user data that is stored
 * and sent. One layout decides both which inputs are drawn and which rules are checked, while the
 * empty record gives the field names. The view reports the typed values once more when it goes.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { AddressFields } from "@app/forms/address/AddressFields";
import { type AddressLayout, addressSchema } from "@app/forms/address/addressLayout";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import type { ReservationUserData } from "@core/basket/Reservation";
import { type FieldValues, readValues } from "@core/forms/fieldState";
import { useLatest } from "@core/react/useLatest";
import { mapValues } from "es-toolkit";
import { useEffect } from "react";

interface ReservationAddressFormProps {
  /** Message code. */
  submitButtonText?: string;
  /** Gets what was typed when the form goes. */
  onClose?: (values: FieldValues) => void;
}

const layout: AddressLayout = [
  "gender",
  "title",
  "firstname",
  "lastname",
  ["street", "streetNumber"],
  ["postalcode", "town"],
  "phone1",
  "email",
];

/**
 * Its keys are the form's fields and the shape of what userDataOf returns, so a new field is
 * needed both here and in the layout.
 */
const noUserData: ReservationUserData = {
  gender: "",
  title: "",
  firstname: "",
  lastname: "",
  street: "",
  streetNumber: "",
  postalcode: "",
  town: "",
  phone1: "",
  email: "",
};

export function userDataOf(values: FieldValues): ReservationUserData {
  // Takes only the known names and makes strings of them: a title of null becomes "", and a value
  // under another name is left out.
  return mapValues(noUserData, (empty, name) => String(values[name] ?? empty));
}

function ReservationAddressFormView({
  submitButtonText = "form.button.save",
  onClose,
  onSubmit,
  ...form
}: ReservationAddressFormProps & FormViewProps) {
  // The cleanup runs through this reference, so it reads the fields as last rendered without
  // depending on them; otherwise it would run at each change instead of when the form goes.
  const close = useLatest(() => onClose?.(readValues(form.fields)));
  useEffect(() => () => close.current(), [close]);

  return (
    <form
      className="contentbox contentbox--noborder"
      data-tracking-scope="ReservationForm"
      noValidate
      onSubmit={onSubmit}
    >
      <Message code="form.requiredField" className="required-field" />
      <AddressFields layout={layout} {...form} />
      <div className="contentbox--button">
        <Button
          id="btn__reserve"
          className="btn btn--full btn--action"
          text={submitButtonText}
          useATag={false}
          dataTrackingScope="submit"
          onClick={onSubmit}
        />
      </div>
    </form>
  );
}

export const ReservationAddressForm = createForm({
  fields: Object.keys(noUserData),
  validationSchema: (config) => addressSchema(config, layout),
})<ReservationAddressFormProps>(ReservationAddressFormView);
