import { Error404 } from "@app/components/error/Error404";
import { oldSearchParam, withFunctionalAdjustPath } from "@app/routing/AdjustPathRoute";
import type { RouteConfig, Screen, ScreenProps } from "@app/routing/RouteConfig";
import { renderRoutes } from "@app/routing/renderRoutes";
import { Redirect } from "@core/router/Redirect";
import { FacetOverview } from "./FacetOverview";
import { MultiFacet, SingleFacet } from "./FacetSelection";
import { pathOf } from "./filterAddress";
import { SelectFacet } from "./SelectFacet";
import { Sorting } from "./Sorting";
import { usePendingListing } from "./usePendingListing";

/** Below "/s" for categories and searches, below "/hs" for the bargains. */
const BASE = "/:listing(s|hs)/facets";

const routes: RouteConfig[] = [
  ...choiceRoutes("multifacet/:facetId", MultiFacet),
  ...choiceRoutes("singlefacet/:facetId", SingleFacet),
  ...choiceRoutes("selectfacet/:facetId", SelectFacet),
  ...choiceRoutes("sorting/:sortingId", Sorting),
  ...withListing(BASE, { component: FacetOverview }),
  { component: Error404 },
];

/** The filter screens. */
function FacetsRoutes({ location }: ScreenProps) {
  return renderRoutes(routes, null, { location });
}

function choiceRoutes(path: string, component: Screen): RouteConfig[] {
  return withListing(`${BASE}/${path}`, {
    render: (route) => <FacetsRoute {...route} component={component} />,
  });
}

/** A screen's path, and the same followed by the listing that it filters. */
function withListing(path: string, screen: RouteConfig): RouteConfig[] {
  return [
    { ...screen, path: `${path}/:category/*` },
    { ...screen, path: `${path}/:category?`, exact: true },
  ];
}

/** Only the overview loads the filters, so whoever comes without them starts there. */
function FacetsRoute({ component: Choice, ...route }: ScreenProps & { component: Screen }) {
  const { facets, address } = usePendingListing();
  if (facets.length > 0) return <Choice {...route} />;
  return <Redirect to={pathOf(address.base, address.segment) + route.location.search} />;
}

export default withFunctionalAdjustPath({ component: FacetsRoutes, replaceQueryParams: [oldSearchParam] });
