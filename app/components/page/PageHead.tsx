import { getMeta, safeMerge } from "@app/utils/seoutils";
import { useAppContext } from "@core/react/AppContext";
import type { SeoRecord } from "@core/seo/types";

/** What a screen tells search engines about itself; without a record it is kept out of them. */
export function PageHead({ metaData }: { metaData?: SeoRecord }) {
  const { config, locale } = useAppContext();
  return getMeta(config, locale, safeMerge({ noIndex: true, noFollow: true }, metaData));
}
