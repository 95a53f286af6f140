/*
 * Loads the holder's data into a form and sends the changed values back. Two kinds of error are
 * kept apart: holder.failure belongs to the loading, and tarifoChangeDataError goes to the form.
 * Loading and sending share the page's one loading display. After a successful change a
 * confirmation appears and the customer is led to /tarifo.
 */
import { showError } from "@app/actions/showError";
import { changeData } from "@app/actions/tarifo/changeData";
import { getOwnUser } from "@app/actions/tarifo/getUser";
import Message from "@app/components/common/Message";
import { Notice } from "@app/components/common/Notice";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { useAppSelector } from "@app/store/hooks";
import { changeRecord } from "@app/utils/holderRecords";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { ChangeTarifoDataForm } from "./forms/ChangeTarifoDataForm";
import { TarifoPage } from "./TarifoPage";
import { useSending } from "./useSending";

const TITLE = "tarifo.change.title";

/** What the card programme knows of the holder. */
export function TarifoChangeData() {
  const { config, locale, history } = useAppContext();
  const error = useAppSelector(({ tarifo }) => tarifo.tarifoChangeDataError);
  // The store may still hold the data of another card.
  const holder = useLoad(getOwnUser());
  const { send: handleSubmit, isRunning } = useSending({
    request: (values: FieldValues) => changeData(changeRecord({ config, locale }, values)),
    keepsLast: true,
    onDone() {
      showError(TITLE, locale.getMessage("tarifo.change.confirmtext"));
      history.push("/tarifo");
    },
  });

  // A loading that nobody answered replaces the form, since the holder would otherwise see empty
  // fields as if nothing were known. Any other failure puts a notice above the form and leaves it
  // usable; without an answer it gets no initial data.
  return (
    <TarifoPage
      title={TITLE}
      bodyScope="BonusCardChangeData"
      loading={isRunning || holder.state === "loading"}
    >
      {holder.failure?.unanswered ? (
        <UnreachableNotice />
      ) : (
        <>
          {holder.failure && <Notice />}
          <Message tagName="div" code="tarifo.change.text" className="contentbox tarifo-page__intro" />
          <ChangeTarifoDataForm
            formName="tarifochangedata"
            initialFormData={holder.answer?.form}
            error={error}
            onSubmit={handleSubmit}
          />
        </>
      )}
    </TarifoPage>
  );
}
