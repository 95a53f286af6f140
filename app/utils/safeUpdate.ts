import { cloneDeep, update } from "es-toolkit/compat";

/** A copy in which the value at the dotted path is the updater's. */
export function safeUpdate<Target extends object>(
  object: Target,
  path: string,
  updater: (value: unknown) => unknown,
): Target {
  return update(cloneDeep(object), path, updater);
}
