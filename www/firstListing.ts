import { productSearchPath } from "@app/api/productSearchPath";
import { getRequestFacets } from "@app/utils/filterPaths";
import { registerNetworkInfo } from "@app/utils/networkutils";
import type { Config } from "@core/configuration/configuration";
import type { ListingAnswer } from "@core/product/received";
import { envelopeOf } from "@core/transport/outcome";
import type { RequestResult } from "@core/transport/types";
import { preloadPicture } from "./preloadFirstPicture";

/** The canonical addresses of a category and of a search, with their filters. Other forms are rare, and wait. */
const LISTING = /^\/(?:s|[^/]+?-(C\d[C\d]*))((?:\/v_[^/]+)*)$/;
/** As many as a phone shows whole. */
const FIRST_TILES = 4;

/** Where the customer opens a listing: loads its screen, the category tree and its first page, side by side. */
export function askForListing(config: Config, ask: (path: string) => Promise<RequestResult>) {
  const { pathname, search } = window.location;
  const [isListing, code, filters = ""] = pathname.match(LISTING) ?? [];
  if (!isListing) return undefined;

  // The connection decides how long a page is.
  registerNetworkInfo();
  const category = code ? `${code}-categories` : "";
  const page = productSearchPath(config, 0, category, search.replace("?", "&"), getRequestFacets(filters));
  const firstPage = ask(`/rest/mobile/v2/product/${page}`);
  import("@app/components/productlisting/ProductListing").catch(console.error);
  // Last, for it is small: it loses least where it has to wait for a connection.
  const tree = ask(`/m/mobile/${config.get("countryCode")}/v1/navigation`);
  return { firstPage, tree };
}

export function preloadTiles(config: Config, { answer }: RequestResult) {
  const page = envelopeOf<ListingAnswer>(answer?.body).data;
  const height = config.get("dimensions.productTileImageHeight");
  for (const item of page?.listingData?.slice(0, FIRST_TILES) ?? []) {
    if (!("selectedVariantCode" in item)) continue;
    const image = item.variantProductWrapperMap?.[item.selectedVariantCode]?.data.images?.[0];
    if (image) preloadPicture(config, image, { width: 0, height });
  }
}
