import type { EnhancedHistory } from "./types";

/** Goes back one page; where a step back would leave the shop, the target takes the page's place. */
export function redirectBack(history: EnhancedHistory, target?: string) {
  if (target !== undefined && !history.hasEarlierPage()) history.replace(target);
  else history.back();
}
