import type { OrderStatusLookup } from "@core/order/OrderStatusData";
import { valueAt } from "@core/values/valueAt";

/** What a link with the hash "#order-…" names. A value that it lacks is empty, as are both of a broken link. */
export function readDeepLink(hash: string): OrderStatusLookup {
  const payload = decode(hash.split("#order-")[1] ?? "");
  const textOf = (name: keyof OrderStatusLookup) => {
    const value = valueAt(payload, name);
    return typeof value === "string" || typeof value === "number" ? String(value) : "";
  };
  return { orderCode: textOf("orderCode"), lastname: textOf("lastname") };
}

function decode(base64: string): unknown {
  try {
    return JSON.parse(decodeURIComponent(atob(base64)));
  } catch {
    return undefined;
  }
}
