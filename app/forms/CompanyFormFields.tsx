/*
 * Draws the company part of an address form, either the billing block with its tax numbers or,
 * with the delivery prefix, a single company field. The fields and the validation schema belong to
 * the surrounding form; this component reads their values and swaps the schema when the customer
 * chooses to pay as a company. The config decides whether the block is always open and whether the
 * second tax number is required.
 */
import {
  type CompanyField,
  getAlwaysShowTaxFields,
  getSchemaWithTaxNumbersValidation,
  needsSecondaryTaxNumber,
} from "@app/utils/formutils";
import type { Fields } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import type { FormViewProps } from "./createForm";
import { LocalizableField } from "./LocalizableField";

interface CompanyFormFieldsProps
  extends Pick<FormViewProps, "changeValidationSchema" | "currentValidationSchema"> {
  /**
   * A field the form does not have is missing here, and its input is then not drawn.
   */
  fields: Partial<Fields<"company" | "deliverycompany" | CompanyField>>;
  /** For the block of a separate delivery address, which has no tax numbers. */
  prefix?: "delivery";
}

/** The part of an address form in which a company gives its name and its tax numbers. */
export function CompanyFormFields({
  fields,
  changeValidationSchema,
  currentValidationSchema,
  prefix,
}: CompanyFormFieldsProps) {
  const { config } = useAppContext();
  const alwaysOpen = getAlwaysShowTaxFields(config);
  const paysAsCompany = Boolean(fields.companyFields?.value);

  // Ticking the box builds the tax number rules on top of the current schema, for the names of the
  // fields this form has. Unticking changes nothing here. The hook stands before the return for
  // the delivery block because hooks must run in the same order at each render.
  useNewRecord(paysAsCompany, () => {
    if (!paysAsCompany) return;
    const names = Object.keys(fields);
    changeValidationSchema(getSchemaWithTaxNumbersValidation(config, currentValidationSchema, names));
  });

  const { companyFields, company, deliverycompany, taxNumber, secondaryTaxNumber, tertiaryTaxNumber } =
    fields;
  // This block ignores the checkbox, so it shows its company field whether the billing block is
  // open or not.
  if (prefix === "delivery") {
    return (
      deliverycompany && <LocalizableField type="text" label="form.label.company" field={deliverycompany} />
    );
  }
  // The tax number is marked as required once a company name is filled in; the second one also
  // needs the config to demand it. The third sits inside the second's row and so never appears
  // without it.
  return (
    <>
      {companyFields && !alwaysOpen && (
        <LocalizableField
          type="checkbox"
          label="form.label.payAsCompany"
          labelPosition="inline"
          field={companyFields}
        />
      )}
      {(alwaysOpen || paysAsCompany) && (
        <>
          <div className="vsplit">
            {company && <LocalizableField type="text" label="form.label.company" field={company} />}
            {taxNumber && (
              <LocalizableField
                type="text"
                label="form.label.taxNumber"
                required={Boolean(company?.value)}
                field={taxNumber}
              />
            )}
          </div>
          {secondaryTaxNumber && (
            <div className="vsplit">
              <LocalizableField
                type="text"
                label="form.label.secondaryTaxNumber"
                required={Boolean(company?.value) && needsSecondaryTaxNumber(config)}
                field={secondaryTaxNumber}
              />
              {tertiaryTaxNumber && (
                <LocalizableField
                  type="text"
                  label="form.label.tertiaryTaxNumber"
                  field={tertiaryTaxNumber}
                />
              )}
            </div>
          )}
        </>
      )}
    </>
  );
}
