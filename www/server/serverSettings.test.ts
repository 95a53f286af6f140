/*
 * Feeds readServerSettings with files made up in memory, since readFile is mocked. The table pairs
 * a file that has one mistake with a piece of the sentence that must come out; the last test
 * checks that valid settings come through unchanged.
 */
import { readFile } from "node:fs/promises";
import { expect, it, vi } from "vitest";
import { readServerSettings } from "./serverSettings";

// Vitest lifts this above the imports, so serverSettings.ts gets the mocked readFile as well.
vi.mock("node:fs/promises");

const settings = {
  rail: "pellaro",
  countryCode: "de",
  baseSite: "pellaro.de",
  baseUrl: "https://api.shop.test",
};
const hosts = { "shop.test": { settings } };
/**
 * A change to undefined removes the setting, because JSON.stringify leaves such keys out.
 */
const withSettings = (changes: object) => ({
  hosts: { "shop.test": { settings: { ...settings, ...changes } } },
});

// The text need only occur in the message; the first row spells out a whole sentence, with file
// name and full stop. Where a host holds the settings directly, "rail" is reported rather than the
// missing "settings", since unknown names are refused first.
it.each<[unknown, string]>([
  [{}, 'In shop.json, "hosts" is missing: it must be a record in braces.'],
  [{ hosts: {} }, "at least one host"],
  [{ hosts, renderer: 2 }, '"renderer" is no setting'],
  [{ hosts, port: "80" }, '"port" must be a whole number from 0 to 65535, not "80"'],
  [{ hosts: { "https://shop.test": { settings } } }, 'without scheme and port, not "https://shop.test"'],
  [{ hosts: { "shop.test": settings } }, '"rail" of shop.test is no setting'],
  [withSettings({ desktopBaseURL: "https://shop.test" }), '"desktopBaseURL" of shop.test is no setting'],
  [withSettings({ rail: "Pellaro" }), '"rail" of shop.test must be one of dornvale, pellaro, sandrik'],
  [withSettings({ countryCode: "fr" }), '"countryCode" of shop.test must be one of at,'],
  [withSettings({ baseUrl: undefined }), '"baseUrl" of shop.test is missing'],
  [withSettings({ baseUrl: "api.shop.test" }), '"baseUrl" of shop.test must be an address'],
  [withSettings({ baseImageUrl: "https://media.shop.test/i" }), 'with "/" at its end, not "https://media'],
  [
    { hosts: { "shop.test": { settings, contentSources: ["a; script-src *"] } } },
    '"contentSources" of shop.test',
  ],
  ["{ port: 80 }", "shop.json is no JSON"],
])("tells what is wrong with %j", async (file, sentence) => {
  // A string stands for the raw file, which allows for one that is no JSON; everything else is
  // turned into JSON.
  vi.mocked(readFile).mockResolvedValue(typeof file === "string" ? file : JSON.stringify(file));
  await expect(readServerSettings("shop.json")).rejects.toThrow(sentence);
});

it("takes settings with a value in the tables, and those without", async () => {
  // "captcha" is known from the list of optional settings, "oauthClients" from the tables, so both
  // sources of known names are covered.
  const others = { oauthClients: { user: { id: "shop" } }, captcha: { sitekey: "key" } };
  vi.mocked(readFile).mockResolvedValue(JSON.stringify(withSettings(others)));
  const { hosts } = await readServerSettings("shop.json");
  expect(hosts.get("shop.test")?.settings).toEqual({ ...settings, ...others });
});
