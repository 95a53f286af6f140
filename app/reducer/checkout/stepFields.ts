/*
 * Splits the checkout init answer into the content itself, a guest's addresses as form values, a
 * customer's address book and the vouchers. `endsContent` is the common test for the end of a
 * checkout: it empties the first three here, and the provider fields use it for their script
 * addresses. The vouchers also come with basket answers and are not tied to that end. Posting a
 * step changes the content at once, while the guest's form values wait for the answer.
 */
import { actiontypes } from "@app/actiontypes";
import { convertUserAddressData, updateDefaultAddress } from "@app/utils/addressBook";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { AccountAddressBook } from "@core/account/types";
import type { Basket } from "@core/basket/Basket";
import { convertVoucherData, type VoucherData } from "@core/basket/Voucher";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import type { FieldValues } from "@core/forms/fieldState";
import type { Action, Reducer } from "@core/store/action";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_CHECKOUT_INIT_SUCCESS: CheckoutContent;
    /** As the step posts it. */
    REQUEST_CHECKOUT_DATA: CheckoutContent;
    REQUEST_CHECKOUT_DATA_SUCCESS: CheckoutContent;
    ADD_VOUCHER_SUCCESS: Basket;
    REMOVE_VOUCHER_SUCCESS: Basket;
  }
}

/** Whether the checkout content is gone, as with an ordered cart, and with it all that was made of it. */
export const endsContent = ({ type }: Action) =>
  type === actiontypes.REQUEST_CHECKOUT_INIT_FAILURE ||
  type === actiontypes.REQUEST_CHECKOUT_INIT_CLEAR ||
  type === actiontypes.CLEAR_CART;

/** What a step has written stays in it whatever the answer to the post, until the next step loads it anew. */
const checkoutContent: Reducer<CheckoutContent> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CHECKOUT_INIT_SUCCESS:
    // This is the request itself, so the posted content is in the state before any answer comes.
    case actiontypes.REQUEST_CHECKOUT_DATA:
      return action.data;
    default:
      return endsContent(action) ? {} : state;
  }
};

/** A guest's addresses as the values of their form. */
const checkoutAnonymousUserdata: Reducer<FieldValues> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CHECKOUT_INIT_SUCCESS:
    case actiontypes.REQUEST_CHECKOUT_DATA_SUCCESS: {
      // Without `anonymousAddress` both forms are undefined, and the result is just `{
      // deliveryAddress: false }`.
      const { paymentAddressesForm, deliveryAddressesForm, deliveryDifferent } =
        action.data.anonymousAddress ?? {};
      // The prefix lets both addresses share one flat record without overwriting each other. The
      // order matters: `deliveryAddress` comes last, so the flag wins over a delivery field named
      // `Address`, which would get the same key.
      return {
        ...convertAddressData(paymentAddressesForm),
        ...convertAddressData(deliveryAddressesForm, "delivery"),
        deliveryAddress: Boolean(deliveryDifferent),
      };
    }
    default:
      return endsContent(action) ? {} : state;
  }
};

/**
 * Puts the prefix before each name and leaves the letter case alone: with `"delivery"`, `{ city:
 * null }` becomes `{ deliverycity: "" }`. Null and undefined turn into an empty string, while 0
 * and false stay as they are. A missing address gives an empty record.
 */
function convertAddressData(address: FieldValues | undefined, prefix = ""): FieldValues {
  return Object.fromEntries(
    Object.entries(address ?? {}).map(([name, value]) => [prefix + name, value ?? ""]),
  );
}

const loggedInUserAddresses: Reducer<AccountAddressBook> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CHECKOUT_INIT_SUCCESS: {
      // Without a user the conversion still runs, with an empty book and undefined addresses.
      const book = action.data.user?.addressManagement ?? {};
      return convertUserAddressData(book.addresses, book);
    }
    case actiontypes.UPDATE_DEFAULT_ADDRESS_SUCCESS:
      // Works on the present book, so a new default address shows without another checkout init.
      return updateDefaultAddress(state, action.data);
    default:
      return endsContent(action) ? {} : state;
  }
};

const voucherData: Reducer<VoucherData | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CART_SUCCESS:
    case actiontypes.ADD_VOUCHER_SUCCESS:
    case actiontypes.REMOVE_VOUCHER_SUCCESS:
    case actiontypes.REQUEST_CHECKOUT_INIT_SUCCESS:
      // Baskets and checkout content alike are handed over whole to the same conversion, so the
      // vouchers follow whichever of these answers came last.
      return convertVoucherData(action.data);
    default:
      return state;
  }
};

/** What the address step and the payment step work on. */
export const stepFields = {
  checkoutContent,
  checkoutAnonymousUserdata,
  loggedInUserAddresses,
  voucherData,
  checkoutInitLoading: loadingFactory("REQUEST_CHECKOUT_INIT"),
  checkoutInitError: errorFactory("REQUEST_CHECKOUT_INIT", { type: "server" }),
  requestCheckoutDataLoading: loadingFactory("REQUEST_CHECKOUT_DATA"),
  requestCheckoutDataError: errorFactory("REQUEST_CHECKOUT_DATA", { type: "server" }),
  addVoucherLoading: loadingFactory("ADD_VOUCHER"),
  addVoucherError: errorFactory("ADD_VOUCHER"),
  removeVoucherLoading: loadingFactory("REMOVE_VOUCHER"),
  removeVoucherError: errorFactory("REMOVE_VOUCHER"),
  updateDefaultAddressLoading: loadingFactory("UPDATE_DEFAULT_ADDRESS"),
  updateDefaultAddressError: errorFactory("UPDATE_DEFAULT_ADDRESS", { type: "server" }),
};
