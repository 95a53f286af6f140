import { openModal } from "@app/actions/modal";
import { updateTrackingData } from "@app/actions/tracking";
import type { AppThunk } from "@app/reducer/reducers";
import { Markup } from "@core/markup/Markup";
import { createElement } from "react";

/** Opens the error dialog; the text is markup. */
export function showErrorMessage(title: string | null = null, markup: string): AppThunk {
  return (dispatch) => {
    dispatch(updateTrackingData({ title: "error", level0: "modal" }, { message: markup, source: "modal" }));
    const content = createElement(ErrorText, { html: markup });
    dispatch(openModal({ title, content }));
  };
}

/** The dialog hands its handlers to its body, and `Markup` would pass them on to its tag. */
const ErrorText = ({ html }: { html: string }) => createElement(Markup, { html });
