import { getNavigation } from "@app/actions/navigation";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { Error404 } from "@app/components/error/Error404";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { getCategoryUrlFromCategoriesMapping } from "@app/selectors/categoryUrl";
import { categoriesMappingSelector } from "@app/selectors/navigation";
import { useAppSelector } from "@app/store/hooks";
import { splitCategoryUrl } from "@app/utils/categoryUrls";
import { getBrowserUrlFacet, splitAtFilters } from "@app/utils/facetUrls";
import { replaceQueryParam } from "@app/utils/urlutils";
import type { CategoriesMapping } from "@core/category/types";
import type { Config } from "@core/configuration/configuration";
import { readablePath } from "@core/history/createHistory";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { Redirect } from "@core/router/Redirect";
import type { Screen, ScreenProps } from "./RouteConfig";

interface Renaming {
  from: string;
  to: string;
}

interface Adjustments {
  component: Screen;
  /** A category goes by the path that the category tree has for it. */
  checkCategoryPath?: boolean;
  /** Filters are written in the browser's form. */
  checkFacetsPath?: boolean;
  /** Query parameters that carry another name today. */
  replaceQueryParams?: Renaming[];
}

/** The back end's name for the search term. */
export const oldSearchParam = { from: "fh_search", to: "s" };

/** Leads every form of a listing's address to its one canonical form before the screen is shown. */
export function AdjustPathRoute({
  component: Screen,
  checkCategoryPath,
  checkFacetsPath,
  replaceQueryParams = [],
  ...properties
}: ScreenProps & Adjustments) {
  const { config } = useAppContext();
  const categories = useAppSelector(categoriesMappingSelector);
  const lacksTree = checkCategoryPath && !categories;
  const { state, failure } = useLoad(lacksTree && getNavigation());
  if (lacksTree) {
    if (state === "loading") return <LoadingIndicator loading />;
    return handlePossibleError(failure) ?? <Error404 />;
  }

  const { pathname, search, hash } = properties.location;
  let path = checkCategoryPath ? processCategoryPath(config, pathname, categories) : pathname;
  if (checkFacetsPath) path = processFacetsPath(path);
  const query = processQueryParams(search, replaceQueryParams);
  if (path === pathname && query === search) return <Screen {...properties} />;
  return <Redirect to={path + query + hash} />;
}

export function withFunctionalAdjustPath(adjustments: Adjustments): Screen {
  return Object.assign((properties: ScreenProps) => <AdjustPathRoute {...properties} {...adjustments} />, {
    routes: [{ component: adjustments.component }],
  });
}

function processCategoryPath(config: Config, path: string, categories: CategoriesMapping | null): string {
  const [category, filters] = splitAtFilters(path);
  const { categoryCode, rest = "" } = splitCategoryUrl(config, category) ?? {};
  const url = getCategoryUrlFromCategoriesMapping(config, categoryCode, categories);
  const ownPath = url && readablePath(url);
  return ownPath && !path.startsWith(ownPath) ? ownPath + rest + filters : path;
}

/** A value may look like a filter ("v_zug"), so only the beginning tells that a segment is in the browser's form. */
function processFacetsPath(path: string): string {
  const adjust = (segment: string) => (/^v_/i.test(segment) ? segment : getBrowserUrlFacet(segment));
  return `/${path.split("/").filter(Boolean).map(adjust).join("/")}`;
}

function processQueryParams(search: string, renamings: Renaming[]): string {
  return renamings.reduce((query, { from, to }) => replaceQueryParam(query, from, undefined, to), search);
}
