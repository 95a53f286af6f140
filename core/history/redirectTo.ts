import type { History } from "history";

/** Opens a path of the shop, written with or without "/", "#" or "#!" in front. */
export function redirectTo(history: Pick<History, "push">, path: string) {
  history.push(shopPath(path));
}

/** Never more than one "/" in front: "//name" would be another host, also with tabs and line breaks, which browsers skip. */
export const shopPath = (path: string) => path.replace(/[\t\n\r]/g, "").replace(/^\/?#?!?[\\/]*/, "/");
