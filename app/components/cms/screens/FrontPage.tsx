import { getCmsPage } from "@app/actions/cms";
import { getNavigation } from "@app/actions/navigation";
import { Headline } from "@app/components/common/Headline";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { Footer } from "@app/components/footer/Footer";
import { NavigationList } from "@app/components/navigation/NavigationList";
import { ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { usePageView } from "@app/components/page/usePageView";
import { categoriesMappingSelector } from "@app/selectors/navigation";
import type { ShopStore } from "@app/store/configureStore";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { safeMerge } from "@app/utils/seoutils";
import { isDrawnByServer } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useDeferredValue } from "react";
import { CmsPageComponent } from "../CmsPageComponent";
import { useCmsPage } from "./useCmsPage";
import { useStickyFooter } from "./useStickyFooter";

export const CONFIG_FRONT_PAGE_CODE = "cms.frontpage";

/** More than a phone shows before the customer scrolls. */
const FIRST_ROWS = 4;

/** The start page: what the editors have put together, and the top of the range. */
export function FrontPage() {
  const { config, locale, history } = useAppContext();
  const { cmsPage, loading, failure } = useCmsPage(config.get(CONFIG_FRONT_PAGE_CODE) ?? "");
  useStickyFooter(cmsPage);
  usePageView(true, { title: "", level0: locale.getMessage("mainmenu.entry.start") });

  const metaData = safeMerge(cmsPage?.restSeoDTO ?? {}, {
    canonical: config.get("desktopBaseUrl"),
    bodyScope: "Frontpage",
    bodyCode: cmsPage?.code,
  });
  // The top is drawn first, and the rest when it is there. What a server has drawn stays whole, and a part that the
  // address names gets to the top only with the rest below it.
  const isWhole = useDeferredValue(true, isDrawnByServer() || history.location.hash !== "");
  return (
    <ScrollingContainer loading={loading} metaData={metaData}>
      <div className="cmspage frontpage">
        {failure?.unanswered && <UnreachableNotice />}
        <CmsPageComponent cmsPage={cmsPage} isFrontpage rowCount={isWhole ? undefined : FIRST_ROWS} />
        {isWhole && config.supports("frontpageTopcategories") && <TopCategories loading={loading} />}
        {isWhole && !loading && <Footer />}
      </div>
    </ScrollingContainer>
  );
}

function TopCategories({ loading }: { loading: boolean }) {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const { error: navigationError, loading: navigationLoading } = useAppSelector(
    ({ navigation }) => navigation,
  );
  const categories = useAppSelector(categoriesMappingSelector);

  useWhenShown(() => {
    if (!categories && !navigationError && !navigationLoading) dispatch(getNavigation());
  });

  const topCategories = categories?.[config.get("rootCategoryCode") ?? "root"]?.children;
  if (loading || !topCategories) return null;
  return (
    <>
      <Headline type="h2" borderBottom code="frontpage.categories.title" />
      <div className="category-navigation">
        <NavigationList navigationItems={topCategories} />
      </div>
    </>
  );
}

FrontPage.fetchData = async (store: ShopStore) => {
  const { config } = store.getState();
  const page = store.dispatch(getCmsPage(config.get(CONFIG_FRONT_PAGE_CODE) ?? ""));
  // The page is worth showing without them.
  if (config.supports("frontpageTopcategories")) await store.dispatch(getNavigation());
  return page;
};
