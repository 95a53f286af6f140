import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { OnboardingInfoBox } from "../OnboardingInfoBox";
import { OnboardingPage } from "../OnboardingPage";
import { WideButton } from "../WideButton";

/** For a customer who has logged in and has no card linked. */
export function OnboardingLoginWelcome() {
  const { history } = useAppContext();
  const onLoginTarifoButtonClick = () => history.push("/onboarding/login/tarifoenter");
  const onRegisterButtonClick = () => history.push("/onboarding/login/registertarifo");

  return (
    <OnboardingPage
      title="onboarding.login.welcome.title"
      heading="onboarding.login.welcome.heading"
      bodyScope="OnboardingLoginWelcome"
      back={false}
      bottom={
        <>
          <Message tagName="p" code="onboarding.login.welcome.noTarifoYet" />
          <WideButton
            look="secondary"
            text="onboarding.login.welcome.registertarifobutton.text"
            onClick={onRegisterButtonClick}
          />
        </>
      }
    >
      <div className="contentbox onboarding__middle">
        <OnboardingInfoBox />
        <WideButton
          text="onboarding.login.welcome.logintarifobutton.text"
          onClick={onLoginTarifoButtonClick}
        />
      </div>
    </OnboardingPage>
  );
}
