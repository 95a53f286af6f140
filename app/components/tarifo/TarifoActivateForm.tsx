/*
 * Loads the holder of the checked card into the registration form, and sends the completed form
 * back to activate that card. The checked pair is needed twice: to ask for the holder, and to name
 * the card in the activation record. Without a pair the screen redirects to the check, and without
 * an answer to the loading it shows a notice in place of the form.
 */
import { showError } from "@app/actions/showError";
import { activateTarifo } from "@app/actions/tarifo/activateTarifo";
import { getUser } from "@app/actions/tarifo/getUser";
import Message from "@app/components/common/Message";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { useAppSelector } from "@app/store/hooks";
import { activationRecord } from "@app/utils/holderRecords";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { Redirect } from "@core/router/Redirect";
import { TarifoRegisterForm } from "./forms/TarifoRegisterForm";
import { TarifoPage } from "./TarifoPage";
import { useCheckedCard } from "./useCheckedCard";
import { useSending } from "./useSending";

const TITLE = "tarifo.activateform.title";

/** The second step: the holder completes what the store has noted, and chooses a login. */
export function TarifoActivateForm() {
  const { config, locale, history } = useAppContext();
  const error = useAppSelector(({ tarifo }) => tarifo.tarifoActivateError);
  const { tfNr = null, lastname = null } = useCheckedCard();
  // React needs the same hooks on each render, so the redirect has to wait until after them. Until
  // then an unchecked card hands useLoad the value false instead of a request.
  const isChecked = Boolean(tfNr && lastname);
  // The store may still hold the data of the card before.
  const { answer: holder, failure } = useLoad(isChecked && getUser({ tfNr, lastname }));
  const { send: handleActivate, isRunning } = useSending({
    // The checked pair goes in beside the form's values, as the surname in the form can differ
    // from the one the card was checked with. The record keeps both, the checked one as
    // tfLastName.
    request: (values: FieldValues) =>
      activateTarifo(activationRecord({ config, locale }, values, { tfNr, lastname })),
    onDone() {
      showError(TITLE, locale.getMessage("tarifo.activateform.confirmmessage"));
      history.push("/tarifo");
    },
  });

  if (!isChecked) return <Redirect to="/tarifoactivate" />;
  return (
    <TarifoPage
      title={TITLE}
      headline={{ code: "tarifo.tarifoActivateForm.headline" }}
      bodyScope="BonusCardActivateForm"
      loading={isRunning}
    >
      <div className="contentbox tarifo-page__intro">
        <Message tagName="p" code="tarfio.activateform.info1" />
        <Message tagName="p" code="tarfio.activateform.info2" />
      </div>
      {failure?.unanswered ? (
        <UnreachableNotice />
      ) : (
        <TarifoRegisterForm
          formName="tarifoactivate"
          submitButtonText="tarifo.activateform.button"
          initialFormData={holder?.form}
          error={error}
          onSubmit={handleActivate}
        />
      )}
    </TarifoPage>
  );
}
