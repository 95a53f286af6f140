/*
 * Takes a newsletter subscription: the address is trimmed and checked, then handed to `mailTo`
 * with the newsletter text and a URL under the caller's own origin.
 */
import { accountMails } from "@sandbox/texts/accountMails";
import { refusals } from "@sandbox/texts/refusals";
import { type Family, text } from "./endpoints";
import { isEmail, refuseBySubject } from "./fieldChecks";
import { mailTo } from "./mail";

export const newsletter: Family = ({ v3 }) => {
  v3.post("/newsletter/subscribe", (call) => {
    const email = text(call.body.email).trim();
    if (!isEmail(email)) refuseBySubject([{ field: "email", message: refusals.emailInvalid }]);
    mailTo(call, email, accountMails.newsletter, `${call.origin}/newslettersubscribed`);
  });
};
