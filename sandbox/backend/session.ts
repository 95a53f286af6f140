import { randomUUID } from "node:crypto";
import type { Call, Family } from "./endpoints";

export const session: Family = ({ v1, v2, v3, plain }) => {
  for (const { get } of [v1, v2, plain]) get("/csrftoken", issueCsrfToken);
  v3.get("/csrf/token", (call) => ({ csrfToken: issueCsrfToken(call) }));

  v1.get("/account/checksession", ({ visitor }) => ({ loggedIn: visitor.customer !== undefined }));

  v2.get("/initialSessionData", ({ visitor: { customer, cart, wishlist, reservation } }) => ({
    loggedIn: customer !== undefined,
    cartItemCount: cart.length,
    wishlistItemCount: wishlist.length,
    reservationItemCount: reservation.length,
  }));
};

/** Every write begins with a token, so this is where a visitor's session begins. */
function issueCsrfToken({ shop, rememberVisitor }: Call): string {
  rememberVisitor();
  const token = randomUUID();
  shop.csrfTokens.add(token);
  return token;
}
