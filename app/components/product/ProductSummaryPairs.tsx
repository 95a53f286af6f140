import { formatSummaryPairs } from "@app/utils/formatSummaryPairs";
import { useAppContext } from "@core/react/AppContext";

/** The main attributes of a product in one line; Dornvale itself shows none. */
export function ProductSummaryPairs({ productSummaryPairs }: { productSummaryPairs?: string }) {
  const { config } = useAppContext();
  if (config.isVok || !productSummaryPairs) return null;
  return <div className="product__summary">{formatSummaryPairs(productSummaryPairs)}</div>;
}
