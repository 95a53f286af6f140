import { setFormData } from "@app/actions/forms";
import type { FormViewProps } from "@app/forms/createForm";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { readValues } from "@core/forms/fieldState";
import { useLatest } from "@core/react/useLatest";
import { formOwner } from "@shared/actions/forms";
import { useEffect } from "react";

/** A login in between takes the form away, and what was typed must outlive that. */
export function useKeptValues<Name extends string>({
  formName,
  fields,
}: Pick<FormViewProps<Name>, "formName" | "fields">) {
  const dispatch = useAppDispatch();
  const owner = useAppSelector(({ sharedAccount }) => sharedAccount.formOwner);
  const keep = useLatest(() => {
    // The kept values are emptied when a customer ends, and must not find that customer's put back.
    if (owner === dispatch(formOwner)) dispatch(setFormData(formName, readValues(fields)));
  });
  useEffect(() => () => keep.current(), [keep]);
}
