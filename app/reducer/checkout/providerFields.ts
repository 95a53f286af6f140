/*
 * Holds the state of the payment providers: script addresses, the anonymous card, the payment
 * networks, the bank transfer form with its validation, and the provider request. The checkout
 * init answer feeds `qmoreJavascriptUrl`, `optileUrl` and `optileProviderRequest`; the first two
 * go back to null when `endsContent` from the step fields says that the content is gone. The
 * networks, the form and the validation follow requests of their own, so a new init does not reset
 * them.
 */
import { actiontypes } from "@app/actiontypes";
import { errorFactory, lastAnswerFactory, loadingFactory, successFactory } from "@app/utils/reducerFactories";
import type { ProviderRequest } from "@core/checkout/CheckoutContent";
import type {
  NetworkListAnswer,
  OperationAnswer,
  PaymentNetwork,
  ValidationAnswer,
} from "@core/checkout/PaymentNetwork";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import { endsContent } from "./stepFields";

declare module "@core/store/action" {
  interface ActionData {
    /** The address of the script that has loaded. */
    INITIALIZE_QMORE_SUCCESS: string;
    INITIALIZE_GPN_SUCCESS: string;
    /** The card as the provider has made it anonymous. */
    STORE_CREDITCARD_DATA_SUCCESS: object;
    REQUEST_OPTILE_PAYMENTOPTIONS_SUCCESS: NetworkListAnswer;
    REQUEST_PUT_OPTILE_PAYMENTOPTIONS_SUCCESS: OperationAnswer;
    REQUEST_OPTILE_FORM_SUCCESS: string;
    REQUEST_OPTILE_VALIDATION_SUCCESS: ValidationAnswer;
    SET_OPTILE_PROVIDERREQUEST: ProviderRequest;
  }
}

const qmoreJavascriptUrl: Reducer<string | null> = (state = null, action) => {
  // Every action but the init success leaves here, either dropping the address or keeping it. Past
  // this line the type is narrowed, so the data is known to be the checkout content.
  if (action.type !== actiontypes.REQUEST_CHECKOUT_INIT_SUCCESS) return endsContent(action) ? null : state;
  // The address in the session data wins over the one at the top level. `||` also passes over an
  // empty string, so a blank address ends as null and not as a script to load.
  return action.data.sessionDataMap?.WIRECARD?.javaScriptUrl || action.data.qmoreJavascriptUrl || null;
};

const storedCreditCardData: Reducer<object | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.STORE_CREDITCARD_DATA_SUCCESS:
      return action.data;
    // Dropped as soon as a new storing starts, so the earlier card cannot pass for the one that is
    // being stored.
    case actiontypes.STORE_CREDITCARD_DATA:
    case actiontypes.STORE_CREDITCARD_DATA_FAILURE:
    case actiontypes.CLEAR_CREDITCARD_DATA:
      return null;
    default:
      return state;
  }
};

const optileUrl: Reducer<string | null> = (state = null, action) => {
  if (action.type !== actiontypes.REQUEST_CHECKOUT_INIT_SUCCESS) return endsContent(action) ? null : state;
  // The address arrives Base64-encoded and is decoded once here, so readers get it plain. `atob`
  // throws on malformed input, and the error would surface from the dispatch of the init answer.
  return atob(action.data.sessionDataMap?.OPTILE?.optileUrl ?? "");
};

/**
 * Starts as an empty list, while an answer without applicable networks gives null, so a reader can
 * tell the two apart but must be ready for both. A failed request leaves the last list standing.
 */
const availableOptilePaymentOptions: Reducer<PaymentNetwork[] | null> = (state = [], action) =>
  action.type === actiontypes.REQUEST_OPTILE_PAYMENTOPTIONS_SUCCESS
    ? (action.data.networks?.applicable ?? null)
    : state;

/** The service leaves the name of its form open; only that of the bank transfer is ever shown. */
const optileForm: Reducer<string | null> = (state = null, action) =>
  action.type === actiontypes.REQUEST_OPTILE_FORM_SUCCESS
    ? action.data.replace(/\$\{formId\}|formId/g, "trustpay")
    : state;

/**
 * Holds the answer or the failure of the validation, whichever came last, so a reader must check
 * which of the two it has.
 */
const optileFormValidation: Reducer<ValidationAnswer & Partial<Failure>> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_OPTILE_VALIDATION_SUCCESS:
    case actiontypes.REQUEST_OPTILE_VALIDATION_FAILURE:
      return action.data;
    // A new post of the payment options makes the earlier validation stale, so it goes when the
    // post starts and not when it is answered.
    case actiontypes.REQUEST_PUT_OPTILE_PAYMENTOPTIONS:
      return {};
    default:
      return state;
  }
};

const optileProviderRequest: Reducer<ProviderRequest | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.SET_OPTILE_PROVIDERREQUEST:
      return action.data;
    case actiontypes.REQUEST_CHECKOUT_INIT_SUCCESS:
    case actiontypes.REQUEST_CHECKOUT_DATA_SUCCESS:
      // New content decides this afresh: without a mini cart or provider parameters, even a
      // request set by SET_OPTILE_PROVIDERREQUEST becomes null.
      return action.data.miniCart?.providerParametersDTO ?? null;
    // These cases are named one by one and differ from `endsContent`: a failed init and CLEAR_CART
    // leave the request in place, while a failed payment start drops it.
    case actiontypes.REQUEST_PAYMENT_START_FAILURE:
    case actiontypes.REQUEST_CHECKOUT_INIT_CLEAR:
      return null;
    default:
      return state;
  }
};

/**
 * Shared by the error fields below that take a second argument; `as const` keeps the type at the
 * literal `"server"` where it would otherwise widen to any string.
 */
const server = { type: "server" } as const;

/** The card scripts, the orchestration service and the express wallet. */
export const providerFields = {
  qmoreJavascriptUrl,
  qmoreInitializedJavascriptUrl: lastAnswerFactory("INITIALIZE_QMORE"),
  qmoreInitializeLoading: loadingFactory("INITIALIZE_QMORE"),
  qmoreInitializeError: errorFactory("INITIALIZE_QMORE"),
  storedCreditCardData,
  storeCreditcardDataLoading: loadingFactory("STORE_CREDITCARD_DATA"),
  storeCreditcardDataError: errorFactory("STORE_CREDITCARD_DATA"),
  gpnInitialized: lastAnswerFactory("INITIALIZE_GPN"),
  gpnInitializeLoading: loadingFactory("INITIALIZE_GPN"),
  gpnInitializeError: errorFactory("INITIALIZE_GPN"),

  optileUrl,
  availableOptilePaymentOptions,
  optilePaymentOptionsLoading: loadingFactory("REQUEST_OPTILE_PAYMENTOPTIONS"),
  optilePaymentOptionsError: errorFactory("REQUEST_OPTILE_PAYMENTOPTIONS", server),
  setOptilePaymentOptionsData: successFactory("REQUEST_PUT_OPTILE_PAYMENTOPTIONS", { data: true }),
  setOptilePaymentOptionsLoading: loadingFactory("REQUEST_PUT_OPTILE_PAYMENTOPTIONS"),
  setOptilePaymentOptionsError: errorFactory("REQUEST_PUT_OPTILE_PAYMENTOPTIONS", server),
  optileForm,
  getOptileFormLoading: loadingFactory("REQUEST_OPTILE_FORM"),
  getOptileFormError: errorFactory("REQUEST_OPTILE_FORM", server),
  optileFormValidation,
  optileFormValidationLoading: loadingFactory("REQUEST_OPTILE_VALIDATION"),
  optileFormValidationError: errorFactory("REQUEST_OPTILE_VALIDATION", server),

  optileProviderRequest,
  getOptileExpressLoading: loadingFactory("GET_OPTILE_EXPRESS"),
  getOptileExpressError: errorFactory("GET_OPTILE_EXPRESS", server),
  postOptileExpressLoading: loadingFactory("UPDATE_OPTILE_EXPRESS"),
  postOptileExpressError: errorFactory("UPDATE_OPTILE_EXPRESS", server),
  clearExpressSessionData: successFactory("CLEAR_CHECKOUT_SESSION"),
  clearExpressSessionLoading: loadingFactory("CLEAR_CHECKOUT_SESSION"),
  clearExpressSessionError: errorFactory("CLEAR_CHECKOUT_SESSION"),
  initializeAmazonPaySuccess: successFactory("INITIALIZE_AMAZONPAY"),
  initializeAmazonPayLoading: loadingFactory("INITIALIZE_AMAZONPAY"),
  initializeAmazonPayError: errorFactory("INITIALIZE_AMAZONPAY"),
};
