import { SubmitButton } from "@app/components/account/SubmitButton";
import Message from "@app/components/common/Message";
import { type CardPairField, cardPairDescription } from "@app/components/tarifo/forms/cardPair";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { Link } from "@core/router/Link";

function OnboardingTarifoEnterFormView({ fields, onSubmit }: FormViewProps<CardPairField>) {
  return (
    <form noValidate onSubmit={onSubmit}>
      <LocalizableField
        type="text"
        label="form.label.lastName"
        placeholder="form.placeholder.lastName"
        hideLabel
        required
        field={fields.lastname}
      />
      <LocalizableField
        type="text"
        label="form.label.tarifoNumberShort"
        placeholder="form.placeholder.tarifoNumber"
        hideLabel
        required
        field={fields.tfNr}
      />
      <Link to="/onboarding/register/tarifolost" className="onboarding__link">
        <Message code="onboarding.register.tarifolost" />
      </Link>
      <SubmitButton text="onboarding.tarifoenter.addbutton.text" />
    </form>
  );
}

export const OnboardingTarifoEnterForm = createForm(cardPairDescription)(OnboardingTarifoEnterFormView);
