import { showErrorMessage } from "@app/actions/errorActions";
import { environment } from "@core/environment";
import type { Locale } from "@core/locale/locale";
import { sanitizeMessage } from "@core/markup/sanitizeMessage";
import { afterOpenDialog } from "@core/store/afterOpenDialog";
import { valueAt } from "@core/values/valueAt";

/**
 * Tells the customer in the error dialog what went wrong: a text, a list of texts, or the failure of a
 * request. What says nothing readable is told with the default text.
 */
export function showError(titleCode?: string | null, message?: unknown) {
  if (environment().isSSR) throw new Error();
  const store = globalThis.reduxStore;
  if (!store) return;

  const { title, markup } = wordsOf(store.getState().locale, titleCode, message);
  store.dispatch(showErrorMessage(title, markup));
}

/**
 * The same for what the customer no longer waits for: it follows the dialog that is open, and never takes its place.
 * Of several that say the same, one is enough.
 */
export function showErrorInTurn(titleCode?: string | null, message?: unknown) {
  const store = globalThis.reduxStore;
  if (!store?.getState().modal.open) return showError(titleCode, message);

  const { modal, locale } = store.getState();
  const { title, markup } = wordsOf(locale, titleCode, message);
  if (modal.title === title && valueAt(modal.content, "props.html") === markup) return;
  afterOpenDialog("modal", () => showErrorInTurn(titleCode, message));
}

function wordsOf(locale: Locale, titleCode?: string | null, message?: unknown) {
  const markup = textsOf(message).map(sanitizeMessage).join("<br/>");
  return {
    title: titleCode ? locale.getMessage(titleCode) : null,
    markup: markup || locale.getMessage("error.message.default"),
  };
}

/** The messages of a failure as one line, for screens that build their own text. */
export function convertServerErrorsToMessage(failure: unknown, fallback: string): string {
  return _getServerErrorMessages(failure)?.map(messageOf).join(" ") ?? fallback;
}

export function _getServerErrorMessages(failure: unknown): unknown[] | null {
  const lists: unknown[] = [valueAt(failure, "errors"), valueAt(failure, "details.errors")];
  return lists.filter(Array.isArray).find((list) => list.length > 0) ?? null;
}

function textsOf(message: unknown): string[] {
  if (typeof message === "string") return [message].filter(Boolean);
  if (Array.isArray(message)) return message.map(String);
  const errors = valueAt(message, "errors");
  return Array.isArray(errors) ? errors.map(messageOf).filter(Boolean) : [];
}

function messageOf(error: unknown): string {
  return String(valueAt(error, "message") ?? "");
}
