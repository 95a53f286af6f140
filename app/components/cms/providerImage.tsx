import { Image, type ImageProps } from "@app/components/common/Image";
import { ImageWithLoadingIndicator } from "@app/components/common/ImageWithLoadingIndicator";
import { getColumns } from "@app/utils/cmsutils";
import type { Config } from "@core/configuration/configuration";
import { getViewportWidth } from "@core/device/viewport";
import type { Media } from "@core/urls/media";

/** A picture in its own size, which is meant for the whole width of the page's grid. */
export function createProviderImage(config: Config, image?: Media, mapName = "", columns?: number) {
  const { maxWidth } = image ?? {};
  const share = getColumns(config, columns) / getColumns(config);
  return (
    <Image
      image={image}
      useMap={mapName && `#${mapName}`}
      dataNaturalWidth={maxWidth}
      width={(maxWidth || getViewportWidth()) * share}
    />
  );
}

interface FixedSize extends Pick<ImageProps, "format" | "width" | "height" | "onLoad"> {
  image?: Media;
  loadingIndicator?: boolean;
  /** Name of the image map. */
  useMap?: string;
}

/** A picture in the given size, by default as wide as the window. */
export function createProviderImageFixedSize({
  image,
  width = getViewportWidth(),
  height,
  loadingIndicator = false,
  useMap,
  format,
  onLoad,
}: FixedSize) {
  const sized = { image, width, height };
  if (loadingIndicator) return <ImageWithLoadingIndicator {...sized} />;
  if (!useMap) return <Image {...sized} onLoad={onLoad} />;
  return (
    <Image
      {...sized}
      format={format}
      useMap={`#${useMap}`}
      dataNaturalWidth={image?.maxWidth}
      onLoad={onLoad}
    />
  );
}
