/*
 * Shows the shared package's form fields, one group per input type and one specimen per state. The
 * entries of the `kinds` table are split in two: name, value, error and `canBeDisabled` become the
 * sample that `FieldStates` works on, while the remaining props go to `FormField` unchanged. For a
 * given state, `SharedField` turns the sample into a live field through `useField` and renders it.
 * A last section adds a checkbox and a hint, which need no form model.
 */
import { Checkbox } from "@shared/components/form/Checkbox";
import { FormField, type FormFieldProps } from "@shared/components/form/FormField";
import { FormFieldHint } from "@shared/components/form/FormFieldHint";
import { FieldSpecimen, FieldStates } from "./FieldSpecimen";
import { type Sample, type SampleState, useField } from "./fieldStates";

/**
 * `field` is left out because it can't be written down in a table: it comes from a form model that
 * exists only once `SharedField` renders.
 */
type Kind = Sample & Omit<FormFieldProps, "field">;

const cities = [
  { value: "1010", label: "1010 Wien" },
  { value: "5020", label: "5020 Salzburg" },
  { value: "8010", label: "8010 Graz" },
];

/**
 * The names double as React keys, so they must stay unique. `canBeDisabled` adds a sixth state to
 * the five that `statesOf` returns for any sample, so "text" has six and "stars" five.
 */
const kinds: Kind[] = [
  {
    type: "text",
    label: "shared.ratings.username",
    required: true,
    infoIcon: "shared.ratings.username.hint",
    name: "alias",
    value: "Mia",
    error: "validationAliasNotAllowed",
    canBeDisabled: true,
  },
  {
    type: "email",
    label: "shared.email",
    infoIcon: "shared.ratings.email.hint",
    infoIconUiType: "tooltip",
    name: "email",
    value: "mia@example.org",
    error: "validationFormatEmail",
    canBeDisabled: true,
  },
  {
    type: "password",
    label: "shared.password",
    name: "password",
    value: "mia-sandbox-1",
    error: "validationPresencePassword",
    canBeDisabled: true,
  },
  {
    type: "textarea",
    label: "shared.ratings.message",
    placeholder: "shared.ratings.message.placeholder",
    name: "message",
    value: "Sehr bequem, auch nach einem langen Tag.",
    error: "shared.validationPresenceMessage",
  },
  {
    type: "select",
    label: "form.label.town",
    options: cities,
    name: "town",
    value: "5020",
    error: "validationPresenceTown",
  },
  {
    type: "stars",
    label: "shared.ratings.ratingValue",
    required: true,
    name: "ratingValue",
    value: "4",
    error: "shared.validationPresenceMessage",
  },
  {
    type: "autocomplete",
    label: "form.label.postalCode",
    options: cities,
    name: "postalcode",
    value: "",
    error: "validationPresencePostalCode",
  },
];

export function SharedFields() {
  return (
    <>
      {kinds.map(({ name, value, error, canBeDisabled, ...field }) => (
        <FieldStates key={name} title={field.type} sample={{ name, value, error, canBeDisabled }}>
          {(sample) => <SharedField {...field} sample={sample} />}
        </FieldStates>
      ))}
      <section>
        <h2>beside a field</h2>
        <div className="showcase__states">
          <FieldSpecimen state="box to tick">
            <Checkbox code="shared.ratings.rate.anonymous" checked />
          </FieldSpecimen>
          <FieldSpecimen state="hint">
            <FormFieldHint code="shared.ratings.email.hint" />
          </FieldSpecimen>
        </div>
      </section>
    </>
  );
}

interface SharedFieldProps extends Omit<FormFieldProps, "field"> {
  sample: SampleState;
}

/**
 * A component of its own, because `useField` is a hook and so can't be called in the render
 * callback above. This way each specimen holds its own model, and typing into one leaves the
 * others alone.
 */
function SharedField({ sample, ...props }: SharedFieldProps) {
  const field = useField(sample);
  return <FormField {...props} field={field} disabled={sample.disabled} />;
}
