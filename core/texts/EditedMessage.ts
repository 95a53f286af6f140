/** A text that an editor has changed in place. */
export interface EditedMessage {
  /** The code that the lookup uses, with its prefix. */
  key: string;
  message: string;
  context: "CLIENT_MOBILE";
}
