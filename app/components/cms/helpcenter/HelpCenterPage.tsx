import { Error404 } from "@app/components/error/Error404";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import type { RouteProperties } from "@core/router/RouterContext";
import { CmsPageComponent } from "../CmsPageComponent";
import { useCmsPage } from "../screens/useCmsPage";

/** Answers questions of customers; opened from lists of questions. */
export function HelpCenterPage({ match }: Pick<RouteProperties, "match">) {
  const { cmsPage, loading, failed } = useCmsPage(match.params.code ?? "", { alwaysRequests: true });
  const { title, code } = cmsPage ?? {};
  const trackedTitle = title || "HelpCenter Page No Title";
  usePageView(!loading && !failed, { title: trackedTitle, level0: trackedTitle });

  if (failed) return <Error404 />;
  return (
    <TitleBarContainer loading={loading} metaData={{ title, bodyScope: "HelpCenter", bodyCode: code }}>
      <div className="cmspage helpcenterpage">
        <CmsPageComponent cmsPage={cmsPage} />
        <Footer />
      </div>
    </TitleBarContainer>
  );
}
