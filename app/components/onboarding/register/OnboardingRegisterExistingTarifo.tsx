import { activateTarifo } from "@app/actions/tarifo/activateTarifo";
import { useCheckedCard } from "@app/components/tarifo/useCheckedCard";
import { useAppSelector } from "@app/store/hooks";
import { activationRecord } from "@app/utils/holderRecords";
import { useAppContext } from "@core/react/AppContext";
import { HolderPage } from "../HolderPage";

/** Activates the card that has passed the check, and gives its holder an account. */
export function OnboardingRegisterExistingTarifo() {
  const { config, locale } = useAppContext();
  const card = useCheckedCard();
  const error = useAppSelector(({ tarifo }) => tarifo.tarifoActivateError);
  return (
    <HolderPage
      texts="onboarding.register.existing.tarifo"
      bodyScope="OnboardingRegisterExistingBonusCard"
      form={{ formName: "onboardingExistingTarifoRegister", initialFormData: card, error }}
      request={(values) => activateTarifo(activationRecord({ config, locale }, values, card))}
    />
  );
}
