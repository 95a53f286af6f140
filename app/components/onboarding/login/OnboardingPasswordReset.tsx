import { resetPassword } from "@app/actions/account/passwordReset";
import { PasswordResetWithCodeForm } from "@app/components/account/passwords/PasswordResetWithCodeForm";
import { useSending } from "@app/components/tarifo/useSending";
import { useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { OnboardingPage } from "../OnboardingPage";

/** Takes the code from the mail. */
export default function OnboardingPasswordReset() {
  const { history } = useAppContext();
  const { forgotPasswordSuccess, resetPasswordError } = useAppSelector(({ account }) => account);
  const { send: onSubmitResetPassword, isRunning } = useSending({
    request: ({ randomStr }: FieldValues) =>
      resetPassword({ email: forgotPasswordSuccess?.userid, randomStr: textOf(randomStr) }, "code"),
    onDone: () => history.push("/onboarding/login/passwordresetsuccess"),
  });

  return (
    <OnboardingPage
      title="onboarding.passwordreset.title"
      heading="onboarding.passwordreset.heading"
      bodyScope="OnboardingPasswordReset"
      loading={isRunning}
    >
      <div className="contentbox">
        <PasswordResetWithCodeForm
          formName="onboardingPasswordReset"
          label="form.label.emailSentCode"
          error={resetPasswordError}
          onSubmit={onSubmitResetPassword}
        />
      </div>
    </OnboardingPage>
  );
}
