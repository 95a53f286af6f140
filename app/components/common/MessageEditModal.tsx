/*
 * Loads a text in its written form, lets an editor change it and sends the result back. The dialog
 * moves from indicator to form, or to a failure text, and the form is disabled while a save is
 * running.
 */
import { setMessage } from "@app/actions/messages";
import { FailureText } from "@app/components/error/FailureText";
import type { FieldValues } from "@core/forms/fieldState";
import { effectiveMessageCode } from "@core/locale/getMessage";
import { useSubmit } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import { getWrittenText } from "@shared/actions/getWrittenText";
import { InlineEditForm } from "./InlineEditForm";
import { LoadingIndicator } from "./LoadingIndicator";

/** The dialog body in which an editor changes one of the shop's texts. */
export function MessageEditModal({ code }: { code: string }) {
  const { answer: writtenText, failure } = useLoad(getWrittenText(code));
  const { submit, isRunning } = useSubmit(setMessage);

  function onEditSaveClick({ messageValue }: FieldValues) {
    // Saves under the key where the text is looked up: "hello" goes to "mobile.hello".
    const key = effectiveMessageCode(code);
    void submit({ key, message: String(messageValue), context: "CLIENT_MOBILE" });
  }

  // Comes before the check for a missing text, which would otherwise keep the indicator up after a
  // failed load.
  if (failure) return <FailureText failure={failure} />;
  if (!writtenText) return <LoadingIndicator loading type="sizeable" width="100%" height="200px" />;
  return (
    <InlineEditForm
      formName="inlineEdit"
      initialFormData={writtenText}
      disabled={isRunning}
      onSubmit={onEditSaveClick}
    />
  );
}
