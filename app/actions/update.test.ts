/*
 * Runs `checkUpdate` in a real store with prepared answers, then looks at the requests it sent and
 * at the update state; a table at the end tries `isNewerThan` by itself. Whether a request goes
 * out depends on the kind of app, a stored postponement and a stored override. The store's checks
 * compare against a local version of 2.34.0.
 */
import { configureStore } from "@app/store/configureStore";
import { isNewerThan } from "@app/utils/isNewerThan";
import { storage } from "@core/storage/storage";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it, vi } from "vitest";
import { checkUpdate } from "./update";

/**
 * The cooldown is in seconds, so 86400 is one day. The app's name and the country code come back
 * in the path of the version file.
 */
const settings = {
  baseUrl: "https://shop.test",
  appName: "dornvale-native",
  initialState: { countryCode: "at" },
  nativeUpdateCheck: { cooldown: 86400 },
};

beforeEach(() => {
  // The postponement and the override both live in this storage and would otherwise carry over
  // into the next case.
  localStorage.clear();
  setEnvironment({ isNative: true });
  vi.stubGlobal("VERSION", { major: 2, minor: 34, patch: 0 });
});

async function check(answer = () => json({ major: 2, minor: 35, url: "https://store.test" })) {
  const sent = answerRequests(answer);
  const store = configureStore({ config: testConfig(settings, ["nativeUpdateCheck"]) });
  await store.dispatch(checkUpdate());
  return { sent, update: store.getState().update };
}

it("finds the newer version that is published for the app", async () => {
  const { sent, update } = await check();
  expect(sent.map(({ url }) => url)).toEqual([
    "https://shop.test/appversions/version.dornvale-native.android.at.json",
  ]);
  expect(update).toEqual({
    newVersion: { major: 2, minor: 35, url: "https://store.test" },
    error: null,
    loading: false,
  });
});

it("offers nothing when the version is known or can't be read", async () => {
  // The same version is not an update: 2.34 without a patch, held against 2.34.0, gives null. A
  // failed read puts its status into the error instead.
  expect((await check(() => json({ major: 2, minor: 34 }))).update.newVersion).toBeNull();
  expect((await check(() => empty(404))).update).toMatchObject({
    newVersion: {},
    error: expect.stringContaining("404"),
  });
});

it.each([
  ["an hour", 1, 0],
  ["25 hours", 25, 1],
])('waits a day after a "later": %s', async (_, hours, requests) => {
  // Stores the time of the "later" in milliseconds, 3,600,000 to the hour. After 1 hour the 24 of
  // the cooldown still hold; after 25 they are over and one request goes out.
  storage.local().set("lastNativeUpdateCheck", Date.now() - hours * 3_600_000);
  expect((await check()).sent).toHaveLength(requests);
});

it("asks outside the phone app only when forced", async () => {
  setEnvironment({ isNative: false });
  expect((await check()).sent).toHaveLength(0);
  // The override replaces only the condition of being the phone app. A running cooldown is checked
  // before it and would still win.
  storage.local().set("forceUpdateCheck", true);
  expect((await check()).sent).toHaveLength(1);
});

// With equal numbers, a version without a suffix beats an `rc`, and an `rc` beats a `beta`
// whatever their counts: `rc` 1 is newer than `beta` 3. Within one suffix the higher count wins.
it.each([
  [{ major: 3 }, {}, true],
  [{}, {}, false],
  [{}, { rc: 1 }, true],
  [{ rc: 2 }, { rc: 1 }, true],
  [{ rc: 1 }, { beta: 3 }, true],
  [{ beta: 3 }, { rc: 1 }, false],
  [{ beta: 2 }, { beta: 1 }, true],
  [{ rc: 1 }, {}, false],
])("knows whether %o is newer than %o", (published, local, isNewer) => {
  const number = { major: 2, minor: 34, patch: 0 };
  expect(isNewerThan({ ...number, ...published }, { ...number, ...local })).toBe(isNewer);
});
