import type { Campaign, CampaignSearch, CellData } from "@core/cms/productCells";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint, type RequestOptions } from "./createApiForEndpoint";

const desktop: RequestOptions = { apiVersion: "v2", deviceType: "desktop" };

/** The products of content pages. */
export function productcell(config: Config) {
  const api = createApiForEndpoint("", config);
  return {
    getProductCellCampaignContent(
      cmsPageCode: string,
      campaignSearchList: CampaignSearch[],
      productCode?: string | null,
    ) {
      const search = { cmsPageCode, productCode: productCode ?? undefined, campaignSearchList };
      const query = encodeURIComponent(JSON.stringify(search));
      return api.get<{ campaigns?: Campaign[] }>(`campaign?search=${query}`, desktop);
    },
    getProductCellData: (codes: string[] = []) =>
      api.get<CellData>(`product/cellData?codes=${codes.map(encodeURIComponent).join(",")}`, desktop),
  };
}
