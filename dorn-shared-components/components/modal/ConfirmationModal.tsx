/*
 * Shows the request held in `sharedConfirmationModal` as a dialog with an approving and a
 * cancelling button. An answer runs in two timed steps: first the dialog hides and the callback of
 * the chosen button runs, then the request is removed from the store. In between, the callback may
 * already have put another request there, which the last step respects.
 */
import { useAppContext } from "@core/react/AppContext";
import { keyOf } from "@core/react/keyOf";
import { closeConfirmationModal } from "@shared/actions/confirmationModal";
import type { ConfirmationModalState } from "@shared/reducers/modal";
import type { SharedDispatch, SharedState, SharedThunk } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { DecisionButtons } from "./DecisionButtons";
import { SharedDialog } from "./SharedDialog";

const ANIMATION_DURATION = 300;

interface ConfirmationModalProps {
  /** Milliseconds from a press to the hiding, and from there to the end of the request. */
  animationDuration?: number;
}

/** Asks the customer for a decision. */
export function ConfirmationModal({ animationDuration = ANIMATION_DURATION }: ConfirmationModalProps) {
  const request = useSelector(({ sharedConfirmationModal }: SharedState) => sharedConfirmationModal);
  // A new key mounts a new `Question`, so neither `visible` nor `isAnswered` carries over from the
  // request before.
  return <Question key={keyOf(request)} request={request} animationDuration={animationDuration} />;
}

interface QuestionProps {
  request: ConfirmationModalState;
  animationDuration: number;
}

const Question = ClassNamePrefix(function Question({ request, animationDuration }: QuestionProps) {
  const { config } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  // `request.open` is read only on mounting; after that the state can only turn false.
  const [visible, setVisible] = useState(Boolean(request.open));
  // A ref and not state, so that a second press sees it at once, without waiting for a new
  // drawing.
  const isAnswered = useRef(false);

  function handleModalButton(callback?: (() => void) | null) {
    // One question, one answer: a second press must not delete twice.
    if (isAnswered.current) return;
    isAnswered.current = true;
    // With the default of 300, a press at 0 hides the dialog and runs the callback at 300 and ends
    // the request at 600.
    setTimeout(() => {
      setVisible(false);
      callback?.();
      setTimeout(() => dispatch(endRequest(request)), animationDuration);
    }, animationDuration);
  }

  // Used by the cancel button and by the dialog's own closing, so both count as the same answer.
  const onClose = () => handleModalButton(request.cancelCallback);
  return (
    <SharedDialog
      visible={visible}
      title={request.title}
      className={request.classNames ?? undefined}
      onClose={onClose}
    >
      {request.content}
      <div className="_p-s1-y _flex -content-center">
        <DecisionButtons
          approvalButtonType={config.get("rail") === "sandrik" ? "action" : "outlined-secondary"}
          cancelButtonType="outlined"
          approvalButtonMessageCode={request.approvalButtonMessageCode}
          cancelButtonMessageCode={request.cancelButtonMessageCode}
          onApprove={() => handleModalButton(request.approvalCallback)}
          onClose={onClose}
        />
      </div>
    </SharedDialog>
  );
});

/** The answer may have led to the next question, which stays. */
function endRequest(request: ConfirmationModalState): SharedThunk {
  // Looks into the store only when dispatched, after both waits. The comparison is by identity: a
  // following request with equal content is still another object and is kept.
  return (dispatch, getState) => {
    if (getState().sharedConfirmationModal === request) dispatch(closeConfirmationModal());
  };
}
