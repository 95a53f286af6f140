import { createForm, type FormViewProps } from "@app/forms/createForm";
import { Markup } from "@core/markup/Markup";
import { createSanitizer } from "@core/markup/sanitizeMarkup";
import { useEffect } from "react";
import { InstituteField, trustPayFormDescription } from "./TrustPayForm";

interface OptileTrustPayFormProps {
  /** The service's markup, once it has come. */
  fieldset: string | null;
  /** The bank that was chosen before. */
  selected: string;
}

/** Fields with their labels, and nothing that runs, loads or leads anywhere. */
const sanitizeFields = createSanitizer({
  config: {
    ALLOWED_TAGS: ["fieldset", "legend", "div", "span", "label", "select", "optgroup", "option", "input"],
    ALLOWED_ATTR: ["id", "name", "value", "class", "for", "type", "label", "selected"],
    ALLOW_DATA_ATTR: false,
  },
});

const bankSelect = () => document.querySelector<HTMLSelectElement>("select#trustpay-bic");

/** The bank that is chosen in the service's markup, which the form itself knows nothing of. */
export const chosenBic = () => bankSelect()?.value ?? "";

function OptileTrustPayFormView({
  fieldset,
  selected,
  fields,
  changeValidationSchema,
  onSubmit,
}: OptileTrustPayFormProps & FormViewProps<"trustPayInstitute">) {
  useEffect(() => {
    // The service checks its own fields.
    changeValidationSchema(fieldset ? {} : trustPayFormDescription.validationSchema());
    adoptFields(selected);
  }, [fieldset, selected, changeValidationSchema]);

  return (
    <form className="contentbox contentbox--noborder optile trustpayform" noValidate onSubmit={onSubmit}>
      {fieldset ? (
        <Markup html={sanitizeFields(fieldset)} />
      ) : (
        <InstituteField field={fields.trustPayInstitute} options={[]} />
      )}
    </form>
  );
}

/** Gives the service's fields the look of the shop's own, and the earlier choice. */
function adoptFields(selected: string) {
  document.getElementById("trustpay-bic-message")?.classList.add("form-errors");
  const select = bankSelect();
  if (!select) return;
  const container = select.parentElement;
  container?.classList.add("choices-container", "select");
  container?.parentElement?.classList.add(
    "localizable-field",
    "localizable-field--select",
    "localizable-field__labelpos-default",
  );
  select.value ||= selected;
}

/** The choice among the banks of the orchestration service. */
export const OptileTrustPayForm = createForm(trustPayFormDescription)(OptileTrustPayFormView);
