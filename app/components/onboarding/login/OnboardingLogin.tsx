import { loginAction } from "@app/actions/account/login";
import { showError } from "@app/actions/showError";
import { Headline } from "@app/components/common/Headline";
import { useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useLastValue } from "@core/react/useLastValue";
import { useNewRecord } from "@core/react/useNewRecord";
import { useSubmit } from "@core/requests/hooks";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { OnboardingPage } from "../OnboardingPage";
import { useLeaveOnboarding } from "../useLeaveOnboarding";
import { WideButton } from "../WideButton";
import { OnboardingLoginForm } from "./OnboardingLoginForm";

export function OnboardingLogin() {
  const { history } = useAppContext();
  const { currentUser, error, loading, requestCurrentUserError } = useAppSelector(({ account }) => account);
  const login = useSubmit(loginAction);
  const leave = useLeaveOnboarding();
  const isCurrent = useIsCurrent();
  const onRegisterButtonClick = () => history.push("/onboarding/register");

  async function onSubmit({ email, password }: FieldValues) {
    const outcome = await login.submit({ username: textOf(email), password: textOf(password) });
    if (outcome.state === "failed") showError("error.title.login", outcome.failure.errors[0]?.message);
  }

  // The customer's record may arrive while the login can still fail.
  const customer = useLastValue(login.isRunning ? undefined : currentUser);
  useNewRecord(customer, () => {
    if (!customer || customer.anonymous || login.outcome.failure || !isCurrent()) return;
    if (customer.bonusCardLoginData) leave();
    else history.push("/onboarding/login/welcome");
  });

  // Without that record the onboarding can't go on.
  useNewRecord(login.outcome.state === "done" && requestCurrentUserError, (failure) => {
    if (failure) showError("error.title.login", failure);
  });

  return (
    <OnboardingPage
      title="onboarding.login.title"
      heading="onboarding.login.heading"
      bodyScope="OnboardingLogin"
      loading={loading || login.isRunning}
      bottom={
        <>
          <Headline type="h2" code="onboarding.login.noAccountYet" />
          <WideButton
            look="secondary"
            text="onboarding.login.registerbutton.text"
            onClick={onRegisterButtonClick}
          />
        </>
      }
    >
      <OnboardingLoginForm formName="onboardingLoginForm" error={error} onSubmit={onSubmit} />
    </OnboardingPage>
  );
}
