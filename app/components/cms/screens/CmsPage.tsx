/*
 * Shows the content page named by the `code` parameter of the route, under its own title and with
 * its own metadata. `useCmsPage` supplies the page, and a failure replaces the whole screen.
 * `fetchData` dispatches the loading of the same code for a matched route, without drawing.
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
import type { RouteMatch } from "@core/router/matchPath";
import type { RouteProperties } from "@core/router/RouterContext";
import { CmsPageComponent } from "../CmsPageComponent";
import { useCmsPage } from "./useCmsPage";

interface CmsPageProps extends Pick<RouteProperties, "match"> {
  /**
   * False drops only the headline; the title is still reported with the page view.
   */
  showTitle?: boolean;
}

/** The content page whose code is in the address. */
export function CmsPage({ match, showTitle = true }: CmsPageProps) {
  const { config } = useAppContext();
  const { cmsPage, loading, failure } = useCmsPage(match.params.code ?? "");
  const { title = "", code, restSeoDTO } = cmsPage ?? {};
  // Reports only once loading is over without a failure, and runs before the early return to keep
  // the order of hooks.
  usePageView(!loading && !failure, { title, level0: title });

  if (failure) return handlePossibleError(failure);
  // Until the page is there, its canonical address and code are `undefined`.
  const metaData = safeMerge(restSeoDTO ?? {}, {
    canonical: restSeoDTO?.url,
    bodyScope: "CmsPage",
    bodyCode: code,
  });
  return (
    <TitleBarContainer loading={loading} metaData={metaData}>
      <div className="cmspage">
        {showTitle && title && (
          <Headline type={config.isSndr ? "h1" : "h2"} text={title} borderBottom={!config.isSndr} />
        )}
        <CmsPageComponent cmsPage={cmsPage} />
        {!loading && <Footer />}
      </div>
    </TitleBarContainer>
  );
}

CmsPage.fetchData = (store: ShopStore, match: RouteMatch) =>
  store.dispatch(getCmsPage(match.params.code ?? ""));
