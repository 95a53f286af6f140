import type { Config } from "@core/configuration/configuration";
import { getViewportWidth } from "@core/device/viewport";
import { environment } from "@core/environment";
import { isAbsoluteUrl, isProtocolRelativeUrl } from "@core/urls/address";
import { type Media, seoTail } from "@core/urls/media";
import { replaceQueryParam, replaceQueryParams } from "@core/urls/queryParams";
import { devicePixelRatioForImages } from "./domutils";
import { getNetworkProps } from "./networkutils";

/** One of the formats in which a browser may take an image. */
export interface ImageSource {
  format?: string;
  url: string;
}

export interface ImageSize {
  width?: number;
  height?: number;
}

export interface ImageOptions extends ImageSize {
  /** Do not ask for double the pixels on a dense screen. */
  disableRatio?: boolean;
  format?: string;
  quality?: number;
  /** Offer a WebP source first. */
  webp?: boolean;
}

/** The image service makes no larger images. */
const MAX_IMAGE_PIXELS = 8000;

const networkProfile = () => getNetworkProps(environment().networkEffectiveType);

/**
 * The sources of an image: WebP first, then the wanted format. A file on the shop's own server has one address
 * and no sources; a record that names no file gives null.
 */
export function createImageUrl(
  config: Config,
  image: Media | string,
  options: ImageOptions = {},
): ImageSource[] | string | null {
  const { format = "jpg", webp = true } = options;
  const parameters = imageParameters({ ...options, format });

  if (typeof image === "string") {
    const url = setImageProtocol(config, `${withImageFormat(image, format)}?${parameters}`);
    return imageSources(url, format, webp);
  }

  const file = fileOf(image);
  const address = file ?? image.url;
  if (!address) return null;
  if (image.mediaProvider === "HYBRIS") return onDesktopShop(config, address);

  const query = parameters + (isPdf(image) ? "&pecrop=50,50,50,50" : "");
  if (file) {
    const url = `${config.get("baseImageUrl")}${file}${seoTail(image)}?${query}`;
    return imageSources(url, format, webp);
  }
  const separator = address.includes("?") ? "&" : "?";
  return imageSources(`${setImageProtocol(config, address)}${separator}${query}`, format, webp);
}

function imageParameters({ width, height, disableRatio, format, quality }: ImageOptions): string {
  const { images } = networkProfile();
  const pixels = getImageDimensions(width, height, disableRatio);
  return [
    `qlt=${quality === undefined ? images.quality : quality * images.qualityFactor}`,
    "strip=true",
    "bg=white",
    pixels.width && `w=${pixels.width}`,
    pixels.height && `h=${pixels.height}`,
    format && `fmt=${format}`,
  ]
    .filter(Boolean)
    .join("&");
}

function imageSources(url: string, format: string, webp: boolean): ImageSource[] {
  const wanted = { format, url };
  return webp ? [{ format: "webp", url: replaceQueryParam(url, "fmt", "webp") }, wanted] : [wanted];
}

/** The address of an image without its query and with the ending of the format. */
function withImageFormat(url: string, format: string): string {
  const base = url.replace(/\?.*/s, "");
  const extension = /\.(jpg|png-alpha|png|gif)$/;
  if (!extension.test(base)) return `${base}.jpg`;
  return format ? base.replace(extension, `.${format}`) : base;
}

/** The name by which the image service knows a picture. */
export function fileOf(media: Media): string | undefined {
  const { fileName, filename, hashCode, hashcode, publishedHashCode, cdnFilename } = media;
  return fileName || filename || hashCode || hashcode || publishedHashCode || cdnFilename;
}

function isPdf({ fileName, filename, fileExtension }: Media): boolean {
  return fileExtension === "pdf" || (fileName || filename || "").toLowerCase().includes(".pdf");
}

function onDesktopShop(config: Config, address: string): string {
  return isAbsoluteUrl(address) ? address : `${config.get("desktopBaseUrl") ?? ""}${address}`;
}

/** The pixels to ask for: never wider than the window, doubled for dense screens, within the service's limit. */
function getImageDimensions(width?: number, height?: number, disableRatio = false): ImageSize {
  const viewportWidth = getViewportWidth();
  const isWindowWide = width ? width > viewportWidth : !height;
  const size = isWindowWide ? { width: viewportWidth, height: 0 } : { width, height };

  const density = environment().initialSSRClientRender ? 1 : devicePixelRatioForImages(disableRatio);
  const larger = Math.max(size.width ?? 0, size.height ?? 0);
  const hasBoth = size.width !== undefined && size.height !== undefined;
  const isCapped = hasBoth && density * larger > MAX_IMAGE_PIXELS;
  const scale = (pixels?: number) =>
    pixels && Math.trunc(isCapped ? (pixels * MAX_IMAGE_PIXELS) / larger : pixels * density);
  return { width: scale(size.width), height: scale(size.height) };
}

/** The phone app's page has no web address of its own from which an image could take its protocol. */
function setImageProtocol(config: Config, url: string): string {
  const lacksProtocol = environment().isNative && isProtocolRelativeUrl(url);
  return lacksProtocol ? `${config.get("defaultImageProtocolPrefix")}${url}` : url;
}

export function createVideoUrl(config: Config, videoCode: string): string {
  const preset = networkProfile().videoPreset || config.get("videoPreset");
  return `${config.get("baseVideoUrl")}${videoCode}${preset}`;
}

export function createVideoPoster(config: Config, { hashCode }: Media, size: ImageSize): string {
  const { width, height } = getImageDimensions(size.width, size.height);
  const url = `${config.get("baseVideoUrl")}${hashCode}.jpg`;
  return replaceQueryParams(url, { qlt: networkProfile().images.quality, h: height, w: width });
}

export function createDatasheetUrl(config: Config, product: { dataSheetUrl?: string }): string | null {
  return product.dataSheetUrl ? onDesktopShop(config, product.dataSheetUrl) : null;
}
