/*
 * Drives the search field as a customer would, by typing, pressing Enter or tapping the locate
 * link, against prepared answers for maps and device position. All callbacks write into one list,
 * so the tests check the order of the calls as well as their values. Messages are caught by a
 * mocked showError.
 */
import { showError } from "@app/actions/showError";
import { showInShop } from "@app/testing/showInShop";
import { POSITION_PATIENCE } from "@core/maps/placeLookups";
import { answerMaps, answerPosition, dresden, graz, linz } from "@core/testing/answerMaps";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { ComponentProps } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { PostalCodeSearch } from "./PostalCodeSearch";

vi.mock("@app/actions/showError");
// Clearing the calls keeps the counts of messages per test, and the default map answers replace
// those that an earlier test has set.
beforeEach(() => {
  vi.mocked(showError).mockClear();
  answerMaps();
});

function showSearch(props: Partial<ComponentProps<typeof PostalCodeSearch>> = {}) {
  const heard: unknown[] = [];
  const { page } = showInShop(
    <PostalCodeSearch
      onPostalCodeSet={(postalCode) => heard.push(postalCode)}
      onPositionReceived={(position) => heard.push(position)}
      onEmptyPostalCodeSet={() => heard.push("empty")}
      {...props}
    />,
    { config: testConfig({ countryCode: "at" }) },
  );
  const input = page.querySelector("input")!;
  return {
    heard,
    input,
    // Enter is sent as keyup because the field searches on that event, and it bubbles because
    // React listens at the root.
    search(text: string) {
      fill(input, text);
      update(() => input.dispatchEvent(new KeyboardEvent("keyup", { key: "Enter", bubbles: true })));
    },
    locate: () => update(() => page.querySelector<HTMLElement>(".location-search__field")!.click()),
  };
}

type Field = ReturnType<typeof showSearch>;
/**
 * Returns the action instead of running it, so a table row can name it before any field exists.
 * The position is prepared before the tap that asks for it.
 */
const locateAt = (at: Parameters<typeof answerPosition>[0]) => (field: Field) => {
  answerPosition(at);
  field.locate();
};

// In the last row nothing is done: the number 8010 becomes the text "8010", and the search starts
// by itself because callImmediately is on by default.
test.each<[string, number | undefined, (field: Field) => void]>([
  ["a town", undefined, (field) => field.search("Graz")],
  ["the device's position", undefined, locateAt(graz)],
  ["a remembered code that came back as a number", 8010, () => {}],
])("%s ends with the postal code of its position", async (_, postalCode, act) => {
  const field = showSearch({ postalCode });
  act(field);
  await expect.poll(() => field.heard).toEqual(["8010", { lat: 47, lng: 15 }]);
  await expect.poll(() => field.input.value).toBe("8010");
});

const unavailable = ["error.title.attention", "error.message.positionUnavailable"];

// Only the empty search reports to a callback; the others end with the message alone. Places
// abroad get no title, failed lookups do.
test.each<[string, (field: Field) => void, (string | null)[], string[]]>([
  ["nothing", (field) => field.search(""), [null, "error.message.missingPostalCode"], ["empty"]],
  ["a town abroad", (field) => field.search("Dresden"), [null, "error.message.wrongPostalCode"], []],
  ["a position abroad", locateAt(dresden), [null, "error.message.wrongPostalCode"], []],
  ["an unknown place", (field) => field.search("Atlantis"), unavailable, []],
  ["a refused position", locateAt("refused"), unavailable, []],
])("%s ends with a message", async (_, act, [title, code], heard) => {
  const field = showSearch();
  act(field);
  await expect.poll(() => vi.mocked(showError).mock.calls).toEqual([[title, expect.stringContaining(code!)]]);
  expect(field.heard).toEqual(heard);
});

// The fake clock starts before the search, so that the wait for a position runs on it and the test
// needn't last that long.
test("a position that never comes ends with a message", async () => {
  vi.useFakeTimers();
  locateAt("silent")(showSearch());
  await vi.advanceTimersByTimeAsync(POSITION_PATIENCE);
  vi.useRealTimers();
  expect(showError).toHaveBeenCalledOnce();
});

// In the first row Linz replaces the remembered search, so Graz is never reported. In the second
// no new search starts, so Graz is reported, but the typed text stays.
test.each([
  ["is dropped when the customer has searched", true, ["4020", { lat: linz.lat, lng: linz.lng }], "4020"],
  ["leaves what the customer is typing", false, ["8010", { lat: graz.lat, lng: graz.lng }], "Linz"],
])("the late answer for the remembered code %s", async (_, searches, heard, text) => {
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  // Holds back only the answer for Graz; false for other places leaves them to the usual answers.
  const whenAsked = vi.fn((place) => place === graz && late);
  answerMaps(whenAsked);
  const field = showSearch({ postalCode: "8010" });

  if (searches) field.search("Linz");
  else fill(field.input, "Linz");
  // One call is the pending Graz lookup; a finished search for Linz adds two, which makes three.
  await expect.poll(() => whenAsked).toHaveBeenCalledTimes(searches ? 3 : 1);
  answerLate();
  // The released lookup asks once more, which shows that it has gone on after the late answer.
  await expect.poll(() => whenAsked).toHaveBeenCalledTimes(searches ? 4 : 2);
  // Lets the remaining promise steps run, so that a wrongly reported place would be in the list by
  // now.
  await new Promise((resolve) => setTimeout(resolve));

  expect([field.heard, field.input.value]).toEqual([heard, text]);
});
