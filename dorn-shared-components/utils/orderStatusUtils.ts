import { environment } from "@core/environment";
import type { OrderStatusLookup } from "@core/order/OrderStatusData";
import { safeEncode } from "@core/urls/safeEncode";
import { isEmpty } from "@core/values/isEmpty";
import { type AddressEntry, firstOf } from "./addressUtils";

export interface StatusStep {
  /** The message code of its label; a step may have none. */
  status?: string;
  done: boolean;
  current: boolean;
  date?: string;
}

export interface StatusHeader {
  headerMessage?: string;
  linkHref?: string;
}

export const stepCode = (name: string) => name && `shared.orderstatus.progressbar.${name}`;

/** The steps of a suborder ("overview") or of a group of positions, by its type. */
export function getOrderStatusData(type = "", status?: string, isSelfservice?: string): StatusStep[] {
  const ends = new Map([
    ["overview", ["ordered", "done"]],
    ["order", ["ordered", isSelfservice === "true" ? "pickedup" : "closed"]],
    ["return", ["return.registered", "return.executed"]],
    ["complaint", ["ordered", "closed"]],
    ["reversal", ["", "multicancel"]],
  ]);
  const [first, last] = ends.get(type.toLowerCase())?.map(stepCode) ?? [];
  const isOpen = status === "open";
  return [
    { status: first, done: true, current: isOpen },
    ...(isOpen ? [{ status: "", done: false, current: false }] : []),
    { status: last, done: !isOpen, current: !isOpen },
  ];
}

export function getOrderStatusHeader(type: string, lookup?: OrderStatusLookup): StatusHeader {
  if (type === "overview") return { headerMessage: "shared.orderstatus.header.overview", linkHref: "" };
  return {
    headerMessage: "shared.orderstatus.header.orderstatus",
    linkHref: type === "reversal" ? "" : getDesktopOrderStatusRedirectLink(lookup),
  };
}

/** A suborder is looked up by the name of who receives it, or else of who pays. */
export function getOrderStatusRedirect(addresses: AddressEntry[], orderCode: string): OrderStatusLookup {
  const lastname = firstOf("delivery", addresses)?.lastName || firstOf("billing", addresses)?.lastName || "";
  return { lastname, orderCode };
}

/** The link that starts the lookup by itself. Phones ask the back end instead. */
export function getDesktopOrderStatusRedirectLink(lookup?: Partial<OrderStatusLookup>): string | undefined {
  if (environment().isMobile || isEmpty(lookup)) return undefined;
  const text = JSON.stringify(lookup);
  // Base64 takes only single bytes, and the link's reader undoes percent-encoding.
  const needsEncoding = /[%\u0100-\uffff]/.test(text);
  return `/orderStatus#order-${btoa(needsEncoding ? safeEncode(text) : text)}`;
}
