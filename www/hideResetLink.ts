/**
 * The link of a password reset is as good as the password. Its query leaves the address before a request can name it
 * as its referrer or a tag can read it, and waits in memory for its screen.
 */
export function hideResetLink() {
  const { pathname, search, hash } = window.location;
  if (!search || !/\/account\/(resetpassword|passwordreset)\/?$/i.test(pathname)) return;
  globalThis.vokCore.resetLinkQuery = search;
  window.history.replaceState(window.history.state, "", pathname + hash);
}
