import { redirectBack } from "@app/utils/historyutils";
import type { EnhancedHistory } from "@core/history/types";

/** Back to the list that opened the form: the account's, or the checkout's. */
export function returnToAddresses(history: EnhancedHistory) {
  redirectBack(history, history.location.pathname.replace(/\/(add|edit\/[^/]*)\/?$/, ""));
}
