/*
 * Draws a campaign as a linked picture whose height comes from the configuration. The campaign's
 * id is put on the outer element as tracking code, while the link inside has a tracking scope of
 * its own.
 */
import { Image } from "@app/components/common/Image";
import { LinkComponent } from "@app/components/common/LinkComponent";
import type { CampaignRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";

interface CampaignTileProps {
  campaign: CampaignRecord;
  /**
   * Handed on to the image; left out, it leaves the choice to that component.
   */
  loading?: "lazy";
}

/** An advertisement in the place of a product. */
export function CampaignTile({ campaign, loading }: CampaignTileProps) {
  const { config } = useAppContext();
  const { id, link, imageUrl, altText } = campaign;
  const height = config.get("dimensions.campaignTileImageHeight");
  return (
    <div className="campaigntile" data-tracking-scope="Campaign" data-tracking-code={id}>
      <LinkComponent href={link} className="campaign" dataTrackingScope="campaignLink">
        <Image image={{ url: imageUrl, altText }} height={height} loading={loading} />
      </LinkComponent>
    </div>
  );
}
