/**
 * Sorts a step's message code into one of three groups by comparing it with two lists and one
 * single name. The lists hold only the end of a code; the common prefix is added for the
 * comparison.
 */
export type StatusGroup = "inprogress" | "done" | "cancelled";

const statusInProgress = [
  "ordered",
  "inpreparation",
  "postedwithdate",
  "shipped",
  "delivery.date",
  "delivery.week",
  "nodatedelivery",
];

const statusDone = [
  "nodatepostage",
  "readytopickup",
  "selfservice",
  "pickedup",
  "pickedupwithdate",
  "deliveredwithdate",
  "delivered",
];

/** The group of a step's message code; it gives an entry its colour. */
export function statusGroupOf(status?: string): StatusGroup | undefined {
  const is = (name: string) => status === `orderstatus.progressbar.${name}`;
  if (statusInProgress.some(is)) return "inprogress";
  if (statusDone.some(is)) return "done";
  // A missing or unlisted status gets no group.
  return is("cancelled") ? "cancelled" : undefined;
}
