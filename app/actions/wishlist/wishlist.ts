/*
 * Loads the wish list, adds to it and removes from it. Loads and additions share the series of
 * turns named "wishlist"; removals go out without a turn and are followed by one load. Each answer
 * that holds a list passes through `converted` first. Reloads after a change are started but not
 * awaited, so a caller has its outcome while the list may still be loading.
 */
import { loadAfterChanges, sendInTurn } from "@app/actions/basket/turns";
import { closeModal } from "@app/actions/modal";
import { openModalOnPage } from "@app/actions/openModalOnPage";
import { type AppRequest, read } from "@app/actions/requests";
import { showError } from "@app/actions/showError";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { isRefusal } from "@app/api/createApiForEndpoint";
import { wishlist } from "@app/api/wishlist";
import type { AppThunk } from "@app/reducer/reducers";
import { convertWishlistProducts } from "@app/utils/convertBaskets";
import type { Wishlist, WishlistAnswer } from "@core/basket/Wishlist";
import type { Config } from "@core/configuration/configuration";
import type { ProductBase } from "@core/product/types";

export function getWishlist(): AppRequest<Wishlist> {
  return (dispatch, getState) =>
    dispatch(
      read({
        type: actiontypes.REQUEST_WISHLIST,
        // The name "wishlist" has to be the one that `addToWishlist` uses for its turns, as it
        // ties this load to those changes.
        send: async ({ config }) =>
          converted(config, await loadAfterChanges("wishlist", getState, wishlist(config).getWishlist)),
      }),
    );
}

/** Without a notification type no dialog tells how it went. */
export function addToWishlist(
  product: ProductBase,
  notificationType?: string | null,
  skipReload = false,
): AppRequest<Wishlist> {
  return async (dispatch, getState) => {
    // Failures are left to the code below, which tells them only with a notification type. Without
    // one, the returned outcome is the caller's only sign of them.
    const outcome = await dispatch(
      write({
        type: actiontypes.ADD_TO_WISHLIST,
        key: product.code,
        failureShownBy: "caller",
        async send({ config }) {
          // Within `send` these two names mean the calls of the API and hide the actions of this
          // module; the `getWishlist` dispatched further down is the action again.
          const { addToWishlist, getWishlist } = wishlist(config);
          const add = () => addToWishlist(product.code);
          return converted(config, await sendInTurn("wishlist", getState, add, getWishlist));
        },
      }),
    );
    if (outcome.state === "done") {
      if (notificationType) dispatch(openModalOnPage({ content: product, notificationType }));
      // A caller that adds several products skips this and loads once at the end, as the wish list
      // queue does.
      if (!skipReload) void dispatch(getWishlist());
    } else if (outcome.state === "failed" && notificationType) {
      // A refusal is taken to mean that the product is on the list already, which gets a dialog of
      // its own; other failures are shown as errors.
      if (!isRefusal(outcome.failure)) showError(null, outcome.failure);
      else dispatch(openModalOnPage({ content: product, notificationType: "alreadyaddedtowishlist" }));
    }
    return outcome;
  };
}

/** Closes the dialog that has asked for it. The list counts as loading until it has been loaded again. */
export function deleteWishlistEntry(product: ProductBase, reload = true): AppRequest {
  return async (dispatch) => {
    // Closes before the request is sent, so the dialog doesn't wait for the answer.
    dispatch(closeModal());
    const outcome = await dispatch(removeEntry(product));
    if (outcome.state === "done" && reload) void dispatch(getWishlist());
    return outcome;
  };
}

export function deleteWishlistEntries(products: ProductBase[]): AppThunk<Promise<void>> {
  return (dispatch) => {
    dispatch(closeModal());
    return dispatch(removeEntries(products));
  };
}

/** Removes all at once, and loads what is left. */
export function removeEntries(products: ProductBase[], failureShownBy?: "caller"): AppThunk<Promise<void>> {
  // With "caller" a failed removal is not shown by the write. Buying from the list uses this,
  // since a product that stays listed doesn't undo the purchase.
  return async (dispatch) => {
    await Promise.all(products.map((product) => dispatch(removeEntry(product, failureShownBy))));
    // Runs even when some removals have failed, because others may have gone through. A single
    // `deleteWishlistEntry` reloads only after success.
    void dispatch(getWishlist());
  };
}

/** These need no turn: their answers are not read, and the list is loaded after them. */
function removeEntry({ code }: ProductBase, failureShownBy?: "caller"): AppRequest {
  return write({
    type: actiontypes.REMOVE_WISHLIST_ITEM,
    key: code,
    failureShownBy,
    async send({ config }) {
      await wishlist(config).removeWishlistEntry(code);
      // The result is the removed product's code, not the back end's answer.
      return code;
    },
  });
}

/**
 * Replaces only the entries and carries the answer's other fields over.
 */
function converted(config: Config, answer: WishlistAnswer): Wishlist {
  return { ...answer, entries: convertWishlistProducts(config, answer.entries) };
}
