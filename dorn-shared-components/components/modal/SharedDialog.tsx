import { Dialog, type DialogProps } from "@core/react/Dialog";
import { getRootClassNames } from "@shared/utils/classes";
import { useState } from "react";
import { getModalContainer } from "./getModalContainer";

interface SharedDialogProps extends Pick<DialogProps, "title" | "children" | "className" | "onClose"> {
  visible: boolean;
  /** Runs once the closing transition has ended. */
  afterClose?: () => void;
}

/** What both dialogs of this package look like; they fade out before they are gone. */
export function SharedDialog({ visible, afterClose, ...dialog }: SharedDialogProps) {
  const [isPresent, setPresent] = useState(visible);
  if (visible && !isPresent) setPresent(true);
  if (!isPresent) return null;

  return (
    <Dialog
      {...dialog}
      prefix="sc__dialog"
      wrapClassName={getRootClassNames()}
      getContainer={getModalContainer}
      isLeaving={!visible}
      onLeft={() => {
        setPresent(false);
        afterClose?.();
      }}
    />
  );
}
