/*
 * Draws the button that submits a form of the address step; `disabled` goes on only as
 * `looksDisabled`, and the click handler is passed along in either case.
 */
import { SubmitButton } from "@app/components/account/SubmitButton";
import type { ButtonProps } from "@app/components/common/Button";

/** Ends every form of the address step. */
export function NextStepButton({ disabled, onClick }: Pick<ButtonProps, "disabled" | "onClick">) {
  return (
    <div className="contentbox">
      <SubmitButton
        id="nextStep"
        className="btn--high"
        text="form.button.selectPaymentMethod"
        dataTrackingScope="selectPaymentMethod"
        looksDisabled={disabled}
        onClick={onClick}
      />
    </div>
  );
}
