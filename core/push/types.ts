/** What a push message leads to. */
export interface PushPayload {
  /** The kind of target; any that the shop does not know is a content page. */
  className?: string;
  /** Of the product, theme or page. */
  code?: string;
  /** Of a link: absolute, or a path of the shop. */
  url?: string;
}

export interface InboxEntry {
  notification: {
    id: string;
    /** A date as text or in milliseconds. */
    sendOn: string | number;
    title: string;
    text: string;
  };
}

export interface Inbox {
  notificationsReceived?: InboxEntry[];
}
