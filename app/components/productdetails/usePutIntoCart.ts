import { addToCart, type CartAddition } from "@app/actions/cart/addToCart";
import { isRefusal } from "@app/api/createApiForEndpoint";
import { useAppDispatch } from "@app/store/hooks";
import { keepConfiguration, unfinishedConfigurations } from "@app/utils/unfinishedConfigurations";
import { useAppContext } from "@core/react/AppContext";
import type { Outcome } from "@core/requests/outcome";

/**
 * Adds a product; where one was configured that has not reached the cart, then that one. It is kept until it lies in the
 * cart or was refused, so that nobody who tries again, from whatever page of the product, gets the plain piece.
 */
export function usePutIntoCart() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();

  return (addition: CartAddition) => {
    const { code } = addition.product;
    const configuredId = addition.configuredId ?? unfinishedConfigurations()[code];
    keepConfiguration(code, configuredId);
    function onEnded({ state, failure }: Outcome) {
      const isSettled = state === "done" || (failure && isRefusal(failure));
      if (isSettled && unfinishedConfigurations()[code] === configuredId) keepConfiguration(code, undefined);
    }
    void dispatch(addToCart({ ...addition, configuredId }, "addtocart", true, history, onEnded));
  };
}
