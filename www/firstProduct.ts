import { registerNetworkInfo } from "@app/utils/networkutils";
import { PRODUCT_PICTURE_HEIGHT, productPictureSet } from "@app/utils/productPictures";
import type { Config } from "@core/configuration/configuration";
import type { ProductAnswer } from "@core/product/received";
import { envelopeOf } from "@core/transport/outcome";
import type { RequestResult } from "@core/transport/types";
import { preloadPicture } from "./preloadFirstPicture";

const PRODUCT = /^\/p\/(?:[^/]*-)?(\d+)$/;

/** Where the customer opens a product: loads its screen, its record and its first picture, side by side. */
export function askForProduct(config: Config, ask: (path: string) => Promise<RequestResult>) {
  const code = window.location.pathname.match(PRODUCT)?.[1];
  if (!code) return;

  // The connection decides how fine the picture is.
  registerNetworkInfo();
  void ask(`/m/mobile/${config.get("countryCode")}/v1/product/${code}`).then(({ answer }) => {
    const first = envelopeOf<ProductAnswer>(answer?.body).data?.product?.medias?.[0];
    if (first && first.className !== "RESTVideoDTO") {
      preloadPicture(config, first, { width: 0, height: PRODUCT_PICTURE_HEIGHT }, productPictureSet);
    }
  });
  import("@app/components/productdetails/ProductDetails").catch(console.error);
}
