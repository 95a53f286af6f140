import type { VersionRecord } from "@core/environment";

declare global {
  /** Written into the scripts by the build. */
  const BUILD_VERSION: VersionRecord | undefined;
}

/** The version of this build; the same record lies beside the page as version.json. */
export const version = typeof BUILD_VERSION === "undefined" ? undefined : BUILD_VERSION;
