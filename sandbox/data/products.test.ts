import { expect, it } from "vitest";
import { type Category, categories } from "./categories";
import { products } from "./products";

it("sells every product once, in a category that exists", () => {
  const codesOf = ({ code, children = [] }: Category): string[] =>
    children.length > 0 ? children.flatMap(codesOf) : [code];
  const lowest = categories.flatMap(codesOf);
  expect(products.filter(({ category }) => !lowest.includes(category))).toEqual([]);
  expect(new Set(products.map(({ code }) => code)).size).toBe(products.length);
});
