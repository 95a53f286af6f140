/*
 * Builds the sample products by sending the sandbox's records through the app's own converters, so
 * that components get the shape those produce.
 */
import { convertProduct } from "@app/utils/convertProductRecord";
import { convertRESTSearchV2DTO } from "@app/utils/convertProducts";
import type { ListingProduct, ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { productRecord } from "@sandbox/backend/productRecord";
import { searchItem } from "@sandbox/backend/productTiles";
import { isCountryCode } from "@sandbox/data/countries";
import { products } from "@sandbox/data/products";
import { useMemo } from "react";

export type SampleProduct = ListingProduct & ProductRecord;

/** The sandbox's range in this shop's country, each product with all that a tile and a basket know of it. */
export function useSampleProducts(): SampleProduct[] {
  const { config } = useAppContext();
  // Keeps the same array between renders until the configuration changes. The country code is put
  // in lower case before the check, and one the sandbox doesn't know gives an empty list.
  return useMemo(() => {
    const country = config.get("countryCode")?.toLowerCase() ?? "";
    if (!isCountryCode(country)) return [];
    // Later spreads win: where both converters set a field, the product record's value stays.
    return products.map((product) => ({
      ...convertRESTSearchV2DTO([searchItem(country, product)])[0],
      ...convertProduct(config, productRecord(country, product)),
      alreadySold: product.bargain?.isSold,
    }));
  }, [config]);
}
