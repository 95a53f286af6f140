import { randomUUID } from "node:crypto";
import type { Customer } from "@sandbox/data/customers";
import { findProduct, type Product } from "@sandbox/data/products";
import { samples } from "@sandbox/data/samples";
import { basketRefusals } from "@sandbox/texts/baskets";
import type { Text } from "@sandbox/texts/text";
import { sumBy, union } from "es-toolkit";
import { type Call, text } from "./endpoints";
import { Refusal } from "./failures";
import { customerMemory, visitorMemory } from "./memory";
import { packagesFor, productRecord } from "./productRecord";

export interface Position {
  product: Product;
  configuredId?: string;
  /** Packages, where the product is priced by area. */
  pieces: number;
  deliveryOption: "delivery" | "deliveryAndAssembly" | "selfservice";
  /** Stays chosen while the position is to be delivered. */
  storeCode?: string;
}

/** A basket as the back end remembers it; prices are worked out whenever it is shown. */
export interface StoredBasket {
  kind: "cart" | "reservation";
  code: string;
  positions: Position[];
  voucherCodes: string[];
  zip?: string;
  /** The store that was chosen last. */
  storeCode?: string;
  /** What the chosen payment mode costs, in the country's currency. */
  paymentCost?: number;
}

export interface Baskets {
  cart: StoredBasket;
  reservation: StoredBasket;
  wishlist: Product[];
}

export type Shopper = Pick<Call, "brand" | "country" | "visitor" | "customer">;

/** By brand and country, for each has its own prices and stores. */
const ofGuest = visitorMemory(() => new Map<string, Baskets>());
const ofCustomer = customerMemory(() => new Map<string, Baskets>());

/** The customer's, on all their devices, or else those of this device. */
export function basketsOf({ brand, country, visitor, customer }: Shopper): Baskets {
  const all = customer ? ofCustomer(customer) : ofGuest(visitor);
  const site = `${brand}.${country}`;
  const baskets = all.get(site) ?? {
    cart: { ...emptyBasket("cart"), positions: leftInCartBy(customer) },
    reservation: emptyBasket("reservation"),
    wishlist: [],
  };
  all.set(site, baskets);
  return baskets;
}

export function emptyBasket(kind: StoredBasket["kind"]): StoredBasket {
  return { kind, code: `${kind}-${randomUUID().slice(0, 8)}`, positions: [], voucherCodes: [] };
}

/** At a login: what the guest has collected is the customer's from now on, and no longer on the device. */
export function handOverBaskets(call: Shopper, customer: Customer) {
  const guest = basketsOf({ ...call, customer: undefined });
  const own = basketsOf({ ...call, customer });
  own.cart = merged(call, own.cart, guest.cart);
  own.reservation = merged(call, own.reservation, guest.reservation);
  own.wishlist = union(own.wishlist, guest.wishlist);
  ofGuest(call.visitor).clear();
}

export const countPieces = ({ positions }: StoredBasket) => sumBy(positions, ({ pieces }) => pieces);

/** Adds what a request names to the position that holds it already, or as a new one. */
export function addProduct(call: Call, basket: StoredBasket) {
  const product = productOf(text(call.body.productCode));
  const configuredId = text(call.body.configuredId) || undefined;
  if (configuredId && !product.configurable) refuse(basketRefusals.notConfigurable);
  const isCart = basket.kind === "cart";
  if (mostPieces(call, basket, product) === 0) {
    refuse((isCart ? basketRefusals.notOrderable : basketRefusals.notReservable)(product.name));
  }

  const pieces = piecesOf(call, product, call.body.quantity ?? 1);
  const held = findPosition(basket, product.code, configuredId);
  checkLimit(call, basket, product, pieces + (held?.pieces ?? 0));
  if (held) held.pieces += pieces;
  else {
    const deliveryOption = isCart ? "delivery" : "selfservice";
    basket.positions.push({ product, configuredId, pieces, deliveryOption });
  }
}

/** Sets the quantity of the position that a request names; 0 removes it, also a second time. */
export function setQuantity(call: Call, basket: StoredBasket) {
  const { productCode, configuredId, quantity } = call.body;
  if (text(quantity) === "0") {
    const removed = findPosition(basket, text(productCode), text(configuredId));
    basket.positions = basket.positions.filter((position) => position !== removed);
    return;
  }
  const position = positionOf(call, basket);
  const pieces = piecesOf(call, position.product, quantity);
  checkLimit(call, basket, position.product, pieces);
  position.pieces = pieces;
}

export function positionOf({ body }: Call, basket: StoredBasket): Position {
  return (
    findPosition(basket, text(body.productCode), text(body.configuredId)) ??
    refuse(basketRefusals.noSuchPosition)
  );
}

export const productOf = (code: string) => findProduct(code) ?? refuse(basketRefusals.unknownProduct);

export function refuse(message: Text): never {
  throw new Refusal([{ message }]);
}

function findPosition({ positions }: StoredBasket, code: string, configuredId = "") {
  return positions.find((held) => held.product.code === code && (held.configuredId ?? "") === configuredId);
}

function piecesOf({ country }: Call, product: Product, quantity: unknown): number {
  const amount = Number(text(quantity));
  const isValid = amount > 0 && (product.packageSize !== undefined || Number.isInteger(amount));
  if (!isValid) refuse(basketRefusals.wrongQuantity);
  return product.packageSize ? packagesFor(country, product, amount).packageAmount : amount;
}

function checkLimit(call: Shopper, basket: StoredBasket, product: Product, pieces: number) {
  const most = mostPieces(call, basket, product);
  if (pieces > most) refuse(basketRefusals.tooMany(product.name, most));
}

const MOST_PACKAGES = 200;

function mostPieces({ country }: Shopper, { kind }: StoredBasket, product: Product): number {
  const record = productRecord(country, product);
  const most = (kind === "cart" ? record.maxOrderableAmount : record.maxReservableAmount) ?? 0;
  return most > 0 && product.packageSize ? MOST_PACKAGES : most;
}

/** The shop tells a customer whose basket has got another code; one who had none before notices nothing. */
function merged(call: Shopper, own: StoredBasket, guest: StoredBasket): StoredBasket {
  if (guest.positions.length === 0) return own;
  if (own.positions.length === 0) return guest;
  for (const position of guest.positions) {
    const { product, configuredId, pieces } = position;
    const held = findPosition(own, product.code, configuredId);
    if (held) held.pieces = Math.min(held.pieces + pieces, mostPieces(call, own, product));
    else own.positions.push(position);
  }
  return { ...own, zip: guest.zip ?? own.zip, voucherCodes: union(own.voucherCodes, guest.voucherCodes) };
}

/** On her last visit Eva meant to collect something, and chose no store. */
function leftInCartBy(customer?: Customer): Position[] {
  if (customer?.email !== "eva@example.org") return [];
  return [{ product: productOf(samples.bulky), pieces: 1, deliveryOption: "selfservice" }];
}
