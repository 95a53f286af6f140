/*
 * Shows a picture together with a loading box that goes away once the picture has settled. One
 * flag links the two: the image's events set it, and the indicator stands while it is unset.
 */
import { useState } from "react";
import { Image, type ImageProps } from "./Image";
import { LoadingIndicator } from "./LoadingIndicator";

interface ImageWithLoadingIndicatorProps
  extends Pick<
    ImageProps,
    "image" | "width" | "height" | "imageHeight" | "sourceSetOf" | "placeholder" | "usePlaceholder"
  > {
  /** Pixels from the top of the frame around the picture. */
  top?: number;
}

export function ImageWithLoadingIndicator({ top = 0, ...image }: ImageWithLoadingIndicatorProps) {
  const [imgLoaded, setImgLoaded] = useState(false);
  // Serves load and error alike, so a picture that fails doesn't leave the indicator standing.
  const handleImageLoaded = () => setImgLoaded(true);
  return (
    <div>
      <LoadingIndicator loading={!imgLoaded} type="image" width={image.width} height={image.height} />
      <Image {...image} style={{ top }} onLoad={handleImageLoaded} onError={handleImageLoaded} />
    </div>
  );
}
