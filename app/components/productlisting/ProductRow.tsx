import { Image } from "@app/components/common/Image";
import { LinkComponent } from "@app/components/common/LinkComponent";
import { ProductTile } from "@app/components/product/ProductTile";
import { isCampaign } from "@app/utils/convertProducts";
import type { ListingRow } from "@core/listing/types";
import type { CampaignRecord, ListingItem } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { memo } from "react";

export const ProductRow = memo(function ProductRow({
  row,
  productUrl,
}: {
  row: ListingRow;
  productUrl?: string;
}) {
  const { config } = useAppContext();
  const maxWidth = Math.floor(useViewportWidth() / 2);
  const [first, second] = row.products;

  function tileOf(item: ListingItem) {
    if (isCampaign(item)) {
      return <CampaignTile campaign={item} imageHeight={config.get("dimensions.campaignTileImageHeight")} />;
    }
    if (item.type?.toLowerCase() !== "productdata") return <div />;
    const { ratingEnabled = false, ratingStars = 0 } = item.ratingData ?? {};
    return (
      <ProductTile
        product={item}
        productUrl={productUrl}
        className={second ? undefined : "fullrow"}
        maxWidth={maxWidth}
        imageHeight={config.get("dimensions.productTileImageHeight")}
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

function CampaignTile({ campaign, imageHeight }: { campaign: CampaignRecord; imageHeight?: number }) {
  const { id, link, imageUrl, altText } = campaign;
  return (
    <div className="campaigntile" data-tracking-scope="Campaign" data-tracking-code={id}>
      <LinkComponent href={link} className="campaign" dataTrackingScope="campaignLink">
        <Image image={{ url: imageUrl, altText }} height={imageHeight} />
      </LinkComponent>
    </div>
  );
}
