import type { History } from "history";

/** Opens a path of the shop, written with or without "/", "#" or "#!" in front. */
export function redirectTo(history: Pick<History, "push">, path: string) {
  history.push(shopPath(path));
}

/** Never more than one "/" in front: "//name" would be another host. */
export const shopPath = (path: string) => path.replace(/^\/?#?!?[\\/]*/, "/");
