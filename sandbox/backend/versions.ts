import type { Family } from "./endpoints";

/** One file for each app, platform and country, as in "version.dornvale-native.android.de.json". */
export const versions: Family = ({ plain }) => {
  plain.get("/appversions/:file", ({ shop }) => shop.publishedVersion);
};
