import { setMessage } from "@app/actions/messages";
import type { FieldValues } from "@core/forms/fieldState";
import { effectiveMessageCode } from "@core/locale/getMessage";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { useState } from "react";
import { InlineEditForm } from "./InlineEditForm";

/** The dialog body in which an editor changes one of the shop's texts. */
export function MessageEditModal({ code }: { code: string }) {
  const { locale } = useAppContext();
  const { submit, isRunning } = useSubmit(setMessage);
  const [initialFormData] = useState(() => ({ messageValue: locale.getMessage(code) }));

  function onEditSaveClick({ messageValue }: FieldValues) {
    const key = effectiveMessageCode(code);
    void submit({ key, message: String(messageValue), context: "CLIENT_MOBILE" });
  }

  return (
    <InlineEditForm
      formName="inlineEdit"
      initialFormData={initialFormData}
      disabled={isRunning}
      onSubmit={onEditSaveClick}
    />
  );
}
