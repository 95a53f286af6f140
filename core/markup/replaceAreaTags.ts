import type { Config } from "@core/configuration/configuration";
import { extractLinkInformation } from "./extractLinkInformation";
import { replaceTags } from "./tags";

/** Rewrites the targets of an image map; null for empty markup. */
export function replaceAreaTags(config: Config, markup: string | null | undefined): string | null {
  if (!markup) return null;
  const options = { systemBrowser: true, isArea: true, fileHost: config.get("baseHybrisImageUrl") };
  return replaceTags(markup, "area", (attributes) => extractLinkInformation(attributes, options));
}
