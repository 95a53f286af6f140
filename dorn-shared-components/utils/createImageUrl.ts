import type { Config } from "@core/configuration/configuration";
import { type Media, seoTail } from "@core/urls/media";
import { objectToQuerystring } from "./queryStrings";

/** The address of an image in the pixels that the caller has worked out; empty without a file. */
export function createImageUrl(config: Config, media: Media, width?: number, height?: number): string {
  const file = media.filename || media.hashCode || media.cdnFilename || media.url;
  if (!file) return "";
  if (media.mediaProvider === "HYBRIS") return `${config.get("desktopBaseUrl") ?? ""}${file}`;

  const size = { w: width || undefined, h: height || undefined, sm: width || height ? "MC" : undefined };
  return `${config.get("baseImageUrl")}${file}${seoTail(media)}?${objectToQuerystring(size)}`;
}
