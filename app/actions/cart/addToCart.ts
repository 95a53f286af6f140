import { showAdded } from "@app/actions/basket/dialogs";
import { sendInTurn } from "@app/actions/basket/turns";
import { getKeptPage } from "@app/actions/keptPages";
import type { AppRequest } from "@app/actions/requests";
import { trackEventAction } from "@app/actions/tracking";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { cart } from "@app/api/cart";
import type { AppThunk } from "@app/reducer/reducers";
import { replaceUrl } from "@app/utils/historyutils";
import { getTrackingCartEventsPayload } from "@app/utils/productTracking";
import type { Basket } from "@core/basket/Basket";
import { findEntry } from "@core/basket/entries";
import type { EnhancedHistory } from "@core/history/types";
import type { ProductRecord } from "@core/product/types";
import type { Outcome } from "@core/requests/outcome";
import { parseQuery } from "@core/urls/query";
import { askForBrandTerms, hasBrandTerms } from "./brandTerms";

export interface CartAddition {
  product: ProductRecord;
  quantity?: number;
  configuredId?: string;
  /** Reported in place of quantity and price, for what is priced by area. */
  trackingData?: { packageAmount?: number; price?: number | string };
}

/**
 * Puts a product into the cart and, unless told otherwise, shows in a dialog how that went. Where the brand's
 * terms come first, their dialog takes over, and for the caller the request is outdated; `onEnded` hears how the
 * adding itself has ended, if the terms are accepted.
 */
export function addToCart(
  addition: CartAddition,
  notificationType: string,
  showDialog = true,
  history?: EnhancedHistory,
  onEnded?: (outcome: Outcome) => void,
): AppRequest<Basket> {
  return async (dispatch, getState) => {
    async function add() {
      const outcome = await dispatch(sendToCart(addition, showDialog));
      onEnded?.(outcome);
      if (outcome.answer && showDialog)
        dispatch(confirm(addition, outcome.answer, notificationType, history));
      return outcome;
    }

    if (!hasBrandTerms(getState().config, addition.product)) return add();
    await dispatch(askForBrandTerms(add));
    return { state: "outdated" };
  };
}

/** The request alone, for a product whose terms, if it has any, are accepted. */
export function sendToCart(addition: CartAddition, showFailure: boolean): AppRequest<Basket> {
  const { product, quantity = 1, configuredId, trackingData } = addition;
  const body = { productCode: product.code, quantity, ...(configuredId && { configuredId }) };
  return (dispatch, getState) =>
    dispatch(
      write({
        type: actiontypes.ADD_TO_CART,
        key: configuredId || product.code,
        failureShownBy: showFailure ? undefined : "caller",
        send({ config }) {
          dispatch(loadDialogPage());
          const { addToCart, getCart } = cart(config);
          return sendInTurn("cart", getState, () => addToCart(body), getCart);
        },
        beforeSuccess() {
          const tracked = getTrackingCartEventsPayload(product, quantity, "trackAddToCart", trackingData);
          if (tracked) dispatch(trackEventAction(tracked));
        },
      }),
    );
}

/** What the dialog shows below its buttons. */
function loadDialogPage(): AppThunk {
  return (dispatch, getState) => {
    const { config, cms } = getState();
    const code = config.get("cms.addtocartpage");
    const pageType = config.get("cms.pageType.addtocartpage");
    if (code && pageType) void dispatch(getKeptPage(code, pageType, cms.cmsAddToCartPage));
  };
}

function confirm(
  { product, configuredId }: CartAddition,
  answer: Basket,
  notificationType: string,
  history?: EnhancedHistory,
): AppThunk {
  return (dispatch, getState) => {
    const entry = findEntry(answer, { productCode: product.code, configuredId });
    if (!configuredId) dispatch(showAdded(product, entry, notificationType));
    else if (entry) {
      dispatch(showAdded(entry.product, entry, notificationType));
      if (!history) return;
      // On the web the configurator has come back with its result in the query; a reload must not add it again.
      const { pathname, search } = history.location;
      if (parseQuery(search, false).configId !== configuredId) return;
      replaceUrl(history, getState().config.get("native") ? pathname + search : pathname);
    }
  };
}
