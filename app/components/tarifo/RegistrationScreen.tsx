/*
 * Sends the registration form's values as one record, for a customer with an account as well as
 * for one without. The account, if given, steers three things together: the form's isLoggedIn, the
 * userid in the record, and the wrapping of the request in forCustomer. A success shows the
 * confirmation and leads to /tarifo; a failure leaves the customer on the screen with a dialog,
 * and the form gets the store's error.
 */
import { forCustomer } from "@app/actions/account/forCustomer";
import { showError } from "@app/actions/showError";
import { registerTarifo } from "@app/actions/tarifo/registerTarifo";
import { useAppSelector } from "@app/store/hooks";
import { registrationRecord } from "@app/utils/holderRecords";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { showFirstError } from "./cardDialogs";
import { TarifoRegisterForm } from "./forms/TarifoRegisterForm";
import { TarifoPage } from "./TarifoPage";
import { useSending } from "./useSending";

interface RegistrationScreenProps {
  /** What the message codes of the screen begin with. */
  texts: "tarifo.tarifoRegister" | "tarifo.tarifoOrder";
  bodyScope: string;
  /** What the form starts with. */
  holder?: FieldValues;
  /** The account that gets the card; without one the form asks for e-mail address and password. */
  account?: { userid: string };
}

export function RegistrationScreen({ texts, bodyScope, holder, account }: RegistrationScreenProps) {
  const { config, locale, history } = useAppContext();
  const error = useAppSelector(({ tarifo }) => tarifo.registerTarifoError);
  const { send: handleRegister, isRunning } = useSending({
    request(values: FieldValues) {
      // The account is spread last, so its userid wins over one in the form's values. Without an
      // account the spread of undefined adds nothing, and the typed userid stays.
      const order = registerTarifo(registrationRecord({ config, locale }, { ...values, ...account }));
      return account ? forCustomer(order) : order;
    },
    onDone() {
      // The title goes in as a message code, the content as finished text.
      showError(`${texts}.registerSuccessTitle`, locale.getMessage(`${texts}.registerSuccessContent`));
      history.push("/tarifo");
    },
    onFailed: showFirstError,
  });

  return (
    <TarifoPage
      title={`${texts}.title`}
      bodyScope={bodyScope}
      metaData={{ noFollow: false }}
      loading={isRunning}
      footer={null}
    >
      <TarifoRegisterForm
        formName="tarifoRegister"
        isLoggedIn={Boolean(account)}
        initialFormData={holder}
        error={error}
        onSubmit={handleRegister}
      />
    </TarifoPage>
  );
}
