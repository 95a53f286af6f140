/*
 * Finds the first picture anywhere in a page's content and has the browser fetch it early through
 * a preload link in the head. The listing and the product use the same last step with sizes of
 * their own. An answer without a picture, or a picture without a usable source, leaves the head as
 * it is.
 */
import { createImageUrl, type ImageSize } from "@app/utils/mediaUrls";
import { registerNetworkInfo } from "@app/utils/networkutils";
import type { Config } from "@core/configuration/configuration";
import { getViewportWidth } from "@core/device/viewport";
import type { Media } from "@core/urls/media";

/** Loads the picture at the head of a content page, as wide as the window, before the page can be drawn. */
export function preloadFirstPicture(config: Config, page: unknown): void {
  // The connection decides how fine it is.
  registerNetworkInfo();
  const image = firstPictureIn(page);
  // A picture of 300 stays at 300 in a window of 390, and one of 2000 is asked for at 390.
  const width = Math.min(image?.maxWidth ?? 0, getViewportWidth());
  if (image) preloadPicture(config, image, { width });
}

export function preloadPicture(
  config: Config,
  image: Media,
  size: ImageSize,
  sourceSetOf?: (url: string) => string,
): void {
  const sources = createImageUrl(config, image, { ...size, quality: image.quality });
  // Only the first source gets a link, since a second one would load the same picture again in
  // another format.
  const [best] = Array.isArray(sources) ? sources : [];
  if (!best) return;
  const link = document.createElement("link");
  Object.assign(link, { rel: "preload", as: "image", type: `image/${best.format}`, fetchPriority: "high" });
  // With a source set the browser picks the address itself, so no single one is named beside it.
  if (sourceSetOf) link.imageSrcset = sourceSetOf(best.url);
  else link.href = best.url;
  document.head.append(link);
}

function firstPictureIn(content: unknown): Media | undefined {
  if (typeof content !== "object" || content === null) return undefined;
  if (isPicture(content)) return content;
  // Goes depth first in the order of the keys, so the picture found is the first in the content,
  // not the largest.
  for (const part of Object.values(content)) {
    const picture = firstPictureIn(part);
    if (picture) return picture;
  }
}

const isPicture = (record: object): record is Media => "maxWidth" in record && "hashCode" in record;
