/*
 * Draws an address from top to bottom as its layout says. A chosen field is merged with its entry
 * in the field table and joined to the form's state of that name, while the company block is left
 * to CompanyFormFields.
 */
import { CompanyFormFields } from "@app/forms/CompanyFormFields";
import type { FormViewProps } from "@app/forms/createForm";
import { FieldGroup } from "@app/forms/FieldGroup";
import { LocalizableField } from "@app/forms/LocalizableField";
import type { Fields } from "@core/forms/fieldState";
import { type AddressLayout, type AddressPrefix, type Chosen, fieldOf, rowsOf } from "./addressLayout";

interface AddressFieldsProps
  extends Pick<FormViewProps, "changeValidationSchema" | "currentValidationSchema"> {
  fields: Partial<Fields>;
  layout: AddressLayout;
  prefix?: AddressPrefix;
}

/** Draws a layout in a form that has all of its fields. */
export function AddressFields({ layout, prefix = "", ...form }: AddressFieldsProps) {
  function draw(chosen: Chosen) {
    // The rule serves the schema and is no property of a drawn field, so it is taken out here.
    const { name, rule: _rule, ...look } = fieldOf(chosen);
    // Prefix and name are joined as they stand: "delivery" and "street" give "deliverystreet".
    const field = form.fields[prefix + name];
    if (!field) throw new Error(`The form has no field ${prefix}${name}`);
    return <LocalizableField key={name} {...look} field={field} />;
  }

  return rowsOf(layout).map((row) => {
    if (row === "company") return <CompanyFormFields key={row} {...form} prefix={prefix || undefined} />;
    if (!Array.isArray(row)) return draw(row);

    const key = fieldOf(row[0]).name;
    // A check box has its own label, so it shares none with its neighbour.
    return fieldOf(row[1]).type === "checkbox" ? (
      <div key={key} className="vsplit">
        {row.map(draw)}
      </div>
    ) : (
      <FieldGroup key={key}>{row.map(draw)}</FieldGroup>
    );
  });
}
