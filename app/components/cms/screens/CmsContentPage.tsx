/*
 * Shows the content page whose code stands in the configuration, with a headline, the page's
 * components and a footer. `useCmsPage` supplies the page with its loading state and failure, and
 * a failure replaces the whole screen. `fetchData` loads the same page through the store without
 * drawing anything.
 */
import { getCmsPage } from "@app/actions/cms";
import { Headline } from "@app/components/common/Headline";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import type { ShopStore } from "@app/store/configureStore";
import { safeMerge } from "@app/utils/seoutils";
import { useAppContext } from "@core/react/AppContext";
import { CmsPageComponent } from "../CmsPageComponent";
import { useCmsPage } from "./useCmsPage";

export const CONFIG_CONTENT_PAGE_CODE = "cms.contentpage";

const FALLBACK_TITLE = "CMS Content Page No Title";

/** The overview of the shop's content. */
export default function CmsContentPage() {
  const { config } = useAppContext();
  const code = config.get(CONFIG_CONTENT_PAGE_CODE) ?? "";
  const { cmsPage, loading, failure } = useCmsPage(code, { alwaysRequests: true });
  // An empty title counts as missing too, so the headline and the page view have a text in any
  // case.
  const title = cmsPage?.title || FALLBACK_TITLE;
  // Stands before the early return, since hooks must run in the same order at each drawing.
  usePageView(!loading && !failure, { title, level0: title });

  if (failure) return handlePossibleError(failure);
  const desktopShop = config.get("desktopBaseUrl");
  const desktopUrl = desktopShop ? `${desktopShop}/content` : undefined;
  const metaData = safeMerge(cmsPage?.restSeoDTO ?? {}, {
    canonical: desktopUrl,
    bodyScope: "CmsContentPage",
  });
  return (
    <TitleBarContainer loading={loading} metaData={metaData}>
      <div className="cmspage cmscontentpage">
        <Headline type="h2" text={title} />
        <CmsPageComponent cmsPage={cmsPage} />
        <Footer desktopUrl={desktopUrl} />
      </div>
    </TitleBarContainer>
  );
}

// Must use the same code as the component, or the screen would not find what was loaded here.
CmsContentPage.fetchData = (store: ShopStore) =>
  store.dispatch(getCmsPage(store.getState().config.get(CONFIG_CONTENT_PAGE_CODE) ?? ""));
