/** The host of the providers: another origin than any shop's, as theirs is for a deployed one. */
export const PROVIDERS_HOST = "providers.localhost";

let port = 4200;

/** Called once the sandbox listens. */
export function setPort(listening: number): void {
  port = listening;
}

/** Scheme, host and port of one of the sandbox's host names. */
export const originOf = (hostname: string) => `http://${hostname}:${port}`;

/** The address of a provider's stand-in, for settings and for the back end's answers. */
export const providerAddress = (path: string) => originOf(PROVIDERS_HOST) + path;
