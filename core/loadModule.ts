let recover = (): void => undefined;

/** Says what the page does when it lacks a module that something needs. */
export function whenModuleIsMissing(recovery: () => void): void {
  recover = recovery;
}

/**
 * Fetches a module for what the customer has asked for: `loadModule(() => import("./module"))`. It may be missing
 * after a release, or without a connection. The page deals with that in one way, and the caller has nothing left
 * to do.
 */
export async function loadModule<Module>(load: () => Promise<Module>): Promise<Module | undefined> {
  try {
    return await load();
  } catch (reason) {
    console.error(reason);
    recover();
    return undefined;
  }
}

/**
 * The same for what nobody has asked for. Without it the page goes on, since a reload would cost the customer what
 * they have typed; the next need tries again.
 */
export async function loadInBackground<Module>(load: () => Promise<Module>): Promise<Module | undefined> {
  return load().catch((reason) => void console.error(reason));
}
