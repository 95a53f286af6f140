import type { Text } from "@sandbox/texts/text";
import { categories } from "./categories";
import type { Product } from "./products";
import type { Store } from "./stores";

/** One product in one store. */
export interface Stock {
  pieces: number;
  /** Days until a piece can be collected: 0 for one in stock, none when the store can't get one. */
  readyInDays?: number;
  /** Department and floor, when it is exhibited. */
  exhibited?: Text;
}

type Stocked = Pick<Product, "code" | "category" | "availabilityStatus" | "onlineOnly" | "bargain">;

/** What a store may have of a product; each pair of the two always draws the same. */
const shelves: Stock[] = [
  { pieces: 12, readyInDays: 0 },
  { pieces: 1, readyInDays: 0 },
  { pieces: 0, readyInDays: 5 },
  { pieces: 6, readyInDays: 0 },
  { pieces: 0 },
  { pieces: 3, readyInDays: 0 },
  { pieces: 20, readyInDays: 0 },
];

export function stockOf(store: Store, product: Stocked): Stock {
  const stock = shelfOf(store, product);
  return stock.readyInDays === undefined ? stock : { ...stock, exhibited: departmentOf(store, product) };
}

function shelfOf(store: Store, { code, bargain, onlineOnly, availabilityStatus }: Stocked): Stock {
  const none = { pieces: 0 };
  if (bargain) return bargain.store === store.code && !bargain.isSold ? { pieces: 1, readyInDays: 0 } : none;
  if (onlineOnly || availabilityStatus === "NOTAVAILABLE") return none;
  // The first store has everything, so that there is always one in which a whole basket can be collected.
  if (store.code === "S1") return { pieces: 10, readyInDays: 0 };
  const drawn = [...(code + store.code)].reduce((sum, sign) => sum + sign.charCodeAt(0), 0);
  return shelves[drawn % shelves.length] ?? none;
}

function departmentOf({ departments }: Store, { category }: Stocked): Text | undefined {
  const department = categories.find(({ code }) => `${category}C`.startsWith(`${code}C`));
  const floor = department && departments[department.code];
  if (!department || floor === undefined) return undefined;
  return {
    de: `${department.name.de}, ${floor ? `${floor}. Stock` : "Erdgeschoss"}`,
    en: `${department.name.en}, ${floor ? `floor ${floor}` : "ground floor"}`,
  };
}
