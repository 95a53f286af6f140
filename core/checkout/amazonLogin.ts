/** What the shop uses of the login service that the wallet's script brings. */
export interface AmazonLogin {
  getClientId?(): string | null | undefined;
  setUseCookie(useCookie: boolean): void;
  setClientId(clientId: string): void;
  logout?(): void;
  authorize(options: { scope?: string; popup: boolean }, returnAddress: string): void;
}

declare global {
  var amazon: { Login?: AmazonLogin } | undefined;
  /** The script calls it once it can be used. */
  var onAmazonLoginReady: (() => void) | undefined;
}

export const amazonLogin = (): AmazonLogin | undefined => globalThis.amazon?.Login;
