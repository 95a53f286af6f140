import { isPlainObject } from "es-toolkit";

type Mergeable = Record<string, unknown>;

/**
 * Merges the sources in order into a new record: records key by key, lists position by position, anything
 * else replaces, an absent value replaces nothing. The sources stay unchanged and share nothing with the result.
 */
export function deepMerge<Result extends object>(...sources: readonly (object | null | undefined)[]): Result {
  return sources.reduce<unknown>((merged, source) => mergeValue(merged, source), {}) as Result;
}

function mergeValue(target: unknown, source: unknown): unknown {
  if (source === undefined) return target;
  if (Array.isArray(source)) {
    const list = Array.isArray(target) ? [...target] : [];
    source.forEach((entry, position) => {
      list[position] = mergeValue(list[position], entry);
    });
    return list;
  }
  if (isPlainObject(source)) {
    const record: Mergeable = isPlainObject(target) ? { ...(target as Mergeable) } : {};
    for (const [key, value] of Object.entries(source as Mergeable)) {
      // Outside answers are merged too: none may reach the prototype.
      if (key !== "__proto__") record[key] = mergeValue(record[key], value);
    }
    return record;
  }
  return source;
}
