import type { ListingProduct, ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { productRecord } from "@sandbox/backend/productRecord";
import { isCountryCode } from "@sandbox/data/countries";
import { products } from "@sandbox/data/products";
import { useMemo } from "react";

export type SampleProduct = ListingProduct & ProductRecord;

/** The sandbox's range, as its back end sends it to this shop's country. */
export function useSampleProducts(): SampleProduct[] {
  const { config } = useAppContext();
  const country = config.get("countryCode")?.toLowerCase() ?? "";
  return useMemo(
    () => (isCountryCode(country) ? products.map((product) => productRecord(country, product)) : []),
    [country],
  );
}
