/*
 * Works out which payment modes the checkout offers, from the modes of the device, the options of
 * the checkout and the login state.
 */
import type { RootState } from "@app/reducer/reducers";
import type { PaymentMode, PaymentModeImage } from "@core/checkout/PaymentMode";
import { createSelector } from "reselect";

export const checkoutContentSelector = ({ checkout }: RootState) => checkout.checkoutContent;

export const getCheckoutInitPaymentModes = (state: RootState) =>
  checkoutContentSelector(state).paymentOptions;

const modesOfDevice = ({ sharedPayment }: RootState) => sharedPayment.paymentModesForDeviceType;

const isActiveAmazonPay = ({ code, active }: PaymentMode) => code === "amazonpay" && active;

/** What the back end allows for this checkout, and for guests the express wallet. */
export const getAvailablePaymentModes = createSelector(
  modesOfDevice,
  getCheckoutInitPaymentModes,
  ({ config, account }: RootState) => config.supports("amazonPay") && !account.loggedIn,
  (modes, options, offersAmazonPay): PaymentMode[] => {
    // A mode has to be active and listed among the options; while there are no options, none
    // passes.
    const offered = modes.filter(
      ({ code, active }) => active && options?.some((option) => option.code === code),
    );
    // Looked up in the device's modes without asking the checkout's options, and appended last.
    const amazonPay = offersAmazonPay && modes.find(isActiveAmazonPay);
    return amazonPay ? [...offered, amazonPay] : offered;
  },
);

/**
 * The logo is spread first, so the mode's own code, description and name win over fields of the
 * same name in it.
 */
export const getAvailablePaymentModesImages = createSelector(
  getAvailablePaymentModes,
  (modes): PaymentModeImage[] =>
    modes.map(({ logo, code, description, name }) => ({ ...logo, code, description, name })),
);

/** Null while the payment modes are not known. */
export function isAmazonPayEnabled(state: RootState): boolean | null {
  // An empty list means not known yet, which callers must keep apart from false.
  const modes = modesOfDevice(state);
  return modes.length > 0 ? modes.some(isActiveAmazonPay) : null;
}
