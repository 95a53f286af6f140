/*
 * Logs customers in and out, opens accounts, changes email and alias, and tells the client who is
 * logged in. A login puts the customer on the visitor and a logout takes it off; registering only
 * adds a customer to the shop. The handlers make their checks before they change anything and
 * throw on a failure, so a refused call leaves the customer as it was. Emails pass through
 * `plainEmail` before they are stored.
 */
import type { CurrentUser } from "@core/account/types";
import { addressBookOf, type Customer, newCustomer } from "@sandbox/data/customers";
import { accountMails } from "@sandbox/texts/accountMails";
import { refusals } from "@sandbox/texts/refusals";
import { handOverBaskets } from "./baskets";
import { type Call, type Family, text } from "./endpoints";
import { notFound, Refusal } from "./failures";
import { type FieldError, isEmail, passwordErrors, refuse } from "./fieldChecks";
import { mailTo } from "./mail";
import { findOrder } from "./orderBook";
import { findCustomer } from "./shop";

export const account: Family = ({ v1 }) => {
  v1.get<CurrentUser>("/account/currentUser", currentUser);

  v1.post("/account/login", (call) => {
    const { shop, visitor, body } = call;
    const username = text(body.username);
    const password = text(body.password);
    // Both gaps are collected before the refusal, so an empty form gets two errors, one for each
    // field.
    const missing = [
      ...(username ? [] : [{ field: "username", message: refusals.emailMissing }]),
      ...(password ? [] : [{ field: "password", message: refusals.passwordMissing }]),
    ];
    if (missing.length > 0) throw new Refusal(missing);

    const customer = findCustomer(shop, username);
    // For an unknown username the left side is undefined, which never equals the non-empty
    // password. Unknown names and wrong passwords therefore get the same message, without a field.
    if (customer?.password !== password) throw new Refusal([{ message: refusals.wrongLogin }]);
    visitor.customer = customer;
    handOverBaskets(call, customer);
  });

  v1.post("/account/logout", ({ visitor }) => {
    visitor.customer = undefined;
  });

  // `void` drops the returned customer, whose record includes the password, so that it does not
  // become the answer.
  v1.post("/account/registration", (call) => void register(call));

  v1.post("/account/registrationbyorder", (call) => {
    const order = findOrder(call.shop, call.query.code ?? "");
    // The code alone is not enough: the email must be that of the order, apart from case and outer
    // spaces. A wrong email and an unknown code are answered alike.
    if (!order || plainEmail(order.paymentAddress.email) !== plainEmail(call.body.userid))
      throw notFound("order");
    // `register` throws for a taken email or a bad password, and the order then stays without this
    // customer.
    order.customer = register(call);
    order.customer.firstAddresses = (country) => (country === order.country ? [order.paymentAddress] : []);
  });

  v1.post("/account/changemail", (call) => {
    const customer = loggedInCustomer(call);
    refuse(newEmailErrors(call));
    // The email is replaced before the mail goes out, so the message reaches the new address.
    customer.email = plainEmail(call.body.userid);
    mailTo(call, customer.email, accountMails.emailChanged);
  });

  v1.post("/account/changealias", (call) => {
    const customer = loggedInCustomer(call);
    const alias = text(call.body.alias).trim();
    // An empty alias skips the search, so many customers may have none. The customer's own alias
    // does not count as taken, and case matters in the comparison.
    const isTaken = alias && call.shop.customers.some((other) => other !== customer && other.alias === alias);
    if (isTaken) throw new Refusal([{ field: "alias", message: refusals.aliasTaken }]);
    customer.alias = alias;
  });
};

/** Refuses everybody who may not edit the shop's texts. */
export function editorsOnly({ customer }: Call) {
  if (!customer?.isEditor) throw new Refusal([{ message: refusals.editorsOnly }]);
}

/** Who is logged in; refuses everybody else. */
export function loggedInCustomer({ customer }: Call): Customer {
  if (!customer) throw new Refusal([{ message: refusals.loginNeeded }]);
  return customer;
}

/** Opens an account for the `userid` and `password` of the body, and welcomes its owner. */
export function register(call: Call): Customer {
  const { shop, body } = call;
  // Errors of email and password are reported together. Throwing here, before the push, keeps a
  // second account for the same email out of the shop.
  refuse([...newEmailErrors(call), ...passwordErrors(body)]);
  const customer = newCustomer(plainEmail(body.userid), text(body.password));
  shop.customers.push(customer);
  mailTo(call, customer.email, accountMails.welcome);
  return customer;
}

function newEmailErrors({ shop, body }: Call): FieldError[] {
  const email = plainEmail(body.userid);
  if (!isEmail(email)) return [{ field: "userid", message: refusals.emailInvalid }];
  return findCustomer(shop, email) ? [{ field: "userid", message: refusals.emailTaken }] : [];
}

const plainEmail = (value: unknown) => text(value).trim().toLowerCase();

function currentUser({ customer, country }: Call): CurrentUser {
  if (!customer) return { anonymous: true, uid: "anonymous", addressManagement: { addresses: [] } };
  const { email, alias, isEditor, priceCard } = customer;
  const { addresses } = addressBookOf(customer, country);
  // Without a price card the spread adds nothing, so `bonusCardLoginData` is absent rather than
  // empty.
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
