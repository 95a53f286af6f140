import { setFormData } from "@app/actions/forms";
import type { FormViewProps } from "@app/forms/createForm";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { FieldState, FieldValues } from "@core/forms/fieldState";
import { useLatest } from "@core/react/useLatest";
import { formOwner } from "@shared/actions/forms";
import { omit } from "es-toolkit";
import { useEffect } from "react";

/** A look at another page or a login in between takes the form away, and what was typed must outlive that. */
export function useKeptValues<Name extends string>({
  formName,
  fields,
}: Pick<FormViewProps<Name>, "formName" | "fields">) {
  const dispatch = useAppDispatch();
  const owner = useAppSelector(({ sharedAccount }) => sharedAccount.formOwner);
  const kept = useAppSelector(({ forms }) => forms[formName]);
  const keep = useLatest(() => {
    // The kept values are emptied when a customer ends, and must not find that customer's put back.
    if (owner === dispatch(formOwner))
      dispatch(setFormData(formName, { ...plain(kept), ...typedIn(fields) }));
  });
  useEffect(() => () => keep.current(), [keep]);
}

/** An empty field that nobody has touched may still be waiting for its content. */
function typedIn(fields: Record<string, FieldState>): FieldValues {
  const filled = Object.values(fields).filter(({ touched, value }) => touched || value);
  return Object.fromEntries(filled.map(({ name, value }) => [name, value]));
}

/** A submit keeps the tax numbers as a list, which would win over their fields. */
const plain = (kept: FieldValues | null | undefined) => omit(kept ?? {}, ["salesTaxNumbers"]);
