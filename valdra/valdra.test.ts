/*
 * Runs validation chains through validate and compares the messages of their failures, in order.
 * Most cases go through messagesOf, which turns the callback into a return value. Registered rules
 * are state of the valdra module, so they are restored after each test; messages are passed with
 * each call and leave nothing behind.
 */
import { afterEach, describe, expect, it } from "vitest";
import valdra, { type RuleReport, type ValidationChain, type ValidationOptions } from "./valdra";

const { string, custom, object, validate } = valdra;

/**
 * "no answer" stays in the result when validate never calls back, so silence cannot pass for
 * success. The messages can be returned at once because the rules used here report synchronously.
 */
function messagesOf(value: unknown, chain: ValidationChain, options: ValidationOptions = {}) {
  let messages: unknown[] = ["no answer"];
  validate(value, chain, options, (failures = []) => {
    messages = failures.map((failure) =>
      typeof failure === "object" && "msg" in failure ? failure.msg : failure,
    );
  });
  return messages;
}

afterEach(() => valdra.restoreRules());

describe("valdra", () => {
  const messages = {
    "string.required": "fill in",
    "string.required@email": "your e-mail",
    "string.email": "no e-mail",
  };
  // A function, because rule methods add to the chain they are called on and each row needs its
  // own. Failures keep the order of the chain: blanks give "no e-mail" before "fill in".
  const email = () => string().email().required();
  const length = { min: 2, max: 4 };

  it.each([
    ["an empty text fails only as missing", "", email(), "email", ["your e-mail"]],
    ["another field has the general message", "", email(), "userid", ["fill in"]],
    ["an address passes", "mia@example.org", email(), "email", []],
    ["a text without @ fails once", "mia", email(), "email", ["no e-mail"]],
    ["blanks are not empty and fail both rules", "  ", email(), "name", ["no e-mail", "fill in"]],
    ["an optional address may be missing", undefined, string().email(), "email", []],
    [
      "an optional text is measured",
      "",
      string().length(length),
      "code",
      ["Your string has not the correct length."],
    ],
    [
      "a missing value has no length",
      undefined,
      string().length(length),
      "code",
      ["Your string has not the correct length."],
    ],
    [
      "a required text is not measured while empty",
      "",
      string().length(length).required(),
      "code",
      ["fill in"],
    ],
    ["a number is no text", 5, string(), "code", ["ERROR"]],
    ["false is missing in a custom chain", false, custom().required(), "terms", ["ERROR"]],
    [
      "an empty text runs every custom rule",
      "",
      custom().oneOf(["a"]).required(),
      "letter",
      ["ERROR", "ERROR"],
    ],
  ])("%s", (_, value, chain, fieldName, expected) => {
    // "ERROR" is the text for a rule without any message, such as custom.required or the type
    // check of string().
    expect(messagesOf(value, chain, { fieldName, messages })).toEqual(expected);
  });

  it("compares with another field", () => {
    const chain = string().sameAs("password").required();
    expect(messagesOf("x", chain, { parentValue: { password: "x" } })).toEqual([]);
    expect(messagesOf("y", chain, { parentValue: { password: "x" } })).toEqual(["ERROR"]);
  });

  it("names the failing members of a record", () => {
    // The dotted name reads town inside home, finds "Linz" and passes, so only email is listed.
    const chain = object().keys({ email: string().required(), "home.town": string().required() });
    expect(messagesOf({ home: { town: "Linz" } }, chain, { errorStyle: "flat", messages })).toEqual([
      { email: ["your e-mail"] },
    ]);
  });

  it("offers registered rules to new chains until they are restored", () => {
    // A truthy report means failure, so the rule reports whether the number is odd.
    const even = (value: unknown, _: ValidationOptions, report: RuleReport) =>
      report(Number(value) % 2 !== 0);
    valdra.registerRules({ even, "string.even": even });
    // The method appends to whatever chain it is applied to, so it may be taken from one chain and
    // used on another.
    expect(messagesOf("3", Reflect.apply(Reflect.get(string(), "even"), string(), []))).toEqual(["ERROR"]);
    expect(() => valdra.registerRules({ "number.even": even })).toThrow("No rule group");
    valdra.restoreRules();
    expect(Reflect.get(string(), "even")).toBeUndefined();
  });
});
