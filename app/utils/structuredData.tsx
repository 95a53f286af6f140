/*
 * Describes a product to search engines as schema.org microdata in elements that show nothing.
 * Each of the four functions returns a separate block, for the product, its images, its offer and
 * its rating, or null if the data for it is missing. They share no state, but the images depend on
 * the width of the viewport at the time of the call.
 */
import type { Config } from "@core/configuration/configuration";
import type { ProductRecord } from "@core/product/types";
import type { Media } from "@core/urls/media";
import type { ReactElement } from "react";
import { stripHtmlTags } from "./datautils";
import { getViewportWidth } from "./domutils";
import { createImageUrl } from "./urlutils";

const NEW_CONDITION = "https://schema.org/NewCondition";

/**
 * Only category and brand lose their element when missing. A missing description becomes an empty
 * text, and a present one is stripped of tags because an attribute shows them literally.
 */
export function injectStructuredDataProduct(product?: ProductRecord | null): ReactElement | null {
  if (!product) return null;
  const category = product.trackingInfo?.categoryNames?.[0];
  const brand = product.brands?.[0]?.name;
  return (
    <div>
      <meta itemProp="name" content={product.name} />
      {category && <meta itemProp="category" content={category} />}
      <meta itemProp="sku" content={product.code} />
      <meta itemProp="description" content={stripHtmlTags(product.description ?? "")} />
      <meta itemProp="itemCondition" content={NEW_CONDITION} />
      <meta itemProp="color" content={product.color} />
      {brand && <meta itemProp="brand" content={brand} />}
    </div>
  );
}

/**
 * Taken off the viewport before an image is requested: a viewport of 375 asks for a width of 335.
 */
const PAGE_MARGINS = 40;

export function injectStructuredDataImages(
  config: Config,
  product?: ProductRecord | null,
): ReactElement | null {
  // Only a missing list gives null; an empty one gives an empty block.
  if (!product?.medias) return null;
  const width = getViewportWidth() - PAGE_MARGINS;
  return (
    <div>
      {product.medias.map((media, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a media record has no member that is always there
        <div key={position} itemScope itemType="http://schema.org/MediaObject">
          <meta itemProp="contentURL" content={imageUrl(config, media, width)} />
        </div>
      ))}
    </div>
  );
}

/**
 * The address can come as a text, as a list of sources or not at all. The first source of a list
 * is taken, and an empty text stands in for nothing, so the result is always a string.
 */
function imageUrl(config: Config, media: Media, width: number): string {
  const image = createImageUrl(config, media, { width, webp: false });
  return (typeof image === "string" ? image : image?.[0]?.url) ?? "";
}

export function injectStructuredDataOffer(
  config: Config,
  product?: ProductRecord | null,
): ReactElement | null {
  if (!product) return null;
  // Every other status, a missing one included, counts as available in stores only.
  const availability = product.availabilityStatus === "ONLINEAVAILABLE" ? "InStock" : "InStoreOnly";
  // toString writes the price with a decimal point in every language, as in "99.5". Without a
  // price the element stays but has no content.
  return (
    <div itemProp="offers" itemScope itemType="https://schema.org/Offer">
      <meta itemProp="priceCurrency" content={config.get("currency")} />
      <meta itemProp="price" content={product.price?.current?.toString()} />
      <meta itemProp="itemCondition" content={NEW_CONDITION} />
      <link itemProp="availability" href={`http://schema.org/${availability}`} />
    </div>
  );
}

export function injectStructuredDataRating(product?: ProductRecord | null): ReactElement | null {
  const statistic = product?.ratingData?.ratingStatisticData;
  // A statistic proves that there is a product too, so the name below needs no check of its own.
  if (!statistic) return null;
  // The one count serves as the number of ratings and of reviews. A count of 0 is written as "0";
  // a missing one leaves the attribute out.
  const ratingCount = statistic.ratingCount?.toString();
  return (
    <div itemScope itemType="http://schema.org/AggregateRating">
      <meta itemProp="itemReviewed" content={product.name} />
      <meta itemProp="ratingCount" content={ratingCount} />
      <meta itemProp="reviewCount" content={ratingCount} />
      <meta itemProp="ratingValue" content={statistic.ratingAverageRounded?.toString()} />
    </div>
  );
}
