import { setStickyFooter } from "@app/actions/stickyfooter";
import { useAppDispatch } from "@app/store/hooks";
import type { CmsPageData } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { useEffect } from "react";
import { findStickyFooter } from "../layoutPage";

/** In the phone app the start page's menu bar stays at the bottom of the screen, as long as the page is shown. */
export function useStickyFooter(cmsPage?: CmsPageData) {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  useEffect(() => {
    const footer = cmsPage && findStickyFooter(config, cmsPage);
    if (footer) {
      const content = <footer.Renderer component={footer.component} history={history} />;
      dispatch(setStickyFooter({ hidden: false, content }));
    }
    return () => {
      dispatch(setStickyFooter({ hidden: true }));
    };
  }, [cmsPage, config, history, dispatch]);
}
