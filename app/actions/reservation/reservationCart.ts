/*
 * Loads and changes the reservation cart. Loading and adding go through the turns kept under the
 * name "reservation", which placing an order uses too, while a new quantity goes through
 * changeBasket. Whatever the back end answers passes convertReservationProducts before it becomes
 * the outcome, so callers get a converted basket on each path.
 */
import { changeBasket } from "@app/actions/basket/changeBasket";
import { askToRemove, showAdded } from "@app/actions/basket/dialogs";
import { loadAfterChanges, sendInTurn } from "@app/actions/basket/turns";
import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { reservation } from "@app/api/reservation";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import { convertReservationProducts } from "@app/utils/convertBaskets";
import type { Basket, CartEntry, QuantityChange } from "@core/basket/Basket";
import type { ProductRecord } from "@core/product/types";

export function getReservationCartAction(): AppRequest<Basket> {
  return (dispatch, getState) => {
    async function send({ config }: RootState) {
      const answer = await loadAfterChanges("reservation", getState, reservation(config).getReservation);
      return convertReservationProducts(config, answer);
    }
    return dispatch(read({ type: actiontypes.REQUEST_RESERVATION_CART, send }));
  };
}

export function addToReservation(
  { product, quantity = 1 }: { product: ProductRecord; quantity?: number },
  notificationType: string,
): AppRequest<Basket> {
  return async (dispatch, getState) => {
    const body = { productCode: product.code, quantity };
    const outcome = await dispatch(
      write({
        type: actiontypes.ADD_TO_RESERVATION,
        key: product.code,
        async send({ config }) {
          const { addToReservation, getReservation } = reservation(config);
          const add = () => addToReservation(body);
          // Hands over the adding and the loading as functions, so that sendInTurn decides when
          // each of them runs.
          const answer = await sendInTurn("reservation", getState, add, getReservation);
          return convertReservationProducts(config, answer);
        },
      }),
    );
    // A failed or outdated request shows no dialog of success.
    if (outcome.state === "done") {
      // Looks in the converted answer for the position with its price. It may be undefined, and
      // showAdded is called all the same.
      const entry = outcome.answer.entries?.find((held) => held.product.code === product.code);
      dispatch(showAdded(product, entry, notificationType));
    }
    return outcome;
  };
}

/**
 * Sets the quantity to the given number rather than adding to it; 0 removes the position. It
 * shares its action type with the loading of the cart, as both yield the whole cart.
 */
export function updateReservationEntry(change: QuantityChange): AppRequest<Basket> {
  return changeBasket({
    basket: "reservation",
    type: actiontypes.REQUEST_RESERVATION_CART,
    change,
    send: async ({ config }) =>
      convertReservationProducts(config, await reservation(config).updateCartEntry(change)),
    reload: getReservationCartAction(),
  });
}

export function deleteReservationEntry({ entry }: { entry: CartEntry }): AppThunk {
  return (dispatch) => {
    // Runs only if the dialog calls it, so nothing is sent while the question is open.
    const remove = () => dispatch(updateReservationEntry({ quantity: 0, productCode: entry.product.code }));
    dispatch(askToRemove(entry, "removefromreservation", remove));
  };
}
