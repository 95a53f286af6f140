import type { Config } from "@core/configuration/configuration";
import { replaceATags } from "./replaceATags";

/**
 * Rewrites the links of markup that is drawn inside a link. A page can't hold one `a` in another, so they become
 * elements that are pressed like links; the link around them then stays where it is.
 */
export function replaceNestedATags(config: Config, markup?: string): string | null {
  return replaceATags(config, markup)?.replace(/<(\/?)a(?=[\s>])/gi, "<$1span") ?? null;
}
