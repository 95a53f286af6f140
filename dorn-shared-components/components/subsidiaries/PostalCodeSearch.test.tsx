/*
 * Plays a customer at the postal code field: it types, presses and raises the page's event on the
 * rendered component, with the maps service, the requests and the clock all faked. What the host
 * was told gathers in `heard`, and messages and loading state are read from the store. A lookup
 * goes on after the press, so the tests move the clock before they check its end.
 */
import { showInShop } from "@app/testing/showInShop";
import { storage } from "@core/storage/storage";
import { answerMaps, answerPosition, graz } from "@core/testing/answerMaps";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { PostalCodeSearch } from "./PostalCodeSearch";

const config = testConfig({ countryCode: "at", baseUrl: "https://shop.test", baseSite: "dornvale.at" });
const suggestion = { id: "1", label: "4020 Linz", value: "4020" };

beforeEach(() => {
  vi.useFakeTimers();
  setEnvironment({ isMobile: true, isNative: true });
  answerMaps();
});
afterEach(() => {
  vi.useRealTimers();
  // A code that was handed over is remembered beyond its test; left there, the next field would
  // start with a search of its own.
  storage.default().remove("postalCode");
});

/**
 * The async variant also lets promises settle between timers, which the lookups and their
 * follow-up steps need.
 */
const after = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

function showSearch() {
  const sent = answerRequests(() => json({ postalcodes: [suggestion] }));
  const heard: string[] = [];
  const { page, store } = showInShop(<PostalCodeSearch onPostalCodeSearch={(code) => heard.push(code)} />, {
    config,
  });
  const input = page.querySelector("input")!;
  const press = (selector: string) => update(() => page.querySelector<HTMLElement>(selector)!.click());
  return {
    sent,
    heard,
    store,
    input,
    press,
    search(text: string) {
      fill(input, text);
      press("button");
    },
  };
}

type Field = ReturnType<typeof showSearch>;
/**
 * The position's answer is set up before the press, as the press starts the lookup.
 */
const locateAt = (at: Parameters<typeof answerPosition>[0]) => (field: Field) => {
  answerPosition(at);
  field.press(".sc__geo-lookup");
};
const raise = (zip: unknown) =>
  update(() => document.body.dispatchEvent(new CustomEvent("sharedAvailabilitySearch", { detail: { zip } })));

// For the event, the object comes first and has to be ignored, as it is no string; "Graz" then
// gives the single 8010. The second field gets no input at all: it finds 8010 remembered and
// searches by itself.
test.each<[string, (field: Field) => void]>([
  ["a town", (field) => field.search("Graz")],
  ["the device's position", locateAt(graz)],
  ["the page's event", () => [{}, "Graz"].forEach(raise)],
])("%s ends with a postal code that the next start searches again", async (_, act) => {
  const field = showSearch();
  act(field);
  await after(100);
  expect([field.heard, field.input.value]).toEqual([["8010"], "8010"]);

  const next = showSearch();
  await after(100);
  expect(next.heard).toEqual(["8010"]);
});

test.each<[string, (field: Field) => void, string]>([
  ["a town abroad", (field) => field.search("Dresden"), "shared.error.geolocation.message.wrongCountry"],
  ["an unknown place", (field) => field.search("Atlantis"), "shared.error.geolocation.message.zeroResults"],
  ["a refused position", locateAt("refused"), "error.message.positionUnavailable"],
  ["a position that never comes", locateAt("silent"), "error.message.positionUnavailable"],
])("%s ends with a message", async (_, act, messageKey) => {
  const field = showSearch();
  act(field);
  // Long enough for the silent position to be given up; the other cases end sooner.
  await after(60_000);
  expect(field.heard).toEqual([]);
  expect(field.store.getState()).toMatchObject({
    sharedErrors: { errors: [{ messageKey }] },
    sharedGeoLocation: { loading: false },
    sharedPostalCode: null,
  });
});

// The texts come at 0, 340 and 680 ms, and the last wait ends at 1020 ms, just past the second.
// "L" goes out at once, "Li" is overtaken, and "Li/ z" follows with its slash and space encoded.
test("typing asks for suggestions at once and at the end of the second", async () => {
  const { input, sent } = showSearch();
  for (const text of ["L", "Li", "Li/ z"]) {
    fill(input, text);
    await after(340);
  }
  expect(sent.map(({ url }) => url.split("/postalcodes/search/")[1])).toEqual(["L", "Li%2F%20z"]);
});

test.each([
  ["fails", () => locateAt("silent")],
  ["answers", () => (field: Field) => field.search("Graz")],
])("a lookup that %s after a suggestion was chosen changes nothing", async (_, lookUp) => {
  // The maps answer after 5 seconds, while the suggestion is chosen after about 100 ms, so the
  // choice falls into the running lookup. The minute at the end outlasts both the late answer and
  // the silent position.
  answerMaps(() => new Promise((resolve) => setTimeout(resolve, 5000)));
  const field = showSearch();
  lookUp()(field);
  fill(field.input, "40");
  await after(100);
  field.press("[role=option]");
  expect(field.store.getState().sharedGeoLocation.loading).toBe(false);

  await after(60_000);
  expect(field.heard).toEqual(["4020"]);
  expect(field.store.getState()).toMatchObject({
    sharedErrors: { errors: [] },
    sharedGeoLocation: { error: null, postalCodeSuggestions: [] },
    sharedPostalCode: "4020",
  });
});
