import { openModal } from "@app/actions/modal";
import type { ModalRequest } from "@app/reducer/modal";
import type { RootState } from "@app/reducer/reducers";
import { getCurrentUserEditPermission } from "@app/selectors/account";
import { effectiveMessageCode } from "@core/locale/getMessage";
import { messageKeyTitle } from "@core/locale/messageKeyTitle";
import { useAppContext } from "@core/react/AppContext";
import { type ElementType, type MouseEvent, memo } from "react";
import { connect } from "react-redux";
import { Icon } from "./Icon";

interface MessageProps {
  /** Message code of the text. */
  code: string;
  /** Shown while the code has no text. */
  fallBack?: string;
  tagName?: keyof HTMLElementTagNameMap;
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
  tagName = "span",
  className,
  dataTrackingScope,
  userHasEditPermission = false,
  openModal,
}: MessageProps) {
  const { locale } = useAppContext();
  const Text: ElementType = tagName;
  const text = (
    <Text
      className={className}
      data-tracking-scope={dataTrackingScope}
      dangerouslySetInnerHTML={{ __html: locale.getMessage(code, fallBack) }}
    />
  );
  if (!userHasEditPermission) return text;

  const key = effectiveMessageCode(code);
  async function onEditClick(event: MouseEvent) {
    // The text may stand in a link or on a button.
    event.preventDefault();
    event.stopPropagation();
    const { MessageEditModal } = await import("./MessageEditModal");
    openModal?.({ title: messageKeyTitle(key), content: <MessageEditModal code={code} /> });
  }

  return (
    <span className="message--edit">
      {text}
      <Icon type="edit" label={`Message-Key: ${key}`} onClick={onEditClick} />
    </span>
  );
});

const mapStateToProps = (state: RootState) => ({
  userHasEditPermission: getCurrentUserEditPermission(state),
});

export default connect(mapStateToProps, { openModal })(Message);
