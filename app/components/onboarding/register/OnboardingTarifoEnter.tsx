import { checkTarifo } from "@app/actions/tarifo/checkTarifo";
import { useAppContext } from "@core/react/AppContext";
import { CardEntryPage } from "../CardEntryPage";

/** Checks the card of a customer who has no account yet. */
export function OnboardingTarifoEnter() {
  const { config } = useAppContext();
  return (
    <CardEntryPage
      title="onboarding.tarifoenter.title"
      bodyScope="OnboardingBonusCardEnter"
      scanButtonLook={config.isPllr ? "tertiary" : "secondary"}
      request={checkTarifo}
      nextPath="/onboarding/register/existingtarifo"
    />
  );
}
