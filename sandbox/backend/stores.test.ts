// @vitest-environment node
import type { Subsidiary } from "@core/stores/Subsidiary";
import { allPlaces, findPlace } from "@sandbox/data/places";
import { expect, test } from "vitest";
import { createTestVisitor } from "./testVisitor";

// The stores come through the back end's own route, so this also covers how the answer is wrapped
// in data.subsidiaries.
test("every country has the stores that bargains name, and a warehouse", async () => {
  const { get } = await createTestVisitor();
  // The Set asks for each country once, however many places it has.
  for (const country of new Set(allPlaces.map(({ country }) => country))) {
    const stores: Subsidiary[] = (await get(`/m/mobile/${country}/v1/subsidiaries`)).data.subsidiaries;
    // Order and further stores don't matter here; only a missing code fails.
    expect(stores.map(({ code }) => code)).toEqual(expect.arrayContaining(["S1", "S2", "S3", "S4", "W1"]));
  }
});

test.each([
  ["01067", "Dresden"],
  ["01069", "Dresden"],
  ["munchen", "München Eching"],
  ["Sassnitz", undefined],
])("the store nearest to %s is %s", async (typed, name) => {
  const { get } = await createTestVisitor();
  const { lat, lng } = findPlace("de", typed)!;
  const { data } = await get(`/m/mobile/de/v1/subsidiaries/near?lat=${lat}&lon=${lng}`);
  // For Sassnitz no store is expected: an empty list has no first entry, so the name becomes
  // undefined.
  expect(data.subsidiaries[0]?.name).toBe(name);
});

// "1067" is the 01067 from above without its leading zero, so postal codes have to be compared as
// text.
test.each(["99999", "1067", "Atlantis", " "])("%j names no place", (typed) => {
  expect(findPlace("de", typed)).toBeUndefined();
});
