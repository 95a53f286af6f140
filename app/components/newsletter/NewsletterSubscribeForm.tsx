/*
 * Builds the newsletter form, a single required e-mail field with its submit button, by joining a
 * plain view to the form description that holds the field's rules.
 */
import { emailFormDescription } from "@app/components/account/emailFormDescription";
import { SubmitButton } from "@app/components/account/SubmitButton";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";

/**
 * The view keeps no state: the field and the submit handler come from createForm. The browser's
 * own validation is switched off by noValidate, although the field is marked as required.
 */
function NewsletterSubscribeFormView({ fields, onSubmit }: FormViewProps<"email">) {
  return (
    // The method keeps the e-mail address out of the page's address while no script runs yet.
    <form method="dialog" className="newsletter_subscribe--form" noValidate onSubmit={onSubmit}>
      <LocalizableField
        type="email"
        label="account.registerlogin.email.label"
        required
        field={fields.email}
      />
      <SubmitButton text="account.newsletter.button.subscribe" />
    </form>
  );
}

export const NewsletterSubscribeForm = createForm(emailFormDescription)(NewsletterSubscribeFormView);
