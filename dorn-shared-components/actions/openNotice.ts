import { loadInBackground } from "@core/loadModule";
import type { MarkupValue } from "@core/markup/fillMarkup";
import type { Notice } from "@core/requests/createWrites";
import { afterOpenDialog } from "@core/store/afterOpenDialog";
import type { SharedThunk } from "@shared/reducers/reducers";
import { createElement } from "react";
import { openModal } from "./modal";

/**
 * Tells something that the customer did not ask for on this page, once they have closed the dialog that is open. The
 * values fill the title.
 */
export function openNotice(notice: Notice, values?: MarkupValue[]): SharedThunk<Promise<void>> {
  const { title, text } = notice;
  return async (dispatch, getState) => {
    const message = await loadInBackground(() => import("@shared/components/text/Message"));
    if (!message) return;
    const block = (code: string, className: string, messageParams?: MarkupValue[]) =>
      createElement(message.default, { code, className, messageParams, tagName: "div" });

    if (getState().sharedModal.open) {
      return afterOpenDialog("sharedModal", () => dispatch(openNotice(notice, values)));
    }
    dispatch(
      openModal({
        title: block(title, "headline -h2 _ta-center", values),
        content: block(text, "_ta-center"),
      }),
    );
  };
}
