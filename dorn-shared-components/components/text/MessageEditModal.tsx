/*
 * Loads the written form of one text, offers it in a form and sends the edited text back under the
 * same code. A placeholder stands in until the text has arrived, and the form is disabled while a
 * save runs.
 */
import type { FieldValues } from "@core/forms/fieldState";
import { useSubmit } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import { getWrittenText } from "@shared/actions/getWrittenText";
import { setMessage } from "@shared/actions/setMessage";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { ErrorMessageList } from "@shared/components/error/ErrorMessageList";
import { InlineEditForm } from "./InlineEditForm";

/** The dialog body in which an editor changes one of the shared package's texts. */
export function MessageEditModal({ code }: { code: string }) {
  const { answer: writtenText, failure } = useLoad(getWrittenText(code));
  const { submit, isRunning } = useSubmit(setMessage);

  function onEditSaveClick({ messageValue }: FieldValues) {
    void submit({ key: code, message: String(messageValue), context: "CLIENT_MOBILE" });
  }

  // A failed load ends here without a form, so nobody can save over a text that was never read.
  if (failure) return <ErrorMessageList errors={failure.errors} />;
  if (!writtenText) return <LoadingIndicator loading type="placeholder" />;
  return (
    <InlineEditForm
      formName="inlineEdit"
      initialFormData={writtenText}
      disabled={isRunning}
      onSubmit={onEditSaveClick}
    />
  );
}
