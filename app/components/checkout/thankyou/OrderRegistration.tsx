/*
 * Lets a guest register with the e-mail address of the order by choosing a password. The form
 * hands its values to handleRegister, which sends them with the order code and then decides
 * whether the form stays. Success and an error about the address end the offer with a message;
 * other errors reach the form through the store, so that the customer can try again.
 */
import { registerByOrderAction } from "@app/actions/account/register";
import { showError } from "@app/actions/showError";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import type { ErrorDetails } from "@core/transport/types";
import { useState } from "react";
import { RegistrationForm } from "./RegistrationForm";
import { Rule } from "./Rule";

/** The address is the order's, so nothing in the form could mend this. */
const emailErrorOf = (failure?: ErrorDetails | null) =>
  failure?.errors?.find(({ field }) => field === "userid");

/** Offers a guest an account for the e-mail address of their order. */
export function OrderRegistration({ orderCode, email }: { orderCode: string; email: string }) {
  const { locale } = useAppContext();
  const { submit: registerByOrder } = useSubmit(registerByOrderAction);
  const error = useAppSelector(({ checkout }) => checkout.registrationByOrderError);
  // Goes from true to false at most once; nothing here brings the form back.
  const [registrationFormShown, setRegistrationFormShown] = useState(true);

  async function handleRegister({ password }: FieldValues) {
    const { state, failure } = await registerByOrder(
      { userid: email, password: textOf(password) },
      orderCode,
    );
    // Success and an address error each show a message and go on to hide the form. All else
    // returns early and leaves it open, such as a failure whose errors name other fields than
    // "userid".
    const emailError = emailErrorOf(failure);
    if (state === "done")
      showError("registration.success.title", locale.getMessage("registration.success.message"));
    else if (emailError) showError(null, emailError.message);
    else return;
    setRegistrationFormShown(false);
  }

  if (!registrationFormShown) return null;
  // An error about the address is kept from the form, which has no field for it; handleRegister
  // shows it instead.
  return (
    <div className="checkout-registration contentbox contentbox--noborder">
      <Rule />
      <Headline type="h2" code="checkout.thankyou.registration.title" />
      <Message tagName="p" code="checkout.thankyou.registration.message" />
      <RegistrationForm
        formName="registration"
        email={email}
        error={emailErrorOf(error) ? null : error}
        onSubmit={handleRegister}
      />
    </div>
  );
}
