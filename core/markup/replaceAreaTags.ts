import type { Config } from "@core/configuration/configuration";
import { extractLinkInformation } from "./extractLinkInformation";
import { replaceTags } from "./tags";

/** Rewrites the targets of an image map; null for empty markup. */
export function replaceAreaTags(_config: Config, markup: string | null | undefined): string | null {
  if (!markup) return null;
  return replaceTags(markup, "area", (attributes) =>
    extractLinkInformation(attributes, { systemBrowser: true, isArea: true }),
  );
}
