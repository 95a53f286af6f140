/*
 * Draws one dialog from two parts of the store, `sharedModal` and `sharedErrors`. Closing takes
 * two steps: `onClose` only notes locally what was closed, which starts the fading, and
 * `afterClose` later runs the request's callback and clears the store.
 */
import { keyOf } from "@core/react/keyOf";
import { clearModal } from "@shared/actions/modal";
import { ErrorMessageList } from "@shared/components/error/ErrorMessageList";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { SharedDialog } from "./SharedDialog";

/** The shared package's dialog: what was asked for, the package's errors, or both. */
export const Modal = ClassNamePrefix(function Modal() {
  const dispatch = useDispatch<SharedDispatch>();
  const request = useSelector(({ sharedModal }: SharedState) => sharedModal);
  const errors = useSelector(({ sharedErrors }: SharedState) => sharedErrors.errors);

  // Closed by the customer it stays closed, until there is something new to show.
  const [closed, setClosed] = useState<unknown[]>([]);
  // Compared by identity, so a new request object or a new list of errors ends the closed state,
  // even with equal content.
  const isClosed = closed[0] === request && closed[1] === errors;
  const visible = !isClosed && (Boolean(request.open) || errors.length > 0);

  // Runs when the dialog has faded out, so title and content do not vanish while it can still be
  // seen.
  function afterClose() {
    request.callback?.();
    dispatch(clearModal());
  }

  return (
    <SharedDialog
      key={keyOf(request)}
      visible={visible}
      title={request.title}
      className={request.classNames ?? undefined}
      onClose={() => setClosed([request, errors])}
      afterClose={afterClose}
    >
      {request.content}
      {request.showErrors !== false && <ErrorMessageList errors={errors} />}
    </SharedDialog>
  );
});
