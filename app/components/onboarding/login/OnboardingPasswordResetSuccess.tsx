import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { OnboardingPage } from "../OnboardingPage";
import { WideButton } from "../WideButton";

export default function OnboardingPasswordResetSuccess() {
  const { history } = useAppContext();
  const loading = useAppSelector(({ account }) => account.loading);
  const onClickBackToLogin = () => history.push("/onboarding/login");

  return (
    <OnboardingPage
      title="onboarding.passwordforgot.success.title"
      hasSecondLevel
      heading="onboarding.passwordforgot.success.heading"
      bodyScope="OnboardingPasswordResetSuccess"
      loading={loading}
    >
      <div className="contentbox">
        <Message
          tagName="div"
          code="onboarding.passwordforgot.success.info.text"
          className="margin--bottom--small"
        />
        <WideButton
          text="onboarding.passwordforgot.success.redirectbutton.text"
          onClick={onClickBackToLogin}
        />
      </div>
    </OnboardingPage>
  );
}
