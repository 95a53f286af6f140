import { forCustomer } from "@app/actions/account/forCustomer";
import { assignTarifo } from "@app/actions/tarifo/assignTarifo";
import { showLinkFailure } from "@app/components/tarifo/cardDialogs";
import { useAccountHolder } from "@app/components/tarifo/useAccountHolder";
import { useAppContext } from "@core/react/AppContext";
import { CardEntryPage } from "../CardEntryPage";

/** Links the customer's card to the account. */
export function OnboardingLoginTarifoEnter() {
  const { config, locale } = useAppContext();
  const { holder, isLoading } = useAccountHolder();
  return (
    <CardEntryPage
      title="onboarding.login.tarifoenter.title"
      bodyScope="OnboardingLoginBonusCardEnter"
      loading={isLoading}
      initialFormData={holder}
      onFailed={(failure) => showLinkFailure(config, locale, failure)}
      request={(card) => forCustomer(assignTarifo(card))}
      nextPath="/onboarding/login/thankyou"
    />
  );
}
