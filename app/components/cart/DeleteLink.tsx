/*
 * Draws a labelled delete link as an anchor without an address; the props from pressable make it
 * react, and being spread last they win over those before them.
 */
import Message from "@app/components/common/Message";
import { pressable } from "@core/react/pressable";

interface DeleteLinkProps {
  /** Message code of the label. */
  code: string;
  onClick: () => void;
  dataTrackingScope?: string;
}

export function DeleteLink({ code, onClick, dataTrackingScope }: DeleteLinkProps) {
  return (
    <a className="icon icon--delete" data-tracking-scope={dataTrackingScope} {...pressable(onClick)}>
      <Message code={code} />
    </a>
  );
}
