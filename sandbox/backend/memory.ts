import type { Customer } from "@sandbox/data/customers";
import type { Shop, Visitor } from "./shop";

/** What a family remembers for the whole shop, as in `const orders = shopMemory(() => [])` and `orders(shop)`. */
export const shopMemory = <State>(create: (shop: Shop) => State) => memory(create);

/** What it remembers for one browser or phone, whoever is logged in there. */
export const visitorMemory = <State>(create: (visitor: Visitor) => State) => memory(create);

/** What it remembers for one customer, on all their devices. */
export const customerMemory = <State>(create: (customer: Customer) => State) => memory(create);

/** Made when first asked for, and gone with its owner: a reset needs to know nothing of it. */
export function memory<Owner extends object, State>(
  create: (owner: Owner) => State,
): (owner: Owner) => State {
  const states = new WeakMap<Owner, State>();
  return (owner) => {
    const state = states.get(owner) ?? create(owner);
    states.set(owner, state);
    return state;
  };
}
