import { loadAfterChanges } from "@app/actions/basket/turns";
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { checkout } from "@app/api/checkout";
import type { RootState } from "@app/reducer/reducers";
import { getAmazonPayLoggedInCookie, setAmazonPayConfigStorageItem } from "@app/utils/amazonPayStorage";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { storage } from "@core/storage/storage";
import { initializeAmazonPay } from "./amazonPay";
import { explainedBy } from "./explainedBy";

/** Loads the checkout content; with `joins`, a load that is under way will do. */
export function checkoutInit({ joins = false } = {}): AppRequest<CheckoutContent> {
  return (dispatch, getState) =>
    dispatch(
      read({
        type: actiontypes.REQUEST_CHECKOUT_INIT,
        joins,
        send: (state) =>
          loadAfterChanges("cart", getState, () => loadContent(state)).catch(
            explainedBy(state.locale, "error.message.checkoutStart"),
          ),
        beforeSuccess({ amazonPayData }) {
          if (!amazonPayData || !getState().config.supports("amazonPay")) return;
          setAmazonPayConfigStorageItem(storage, amazonPayData);
          // Whoever is logged in at the provider needs its script to log out. Else it comes with the first widget.
          if (getAmazonPayLoggedInCookie(storage)) void dispatch(initializeAmazonPay(amazonPayData));
        },
      }),
    );
}

export function clearCheckoutStore() {
  return { type: actiontypes.REQUEST_CHECKOUT_INIT_CLEAR };
}

async function loadContent({ config }: RootState): Promise<CheckoutContent> {
  const content = await checkout(config).init();
  // Throws for an address that the slice could not decode.
  atob(content.sessionDataMap?.OPTILE?.optileUrl ?? "");
  return content;
}
