/*
 * Tells of a new app version and offers two ways on. Putting it off notes the time in local
 * storage and closes the dialog, while the details open in a new window.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { openInNewWindow } from "@app/utils/urlutils";
import { useAppContext } from "@core/react/AppContext";
import { Dialog } from "@core/react/Dialog";
import { getContainer } from "./getContainer";

interface UpdateDialogProps {
  /** Where the new version is told about. */
  url: string;
  onClose: () => void;
}

export function UpdateDialog({ url, onClose }: UpdateDialogProps) {
  const { locale, storage } = useAppContext();

  // The time is stored in milliseconds, and by this button alone: closing the dialog in another
  // way calls onClose directly and leaves the stored value as it was.
  function handleLater() {
    storage.local().set("lastNativeUpdateCheck", Date.now());
    onClose();
  }

  // Does not call onClose, so the dialog is still there when the customer comes back.
  const handleDetails = () => void openInNewWindow(url);

  return (
    <Dialog
      title={locale.getMessage("notification.checkUpdate.title")}
      className="checkupdatemodal__inner"
      wrapClassName="center"
      getContainer={getContainer}
      onClose={onClose}
    >
      <Message code="notification.checkUpdate.message" tagName="p" />
      <div className="modal__buttons">
        <Button
          className="btn btn--action"
          text="notification.checkUpdate.button.later"
          useATag={false}
          onClick={handleLater}
        />
        <Button
          className="btn"
          text="notification.checkUpdate.button.details"
          useATag={false}
          onClick={handleDetails}
        />
      </div>
    </Dialog>
  );
}
