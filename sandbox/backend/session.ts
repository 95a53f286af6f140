/*
 * Issues the tokens for writes and reports whether a visitor is logged in and how much the baskets
 * hold. The addresses for tokens differ in version and shape of answer but share one function.
 */
import { randomUUID } from "node:crypto";
import type { InitialSessionData, SessionAnswer } from "@core/account/types";
import { basketsOf, countPieces } from "./baskets";
import type { Call, Family } from "./endpoints";

export const session: Family = ({ v1, v2, v3, plain }) => {
  for (const { get } of [v1, v2, plain]) get<string>("/csrftoken", issueCsrfToken);
  v3.get<{ csrfToken: string }>("/csrf/token", (call) => ({ csrfToken: issueCsrfToken(call) }));

  v1.get<SessionAnswer>("/account/checksession", ({ visitor }) => ({
    loggedIn: visitor.customer !== undefined,
  }));

  v2.get<InitialSessionData>("/initialSessionData", (call) => {
    const { cart, wishlist, reservation } = basketsOf(call);
    // Cart and reservation count pieces, the wishlist its entries.
    return {
      loggedIn: call.customer !== undefined,
      cartItemCount: countPieces(cart),
      wishlistItemCount: wishlist.length,
      reservationItemCount: countPieces(reservation),
    };
  });
};

/** Every write begins with a token, so this is where a visitor's session begins. */
function issueCsrfToken({ shop, rememberVisitor }: Call): string {
  rememberVisitor();
  const token = randomUUID();
  // The shop keeps the tokens, so a reopened shop no longer knows them.
  shop.csrfTokens.add(token);
  return token;
}
