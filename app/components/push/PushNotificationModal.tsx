import { Button } from "@app/components/common/Button";
import type { ModalCallback } from "@app/reducer/modal";
import type { EnhancedHistory } from "@core/history/types";
import { Markup } from "@core/markup/Markup";
import { safeEncode } from "@core/urls/safeEncode";
import type { MouseEvent } from "react";

/** A message that was sent to the phone while the shop was open; its texts are markup. */
export interface PushNotification {
  /** Names the page that the message leads to; without it there is none. */
  notificationId?: string;
  title?: string;
  message?: string;
}

interface PushNotificationModalProps {
  notification: PushNotification;
  actionCallback?: ModalCallback | null;
  history: EnhancedHistory;
}

/** The body of a push message in the app's dialog. */
export function PushNotificationModal({ notification, actionCallback, history }: PushNotificationModalProps) {
  const { notificationId, message = "" } = notification;

  function openTarget(event: MouseEvent) {
    event.preventDefault();
    if (notificationId) actionCallback?.(safeEncode(notificationId), history);
  }

  return (
    <div className="notification--push">
      <Markup tagName="p" className="notification-modal__message" html={message} />
      {notificationId && (
        <Button
          className="button btn btn--full btn--action"
          text="push.notification.modal.button.redirect"
          useATag={false}
          onClick={openTarget}
        />
      )}
    </div>
  );
}
