import { createImageUrl, type ImageOptions, type ImageSize, type ImageSource } from "@app/utils/urlutils";
import { getViewportWidth } from "@core/device/viewport";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import type { Media } from "@core/urls/media";
import { isEmpty } from "@core/values/isEmpty";
import { isSameData } from "@core/values/isSameData";
import {
  type CSSProperties,
  type ReactEventHandler,
  type Ref,
  type RefObject,
  useEffect,
  useRef,
  useState,
} from "react";
import { getDimensionsFromParentNode } from "./getDimensionsFromParentNode";

export interface ImageProps {
  /** A picture's record or its address; an empty one draws nothing. */
  image?: Media | string | null;
  /** In pixels of the layout, as are the heights. Without any size the picture takes that of its surroundings. */
  width?: number;
  height?: number;
  /** Height to ask the image service for, where it is not the height shown. */
  imageHeight?: number;
  /** Makes a choice of sizes of an address, for a picture that the style sheet enlarges. */
  sourceSetOf?: (url: string) => string;
  format?: "jpg" | "png-alpha" | "png" | "gif";
  /** Stands in the picture's place until the room for it is measured. */
  placeholder?: string;
  /** Off: a picture without a size is as wide as the window, and nothing is measured. */
  usePlaceholder?: boolean;
  /** Draw nothing before `isVisible` says that the picture is in view. */
  lazyLoad?: boolean;
  isVisible?: boolean;
  /** Lets the browser wait until the picture comes near the window. */
  loading?: "lazy";
  onLoad?: ReactEventHandler<HTMLImageElement>;
  onError?: ReactEventHandler<HTMLImageElement>;
  className?: string;
  style?: CSSProperties;
  useMap?: string;
  /** The picture's own width, from which an image map scales its areas. */
  dataNaturalWidth?: number;
}

/** One white pixel. */
export const DEFAULT_PLACEHOLDER =
  "data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAAAXNSR0IArs4c6QAAAAtJREFUCB1j+A8EAAn7A/0Mu1vnAAAAAElFTkSuQmCC";

/** A picture of the image service, loaded in the size that it is shown in. */
export function Image({
  image,
  imageHeight,
  placeholder = DEFAULT_PLACEHOLDER,
  usePlaceholder = true,
  lazyLoad,
  isVisible,
  ...shown
}: ImageProps) {
  if (!image || isEmpty(image) || (lazyLoad && !isVisible)) return null;
  const hasSize = imageHeight || shown.height || shown.width;
  return usePlaceholder && !hasSize ? (
    <MeasuredImage image={image} placeholder={placeholder} {...shown} />
  ) : (
    <SizedImage image={image} imageHeight={imageHeight} {...shown} />
  );
}

interface ShownImageProps
  extends Omit<
    ImageProps,
    "image" | "imageHeight" | "placeholder" | "usePlaceholder" | "lazyLoad" | "isVisible"
  > {
  image: Media | string;
}

function SizedImage({ imageHeight, ...properties }: ShownImageProps & { imageHeight?: number }) {
  const { image, height } = properties;
  const width = Math.min(properties.width ?? 0, getViewportWidth());
  const sources = useKeptSources(image, useSources(properties, { width, height: imageHeight || height }));
  const room = { width, height: height || heightOf(image, width) };
  const imageRef = useImageElement();
  return <Picture ref={imageRef} sources={sources} {...properties} {...room} />;
}

/** Shows the placeholder first, finds out how much room there is, and then loads a picture of that size. */
function MeasuredImage({ placeholder, ...properties }: ShownImageProps & { placeholder: string }) {
  const imageRef = useImageElement();
  const [room, setRoom] = useState<ImageSize>();
  const placeholderImageSources = useSources(properties, room && sizeFor(room));

  useEffect(() => setRoom(getDimensionsFromParentNode(imageRef.current)), [imageRef]);

  return (
    <Picture
      ref={imageRef}
      sources={room ? placeholderImageSources : placeholder}
      {...properties}
      {...room}
    />
  );
}

/** Upright boxes get a square picture, which fills them whatever its shape. */
function sizeFor({ width = 0, height = 0 }: ImageSize): ImageSize {
  return height > width ? { width: Math.min(height, getViewportWidth()), height } : { width, height };
}

/** The height that belongs to a width, where the picture's record knows its shape. */
function heightOf(image: Media | string, width: number): number | undefined {
  if (typeof image === "string" || !image.maxWidth || !image.maxHeight) return undefined;
  return Math.round((width * image.maxHeight) / image.maxWidth);
}

/** A picture of the server's page may have loaded before anybody listened: it then says so again. */
function useImageElement(): RefObject<HTMLImageElement | null> {
  const imageRef = useRef<HTMLImageElement>(null);
  useEffect(() => {
    const image = imageRef.current;
    if (!environment().initialSSRClientRender || !image?.complete) return;
    image.dispatchEvent(new Event(image.naturalWidth ? "load" : "error"));
  }, []);
  return imageRef;
}

type Sources = ReturnType<typeof createImageUrl>;

function useSources({ image, format }: ShownImageProps, size?: ImageSize): Sources {
  const { config } = useAppContext();
  const options: ImageOptions = { ...size, format };
  if (typeof image !== "string") options.quality = image.quality;
  return createImageUrl(config, image, options);
}

/** What the server's page has begun to load stays, though the browser would have chosen another size. */
function useKeptSources(image: Media | string, sources: Sources): Sources {
  const [served] = useState(() => (environment().initialSSRClientRender ? { image, sources } : null));
  return served && isSameData(served.image, image) ? served.sources : sources;
}

interface PictureProps extends ShownImageProps {
  sources: Sources;
  ref?: Ref<HTMLImageElement>;
}

function Picture({
  sources,
  sourceSetOf,
  image,
  format = "jpg",
  width,
  height,
  dataNaturalWidth,
  ...img
}: PictureProps) {
  if (!sources) return null;
  const source = typeof sources === "string" ? sources : addressOf(sources, format);
  const picture = (
    <img
      {...img}
      src={source}
      alt={(typeof image !== "string" && image.altText) || ""}
      // They keep the picture's place in the page while it loads.
      width={width || undefined}
      height={height || undefined}
      data-natural-width={dataNaturalWidth}
    />
  );
  if (typeof sources === "string") return picture;
  return (
    <picture data-tracking-scope="Image">
      {sources.map(({ format, url }) => (
        <source key={format} srcSet={sourceSetOf?.(url) ?? url} type={`image/${format}`} />
      ))}
      {picture}
    </picture>
  );
}

const addressOf = (sources: ImageSource[], format: string) =>
  sources.find((source) => source.format === format)?.url;
