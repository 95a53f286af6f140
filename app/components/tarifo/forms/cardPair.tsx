/*
 * Holds what the forms for last name and card number share: their description, their inputs and
 * the step from field values to TarifoData. A form passes cardPairDescription to createForm and
 * draws CardPairFields.
 */
import Message from "@app/components/common/Message";
import type { FormDescription } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import type { Fields, FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import type { TarifoData } from "@core/tarifo/types";
import valdra from "@valdra/valdra";

/**
 * Field names are the keys of TarifoData, so a key renamed there has to be renamed in the
 * description and the inputs too.
 */
export type CardPairField = keyof TarifoData;

/** For the forms that ask for the holder's last name and the card's number. */
export const cardPairDescription: FormDescription<CardPairField> = {
  fields: ["lastname", "tfNr"],
  validationSchema: () => ({ lastname: valdra.string().required(), tfNr: valdra.string().required() }),
};

/**
 * Picks just these two values, so further fields of a form don't get into the card data.
 */
export function cardPairOf({ lastname, tfNr }: FieldValues): TarifoData {
  return { lastname: textOf(lastname), tfNr: textOf(tfNr) };
}

export function CardPairFields({ fields }: { fields: Fields<CardPairField> }) {
  return (
    <>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField type="text" label="form.label.lastName" required field={fields.lastname} />
      <LocalizableField type="text" label="form.label.tarifoNumber" required field={fields.tfNr} />
    </>
  );
}
