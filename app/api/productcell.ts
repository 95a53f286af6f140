/*
 * Fetches campaigns and product cells for content pages, with the whole question in the query of a
 * GET to the desktop v2 address.
 */
import type { CampaignSearch } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import type { Campaign, CellData } from "@core/product/received";
import { safeEncode } from "@core/urls/safeEncode";
import { createApiForEndpoint, type RequestOptions } from "./createApiForEndpoint";

const desktop: RequestOptions = { apiVersion: "v2", deviceType: "desktop" };

/** The products of content pages. */
export function productcell(config: Config) {
  const api = createApiForEndpoint("", config);
  return {
    getProductCellCampaignContent(
      cmsPageCode: string,
      campaignSearchList: CampaignSearch[],
      productCode?: string,
    ) {
      // The search travels as one encoded JSON value. JSON.stringify leaves out an undefined
      // productCode.
      const query = safeEncode(JSON.stringify({ cmsPageCode, productCode, campaignSearchList }));
      return api.get<{ campaigns?: Campaign[] }>(`campaign?search=${query}`, desktop);
    },
    // Codes are encoded one by one and joined with plain commas; an empty list still sends a
    // request, with "codes=" and no value.
    getProductCellData: (codes: string[] = []) =>
      api.get<CellData>(`product/cellData?codes=${codes.map(safeEncode).join(",")}`, desktop),
  };
}
