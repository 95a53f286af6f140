import { replaceQueryParam } from "@core/urls/queryParams";

/** In which the product screen asks for its pictures and videos. */
export const PRODUCT_PICTURE_HEIGHT = 153;

/** Their box is about twice as high, so the browser gets larger sizes too and takes the one for its screen. */
export const productPictureSet = (url: string) =>
  [0.5, 1, 2]
    .map((density) => `${replaceQueryParam(url, "h", 2 * PRODUCT_PICTURE_HEIGHT * density)} ${density}x`)
    .join(", ");
