/*
 * Sends the typed pair of name and number to be assigned to the customer's account. The request is
 * wrapped in forCustomer, as an order by a customer with an account is. A success ends at
 * /account, not at /tarifo like the other card screens, since it is the account that has changed.
 */
import { forCustomer } from "@app/actions/account/forCustomer";
import { showError } from "@app/actions/showError";
import { assignTarifo } from "@app/actions/tarifo/assignTarifo";
import Message from "@app/components/common/Message";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { showLinkFailure } from "./cardDialogs";
import { cardPairOf } from "./forms/cardPair";
import { TarifoCheckForm } from "./forms/TarifoCheckForm";
import { TarifoPage } from "./TarifoPage";
import { useSending } from "./useSending";

const TITLE = "tarifo.tarifoMerge.title";

/** Links a card to the account of the customer who is logged in. */
export function TarifoMerge() {
  const { config, locale, history } = useAppContext();
  // Decides just whether the explanation above the form is shown; the form and its request are the
  // same for each app.
  const isMainApp = ["dornvale", "dornvale-native"].includes(config.get("appName") ?? "");
  const { send: handleActivate, isRunning } = useSending({
    request: (values: FieldValues) => forCustomer(assignTarifo(cardPairOf(values))),
    onDone() {
      showError(TITLE, locale.getMessage("tarifo.successMessage"));
      history.push("/account");
    },
    // The configuration goes along here, unlike in the check before an activation, which needs the
    // locale alone.
    onFailed: (failure) => showLinkFailure(config, locale, failure),
  });

  return (
    <TarifoPage title={TITLE} bodyScope="BonusCardMerge" loading={isRunning}>
      {!isMainApp && (
        <Message tagName="div" code="tarifo.link.infotext" className="contentbox tarifo-page__intro" />
      )}
      <div className="contentbox">
        <TarifoCheckForm
          formName="tarifoMerge"
          submitButtonTitle="form.button.mergeTarifo"
          onSubmit={handleActivate}
        />
      </div>
    </TarifoPage>
  );
}
