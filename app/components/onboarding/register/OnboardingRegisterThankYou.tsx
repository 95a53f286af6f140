import Message from "@app/components/common/Message";
import { OnboardingInfoBox } from "../OnboardingInfoBox";
import { ThankYouPage } from "../ThankYouPage";

export function OnboardingRegisterThankYou() {
  return (
    <ThankYouPage texts="onboarding.register.thankyou" bodyScope="OnboardingRegisterThankYou">
      <Message
        tagName="div"
        code="onboarding.register.thankyou.confirmemaillink"
        className="margin--bottom--small"
      />
      <OnboardingInfoBox />
    </ThankYouPage>
  );
}
