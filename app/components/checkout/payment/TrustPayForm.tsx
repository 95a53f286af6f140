/*
 * Builds a form with one required select, whose banks the caller passes in. The description and
 * the field are exported on their own, so that the form for the orchestration service shares the
 * name, the rule and the look.
 */
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import type { FieldState } from "@core/forms/fieldState";
import type { Choice } from "@core/locale/locale";
import valdra from "@valdra/valdra";

/**
 * Without "as const" the name would widen to string and no longer fit the view's typed fields.
 */
export const trustPayFormDescription = {
  fields: ["trustPayInstitute"] as const,
  // The orchestration service's form also calls this directly, to put the rule back while it has
  // no markup.
  validationSchema: () => ({ trustPayInstitute: valdra.string().trustPayInstitute().required() }),
};

/**
 * The options may be empty, as they are there until the markup comes.
 */
export function InstituteField({ field, options }: { field: FieldState; options: Choice[] }) {
  return (
    <LocalizableField
      type="select"
      label="form.label.trustPayInstitute"
      required
      options={options}
      field={field}
    />
  );
}

function TrustPayFormView({
  trustPayInstitutes,
  fields,
  onSubmit,
}: { trustPayInstitutes: Choice[] } & FormViewProps<"trustPayInstitute">) {
  return (
    <form className="contentbox contentbox--noborder trustpayform" noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <InstituteField field={fields.trustPayInstitute} options={trustPayInstitutes} />
    </form>
  );
}

/** The choice among the banks that the back end names. */
export const TrustPayForm = createForm(trustPayFormDescription)(TrustPayFormView);
