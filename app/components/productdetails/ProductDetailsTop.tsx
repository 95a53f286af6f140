import { Headline } from "@app/components/common/Headline";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { ProductEyeCatchers } from "@app/components/product/ProductEyeCatchers";
import { ProductSummaryPairs } from "@app/components/product/ProductSummaryPairs";
import { SharedRatingStars } from "@app/components/shared/SharedRatingStars";
import { createImageUrl } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import type { Locale } from "@core/locale/locale";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import type { ProductBrand, ProductRecord, PromotionMessage } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { getRootClassNames } from "@shared/utils/classes";
import clsx from "clsx";
import { memo } from "react";
import "./ProductDetailsTop.css";

interface ProductDetailsTopProps {
  product?: ProductRecord;
  enableRating?: boolean;
}

const LOGO_HEIGHT = 30;

/** Names the product: brand, number, title, stars and labels. */
export const ProductDetailsTop = memo(function ProductDetailsTop({
  product,
  enableRating = true,
}: ProductDetailsTopProps) {
  const { config, locale } = useAppContext();
  if (!product) return null;

  const { ratingAverageRounded, ratingCount = 0 } = product.ratingData?.ratingStatisticData ?? {};
  const promotion = promotionOf(config, locale, product);
  const brand = (
    <div className="product__brand">{product.brands?.[0] && <Brand {...product.brands[0]} />}</div>
  );
  const labels = (
    <div className="product__labels">
      {config.isVok && brand}
      <ProductEyeCatchers product={product} />
    </div>
  );

  return (
    <div className="contentbox--noborder productdetail productdetail--top">
      {config.isVok ? labels : brand}
      <div className="product__artnr">
        <Message code="product.productDetailsTop.articleNumber" />{" "}
        {product.articleNumber?.replace("offer_", "").replace("_", "-")}
      </div>
      <Headline type="h1" className="product__title" text={product.name} bold={config.isVok} />
      {enableRating && ratingCount > 0 && config.supports("ratings") && (
        <div className={`${getRootClassNames()} product__rating`}>
          <SharedRatingStars rate={ratingAverageRounded} quantity={ratingCount} readonly />
        </div>
      )}
      <ProductSummaryPairs productSummaryPairs={product.productSummaryPairs} />
      {promotion?.message && (
        <Markup
          className={clsx("product__promotionmessage", {
            "product__promotionmessage--info": promotion.severity === "info",
            "product__promotionmessage--notice": promotion.severity === "notice",
          })}
          html={replaceImgTags(config, promotion.message)}
        />
      )}
      {!config.isVok && labels}
    </div>
  );
});

/** Its logo leads to all its products. */
function Brand({ name, urlCode = "", picture }: ProductBrand) {
  const { config } = useAppContext();
  if (!picture) return name;
  const logo = createImageUrl(config, picture, { height: LOGO_HEIGHT, webp: false });
  return (
    <Link to={`/p/search/v_brand-${urlCode}`} aria-label={name} itemScope itemType="http://schema.org/Brand">
      <meta itemProp="name" content={name} />
      <Image image={picture} height={LOGO_HEIGHT} />
      <meta itemProp="logo" content={(typeof logo === "string" ? logo : logo?.[0]?.url) ?? ""} />
    </Link>
  );
}

function promotionOf(config: Config, locale: Locale, product: ProductRecord): PromotionMessage | undefined {
  if (product.onlineOnly && !config.get("onlineOnly.showPromotionMessage")) return undefined;
  if (config.isPllr) return product.promotionMessages?.[0];
  const isInCampaign = config.isSndr && product.eyecatcher?.includes("campaign");
  return isInCampaign ? { message: locale.getMessage("product.detail.promotionMessage") } : undefined;
}
