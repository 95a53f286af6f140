/*
 * Takes the customer's message, an order number and attachments as one step of the contact center.
 * createForm binds the two text values to their rules and passes fields and submit handler to the
 * view, which StepForm frames. The Dropzone stands inside the form but gets neither a field nor
 * the handler.
 */
import { FormField } from "@shared/components/form/FormField";
import { Headline } from "@shared/components/text/Headline";
import { Text } from "@shared/components/text/Text";
import { createForm, type FormViewProps } from "@shared/forms/createForm";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import valdra from "@valdra/valdra";
import { Dropzone } from "./Dropzone";
import { OrderCodeHelp } from "./OrderCodeHelp";
import { MandatoryHint, StepForm } from "./StepForm";
import "./ContactCenterMessageFileUpload.css";

/**
 * The literal names also type the fields of the view, so a name added here needs its own FormField
 * below to be seen.
 */
const formFields = ["message", "orderCode"] as const;

/**
 * The message is required; the order number is not marked so, but has rules for its form and
 * length. Neither depends on a prop, so the schema stays the same while the form is open.
 */
const validationSchema = () => ({
  message: valdra.string().message().required(),
  orderCode: valdra.string().orderCode().orderCodeLength(),
});

const MessageFields = ClassNamePrefix(function MessageFields({
  fields,
  onSubmit,
}: FormViewProps<(typeof formFields)[number]>) {
  return (
    <StepForm
      className="message-form"
      trackingScope="messageAndUploadForm"
      backTrackingScope="previousQuestion"
      submitCode="shared.next"
      onSubmit={onSubmit}
    >
      <FormField
        type="textarea"
        label="shared.contactcenter.message"
        placeholder="shared.contactcenter.message.placeholder"
        required
        field={fields.message}
      />
      <div className="order-code">
        <FormField type="text" label="shared.contactcenter.orderCode" field={fields.orderCode} />
        <OrderCodeHelp />
      </div>
      <MandatoryHint />
      <Headline
        tagName="h3"
        size="headline3"
        className="_m-s1-t"
        code="shared.contactcenter.fileupload.title"
      />
      <Dropzone className="_m-s1" />
      <Text tagName="p" variant="label" className="hint m-0" code="shared.contactcenter.fileupload.hint" />
    </StepForm>
  );
});

/** The message with its order number. Attachments are no values of the form: they go to the store at once. */
export const ContactCenterMessageFileUpload = createForm({ fields: formFields, validationSchema })(
  MessageFields,
);
