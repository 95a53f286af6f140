import type { Config } from "@core/configuration/configuration";
import { extractLinkInformation, type LinkOptions } from "./extractLinkInformation";
import { replaceTags, stripHtmlComments } from "./tags";

/** Rewrites the links of sanitised markup, so that they work inside the shop; null for empty markup. */
export function replaceATags(
  _config: Config,
  markup: string | null | undefined,
  { systemBrowser }: Pick<LinkOptions, "systemBrowser"> = {},
): string | null {
  if (!markup) return null;
  return replaceTags(stripHtmlComments(markup), "a", (attributes) =>
    extractLinkInformation(attributes, { systemBrowser }),
  );
}
