import type { Config } from "@core/configuration/configuration";
import { extractLinkInformation, type LinkOptions } from "./extractLinkInformation";
import { replaceTags, stripHtmlComments } from "./tags";

export type RewriteOptions = Omit<LinkOptions, "isArea">;

/** Rewrites the links of markup, so that they work inside the shop; null for empty markup. */
export function replaceATags(
  config: Config,
  markup: string | null | undefined,
  options?: RewriteOptions,
): string | null {
  return markup ? rewriteLinks(markup, { fileHost: config.get("baseHybrisImageUrl"), ...options }) : null;
}

export function rewriteLinks(markup: string, options?: RewriteOptions): string {
  return replaceTags(stripHtmlComments(markup), "a", (attributes) =>
    extractLinkInformation(attributes, options),
  );
}
