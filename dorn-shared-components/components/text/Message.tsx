import type { ShortUser } from "@core/account/types";
import { loadModule } from "@core/loadModule";
import { messageKeyTitle } from "@core/locale/messageKeyTitle";
import { fillMarkup, type MarkupValue } from "@core/markup/fillMarkup";
import { Markup, type MarkupTagName } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { openModal } from "@shared/actions/modal";
import type { SharedModalRequest } from "@shared/reducers/modal";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { type MouseEvent, memo, useCallback } from "react";
import { useDispatch, useSelector } from "react-redux";

interface MessageProps {
  /** Message code of the text. */
  code: string;
  /** Shown while the code has no text. */
  fallBack?: string;
  /** Fill the places "{0}", "{1}" and so on; they are escaped here, and a place without a value stays. */
  messageParams?: readonly MarkupValue[];
  tagName?: MarkupTagName;
  className?: string;
  trackingScope?: string;
  trackingCode?: string;
  /** Whoever may edit texts gets an icon beside each of them. */
  user?: ShortUser;
  openModal?: (request: SharedModalRequest) => void;
}

/** A text of the back end, shown as markup. */
export const Message = memo(
  ClassNamePrefix(function Message({
    code,
    fallBack = "",
    messageParams = [],
    tagName = "span",
    className,
    trackingScope,
    trackingCode,
    user,
    openModal,
  }: MessageProps) {
    const { locale } = useAppContext();
    const text = (
      <Markup
        tagName={tagName}
        className={className}
        data-tracking-scope={trackingScope}
        data-tracking-code={trackingCode}
        html={fillMarkup(locale.getMessage(code, fallBack), messageParams, (placeholder) => placeholder)}
      />
    );
    if (!user?.inlineEditEnabled) return text;

    async function onEditClick(event: MouseEvent) {
      // The text may stand in a link or on a button.
      event.preventDefault();
      event.stopPropagation();
      const editor = await loadModule(() => import("./MessageEditModal"));
      if (!editor) return;
      openModal?.({ title: messageKeyTitle(code), content: <editor.MessageEditModal code={code} /> });
    }

    return (
      <span className="message-edit">
        {text}
        <span className="icon -edit" {...pressable(onEditClick, `Message-Key: ${code}`)} />
      </span>
    );
  }),
);

/** The text as the package shows it: with its editor for those who may use it. */
export default function EditableMessage(properties: Omit<MessageProps, "user" | "openModal">) {
  const dispatch = useDispatch<SharedDispatch>();
  const user = useSelector(({ sharedAccount }: SharedState) => sharedAccount.currentUserData);
  const open = useCallback((request: SharedModalRequest) => dispatch(openModal(request)), [dispatch]);
  return <Message {...properties} user={user} openModal={open} />;
}
