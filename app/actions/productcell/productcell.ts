import { actiontypes } from "@app/actiontypes";
import { productcell } from "@app/api/productcell";
import type { AppThunk } from "@app/reducer/reducers";
import type { CampaignSearch } from "@core/cms/productCells";

/** Loads the products of campaigns in one request; resolves also when that fails. */
export function getProductCellCampaignContent(
  cmsPageCode: string,
  campaignSearchList: CampaignSearch[],
  productCode?: string,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT });
    try {
      const api = productcell(getState().config);
      const data = await api.getProductCellCampaignContent(cmsPageCode, campaignSearchList, productCode);
      dispatch({ type: actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_SUCCESS, data });
    } catch (error) {
      dispatch({ type: actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_FAILURE, data: error });
    }
  };
}

export interface CellDataRequest {
  /** Says what the products are for, and so where they are kept. */
  actionTypeSufix: "RECENTLYVIEWED" | "HOTSPOT";
  /** The component that they belong to, where each keeps its own. */
  componentCode?: string;
  productCodes?: string[];
}

/** Loads products by their codes; resolves also when that fails. */
export function getProductCellDataContent({
  actionTypeSufix,
  componentCode: cacheId = "",
  productCodes = [],
}: CellDataRequest): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const type = actiontypes[`REQUEST_PRODUCTCELL_${actionTypeSufix}_CONTENT`];
    dispatch({ type, data: { cacheId } });
    try {
      const data = await productcell(getState().config).getProductCellData(productCodes);
      dispatch({ type: `${type}_SUCCESS`, data: { data, cacheId } });
    } catch (error) {
      dispatch({ type: `${type}_FAILURE`, data: { error, cacheId } });
    }
  };
}
