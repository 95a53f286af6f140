import type { PaymentStatusRequest } from "@core/checkout/PaymentStart";
import { storage } from "@core/storage/storage";

const KEY = "orderCode";
const CONFIRMED_KEY = "confirmedOrderCode";

/** All that links a customer who comes back from a provider to their order. */
export const storeOrderCode = (orderCode: string) => storage.default("session").set(KEY, orderCode);

export const storedOrderCode = (): PaymentStatusRequest["orderCode"] =>
  storage.default("session").get<string | number>(KEY);

export const removeOrderCode = () => storage.default("session").remove(KEY);

/** On the device, for a provider's page can send the customer back a second time, with an empty store. */
export const markConfirmed = (orderCode: string) => storage.default("session").set(CONFIRMED_KEY, orderCode);

export const isConfirmed = (orderCode: string) =>
  String(storage.default("session").get<string | number>(CONFIRMED_KEY)) === orderCode;
