import { actiontypes } from "@app/actiontypes";
import { type CmsComponentsAnswer, cms } from "@app/api/cms";
import type { AppThunk } from "@app/reducer/reducers";
import { getProductCellContentFromCmsPage } from "@app/utils/cmsutils";
import type { CampaignSearch, CmsPageData } from "@core/cms/types";
import { environment } from "@core/environment";
import { dispatchRequest } from "@core/store/dispatchRequest";
import { getProductCellCampaignContent, getProductCellDataContent } from "./productcell/productcell";

/** The pages that the shop knows by their purpose; each is kept in a place of its own. */
export type CmsPageType = "PRODUCTDETAIL" | "ADDTOCART" | "EMPTYSEARCH";

/** All of these resolve also when the request fails, then without a result. */
type Loading<Answer = void> = AppThunk<Promise<Answer | undefined>>;

/** Loads a page into the page cache, without its products. */
export function getCmsPageAlone(code: string): Loading<CmsPageData> {
  return (dispatch, getState) =>
    dispatchRequest(dispatch, actiontypes.REQUEST_CMSPAGE, () => cms(getState().config).getCmsPage(code));
}

/** Loads a page into the page cache, and then its products. */
export function getCmsPage(code: string): Loading<CmsPageData> {
  return async (dispatch) => {
    const page = await dispatch(getCmsPageAlone(code));
    if (page) await dispatch(getProductCells(code, page));
    return page;
  };
}

/** Loads the products of a page's cells, those of campaigns only where they are wanted. */
function getProductCells(
  code: string,
  page: CmsPageData,
  wantsCampaigns: (campaigns: CampaignSearch[]) => boolean = () => true,
): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const { productCellCampaigns, recentlyViewedProducts } = getProductCellContentFromCmsPage(page) ?? {};
    // Only the customer's device knows what it has shown.
    if (recentlyViewedProducts && !environment().isSSR) {
      void dispatch(getRecentlyViewed(recentlyViewedProducts));
    }
    if (productCellCampaigns && wantsCampaigns(productCellCampaigns)) {
      await dispatch(getProductCellCampaignContent(code, productCellCampaigns));
    }
  };
}

const getRecentlyViewed = (productCodes: string[]) =>
  getProductCellDataContent({ productCodes, actionTypeSufix: "RECENTLYVIEWED" });

/**
 * For a page that is shown from the cache: its campaigns may have made room for those of another page since, and
 * the customer may have looked at more products.
 */
export function refreshProductCells(code: string, page: CmsPageData): AppThunk<Promise<void>> {
  return (dispatch, getState) => {
    const present = new Set(getState().productcell.asyncContent?.map(({ campaignId }) => campaignId));
    return dispatch(
      getProductCells(code, page, (campaigns) =>
        campaigns.some(({ campaignId }) => !present.has(campaignId)),
      ),
    );
  };
}

/** Loads one of the pages with a place of their own; its products follow without being waited for. */
export function getCmsPageForPeerius(code: string, pageType: CmsPageType): Loading<CmsPageData> {
  return async (dispatch, getState) => {
    const page = await dispatchRequest(dispatch, actiontypes[`REQUEST_${pageType}_CMSPAGE`], () =>
      cms(getState().config).getCmsPage(code),
    );
    const { productCellCampaigns, recentlyViewedProducts } =
      (page && getProductCellContentFromCmsPage(page)) || {};
    if (productCellCampaigns) void dispatch(getProductCellCampaignContent(code, productCellCampaigns));
    if (recentlyViewedProducts) void dispatch(getRecentlyViewed(recentlyViewedProducts));
    return page;
  };
}

export function getCMSComponentsAction(codes: string[]): Loading<CmsComponentsAnswer> {
  return (dispatch, getState) =>
    dispatchRequest(dispatch, actiontypes.REQUEST_CMS_COMPONENTS, () =>
      cms(getState().config).getCMSComponents(codes),
    );
}

export function getFootPage(): Loading<unknown> {
  return (dispatch, getState) =>
    dispatchRequest(dispatch, actiontypes.REQUEST_FOOTPAGE, async () => ({
      cmspage: await cms(getState().config).getCmsPage("mobile_footpage"),
      success: true,
    }));
}

export function getPriceDisclaimerCms(): Loading<unknown> {
  return (dispatch, getState) =>
    dispatchRequest(dispatch, actiontypes.REQUEST_PRICE_DISCLAIMER, async () => {
      const { text = "" } = await cms(getState().config).getCmsComponent("special-offer-info-text");
      return { priceDisclaimerText: text, success: true };
    });
}
