import { storage } from "@core/storage/storage";

const KEY = "orderOpen";

/** From the order button until a status says how it has ended. The order may stand, unknown to the customer. */
export const markOrderOpen = () => storage.default("session").set(KEY, true);
export const isOrderOpen = () => storage.default("session").has(KEY);
export const markOrderEnded = () => storage.default("session").remove(KEY);
