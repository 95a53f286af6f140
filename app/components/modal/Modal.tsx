import Message from "@app/components/common/Message";
import { type PushNotification, PushNotificationModal } from "@app/components/push/PushNotificationModal";
import type { ModalRequest } from "@app/reducer/modal";
import type { CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { Dialog } from "@core/react/Dialog";
import clsx from "clsx";
import { cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode } from "react";
import { getContainer } from "./getContainer";
import { ProductModal } from "./ProductModal";

export interface ModalProps extends Omit<ModalRequest, "callback"> {
  actionCallback?: ModalRequest["callback"];
  onClose: () => void;
  /** Follows the buttons once a product lies in the cart. */
  cmsPage?: CmsPageData | null;
}

/** The app's dialog: what became of a product, the question before one is removed, or any other hint. */
export function Modal(props: ModalProps) {
  const { content, notificationType } = props;
  // A hint may have kept the type of the dialog that it replaced.
  const isAboutProduct = Boolean(notificationType) && !isHint(content);
  return isAboutProduct ? <ProductModal {...props} /> : <HintModal {...props} />;
}

function HintModal(props: ModalProps) {
  const { closable, maskClosable, dataTracking, classNames, onClose } = props;
  const { config } = useAppContext();
  return (
    <Dialog
      title={hintTitle(props, config)}
      className={clsx(classNames, "modal__inner hint")}
      wrapClassName="center"
      getContainer={getContainer}
      closable={Boolean(closable)}
      maskClosable={Boolean(maskClosable)}
      dataTracking={dataTracking}
      onClose={onClose}
    >
      <HintBody {...props} />
    </Dialog>
  );
}

function hintTitle({ title, content }: ModalProps, { isVok }: Config): ReactNode {
  if (isVok && !title && !isPushNotification(content)) return <Message code="notification.hint.title" />;
  return typeof title === "string" && title ? <Markup tagName="span" html={title} /> : title;
}

function HintBody({ content, actionCallback, onClose }: ModalProps) {
  const { history } = useAppContext();
  if (isPushNotification(content)) {
    return <PushNotificationModal notification={content} actionCallback={actionCallback} history={history} />;
  }
  if (!isValidElement(content)) return typeof content === "string" ? content : null;
  return isComponent(content) ? cloneElement(content, { onClose, actionCallback }) : content;
}

type ModalContent = ModalRequest["content"];

/** A body to show as it is; anything else is a product. */
function isHint(content: ModalContent): boolean {
  return isValidElement(content) || typeof content === "string" || isPushNotification(content);
}

function isPushNotification(content: ModalContent): content is PushNotification {
  return (
    typeof content === "object" && content !== null && ("notificationId" in content || "message" in content)
  );
}

/** Plain tags know no handlers of the dialog. */
function isComponent(element: ReactElement): element is ReactElement<Partial<ModalProps>> {
  return typeof element.type !== "string" && element.type !== Fragment;
}
