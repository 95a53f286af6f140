/*
 * Frames the fields of a contact center step with a form, a back button and a submit button. The
 * submit handler comes from the caller and also serves the Enter key. Browser validation is
 * switched off with noValidate, which leaves the messages to the caller's own rules.
 */
import { redirectBack } from "@core/history/redirectBack";
import { useAppContext } from "@core/react/AppContext";
import { Button } from "@shared/components/link/Button";
import Message from "@shared/components/text/Message";
import type { FormViewProps } from "@shared/forms/createForm";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import type { KeyboardEvent, ReactNode } from "react";
import { questionPath } from "./questionTree";
import "./StepForm.css";

interface StepFormProps extends Pick<FormViewProps, "onSubmit"> {
  className: string;
  trackingScope: string;
  backTrackingScope: string;
  /** Message code of the button that leads on. */
  submitCode: string;
  children: ReactNode;
}

/** What both forms of the contact center have around their fields: the Enter key, and the ways back and on. */
export const StepForm = ClassNamePrefix(function StepForm({
  onSubmit,
  trackingScope,
  backTrackingScope,
  submitCode,
  children,
}: StepFormProps) {
  const { history } = useAppContext();

  function handleKeyPress(event: KeyboardEvent) {
    // Enter has other uses that must not send the form: a new line in a textarea, the end of a
    // composed character in an input method, or whatever a field has handled itself with
    // preventDefault.
    const isTaken =
      event.defaultPrevented || event.nativeEvent.isComposing || event.target instanceof HTMLTextAreaElement;
    if (event.key === "Enter" && !isTaken) onSubmit(event);
  }

  return (
    <form
      className="step-form"
      noValidate
      data-tracking-scope={trackingScope}
      onSubmit={onSubmit}
      onKeyDown={handleKeyPress}
    >
      {children}
      <div className="step-buttons">
        <Button
          type="button"
          code="shared.back"
          className="button -default -outlined _hidden-sm-down"
          trackingScope={backTrackingScope}
          onClick={() => redirectBack(history, questionPath())}
        />
        <Button
          type="submit"
          code={submitCode}
          className="button -default -action _col-10-sm-down"
          trackingScope="submit"
          onClick={onSubmit}
        />
      </div>
    </form>
  );
});

/**
 * Belongs among the children, since StepForm doesn't add it by itself.
 */
export const MandatoryHint = ClassNamePrefix(function MandatoryHint() {
  return <Message code="shared.contactcenter.mandatory" className="required-field hint _ta-right" />;
});
