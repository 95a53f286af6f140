/*
 * Holds the monthly offers, the month they belong to, the current tarifo period and whether the
 * months are listed. Two requests feed the slice and share `error` and the loading flag. The month
 * travels with the answer or the failure, so `currentMonth` changes together with `offers` and not
 * already when another month is asked for.
 */
import { actiontypes } from "@app/actiontypes";
import { failedFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import type { MonthlyOffer, OfferMonth, TarifoPeriod } from "@core/tarifo/types";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    /** Both name the month that was asked for, if one was. */
    REQUEST_MONTHLYOFFERS_SUCCESS: { offers?: MonthlyOffer[]; month?: OfferMonth };
    /**
     * The failure carries the month too, so `currentMonth` can name it although there are no
     * offers.
     */
    REQUEST_MONTHLYOFFERS_FAILURE: Failure & { month?: OfferMonth };
    REQUEST_CURRENT_TARIFO_SUCCESS: TarifoPeriod;
    REQUEST_SET_SHOWMONTH: boolean;
  }
}

const offers: Reducer<MonthlyOffer[]> = (state = [], action) => {
  switch (action.type) {
    case actiontypes.REQUEST_MONTHLYOFFERS_SUCCESS:
      return action.data.offers ?? [];
    case actiontypes.REQUEST_MONTHLYOFFERS_FAILURE:
      return [];
    default:
      return state;
  }
};

/**
 * The start of a request does not clear the failure; it stands until one of the two requests is
 * answered.
 */
const error: Reducer<Failure | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_MONTHLYOFFERS_FAILURE:
    case actiontypes.REQUEST_CURRENT_TARIFO_FAILURE:
      return action.data;
    case actiontypes.REQUEST_MONTHLYOFFERS_SUCCESS:
    case actiontypes.REQUEST_CURRENT_TARIFO_SUCCESS:
      return null;
    default:
      return state;
  }
};

/** Whether the list of months stands in place of the offers. */
const showMonth: Reducer<boolean> = (state = false, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_SET_SHOWMONTH:
      return action.data;
    case actiontypes.REQUEST_MONTHLYOFFERS_SUCCESS:
    // A failure closes the list of months as well, so the outcome for the chosen month is not
    // hidden behind it.
    case actiontypes.REQUEST_MONTHLYOFFERS_FAILURE:
      return false;
    default:
      return state;
  }
};

const currentTariFo: Reducer<TarifoPeriod> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CURRENT_TARIFO_SUCCESS:
      return action.data;
    // Emptied as the request starts, so an old period does not show while the new one loads;
    // `offers`, by contrast, keeps its list until the answer.
    case actiontypes.REQUEST_CURRENT_TARIFO:
    case actiontypes.REQUEST_CURRENT_TARIFO_FAILURE:
      return {};
    default:
      return state;
  }
};

/** Of the offers on show, from 0 for January. */
const currentMonth: Reducer<number> = (state = new Date().getMonth(), action) => {
  switch (action.type) {
    case actiontypes.REQUEST_MONTHLYOFFERS_SUCCESS:
    case actiontypes.REQUEST_MONTHLYOFFERS_FAILURE:
      // `??` matters here because January is 0: a month of 0 stays 0, where `||` would put the
      // present month in its place. When no month was asked for, the present one is read from the
      // clock as the answer arrives.
      return action.data.month?.month ?? new Date().getMonth();
    default:
      return state;
  }
};

export const monthlyOffersReducer = combineReducers({
  offers,
  loading: loadingFactory(actiontypes.REQUEST_MONTHLYOFFERS, actiontypes.REQUEST_CURRENT_TARIFO),
  error,
  /** The other request's success clears `error`, but brings no offers. */
  haveOffersFailed: failedFactory(actiontypes.REQUEST_MONTHLYOFFERS),
  showMonth,
  currentTariFo,
  currentMonth,
});
