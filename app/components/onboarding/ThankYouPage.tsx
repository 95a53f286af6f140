import Message from "@app/components/common/Message";
import type { ReactNode } from "react";
import { OnboardingPage } from "./OnboardingPage";
import { useLeaveOnboarding } from "./useLeaveOnboarding";
import { WideButton } from "./WideButton";

interface ThankYouPageProps {
  /** What the message codes of the screen begin with. */
  texts: "onboarding.login.thankyou" | "onboarding.register.thankyou";
  bodyScope: string;
  children: ReactNode;
}

/** Where both ways through the onboarding end. */
export function ThankYouPage({ texts, bodyScope, children }: ThankYouPageProps) {
  const onToShopButtonClick = useLeaveOnboarding();
  return (
    <OnboardingPage
      title={`${texts}.title`}
      heading={`${texts}.heading`}
      bodyScope={bodyScope}
      back={false}
      bottom={
        <>
          <Message tagName="p" code={`${texts}.readyforshopping`} />
          <WideButton look="secondary" text={`${texts}.toshopbutton.text`} onClick={onToShopButtonClick} />
        </>
      }
    >
      <div className="contentbox onboarding__middle">{children}</div>
    </OnboardingPage>
  );
}
