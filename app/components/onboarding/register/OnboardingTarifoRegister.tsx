import { registerTarifo } from "@app/actions/tarifo/registerTarifo";
import { useAppSelector } from "@app/store/hooks";
import { registrationRecord } from "@app/utils/holderRecords";
import { useAppContext } from "@core/react/AppContext";
import { HolderPage } from "../HolderPage";

/** Gets a card and an account in one step. */
export function OnboardingTarifoRegister() {
  const { config, locale } = useAppContext();
  const error = useAppSelector(({ tarifo }) => tarifo.registerTarifoError);
  return (
    <HolderPage
      texts="onboarding.register.tarifo"
      bodyScope="OnboardingBonusCardRegister"
      form={{ formName: "onboardingTarifoRegister", error }}
      request={(values) => registerTarifo(registrationRecord({ config, locale }, values))}
    />
  );
}
