import { redirectBack } from "@core/history/redirectBack";
import { redirectTo } from "@core/history/redirectTo";
import type { EnhancedHistory } from "@core/history/types";
import { isError500Page } from "./urlutils";

export { redirectBack, redirectTo };

/** Opens a path in place of the page that is left, as if that had never been opened. */
export function redirectWithBack(history: EnhancedHistory, path: string) {
  if (!history.hasEarlierPage()) {
    history.replace(path);
    return;
  }
  history.setSkipNextRender(true);
  history.redirectOnBack(path);
  history.back();
}

/** Changes the address of the current page; with `skipRender` the drawn screen stays as it is. */
export function replaceUrl(history: EnhancedHistory, path: string, skipRender = false) {
  if (isError500Page()) return;
  if (skipRender) history.setSkipNextRender(true);
  history.replace(path);
}
