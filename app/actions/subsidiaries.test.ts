/*
 * Checks the store requests by the state they leave and the addresses they call. Most tests
 * dispatch an action on a started store while answerRequests takes the place of the back end and
 * records what was sent. The ordering of stores is tested directly, for the app's lists and for
 * the shared choices. The remembered postal code and the failure of an availability request are
 * covered here too.
 */
import { startedStore } from "@app/testing/startedStore";
import { prepareSubsidiaries } from "@app/utils/subsidiaryutils";
import { storage } from "@core/storage/storage";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { getProductAvailabilityInfo } from "@shared/actions/product";
import { prepareSubsidiaries as prepareChoices } from "@shared/actions/subsidiaries";
import { expect, test } from "vitest";
import { setPostalCodeAction } from "./setPostalCodeAction";
import { getNearSubsidiaries, getSubsidiaries, getSubsidiary } from "./subsidiaries";

const address = { street: "Weg", postalcode: "8010", town: "Graz" };
const store = (code: string, distance?: number | null): Subsidiary => ({
  code,
  name: code,
  address,
  distance,
  type: code === "W" ? "WAREHOUSE" : "STORE",
});
/**
 * Joins the codes into one word, so that an order reads as "ACB"; a missing list gives undefined.
 */
const codes = (stores: Subsidiary[] | null) => stores?.map(({ code }) => code).join("");
const answer = (...subsidiaries: Subsidiary[]) => json({ success: true, data: { subsidiaries } });

test.each([
  [true, "AWCBNU", "ACBNUW"],
  [false, "ACBNU", "ACBNU"],
])("stores are ordered by distance; with warehouses: %s", (displayWarehouses, inLists, inChoices) => {
  // C and B are equally far and keep the order in which they came. A distance of 0 is the nearest
  // and not a missing one, while N with null and U without any distance go to the end.
  const stores = [store("U"), store("N", null), store("C", 4), store("B", 4), store("W", 3), store("A", 0)];
  expect(codes(prepareSubsidiaries(stores, displayWarehouses))).toBe(inLists);
  // The choices put the warehouse last, although it is nearer than C and B; the lists above sort
  // it in by its distance of 3. Without warehouses both give the same.
  expect(codes(prepareChoices(testConfig({ displayWarehouses }), stores))).toBe(inChoices);
});

test("near stores come in whole kilometres", async () => {
  const { dispatch, getState } = startedStore();
  // The answer is in metres: 1500, 400 and 1499 are rounded to 2, 0 and 1, and the stores then
  // come out in order of distance.
  const sent = answerRequests(() => answer(store("C", 1500), store("A", 400), store("B", 1499)));
  await dispatch(getNearSubsidiaries({ lat: 47.07, lng: 15.4 }));
  // The position's lng is sent under the name lon.
  expect(sent[0]?.url).toBe("https://shop.test/m/mobile/at/v1/subsidiaries/near?lat=47.07&lon=15.4");
  expect(getState().subsidiaries.nearSubsidiaries?.map(({ distance }) => distance)).toEqual([0, 1, 2]);
});

// In the first row the near stores are asked for last, so their B must outlive the late answer
// with all stores. In the second row getSubsidiaries outdates the near request, whose late A must
// not arrive, so there are no near stores.
test.each([
  ["all stores", [getSubsidiaries(), getNearSubsidiaries({ lat: 1, lng: 1 })], "B"],
  ["near stores", [getNearSubsidiaries({ lat: 1, lng: 1 }), getSubsidiaries()], undefined],
])("%s that answer after a later request leave its result", async (_, requests, near) => {
  const { dispatch, getState } = startedStore();
  // Holds the resolve function of each request, which lets the test answer the second before the
  // first.
  const waiting: ((answer: Response) => void)[] = [];
  answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  const [first, second] = requests.map((request) => dispatch(request));
  // The requests do not reach the back end within the dispatch itself, so both have to be waited
  // for before one can be answered.
  await expect.poll(() => waiting.length).toBe(2);
  waiting[1]!(answer(store("B")));
  await second;
  waiting[0]!(answer(store("A")));
  await first;
  expect(codes(getState().subsidiaries.nearSubsidiaries)).toBe(near);
  // The outdated answer must not leave the state loading either.
  expect(getState().subsidiaries.loading).toBe(false);
});

test("a store's code can't steer the request elsewhere", async () => {
  const { dispatch } = startedStore();
  const sent = answerRequests(() => empty(404));
  await dispatch(getSubsidiary(".."));
  await dispatch(getSubsidiary("../account"));
  // One address for two calls: the slash of the second code is escaped to %2F and stays within its
  // path segment. Escaping leaves dots as they are, and a segment of just two dots would be
  // resolved away, so nothing is sent for the first.
  expect(sent.map(({ url }) => url)).toEqual(["https://shop.test/m/mobile/at/v1/subsidiary/..%2Faccount"]);
});

// The answer itself succeeds; it is getSubsidiary that throws when the store has no code.
test("an answer that names no store is a failure", async () => {
  answerRequests(() => json({ success: true, data: {} }));
  expect((await startedStore().dispatch(getSubsidiary("S1"))).state).toBe("failed");
});

// As a number 01067 would lose its zero, so it comes back as text, while 8010 comes back as a
// number.
test.each([
  ["01067", "01067"],
  ["8010", 8010],
  [null, null],
])("the postal code %j is %j at the next start", (postalCode, remembered) => {
  startedStore().dispatch(setPostalCodeAction(postalCode));
  // A second store stands for the next start: it can know the postal code just from what the first
  // one left on the device.
  expect(startedStore().getState().common.postalCode).toBe(remembered);
  storage.default().remove("postalCode");
});

// The customer gets the same general message in both cases; the back end's own "No" is not passed
// on.
test.each([
  ["a refusal", () => json({ errors: [{ message: "No" }] }, 400)],
  ["an answer without stores", () => json({ availabilityStatus: "ONLINEAVAILABLE" })],
])("%s ends the request for availability with an error for the customer", async (_, respond) => {
  const { dispatch, getState } = startedStore();
  answerRequests(respond);
  await dispatch(getProductAvailabilityInfo("100", "8010"));
  expect(getState().sharedProduct).toMatchObject({
    productAvailabilityLoading: false,
    productAvailabilityError: {
      errors: [{ display: true, messageKey: "shared.error.product.availability.message.genericError" }],
    },
  });
});
