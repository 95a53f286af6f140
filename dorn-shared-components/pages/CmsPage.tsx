/*
 * Loads the content page that the route's `code` names and draws its top-level components in their
 * order. The code is also the key of the load, and a failure puts a general message on the page.
 */
import { topLevelComponents } from "@core/cms/topLevelComponents";
import { Head } from "@core/react/Head";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { fetchCmsPage } from "@shared/actions/cms";
import { getCmsComponent } from "@shared/components/cms/getCmsComponent";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import "./CmsPage.css";

/** A content page of which the package draws the types that it knows. Search engines leave it out. */
export const CmsPage = ClassNamePrefix(function CmsPage({ match }: Pick<RouteProperties, "match">) {
  const { code = "" } = match.params;
  const { state, answer: page, failure } = useLoad(fetchCmsPage(code), code);

  const cmsPageLoading = state === "loading";
  // The empty object stands in until a page has been loaded, so the list below needs no check of
  // its own.
  const components = topLevelComponents(page ?? {});
  return (
    <div className="cms-page">
      <Head
        title={page?.title}
        robots="noindex, nofollow"
        bodyAttributes={{ "data-tracking-scope": "CmsPage", "data-tracking-code": code }}
      />
      <LoadingIndicator loading={cmsPageLoading} type="fill" />
      {failure && <Message code="error.message.default" tagName="p" />}
      {components.map((component, position) => {
        // A component without a renderer is skipped, but the keys still count it: if the second of
        // three has none, the others keep the keys 0 and 2.
        const Renderer = getCmsComponent(component);
        // biome-ignore lint/suspicious/noArrayIndexKey: a component is its place in the page
        return Renderer && <Renderer key={position} data={component} />;
      })}
    </div>
  );
});
