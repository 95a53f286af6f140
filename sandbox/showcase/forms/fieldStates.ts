import { FormModel } from "@core/forms/FormModel";
import type { FieldError, FieldState } from "@core/forms/fieldState";
import { useFormModel } from "@core/forms/useFormModel";

/** What a field holds in the states that it is shown in. */
export interface Sample {
  name: string;
  value: unknown;
  /** Message code of a rule that the field breaks. */
  error: string;
  /** Plain inputs only. */
  canBeDisabled?: boolean;
}

export interface SampleState {
  state: string;
  name: string;
  value?: unknown;
  error?: FieldError;
  disabled?: boolean;
}

export function statesOf({ name, value, error, canBeDisabled }: Sample): SampleState[] {
  return [
    { state: "empty", name },
    { state: "focused", name },
    { state: "prefilled", name, value },
    { state: "invalid", name, error },
    { state: "refused by the back end", name, value, error: { value: "Das passt leider nicht zu uns." } },
    ...(canBeDisabled ? [{ state: "disabled", name, value, disabled: true }] : []),
  ];
}

/** A field that works like one of a form, from a given state on. */
export function useField({ name, value, error }: Omit<SampleState, "state">): FieldState {
  const { fields } = useFormModel(() => {
    const model = new FormModel([name], { [name]: value }, {}, habits);
    if (error) model.applyMarks({ [name]: { error, touched: true } });
    return model;
  });
  const field = fields[name];
  if (!field) throw new Error(`There is no field "${name}".`);
  return field;
}

const habits = { takesExplicitValue: () => true, checksOnBlur: () => false };
