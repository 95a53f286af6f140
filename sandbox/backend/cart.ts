/*
 * Shows and changes the cart of whoever calls. Nearly every route runs through one wrapper, which
 * fetches the stored cart, lets a change work on it in place and answers with the whole cart,
 * priced after the change. A change that refuses throws, so no cart is sent then; as nothing is
 * rolled back, a change has to make its checks before it writes.
 */
import type { Basket } from "@core/basket/Basket";
import { findStore } from "@sandbox/data/stores";
import { findVoucher } from "@sandbox/data/vouchers";
import { basketRefusals } from "@sandbox/texts/baskets";
import { daysUntilReady } from "./basketPrices";
import { basketRecord } from "./basketRecord";
import {
  addProduct,
  basketsOf,
  emptyBasket,
  positionOf,
  refuse,
  type StoredBasket,
  setQuantity,
} from "./baskets";
import { type Call, type Family, text } from "./endpoints";
import { headersAnswer } from "./rawAnswers";

export const cart: Family = ({ v1 }) => {
  v1.get<Basket>("/cart/content", cartAfter());
  v1.post<Basket>("/cart/addproduct", cartAfter(addProduct));
  v1.post<Basket>("/cart/setproduct", cartAfter(changeCart));
  v1.post<Basket>("/cart/vouchers", cartAfter(addVoucher));
  v1.delete<Basket>("/cart/vouchers", cartAfter(removeVoucher));

  // Puts a new cart with a new code in place of the old one, so a reference to the earlier basket
  // no longer leads to the stored cart.
  v1.get("/cart/cleanup", (call) => {
    basketsOf(call).cart = emptyBasket("cart");
    return headersAnswer({ "cache-control": "no-store" });
  });
};

const cartAfter = (change?: (call: Call, basket: StoredBasket) => void) => (call: Call) => {
  const basket = basketsOf(call).cart;
  change?.(call, basket);
  return basketRecord(call.country, basket);
};

/**
 * The fields that are present decide, and only the first match counts: a body with both zip and
 * quantity changes the zip alone. Testing with "in" lets an empty zip through as well.
 */
function changeCart(call: Call, basket: StoredBasket) {
  if ("zip" in call.body) basket.zip = text(call.body.zip);
  else if ("deliveryOption" in call.body) chooseDelivery(call, basket);
  else setQuantity(call, basket);
}

function chooseDelivery(call: Call, basket: StoredBasket) {
  const position = positionOf(call, basket);
  const { onlineOnly, assemblyCost } = position.product;
  const { deliveryOption, selectedStoreCode } = call.body;
  const isOffered =
    deliveryOption === "delivery" ||
    (deliveryOption === "deliveryAndAssembly" && assemblyCost !== undefined) ||
    (deliveryOption === "selfservice" && !onlineOnly);
  if (!isOffered) refuse(basketRefusals.noSuchOption);

  // Without a store in the request, the one chosen earlier stays, on the position and on the
  // basket. Both are written only once the store is known to have the goods.
  if (selectedStoreCode) {
    const store = findStore(call.country, text(selectedStoreCode)) ?? refuse(basketRefusals.unknownStore);
    if (daysUntilReady(store, position) === undefined) refuse(basketRefusals.notInStore);
    position.storeCode = store.code;
    basket.storeCode = store.code;
  }
  position.deliveryOption = deliveryOption;
}

function addVoucher({ shop, body }: Call, { voucherCodes }: StoredBasket) {
  const voucher = findVoucher(text(body.code)) ?? refuse(basketRefusals.unknownVoucher);
  // The card may be that of any customer of the shop, not just the caller's.
  const isKnownCard = shop.customers.some(
    ({ priceCard }) => priceCard?.number === text(body.bonuscardNumber),
  );
  if (voucher.hasExpired) refuse(basketRefusals.expiredVoucher);
  if (voucherCodes.includes(voucher.code)) refuse(basketRefusals.voucherTwice);
  if (voucher.pin && voucher.pin !== text(body.pin)) refuse(basketRefusals.wrongPin);
  if (voucher.needsPriceCard && !isKnownCard) refuse(basketRefusals.wrongPriceCard);
  // This is the basket's own array, so the push reaches the stored cart.
  voucherCodes.push(voucher.code);
}

function removeVoucher({ body }: Call, basket: StoredBasket) {
  // An unknown code is refused, but a known voucher that is not in the cart just leaves the list
  // as it was.
  const removed = findVoucher(text(body.code)) ?? refuse(basketRefusals.unknownVoucher);
  basket.voucherCodes = basket.voucherCodes.filter((code) => code !== removed.code);
}
