import { closeModal } from "@app/actions/modal";
import { openModalOnPage } from "@app/actions/openModalOnPage";
import type { AppThunk } from "@app/reducer/reducers";
import type { CartEntry } from "@core/basket/Basket";
import type { ProductRecord } from "@core/product/types";

/** Shows a product with the packages, area and price of the position in which it lies now. */
export function showAdded(product: ProductRecord, entry: CartEntry | undefined, notificationType: string) {
  const { packageBasedQuantity = 0, priceRowUnitBasedQuantity = 0, totalPrice = 0 } = entry ?? {};
  const content = { packageBasedQuantity, priceRowUnitBasedQuantity, totalPrice, ...product };
  return openModalOnPage({ content, notificationType });
}

/** Nothing is removed before the customer has said yes. */
export function askToRemove({ product }: CartEntry, notificationType: string, remove: () => void): AppThunk {
  return (dispatch) => {
    function callback() {
      dispatch(closeModal());
      remove();
    }
    dispatch(openModalOnPage({ content: product, notificationType, callback }));
  };
}
