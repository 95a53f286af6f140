import { opensPasswordReset } from "@core/account/opensPasswordReset";

/** The query of a reset link leaves the address before a tag can read it, and waits in memory for its screen. */
export function hideResetLink() {
  const { pathname, search, hash } = window.location;
  if (!search || !opensPasswordReset(pathname)) return;
  globalThis.vokCore.resetLinkQuery = search;
  window.history.replaceState(window.history.state, "", pathname + hash);
}
