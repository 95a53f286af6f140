import { OnboardingInfoBox } from "../OnboardingInfoBox";
import { ThankYouPage } from "../ThankYouPage";
import { useLeaveOnboarding } from "../useLeaveOnboarding";
import { WideButton } from "../WideButton";

export function OnboardingLoginThankYou() {
  const onToTarifoClick = useLeaveOnboarding("/tarifo");
  return (
    <ThankYouPage texts="onboarding.login.thankyou" bodyScope="OnboardingLoginThankYou">
      <OnboardingInfoBox />
      <WideButton text="onboarding.login.thankyou.totarifobutton.text" onClick={onToTarifoClick} />
    </ThankYouPage>
  );
}
