/*
 * Asks for the one thing an invoice needs from the customer here, the date of birth, and binds its
 * field to a rule that wants it filled and valid.
 */
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import valdra from "@valdra/valdra";

function InvoiceFormView({ fields, onSubmit }: FormViewProps<"dateofbirth">) {
  return (
    <form className="contentbox contentbox--noborder" noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField
        type="date"
        label="checkout.payment.invoice.dateofbirth"
        required
        field={fields.dateofbirth}
      />
      <Message code="checkout.payment.invoice.dateofbirth.info" />
    </form>
  );
}

/** The payment step's own button sends it. */
export const InvoiceForm = createForm({
  fields: ["dateofbirth"],
  // The key has to be the name listed in fields, which the view reads as fields.dateofbirth.
  validationSchema: () => ({ dateofbirth: valdra.custom().dateOfBirth().required() }),
})(InvoiceFormView);
