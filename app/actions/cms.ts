import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { cms } from "@app/api/cms";
import type { AppThunk } from "@app/reducer/reducers";
import { getProductCellContentFromCmsPage } from "@app/utils/cmsutils";
import type { CmsComponentsAnswer, CmsPageData } from "@core/cms/types";
import { environment } from "@core/environment";
import { getProductCellCampaignContent, getProductCellDataContent } from "./productcell/productcell";

/** The pages that the shop knows by their purpose; each is kept in a place of its own. */
export type CmsPageType = "PRODUCTDETAIL" | "ADDTOCART" | "EMPTYSEARCH";

/** Loads a page into the page cache, without its products. */
export function getCmsPageAlone(code: string): AppRequest<CmsPageData> {
  return read({
    type: actiontypes.REQUEST_CMSPAGE,
    key: code,
    async send({ config }) {
      const page = await cms(config).getCmsPage(code);
      if (!page.code && !page.contentSlots) throw new Error("The answer holds no page.");
      return page;
    },
  });
}

/** Loads a page into the page cache, and then its products. */
export function getCmsPage(code: string): AppRequest<CmsPageData> {
  return async (dispatch) => {
    const outcome = await dispatch(getCmsPageAlone(code));
    if (outcome.answer) await dispatch(getProductCells(code, outcome.answer));
    return outcome;
  };
}

/** Loads the products of a page's cells. */
function getProductCells(code: string, page: CmsPageData, wantsCampaigns = true): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const { productCellCampaigns, recentlyViewedProducts } = getProductCellContentFromCmsPage(page) ?? {};
    // Only the customer's device knows what it has shown.
    if (recentlyViewedProducts && !environment().isSSR) {
      void dispatch(getRecentlyViewed(recentlyViewedProducts));
    }
    if (productCellCampaigns && wantsCampaigns) {
      await dispatch(getProductCellCampaignContent(code, productCellCampaigns));
    }
  };
}

const getRecentlyViewed = (productCodes: string[]) =>
  getProductCellDataContent({ productCodes, actionTypeSufix: "RECENTLYVIEWED" });

/**
 * For a page that is kept and shown again: its campaigns are older than those of another page, and the customer may
 * have looked at more products.
 */
export function refreshProductCells(code: string, page: CmsPageData): AppThunk<Promise<void>> {
  return (dispatch, getState) => {
    const newest = getState().productcell.asyncContent?.[0];
    return dispatch(getProductCells(code, page, newest?.cmsPageCode !== code));
  };
}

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

export function getCMSComponentsAction(codes: string[]): AppRequest<CmsComponentsAnswer> {
  return read({
    type: actiontypes.REQUEST_CMS_COMPONENTS,
    key: codes.join(),
    send: ({ config }) => cms(config).getCMSComponents(codes),
  });
}

export function getFootPage(): AppRequest {
  return read({
    type: actiontypes.REQUEST_FOOTPAGE,
    send: async ({ config }) => ({ cmspage: await cms(config).getCmsPage("mobile_footpage"), success: true }),
  });
}

export function getPriceDisclaimerCms(): AppRequest {
  return read({
    type: actiontypes.REQUEST_PRICE_DISCLAIMER,
    async send({ config }) {
      const { text = "" } = await cms(config).getCmsComponent("special-offer-info-text");
      return { priceDisclaimerText: text, success: true };
    },
  });
}
