import { isCountry } from "@app/utils/commonutils";
import type { Config } from "@core/configuration/configuration";
import type { ValidationSchema } from "@core/forms/FormModel";
import type { FieldValues } from "@core/forms/fieldState";
import valdra from "@valdra/valdra";
import { findKey, omit, pick } from "es-toolkit/compat";

export type TaxNumberField = "taxNumber" | "secondaryTaxNumber" | "tertiaryTaxNumber";
/** The tax-number fields of the country, and the check box that opens the company fields. */
export type CompanyField = TaxNumberField | "companyFields";

/** Form field to the type under which the back end keeps the number. */
type TaxNumberTypes = Partial<Record<TaxNumberField, string>>;

export const salesTaxNumberMap: Partial<Record<string, TaxNumberTypes>> = {
  at: { taxNumber: "UID" },
  de: { taxNumber: "UID" },
  ch: { taxNumber: "UID" },
  se: { taxNumber: "UID" },
  cz: { taxNumber: "IC", secondaryTaxNumber: "DIC" },
  sk: { taxNumber: "ICO", secondaryTaxNumber: "DIC", tertiaryTaxNumber: "IC_DPH" },
  hu: { taxNumber: "OIB" },
  hr: { taxNumber: "OIB" },
  si: { taxNumber: "UID" },
  ro: { taxNumber: "CIFF", secondaryTaxNumber: "ORC" },
};

export function getTaxNumbersMapForActiveCountry(config: Config): TaxNumberTypes | undefined {
  return salesTaxNumberMap[config.get("countryCode") ?? ""];
}

/** Where the company fields are always open, there is no check box for them. */
export function getAlwaysShowTaxFields(config: Config): boolean {
  return isCountry(config, ["hu"]);
}

/** Elsewhere a company may leave out its second tax number. */
export function needsSecondaryTaxNumber(config: Config): boolean {
  return Boolean(config.isSndr) && isCountry(config, ["sk"]);
}

/** The fields of an address form together with those of its company block. */
export function getFormFieldsWithTaxNumbers<Name extends string>(
  config: Config,
  names: readonly Name[],
): (Name | CompanyField)[] {
  return [...names, ...taxNumberFieldsOf(config), "companyFields"];
}

/** The rules of an address form together with those of its company block, for the fields that the form has. */
export function getSchemaWithTaxNumbersValidation(
  config: Config,
  schema: ValidationSchema,
  names: readonly string[],
): ValidationSchema {
  const types = getTaxNumbersMapForActiveCountry(config);
  if (types?.taxNumber) schema.taxNumber = valdra.string().taxNumber();
  if (types?.secondaryTaxNumber) schema.secondaryTaxNumber = valdra.string().secondaryTaxNumber();
  return pick(schema, getFormFieldsWithTaxNumbers(config, names));
}

/** For address forms: the back end keeps the tax numbers as one list, the form shows a field for each. */
export const taxNumberFormDataTransformations = {
  transformOnSubmit: transformTaxNumbersOnSubmit,
  transformInitialFormData: transformInitialTaxNumbers,
};

export function transformTaxNumbersOnSubmit(config: Config, values: FieldValues): FieldValues {
  const address = omit(values, ["companyFields", "uid"]);
  const types = getTaxNumbersMapForActiveCountry(config);
  if (!types) return address;

  const names = taxNumberFieldsOf(config);
  const salesTaxNumbers = names
    .filter((name) => name in values)
    .map((name) => ({ type: types[name], number: values[name] }));
  const paysAsCompany = getAlwaysShowTaxFields(config) || values.companyFields === true;
  return { ...omit(address, names), ...(paysAsCompany ? { salesTaxNumbers } : { company: "" }) };
}

export function transformInitialTaxNumbers(config: Config, address: FieldValues): FieldValues {
  const fields = omit(address, ["salesTaxNumbers", "uid"]);
  const types = getTaxNumbersMapForActiveCountry(config);
  const stored = types && Array.isArray(address.salesTaxNumbers) ? address.salesTaxNumbers : [];

  for (const { type, number } of stored) {
    const name = findKey(types, (fieldType) => fieldType === type);
    if (name) fields[name] = number;
  }
  // Also for a company without tax number: a closed block would send the address without its company.
  if (stored.length > 0 || fields.company) fields.companyFields = true;
  return fields;
}

const taxNumberFields: TaxNumberField[] = ["taxNumber", "secondaryTaxNumber", "tertiaryTaxNumber"];

function taxNumberFieldsOf(config: Config): TaxNumberField[] {
  const types = getTaxNumbersMapForActiveCountry(config);
  return taxNumberFields.filter((name) => types?.[name]);
}
