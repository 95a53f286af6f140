/*
 * Reads a product's details and its availability in stores, and resets the latter. The
 * availability request checks its input before the call and the shape of the answer after it, so a
 * success hands on an answer with a list of stores.
 */
import type { ProductRecord } from "@core/product/types";
import type { StoreAvailabilityAnswer } from "@core/stores/StoreAvailability";
import { actionTypes } from "@shared/actionTypes";
import { product } from "@shared/api/product";
import type { SharedThunk } from "@shared/reducers/reducers";
import { failWith } from "@shared/utils/failWith";
import { read, type SharedRequest } from "./requests";

/**
 * Shared by a rejected call and an answer of the wrong shape. The failure for a missing postal
 * code does not use it and so carries no message key.
 */
const toldFailure = { display: true, messageKey: "shared.error.product.availability.message.genericError" };

/** Asks which of the stores near a postal code have a product. */
export function getProductAvailabilityInfo(
  productCode: string,
  postalCode: string,
): SharedRequest<StoreAvailabilityAnswer> {
  return read({
    type: actionTypes.SHARED_GET_PRODUCT_AVAILABILITY,
    async send({ config }) {
      // There is no return here, so it takes a throw from failWith to keep the call below from
      // going out.
      if (!postalCode) failWith({ code: "shared.error.product.availability.unexpectedSearchValue" });
      const answer = await product(config)
        .getDeliveryInfo(productCode, postalCode)
        .catch((originalError) => failWith({ ...toldFailure, originalError }));
      if (Array.isArray(answer?.selfServiceDataList)) return answer;
      return failWith({
        ...toldFailure,
        code: "shared.error.product.availability.unexpectedResponse",
        unexpectedData: answer,
      });
    },
  });
}

export function resetProductAvailabilityInfo(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_RESET_PRODUCT_AVAILABILITY });
  };
}

export function getProductDetails(productCode: string, fields: string): SharedRequest<ProductRecord> {
  return read({
    type: actionTypes.SHARED_GET_PRODUCT_DETAILS,
    send: ({ config }) => product(config).getProductDetails(productCode, fields),
  });
}
