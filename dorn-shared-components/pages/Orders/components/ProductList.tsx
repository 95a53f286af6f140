/*
 * Draws the products of a shop suborder, handing them out bit by bit through `useGradually`. Each
 * entry is memoised, so entries already on the page need not be drawn again when more are added.
 * Product data may be incomplete: defaults and conditions leave out what is missing instead of
 * failing. Data sheets are first reshaped into the document type that the shared download list
 * expects.
 */
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { OrderDocument } from "@core/order/OnlineOfflineOrder";
import type { ShopEntry, ShopProduct } from "@core/order/ShopOrder";
import { useAppContext } from "@core/react/AppContext";
import { useGradually } from "@core/react/useGradually";
import { safeEncode } from "@core/urls/safeEncode";
import { Attribute, Downloads, OrderedProduct, ProductValue } from "@shared/components/orders/OrderedProduct";
import { useCanBeRated } from "@shared/components/orders/ratingsFeature";
import { RatingsPage } from "@shared/components/ratings/RatingsPage";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";

/** The entries of a shop suborder. */
export const ProductList = ClassNamePrefix(function ProductList({ products }: { products: ShopEntry[] }) {
  return (
    <div className="positions">
      {useGradually(products, 3).map((entry, place) => (
        <Entry key={entry.entryNumber ?? place} entry={entry} />
      ))}
    </div>
  );
});

const Entry = memo(
  ClassNamePrefix(function Entry({ entry }: { entry: ShopEntry }) {
    const { config } = useAppContext();
    const { isMobile } = environment();
    // An entry without a product is still drawn, with an empty number and its quantity, but no
    // link.
    const { product = {}, quantity, unitBasedCalculation } = entry;
    const { code = "", price, color } = product;
    const dimensions = product.attributes?.dimensions?.strRepresentation;
    // Built once and placed either below the product on mobile or after the attributes on desktop.
    const downloads = <Downloads documents={documentsOf(config, product)} />;

    // Only a visible product that is not configured gets a link. The rating control is put in
    // twice with opposite visibility classes, while the downloads are placed by `isMobile`. A unit
    // based calculation replaces the plain quantity with its delivery amount. Dimensions such as
    // "10/20/30" become "10x20x30", directly followed by the configured unit.
    return (
      <OrderedProduct
        number={code}
        name={product.name}
        nameSize={config.isPllr ? "headline5" : "headline4"}
        picture={product.picture}
        pictureTrackingScope="ProductImageLink"
        href={product.visible && !product.configuredProduct ? `/p/${safeEncode(code)}` : undefined}
        below={
          <>
            {isMobile && downloads}
            <RatingControl product={product} className="_hidden-sm-up" />
          </>
        }
      >
        {!!price?.value && <ProductValue value={price.value} />}
        <RatingControl product={product} className="_hidden-sm-down" />
        <ul className="product-attributes">
          <Attribute code="shared.order.quantity">
            {unitBasedCalculation ? unitBasedCalculation.deliveryAmount : quantity}
          </Attribute>
          {dimensions && (
            <Attribute code="shared.order.dimensions">
              {dimensions.replaceAll("/", "x") + config.get("dimensionalUnit")}
            </Attribute>
          )}
          {color && <Attribute code="shared.order.color">{color}</Attribute>}
        </ul>
        {!isMobile && downloads}
      </OrderedProduct>
    );
  }),
);

function RatingControl({ product, className }: { product: ShopProduct; className: string }) {
  // The hook must be called before anything is returned; used as the condition itself, it runs on
  // each render.
  if (!useCanBeRated(product.ratingData)) return null;
  return (
    <RatingsPage
      className={className}
      productCode={product.code}
      isRated={product.ratingData?.isRated}
      showList={false}
      renderHelpRatingMessage={false}
      activePage="order"
    />
  );
}

/**
 * Products without data sheets give an empty list.
 */
function documentsOf(config: Config, { dataSheets = [] }: ShopProduct): OrderDocument[] {
  // Base address and file name are joined without a slash, so the configured base has to bring its
  // own if one is needed. With the file "a.pdf" and the text "manual" the address ends in
  // "a.pdf/manual"; without the text it ends in "a.pdf". An empty `altText` falls back to the real
  // file name.
  return dataSheets.map(({ altText, realFilename, cdnFilename = "", seoText }) => ({
    name: altText || realFilename,
    downloadAble: "true",
    downloadInformation: `${config.get("baseDataSheetsUrl")}${cdnFilename}${seoText ? `/${seoText}` : ""}`,
  }));
}
