/*
 * Collects the customer's contact data and keeps the surrounding frame informed. `createForm` ties
 * the field names and validation rules to `ContactFormView`, which draws from `fields` and writes
 * back through `setFieldValue`. Once shown, the view may fill the note with the advised product;
 * after rendering it reports whether the customer has entered something.
 */
import type { Fields } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { FormField, type FormFieldProps } from "@shared/components/form/FormField";
import { Button } from "@shared/components/link/Button";
import { createForm, type FormViewProps } from "@shared/forms/createForm";
import { advisedProduct } from "@shared/selectors/timendo";
import { formatString } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import valdra from "@valdra/valdra";
import { useEffect } from "react";
import { useSelector } from "react-redux";
import { reportForm, requestFrameResize } from "../frameMessages";
import { StepBox } from "../StepBox";
import { GenderChoice } from "./GenderChoice";
import "./TimendoContactForm.css";

/**
 * These are flat keys, dots included, so `fields["customer.gender"]` is one lookup and not a path.
 * `as const` keeps the literals from which `FieldName` is built. A new field also needs a rule in
 * the schema and an input in the view.
 */
const formFields = [
  "customer.gender",
  "customer.firstname",
  "customer.lastname",
  "customer.bonusCard",
  "customer.phone",
  "customer.email",
  "note",
] as const;

type FieldName = (typeof formFields)[number];

const ContactFormView = ClassNamePrefix(function ContactFormView({
  fields,
  onSubmit,
  setFieldValue,
}: FormViewProps<FieldName>) {
  const { locale } = useAppContext();
  const product = useSelector(advisedProduct);
  const defaultNote = product
    ? formatString(locale.getMessage("shared.timendo.note.default", ""), [product.name, product.code])
    : "";

  // Without an advised product there is nothing to fill in, and a note that already has text is
  // left alone.
  useWhenShown(() => {
    if (defaultNote && !fields.note.value) setFieldValue("note", defaultNote);
  });
  // There is no dependency list, so the report goes out after each render and follows the fields
  // as they change.
  useEffect(() => reportForm({ isPristine: isPristine(fields, defaultNote) }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a field that shows an error is higher
  useEffect(requestFrameResize, [fields]);

  // This is a function called while rendering, not a component: a component defined here would be
  // a new type on each render, and its input would remount and lose focus. `look` is spread last,
  // so the note's `textarea` replaces the default `text`.
  const input = (name: FieldName, trackingScope: string, look: Partial<FormFieldProps>) => (
    <div data-tracking-scope={trackingScope}>
      <FormField type="text" field={fields[name]} infoIconUiType="tooltip" {...look} />
    </div>
  );

  return (
    <StepBox trackingCode="contactForm" headline="shared.timendo.contactform.headline">
      <form onSubmit={onSubmit} noValidate>
        <GenderChoice
          field={fields["customer.gender"]}
          setGenderValue={(text) => setFieldValue("customer.gender", text)}
        />
        {input("customer.firstname", "firstName", {
          label: "shared.timendo.firstname.label",
          required: true,
        })}
        {input("customer.lastname", "lastName", { label: "shared.timendo.lastname.label", required: true })}
        {input("customer.bonusCard", "bonusCard", {
          label: "shared.timendo.bonusCard.label",
          infoIcon: "shared.timendo.bonusCard.hint",
        })}
        {input("customer.phone", "phone", {
          label: "shared.timendo.phone.label",
          infoIcon: "shared.timendo.phone.hint",
          required: true,
        })}
        {input("customer.email", "email", { label: "shared.timendo.email.label", required: true })}
        {input("note", "comment", {
          type: "textarea",
          label: "shared.timendo.note.label",
          placeholder: "shared.timendo.note.placeholder",
        })}
        <Button
          type="submit"
          className="button -default -action -full"
          code="shared.timendo.submitAppointment"
          trackingScope="submit"
          onClick={onSubmit}
        />
      </form>
    </StepBox>
  );
});

export const TimendoContactForm = createForm({
  fields: formFields,
  // The rules stand apart from the `required` flags of the inputs above, so a text field that
  // becomes optional has to change in both places.
  validationSchema: () => ({
    "customer.gender": valdra.string(),
    "customer.firstname": valdra.string().required(),
    "customer.lastname": valdra.string().required(),
    "customer.bonusCard": valdra.string(),
    "customer.phone": valdra.string().phone().required(),
    "customer.email": valdra.string().email().required(),
    note: valdra.string(),
  }),
})(ContactFormView);

/** The note that names the product is nothing that the customer has typed. */
function isPristine(fields: Fields<FieldName>, defaultNote: string): boolean {
  // A filled note counts as untouched only while it equals the prefilled text exactly. Emptying it
  // makes the form pristine again, provided that the other fields are empty.
  return Object.values(fields).every(
    ({ name, value }) => !value || (name === "note" && value === defaultNote),
  );
}
