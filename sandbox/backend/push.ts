/*
 * Keeps a set of registered device ids per customer and answers the inbox and single push messages
 * from one shared list. Registration and inbox meet only in that set: a single registered device
 * is enough to show the whole list, and clearing the set empties the inbox again. The single
 * message does not look at the set.
 */
import type { Inbox, PushPayload } from "@core/push/types";
import { pushMessages } from "@sandbox/data/pushMessages";
import { textFor } from "@sandbox/texts/text";
import { loggedInCustomer } from "./account";
import type { Family } from "./endpoints";
import { notFound } from "./failures";
import { customerMemory } from "./memory";

const DAY = 24 * 60 * 60 * 1000;

const devicesOf = customerMemory(() => new Set<string>());

/** Phones register for a customer's push messages; the phone's own panel sends them here. */
export const push: Family = ({ v1 }) => {
  v1.put("/gush/registration/:platform/:deviceId", (call) => {
    devicesOf(loggedInCustomer(call)).add(call.params.deviceId ?? "");
  });

  v1.delete("/gush/registration", ({ customer }) => {
    // Without a customer this does nothing and still succeeds.
    if (customer) devicesOf(customer).clear();
  });

  // Only who has a phone registered has been sent anything.
  v1.get<Inbox>("/gush/inbox", (call) => {
    const sent = devicesOf(loggedInCustomer(call)).size > 0 ? pushMessages : [];
    // Dates are counted back from the moment of the request: the first message is dated now, the
    // second 4 days ago, the third 8.
    return {
      notificationsReceived: sent.map(({ id, title, text }, place) => ({
        notification: {
          id,
          sendOn: Date.now() - place * 4 * DAY,
          title: textFor(call.country, title),
          text: textFor(call.country, text),
        },
      })),
    };
  });

  v1.get<PushPayload>("/gush/notification/:id", (call) => {
    loggedInCustomer(call);
    const target = pushMessages.find(({ id }) => id === call.params.id)?.target;
    // A message that exists but has no target is answered like an unknown id.
    if (!target) throw notFound(`push message ${call.params.id}`);
    return { ...target, url: target.url?.replace("{origin}", call.origin) };
  });
};
