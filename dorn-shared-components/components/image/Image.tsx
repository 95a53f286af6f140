import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import type { Media } from "@core/urls/media";
import { createImageUrl } from "@shared/utils/createImageUrl";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import "./Image.css";

export interface PictureSource {
  imageSource: Media;
  /** Media query that limits the source. */
  media?: string;
  /** How wide the picture is shown; as wide as the window when not given. */
  sizes?: string;
}

interface ImageProps {
  /** Shown where none of the picture sources fits; gives the text for those who do not see it. */
  defaultImageSource?: Media;
  defaultImageWidth?: number;
  height?: number;
  pictureSources?: PictureSource[];
  /** Takes the place of the default image's address. */
  absoluteUrl?: string;
  /** For pictures of a long list. */
  loading?: "lazy";
  className?: string;
  /** Take the place of the two elements' own classes. */
  classNameWrapper?: string;
  classNameImage?: string;
}

/** A picture of which the browser picks the file for its width and the screen's density. */
export const Image = ClassNamePrefix(function Image({
  defaultImageSource = {},
  defaultImageWidth = 1200,
  height,
  pictureSources = [],
  absoluteUrl,
  loading,
  className,
  classNameWrapper,
  classNameImage,
}: ImageProps) {
  const { config } = useAppContext();
  const address = absoluteUrl || createImageUrl(config, defaultImageSource, defaultImageWidth, height);
  return (
    <picture className={classNameWrapper || clsx("object-fit-image-picture", className)}>
      {pictureSources.map(({ imageSource, media, sizes = "100vw" }) => {
        const srcSet = buildSrcSet(config, imageSource);
        // A source without a file would win over the default image and show nothing.
        return srcSet && <source key={`${media} ${srcSet}`} srcSet={srcSet} media={media} sizes={sizes} />;
      })}
      <img
        loading={loading}
        src={address || undefined}
        alt={defaultImageSource.altText ?? ""}
        className={classNameImage || clsx("object-fit-image", className)}
      />
    </picture>
  );
});

function buildSrcSet(config: Config, image: Media): string {
  return (config.get("srcSetImageSizes") ?? [])
    .map((width) => ({ width, url: createImageUrl(config, image, width) }))
    .filter(({ url }) => url)
    .map(({ width, url }) => `${url} ${width}w`)
    .join(",");
}
