import { replaceQueryParams } from "@app/utils/urlutils";

/** The picture in the size of the menu, as a value for a style. Quoted, so that no address can end the style. */
export function menuIcon(address: string): string {
  const resized = replaceQueryParams(address, { w: 45, h: 45, qlt: 90, upscale: "true" });
  return `url(${JSON.stringify(resized)})`;
}
