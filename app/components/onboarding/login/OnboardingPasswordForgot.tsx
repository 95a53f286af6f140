import { forgotPassword } from "@app/actions/account/passwordReset";
import { ForgotPasswordForm } from "@app/components/account/passwords/ForgotPasswordForm";
import { useSending } from "@app/components/tarifo/useSending";
import { useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { OnboardingPage } from "../OnboardingPage";

/** Has a code sent, in every setting: a link would lead out of the onboarding. */
export default function OnboardingPasswordForgot() {
  const { history } = useAppContext();
  const error = useAppSelector(({ account }) => account.forgotPasswordError);
  const { send: onSubmitForgot, isRunning } = useSending({
    request: ({ email }: FieldValues) => forgotPassword({ email: textOf(email) }, "code"),
    onDone: () => history.push("/onboarding/login/passwordreset"),
  });

  return (
    <OnboardingPage
      title="onboarding.passwordforgot.title"
      heading="onboarding.passwordforgot.heading"
      bodyScope="OnboardingPasswordForgot"
      loading={isRunning}
    >
      <div className="contentbox">
        <ForgotPasswordForm
          formName="onboardingPasswordForgot"
          label="form.label.email"
          infoText="onboarding.passwordforgot.info.text"
          submitButtonText="form.button.resetPassword"
          error={error}
          showNonFormErrors
          onSubmit={onSubmitForgot}
        />
      </div>
    </OnboardingPage>
  );
}
