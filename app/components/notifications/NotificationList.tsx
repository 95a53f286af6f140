/*
 * Lists push messages with date, title and text, each as one pressable entry that reports its id
 * to the caller.
 */
import { FormattedDate } from "@app/components/common/FormattedDate";
import type { InboxEntry } from "@core/push/types";
import { pressable } from "@core/react/pressable";
import "./NotificationList.css";

interface NotificationListProps {
  entries?: InboxEntry[];
  /**
   * Gets the id just as it stands in the entry; encoding it for a request is left to the caller.
   */
  getNotificationDetails: (id: string) => void;
}

/**
 * Without entries an empty list element is rendered, so a caller that wants a hint instead has to
 * decide that beforehand.
 */
export function NotificationList({ entries = [], getNotificationDetails }: NotificationListProps) {
  return (
    <ul className="linklist">
      {entries.map(({ notification: { id, sendOn, title, text } }) => (
        <li key={id} className="linklist__item notification">
          <a {...pressable(() => getNotificationDetails(id))}>
            <div className="notification__date">
              <FormattedDate date={sendOn} />
            </div>
            <div className="notification__content">
              <b>{title}</b>
              <br />
              {text}
            </div>
          </a>
        </li>
      ))}
    </ul>
  );
}
