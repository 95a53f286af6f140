import { loadInBackground } from "@core/loadModule";
import type { Notice } from "@core/requests/createRequests";
import type { SharedThunk } from "@shared/reducers/reducers";
import { createElement } from "react";
import { openModal } from "./modal";

/** Tells something that the customer did not ask for on this page. */
export function openNotice({ title, text }: Notice): SharedThunk<Promise<void>> {
  return async (dispatch) => {
    const message = await loadInBackground(() => import("@shared/components/text/Message"));
    if (!message) return;
    const block = (code: string, className: string) =>
      createElement(message.default, { code, className, tagName: "div" });
    dispatch(
      openModal({
        title: block(title, "headline -h2 _ta-center"),
        content: block(text, "_ta-center"),
      }),
    );
  };
}
