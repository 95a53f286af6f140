/* All tabs of the shop share one session and its tokens. The locks are there on secure pages only. */
const allLocks = (): LockManager | undefined => navigator.locks;

/** A hasty customer goes on in a second tab when the first one hangs. */
const PATIENCE = 5000;
const PAUSE = 100;

/** A refresh token is good for one use, and the second tab to use it would log the customer out. */
export function renewInOneTab(renew: () => Promise<void>): Promise<void> {
  return allLocks()?.request("renewal", renew) ?? renew();
}

/** Runs a login so that the other tabs know of it. */
export function logInBeforeTabs(logIn: () => Promise<void>): Promise<void> {
  return allLocks()?.request("login", { mode: "shared" }, logIn) ?? logIn();
}

/** Resolves when no tab is in the middle of a login, and tells whether one was. */
export async function whenTabsLoggedIn(): Promise<boolean> {
  const isFree = async () => (await allLocks()?.request("login", { ifAvailable: true }, Boolean)) ?? true;
  let waited = 0;
  while (waited < PATIENCE && !(await isFree())) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    waited += PAUSE;
  }
  return waited > 0 && waited < PATIENCE;
}
