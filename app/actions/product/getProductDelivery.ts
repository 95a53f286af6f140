/*
 * Reads the CMS components named in a product's shipping tab, cached under the product's code.
 */
import { type AppRequest, readCached } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { cms } from "@app/api/cms";
import type { CmsComponentsAnswer } from "@core/cms/types";
import type { ProductData } from "@core/product/types";

/** Loads what the editors have written about the delivery of a product. */
export function getProductDelivery({ product, cmsContent }: ProductData): AppRequest<CmsComponentsAnswer> {
  return readCached({
    type: actiontypes.GET_PRODUCT_DELIVERY,
    cacheId: product.code,
    send: async ({ config }) => {
      // Thrown inside send, so a missing or empty tab ends as a failure of this product's request,
      // before the CMS is asked.
      if (!cmsContent?.shippingInfoTab?.length) throw new Error("Missing shipping info tab");
      return cms(config).getCMSComponents(cmsContent.shippingInfoTab);
    },
  });
}
