/*
 * Builds the inquiry form from a list of field names, a validation schema and a view that draws
 * the two inputs. `createForm` joins the three and gives the view its fields and its submit
 * handler, while the screen that uses the form decides what happens with the values.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import valdra from "@valdra/valdra";

/**
 * `as const` keeps the literal names, from which the view's `fields` get their type. A new field
 * needs an entry here, a rule in the schema and an input in the view.
 */
const formFields = ["orderCode", "orderLastname"] as const;

/**
 * `noValidate` turns off the browser's own checks and bubbles, so the `required` inputs don't stop
 * the submit before the form's handler runs.
 */
function InquiryFormView({ fields, onSubmit }: FormViewProps<(typeof formFields)[number]>) {
  return (
    <form className="contentbox contentbox--noborder" noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField
        type="text"
        label="orderstatus.inquiry.label.ordernumber"
        required
        field={fields.orderCode}
      />
      <LocalizableField
        type="text"
        label="orderstatus.inquiry.label.lastname"
        required
        field={fields.orderLastname}
      />
      <Button
        useATag={false}
        className="btn btn--full btn--action"
        text="orderstatus.inquiry.label.button.submit"
      />
    </form>
  );
}

export const OrderStatusInquiryForm = createForm({
  fields: formFields,
  validationSchema: () => ({
    orderCode: valdra.string().required(),
    orderLastname: valdra.string().required(),
  }),
})(InquiryFormView);
