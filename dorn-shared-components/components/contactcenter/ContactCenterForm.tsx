/*
 * Asks for the customer's personal data, with fields and rules that depend on the chosen contact
 * type. createForm gets the field names and a first schema and hands the view its fields, the
 * submit handler and a way to change the schema. The view swaps the schema when the contact type
 * changes, and StepForm supplies the frame with the buttons.
 */
import type { ContactType } from "@core/contact/types";
import type { ValidationSchema } from "@core/forms/FormModel";
import { useAppContext } from "@core/react/AppContext";
import { FormField } from "@shared/components/form/FormField";
import { createForm, type FormViewProps } from "@shared/forms/createForm";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import valdra from "@valdra/valdra";
import { useLayoutEffect } from "react";
import { MandatoryHint, StepForm } from "./StepForm";
import "./ContactCenterForm.css";

const formFields = [
  "title",
  "firstname",
  "lastname",
  "postalcode",
  "town",
  "phone1",
  "email",
  "orderCode",
  "subsidiaryCode",
] as const;

type FieldName = (typeof formFields)[number];

interface ContactCenterFormProps {
  selectedForm: ContactType;
  /** The stores to choose from. */
  subsidiaries: { value: string; label: string }[];
}

/**
 * Without an argument the rules are those of SUBSIDIARY, where both phone and store are required.
 * PHONE requires the phone but has no rule for the store, since spreading false adds no key. EMAIL
 * checks the phone's format without requiring it. The email address is required in all three
 * cases.
 */
function validationSchema(contactType: ContactType = "SUBSIDIARY"): ValidationSchema {
  return {
    firstname: valdra.string().firstname().required(),
    lastname: valdra.string().lastname().required(),
    postalcode: valdra.string().postalcode(),
    email: valdra.string().email().required(),
    orderCode: valdra.string().orderCode().orderCodeLength(),
    phone1: contactType === "EMAIL" ? valdra.string().phone() : valdra.string().phone().required(),
    ...(contactType === "SUBSIDIARY" && { subsidiaryCode: valdra.string().subsidiaryCode().required() }),
  };
}

const PersonalFields = ClassNamePrefix(function PersonalFields({
  selectedForm,
  subsidiaries,
  fields,
  onSubmit,
  changeValidationSchema,
}: ContactCenterFormProps & FormViewProps<FieldName>) {
  const { locale } = useAppContext();
  // Rules must follow the fields on show: a store still required after a change to EMAIL would
  // block the form through a select that is gone. As a layout effect this runs before the browser
  // paints the new fields.
  useLayoutEffect(
    () => changeValidationSchema(validationSchema(selectedForm)),
    [changeValidationSchema, selectedForm],
  );

  // Stays undefined while the locale has no titles, so the select must cope without options.
  const titles = locale.formData?.titles?.map(({ code, name }) => ({ value: code, label: name }));
  // Ties field and label to one name: "town" gives fields.town and "shared.contactcenter.town".
  // The store select is written out because its label key ends in "subsidiary", not in the field's
  // name.
  const labelled = (name: FieldName) => ({ field: fields[name], label: `shared.contactcenter.${name}` });

  return (
    <StepForm
      className="contact-form"
      trackingScope="contactForm"
      backTrackingScope="back"
      submitCode="shared.send"
      onSubmit={onSubmit}
    >
      <div className="field-row">
        {selectedForm === "SUBSIDIARY" && (
          <FormField
            type="select"
            field={fields.subsidiaryCode}
            label="shared.contactcenter.subsidiary"
            options={subsidiaries}
            required
          />
        )}
        <FormField type="select" {...labelled("title")} options={titles} />
      </div>
      <div className="field-row">
        <FormField type="text" {...labelled("firstname")} required />
        <FormField type="text" {...labelled("lastname")} required />
      </div>
      <div className="field-row">
        <FormField type="text" {...labelled("orderCode")} />
        <div className="place">
          <FormField type="tel" {...labelled("postalcode")} />
          <FormField type="text" {...labelled("town")} />
        </div>
      </div>
      <div className="field-row">
        <FormField type="email" {...labelled("email")} required />
        <FormField
          type="tel"
          {...labelled("phone1")}
          placeholder="shared.contactcenter.phone1.placeholder"
          required={selectedForm !== "EMAIL"}
        />
      </div>
      <MandatoryHint />
    </StepForm>
  );
});

/** Who has written the message. What is asked for follows the way in which the customer wants to be answered. */
export const ContactCenterForm = createForm({ fields: formFields, validationSchema })<ContactCenterFormProps>(
  PersonalFields,
);
