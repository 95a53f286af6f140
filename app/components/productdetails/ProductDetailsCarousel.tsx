import { CustomSlider } from "@app/components/common/CustomSlider";
import { ImageWithLoadingIndicator } from "@app/components/common/ImageWithLoadingIndicator";
import { Video } from "@app/components/common/Video";
import { stripHtmlTags } from "@app/utils/datautils";
import { PRODUCT_PICTURE_HEIGHT } from "@app/utils/mediaUrls";
import { productPath, zoomSubPath } from "@app/utils/productutils";
import { createVideoPoster, createVideoUrl } from "@app/utils/urlutils";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import type { Media } from "@core/urls/media";
import { memo } from "react";
import "./ProductDetailsCarousel.css";

/** The pictures and videos of a product. Each product begins with its first. */
export const ProductDetailsCarousel = memo(function ProductDetailsCarousel({
  product,
}: {
  product?: ProductRecord;
}) {
  if (!product) return null;
  return (
    <CustomSlider key={product.code} className="product__carousel">
      {product.medias?.map((media, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place in the row
        <Slide key={place} product={product} media={media} />
      ))}
    </CustomSlider>
  );
});

function Slide({ product, media }: { product: ProductRecord; media: Media }) {
  const { config } = useAppContext();
  if (media.className === "RESTVideoDTO") {
    if (!media.hashCode) return null;
    const poster = createVideoPoster(config, media, { height: PRODUCT_PICTURE_HEIGHT });
    return (
      <Video src={createVideoUrl(config, media.hashCode)} poster={poster} height={PRODUCT_PICTURE_HEIGHT} />
    );
  }

  const id = media.hashCode || media.cdnFilename;
  if (!id) return null;
  return (
    <Link
      to={productPath(product) + zoomSubPath(id)}
      aria-label={media.altText || stripHtmlTags(product.name)}
      data-tracking-scope="Productzoom"
      data-tracking-code={id}
      data-main-picture
    >
      <ImageWithLoadingIndicator image={media} height={PRODUCT_PICTURE_HEIGHT} />
    </Link>
  );
}
