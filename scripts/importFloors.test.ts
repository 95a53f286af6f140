/*
 * Hands findBreaches one module at a time, as a Map from module path to source text, and expects
 * one breach or none. A type-only import counts like any other, while a dynamic import() of the
 * same target passes, and so does an import made by a test module.
 */
import { expect, it } from "vitest";
import { findBreaches } from "./importFloors.mjs";

it.each([
  ["core/urls/a", 'import { b } from "@app/utils/b";', true],
  ["dorn-shared-components/pages/a", 'import type { B } from "@app/reducer/b";', true],
  ["app/components/a", 'import { b } from "@sandbox/b";', true],
  ["app/actions/cart/a", 'import { b } from "../../components/cart/b";', true],
  ["app/actions/cart/a", 'const load = () => import("@app/components/cart/b");', false],
  ["app/actions/cart/a", 'import { b } from "@shared/actions/b";', false],
  ["app/selectors/a", 'import { b } from "@app/api/b";', true],
  ["app/utils/a", 'import { b } from "@app/store/b";', true],
  ["app/utils/a", 'import { actiontypes } from "@app/actiontypes";', false],
  ["app/utils/a.test", 'import { b } from "@app/store/b";', false],
])("tells whether %s may hold %j", (module, source, isBreach) => {
  expect(findBreaches(new Map([[module, source]]))).toHaveLength(isBreach ? 1 : 0);
});
