/*
 * Gathers the reducers of the shared package into one plain object whose keys become the names of
 * the state's slices. The object is not combined here; it is exported as it stands. The state type
 * is derived from it, and the dispatch and thunk types build on that, so selectors and components
 * are checked against the slices listed here. Some reducers are wrapped in `forgetOnLogout` as
 * they are entered and others go in bare, so that choice is made for each slice in this list.
 */
import type { Dispatch, StateOf, Thunk } from "@core/store/action";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { accountReducer } from "./accountReducer";
import { appDataReducer } from "./appDataReducer";
import { cmsReducer } from "./cmsReducer";
import { config } from "./config";
import { configurationReducer } from "./configurationReducer";
import { configuratorReducer } from "./configuratorReducer";
import { contactCenterQuestionsReducer } from "./contactCenterReducer";
import { contentReducer } from "./contentReducer";
import { errorReducer } from "./errors";
import { fileReducer } from "./fileReducer";
import { formsReducer } from "./formsReducer";
import { geoLocation, postalCode } from "./geolocation";
import { locale } from "./locale";
import { confirmationModalConfig, modalConfig } from "./modal";
import { orderStatusReducer } from "./orderStatusReducer";
import { ordersReducer } from "./ordersReducer";
import { paymentReducer } from "./paymentReducer";
import { productReducer } from "./productReducer";
import { ratingReducer } from "./ratingsReducer";
import { subsidiariesReducer } from "./subsidiariesReducer";
import { timendoReducer } from "./timendoReducer";
import { varnishReducer } from "./varnishReducer";

/** The shared package's part of the root state. */
export const reducers = {
  config,
  locale,
  appData: appDataReducer,
  sharedErrors: errorReducer,
  sharedFiles: forgetOnLogout(fileReducer),
  sharedForms: forgetOnLogout(formsReducer),
  sharedContactCenter: contactCenterQuestionsReducer,
  sharedSubsidiaries: subsidiariesReducer,
  sharedModal: modalConfig,
  sharedConfirmationModal: confirmationModalConfig,
  sharedCms: cmsReducer,
  sharedRatings: ratingReducer,
  sharedAccount: accountReducer,
  sharedConfiguration: configurationReducer,
  sharedOrders: forgetOnLogout(ordersReducer),
  sharedOrderStatus: forgetOnLogout(orderStatusReducer),
  sharedPayment: paymentReducer,
  sharedProduct: productReducer,
  sharedPostalCode: postalCode,
  sharedGeoLocation: geoLocation,
  sharedTimendo: forgetOnLogout(timendoReducer),
  sharedConfigurator: configuratorReducer,
  sharedContent: contentReducer,
  sharedVarnish: varnishReducer,
};

/**
 * A new entry in `reducers` shows up here without a type written by hand. Renaming a key breaks,
 * at compile time, the selectors that destructure it, such as those that read `sharedOrders` or
 * `sharedContent`.
 */
export type SharedState = StateOf<typeof reducers>;
export type SharedDispatch = Dispatch<SharedState>;
/**
 * `Result` is void unless a thunk names what it hands back.
 */
export type SharedThunk<Result = void> = Thunk<SharedState, Result>;
