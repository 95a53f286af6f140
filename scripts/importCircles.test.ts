/*
 * Closes a chain of three modules with a varying last import, and checks whether the search
 * reports a circle.
 */
import { expect, it } from "vitest";
import { findCircles } from "./importCircles.mjs";

it.each([
  ['import { a } from "@app/api/a";', true],
  ['import {\n  a,\n  type A,\n} from "../../app/api/a";', true],
  ['export * from "@app/api/a";', true],
  ['import "@app/api/a";', true],
  ['import type { A } from "@app/api/a";', false],
  ['export const load = () => import("@app/api/a");', false],
])("tells whether %j closes a circle", (source, isCircle) => {
  // The aliases resolve through the paths in tsconfig.json, read from the working directory.
  const sources = new Map([
    ["app/api/a", 'import { b } from "./b";'],
    ["app/api/b", 'import c from "@core/urls/c";'],
    ["core/urls/c", source],
  ]);
  // The circle starts at the module visited first.
  expect(findCircles(sources)).toEqual(
    isCircle ? ["app/api/a -> app/api/b -> core/urls/c -> app/api/a"] : [],
  );
});
