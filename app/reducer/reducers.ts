import type { Dispatch, StateOf, Thunk } from "@core/store/action";
import { emptySlice } from "@core/store/emptySlice";
import { reducers as sharedReducers } from "@shared/reducers/reducers";
import { forms } from "./forms";

/** The root state: the shared package's slices first, then one slice for each feature of the app. */
export const reducers = {
  ...sharedReducers,
  account: emptySlice,
  brochures: emptySlice,
  caches: emptySlice,
  cart: emptySlice,
  checkout: emptySlice,
  cms: emptySlice,
  common: emptySlice,
  forms,
  menu: emptySlice,
  messages: emptySlice,
  modal: emptySlice,
  monthlyOffers: emptySlice,
  navigation: emptySlice,
  newsletter: emptySlice,
  notifications: emptySlice,
  orderstatus: emptySlice,
  tarifo: emptySlice,
  product: emptySlice,
  productcell: emptySlice,
  productlisting: emptySlice,
  facets: emptySlice,
  push: emptySlice,
  reservation: emptySlice,
  restaurant: emptySlice,
  scanner: emptySlice,
  schnaeppchenlisting: emptySlice,
  search: emptySlice,
  stickyfooter: emptySlice,
  subsidiaries: emptySlice,
  themes: emptySlice,
  toolbar: emptySlice,
  update: emptySlice,
  voucher: emptySlice,
  wishlist: emptySlice,
};

export type RootState = StateOf<typeof reducers>;
export type AppDispatch = Dispatch<RootState>;
export type AppThunk<Result = void> = Thunk<RootState, Result>;
