/*
 * Carries a reservation from the cart through the choice of a shop to the placed order. Some
 * actions touch several parts: a loaded cart also empties the list of shops, and a placed
 * reservation empties the cart while its order is stored. Before the cart is loaded, the session
 * data can supply its item count. Loading and placing share one error, which passes through two
 * reducers in turn.
 */
import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory, type StoredError } from "@app/utils/reducerFactories";
import type { Basket, ReservationCart } from "@core/basket/Basket";
import { getEntriesQuantity } from "@core/basket/getEntriesQuantity";
import type { ReservationShopDetails, ReservationUserData } from "@core/basket/Reservation";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import type { SubsidiaryAvailability } from "@core/stores/Subsidiary";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_RESERVATION_CART_SUCCESS: Basket;
    ADD_TO_RESERVATION_SUCCESS: Basket;
    REQUEST_RESERVATION_SHOPS_SUCCESS: SubsidiaryAvailability[];
    REQUEST_RESERVATION_SHOP_SUCCESS: ReservationShopDetails;
    /**
     * Null takes the selection back.
     */
    SELECT_RESERVATION_SHOP: string | null;
    BACKUP_USER_DATA: ReservationUserData;
    PLACE_RESERVATION_SUCCESS: CheckoutOrder;
  }
}

/** Newer than the count that the start may still bring, as is a cart with entries. */
const emptied: ReservationCart = {};

const reservationCart: Reducer<ReservationCart> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS:
      // The comparison is by identity: emptied is one particular object, while the initial state
      // is a different empty one that does accept the count. Without this test, session data that
      // arrives after a placed reservation could bring back a count of, say, 3 for a cart that is
      // now empty.
      if (state.entries || state === emptied) return state;
      return { ...state, reservationItemCount: action.data.reservationItemCount };
    case actiontypes.REQUEST_RESERVATION_CART_SUCCESS:
    case actiontypes.ADD_TO_RESERVATION_SUCCESS:
      // The count is worked out from the entries and overrides one that the answer itself may
      // carry, so both agree.
      return { ...action.data, reservationItemCount: getEntriesQuantity(action.data.entries) };
    case actiontypes.REQUEST_RESERVATION_CART_FAILURE:
      // A request that got no answer says nothing about the cart, so the cart stays. Any other
      // failure gives a new empty object, which is not emptied and so can take the session's count
      // again.
      return action.data.unanswered ? state : {};
    case actiontypes.PLACE_RESERVATION_SUCCESS:
      // This very object must be returned, not a copy, or the session case would not recognise it.
      return emptied;
    default:
      return state;
  }
};

/** They say what the stores have of one reservation cart, and go with it. */
const reservationShops: Reducer<SubsidiaryAvailability[]> = (state = [], action) => {
  switch (action.type) {
    case actiontypes.REQUEST_RESERVATION_SHOPS_SUCCESS:
      return action.data;
    case actiontypes.REQUEST_RESERVATION_SHOPS_FAILURE:
    case actiontypes.REQUEST_RESERVATION_CART_SUCCESS:
      return [];
    // The same test as for the cart, so the shops stay with a cart that is kept and go with one
    // that is dropped.
    case actiontypes.REQUEST_RESERVATION_CART_FAILURE:
      return action.data.unanswered ? state : [];
    default:
      return state;
  }
};

const selectedShopCode: Reducer<string | null> = (state = null, action) =>
  action.type === actiontypes.SELECT_RESERVATION_SHOP ? action.data : state;

/**
 * A failure empties the details, so those of a shop loaded earlier do not pass for the one just
 * asked for.
 */
const reservationShopDetails: Reducer<Partial<ReservationShopDetails>> = (state = {}, action) => {
  if (action.type === actiontypes.REQUEST_RESERVATION_SHOP_SUCCESS) return action.data;
  return action.type === actiontypes.REQUEST_RESERVATION_SHOP_FAILURE ? {} : state;
};

const userData: Reducer<ReservationUserData | null> = (state = null, action) =>
  action.type === actiontypes.BACKUP_USER_DATA ? action.data : state;

const reservationOrder: Reducer<Partial<CheckoutOrder>> = (state = {}, action) => {
  if (action.type === actiontypes.PLACE_RESERVATION_SUCCESS) return action.data;
  // A failed attempt also removes the order of an earlier reservation.
  return action.type === actiontypes.PLACE_RESERVATION_FAILURE ? {} : state;
};

const loadError = errorFactory("REQUEST_RESERVATION_CART");
const placingError = errorFactory("PLACE_RESERVATION", { type: "server" });

/**
 * The result of loadError is the state that placingError starts from, so both work on one value.
 * On the first call loadError receives undefined and supplies the initial state.
 */
const error: Reducer<(Failure & StoredError) | null> = (state, action) =>
  placingError(loadError(state, action), action);

export const reservationReducer = combineReducers({
  reservationCart,
  addToReservationLoading: loadingFactory("ADD_TO_RESERVATION"),
  reservationShops,
  reservationShopsLoading: loadingFactory("REQUEST_RESERVATION_SHOPS"),
  reservationShopsError: errorFactory("REQUEST_RESERVATION_SHOPS"),
  selectedShopCode,
  reservationShopDetails,
  reservationShopDetailsLoading: loadingFactory("REQUEST_RESERVATION_SHOP"),
  reservationShopDetailsError: errorFactory("REQUEST_RESERVATION_SHOP"),
  userData,
  reservationOrder,
  loading: loadingFactory("REQUEST_RESERVATION_CART", "PLACE_RESERVATION"),
  error,
});
