import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { cms } from "@app/api/cms";
import type { AppThunk } from "@app/reducer/reducers";
import { getProductCellContentFromCmsPage } from "@app/utils/cmsutils";
import type { CmsPageData } from "@core/cms/types";
import { getRecentlyViewed, refreshProductCells } from "./cms";
import { getProductCellCampaignContent } from "./productcell/productcell";

/** The pages that the shop knows by their purpose; each is kept in a place of its own. */
export type CmsPageType = "PRODUCTDETAIL" | "ADDTOCART" | "EMPTYSEARCH";

/** Loads one of the pages with a place of their own; its products follow without being waited for. */
export function getCmsPageForPeerius(code: string, pageType: CmsPageType): AppRequest<CmsPageData> {
  return async (dispatch) => {
    const type = actiontypes[`REQUEST_${pageType}_CMSPAGE`];
    const outcome = await dispatch(read({ type, send: ({ config }) => cms(config).getCmsPage(code) }));
    const { productCellCampaigns, recentlyViewedProducts } =
      (outcome.answer && getProductCellContentFromCmsPage(outcome.answer)) || {};
    if (productCellCampaigns) void dispatch(getProductCellCampaignContent(code, productCellCampaigns));
    if (recentlyViewedProducts) void dispatch(getRecentlyViewed(recentlyViewedProducts));
    return outcome;
  };
}

/** For a page that is shown again and again: loaded once, with its products as they are each time. */
export function getKeptPage(
  code: string,
  pageType: CmsPageType,
  page?: CmsPageData | null,
): AppThunk<Promise<unknown>> {
  return (dispatch) =>
    page ? dispatch(refreshProductCells(code, page)) : dispatch(getCmsPageForPeerius(code, pageType));
}
