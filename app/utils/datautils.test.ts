/*
 * Checks the small text, device and country helpers, then the flattening of the category tree and
 * the store selector for it. The country helpers read a locale built in the test. The category
 * tests share one config, but build a fresh tree for each use, because flattening writes into the
 * nodes it is given.
 */
import { categoriesMappingSelector } from "@app/selectors/navigation";
import { configureStore } from "@app/store/configureStore";
import type { CategoryNode } from "@core/category/types";
import { extendLocale } from "@core/locale/extendLocale";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { describe, expect, it } from "vitest";
import { getCountryNameByIso, getPhoneCountryCode } from "./countryutils";
import { flattenCategories, getTrackingDeviceType, stripHtmlTags } from "./datautils";

it("strips tags", () => {
  // A tag needs at least one character between its brackets, so "<>" stays as text.
  expect(stripHtmlTags("a <b>b</b> c<br/> <>")).toBe("a b c <>");
});

it("finds a country's name and dialling code whatever the case of its code", () => {
  const locale = extendLocale({
    formData: { countries: [{ isoCode: "AT", name: "Österreich" }] },
    messages: {
      "mobile.phoneCountryCodes": [
        ["DE", "+49"],
        ["AT", "+43"],
      ],
    },
  });
  expect([getCountryNameByIso(locale, "at"), getCountryNameByIso(locale, "xx")]).toEqual(["Österreich", ""]);

  const dial = (countryCode: string, key = "phoneCountryCodes") =>
    getPhoneCountryCode(locale, testConfig({ countryCode }), key);
  // Austria is found by "at" though the pair holds "AT"; an unlisted country and a message that
  // does not exist both give an empty string.
  expect([dial("at"), dial("si"), dial("at", "missing")]).toEqual(["+43", "", ""]);
});

it("tells tracking whether the shop runs in the app", () => {
  // This check has to come before the environment turns native, since a native app is reported as
  // "app" whatever the device.
  expect(getTrackingDeviceType()).toBe("web");
  setEnvironment({ isNative: true });
  expect(getTrackingDeviceType()).toBe("app");
});

describe("the category tree", () => {
  const config = { ...testConfig({ rootCategoryCode: "root" }), route: () => "kategorien" };
  const tree = (): CategoryNode[] => [
    {
      code: "C1",
      children: [
        { code: "C11", restSeoDTO: { url: "https://www.shop.test/sofas-C11?x=1" } },
        { code: "C12" },
      ],
    },
  ];

  it("becomes a record by code, with the place and the link of every category", () => {
    const categories = tree();
    const mapping = flattenCategories(config, categories);
    // C1 has children, so it links to the category route. C11 is a leaf and takes its SEO address
    // without host and query; C12 has no such address and falls back to the route.
    expect(mapping).toMatchObject({
      root: { children: categories },
      C1: { path: [], arrow: true, link: "kategorien/C1" },
      C11: { path: ["C1"], arrow: false, link: "/sofas-C11" },
      C12: { path: ["C1"], arrow: false, link: "kategorien/C12" },
    });
    // The mapping holds the tree's own nodes, completed in place, not copies.
    expect(mapping?.C1).toBe(categories[0]);
  });

  it("is selected from the store, and nothing while it is not loaded", () => {
    const state = configureStore().getState();
    expect(categoriesMappingSelector(state)).toBeNull();
    const navigation = Object.assign({}, state.navigation, { categoriesMapping: tree() });
    const loaded = { ...state, config, navigation };
    expect(categoriesMappingSelector(loaded)).toHaveProperty("C11");
    // A new state object around the same config and navigation must give the identical mapping;
    // only the new config below leads to a new one.
    expect(categoriesMappingSelector({ ...loaded })).toBe(categoriesMappingSelector(loaded));
    expect(categoriesMappingSelector(loaded)).not.toBe(
      categoriesMappingSelector({ ...loaded, config: { ...config } }),
    );
  });
});
