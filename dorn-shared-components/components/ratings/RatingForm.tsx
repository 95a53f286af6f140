/*
 * Draws the form for a rating and checks it by rules that depend on the mode, which modeOf derives
 * from the current user, and on the step. A guest on a mobile device goes through two steps if the
 * host passes onLoginSubmit; the host moves the form on by setting showRatingForm. Both buttons
 * and the Enter key end in onSubmitClick, which first sets the fitting rules and then either
 * submits the author's step or lets the captcha send the rating. The login dialog, the keyboard
 * focus and errors for fields that aren't shown are handled beside this path.
 */
import { environment } from "@core/environment";
import type { FieldValues } from "@core/forms/fieldState";
import { useNewRecord } from "@core/react/useNewRecord";
import { useLoad } from "@core/requests/useLoad";
import { getCurrentUser } from "@shared/actions/account";
import { showErrors } from "@shared/actions/errors";
import { clearModal, openModalOnPage } from "@shared/actions/modal";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { FormField } from "@shared/components/form/FormField";
import { LoginForm } from "@shared/components/form/LoginForm";
import { Button } from "@shared/components/link/Button";
import Message from "@shared/components/text/Message";
import { Text } from "@shared/components/text/Text";
import { createForm, type FormViewProps } from "@shared/forms/createForm";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { pick } from "es-toolkit";
import { type SyntheticEvent, useEffect, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { AuthorField, RatingLogin } from "./RatingLogin";
import { authorFields, type FieldName, formFields, modeOf, validationSchema } from "./ratingRules";
import { useRatingCaptcha } from "./useRatingCaptcha";
import "./RatingForm.css";

interface RatingFormProps {
  loading?: boolean;
  /** With it, a guest on a phone names alias and address in a step of its own. */
  onLoginSubmit?: (values: FieldValues) => void;
  /** That step is passed. */
  showRatingForm?: boolean;
  /** A guest has logged in through the form's dialog. */
  onLoggedIn?: () => void;
}

/**
 * With showRatingForm left out, the default of true means that no login step appears, even if
 * onLoginSubmit is given.
 */
const RatingFormView = ClassNamePrefix(function RatingForm(form: RatingFormProps & FormViewProps<FieldName>) {
  const { fields, error, loading, onLoginSubmit, showRatingForm = true, changeValidationSchema } = form;
  const { isMobile } = environment();
  const dispatch = useDispatch<SharedDispatch>();
  const user = useSelector(({ sharedAccount }: SharedState) => sharedAccount.currentUserData);
  const isUserLoading = useLoad(getCurrentUser()).state === "loading";
  const { isChecked, openLoginForm } = useLoginDialog(form.onLoggedIn);

  const mode = modeOf(user);
  // The mode is derived anew on each render, so a guest who logs in through the dialog leaves the
  // steps as soon as the user data yield another mode. A host without onLoginSubmit gets the
  // guest's fields and the rating's fields together.
  const hasSteps = isMobile && mode === "ANONYMOUS" && onLoginSubmit !== undefined;
  const isLoginStep = hasSteps && !showRatingForm;
  const element = useKeptFocus(isLoginStep);
  const captcha = useRatingCaptcha(form, element);
  // The rules have to follow the mode and the step, since both can change while the form stays
  // open. A click may replace them for its own check.
  useEffect(
    () => changeValidationSchema(validationSchema(mode, !isLoginStep)),
    [changeValidationSchema, mode, isLoginStep],
  );

  function onSubmitClick(isContinuing = false) {
    // A further click while the rating is being sent must not send it again.
    if (loading) return;
    // Each button checks what stands above it. A wide screen shows the whole form in the first step.
    const schema = validationSchema(mode, true);
    // Continuing keeps only the rules for the author's fields. With the full set, the headline and
    // text that a phone shows in the next step would already be demanded here. The rules are set
    // before the submit that they are meant for.
    changeValidationSchema(isContinuing ? pick(schema, authorFields[mode]) : schema);
    if (isContinuing) form.onSubmit(null, onLoginSubmit);
    else captcha.send();
  }

  /** Enter does what the button does that the customer sees. */
  function onEnter(event: SyntheticEvent) {
    // Without this the browser would submit the form itself and leave the page. The visible
    // buttons are of type button, so it is the hidden submit button that makes Enter raise this
    // event.
    event.preventDefault();
    // The width is read at the key press, as a device can be turned. In the login step a screen
    // 390 pixels wide continues to the next step, while one of 800 pixels sends the whole form.
    // The limit has to agree with the width at which the style classes hide the continue button.
    onSubmitClick(isLoginStep && matchMedia("(width <= 600px)").matches);
  }

  // A customer whose session has run out is refused for fields that their form doesn't have.
  useNewRecord(error, () => {
    // Holds the guest's author fields that the present mode lacks. For a guest the list is empty,
    // so nothing is reported twice.
    const notShown = authorFields.ANONYMOUS.filter((name) => !authorFields[mode].includes(name));
    const unseen = error?.errors?.filter(({ field }) => notShown.some((name) => name === field));
    // Only the message is passed on, since there is no field on the screen beside which it could
    // stand. An error without a list of field errors shows nothing here.
    if (unseen?.length) dispatch(showErrors({ errors: unseen.map(({ message }) => ({ message })) }));
  });

  // Used for two star fields, one for narrow and one for wide screens. Both are bound to the same
  // field state, so a rating survives a change of width.
  const stars = { type: "stars", field: fields.ratingValue, label: "shared.ratings.ratingValue" };
  return (
    <div className="rating-form" ref={element} tabIndex={-1}>
      <LoadingIndicator type="fill" loading={loading || isUserLoading || captcha.isChecking} />
      {!isLoginStep && <hr className="_hidden-sm-up" />}
      <form data-tracking-scope="rating" noValidate onSubmit={onEnter}>
        <div className="_hidden-sm-down">
          <FormField {...stars} />
        </div>
        {mode !== "ANONYMOUS" && (
          <Text tagName="p" code="shared.ratings.loggedin.text" messageParams={[user.alias || user.email]} />
        )}
        {mode === "ANONYMOUS" && (isLoginStep || !hasSteps) && (
          <RatingLogin
            fields={fields}
            isChecked={isChecked}
            onLogin={openLoginForm}
            onContinueClick={isLoginStep ? () => onSubmitClick(true) : undefined}
          />
        )}
        <div className={clsx("rating-fields", isLoginStep && "_hidden-sm-down")}>
          <div className="rating-large-stars _hidden-sm-up">
            <FormField {...stars} size={42} labelPosition="none" />
          </div>
          {mode === "LOGIN_NO_ALIAS" && (
            <AuthorField field={fields.alias} label="shared.ratings.username" trackingScope="inputAlias" />
          )}
          <FormField
            type="text"
            field={fields.headline}
            label="shared.ratings.headline"
            required
            trackingScope="ratingHeadline"
          />
          <FormField
            type="textarea"
            field={fields.message}
            label="shared.ratings.message"
            placeholder="shared.ratings.message.placeholder"
            required
            trackingScope="ratingMessage"
          />
          <Message code="shared.mandatory" className="required-field" />
          <div className="rating-footer">
            {!isMobile && captcha.widget}
            <Button
              id="sendRatingButton"
              type="button"
              code="shared.ratings.create"
              className="button -action"
              trackingScope="postRatingButton"
              onClick={onSubmitClick}
            />
            {isMobile && captcha.widget}
          </div>
        </div>
        <button type="submit" hidden />
      </form>
    </div>
  );
});

/** Stars, headline and text, and whatever the back end needs to know of the author. Its host sends them. */
export const RatingForm = createForm({ fields: formFields, validationSchema, hiddenFields: ["captcha"] })(
  RatingFormView,
);

/**
 * Opens the login dialog and keeps track of whether it is open. The box for rating without login
 * is ticked exactly while the dialog is closed, so giving up the login ticks it again.
 */
function useLoginDialog(onLoggedIn?: () => void) {
  const dispatch = useDispatch<SharedDispatch>();
  const [isOpen, setOpen] = useState(false);
  const closeLoginForm = () => setOpen(false);

  // Runs after a successful login. The dialog is cleared and the box reset before the host hears
  // of it, as the host may then replace the form.
  function finish() {
    dispatch(clearModal());
    closeLoginForm();
    onLoggedIn?.();
  }

  function openLoginForm() {
    setOpen(true);
    dispatch(
      openModalOnPage({
        title: <Message code="shared.ratings.loginForm.title" tagName="div" className="headline -h2" />,
        content: <LoginForm formName="loginForm" onLoggedIn={finish} />,
        classNames: "-full-screen-md-down",
        callback: closeLoginForm,
      }),
    );
  }

  return { isChecked: !isOpen, openLoginForm };
}

/** The button that opens the form or its next step is gone then; the keyboard goes on in the form. */
function useKeptFocus(step: unknown) {
  const element = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each step
  useEffect(() => {
    // Focus falls back to the body when the focused element is removed. If the customer has
    // already moved to another element, it stays there. The negative tabIndex on the form's
    // container lets it take focus from a script without becoming a tab stop.
    if (document.activeElement === document.body) element.current?.focus({ preventScroll: true });
  }, [step]);
  return element;
}
