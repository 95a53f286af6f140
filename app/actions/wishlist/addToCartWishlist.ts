import { sendToCart } from "@app/actions/cart/addToCart";
import { askForBrandTerms, hasBrandTerms } from "@app/actions/cart/brandTerms";
import { openModalOnPage } from "@app/actions/openModalOnPage";
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";
import { showCartButton } from "@app/utils/productutils";
import type { ProductRecord } from "@core/product/types";
import { partition } from "es-toolkit";
import { removeEntries } from "./wishlist";

type IsWanted = (product: ProductRecord) => boolean;

/**
 * Buys all of a list, or one entry. A product leaves the wish list only when it has reached the cart. Those with
 * brand terms wait for one dialog that asks for all of them; for the caller the request is outdated then.
 */
export function addToCartWishlist(
  wishes: ProductRecord[] | { entry: ProductRecord },
  notificationType: string,
): AppRequest {
  return async (dispatch, getState) => {
    const { config } = getState();
    const isList = Array.isArray(wishes);
    const isWanted: IsWanted = (product) => !isList || showCartButton(config, product);
    const [withTerms, others] = partition(isList ? wishes : [wishes.entry], (product) =>
      hasBrandTerms(config, product),
    );

    async function buyAndConfirm(products: ProductRecord[]) {
      const outcome = await dispatch(buy(products, isWanted));
      const content = isList ? undefined : wishes.entry;
      if (outcome.state === "done") dispatch(openModalOnPage({ content, notificationType }));
      return outcome;
    }

    if (!withTerms.some(isWanted)) return buyAndConfirm(others);
    if (others.some(isWanted)) {
      const outcome = await dispatch(buy(others, isWanted));
      if (outcome.state !== "done") return outcome;
    }
    await dispatch(askForBrandTerms(() => buyAndConfirm(withTerms)));
    return { state: "outdated" };
  };
}

function buy(products: ProductRecord[], isWanted: IsWanted): AppRequest {
  return (dispatch) =>
    dispatch(
      write({
        type: actiontypes.ADD_TO_CART_WISHLIST,
        key: products.map(({ code }) => code).join(),
        send: () => dispatch(moveToCart(products, isWanted)),
      }),
    );
}

/** Every product is offered to the cart. It rejects when a wanted one has not got there, or none has. */
function moveToCart(products: ProductRecord[], isWanted: IsWanted): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const adds = await Promise.all(
      products.map(async (product) => ({ product, ...(await dispatch(sendToCart({ product }, false))) })),
    );
    const failed = adds.filter(({ failure }) => failure);
    // Where the customer has gone meanwhile, an addition is neither.
    const added = adds.filter(({ state }) => state === "done");
    const bought = added.map(({ product }) => product).filter(isWanted);
    // One that stays on the list as well is no loss, and no reason to doubt the purchase.
    if (bought.length > 0) void dispatch(removeEntries(bought, "caller"));

    const missed = failed.find(({ product }) => isWanted(product) || added.length === 0);
    if (missed) throw missed.failure;
  };
}
