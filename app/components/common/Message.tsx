import { openModal } from "@app/actions/modal";
import type { ModalRequest } from "@app/reducer/modal";
import { getCurrentUserEditPermission } from "@app/selectors/account";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { loadModule } from "@core/loadModule";
import { effectiveMessageCode } from "@core/locale/getMessage";
import { messageKeyTitle } from "@core/locale/messageKeyTitle";
import { fillMarkup, type MarkupValue } from "@core/markup/fillMarkup";
import { Markup, type MarkupTagName } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { type MouseEvent, memo, useCallback } from "react";
import { Icon } from "./Icon";

interface MessageProps {
  /** Message code of the text. */
  code: string;
  /** Shown while the code has no text. */
  fallBack?: string;
  /** Fill the places "{0}", "{1}" and so on; they are escaped here. */
  messageParams?: readonly MarkupValue[];
  tagName?: MarkupTagName;
  className?: string;
  dataTrackingScope?: string;
  /** Whether the text carries the icon that opens its editor. */
  userHasEditPermission?: boolean;
  openModal?: (request: ModalRequest) => void;
}

/** A text of the back end, shown as markup. */
export const Message = memo(function Message({
  code,
  fallBack = "",
  messageParams,
  tagName = "span",
  className,
  dataTrackingScope,
  userHasEditPermission = false,
  openModal,
}: MessageProps) {
  const { locale } = useAppContext();
  const message = locale.getMessage(code, fallBack);
  const text = (
    <Markup
      tagName={tagName}
      className={className}
      data-tracking-scope={dataTrackingScope}
      html={messageParams ? fillMarkup(message, messageParams) : message}
    />
  );
  if (!userHasEditPermission) return text;

  const key = effectiveMessageCode(code);
  async function onEditClick(event: MouseEvent) {
    // The text may stand in a link or on a button.
    event.preventDefault();
    event.stopPropagation();
    const editor = await loadModule(() => import("./MessageEditModal"));
    if (!editor) return;
    openModal?.({ title: messageKeyTitle(key), content: <editor.MessageEditModal code={code} /> });
  }

  return (
    <span className="message--edit">
      {text}
      <Icon type="edit" label={`Message-Key: ${key}`} onClick={onEditClick} />
    </span>
  );
});

/** The text as the shop shows it: with its editor for those who may use it. */
export default function EditableMessage(
  properties: Omit<MessageProps, "userHasEditPermission" | "openModal">,
) {
  const dispatch = useAppDispatch();
  const userHasEditPermission = useAppSelector(getCurrentUserEditPermission);
  const open = useCallback((request: ModalRequest) => dispatch(openModal(request)), [dispatch]);
  return <Message {...properties} userHasEditPermission={userHasEditPermission} openModal={open} />;
}
