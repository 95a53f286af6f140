import { getSchemaWithTaxNumbersValidation } from "@app/utils/formutils";
import type { Config } from "@core/configuration/configuration";
import type { ValidationSchema } from "@core/forms/FormModel";
import { type AddressField, type AddressFieldName, addressFieldTable } from "./addressFieldTable";

/** A field of the table, as it stands there or with what this form does differently. */
export type Chosen = AddressFieldName | ({ name: AddressFieldName } & Partial<AddressField>);

/** One field, two side by side, or the block for a company and its tax numbers. */
export type AddressRow = Chosen | [Chosen, Chosen] | "company";

/** What a form shows from top to bottom; `isVok && "additional"` leaves a row out for the other brands. */
export type AddressLayout = readonly (AddressRow | false)[];

/** In front of the field names of a form's second address. */
export type AddressPrefix = "" | "delivery";

export function fieldOf(chosen: Chosen): AddressField & { name: AddressFieldName } {
  const own = typeof chosen === "string" ? { name: chosen } : chosen;
  return { ...addressFieldTable[own.name], ...own };
}

export const rowsOf = (layout: AddressLayout) => layout.filter((row) => row !== false);

/**
 * The rules of exactly the fields that the layout shows, so that no hidden field can block a form. A field
 * without `rule` is never checked, also when it is marked as required.
 */
export function addressSchema(
  config: Config,
  layout: AddressLayout,
  prefix: AddressPrefix = "",
): ValidationSchema {
  const schema: ValidationSchema = {};
  for (const chosen of rowsOf(layout).flat()) {
    if (chosen === "company") continue;
    const { name, rule, required } = fieldOf(chosen);
    if (rule) schema[prefix + name] = required ? rule().required() : rule();
  }
  const hasTaxNumbers = layout.includes("company") && !prefix;
  return hasTaxNumbers ? getSchemaWithTaxNumbersValidation(config, schema, Object.keys(schema)) : schema;
}
