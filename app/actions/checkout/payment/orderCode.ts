import type { PaymentStatusRequest } from "@core/checkout/PaymentStart";
import { storage } from "@core/storage/storage";

const KEY = "orderCode";

/** All that links a customer who comes back from a provider to their order. */
export const storeOrderCode = (orderCode: string) => storage.default("session").set(KEY, orderCode);

export const storedOrderCode = (): PaymentStatusRequest["orderCode"] =>
  storage.default("session").get<string | number>(KEY);

export const removeOrderCode = () => storage.default("session").remove(KEY);
