import { showErrorMessage } from "@app/actions/errorActions";
import { environment } from "@core/environment";
import { sanitizeMessage } from "@core/markup/sanitizeMessage";
import { valueAt } from "@core/values/valueAt";

/**
 * Tells the customer in the error dialog what went wrong, or in the same form what went well: a text, a list of
 * texts, or the failure of a request. What says nothing readable is told with the default text.
 */
export function showError(titleCode?: string | null, message?: unknown) {
  if (environment().isSSR) throw new Error();
  const store = globalThis.reduxStore;
  if (!store) return;

  const { locale } = store.getState();
  const title = titleCode ? locale.getMessage(titleCode) : null;
  const markup = textsOf(message).map(sanitizeMessage).join("<br/>");
  store.dispatch(showErrorMessage(title, markup || locale.getMessage("error.message.default")));
}

/** The same for what the customer no longer waits for: it follows the dialog that is open, and never takes its place. */
export function showErrorInTurn(titleCode?: string | null, message?: unknown) {
  const store = globalThis.reduxStore;
  if (!store?.getState().modal.open) return showError(titleCode, message);
  const stopWaiting = store.subscribe(() => {
    if (store.getState().modal.open) return;
    stopWaiting();
    // Whoever has closed the dialog may open the next one at once.
    queueMicrotask(() => showErrorInTurn(titleCode, message));
  });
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
