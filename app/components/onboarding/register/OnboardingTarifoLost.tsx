import { LostCardReport, useLostCardReport } from "@app/components/tarifo/LostCardReport";
import { useAppContext } from "@core/react/AppContext";
import { OnboardingPage } from "../OnboardingPage";

const TITLE = "onboarding.tarifolost.title";

export function OnboardingTarifoLost() {
  const { config } = useAppContext();
  const { send: handleSubmit, isRunning } = useLostCardReport({
    title: TITLE,
    hasFixedContact: config.isSndr || config.isPllr,
    nextPath: "/onboarding/register",
  });

  return (
    <OnboardingPage
      title={TITLE}
      hasSecondLevel
      heading={TITLE}
      bodyScope="OnboardingBonusCardLost"
      loading={isRunning}
    >
      <LostCardReport onSubmit={handleSubmit} />
    </OnboardingPage>
  );
}
