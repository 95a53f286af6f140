/*
 * Renders the summary of a configured product and the first of its data sheets, both taken from
 * configuredProductData.
 */
import type { ProductBase } from "@core/product/types";
import { memo } from "react";
import { ConfigurationSummary } from "./ConfigurationSummary";
import { DatasheetLink } from "./DatasheetLink";

interface ProductConfiguredFragmentProps {
  product?: Partial<ProductBase>;
  showConfigurationSummary?: boolean;
}

/** What a customer has chosen in the product configurator. */
export const ProductConfiguredFragment = memo(function ProductConfiguredFragment({
  product: { configuredProduct, configuredProductData = {} } = {},
  showConfigurationSummary = true,
}: ProductConfiguredFragmentProps) {
  // Data without the flag shows nothing, while the flag without data goes on with an empty object.
  if (!configuredProduct || !showConfigurationSummary) return null;
  return (
    <>
      <ConfigurationSummary configuration={configuredProductData} />
      <DatasheetLink configuredProduct datasheet={configuredProductData.datasheets?.[0]} />
    </>
  );
});
