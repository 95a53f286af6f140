/*
 * Builds the write that subscribes an email address, with the form showing a failure and a notice
 * confirming success.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { nameFields } from "@shared/api/nameFields";
import { newsletter } from "@shared/api/newsletter";

export function subscribeToNewsletter(subscriber: { email: string }): AppRequest {
  return write({
    type: actiontypes.SUBSCRIBE_TO_NEWSLETTER,
    entry: subscriber,
    eachCounts: true,
    // A rejected request goes through nameFields first, so write sees what that makes of it.
    send: ({ config }) => newsletter(config).subscribeToNewsletter(subscriber).catch(nameFields),
    failureShownBy: "form",
    successNotice: { title: "account.accountOverview.newsletter", text: "account.newsletter.subscribed" },
  });
}
