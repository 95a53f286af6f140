import type { RootState } from "@app/reducer/reducers";
import type { CmsPageData } from "@core/cms/types";

/** A content page from the page cache. */
export function cmsPageSelector({ cms }: RootState, code: string): CmsPageData | undefined {
  return cms.cmsPages.find(({ id }) => id === code)?.data;
}
