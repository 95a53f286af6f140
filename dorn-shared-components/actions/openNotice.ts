import { loadInBackground } from "@core/loadModule";
import type { MarkupValue } from "@core/markup/fillMarkup";
import type { Notice } from "@core/requests/createWrites";
import type { SharedThunk } from "@shared/reducers/reducers";
import { createElement } from "react";
import { openModal } from "./modal";

/**
 * Tells something that the customer did not ask for on this page, once they have closed the dialog that is open. The
 * values fill the title.
 */
export function openNotice({ title, text }: Notice, values?: MarkupValue[]): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const message = await loadInBackground(() => import("@shared/components/text/Message"));
    if (!message) return;
    const block = (code: string, className: string, messageParams?: MarkupValue[]) =>
      createElement(message.default, { code, className, messageParams, tagName: "div" });
    const notice = openModal({
      title: block(title, "headline -h2 _ta-center", values),
      content: block(text, "_ta-center"),
    });

    const { sharedModal } = getState();
    if (!sharedModal.open) return void dispatch(notice);
    function callback() {
      sharedModal.callback?.();
      // Until then the closed dialog is still being cleared away.
      queueMicrotask(() => dispatch(notice));
    }
    dispatch(openModal({ ...sharedModal, callback }));
  };
}
