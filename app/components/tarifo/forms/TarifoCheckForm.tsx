/*
 * Asks for the holder's last name and the card's number under a button whose text the caller
 * chooses. The fields and their required rules come from cardPairDescription, so changes there
 * reach this form too.
 */
import { SubmitButton } from "@app/components/account/SubmitButton";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { type CardPairField, CardPairFields, cardPairDescription } from "./cardPair";

interface TarifoCheckFormProps {
  /** Message code. */
  submitButtonTitle: string;
}

function TarifoCheckFormView({
  fields,
  onSubmit,
  submitButtonTitle,
}: TarifoCheckFormProps & FormViewProps<CardPairField>) {
  return (
    <form noValidate onSubmit={onSubmit}>
      <CardPairFields fields={fields} />
      <SubmitButton text={submitButtonTitle} />
    </form>
  );
}

export const TarifoCheckForm = createForm(cardPairDescription)(TarifoCheckFormView);
