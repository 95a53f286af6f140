/*
 * Passes markup through the link rewriting first, then puts the media host before picture
 * addresses that name no host.
 */
import type { Config } from "@core/configuration/configuration";
import { correctProtocolRelativeUrl, isAbsoluteUrl } from "@core/urls/address";
import { type RewriteOptions, replaceATags } from "./replaceATags";
import { attribute, replaceTags } from "./tags";

/** Rewrites links, and lets pictures come from the media host; null for empty markup. */
export function replaceImgTags(
  config: Config,
  markup: string | null | undefined,
  options?: RewriteOptions,
): string | null {
  const linked = replaceATags(config, markup, options);
  // Markup of nothing but comments is empty by now, so it gives null too.
  if (!linked) return null;
  const mediaHost = config.get("baseHybrisImageUrl") ?? "";
  return replaceTags(linked, "img", (attributes) =>
    attributes.map((entry) =>
      entry.name === "src" && entry.value ? attribute("src", pictureAddress(mediaHost, entry.value)) : entry,
    ),
  );
}

function pictureAddress(mediaHost: string, written: string): string {
  const address = correctProtocolRelativeUrl(written);
  // The two are joined without a slash between: "/a.png" becomes the host followed by "/a.png",
  // while "data:" pictures stay whole.
  return isAbsoluteUrl(address) || /^(?:data|blob):/.test(address) ? address : mediaHost + address;
}
