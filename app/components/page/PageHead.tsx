import { getMeta, safeMerge } from "@app/utils/seoutils";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import type { SeoRecord } from "@core/seo/types";
import { useEffect, useState } from "react";

let isFirstPage = true;

/** What a screen tells search engines about itself; without a record it is kept out of them. */
export function PageHead({ metaData }: { metaData?: SeoRecord }) {
  const { config, locale } = useAppContext();
  // The head makes React draw twice before anything is seen, so the browser's first page is shown without it.
  const [isDue, setDue] = useState(() => {
    const { isSSR, isSSRClient, isNative } = environment();
    return isSSR || isSSRClient || isNative || !isFirstPage;
  });
  useEffect(() => {
    isFirstPage = false;
    setDue(true);
  }, []);
  return isDue && getMeta(config, locale, safeMerge({ noIndex: true, noFollow: true }, metaData));
}
