import type { Env } from "@core/environment";

/** Puts the shop into another setting for the running test. */
export function setEnvironment(flags: Partial<Env>) {
  Object.assign(globalThis.vokCore.Env, flags);
}
