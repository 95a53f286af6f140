import { type AppRequest, readCached } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import { convertAppendedProducts } from "@app/utils/convertProductRecord";
import type { ProductData } from "@core/product/types";

/** Loads a product by its code. */
export function getProduct(code: string): AppRequest<ProductData> {
  return readCached({
    type: actiontypes.GET_PRODUCT,
    cacheId: code,
    send: ({ config }) => product(config).getProduct(code).then(convertAppendedProducts),
  });
}
