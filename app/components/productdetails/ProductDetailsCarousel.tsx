/*
 * Turns a product's media into slides: videos play in place, pictures link to their zoom page. A
 * product known only from its listing tile is drawn with the same slides, and each picture then
 * gets the tile's smaller image as a background until the large one has loaded. The keys carry
 * this: the product code starts a new slider for another product, while the place in the row keeps
 * a slide, and its background, when the full data arrives.
 */
import { CustomSlider } from "@app/components/common/CustomSlider";
import { ImageWithLoadingIndicator } from "@app/components/common/ImageWithLoadingIndicator";
import { Video } from "@app/components/common/Video";
import { stripHtmlTags } from "@app/utils/datautils";
import { PRODUCT_PICTURE_HEIGHT, productPictureSet } from "@app/utils/productPictures";
import { productPath, zoomSubPath } from "@app/utils/productutils";
import { createImageUrl, createVideoPoster, createVideoUrl } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import type { Media } from "@core/urls/media";
import { type CSSProperties, memo, useState } from "react";
import "./ProductDetailsCarousel.css";

interface ProductDetailsCarouselProps {
  product?: ProductRecord;
  /** The product is only what its tile in the listing knew. */
  isListingData?: boolean;
}

/** The pictures and videos of a product. Each product begins with its first. */
export const ProductDetailsCarousel = memo(function ProductDetailsCarousel({
  product,
  isListingData,
}: ProductDetailsCarouselProps) {
  if (!product) return null;
  return (
    <CustomSlider key={product.code} className="product__carousel">
      {product.medias?.map((media, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place in the row
        <Slide key={place} {...{ product, media, isListingData }} />
      ))}
    </CustomSlider>
  );
});

interface SlideProps {
  product: ProductRecord;
  media: Media;
  isListingData?: boolean;
}

function Slide({ product, media, isListingData }: SlideProps) {
  const { config } = useAppContext();
  // Fixed when the slide is mounted. When isListingData turns false with the full product, the
  // background stays and the picture does not flash empty.
  const [backdrop] = useState(() => (isListingData ? tileBackdrop(config, media) : undefined));
  if (media.className === "RESTVideoDTO") {
    // A video can only be addressed by its hash, so one without it gets no slide content.
    if (!media.hashCode) return null;
    const poster = createVideoPoster(config, media, { height: PRODUCT_PICTURE_HEIGHT });
    return (
      <Video src={createVideoUrl(config, media.hashCode)} poster={poster} height={PRODUCT_PICTURE_HEIGHT} />
    );
  }

  // An empty hashCode also falls through to the file name. This id ends up in the zoom address and
  // in the tracking code.
  const id = media.hashCode || media.cdnFilename;
  if (!id) return null;
  return (
    <Link
      to={getProductZoomUrl(product, id)}
      aria-label={media.altText || stripHtmlTags(product.name)}
      data-tracking-scope="Productzoom"
      data-tracking-code={id}
      data-main-picture
      style={backdrop}
    >
      <ImageWithLoadingIndicator
        image={media}
        height={PRODUCT_PICTURE_HEIGHT}
        sourceSetOf={productPictureSet}
      />
    </Link>
  );
}

const getProductZoomUrl = (product: ProductRecord, imageId: string) =>
  productPath(product) + zoomSubPath(imageId);

/** The browser still has the tile's smaller picture; it shows until the large one covers it. */
function tileBackdrop(config: Config, media: Media): CSSProperties | undefined {
  const sources = createImageUrl(config, media, { height: config.get("dimensions.productTileImageHeight") });
  // Only a list of sources yields a background; its first entry is taken, and an empty list gives
  // none.
  const [best] = Array.isArray(sources) ? sources : [];
  // JSON.stringify puts the address in quotes and escapes quotes inside it, so brackets or blanks
  // in it do not end the CSS url early.
  return best && { backgroundImage: `url(${JSON.stringify(best.url)})` };
}
