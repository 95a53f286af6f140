/*
 * Keeps the list of scanned products in the device's local storage and brings it into the store. A
 * scan loads the product first, merges it with the stored list and writes the result back before
 * success is reported, so a failed load leaves the stored list as it was.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import type { AppThunk } from "@app/reducer/reducers";
import type { ScannedProductEntry } from "@core/product/ScannedProductEntry";
import { storage } from "@core/storage/storage";

const KEY = "scannedProducts";

export function getScannedProducts(): AppThunk {
  return (dispatch) => void dispatch({ type: actiontypes.SCANNED_PRODUCTS_DATA, data: storedList() });
}

/** Puts a product at the top of the list on the device, with its name and picture of today. */
export function setScannedProduct({
  productCode,
}: {
  productCode: string;
}): AppRequest<ScannedProductEntry[]> {
  return read({
    type: actiontypes.SET_SCANNED_PRODUCT,
    key: productCode,
    async send({ config }) {
      const { name, pictures } = (await product(config).getProduct(productCode)).product;
      const scanDate = new Date().toISOString();
      const entry = { code: productCode, name, imageHash: pictures?.[0]?.hashCode, scanDate };
      // The earlier entry with the same code goes, so a product scanned twice stands once, at its
      // new time. The cut comes after sorting and so takes the oldest.
      return [entry, ...storedList().filter(({ code }) => code !== productCode)]
        .sort((one, other) => Date.parse(other.scanDate) - Date.parse(one.scanDate))
        .slice(0, config.get("productScannerListMaxLength"));
    },
    beforeSuccess: (list) => storage.local().set(KEY, list),
  });
}

/**
 * Whatever is stored that is not an array, also nothing at all, counts as an empty list.
 */
function storedList(): ScannedProductEntry[] {
  const stored = storage.local().get(KEY);
  return Array.isArray(stored) ? stored : [];
}
