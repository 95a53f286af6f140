import { environment, type SessionTimeoutHook } from "./environment";

/**
 * Starts the page anew when its session has run out. The host page and outside scripts call `reset` whenever
 * they have renewed the session.
 */
export class SessionTimeout implements SessionTimeoutHook {
  private timeoutHandler: number | null = null;

  reset() {
    if (this.timeoutHandler !== null) window.clearTimeout(this.timeoutHandler);
    this.timeoutHandler = null;
    if (environment().isSSR || !globalThis.reduxStore) return;

    const seconds = globalThis.reduxStore.getState().config.get("sessionTimeout") ?? 0;
    this.timeoutHandler = window.setTimeout(() => this.expired(), (seconds + 1) * 1000);
  }

  expired() {
    this.reload();
  }

  reload() {
    window.location.reload();
  }
}

export const sessionTimeout = new SessionTimeout();

if (globalThis.vokCore) globalThis.vokCore.SessionTimeout = sessionTimeout;
