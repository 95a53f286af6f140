/*
 * Checks the message lookup through `extendLocale` on one small record. Each test has to start in
 * the mobile setting: the first switches it off, yet the later ones expect the prefix "mobile."
 * again.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { expect, it } from "vitest";
import { extendLocale } from "./extendLocale";

const { getMessage } = extendLocale({
  messages: {
    "mobile.cart.title": "Warenkorb",
    "cart.title": "Your cart",
    "shared.x": "X",
    "mobile.minimum": "Mindestbestellwert { value }{currency}",
    "mobile.blank": null,
  },
});

it("looks codes up as the mobile setting stores them", () => {
  expect([getMessage("cart.title"), getMessage("mobile.cart.title"), getMessage("shared.x")]).toEqual([
    "Warenkorb",
    "Warenkorb",
    "X",
  ]);
  setEnvironment({ isMobile: false });
  expect(getMessage("cart.title")).toBe("Your cart");
});

// Parameters as the second argument leave the fallback null, so a missing text is filled as "" and
// shows no code in brackets.
it.each([
  ["no fallback", () => getMessage("foo.bar"), "[mobile.foo.bar]"],
  ["a fallback", () => getMessage("foo.bar", "Januar"), "Januar"],
  ["null as fallback", () => getMessage("foo.bar", null), null],
  ["parameters", () => getMessage("foo.bar", { value: 1 }), ""],
])("answers a missing code with %s", (_, lookUp, text) => {
  expect(lookUp()).toBe(text);
});

it("fills parameters in, and nothing for those that are missing", () => {
  expect(getMessage("minimum", { value: "50,00 €" })).toBe("Mindestbestellwert 50,00 €");
  // No `currency` is given, so its place becomes empty; 0 is a value and stays.
  expect(getMessage("minimum", null, { value: 0 })).toBe("Mindestbestellwert 0");
});

// The code exists, so its stored null wins over "Fallback".
it("takes a text that the back end has left empty for an empty text", () => {
  expect([getMessage("blank"), getMessage("blank", "Fallback"), getMessage("blank", null)]).toEqual([
    "",
    "",
    null,
  ]);
});
