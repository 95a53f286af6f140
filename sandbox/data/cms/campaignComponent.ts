import type { CmsComponent } from "@core/cms/types";
import type { FlatPriceItem } from "@core/product/received";
import { campaigns } from "@sandbox/data/campaigns";
import { products } from "@sandbox/data/products";
import type { Text } from "@sandbox/texts/text";
import { component } from "./content";

/** The products of a campaign, which come with the component itself. */
export const campaignComponent = (title: Text, campaign: string) =>
  component<CmsComponent & { items: FlatPriceItem[] }>("CmsFredhopperCampaignComponent", {
    title,
    items: products
      .filter(({ code }) => campaigns[campaign]?.includes(code))
      .map(({ code, name, picture, price, oldPrice, eyecatcher }) => ({
        code,
        name,
        image: { hashCode: picture, altText: name },
        price: { euros: price },
        oldPrice: oldPrice && { euros: oldPrice },
        cssClasses: eyecatcher?.join(" "),
      })),
  });
