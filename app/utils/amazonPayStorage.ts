import type { AmazonPayData, CheckoutContent } from "@core/checkout/CheckoutContent";
import type { DeviceStorage } from "@core/storage/types";
import {
  AMAZON_LOGIN_COOKIE_NAME,
  AMAZONPAY_CONFIG_ITEM_NAME,
  AMAZONPAY_INVALID_PAYMENTMETHOD_ITEM_NAME,
  OPTILE_SESSION_INITIALIZED_ITEM_NAME,
  sharedCookie,
} from "./amazonPayKeys";

/** The access token: a customer is logged in to the wallet exactly while it exists. */
export const getAmazonPayLoggedInCookie = (storage: DeviceStorage) =>
  storage.cookie().get<string>(AMAZON_LOGIN_COOKIE_NAME, null, sharedCookie);

export const setAmazonPayLoggedInCookie = (storage: DeviceStorage, token: string) =>
  storage.cookie().set(AMAZON_LOGIN_COOKIE_NAME, token, sharedCookie);

/** Whether this checkout goes the wallet's way. */
export const isAmazonPay = (storage: DeviceStorage, content: CheckoutContent) =>
  Boolean(getAmazonPayLoggedInCookie(storage)) || content.selectedPaymentOptionCode === "amazonpay";

/** Kept for the thank-you page, which needs the script again after the return from the provider. */
export const getAmazonPayConfigStorageItem = (storage: DeviceStorage) =>
  storage.local().get<AmazonPayData>(AMAZONPAY_CONFIG_ITEM_NAME);

export const setAmazonPayConfigStorageItem = (storage: DeviceStorage, amazonPayData: AmazonPayData) =>
  storage.local().set(AMAZONPAY_CONFIG_ITEM_NAME, amazonPayData);

/** The provider has refused what was chosen in the wallet. */
export const getInvalidAmazonPaymentOptionStorageItem = (storage: DeviceStorage) =>
  storage.local().has(AMAZONPAY_INVALID_PAYMENTMETHOD_ITEM_NAME);

export const setInvalidAmazonPaymentOptionStorageItem = (storage: DeviceStorage) =>
  storage.local().set(AMAZONPAY_INVALID_PAYMENTMETHOD_ITEM_NAME, true);

/** The back end has been told of this login. */
export const isOptileSessionInitialized = (storage: DeviceStorage) =>
  storage.local().has(OPTILE_SESSION_INITIALIZED_ITEM_NAME);

export const setOptileSessionInitialized = (storage: DeviceStorage) =>
  storage.local().set(OPTILE_SESSION_INITIALIZED_ITEM_NAME, true);
