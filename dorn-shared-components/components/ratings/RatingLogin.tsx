/*
 * Offers a guest the login or the two fields for alias and e-mail address. The variants for narrow
 * and wide screens are both in the markup, and style classes decide which one is seen. Nothing is
 * stored here: the values belong to the form that passes the fields, and the state of the box
 * comes from its caller. AuthorField is exported because the form also uses it alone, for a
 * logged-in customer without an alias.
 */
import { environment } from "@core/environment";
import type { FieldState, Fields } from "@core/forms/fieldState";
import { Checkbox } from "@shared/components/form/Checkbox";
import { FormField } from "@shared/components/form/FormField";
import { FormFieldHint } from "@shared/components/form/FormFieldHint";
import { Button } from "@shared/components/link/Button";
import { ClickElement } from "@shared/components/link/ClickElement";
import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

interface RatingLoginProps {
  fields: Fields<"alias" | "email">;
  /** Of the box "rate without logging in". */
  isChecked: boolean;
  /**
   * Called by the button, the link and the box alike, since clearing the box means choosing the
   * login. The box shows isChecked, so it changes only when the caller passes a new value.
   */
  onLogin: () => void;
  /** Given where this is a step of its own. */
  onContinueClick?: () => void;
}

/** A guest's choice: to log in, or to rate under an alias and an e-mail address. */
export const RatingLogin = ClassNamePrefix(function RatingLogin({
  fields,
  isChecked,
  onLogin,
  onContinueClick,
}: RatingLoginProps) {
  // AuthorField hides its printed hint on narrow screens, so mobile devices get the same text
  // behind an icon. A wide mobile screen has both.
  const hasInfoIcon = environment().isMobile;
  return (
    <div className="rating-login">
      <div className="_hidden-sm-up">
        <Button
          type="button"
          code="shared.login"
          className="button -outlined -full"
          trackingScope="login"
          onClick={onLogin}
        />
        <hr className="-dashed" />
        <Headline
          code="shared.ratings.rate.or.anonymous"
          tagName="h3"
          size="headline2"
          className="_ta-center"
        />
      </div>
      <div className="rating-login-choice _hidden-sm-down">
        <p>
          <Message code="shared.ratings.login.hint.text" />{" "}
          <ClickElement
            tagName="span"
            code="shared.ratings.login.hint.link"
            className="link"
            trackingScope="loginHint"
            onClick={onLogin}
          />
        </p>
        <Checkbox
          code="shared.ratings.rate.anonymous"
          name="postAnonymous"
          value="anonymous"
          trackingScope="rateAnonymous"
          checked={isChecked}
          onChange={onLogin}
        />
      </div>
      <AuthorField
        field={fields.alias}
        label="shared.ratings.username"
        trackingScope="inputUserName"
        hasInfoIcon={hasInfoIcon}
      />
      <AuthorField
        field={fields.email}
        label="shared.ratings.email"
        trackingScope="inputEmail"
        hasInfoIcon={hasInfoIcon}
      />
      {onContinueClick && (
        <div className="_hidden-sm-up">
          <Button type="button" title="Weiter" className="button -action -full" onClick={onContinueClick} />
        </div>
      )}
    </div>
  );
});

interface AuthorFieldProps {
  field: FieldState;
  /** Message code; with ".hint" behind it, that of the text that says who will see the value. */
  label: string;
  trackingScope: string;
  hasInfoIcon?: boolean;
}

/**
 * Takes hasInfoIcon out of the props, so that the rest can be passed to FormField as it is. The
 * field is marked as required wherever it is used.
 */
export const AuthorField = ClassNamePrefix(function AuthorField({ hasInfoIcon, ...field }: AuthorFieldProps) {
  // The label "shared.ratings.email" gives "shared.ratings.email.hint", so a new label needs a
  // second message under that code.
  const hint = `${field.label}.hint`;
  return (
    <div className="rating-author-field">
      <FormField {...field} type="text" required infoIcon={hasInfoIcon ? hint : undefined} />
      <div className="_hidden-sm-down">
        <FormFieldHint code={hint} />
      </div>
    </div>
  );
});
