/*
 * Reads a product through the cached kind of request, with its code as the cache id, and converts
 * it before it is kept.
 */
import { type AppRequest, readCached } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import { convertAppendedProducts, convertProduct } from "@app/utils/convertProductRecord";
import type { ProductData } from "@core/product/types";

/** Loads a product by its code. */
export function getProduct(code: string): AppRequest<ProductData> {
  return readCached({
    type: actiontypes.GET_PRODUCT,
    cacheId: code,
    async send({ config }) {
      const answer = await product(config).getProduct(code);
      // Throwing makes the request fail, so an answer such as {} is not kept as a product.
      if (!answer.product?.code) throw new Error("The answer holds no product");
      return convertAppendedProducts({ ...answer, product: convertProduct(config, answer.product) });
    },
  });
}
