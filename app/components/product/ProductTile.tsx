/*
 * Draws one product of a list as a linked tile with picture, texts, labels and ratings.
 * ProductTile builds the frame, works out the address and hands its remaining properties to
 * Content, which decides part by part what is shown. The show options default to off, and some
 * parts also need a feature of the shop's configuration. SellingAmount, Packages and Rating each
 * format one group of product fields.
 */
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { SharedRatingStars } from "@app/components/shared/SharedRatingStars";
import { getSellingAmountText, getSqrMeterPackagesText } from "@app/utils/pricecalcutils";
import { Markup } from "@core/markup/Markup";
import type { ListingProduct } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { getRelativePath } from "@core/urls/address";
import { isEmpty } from "@core/values/isEmpty";
import { getRootClassNames } from "@shared/utils/classes";
import clsx from "clsx";
import { type MouseEventHandler, memo } from "react";
import { ProductConfiguredFragment } from "./ProductConfiguredFragment";
import { ProductEnergyEfficiencyLabel } from "./ProductEnergyEfficiencyLabel";
import { ProductEyeCatchers } from "./ProductEyeCatchers";
import { ProductHeaderFragment } from "./ProductHeaderFragment";
import { ProductPrice } from "./ProductPrice";
import { ProductSummaryPairs } from "./ProductSummaryPairs";

/** A tile shows what it is given, down to nothing. */
type TileProduct = Partial<ListingProduct>;

/**
 * memo compares these properties shallowly. A new product object or a new onClick function on
 * every render of the list makes the tile draw again, even when the contents are equal.
 */
interface ProductTileProps extends ProductTileContent {
  /** Stands in front of the code in the address of a product that has no address of its own. */
  productUrl?: string;
  className?: string;
  /** In pixels. */
  maxWidth?: number;
  /**
   * Goes to the link only, so it has no effect together with disableLink.
   */
  onClick?: MouseEventHandler<HTMLAnchorElement>;
  disableLink?: boolean;
}

/**
 * ProductTile passes on whatever it does not take itself, so an option added here reaches Content
 * without a change there.
 */
interface ProductTileContent {
  product?: TileProduct;
  /** In pixels. */
  imageHeight?: number | null;
  imageWidth?: number;
  /** For pictures far below the window. */
  loading?: "lazy";
  /**
   * Matters only together with showRatings.
   */
  readonlyRatings?: boolean;
  showArticleNumber?: boolean;
  showProductSummary?: boolean;
  showAvailabilityInfo?: boolean;
  showRatings?: boolean;
  /** Packages and area of a product that is priced by area. */
  showPriceCalculation?: boolean;
  showEnergyLabel?: boolean;
  showConfigurationSummary?: boolean;
}

/** A product in a list, with a link to its screen. Lists hold hundreds, so it draws again only for new properties. */
export const ProductTile = memo(function ProductTile({
  productUrl = "/p/",
  className,
  maxWidth,
  onClick,
  disableLink = false,
  product = {},
  ...content
}: ProductTileProps) {
  const target = targetOf(product, productUrl);
  // Shared by the link and the plain div below, so that content and tracking attributes are the
  // same in both.
  const link = {
    className: clsx("product", className),
    "data-tracking-scope": "productLink",
    children: <Content {...content} product={product} />,
  };
  // A sold product gives up its address in data-producturl only; the link still leads to its
  // screen.
  return (
    <div
      className={clsx("producttile", className)}
      style={{ maxWidth }}
      data-producturl={product.alreadySold ? "#" : target}
      data-tracking-scope="Product"
      data-tracking-code={product.code}
      data-recommendation-id={product.recId}
    >
      {product.alreadySold && <div className="alreadysold" />}
      {disableLink ? <div {...link} /> : <Link {...link} to={target} onClick={onClick} />}
    </div>
  );
});

/**
 * The product's own seoUrl is returned as it is. Otherwise prefix and code are joined first and
 * then normalised: "h//" and the code 1 become "h//1" and then "/h/1". A product that has fields
 * but no code gets the address of the prefix alone.
 */
function targetOf(product: TileProduct, productUrl: string): string {
  if (product.seoUrl) return product.seoUrl;
  return isEmpty(product) ? "/" : getRelativePath(productUrl + (product.code ?? ""));
}

function Content({
  product = {},
  imageHeight,
  imageWidth,
  loading,
  readonlyRatings = false,
  showArticleNumber = false,
  showProductSummary = false,
  showAvailabilityInfo = false,
  showRatings = false,
  showPriceCalculation = false,
  showEnergyLabel = false,
  showConfigurationSummary = false,
}: ProductTileContent) {
  const { config, locale } = useAppContext();
  const { image, savedAmount, subsidiary, availability, configurable } = product;
  // Turns 0 and null into undefined, so that neither a height nor a maximum height is set.
  const height = imageHeight || undefined;
  // Governs both SellingAmount above the price and Packages below it, so the two appear together
  // or not at all.
  const isPricedByArea = showPriceCalculation && product.productUnitDiffersToPriceUnit;

  // savedAmount passes through Boolean because React would print a bare 0 in front of &&. The text
  // for the old price ends in a space, since ProductPrice adds none of its own.
  return (
    <>
      {image && (
        <div className="product__image">
          <Image
            image={image}
            height={height}
            width={imageWidth}
            style={{ maxHeight: height }}
            loading={loading}
          />
        </div>
      )}
      <div className="product__attributewrapper">
        <div className="product__info">
          <ProductHeaderFragment product={product} showArticleNumber={showArticleNumber} />
          <ProductConfiguredFragment product={product} showConfigurationSummary={showConfigurationSummary} />
          {showProductSummary && <ProductSummaryPairs productSummaryPairs={product.productSummaryPairs} />}
          {isPricedByArea && <SellingAmount {...product} />}
          <ProductPrice
            product={product}
            text={config.isVok ? "" : `${locale.getMessage("product.detail.insteadText")} `}
            strikeThroughOldPrice={!config.isVok}
          />
          {Boolean(savedAmount) && config.supports("listingSavedAmount") && (
            <FormattedPrice
              className="product__price--saved"
              value={savedAmount}
              appendText={locale.getMessage("product.price.saved")}
            />
          )}
          {isPricedByArea && <Packages {...product} />}
          {subsidiary && <div className="product__store">{subsidiary}</div>}
          {showAvailabilityInfo && availability === "onlyinstore" && (
            <Message code="product.availability.onlyInStore" className="product__availability" />
          )}
          {showEnergyLabel && <ProductEnergyEfficiencyLabel product={product} />}
        </div>
        <div className="product__labels">
          <ProductEyeCatchers product={product} />
        </div>
        {showRatings && <Rating {...product} isReadonly={readonlyRatings} />}
        {configurable && config.supports("configurator") && (
          <Message code="product.label.configurable" className="product__label--configurable" />
        )}
      </div>
    </>
  );
}

/**
 * The translated message may hold tags, as in "<i>{0}</i> each", so the text is rendered as
 * markup. An amount that yields no text becomes an empty string.
 */
function SellingAmount({ sellingAmount }: TileProduct) {
  const { config, locale } = useAppContext();
  const text = getSellingAmountText(config, locale, sellingAmount) ?? "";
  return <Markup className="product__sellingamount" html={text} />;
}

/**
 * The explicit space keeps text and price apart: 8.88 in 4 packages for 111 can read "8,88 in 4
 * 111,-".
 */
function Packages({ packageBasedQuantity, priceRowUnitBasedQuantity, totalPrice }: TileProduct) {
  const { config, locale } = useAppContext();
  return (
    <div className="product__packages">
      {getSqrMeterPackagesText(config, locale, packageBasedQuantity, priceRowUnitBasedQuantity)}{" "}
      <FormattedPrice className="product__packages--price" value={totalPrice} />
    </div>
  );
}

function Rating({ ratingData, isReadonly }: TileProduct & { isReadonly: boolean }) {
  const { ratingAverageRounded, ratingCount } = ratingData?.ratingStatisticData ?? {};
  // Checks the type instead of the truth of the value, so that an average of 0 still counts as
  // rated. An unrated product keeps the empty wrapper.
  const isRated = typeof ratingAverageRounded === "number";
  return (
    <div className={`${getRootClassNames()} product__rating`}>
      {isRated && (
        <SharedRatingStars rate={ratingAverageRounded} quantity={ratingCount} readonly={isReadonly} />
      )}
    </div>
  );
}
