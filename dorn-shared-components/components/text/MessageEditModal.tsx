import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useRequestOutcome } from "@core/requests/useRequestOutcome";
import { setMessage } from "@shared/actions/setMessage";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { useState } from "react";
import { useDispatch } from "react-redux";
import { InlineEditForm } from "./InlineEditForm";

/** The dialog body in which an editor changes one of the shared package's texts. */
export function MessageEditModal({ code }: { code: string }) {
  const { locale } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  const { run, isRunning } = useRequestOutcome<void>();
  const [initialFormData] = useState(() => ({ messageValue: locale.getMessage(code) }));

  function onEditSaveClick({ messageValue }: FieldValues) {
    void run(dispatch(setMessage({ key: code, message: String(messageValue), context: "CLIENT_MOBILE" })));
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
