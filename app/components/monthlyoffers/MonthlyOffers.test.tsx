/*
 * Tests the page of monthly offers together with its list of months, with requests answered by
 * stubs. The cases cover which months can be chosen, which offer an address opens, and what the
 * page shows when a request is refused or lost. Most of them poll the page, since answers arrive
 * later, and then check the store or the drawn elements.
 */
import { setShowMonth } from "@app/actions/tarifo/setShowMonth";
import { configureStore } from "@app/store/configureStore";
import { accepted } from "@app/testing/basketShop";
import { lost, openCardShop, refusedWith } from "@app/testing/cardShop";
import { update } from "@core/testing/show";
import { expect, it, onTestFinished, vi } from "vitest";
import MonthlyOffers from "./MonthlyOffers";
import { offerMonths } from "./offerMonths";

/**
 * Months count from 0 here, so this is 10 March 2020.
 */
const today = new Date(2020, 2, 10);
/**
 * Noon in the middle of a month stays in that month in every time zone.
 */
const period = (start: string, end: string) => ({ start: `${start}-15T12:00Z`, end: `${end}-15T12:00Z` });
/**
 * The two lengths lie on either side of the limit for folding, so the table's description stays
 * whole and the chair's is cut.
 */
const offers = [
  { pk: "1", title: "Table", description: "x".repeat(167) },
  { pk: "2", title: "Chair", description: "x".repeat(168) },
];

/**
 * Answers given by a test come last and replace the default one for the same request.
 */
function open(address: string, answers = {}, state = {}) {
  return openCardShop(MonthlyOffers, address, {
    path: "/monthlyoffers/:offerKey?",
    config: { isVok: false },
    state,
    messages: { "mobile.error.message.default": "Later", "mobile.search.noresult.title": "None yet" },
    answers: { "tfc/offers": () => accepted({ offers }), ...answers },
  });
}

// Counting starts with the present month or a later start, leaves out the month of the end and
// stops at twelve. In the first row, March to December 2020 makes 10, and January 2021 is not
// included. In the third, June 2020 to May 2021 makes 12, although the period runs until 2030.
it.each([
  [period("2020-01", "2021-01"), 10, "2020/2", "2020/11"],
  [period("2019-11", "2021-02"), 11, "2020/2", "2021/0"],
  [period("2020-06", "2030-01"), 12, "2020/5", "2021/4"],
  [period("2020-03", "2020-03"), 0, undefined, undefined],
  [period("2019-01", "2020-01"), 0, undefined, undefined],
  [{}, 0, undefined, undefined],
])("offers of %o %i months, from %s to %s", (given, ...expected) => {
  const months = offerMonths(given, today).map(({ year, month }) => `${year}/${month}`);
  expect([months.length, months[0], months.at(-1)]).toEqual(expected);
});

// An unknown key falls back to the first offer.
it.each([
  ["/monthlyoffers/2", "Chair", true],
  ["/monthlyoffers/unknown", "Table", false],
])("opens %s at the %s, and cuts a long description", async (address, title, isCut) => {
  const { find } = open(address);
  await expect.poll(() => find(".slick-active .monthlyoffer__title")?.textContent).toBe(title);
  expect(Boolean(find(".slick-active .product__more + button"))).toBe(isCut);
});

it("opens an offer of this month for who has looked at another, and has its list of months still open", async () => {
  const { monthlyOffers } = configureStore({}).getState();
  // The remainder turns December, 11, into January, 0, so the month differs from the present one
  // on whatever day the test runs.
  const currentMonth = (monthlyOffers.currentMonth + 1) % 12;
  const state = { monthlyOffers: { ...monthlyOffers, offers: [{ pk: "9" }], currentMonth, showMonth: true } };
  const { find, store } = open("/monthlyoffers/2", {}, state);
  await expect.poll(() => find(".slick-active .monthlyoffer__title")?.textContent).toBe("Chair");
  expect(store.getState().monthlyOffers.currentMonth).toBe(monthlyOffers.currentMonth);
  expect(find(".monthlist")).toBeUndefined();
});

it("names the chosen month also when its offers are refused", async () => {
  // The date has to be fixed before the page opens, as the months on offer are counted from today.
  // With an end in May, March and April remain.
  vi.setSystemTime(today);
  onTestFinished(() => void vi.useRealTimers());
  const { find, press, showsDialog, store } = open("/monthlyoffers", {
    "tfc/current": () => accepted(period("2020-01", "2020-05")),
    "tfc/offers?year=2020&month=4": refusedWith({ message: "Not yet." }),
  });
  await expect.poll(() => find(".monthlyoffer")).toBeDefined();
  press(".subheader__button--listingright");
  await expect.poll(() => find("input:checked")).toBeDefined();
  press("input[type=radio]");
  await showsDialog("Not yet.");
  // April is 3 in the store but 4 in the request. The refused month stays chosen, with an empty
  // list instead of the offers from before.
  expect(store.getState().monthlyOffers).toMatchObject({ offers: [], currentMonth: 3, showMonth: false });
});

it("does not take a failure for a month without offers once the list of months is closed", async () => {
  const { find, press, showsDialog, store } = open("/monthlyoffers", {
    "tfc/offers": lost,
    "tfc/current": () => accepted(period("2020-01", "2020-05")),
  });
  await showsDialog("error.title.attention");
  press(".subheader__button--listingright");
  await expect.poll(() => find(".monthlist")).toBeDefined();
  // The list covered the page after the failure. Once it is closed, the page must still tell of
  // the failure, "Later", and not claim that there are no offers, "None yet".
  update(() => void store.dispatch(setShowMonth(false)));
  await expect.poll(() => find(".errormessages")?.textContent).toBe("Later");
});

it("keeps the offers when the months can't be had", async () => {
  const { find, press, showsDialog } = open("/monthlyoffers", { "tfc/current": lost });
  await expect.poll(() => find(".monthlyoffer")).toBeDefined();
  press(".subheader__button--listingright");
  await showsDialog("error.title.attention");
  // The list did not open either, as it would have replaced the offers on the page.
  expect(find(".monthlyoffer")).toBeDefined();
});
