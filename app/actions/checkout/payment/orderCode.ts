import type { PaymentStatusRequest } from "@core/checkout/PaymentStart";
import { StorageHandler } from "@core/storage/StorageHandler";
import { storage } from "@core/storage/storage";

const KEY = "orderCode";
const SETTLED_KEY = "settledOrderCode";

/** On the web, the shared store is one for all tabs, and in each another order may wait for its payment. */
const ownTab = new StorageHandler("session");

/** All that links a customer who comes back from a provider to their order. */
export function storeOrderCode(orderCode: string) {
  ownTab.remove(SETTLED_KEY);
  ownTab.set(KEY, orderCode);
  storage.default("session").set(KEY, orderCode);
}

/** A provider may also come back in a tab of its own, which knows only the latest order. */
export const storedOrderCode = (): PaymentStatusRequest["orderCode"] =>
  ownTab.get<string | number>(KEY) ?? storage.default("session").get<string | number>(KEY);

/** Whether this tab has handed an order over of whose end nobody has told it. */
export const awaitsOrder = () => ownTab.has(KEY);

/** The way back leads to the provider's page, which may send the customer here once more. */
export const storeSettledOrderCode = (orderCode: string) => ownTab.set(SETTLED_KEY, orderCode);
export const settledOrderCode = () => ownTab.get<string | number>(SETTLED_KEY);

export function removeOrderCode() {
  ownTab.remove(KEY);
  storage.default("session").remove(KEY);
}

export const removeSettledOrderCode = () => ownTab.remove(SETTLED_KEY);
