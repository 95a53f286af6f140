import type { Bounds } from "@core/listing/facets";
import { clamp } from "es-toolkit";

/** What two typed texts come to: whole numbers within the limits, and the one that was changed gives way. */
export function checkBounds(typed: Bounds<string>, before: Bounds, limits: Bounds): Bounds {
  if (!typed.min || !typed.max) return before;
  let min = checkBorderValues(limits, typed.min);
  let max = checkBorderValues(limits, typed.max);
  if (min !== before.min && min > max) min = max;
  if (max !== before.max && max < min) max = min;
  return { min, max };
}

function checkBorderValues({ min, max }: Bounds, text: string): number {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? min : clamp(number, min, max);
}
