/*
 * Reads and changes the wishlist in the caller's baskets; reading and adding both answer with the
 * whole list as product records.
 */
import type { WishlistAnswer } from "@core/basket/Wishlist";
import { basketRefusals } from "@sandbox/texts/baskets";
import { basketsOf, productOf, refuse } from "./baskets";
import { type Call, type Family, text } from "./endpoints";
import { productRecord } from "./productRecord";

export const wishlist: Family = ({ v1 }) => {
  v1.get<WishlistAnswer>("/wishlist/get", wishlistAnswer);

  v1.post<WishlistAnswer>("/wishlist/add/:productCode", (call) => {
    const product = productOf(text(call.params.productCode));
    const wished = basketsOf(call).wishlist;
    // Compares objects, not codes, so the same code has to lead to the same product object each
    // time.
    if (wished.includes(product)) refuse(basketRefusals.alreadyWished);
    wished.push(product);
    return wishlistAnswer(call);
  });

  v1.post("/wishlist/remove/:productCode", (call) => {
    const baskets = basketsOf(call);
    // filter makes a new array, which has to be stored back in the baskets. A code that isn't
    // wished for changes nothing.
    baskets.wishlist = baskets.wishlist.filter(({ code }) => code !== call.params.productCode);
  });
};

function wishlistAnswer(call: Call): WishlistAnswer {
  const products = basketsOf(call).wishlist;
  return { entries: products.map((product) => ({ product: productRecord(call.country, product) })) };
}
