/** A hasty customer goes on in a second tab when the first one hangs. */
const PATIENCE = 5000;
const PAUSE = 100;

/** A refresh token is good for one use: where another tab's renewal takes too long, this one is left out. */
export function renewInOneTab(renew: () => Promise<void>): Promise<void> {
  return underLock("renewal", "exclusive", renew);
}

/** Runs a login so that the other tabs know of it. */
export function logInBeforeTabs(logIn: () => Promise<void>): Promise<void> {
  return underLock("login", "shared", logIn);
}

export const isTabLoggingIn = async () => !(await isFree("login"));

/** Resolves when no tab is in the middle of a login, and tells whether one was. */
export async function whenTabsLoggedIn(): Promise<boolean> {
  let waited = 0;
  while (waited < PATIENCE && (await isTabLoggingIn())) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    waited += PAUSE;
  }
  return waited > 0 && waited < PATIENCE;
}

/** All tabs of the shop share one session and its tokens. The locks are there on secure pages only. */
const allLocks = (): LockManager | undefined => navigator.locks;

/** Without the lock where the browser denies it. Where another tab keeps it for too long, only a login goes on. */
async function underLock(name: string, mode: LockMode, task: () => Promise<void>): Promise<void> {
  const signal = AbortSignal.timeout(PATIENCE);
  let hasStarted = false;
  function start() {
    hasStarted = true;
    return task();
  }
  try {
    await allLocks()?.request(name, { mode, signal }, start);
  } catch (reason) {
    if (hasStarted) throw reason;
  }
  const mayStart = mode === "shared" || !signal.aborted;
  if (!hasStarted && mayStart) await start();
}

async function isFree(name: string): Promise<boolean> {
  const answer = await allLocks()
    ?.request(name, { ifAvailable: true }, Boolean)
    .catch(() => true);
  return answer ?? true;
}
