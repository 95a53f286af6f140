import { forCustomer } from "@app/actions/account/forCustomer";
import { registerTarifo } from "@app/actions/tarifo/registerTarifo";
import { useAccountHolder } from "@app/components/tarifo/useAccountHolder";
import { useAppSelector } from "@app/store/hooks";
import { registrationRecord } from "@app/utils/holderRecords";
import type { FieldValues } from "@core/forms/fieldState";
import { withoutPasswords } from "@core/forms/withoutPasswords";
import { useAppContext } from "@core/react/AppContext";
import { HolderPage } from "../HolderPage";

/** Gets a card for the customer's account. */
export function OnboardingLoginTarifoRegister() {
  const { config, locale } = useAppContext();
  const userid = useAppSelector(({ account }) => account.currentUser?.uid);
  const error = useAppSelector(({ tarifo }) => tarifo.registerTarifoError);
  const { holder, isLoading } = useAccountHolder();
  const onRegister = (values: FieldValues) =>
    forCustomer(
      registerTarifo(registrationRecord({ config, locale }, { ...withoutPasswords(values), userid })),
    );

  return (
    <HolderPage
      texts="onboarding.login.tariforegister"
      bodyScope="OnboardingLoginBonusCardRegister"
      loading={isLoading}
      form={{ formName: "onboardingLoginTarifoRegister", isLoggedIn: true, initialFormData: holder, error }}
      request={onRegister}
    />
  );
}
