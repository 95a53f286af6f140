import { type AppRequest, read, readCached } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { productcell } from "@app/api/productcell";
import type { RootState } from "@app/reducer/reducers";
import type { CampaignSearch } from "@core/cms/types";

/** Loads the products of campaigns in one request. */
export function getProductCellCampaignContent(
  cmsPageCode: string,
  campaignSearchList: CampaignSearch[],
  productCode?: string,
): AppRequest {
  return read({
    type: actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT,
    // A dialog or the search may ask while the page behind it still waits.
    key: JSON.stringify([cmsPageCode, campaignSearchList]),
    send: async ({ config }) => ({
      ...(await productcell(config).getProductCellCampaignContent(
        cmsPageCode,
        campaignSearchList,
        productCode,
      )),
      cmsPageCode,
    }),
  });
}

export interface CellDataRequest {
  /** Says what the products are for, and so where they are kept. */
  actionTypeSufix: "RECENTLYVIEWED" | "HOTSPOT";
  /** The component that they belong to, where each keeps its own. */
  componentCode?: string;
  productCodes?: string[];
}

/** Loads products by their codes. */
export function getProductCellDataContent({
  actionTypeSufix,
  componentCode: cacheId = "",
  productCodes = [],
}: CellDataRequest): AppRequest {
  const send = ({ config }: RootState) => productcell(config).getProductCellData(productCodes);
  return actionTypeSufix === "HOTSPOT"
    ? readCached({ type: actiontypes.REQUEST_PRODUCTCELL_HOTSPOT_CONTENT, cacheId, send })
    : read({ type: actiontypes.REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT, send });
}

/** Loads what the recommendation service has recommended for a place. */
export function getPeeriusProductCellDataContent(variantCodes: string[], position: string): AppRequest {
  return read({
    type: actiontypes.REQUEST_PEERIUS_CONTENT,
    key: position,
    send: async ({ config }) => ({
      productCellData: await productcell(config).getProductCellData(variantCodes),
      position,
    }),
  });
}
