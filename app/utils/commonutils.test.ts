/*
 * Checks the small helpers for numbers, countries, blanks and resource paths, and then the
 * preparation of the back end's texts. The latter runs through transformMessages as a whole, so it
 * covers resource paths, link replacement and the exceptions to it together.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { describe, expect, it } from "vitest";
import { addSpaceIfNeeded, isCountry, isNumber, replaceResources, transformMessages } from "./commonutils";

const config = testConfig({ countryCode: "at", rail: "dornvale" });

it("tells numbers", () => {
  expect([3, "3", "12.5", " 7 "].map(isNumber)).toEqual([true, true, true, true]);
  // Number parsing needs two checks: parseFloat alone would take "3abc" for 3, and Number alone
  // would turn "" and null into 0.
  expect(["3abc", "12,5", "", null, true, Infinity].map(isNumber)).not.toContain(true);
});

it("tells the country and the blank that a text lacks", () => {
  expect([isCountry(config, ["at", "hu"]), isCountry(config, ["de"])]).toEqual([true, false]);
  expect([addSpaceIfNeeded("Text"), addSpaceIfNeeded(" Text")]).toEqual(["\u00a0", null]);
});

// Native apps get a relative path, with a repeated prefix folded into one. Server rendering puts
// the rail from the configuration behind the images folder, and the plain browser changes nothing.
it.each([
  [{ isNative: true }, "/resources//resources/x.png", "resources/x.png"],
  [{ isSSR: true }, "/resources/images/x.png", "/resources/images/dornvale/x.png"],
  [{}, "/resources/images/x.png", "/resources/images/x.png"],
])("finds resources in the setting %j", (flags, text, adjusted) => {
  setEnvironment(flags);
  expect(replaceResources(config, text)).toBe(adjusted);
});

describe("texts of the back end", () => {
  // The default code is not among those whose links stay plain, so links are replaced unless a
  // test names another code.
  const prepare = (text: string, code = "mobile.text") => transformMessages(config, { [code]: text })[code];

  it("lead to the shop's screens", () => {
    const text = prepare('<b>Lies</b> die <a href="/cms/page/agb">AGB</a>');
    expect(text).toMatch(
      /^<b>Lies<\/b> die <a .*onclick="vokCore\.Utils\.UrlHelper\.handleClick\(event, '\/c\/agb'\)/,
    );
  });

  it("keep the links that a screen reads or fills in itself", () => {
    const link = '<a href="/cms/page/agb">AGB</a>';
    expect(prepare(link, "mobile.pass.acceptAGB")).toBe(link);
    // The {0} is still to be filled in, which is why this link stays even under an ordinary code.
    expect(prepare('<a href="/p/{0}">Sofa</a>')).toBe('<a href="/p/{0}">Sofa</a>');
  });

  it("stay plain texts without markup, and nothing where they are empty", () => {
    expect(prepare("Tische & Stühle < 100 €")).toBe("Tische & Stühle < 100 €");
    expect(prepare("")).toBeNull();
    expect(transformMessages(config, undefined)).toBeUndefined();
  });
});
