import { isPlainObject } from "es-toolkit";

/**
 * Whether lists and plain records hold the same, at any depth; all else must be the very same. For the first load,
 * which does without the library's `isEqual`.
 */
export function isSameData(first: unknown, second: unknown): boolean {
  if (Object.is(first, second)) return true;
  if (Array.isArray(first) && Array.isArray(second)) {
    return first.length === second.length && first.every((item, index) => isSameData(item, second[index]));
  }
  if (!isPlainObject(first) || !isPlainObject(second)) return false;
  const keys = Object.keys(first);
  return (
    keys.length === Object.keys(second).length &&
    keys.every((key) => Object.hasOwn(second, key) && isSameData(first[key], second[key]))
  );
}
