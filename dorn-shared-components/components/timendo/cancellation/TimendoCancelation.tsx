/*
 * Draws the buttons shown before and after an appointment is cancelled. Neither component cancels
 * anything or keeps state: a press only runs a callback of the owner, which has to do the work and
 * swap one view for the other.
 */
import { Button } from "@shared/components/link/Button";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

/**
 * Both pairs of buttons take their widths and gaps from here, so a change moves the prompt and the
 * later view alike.
 */
const gridClasses = "_col-3 _col-4-md-down _col-10-sm-down _m-s1-r-sm-up _m-s1-b-sm-down";

/** Asks whether the appointment is really to be cancelled. */
export const TimendoCancelationPrompt = ClassNamePrefix(function TimendoCancelationPrompt({
  onAbort,
  onConfirm,
}: Record<"onAbort" | "onConfirm", () => void>) {
  // Only the confirming button passes a tracking scope; the one that goes back has none.
  return (
    <div className="timendo-step-wrapper">
      <div className="timendo-cancellation-wrapper _ta-center _m-s3-t">
        <Button
          className={`button -default -outlined ${gridClasses} -tertiary`}
          code="shared.timendo.cancelationPrompt.abort"
          onClick={onAbort}
        />
        <Button
          className={`button -default -outlined-secondary ${gridClasses}`}
          code="shared.timendo.cancelationPrompt.confirm"
          trackingScope="cancelAppointment"
          onClick={onConfirm}
        />
      </div>
    </div>
  );
});

/** The two ways on after it has been. */
export const TimendoCancelation = ClassNamePrefix(function TimendoCancelation({
  onExit,
  onRestart,
}: Record<"onExit" | "onRestart", () => void>) {
  // Starting again is the `-action` button here and the only one of the two with a tracking scope.
  return (
    <div className="timendo-step-wrapper">
      <div className="timendo-cancellation-wrapper _flex -content-center _m-s3-t _p-s5-x-md-up">
        <Button
          className={`button -default -outlined -tertiary ${gridClasses}`}
          code="shared.timendo.cancelation.keepShopping"
          onClick={onExit}
        />
        <Button
          className={`button -default -action ${gridClasses}`}
          code="shared.timendo.cancelation.restart"
          trackingScope="newAppointment"
          onClick={onRestart}
        />
      </div>
    </div>
  );
});
