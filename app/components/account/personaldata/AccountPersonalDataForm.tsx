/*
 * Builds the form for personal data from a layout that follows the shop's configuration. The same
 * layout draws the fields and yields the validation schema, so what is shown and what is demanded
 * stay in step. Data that may only be read keeps its fields, but they are disabled and the submit
 * button gets the reason.
 */
import Message from "@app/components/common/Message";
import { AddressFields } from "@app/forms/address/AddressFields";
import { type AddressLayout, addressSchema } from "@app/forms/address/addressLayout";
import { postalFields } from "@app/forms/address/postalAddress";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { isCountry } from "@app/utils/commonutils";
import { getFormFieldsWithTaxNumbers, taxNumberFormDataTransformations } from "@app/utils/formutils";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import { SubmitButton } from "../SubmitButton";

const formFields = [...postalFields, "alias", "country", "dateOfBirth"];

/**
 * The order here is the order of the fields, an inner array groups some of them, and a condition
 * that is not met leaves false in place of an entry. For at, de and ch the country and the first
 * phone number are optional and the date of birth is required. Elsewhere the first two are
 * required, and the date of birth appears only with isVok, as optional.
 */
function layoutOf(config: Config): AddressLayout {
  const { isVok } = config;
  const speaksGerman = isCountry(config, ["at", "de", "ch"]);
  return [
    "gender",
    "title",
    "firstname",
    "lastname",
    config.supports("ratings") && { name: "alias", required: true },
    ["street", "streetNumber"],
    isVok && ["floor", "lift"],
    speaksGerman && "additional",
    ["postalcode", { name: "town", label: "form.label.town" }],
    { name: "country", required: !speaksGerman },
    "company",
    { name: "phone1", required: !speaksGerman },
    speaksGerman && "phone2",
    "email",
    (speaksGerman || isVok) && { name: "dateOfBirth", required: speaksGerman },
  ];
}

interface PersonalDataFormProps {
  /** Message code of why the data can only be read. */
  lockedBy?: string;
}

/**
 * The two props differ while the data is still loading: disabled is then set without lockedBy, so
 * the button looks disabled but the fields are not locked.
 */
function AccountPersonalDataFormView({
  lockedBy,
  disabled,
  onSubmit,
  ...form
}: PersonalDataFormProps & FormViewProps) {
  const { config } = useAppContext();
  return (
    <form className="contentbox" data-tracking-scope="AccountPersonalDataForm" noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <fieldset disabled={Boolean(lockedBy)}>
        <AddressFields layout={layoutOf(config)} {...form} />
      </fieldset>
      <SubmitButton
        text="form.button.save"
        dataTrackingScope="submit"
        looksDisabled={disabled}
        reason={lockedBy}
      />
    </form>
  );
}

export const AccountPersonalDataForm = createForm<string>({
  fields: (config) => getFormFieldsWithTaxNumbers(config, formFields),
  validationSchema: (config) => addressSchema(config, layoutOf(config)),
  formDataTransformations: taxNumberFormDataTransformations,
})(AccountPersonalDataFormView);
