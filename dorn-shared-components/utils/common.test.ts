/*
 * Checks how the shared helpers read and write calendar dates, fill numbered places in a text and
 * resolve picture paths. The date cases share one `config` and `locale`; the path cases use the
 * same `config` but set the environment and page address themselves before each call.
 */
import { formatCalendarDate } from "@core/dates/formatCalendarDate";
import { extendLocale } from "@core/locale/extendLocale";
import { setEnvironment } from "@core/testing/setEnvironment";
import { setTimeZone } from "@core/testing/setTimeZone";
import { testConfig } from "@core/testing/testConfig";
import { describe, expect, it, vi } from "vitest";
import { formatString, formatTimestamp, parseDate } from "./common";
import { replaceResourcePath } from "./replaceResourcePath";

const config = testConfig({ dateFormat: "D. MMMM Y", rail: "dornvale" });
const locale = extendLocale({ messages: {} });

describe("a calendar date", () => {
  // The zones lie on both sides of UTC. Midnight UTC on 28.09.1980 is still the 27th in New York,
  // so a date read as UTC would lose a day there.
  it.each(["Europe/Berlin", "Europe/Istanbul", "America/New_York"])(
    "keeps its day on a device in %s",
    (device) => {
      setTimeZone(device);
      for (const [text, pattern] of [
        ["28.09.1980", "DD.MM.Y"],
        ["1947-05-20", "Y-MM-DD"],
        ["1979.06.01.", "Y.MM.DD."],
      ] as const) {
        // A failed read gives null, which then fails the comparison instead of reaching the
        // formatter.
        const date = parseDate(text, pattern);
        expect(date && formatCalendarDate(locale, date, pattern)).toBe(text);
      }
    },
  );

  // Days and months out of range must not roll over: `new Date(2020, 1, 31)` would silently become
  // 2 March. Text in another order than the pattern's is refused too.
  it.each([
    ["31.02.2020", "DD.MM.YYYY"],
    ["morgen", "DD.MM.YYYY"],
    ["2020-02-01", "DD.MM.YYYY"],
    ["01.13.2020", "DD.MM.YYYY"],
  ])("is not read from %s", (text, pattern) => {
    expect(parseDate(text, pattern)).toBeNull();
  });

  it("is read with its time as written, whatever follows", () => {
    // Months count from zero, so 4 is May. The offset in the text is not applied: 09:30 stays
    // 09:30 in local time.
    const start = new Date(2030, 4, 7, 9, 30);
    expect(parseDate("2030-05-07T09:30:00+0000", "YYYY-MM-DDTHH:mm:ssZ")).toEqual(start);
    expect(parseDate("2030-05-07 09:30:00", "YYYY-MM-DD HH:mm:ss")).toEqual(start);
  });

  it("of the back end shows in the configured form", () => {
    expect(formatTimestamp({ config, locale }, "2024-03-01T09:15:30.123456Z")).toBe("1. März 2024");
    // A pattern passed by the caller takes precedence over the configured `dateFormat`.
    expect(formatTimestamp({ config, locale }, "2024-03-01", "DD.MM.Y")).toBe("01.03.2024");
    expect(formatTimestamp({ config, locale }, "")).toBeNull();
  });
});

it("fills numbered places from a list and leaves the others", () => {
  expect(formatString("{0} {1}", ["x"])).toBe("x {1}");
});

// Native paths stay relative and mobile ones start at the root. Otherwise the path goes below a
// folder named after the configured `rail`, while a full address is left alone.
it.each([
  [{ isNative: true }, "../resources/a.svg", "resources/a.svg"],
  [{ isMobile: true }, "../resources/a.svg", "/resources/a.svg"],
  [{ isMobile: false }, "/resources/a.svg", "/static/react/dornvale/resources/a.svg"],
  [{ isMobile: false }, "https://cdn.test/a.svg", "https://cdn.test/a.svg"],
])("finds pictures in the setting %o", (setting, path, found) => {
  setEnvironment(setting);
  vi.stubGlobal("location", new URL("https://shop.test/"));
  expect(replaceResourcePath(config, path)).toBe(found);
});
