import { fetchLatestVersionInfo } from "@app/api/update";
import { isNewerThan } from "@app/utils/isNewerThan";
import type { Config } from "@core/configuration/configuration";
import type { PublishedVersion } from "@core/update/types";

/** The published phone app, if it is newer than this one. */
export async function findNewerVersion(config: Config): Promise<PublishedVersion | null> {
  const published = await fetchLatestVersionInfo({ config });
  return isNewerThan(published, globalThis.VERSION ?? {}) ? published : null;
}
