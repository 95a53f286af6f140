/*
 * Changes passwords for customers who are logged in and resets them for those who are not. There
 * are two ways to reset: a mailed code, answered with a made-up password, and a mailed link, whose
 * owner chooses one. What was mailed is kept per customer, with the code and the link apart, so
 * using one leaves the other valid. A newer mail replaces the older of its kind.
 */
import { randomBytes, randomInt, randomUUID } from "node:crypto";
import type { PasswordResetToken } from "@core/account/types";
import type { Customer } from "@sandbox/data/customers";
import { accountMails } from "@sandbox/texts/accountMails";
import { refusals } from "@sandbox/texts/refusals";
import { loggedInCustomer } from "./account";
import { type Call, type Family, text } from "./endpoints";
import { Refusal } from "./failures";
import { passwordErrors, refuse, refuseBySubject } from "./fieldChecks";
import { mailTo } from "./mail";
import { customerMemory } from "./memory";
import { findCustomer } from "./shop";

/** What the last mails to a customer carried; each can be used once. */
const mailed = customerMemory((): { code?: string; link?: PasswordResetToken } => ({}));

export const passwords: Family = ({ v1, v3 }) => {
  v1.post("/account/editpassword", (call) => {
    const customer = loggedInCustomer(call);
    refuse(passwordErrors(call.body, "passwordConfirmation"));
    customer.password = text(call.body.password);
  });

  v1.post<{ userid?: string }>("/account/forgotPassword", (call) => {
    const customer = forgetfulCustomer(call, "field");
    // The upper bound is exclusive, so the code runs from 100000 to 999999 and has six digits
    // without padding.
    const code = String(randomInt(100_000, 1_000_000));
    mailed(customer).code = code;
    mailTo(call, customer.email, accountMails.resetCode, code);
    return { userid: customer.email };
  });

  // The app asks for no new password, so the back end makes one up.
  v1.post("/account/resetPassword", (call) => {
    const customer = findCustomer(call.shop, text(call.body.email));
    // An unknown address and a wrong code get the same refusal. After use the stored code is
    // undefined, which equals no text, so a second try fails too.
    if (!customer || mailed(customer).code !== text(call.body.randomStr).trim()) {
      throw new Refusal([{ field: "randomStr", message: refusals.resetCodeWrong }]);
    }
    mailed(customer).code = undefined;
    // Five random bytes make ten hexadecimal characters.
    customer.password = randomBytes(5).toString("hex");
    mailTo(call, customer.email, accountMails.newPassword, customer.password);
  });

  v3.post("/users/resetPassword/requestToken", (call) => {
    const customer = forgetfulCustomer(call, "subject");
    const link = { token: randomUUID(), tokenId: String(randomInt(1_000_000)) };
    mailed(customer).link = link;
    mailTo(
      call,
      customer.email,
      accountMails.resetLink,
      `${call.origin}/account/resetPassword?${new URLSearchParams(link)}`,
    );
  });

  // Only looks the link up and does not use it up, so the reset that follows can still present it.
  v3.post<{ email: string }>("/users/resetPassword/validateToken", (call) => ({
    email: ownerOfLink(call).email,
  }));

  v3.post("/users/resetPassword/reset", (call) => {
    const customer = ownerOfLink(call);
    // The new password is checked before the link is cleared, so a refused one can be corrected
    // with the same mail.
    refuseBySubject(passwordErrors(call.body, "repeatPassword"));
    mailed(customer).link = undefined;
    customer.password = text(call.body.password);
  });
};

/**
 * The two API versions name the offending field under different keys, hence the parameter.
 */
function forgetfulCustomer({ shop, body }: Call, wordForField: "field" | "subject"): Customer {
  const customer = findCustomer(shop, text(body.email));
  if (!customer) throw new Refusal([{ [wordForField]: "email", message: refusals.emailUnknown }]);
  return customer;
}

/**
 * The request names no customer, so the link itself has to find them. Token and id must both
 * match, and a customer without an open link is passed over.
 */
function ownerOfLink({ shop, body }: Call): Customer {
  const owner = shop.customers.find((customer) => {
    const { link } = mailed(customer);
    return link && link.token === body.token && link.tokenId === body.tokenId;
  });
  if (!owner) throw new Refusal([{ message: refusals.resetLinkUsed }]);
  return owner;
}
