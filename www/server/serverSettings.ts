/*
 * Turns a JSON file into checked settings with defaults filled in, or rejects with a single
 * sentence. The top level is parsed first, then host by host; on both levels unknown names are
 * refused before values are checked against their rules. The parsing functions throw only the
 * middle of a sentence, and readServerSettings puts the file's name in front and the full stop
 * behind. The first mistake ends the reading, so the order of the checks decides which one is
 * told.
 */
import { readFile } from "node:fs/promises";
import type { Settings } from "@core/configuration/settings";
import { isPlainObject, omit } from "es-toolkit";
import type { HostSettings } from "../hostSettings";
import { applicationTable } from "../tables/applicationTable";
import { countries } from "../tables/countries";
import { environmentTable } from "../tables/environmentTable";

/** The settings file of a server; README's "Deploy it" explains it. */
export interface ServerSettings {
  address: string;
  port: number;
  renderers: number;
  /**
   * Whole seconds, while the time limit of the renderers counts in milliseconds.
   */
  renderSeconds: number;
  /** By host name. */
  hosts: Map<string, HostSettings>;
}

/**
 * The names of the settings that may be undefined. "-?" keeps undefined itself out of the union.
 * As optionalSettings is a Record over it, a new optional setting fails to compile until it is
 * listed there.
 */
type OptionalSetting = {
  [Name in keyof Settings]-?: undefined extends Settings[Name] ? Name : never;
}[keyof Settings];

/** The tables have all others. */
const optionalSettings: Record<OptionalSetting, true> = {
  captcha: true,
  country: true,
  countrySuffix: true,
  iso: true,
  loadingIndicatorContent: true,
  native: true,
  onlineOnlyEyecatcher: true,
  orderDetailDefaultImageWidth: true,
  orderStatusMock: true,
  title: true,
};
/**
 * A table holds sections, and a section holds settings by name. Only the names matter here, so a
 * name that occurs in several sections does no harm.
 */
const sections = [applicationTable, environmentTable].flatMap((table) => Object.values(table));
const knownSettings = [optionalSettings, ...sections].flatMap((section) => Object.keys(section));

/** What a setting must be, in the words of the sentence that says so. */
interface Rule<Value> {
  /**
   * Has to fit behind "must be", as in "must be a text".
   */
  words: string;
  holds(value: unknown): value is Value;
}

/** Rejects with one sentence about the first thing that is missing or wrong. */
export async function readServerSettings(file?: string): Promise<ServerSettings> {
  if (!file) throw new Error("Name the settings file, as in: node dist/server/main.mjs shop.json");
  // The code alone says enough: "The settings file shop.json can't be read (ENOENT)."
  const json = await readFile(file, "utf8").catch(({ code }) => {
    throw new Error(`The settings file ${file} can't be read (${code}).`);
  });
  try {
    // Parsing and checking share one try; the class SyntaxError tells broken JSON from wrong
    // settings.
    return parseServerSettings(JSON.parse(json));
  } catch (reason) {
    // The parser's message may quote a piece of the file with its line breaks, which would tear
    // the sentence apart.
    const words = reason instanceof Error ? reason.message.replace(/\s+/g, " ") : reason;
    throw new Error(
      reason instanceof SyntaxError ? `${file} is no JSON: ${words}.` : `In ${file}, ${words}.`,
    );
  }
}

function parseServerSettings(json: unknown): ServerSettings {
  // Defaults step in only for what is absent. A null in the file stays null and is refused by its
  // rule.
  const {
    address = "0.0.0.0",
    port = 8080,
    renderers = 2,
    renderSeconds = 5,
    hosts,
    ...others
  } = check("the whole", json, record);
  refuse(others, "");
  const given = Object.entries(check('"hosts"', hosts, record));
  if (given.length === 0) throw new Error('"hosts" must name at least one host');
  // A host's name is checked before its contents, since the messages of parseHost build on that
  // name.
  return {
    address: check('"address"', address, text),
    port: check('"port"', port, wholeNumber(0, 65_535)),
    renderers: check('"renderers"', renderers, wholeNumber(0, 64)),
    renderSeconds: check('"renderSeconds"', renderSeconds, wholeNumber(1, 60)),
    hosts: new Map(given.map(([name, host]) => [check("a host", name, hostName), parseHost(name, host)])),
  };
}

/**
 * Checks the four settings that a host can't do without, and the form of the optional addresses.
 * For other known settings only the name is checked, and the value goes through as given.
 */
function parseHost(name: string, host: unknown): HostSettings {
  const of = (setting: string) => `"${setting}" of ${name}`;
  const { settings: given, contentSources = [], ...others } = check(name, host, record);
  refuse(others, ` of ${name}`);
  const settings = check(of("settings"), given, record);
  // What remains without the known names is unknown: "desktopBaseURL" is caught although
  // "desktopBaseUrl" exists.
  refuse(omit(settings, knownSettings), ` of ${name}`);
  check(of("rail"), settings.rail, oneOf(["dornvale", "pellaro", "sandrik"]));
  check(of("countryCode"), settings.countryCode, oneOf(Object.keys(countries)));
  check(of("baseSite"), settings.baseSite, text);
  check(of("baseUrl"), settings.baseUrl, baseAddress);
  // These may be absent, so they are checked only if the file names them.
  for (const setting of ["desktopBaseUrl", "baseHybrisImageUrl"]) {
    if (setting in settings) check(of(setting), settings[setting], baseAddress);
  }
  for (const setting of ["baseImageUrl", "baseVideoUrl", "baseDataSheetsUrl"]) {
    if (setting in settings) check(of(setting), settings[setting], folderAddress);
  }
  return { settings, contentSources: check(of("contentSources"), contentSources, sources) };
}

/**
 * Gives the value back with the rule's type, so that callers need no cast.
 */
function check<Value>(name: string, value: unknown, { words, holds }: Rule<Value>): Value {
  if (holds(value)) return value;
  if (value === undefined) throw new Error(`${name} is missing: it must be ${words}`);
  // The value is quoted as JSON, which shows a text given for a number: not "80". A record is left
  // out of the sentence.
  throw new Error(`${name} must be ${words}${isPlainObject(value) ? "" : `, not ${JSON.stringify(value)}`}`);
}

/**
 * Names just the first unknown setting. The place is empty at the top level, or starts with a
 * space, as in " of shop.test".
 */
function refuse(unknownSettings: object, place: string) {
  const [name] = Object.keys(unknownSettings);
  if (name !== undefined) throw new Error(`"${name}"${place} is no setting`);
}

/**
 * The pattern must not carry the flag "g": test would then go on from its last match, and the same
 * text could pass once and fail the next time.
 */
const textLike = (pattern: RegExp, words: string): Rule<string> => ({
  words,
  holds: (value): value is string => typeof value === "string" && pattern.test(value),
});

const record: Rule<Record<string, unknown>> = { words: "a record in braces", holds: isPlainObject };
const text = textLike(/\S/, "a text");
const hostName = textLike(/^[a-z0-9.-]+$/, "a name in small letters, without scheme and port");
const baseAddress = textLike(
  /^https?:\/\/[\w.-]+(:\d+)?(\/[\w.~-]+)*$/,
  'an address such as "https://api.example.com", without "/" at its end',
);
const folderAddress = textLike(
  /^(https?:\/)?(\/\S*)?\/$/,
  'an address such as "https://media.example.com/i/" or "/media/i/", with "/" at its end',
);
/**
 * In a content security policy a semicolon ends a directive, so "a; script-src *" would start
 * another one. The words are empty because only the rule for the whole list is ever told.
 */
const source = textLike(/^[^\s;,]+$/, "");
const sources: Rule<string[]> = {
  words: 'a list such as ["https://pay.example.com"]',
  // An empty list holds, and so does the default for a host that names no sources.
  holds: (value) => Array.isArray(value) && value.every(source.holds),
};

/**
 * The choices become part of a pattern, so they must be free of characters with a meaning there.
 * The brackets tie both anchors to every choice; capitals matter, and "Pellaro" fails.
 */
const oneOf = (choices: string[]) =>
  textLike(new RegExp(`^(${choices.join("|")})$`), `one of ${choices.join(", ")}`);

/**
 * Both ends count: for a port, 0 and 65535 hold, while 65536, 80.5 and "80" don't.
 */
const wholeNumber = (least: number, most: number): Rule<number> => ({
  words: `a whole number from ${least} to ${most}`,
  holds: (value): value is number =>
    typeof value === "number" && Number.isInteger(value) && value >= least && value <= most,
});
