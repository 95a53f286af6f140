/*
 * Offers two radio buttons for the gender field and shows that field's error beneath them. The
 * value lives in the form: a choice goes out as translated text through `setGenderValue`, and the
 * stored text is compared with the same translations to preselect a button.
 */
import type { FieldState } from "@core/forms/fieldState";
import { getErrorText, NO_ERROR } from "@core/forms/fieldTexts";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";

interface GenderChoiceProps {
  field: FieldState;
  /** The appointment service takes the word that the customer has read, not a code. */
  setGenderValue: (text: string) => void;
}

export const GenderChoice = ClassNamePrefix(function GenderChoice({
  field,
  setGenderValue,
}: GenderChoiceProps) {
  const { locale } = useAppContext();
  // `null` means no error. The span below is rendered even then, since a live region should
  // already exist for screen readers to announce a text that appears in it.
  const error = getErrorText(locale, field);

  // `defaultChecked` counts only when a button mounts, so a later change of `field.value` from
  // outside does not move the selection. A stored text in other words preselects neither button.
  return (
    <div
      className={clsx("form-field timendo-gender", error !== null && "-invalid")}
      role="radiogroup"
      aria-label={locale.getMessage("shared.timendo.gender.label")}
    >
      <div className="_flex justify-content-between">
        <Message className="_bold" code="shared.timendo.gender.label" />
        <Message className="text -label" code="shared.mandatory" />
      </div>
      <div className="_flex timendo-genders">
        {["male", "female"].map((gender) => (
          <label key={gender} className="checkbox">
            <input
              type="radio"
              name="gender-dummy"
              value={locale.getMessage(`shared.timendo.gender.${gender}`)}
              defaultChecked={field.value === locale.getMessage(`shared.timendo.gender.${gender}`)}
              data-tracking-scope="gender"
              data-tracking-code={gender}
              onChange={({ target }) => setGenderValue(target.value)}
            />
            <Message code={`shared.timendo.gender.${gender}`} />
          </label>
        ))}
      </div>
      <Markup tagName="span" className="errors" aria-live="polite" html={error ?? NO_ERROR} />
    </div>
  );
});
