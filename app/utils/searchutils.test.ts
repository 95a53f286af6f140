/*
 * Pins down where a suggestion leads, how a search term is marked in markup and what an answer
 * without usable suggestions becomes.
 */
import type { SuggestEntry } from "@core/search/types";
import { expect, it } from "vitest";
import { convertSuggestSearchData, getSearchUrl, highlightPhrase } from "./searchutils";

/**
 * The key is in capitals, while the addresses below write "c1".
 */
const categories = { C1: { code: "C1", name: "Sofas", restSeoDTO: { url: "https://shop.test/sofas-C1" } } };

// A keyword without a `url` leads nowhere. A known category gets the path of its own address, an
// unknown one just its code; the host is dropped.
it.each<[SuggestEntry, string]>([
  [{ type: "1keywords", label: "Tisch & Stuhl", url: "x" }, "s?s=Tisch%20%26%20Stuhl"],
  [{ type: "1keywords", label: "Tisch" }, ""],
  [{ type: "2categories", url: "https://my-shop.test/c1-categories" }, "/sofas-C1"],
  [{ type: "2categories", url: "https://shop.test/c1c2-categories" }, "/-C1C2"],
  [{ type: "3products", url: "https://shop.test/p/sofa-123" }, "/p/sofa-123"],
  [{ type: "3products", url: "https://shop.test/p?code=123" }, "/p/123"],
])("leads from %j to %j", (entry, path) => {
  expect(getSearchUrl(categories, entry)).toBe(path);
});

// Brackets stand for the mark element. Case doesn't matter, "+" is taken literally, and tags and
// entities such as "&amp;" stay untouched.
it.each([
  ["Sofas und Sofa-Betten", "sofa", "[Sofa]s und [Sofa]-Betten"],
  ["a+b aab", "a+b", "[a+b] aab"],
  ['<span title="a > span">Spanplatte</span>', "span", '<span title="a > span">[Span]platte</span>'],
  ["Lampe &amp; Ampel", "amp", "L[amp]e &amp; [Amp]el"],
  ["Sofa", "", "Sofa"],
])("marks in %j the term %j", (markup, term, marked) => {
  expect(highlightPhrase(markup, term)).toBe(
    marked.replaceAll("[", '<mark class="searchresults__mark">').replaceAll("]", "</mark>"),
  );
});

// No suggestions at all give null; unusable ones give three empty lists.
it("tells an empty answer from one of which nothing can be shown", () => {
  expect(convertSuggestSearchData(null, [], "sofa")).toBeNull();
  const unusable = [
    { type: "4brands", label: "Sofa" },
    { type: "1keywords", label: "" },
  ];
  expect(convertSuggestSearchData(null, unusable, "sofa")).toEqual({
    keywords: [],
    categories: [],
    products: [],
  });
});
