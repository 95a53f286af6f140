import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { cms } from "@app/api/cms";
import type { AppThunk } from "@app/reducer/reducers";
import { getProductCellContentFromCmsPage } from "@app/utils/cmsutils";
import type { CmsComponentsAnswer, CmsPageData } from "@core/cms/types";
import { environment } from "@core/environment";
import { getProductCellCampaignContent, getProductCellDataContent } from "./productcell/productcell";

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

export const getRecentlyViewed = (productCodes: string[]) =>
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
