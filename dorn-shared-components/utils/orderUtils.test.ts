/*
 * Checks what a customer reads about an order: its prices, its progress steps with the link to its
 * status, and its addresses. The address cases follow the real path from getAddresses through
 * addressesOfSubOrder to getOrderStatusRedirect, so a change in how addresses are merged also
 * shows in the name used for the lookup. Small helpers reduce steps and addresses to short names
 * that fit a table row.
 */
import type { OrderAddress } from "@core/order/OnlineOfflineOrder";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { countries } from "@www/tables/countries";
import { describe, expect, it } from "vitest";
import { type AddressEntry, addressesOfSubOrder, getAddresses } from "./addressUtils";
import { getOrderStatusData, getOrderStatusHeader, getOrderStatusRedirect } from "./orderStatusUtils";
import { formatPrice } from "./priceFormatUtils";

describe("prices", () => {
  // The list holds asIs, digits and prefix in that order. With digits, 1234.5 loses its point and
  // the remaining "12345" is grouped to "12.345". "12,5" is no number, so it is written as 0 and
  // its "-" prefix is dropped.
  it.each([
    ["at", 1234, [], "€ 1.234,-"],
    ["at", 1234567.5, [], "€ 1.234.567,50"],
    ["at", 0.001, [], "€ 0,00"],
    ["at", -123.4, [], "€ -123,40"],
    ["at", -123456, [], "€ -123.456,-"],
    ["at", "12.5", [false, false, "-"], "€ -12,50"],
    ["at", "12,5", [false, false, "-"], "€ 0,-"],
    ["at", undefined, [true], "€ 0"],
    ["at", 1234.5, [true], "€ 1234.5"],
    ["at", 1234.5, [false, true], "€ 12.345"],
    ["hr", null, [], "0,00 kn"],
    ["se", 1234, [], "1.234:-"],
    ["ch", 1234.5, [], "CHF 1.234.50"],
    ["cz", 1234567.8, [], "1.234.567,80 Kč"],
  ] as const)(
    "in %s writes %s with %j",
    (country, value, [asIs, digits, prefix]: readonly [boolean?, boolean?, string?], text) => {
      const config = testConfig({ priceFormat: countries[country].priceFormat });
      expect(formatPrice(config, value, asIs, digits, prefix)).toBe(text);
    },
  );
});

describe("the status of an order", () => {
  it.each([
    ["ORDER", "closed", "true", ["ordered", "pickedup!"]],
    ["order", "closed", "false", ["ordered", "closed!"]],
    ["return", "open", "false", ["return.registered!", "", "return.executed"]],
    ["reversal", "open", "false", ["!", "", "multicancel"]],
    ["overview", "completed", undefined, ["ordered", "done!"]],
  ])("has steps for %s, %s, collected %s", (type, status, isSelfservice, expected) => {
    const steps = getOrderStatusData(type, status, isSelfservice);
    // A "!" marks the current step. The first step of a reversal has no code, so only the "!" is
    // left of it, and an open order has a nameless step in the middle.
    const names = steps.map(
      (step) => `${step.status?.replace(/.*progressbar\./, "")}${step.current ? "!" : ""}`,
    );
    expect(names).toEqual(expected);
  });

  it.each(["Müller", "Dvořák", "O'Neil 100%"])("is linked on the desktop for %s", (lastname) => {
    // The environment is shared between cases, so each one sets it before asking for a link; only
    // the desktop gets one.
    setEnvironment({ isMobile: false });
    const lookup = { lastname, orderCode: "K1" };

    const [path, payload = ""] = getOrderStatusHeader("order", lookup).linkHref?.split("#order-") ?? [];

    expect(path).toBe("/orderStatus");
    // Decoding must work for both forms of the payload. "Müller" fits into single bytes and is
    // stored as it is, while the "ř" of "Dvořák" and the "%" of "O'Neil 100%" cause the text to be
    // percent-encoded first.
    expect(JSON.parse(decodeURIComponent(atob(payload)))).toEqual(lookup);
    expect(getOrderStatusHeader("reversal", lookup).linkHref).toBe("");
    setEnvironment({ isMobile: true });
    expect(getOrderStatusHeader("order", lookup).linkHref).toBeUndefined();
  });
});

describe("addresses", () => {
  const billing: OrderAddress = { type: "billing", lastName: "Payer", street: "home", country: "AT" };
  // Differs from billing only in its type and in how the country is written, and the cases below
  // expect the two to count as the same address.
  const home: OrderAddress = { ...billing, type: "delivery", country: "Austria" };
  const office: OrderAddress = { ...home, lastName: "Receiver", street: "office" };
  // An entry with a message code is shown by that code without its first 23 characters, any other
  // by its street.
  const names = (entries: AddressEntry[]) =>
    entries.map((entry) => entry.messageCode?.slice(23) ?? entry.street);
  // Grows with each call, so no two numbered addresses are equal in this field; they must still
  // count as alike.
  let number = 0;
  /** With a field that the shop does not know. */
  const numbered = (address: OrderAddress): OrderAddress => Object.assign({ number: number++ }, address);

  it.each([
    ["alike", [billing, home], [], ["home", "as.payment.address"], false],
    ["billing alone", [billing], [], ["home", "as.payment.address"], false],
    ["delivery alone", [office], [], ["office"], true],
    ["one field more", [{ ...billing, restType: "Address" }, home], [], ["home", "home"], true],
    ["suborders all home", [billing, office], [home, home], ["home", "as.payment.address"], false],
    ["alike but numbered", [numbered(billing), numbered(home)], [], ["home", "as.payment.address"], false],
    ["suborders numbered", [billing], [home, home].map(numbered), ["home", "as.payment.address"], false],
    ["suborders that differ", [billing], [home, office], ["home", "address.in.suborder"], true],
    ["suborders without billing", [], [home], ["address.in.suborder"], true],
    ["none", [], [], [], true],
  ])("of an order: %s", (_name, customerAddresses, ofSubOrders, expected, showSubOrderAddress) => {
    // Each listed address becomes the only one of a suborder of its own.
    const subOrders = ofSubOrders.map((address) => ({ customerAddresses: [address] }));
    const found = getAddresses({ customerAddresses, subOrders });
    expect([names(found.addresses), found.showSubOrderAddress]).toEqual([expected, showSubOrderAddress]);
  });

  it.each([
    [[billing, office], [home], ["home", "as.payment.address"], "Payer"],
    [[billing], [office], ["home", "office"], "Receiver"],
    [[billing, office], [], ["home", "office"], "Receiver"],
    [[billing, home], [], ["home", "as.payment.address"], "Payer"],
  ])("of a suborder, and the name to look it up by: %#", (customerAddresses, own, expected, lastname) => {
    // A suborder's own delivery address takes the place of the order's: with office on the order
    // and home on the suborder, home is left and the lookup uses "Payer". Without one of its own,
    // the order's office stays and gives "Receiver".
    const addresses = addressesOfSubOrder(getAddresses({ customerAddresses }).addresses, own);
    expect([names(addresses), getOrderStatusRedirect(addresses, "K1").lastname]).toEqual([
      expected,
      lastname,
    ]);
  });
});
