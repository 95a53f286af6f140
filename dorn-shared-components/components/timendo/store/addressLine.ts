import { streetLine } from "@core/stores/addressTexts";
import type { AppointmentStore } from "@core/timendo/types";

/** A part that is missing stays empty between its separators. */
export function addressLine(address: AppointmentStore["address"]): string {
  const { streetname, streetnumber, postalCode, town } = address ?? {};
  const street = streetLine({ street: streetname ?? "", streetNumber: streetnumber ?? "" });
  return `${street}, ${postalCode ?? ""} ${town ?? ""}`;
}
