/*
 * Loads the page whose code stands in the route and shows it with a title bar and a footer, or an
 * error in place of both. The loaded title also goes into the page view, which is held back while
 * loading and after a failure.
 */
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import type { RouteProperties } from "@core/router/RouterContext";
import { CmsPageComponent } from "../CmsPageComponent";
import { useCmsPage } from "../screens/useCmsPage";

/** Answers questions of customers; opened from lists of questions. */
export function HelpCenterPage({ match }: Pick<RouteProperties, "match">) {
  const { cmsPage, loading, failure } = useCmsPage(match.params.code ?? "", { alwaysRequests: true });
  const { title, code } = cmsPage ?? {};
  // An empty title is replaced for tracking too, while the title bar below gets the title as it
  // is.
  const trackedTitle = title || "HelpCenter Page No Title";
  usePageView(!loading && !failure, { title: trackedTitle, level0: trackedTitle });

  if (failure) return handlePossibleError(failure);
  return (
    <TitleBarContainer loading={loading} metaData={{ title, bodyScope: "HelpCenter", bodyCode: code }}>
      <div className="cmspage helpcenterpage">
        <CmsPageComponent cmsPage={cmsPage} />
        <Footer />
      </div>
    </TitleBarContainer>
  );
}
