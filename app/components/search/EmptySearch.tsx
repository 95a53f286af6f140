/*
 * Fills the search while it has no suggestions. One selector decides between the full help, which
 * is tips, two product carousels and a content page, and a short notice that may also be absent;
 * the links and the campaign stand in both cases. Terms, products and errors are read from the app
 * store, and the only request started here is the one for the content page.
 */
import { getKeptPage } from "@app/actions/keptPages";
import { CmsPageComponent } from "@app/components/cms/CmsPageComponent";
import { CmsFredhopperCampaignComponent } from "@app/components/cms/productcell/CmsFredhopperCampaignComponent";
import { CustomSlider } from "@app/components/common/CustomSlider";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { ProductTile } from "@app/components/product/ProductTile";
import {
  convertedEmptySearchRecommendedProductsSelector,
  convertedEmptySearchTopsellerProductsSelector,
  isEmptySearchSelector,
  showEmptySearchSelector,
} from "@app/selectors/search";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { ListingProduct } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { safeDecode } from "@core/urls/safeDecode";
import { InfoLinks } from "./InfoLinks";

/** What the search shows while it has no suggestions: ways into the shop, and help for a term that finds nothing. */
export function EmptySearch() {
  const { config, locale } = useAppContext();
  const showEmptySearch = useAppSelector(showEmptySearchSelector);
  // The campaign takes these products as they lie in the store, without the converting selectors
  // that feed the carousels.
  const topsellersOfAnswer = useAppSelector(({ search }) => search.topsellerData.products);
  const topsellerProducts = useAppSelector(convertedEmptySearchTopsellerProductsSelector);
  const recommendedProducts = useAppSelector(convertedEmptySearchRecommendedProductsSelector);
  const page = useAppSelector(({ cms }) => cms.cmsEmptySearchPage);
  const dispatch = useAppDispatch();
  // Runs even while only the notice is shown, so the page may already be there when the full help
  // appears. The page type falls back to "EMPTYSEARCH" where none is configured.
  useWhenShown(() => {
    const code = config.get("cms.emptysearchpage") ?? "";
    const pageType = config.get("cms.pageType.emptysearchpage") ?? "EMPTYSEARCH";
    void dispatch(getKeptPage(code, pageType, page));
  });

  // The element with the status role stays in place while its content changes, because screen
  // readers announce changes within a live region that already exists.
  return (
    <div className="emptysearch" data-tracking-scope="empty-search">
      <div role="status">{showEmptySearch ? <SearchTips /> : <Notice />}</div>
      <InfoLinks />
      <CmsFredhopperCampaignComponent
        component={{
          title: locale.getMessage("search.noresult.carousel.headline"),
          items: topsellersOfAnswer,
        }}
        columns={3}
      />
      {showEmptySearch && (
        <>
          <ProductsCarousel headline="search.topseller.carousel.headline" products={topsellerProducts} />
          <ProductsCarousel headline="search.recommended.carousel.headline" products={recommendedProducts} />
          <CmsPageComponent cmsPage={page} />
        </>
      )}
    </div>
  );
}

/**
 * The config flags only change the levels of the headings; the message codes stay the same.
 */
function SearchTips() {
  const { config } = useAppContext();
  // A missing term becomes an empty string. A term such as "100%" is not valid percent encoding,
  // and a plain decodeURIComponent would throw on it, hence safeDecode below.
  const term = useAppSelector(({ search }) => search.fetchedSearchTerm ?? "");
  return (
    <div className="emptysearch__tips">
      <Headline type={config.isSndr ? "h2" : "h1"} code="search.noresult.title" />
      <Message tagName="p" code="search.noresult.infoheadline" messageParams={[safeDecode(term)]} />
      <div className="emptysearch__hints">
        <Headline type={config.isPllr ? "h2" : "h3"} code="search.noresult.hintsHeadline" />
        <ul>
          {[1, 2, 3, 4].map((number) => (
            <Message key={number} tagName="li" code={`search.noresult.listItem${number}`} />
          ))}
        </ul>
      </div>
    </div>
  );
}

/** Without it a failed search, or a short term without result, would look as if nothing had happened. */
function Notice() {
  const isEmptySearch = useAppSelector(isEmptySearchSelector);
  const hasFailed = useAppSelector(({ search }) => Boolean(search.error));
  // The error wins: after a failed search the customer must not read that there are no results.
  const code = hasFailed ? "error.message.default" : "search.noresult.title";
  // React draws nothing for false, so the status region stays empty as long as there is nothing to
  // report.
  return isEmptySearch && <Message tagName="p" className="emptysearch__notice" code={code} />;
}

/**
 * Shows two products at a time and moves on by two. A product with an empty code is keyed by its
 * position, as several empty codes would give duplicate keys.
 */
function ProductsCarousel({ headline, products }: { headline: string; products: ListingProduct[] }) {
  const { config } = useAppContext();
  // Takes the headline away together with the slider. It stands below the hook, so the order of
  // hooks holds when products arrive later.
  if (products.length === 0) return null;
  return (
    <div className="cmscarousel productcarousel productlist">
      <Headline type="h2" code={headline} />
      <CustomSlider className="slick-slider--cms" slidesToShow={2} slidesToScroll={2}>
        {products.map((product, position) => (
          <div key={product.code || position} className="cmsfredhoppercampaign--slidecontainer">
            <ProductTile product={product} imageHeight={config.get("dimensions.productTileImageHeight")} />
          </div>
        ))}
      </CustomSlider>
    </div>
  );
}
