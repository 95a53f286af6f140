/*
 * Shows one level of the category tree as a list of links, with a button that leads to the
 * matching product listing. The tree is loaded into the store once, as a map from code to
 * category, and the code in the address picks the entry whose children are listed. Name, listing
 * address, page view and meta data are all derived from that entry. Until it is there the frame
 * shows as loading; afterwards a missing entry, a missing tree and an unreachable shop each end in
 * a display of their own.
 */
import { getNavigation } from "@app/actions/navigation";
import { Notice } from "@app/components/common/Notice";
import { Error404 } from "@app/components/error/Error404";
import { ShopUnreachable } from "@app/components/error/ShopUnreachable";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { categoriesMappingSelector } from "@app/selectors/navigation";
import type { ShopStore } from "@app/store/configureStore";
import { useAppSelector } from "@app/store/hooks";
import { stripHtmlTags } from "@app/utils/datautils";
import { redirectWithBack } from "@app/utils/historyutils";
import { getCategoriesTrackingData } from "@app/utils/productTracking";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { getSeoUrl } from "@core/urls/address";
import { unescape as unescapeHtml } from "es-toolkit";
import { NavigationList } from "./NavigationList";

const ALL_PRODUCTS = "/s";

/** One level of the category tree: the whole range, or the subcategories of the category in the address. */
export default function CategoryNavigation({ match }: Pick<RouteProperties, "match">) {
  const { config, locale, history } = useAppContext();
  const categories = useAppSelector(categoriesMappingSelector);
  // With the tree in the store this passes false instead of a request, so moving between levels
  // loads nothing again.
  const { state, failure } = useLoad(!categories && getNavigation());
  const loading = state === "loading";

  const { categoryCode } = match.params;
  const code = categoryCode ?? config.get("rootCategoryCode") ?? "root";
  // The code comes from the address and may be anything. Asking for own properties keeps
  // "constructor" from matching what every object inherits, so it ends as not found.
  const category = categories && Object.hasOwn(categories, code) ? categories[code] : undefined;
  const { title, description, url } = category?.restSeoDTO ?? {};
  const allProducts = locale.getMessage("navigation.categoryNavigation.allProducts");
  const name = categoryCode ? (category?.name ?? "") : allProducts;
  // An address of null leaves the button below without a callback. Without a category in the
  // address the button leads to "/s".
  const listing = categoryCode ? getSeoUrl(url) : ALL_PRODUCTS;

  // The page view waits for a category that was found, so an unknown code reports none. The hook
  // still has to run on every render, before the early returns below, as React needs the same
  // hooks in the same order.
  const isReady = !loading && category !== undefined;
  const { name: categoryName = "", path } = category ?? {};
  const isCategory = categoryCode !== undefined;
  usePageView(isReady, getCategoriesTrackingData(locale, name, categoryName, path, isCategory, categories));

  if (failure?.unanswered) return <ShopUnreachable />;
  // Not found is said only once a tree is there to search. A load that was answered but brought no
  // tree passes both returns and gets the notice inside the page.
  if (categories && !category) return <Error404 />;
  return (
    <TitleBarContainer
      loading={loading}
      buttons={{
        back: {},
        right1: {
          text: unescapeHtml(stripHtmlTags(name)),
          isMessageCode: false,
          className: "subheader__button--listingright",
          callback: listing === null ? undefined : () => redirectWithBack(history, listing),
        },
      }}
      metaData={{
        title: categoryCode ? title : allProducts,
        description,
        noIndex: true,
        noFollow: false,
        bodyScope: "CategoryNavigation",
        bodyCode: categoryCode,
      }}
    >
      <div className="category-navigation">
        {!loading && !categories && <Notice />}
        <NavigationList navigationItems={category?.children} />
        {!loading && <Footer />}
      </div>
    </TitleBarContainer>
  );
}

// Loads the tree with nothing but a store, without rendering, and returns what the dispatch gives
// so that the caller can wait for it.
CategoryNavigation.fetchData = (store: ShopStore) => store.dispatch(getNavigation());
