/*
 * Shows one sale product with its pictures, price and texts, and below it the address of its store
 * with a button for the route there. useRouteProduct supplies the product for the route, or a
 * replacement that is drawn instead of the whole screen. The result is split between two local
 * components, one for the product and one for the store. Each is drawn only when its data is
 * there, so the frame can already stand while the product is loading.
 */
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { ProductDetailsCarousel } from "@app/components/productdetails/ProductDetailsCarousel";
import { ProductDetailsPrice } from "@app/components/productdetails/ProductDetailsPrice";
import { ProductDetailsSharing, supportsSharing } from "@app/components/productdetails/ProductDetailsSharing";
import { ProductDetailsTop } from "@app/components/productdetails/ProductDetailsTop";
import { useProductView } from "@app/components/productdetails/useProductView";
import {
  fetchRouteProduct,
  type ProductRoute,
  useRouteProduct,
} from "@app/components/productdetails/useRouteProduct";
import { SubsidiaryAddress } from "@app/components/subsidiaries/SubsidiaryAddress";
import { openRoute } from "@app/utils/maputils";
import { openInNewWindow } from "@app/utils/urlutils";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import type { Subsidiary } from "@core/stores/Subsidiary";
import "@app/components/productdetails/productDetailView.css";
import "./SchnaeppchenDetails.css";

/** A bargain, and the one store that offers it. */
export default function SchnaeppchenDetails(route: ProductRoute) {
  const { config } = useAppContext();
  const shown = useRouteProduct(route);
  // Has to stay above the early return: React needs the same hooks in the same order on every
  // render, and that would break when a replacement comes or goes.
  useProductView(shown, shown.isFirstVisit);
  if (shown.replacement) return shown.replacement;

  const { productData, loading } = shown;
  // The product data may be missing altogether, or lack the product or the store. The empty object
  // lets each of these cases end as undefined instead of throwing.
  const { product, subsidiary } = productData ?? {};
  const { title, description } = product?.restSeoDTO ?? {};
  return (
    <TitleBarContainer
      loading={loading}
      metaData={{
        title,
        description,
        noFollow: false,
        bodyScope: "SchnaeppchenDetails",
        bodyCode: product?.code,
      }}
    >
      <div className="productdetailview productschnaeppchenview" data-tracking-scope="ProductDetail">
        {product && <Bargain product={product} />}
        {subsidiary && <Store subsidiary={subsidiary} />}
        {supportsSharing(config) && <ProductDetailsSharing productData={productData} />}
      </div>
      {!loading && <Footer desktopUrl={product?.desktopUrl} />}
    </TitleBarContainer>
  );
}

// As a property of the function, the loader can be called without drawing the component.
SchnaeppchenDetails.fetchData = fetchRouteProduct;

/**
 * Both texts go through replaceImgTags before Markup gets them as HTML. An empty general text
 * takes its headline with it, so no headline is left standing alone.
 */
function Bargain({ product }: { product: ProductRecord }) {
  const { config } = useAppContext();
  // The unusual spelling is the name of the field in ProductRecord and has to match it.
  const generalInfo = replaceImgTags(config, product.jsonAttribtues);
  const description = replaceImgTags(config, product.description);
  return (
    <div className="contentbox schnaeppchen">
      <ProductDetailsTop product={product} enableRating={false} />
      <ProductDetailsCarousel product={product} />
      {generalInfo && (
        <div className="productdetail__schnaeppchen__general">
          <Headline type="h4" code="product.schnaeppchen.general.info" />
          <Markup html={generalInfo} />
        </div>
      )}
      <div className="productdetail--schnaeppchen--top">
        <ProductDetailsPrice product={product} />
      </div>
      {description && <Markup className="productdetail__schnaeppchen__description" html={description} />}
    </div>
  );
}

/**
 * The route link is worked out on the tap and not while drawing, so showing the store opens
 * nothing.
 */
function Store({ subsidiary }: { subsidiary: Subsidiary }) {
  function onRouteButtonTap() {
    const link = openRoute(subsidiary);
    // Without a link no window is opened. The void marks that the result is deliberately not
    // awaited.
    if (link) void openInNewWindow(link, true);
  }

  return (
    <div className="contentbox productdetail--schnaeppchen--info">
      <Message tagName="p" className="product__subsidiary_info" code="schnaeppchen.validonly" />
      <SubsidiaryAddress subsidiary={subsidiary} />
      <div className="product__subsidiary_route">
        <Button
          useATag={false}
          className="btn btn--full btn--action"
          text="schnaeppchen.schnaeppchenDetails.calculateRoute"
          onClick={onRouteButtonTap}
        />
      </div>
    </div>
  );
}
