import type { DeviceStorage } from "@core/storage/types";

export const AMAZON_LOGIN_COOKIE_NAME = "amazon_Login_accessToken";
export const AMAZONPAY_CONFIG_ITEM_NAME = "amazon_Login_config";
export const AMAZONPAY_INVALID_PAYMENTMETHOD_ITEM_NAME = "amazonPayInvalidPaymentMethod";
export const OPTILE_SESSION_INITIALIZED_ITEM_NAME = "isOptileSessionInitialized";

/** The provider's script reads the cookie too, under its bare name. */
export const sharedCookie = { omitPrefix: true, secure: true };

/** The marks belong to one login, but outlive its cookie when the browser is closed: a new login drops them. */
export function deleteAmazonPayMarks(storage: DeviceStorage) {
  storage.local().remove(OPTILE_SESSION_INITIALIZED_ITEM_NAME);
  storage.local().remove(AMAZONPAY_INVALID_PAYMENTMETHOD_ITEM_NAME);
}

export function resetAmazonPaySession(storage: DeviceStorage) {
  storage.cookie().remove(AMAZON_LOGIN_COOKIE_NAME, sharedCookie);
  storage.local().remove(AMAZONPAY_CONFIG_ITEM_NAME);
  deleteAmazonPayMarks(storage);
}
