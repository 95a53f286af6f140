/*
 * Shows the app's form fields, one section for each kind with a specimen for each state that
 * `statesOf` yields, then a few combinations that the list can't express. An entry of `kinds` is
 * split on its way: the sample's part goes through `FieldStates` and comes back as a state, while
 * the rest goes straight to `LocalizableField` as props.
 */
import { FieldGroup } from "@app/forms/FieldGroup";
import { LocalizableField, type LocalizableFieldProps } from "@app/forms/LocalizableField";
import { FieldSpecimen, FieldStates } from "./FieldSpecimen";
import { type Sample, type SampleState, useField } from "./fieldStates";

/**
 * `field` is left out because `useField` makes it from the sample, anew for each specimen.
 */
type Kind = Sample & Omit<LocalizableFieldProps, "field">;

/**
 * Names serve as React keys and must differ. Months of a `Date` count from 0, so the sample date
 * below is 17 May 1985.
 */
const kinds: Kind[] = [
  {
    type: "text",
    label: "form.label.firstName",
    required: true,
    name: "firstname",
    value: "Mia",
    error: "validationPresenceFirstName",
    canBeDisabled: true,
  },
  {
    type: "email",
    label: "form.label.email",
    placeholder: "form.placeholder.email",
    name: "email",
    value: "mia@example.org",
    error: "validationFormatEmail",
    canBeDisabled: true,
  },
  {
    type: "password",
    label: "form.label.password",
    name: "password",
    value: "mia-sandbox-1",
    error: "validationPresencePassword",
    canBeDisabled: true,
  },
  {
    type: "tel",
    label: "form.label.phone",
    placeholder: "formdata.general.phoneCountryCodes.choices",
    infoIcon: "form.tooltip.alias",
    name: "phone1",
    value: "+43 1 555 01 12",
    error: "validationeFormatPhone1",
    canBeDisabled: true,
  },
  {
    type: "textarea",
    label: "form.label.comment",
    infoIcon: "form.tooltip.alias",
    showInfoInLabel: true,
    name: "comment",
    value: "Bitte klingeln Sie bei Muster, der Eingang liegt im Hof.",
    error: "shared.validationPresenceMessage",
  },
  {
    type: "select",
    label: "form.label.titles",
    name: "title",
    value: "DR",
    error: "validationPresenceGender",
  },
  {
    type: "radio",
    label: "form.label.genders",
    required: true,
    name: "gender",
    value: "FEMALE",
    error: "validationPresenceGender",
  },
  {
    type: "checkbox",
    label: "form.label.acceptTerms",
    labelPosition: "inline",
    name: "acceptTerms",
    value: true,
    error: "validationPresenceAcceptTerms",
  },
  {
    type: "date",
    label: "form.label.dateOfBirth",
    name: "dateOfBirth",
    value: new Date(1985, 4, 17),
    error: "validationPresenceDateOfBirth",
  },
];

/**
 * The four sample properties are taken out here so that they don't reach `LocalizableField` as
 * props; a new property of `Sample` has to be taken out, too.
 */
export function AppFields() {
  return (
    <>
      {kinds.map(({ name, value, error, canBeDisabled, ...field }) => (
        <FieldStates key={name} title={field.type} sample={{ name, value, error, canBeDisabled }}>
          {(sample) => <AppField {...field} sample={sample} />}
        </FieldStates>
      ))}
      <section>
        <h2>more than one input, or a word behind it</h2>
        <div className="showcase__states">
          <FieldSpecimen state="street and number">
            <Street />
          </FieldSpecimen>
          <FieldSpecimen state="month without a day">
            <Month />
          </FieldSpecimen>
          <FieldSpecimen state="four digits at most">
            <Area />
          </FieldSpecimen>
        </div>
      </section>
    </>
  );
}

interface AppFieldProps extends Omit<LocalizableFieldProps, "field"> {
  sample: SampleState;
}

/**
 * A component of its own, because `useField` is a hook and may not be called in the callback that
 * draws the states. So each specimen also keeps a field of its own.
 */
function AppField({ sample, ...props }: AppFieldProps) {
  const field = useField(sample);
  return <LocalizableField {...props} field={field} disabled={sample.disabled} />;
}

/**
 * Only the number has an error and only the street has a value, which shows how the group looks
 * when its two inputs differ.
 */
function Street() {
  const street = useField({ name: "street", value: "Gartengasse" });
  const streetNumber = useField({ name: "streetNumber", error: "validationPresenceStreetNumber" });
  return (
    <FieldGroup>
      <LocalizableField type="text" label="form.label.street" required field={street} />
      <LocalizableField type="text" label="form.label.streetNumber" required field={streetNumber} />
    </FieldGroup>
  );
}

/**
 * Without a value, so the specimen shows the empty field.
 */
function Month() {
  const field = useField({ name: "movingDate" });
  const options = { displayDay: false };
  return <LocalizableField type="date" label="form.label.dateOfBirth" options={options} field={field} />;
}

/**
 * The pattern takes one to four digits: "25" and "1234" match, while "12345", "2.5" and an empty
 * text don't.
 */
function Area() {
  const field = useField({ name: "neededAmount", value: "25" });
  return (
    <LocalizableField
      type="tel"
      label="form.label.pricecalcAmountNeeded"
      suffixLabel="pricecalc.squaremeter"
      allowedPattern={/^\d{1,4}$/}
      field={field}
    />
  );
}
