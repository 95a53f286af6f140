import type { Campaign, CellData } from "@core/product/received";
import { campaigns } from "@sandbox/data/campaigns";
import type { CountryCode } from "@sandbox/data/countries";
import { findProduct } from "@sandbox/data/products";
import type { Family } from "./endpoints";
import { searchItem } from "./productTiles";

interface CampaignQuery {
  campaignSearchList?: { campaignId?: string; maxShown?: number }[];
}

/** The products of content pages, by campaign or by their codes. */
export const productCells: Family = ({ v2 }) => {
  v2.get<{ campaigns: Campaign[] }>("/campaign", ({ country, query }) => {
    const { campaignSearchList = [] }: CampaignQuery = JSON.parse(query.search ?? "{}");
    return {
      campaigns: campaignSearchList.map(({ campaignId = "", maxShown }) => ({
        campaignId,
        items: cellItems(country, campaigns[campaignId]?.slice(0, maxShown) ?? []),
      })),
    };
  });

  v2.get<CellData>("/product/cellData", ({ country, query }) => ({
    listingData: cellItems(country, (query.codes ?? "").split(",")),
  }));
};

const cellItems = (country: CountryCode, codes: string[]) =>
  codes.flatMap((code) => {
    const product = findProduct(code);
    return product ? [searchItem(country, product)] : [];
  });
