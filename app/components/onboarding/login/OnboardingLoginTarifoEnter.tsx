import { forCustomer } from "@app/actions/account/forCustomer";
import { assignTarifo } from "@app/actions/tarifo/assignTarifo";
import { useAccountHolder } from "@app/components/tarifo/useAccountHolder";
import { CardEntryPage } from "../CardEntryPage";

/** Links the customer's card to the account. */
export function OnboardingLoginTarifoEnter() {
  const { holder, isLoading } = useAccountHolder();
  return (
    <CardEntryPage
      title="onboarding.login.tarifoenter.title"
      bodyScope="OnboardingLoginBonusCardEnter"
      loading={isLoading}
      initialFormData={holder}
      request={(card) => forCustomer(assignTarifo(card))}
      nextPath="/onboarding/login/thankyou"
    />
  );
}
