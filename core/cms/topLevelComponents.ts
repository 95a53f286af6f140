import type { CmsComponent, CmsPageData } from "./types";

/** The slots' own components, without those inside containers. */
export function topLevelComponents({ contentSlots }: Pick<CmsPageData, "contentSlots">): CmsComponent[] {
  return contentSlots?.flatMap(({ components }) => components ?? []) ?? [];
}
