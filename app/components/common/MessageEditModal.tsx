import { setMessage } from "@app/actions/messages";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { effectiveMessageCode } from "@core/locale/getMessage";
import { useAppContext } from "@core/react/AppContext";
import { useState } from "react";
import { InlineEditForm } from "./InlineEditForm";

/** The dialog body in which an editor changes one of the shop's texts. */
export function MessageEditModal({ code }: { code: string }) {
  const { locale } = useAppContext();
  const dispatch = useAppDispatch();
  const isSaving = useAppSelector(({ messages }) => messages.setMessageLoading);
  const [initialFormData] = useState(() => ({ messageValue: locale.getMessage(code) }));

  function onEditSaveClick({ messageValue }: FieldValues) {
    const key = effectiveMessageCode(code);
    void dispatch(setMessage({ key, message: String(messageValue), context: "CLIENT_MOBILE" }));
  }

  return (
    <InlineEditForm
      formName="inlineEdit"
      initialFormData={initialFormData}
      disabled={isSaving}
      onSubmit={onEditSaveClick}
    />
  );
}
