import type { CurrentUser } from "@core/account/types";
import type { Customer } from "@sandbox/data/customers";
import { refusals } from "@sandbox/texts/refusals";
import { handOverBaskets } from "./baskets";
import { type Call, type Family, text } from "./endpoints";
import { Refusal } from "./failures";
import { findCustomer } from "./shop";

export const account: Family = ({ v1 }) => {
  v1.get<CurrentUser>("/account/currentUser", ({ customer }) => currentUser(customer));

  v1.post("/account/login", (call) => {
    const { shop, visitor, body } = call;
    const username = text(body.username);
    const password = text(body.password);
    const missing = [
      ...(username ? [] : [{ field: "username", message: refusals.emailMissing }]),
      ...(password ? [] : [{ field: "password", message: refusals.passwordMissing }]),
    ];
    if (missing.length > 0) throw new Refusal(missing);

    const customer = findCustomer(shop, username);
    if (customer?.password !== password) throw new Refusal([{ message: refusals.wrongLogin }]);
    visitor.customer = customer;
    handOverBaskets(call, customer);
  });

  v1.post("/account/logout", ({ visitor }) => {
    visitor.customer = undefined;
  });
};

/** Refuses everybody who may not edit the shop's texts. */
export function editorsOnly({ customer }: Call) {
  if (!customer?.isEditor) throw new Refusal([{ message: refusals.editorsOnly }]);
}

function currentUser(customer: Customer | undefined) {
  if (!customer) return { anonymous: true, addressManagement: { addresses: [] } };
  const { email, alias, isEditor, priceCard, addresses } = customer;
  return {
    anonymous: false,
    uid: email,
    alias,
    inlineEditEnabled: isEditor,
    cacheInitEnabled: isEditor,
    ...(priceCard && {
      bonusCardLoginData: { bonuscardNumber: priceCard.number, bonuscardLastname: priceCard.lastname },
    }),
    addressManagement: { addresses },
  };
}
