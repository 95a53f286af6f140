import { getCmsPage, refreshProductCells } from "@app/actions/cms";
import { cmsPageSelector } from "@app/selectors/cms";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { CmsPageData } from "@core/cms/types";
import { isDrawnByServer } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useLastValue } from "@core/react/useLastValue";
import { useWhenShown } from "@core/react/useWhenShown";
import type { Failure } from "@core/requests/outcome";
import { useLoad } from "@core/requests/useLoad";
import { useState } from "react";

interface ShownPage {
  cmsPage?: CmsPageData;
  loading: boolean;
  /** Why there is no page, or nothing on it. */
  failure?: Failure;
}

const NO_CONTENT: Failure = { errors: [{ message: "The page has no content." }] };

/**
 * The content page of a screen. It comes from the page cache, or is requested when the screen is first shown; what
 * other requests do meanwhile does not touch it. What the server has drawn is taken over as it is.
 */
export function useCmsPage(code: string, { alwaysRequests = false } = {}): ShownPage {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  // Another page's failure empties the cache.
  const cachedPage = useLastValue(useAppSelector((state) => cmsPageSelector(state, code)));
  const error = useAppSelector(({ cms }) => cms.error);

  const [first] = useState(() => {
    const isServed = isDrawnByServer();
    return {
      cachedPage,
      needsRequest: !cachedPage?.contentSlots || (alwaysRequests && !isServed),
      // The server's error page stays until the browser has more luck. Any other error is an old one.
      failure: (isServed && error) || undefined,
    };
  });

  const outcome = useLoad(first.needsRequest && getCmsPage(code));
  useWhenShown(() => {
    if (first.needsRequest) return;
    // A request would have registered the address itself.
    globalThis.vokCore.Cache?.addSiteCacheUrl(`/m/mobile/${config.get("countryCode")}/v1/cms/page/${code}`);
    if (first.cachedPage) dispatch(refreshProductCells(code, first.cachedPage));
  });

  // The page is there before its products are.
  const isWaiting = outcome.state === "loading" && cachedPage === first.cachedPage;
  const cmsPage = cachedPage ?? outcome.answer;
  const failure = cmsPage?.contentSlots
    ? undefined
    : (outcome.failure ?? first.failure ?? (cmsPage && NO_CONTENT));
  return { cmsPage, failure, loading: isWaiting && !failure };
}
