/*
 * Serves product lists for content pages, either several campaigns at once or a plain list of
 * codes. Both routes hand their codes to cellItems, which looks up each product, adds the shop's
 * ratings and turns it into the item that searches also use.
 */
import type { Campaign, CellData } from "@core/product/received";
import { campaigns } from "@sandbox/data/campaigns";
import { findProduct } from "@sandbox/data/products";
import type { Call, Family } from "./endpoints";
import { searchItem } from "./productTiles";
import { asRated } from "./ratingBook";

interface CampaignQuery {
  campaignSearchList?: { campaignId?: string; maxShown?: number }[];
}

/** The products of content pages, by campaign or by their codes. */
export const productCells: Family = ({ v2 }) => {
  v2.get<{ campaigns: Campaign[] }>("/campaign", (call) => {
    // The search arrives as JSON inside a query parameter; without it no campaign is answered. An
    // unknown campaignId keeps its place with an empty list, and a missing maxShown lets slice
    // take all codes.
    const { campaignSearchList = [] }: CampaignQuery = JSON.parse(call.query.search ?? "{}");
    return {
      campaigns: campaignSearchList.map(({ campaignId = "", maxShown }) => ({
        campaignId,
        items: cellItems(call, campaigns[campaignId]?.slice(0, maxShown) ?? []),
      })),
    };
  });

  v2.get<CellData>("/product/cellData", (call) => ({
    listingData: cellItems(call, (call.query.codes ?? "").split(",")),
  }));
};

/**
 * Keeps the order of the codes and skips unknown ones, so the list can be shorter than what was
 * asked for.
 */
const cellItems = ({ shop, country }: Call, codes: string[]) =>
  codes.flatMap((code) => {
    const product = findProduct(code);
    return product ? [searchItem(country, asRated(shop, product))] : [];
  });
