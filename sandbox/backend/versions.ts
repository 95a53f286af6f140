import type { PublishedVersion } from "@core/update/types";
import type { Family } from "./endpoints";
import { shopMemory } from "./memory";

/** The latest app version that the stores offer. */
export const publishedVersion = shopMemory(
  (): PublishedVersion => ({ major: 2, minor: 34, patch: 0, url: "/appstore" }),
);

/** One file for each app, platform and country, as in "version.dornvale-native.android.de.json". */
export const versions: Family = ({ plain }) => {
  plain.get<PublishedVersion>("/appversions/:file", ({ shop }) => publishedVersion(shop));
};
