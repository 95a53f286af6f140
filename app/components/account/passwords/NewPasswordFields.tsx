import { LocalizableField } from "@app/forms/LocalizableField";
import type { FieldState } from "@core/forms/fieldState";

interface NewPasswordFieldsProps {
  /** Whose password it is. */
  email?: string;
  /** The password and its repetition, with the message codes of their labels. */
  inputs: { field: FieldState; label: string }[];
}

/** Tells password managers that the password is new, and for which account they should keep it. */
export function NewPasswordFields({ email = "", inputs }: NewPasswordFieldsProps) {
  return (
    <>
      <input type="email" autoComplete="username" value={email} readOnly hidden />
      {inputs.map((input) => (
        <LocalizableField key={input.label} type="password" autoComplete="new-password" required {...input} />
      ))}
    </>
  );
}
