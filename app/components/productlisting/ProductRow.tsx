/*
 * Draws one row of the listing with up to two tiles, each a campaign or a product. The row is
 * memoized, so it is drawn again only when its props, its own state or the context and hooks it
 * reads change; callers should keep row objects identical while their content is unchanged.
 */
import { CampaignTile } from "@app/components/product/CampaignTile";
import { ProductTile } from "@app/components/product/ProductTile";
import { isCampaign } from "@app/utils/convertProducts";
import type { ListingRow } from "@core/listing/types";
import type { ListingItem } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { memo, useState } from "react";

export const ProductRow = memo(function ProductRow({
  row,
  productUrl,
  isFar,
}: {
  row: ListingRow;
  productUrl?: string;
  /** Lies far below the window when the page opens. */
  isFar: boolean;
}) {
  const { config } = useAppContext();
  const isServerMarkup = useServerMarkup();
  // Only the server's page has such rows, and the list drops them when it takes over: their pictures wait.
  const [loading] = useState(isServerMarkup && isFar ? ("lazy" as const) : undefined);
  // Two tiles share the width, rounded down to whole pixels: 375 gives 187.
  const maxWidth = Math.floor(useViewportWidth() / 2);
  // Without a second item the product tile gets the class fullrow.
  const [first, second] = row.products;

  function tileOf(item: ListingItem) {
    if (isCampaign(item)) return <CampaignTile campaign={item} loading={loading} />;
    // The type is compared without regard to case. An item of another type, or of none, leaves an
    // empty cell instead of a broken tile.
    if (item.type?.toLowerCase() !== "productdata") return <div />;
    // Missing rating data counts as disabled with no stars, so stars need the shop's support, the
    // product's flag and a value above 0.
    const { ratingEnabled = false, ratingStars = 0 } = item.ratingData ?? {};
    return (
      <ProductTile
        product={item}
        productUrl={productUrl}
        className={second ? undefined : "fullrow"}
        maxWidth={maxWidth}
        imageHeight={config.get("dimensions.productTileImageHeight")}
        loading={loading}
        showRatings={config.supports("ratings") && ratingEnabled && ratingStars > 0}
        readonlyRatings
        showAvailabilityInfo
        showEnergyLabel
      />
    );
  }

  return (
    <div className="productlist__row">
      {first && tileOf(first)}
      {second && tileOf(second)}
    </div>
  );
});
