import { actiontypes } from "@app/actiontypes";
import { productcell } from "@app/api/productcell";
import type { PeeriusProducts } from "@app/reducer/productcell/productcellReducer";
import type { AppThunk } from "@app/reducer/reducers";
import { getStateFromCache } from "@app/utils/reducerFactories";
import type { CampaignSearch } from "@core/cms/types";
import { dispatchRequest } from "@core/store/dispatchRequest";

let runningCampaignRequests = 0;

/** Loads the products of campaigns in one request; resolves also when that fails. */
export function getProductCellCampaignContent(
  cmsPageCode: string,
  campaignSearchList: CampaignSearch[],
  productCode?: string,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const type = actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT;
    runningCampaignRequests += 1;
    await dispatchRequest(dispatch, type, () =>
      productcell(getState().config).getProductCellCampaignContent(
        cmsPageCode,
        campaignSearchList,
        productCode,
      ),
    );
    runningCampaignRequests -= 1;
    // The customer has moved on before this answer came: the cells of the new page still wait for theirs.
    if (runningCampaignRequests > 0) dispatch({ type });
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
    const isHotspot = actionTypeSufix === "HOTSPOT";
    if (isHotspot && getStateFromCache(getState, cacheId, "productcell", "hotspot").cachedLoadingState)
      return;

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

/** Loads what the recommendation service has recommended for a place; resolves also when that fails. */
export function getPeeriusProductCellDataContent(
  variantCodes: string[],
  position: string,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const recommendations = () => getState().productcell.peeriusContent[position];
    const requested = recommendations();
    await dispatchRequest(
      dispatch,
      actiontypes.REQUEST_PEERIUS_CONTENT,
      async (): Promise<PeeriusProducts> => {
        const productCellData = await productcell(getState().config).getProductCellData(variantCodes);
        // What the service has reported since is loaded by a request of its own.
        return { productCellData, position: recommendations() === requested ? position : undefined };
      },
    );
  };
}
