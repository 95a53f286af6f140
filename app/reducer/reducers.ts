/*
 * Gathers the reducers in one plain object, which is not combined here, and derives the store's
 * types from it. Each key is the name of a slice in the state and need not match its file:
 * listings alone supplies productlisting, facets and schnaeppchenlisting. As the shared reducers
 * are spread first, an app entry with the same key would replace the shared one. The wrapper for
 * logout goes around a whole slice, so its flags and errors are covered together with its data.
 */
import type { Dispatch, StateOf, Thunk } from "@core/store/action";
import { reducers as sharedReducers } from "@shared/reducers/reducers";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { accountReducer } from "./account/accountReducer";
import { brochureReducer } from "./brochures";
import { cachesReducer } from "./caches";
import { cartReducer } from "./cart";
import { checkoutReducer } from "./checkout/checkoutReducer";
import { cmsReducer } from "./cms";
import { commonReducer } from "./common";
import { forms } from "./forms";
import { facetsReducer, productListingReducer, schnaeppchenReducer } from "./listings";
import { menuReducer } from "./menu";
import { messagesReducer } from "./messages";
import { modalReducer } from "./modal";
import { monthlyOffersReducer } from "./monthlyoffers";
import { navigationReducer } from "./navigation";
import { newsletterReducer } from "./newsletter";
import { notificationsReducer } from "./notifications";
import { orderstatusReducer } from "./orderstatus";
import { productReducer } from "./product/productReducer";
import { productcellReducer } from "./productcell/productcellReducer";
import { pushReducer } from "./push";
import { reservationReducer } from "./reservation";
import { restaurantReducer } from "./restaurant";
import { scannerReducer } from "./scanner";
import { searchReducer } from "./search";
import { stickyfooterReducer } from "./stickyfooter";
import { subsidiariesReducer } from "./subsidiaries";
import { tarifoReducer } from "./tarifo";
import { themeReducer } from "./themes";
import { toolbarReducer } from "./toolbar";
import { updateReducer } from "./update";
import { voucherReducer } from "./voucher";
import { wishlistReducer } from "./wishlist";

/**
 * The root state: the shared package's slices first, then one slice for each feature of the app. What belongs to the
 * customer is wrapped in `forgetOnLogout`; its requests and stored keys are named in actions/account/customer.ts.
 */
export const reducers = {
  ...sharedReducers,
  account: accountReducer,
  brochures: brochureReducer,
  caches: cachesReducer,
  cart: forgetOnLogout(cartReducer),
  checkout: forgetOnLogout(checkoutReducer),
  cms: cmsReducer,
  common: commonReducer,
  forms: forgetOnLogout(forms),
  menu: menuReducer,
  messages: messagesReducer,
  modal: modalReducer,
  monthlyOffers: monthlyOffersReducer,
  navigation: navigationReducer,
  newsletter: forgetOnLogout(newsletterReducer),
  notifications: forgetOnLogout(notificationsReducer),
  orderstatus: forgetOnLogout(orderstatusReducer),
  tarifo: forgetOnLogout(tarifoReducer),
  product: productReducer,
  productcell: productcellReducer,
  productlisting: productListingReducer,
  facets: facetsReducer,
  push: pushReducer,
  reservation: forgetOnLogout(reservationReducer),
  restaurant: restaurantReducer,
  scanner: scannerReducer,
  schnaeppchenlisting: schnaeppchenReducer,
  search: searchReducer,
  stickyfooter: stickyfooterReducer,
  subsidiaries: subsidiariesReducer,
  themes: themeReducer,
  toolbar: toolbarReducer,
  update: updateReducer,
  voucher: voucherReducer,
  wishlist: forgetOnLogout(wishlistReducer),
};

/**
 * Computed from the object above, so adding, renaming or removing a slice changes this type
 * without a second declaration, and code that still reads an old key no longer compiles.
 */
export type RootState = StateOf<typeof reducers>;
/**
 * Tied to the state of this app, so that thunks written against RootState can be dispatched with
 * it.
 */
export type AppDispatch = Dispatch<RootState>;
/**
 * Result is passed on to Thunk and is void when left out, so the plain AppThunk suits a thunk
 * whose result nobody uses.
 */
export type AppThunk<Result = void> = Thunk<RootState, Result>;
