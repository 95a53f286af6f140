/*
 * Draws the card login: last name and number to send, and a second button for those who still have
 * to register. Sending runs through the onSubmit of createForm with the rules of
 * cardPairDescription, while registering goes straight to the caller's handleRegister.
 */
import { SubmitButton } from "@app/components/account/SubmitButton";
import { Button } from "@app/components/common/Button";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import type { MouseEventHandler } from "react";
import { type CardPairField, CardPairFields, cardPairDescription } from "./cardPair";

interface TarifoLoginFormProps {
  /** Has to cancel the click, or that sends the form. */
  handleRegister: MouseEventHandler;
}

function TarifoLoginFormView({
  fields,
  onSubmit,
  handleRegister,
}: TarifoLoginFormProps & FormViewProps<CardPairField>) {
  // noValidate turns off the browser's own checks, so that the rules of the form description alone
  // decide what may be sent.
  return (
    <form className="contentbox" data-tracking-scope="BonusCardLoginForm" noValidate onSubmit={onSubmit}>
      <CardPairFields fields={fields} />
      <SubmitButton text="form.button.loginTarifo" dataTrackingScope="login" />
      <Button
        className="btn btn--full"
        text="form.button.registerTarifo"
        useATag={false}
        dataTrackingScope="register"
        onClick={handleRegister}
      />
    </form>
  );
}

export const TarifoLoginForm = createForm(cardPairDescription)(TarifoLoginFormView);
