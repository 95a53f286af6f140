import { environment } from "@core/environment";
import { redirectTo as pushPath, shopPath } from "@core/history/redirectTo";
import type { History } from "history";

/** Opens a path of the shop. The desktop shop has other pages than ours, so there the browser loads it. */
export function redirectTo(history: Pick<History, "push">, path: string, forceHistory = false) {
  if (environment().isMobile || forceHistory) pushPath(history, path);
  else window.location.assign(shopPath(path));
}
