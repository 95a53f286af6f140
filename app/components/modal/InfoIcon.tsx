/*
 * Draws a help icon that opens a dialog with either a translated text or content handed in by the
 * caller. The dialog is requested through openModalOnPage, so it belongs to the page on which the
 * icon was pressed.
 */
import { openModalOnPage } from "@app/actions/openModalOnPage";
import Message from "@app/components/common/Message";
import { useAppDispatch } from "@app/store/hooks";
import { pressable } from "@core/react/pressable";
import { type MouseEvent, memo, type ReactElement } from "react";

interface InfoIconProps {
  /** Message code of the help text. */
  message?: string;
  /** Takes the place of the help text. */
  modalContent?: ReactElement;
  /**
   * Without it, the dialog is headed by the same text as the icon.
   */
  modalTitle?: ReactElement;
  dataTrackingCode?: string | null;
  dataTrackingScope?: string | null;
}

/** Opens a help text in the app's dialog. */
export const InfoIcon = memo(function InfoIcon({
  message = "",
  modalContent,
  modalTitle,
  dataTrackingCode,
  dataTrackingScope,
}: InfoIconProps) {
  const dispatch = useAppDispatch();

  function onClick(event: MouseEvent) {
    // Inside a label or a link, the press would otherwise also switch the field or follow the
    // address.
    event.preventDefault();
    dispatch(
      openModalOnPage({
        title: modalTitle ?? <Message code="infoIcon.help" />,
        content: modalContent ?? <Message code={message} tagName="div" />,
      }),
    );
  }

  return (
    <a
      className="icon--help"
      data-tracking-code={dataTrackingCode}
      data-tracking-scope={dataTrackingScope}
      {...pressable(onClick)}
    >
      <Message code="infoIcon.help" />
    </a>
  );
});
