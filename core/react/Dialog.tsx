import clsx from "clsx";
import {
  type ReactNode,
  type SyntheticEvent,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { createPortal } from "react-dom";
import { useAppContext } from "./AppContext";
import { useLatest } from "./useLatest";

export interface DialogProps {
  title?: ReactNode;
  children?: ReactNode;
  /** Classes of the dialog itself, and of the layer around it that fills the screen. */
  className?: string;
  wrapClassName?: string;
  /** Stands in front of the class names of the dialog's parts. */
  prefix?: string;
  /** Gives the element of the page that holds the dialog. */
  getContainer: () => HTMLElement;
  /** Whether there is a close mark, and whether a press beside the dialog closes it; Escape always does. */
  closable?: boolean;
  maskClosable?: boolean;
  dataTracking?: { scope?: string; code?: string } | null;
  /** The customer wants the dialog closed: its owner then no longer draws it. */
  onClose: () => void;
  /** Fades the dialog out before its owner takes it away, which `onLeft` asks for. */
  isLeaving?: boolean;
  onLeft?: () => void;
}

/**
 * The one widget under all dialogs, open for as long as it is drawn. The browser keeps the focus in it, blocks
 * the page behind it and gives the focus back afterwards.
 */
export function Dialog({
  title,
  children,
  className,
  wrapClassName,
  prefix = "dialog",
  getContainer,
  closable = true,
  maskClosable = true,
  dataTracking,
  onClose,
  isLeaving = false,
  onLeft,
}: DialogProps) {
  const { locale } = useAppContext();
  const wrap = useRef<HTMLDialogElement>(null);
  const panel = useRef<HTMLDivElement>(null);
  const latestOnClose = useLatest(onClose);
  const latestOnLeft = useLatest(onLeft);
  const id = useId();
  // What measures itself when it is mounted needs an open dialog around it.
  const [isOpen, setOpen] = useState(false);

  useLayoutEffect(() => {
    const element = wrap.current;
    // Some browsers close a dialog without asking when Escape is pressed again.
    const closedByBrowser = () => latestOnClose.current();
    element?.addEventListener("close", closedByBrowser);
    element?.showModal();
    panel.current?.focus();
    setOpen(true);
    return () => {
      element?.removeEventListener("close", closedByBrowser);
      element?.close();
    };
  }, [latestOnClose]);

  useEffect(() => {
    if (!isLeaving) return;
    let isAwaited = true;
    const transitions = wrap.current?.getAnimations() ?? [];
    Promise.allSettled(transitions.map(({ finished }) => finished)).then(() => {
      if (isAwaited) latestOnLeft.current?.();
    });
    return () => {
      isAwaited = false;
    };
  }, [isLeaving, latestOnLeft]);

  function onCancel(event: SyntheticEvent) {
    // A file field in the dialog reports a cancelled choice by the same name.
    if (event.target !== event.currentTarget) return;
    event.preventDefault();
    onClose();
  }

  return createPortal(
    <dialog
      ref={wrap}
      className={clsx(`${prefix}-wrap`, wrapClassName, isLeaving && `${prefix}-transition-leave`)}
      aria-labelledby={title ? `${id}title` : `${id}body`}
      onCancel={onCancel}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: only a short cut; Escape and the close mark do the same. */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: as above. */}
      <div className={`${prefix}-mask`} onClick={maskClosable ? onClose : undefined} />
      <div ref={panel} className={clsx(prefix, className)} tabIndex={-1}>
        <div
          className={`${prefix}-content`}
          data-tracking-scope={dataTracking?.scope || undefined}
          data-tracking-code={dataTracking?.code || undefined}
        >
          {closable && (
            <button
              type="button"
              className={`${prefix}-close`}
              aria-label={locale.getMessage("product.detail.zoom.close", "×")}
              data-tracking-scope="closeModal"
              onClick={onClose}
            >
              <span className={`${prefix}-close-x`} data-tracking-scope="closeModal" />
            </button>
          )}
          {title && (
            <div className={`${prefix}-header`}>
              <div id={`${id}title`} className={`${prefix}-title`}>
                {title}
              </div>
            </div>
          )}
          <div id={`${id}body`} className={`${prefix}-body`}>
            {isOpen && children}
          </div>
        </div>
      </div>
    </dialog>,
    getContainer(),
  );
}

/** The page's element for a family of dialogs, made when the first of them opens. */
export function dialogContainer(id: string): HTMLElement {
  const existing = document.getElementById(id);
  if (existing) return existing;
  const container = document.createElement("div");
  container.id = id;
  container.dataset.trackingScope = "Modal";
  document.body.append(container);
  return container;
}
