import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import type { AppThunk } from "@app/reducer/reducers";
import { convertAppendedProducts } from "@app/utils/convertProductRecord";
import { getStateFromCache } from "@app/utils/reducerFactories";
import { environment } from "@core/environment";
import type { ProductData } from "@core/product/types";

/** Loads a product by its code; nothing comes back when it fails or is on its way already. */
export function getProduct(
  code: string,
): AppThunk<Promise<{ data: ProductData; cacheId: string } | undefined> | undefined> {
  return (dispatch, getState) => {
    const { cachedLoadingState } = getStateFromCache(getState, code, "product", "product");
    if (cachedLoadingState && !environment().isSSR) return undefined;

    dispatch({ type: actiontypes.GET_PRODUCT, data: { cacheId: code } });
    const request = product(getState().config).getProduct(code).then(convertAppendedProducts);
    return request.then(
      (data) => dispatch({ type: actiontypes.GET_PRODUCT_SUCCESS, data: { data, cacheId: code } }).data,
      (error) => {
        dispatch({ type: actiontypes.GET_PRODUCT_FAILURE, data: { error, cacheId: code } });
        return undefined;
      },
    );
  };
}
