import type { ContactType } from "@core/contact/types";
import type { Features } from "@shared/reducers/configurationReducer";

/** The ways in which the shop offers to answer, in the order in which it shows them. */
export function offeredContactTypes(features: Features): ContactType[] {
  const callsBack = features["dudivev.contact.center.ringback.shown"];
  return callsBack ? ["SUBSIDIARY", "EMAIL", "PHONE"] : ["SUBSIDIARY", "EMAIL"];
}
