/*
 * Walks through the choice, booking and confirmation of a delivery date in a simulated shop. A
 * test usually goes from the overview to the list, then acts on the page while prepared answers
 * stand in for the back end. Answers wrapped in heldBack let a test do something between request
 * and response, and faked timeouts let minutes pass at once. Results are read from the path, the
 * page texts, the requests sent and the store.
 */
import { accepted } from "@app/testing/basketShop";
import { openOrderStatus, samplePurchase } from "@app/testing/orderStatusShop";
import { heldBack } from "@app/testing/productShop";
import { json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { actionTypes } from "@shared/actionTypes";
import { range } from "es-toolkit";
import { afterEach, beforeEach, expect, it, vi } from "vitest";

const OVERVIEW = "/auftragsstatus/overview";
const SELECTION = "/auftragsstatus/appointment/selection";
const BOOKING = "/auftragsstatus/appointment/booking";
const THANKS = "/auftragsstatus/appointment/thankyou";
const MORE = ".orderstatus-appointment__more";
const CHOOSE = ".orderstatus-appointment .btn--outlined";
const BOOK = ".orderstatus-appointment .btn--action";
const RESTART = "dialog .btn--outlined-red";

// Just the two timeout functions are faked, which is what the expiry of proposals runs on; dates
// stay real.
beforeEach(() => void vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] }));
afterEach(() => void vi.useRealTimers());

/**
 * Takes seconds, so pass(120) moves the clock by 120,000 ms, exactly the lifetime of the
 * proposals.
 */
const pass = (seconds: number) => update(() => void vi.advanceTimersByTime(seconds * 1000));

/**
 * Days count from 0 and become the last digit of the date: entry 4 is p4 on 14 March, 07:00 to
 * 11:00 UTC, which the page shows as 08:00 to 12:00. A count above 10 would produce invalid dates
 * such as 2024-03-110.
 */
const offer = (count: number, noMoreAppointments = false) =>
  accepted({
    noMoreAppointments,
    deliveryAppointmentProposalEntries: range(count).map((day) => ({
      proposalId: `p${day}`,
      startDate: `2024-03-1${day}T07:00:00Z`,
      endDate: `2024-03-1${day}T11:00:00Z`,
    })),
  });

/**
 * Derived from the helper's own signature, so it follows when the options of openOrderStatus
 * change.
 */
type Answers = NonNullable<Parameters<typeof openOrderStatus>[1]>["answers"];

/**
 * The given answers are spread last, so a test replaces just those it names and keeps seven
 * proposals and an accepted booking for the rest.
 */
async function openSelection(answers?: Answers) {
  const shop = openOrderStatus(OVERVIEW, {
    purchase: samplePurchase,
    answers: { proposals: () => offer(7), booking: () => accepted({}), ...answers },
  });
  await shop.press(".linklist--dark a");
  // An empty or failed answer shows a warning in place of the list, so either one ends the wait.
  await shop.appears(".optionlist, .orderstatus-warning");
  return {
    ...shop,
    // CSS counts from 1 and the offered days from 0, hence the added 1: pick(4) presses the fifth
    // entry, p4.
    pick: (day: number) => shop.press(`.optionlist li:nth-of-type(${day + 1}) input`),
    isDialogOpen: () => shop.store.getState().modal.open,
  };
}

it("books the chosen proposal once, and every way back ends on the overview with it", async () => {
  const booking = heldBack(() => accepted({}));
  const shop = await openSelection({ booking });
  // Matches just the entries that directly follow a separator. Seven days from the 10th are split
  // after each third one, so the 13th and the 16th open a new group.
  expect(shop.texts(".optionlist hr + li")).toEqual([
    expect.stringContaining("13.03.2024 08:00 to 12:00"),
    expect.stringContaining("16.03.2024"),
  ]);
  await shop.pick(4);
  await shop.press(CHOOSE);
  await shop.press(BOOK);
  // The first answer is still held back here, so this press falls into a running booking and must
  // not send a second one.
  await shop.press(BOOK);
  await vi.waitUntil(() => shop.sent.booking.length);
  booking.release();
  await shop.appears(".orderstatus-appointmentthankyou");
  // Well past the two minutes: the clock of the proposals must not disturb a booking that has gone
  // through.
  pass(200);
  update(shop.history.back);

  expect(shop.sent.booking).toEqual([
    { orderCode: "K1", lastname: "O'Neil/100%", proposalId: "p4", purchaseType: "ONLINE" },
  ]);
  expect(shop.path()).toBe(OVERVIEW);
  expect(shop.texts(".linklist--dark")).toEqual([expect.stringContaining("14.03.2024 08:00 to 12:00")]);

  // The date belongs to K1, so the overview of K2 must not show it.
  shop.lookUp({ ...samplePurchase, orderCode: "K2" });
  expect(shop.texts(".linklist__item--no-arrow")).toEqual([]);
});

// The presses decide where the customer stands when the answer arrives: none leaves them on the
// list, CHOOSE takes them on to the booking step with the proposal of the 12th.
it.each([
  ["on the list", []],
  ["at the booking of another", [CHOOSE]],
])("tells who is %s by then what was booked, and books nothing else", async (_where, presses) => {
  const booking = heldBack(() => accepted({}));
  const shop = await openSelection({ booking });
  await shop.pick(4);
  await shop.press(CHOOSE);
  await shop.press(BOOK);
  await vi.waitUntil(() => shop.sent.booking.length);
  // Going back does not call off the request for p4, which is still under way.
  update(shop.history.back);
  await shop.pick(2);
  for (const button of presses) await shop.press(button);
  booking.release();

  await shop.appears(".orderstatus-appointmentthankyou");
  // The 14th was booked and the 12th picked afterwards; the thanks must name the booked one. The
  // last match is read, so that an earlier one still in the page does not count.
  expect(shop.texts(".orderstatus-appointment__slot").at(-1)).toContain("14.03.2024 08:00 to 12:00");
  // With a date booked there is nothing left to choose, so both steps lead to the overview.
  // Passing through the cart makes each of them open anew.
  for (const step of [SELECTION, BOOKING]) {
    shop.go("/cart");
    shop.go(step);
    expect(shop.path()).toBe(OVERVIEW);
  }
  expect(shop.texts(".linklist--dark").at(-1)).toContain("14.03.2024 08:00 to 12:00");
  expect(shop.sent.booking).toHaveLength(1);
});

it("tells who has gone on to something else what was booked", async () => {
  const booking = heldBack(() => accepted({}));
  const shop = await openSelection({ booking });
  await shop.pick(4);
  await shop.press(CHOOSE);
  await shop.press(BOOK);
  await vi.waitUntil(() => shop.sent.booking.length);
  shop.go(OVERVIEW);
  booking.release();
  // On the overview the customer is not taken to the thanks; a dialog names the date, and the path
  // stays.
  await vi.waitUntil(shop.isDialogOpen);
  expect(JSON.stringify(shop.store.getState().modal.content)).toContain("14.03.2024 08:00 to 12:00");
  expect(shop.path()).toBe(OVERVIEW);
});

it("leaves who chooses a date for another order by then where they are", async () => {
  const booking = heldBack(() => accepted({}));
  const shop = await openSelection({ booking });
  await shop.press(CHOOSE);
  await shop.press(BOOK);
  await vi.waitUntil(() => shop.sent.booking.length);
  shop.go("/");
  shop.lookUp({ ...samplePurchase, orderCode: "K2" });
  // The path is again that of the list, but the order is now K2. Going by the path alone would
  // pull this customer to the thanks for K1.
  shop.go(SELECTION);
  booking.release();
  await vi.waitUntil(shop.isDialogOpen);
  expect(shop.path()).toBe(SELECTION);
});

it("has new proposals for who is back on the list when the booking fails", async () => {
  const booking = heldBack(() => json({ success: false }));
  const shop = await openSelection({ booking });
  await shop.press(CHOOSE);
  await shop.press(BOOK);
  await vi.waitUntil(() => shop.sent.booking.length);
  update(shop.history.back);
  booking.release();
  await vi.waitUntil(shop.isDialogOpen);
  // The first request came from opening the list, the second follows the failed booking without
  // any press.
  await vi.waitUntil(() => shop.sent.proposals.length === 2);
  await shop.appears(".optionlist li");
});

it("asks twice more for the same kind of purchase, and chooses within a shorter list", async () => {
  // Each request takes the next count. Index 4 exists among seven and five proposals but not among
  // two, so the choice falls back to the first entry, the 10th.
  const counts = [7, 5, 2];
  const shop = await openSelection({ proposals: () => offer(counts.shift() ?? 0) });
  await shop.pick(4);
  await shop.press(MORE);
  await shop.press(MORE);
  await shop.appears(".optionlist");

  // The name O'Neil/100% is part of the request path, so its slash and percent sign must be
  // encoded. After the third request the button for more is gone.
  expect(shop.sent.proposals).toEqual(Array(3).fill("deliveryappointment/K1/O'Neil%2F100%25/ONLINE"));
  expect(shop.texts(MORE)).toEqual([]);
  expect(shop.texts(".optionlist__option--selected")).toEqual([expect.stringContaining("10.03.")]);
  await shop.press(CHOOSE);
  expect(shop.path()).toBe(BOOKING);
});

it("offers no more when the back end has none", async () => {
  // One proposal is there, but the flag says that no others follow, so the button is missing from
  // the start.
  const shop = await openSelection({ proposals: () => offer(1, true) });
  expect(shop.texts(MORE)).toEqual([]);
});

it.each([
  ["an empty list", () => offer(0)],
  ["a failure", () => json({}, 502)],
])("gives the store's number after %s", async (_case, proposals) => {
  const shop = await openSelection({ proposals });
  expect(shop.texts(".orderstatus-appointment")).toEqual(["Call 0123 456"]);
});

it("lets proposals expire two minutes after the first answer, and starts again only when asked", async () => {
  const shop = await openSelection();
  // The second request comes at 60 seconds and must not restart the clock: at 60 + 50 = 110 the
  // booking step still stands, at 120 the proposals expire.
  pass(60);
  await shop.press(MORE);
  await shop.pick(2);
  shop.go(OVERVIEW);
  shop.go(SELECTION);
  // The picked entry survives leaving the list and coming back.
  expect(shop.texts(".optionlist__option--selected")).toEqual([expect.stringContaining("12.03.")]);
  await shop.press(CHOOSE);
  pass(50);
  expect(shop.path()).toBe(BOOKING);

  pass(10);
  await shop.appears(RESTART);
  // Expiry leads from the booking step back to an emptied list. The count of two shows that no new
  // proposals are fetched until the button is pressed.
  expect([shop.path(), shop.texts(".optionlist li"), shop.sent.proposals.length]).toEqual([SELECTION, [], 2]);

  await shop.press(RESTART);
  await shop.appears(".optionlist li:first-child.optionlist__option--selected");
  expect(shop.isDialogOpen()).toBe(false);
  // The restart has begun a clock of its own, which runs the full two minutes again.
  pass(120);
  expect(shop.isDialogOpen()).toBe(true);
  update(shop.history.back);
  expect(shop.isDialogOpen()).toBe(false);
});

it.each(["another order", "the same order after a logout"])(
  "does not disturb the booking of %s",
  async (next) => {
    const shop = await openSelection();
    // The first clock has 20 seconds left here. The 30 seconds further down run past its end,
    // while the newer proposals are just 30 seconds old.
    pass(100);
    shop.go("/");
    if (next === "another order") {
      shop.lookUp({ ...samplePurchase, orderCode: "K2" });
    } else {
      // The order code is the same afterwards, so the old timeout can be told apart only by its
      // timer id.
      shop.store.dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS });
      shop.lookUp(samplePurchase);
    }
    shop.go(SELECTION);
    await shop.press(CHOOSE);
    pass(30);

    expect([shop.path(), shop.isDialogOpen()]).toEqual([BOOKING, false]);
    // One entry is left in both cases: K1 has expired beside K2, or the same order holds its newer
    // proposals.
    expect(Object.keys(shop.store.getState().orderstatus.deliveryAppointmentData)).toHaveLength(1);
  },
);

it("tells a failed booking, lets it be sent again, and has new proposals afterwards", async () => {
  const shop = await openSelection({ booking: () => json({ success: false }) });
  await shop.press(CHOOSE);
  await shop.press(BOOK);
  await vi.waitUntil(shop.isDialogOpen);
  // Even 200 seconds later the customer is still on the booking step, so the failed booking can be
  // sent again.
  pass(200);
  await shop.press(BOOK);
  await vi.waitUntil(() => shop.sent.booking.length === 2);
  expect([shop.path(), shop.store.getState().modal.title]).toEqual([BOOKING, "Not available"]);

  // The list does not offer the earlier proposals again but asks a second time.
  shop.go(SELECTION);
  await shop.appears(".optionlist li");
  expect(shop.sent.proposals).toHaveLength(2);
});

it("thanks for no date that was only chosen", async () => {
  const shop = await openSelection();
  await shop.press(CHOOSE);
  await shop.press(BOOK);
  await shop.appears(".orderstatus-appointmentthankyou");
  // K1 has been booked, while for K2 a date is merely picked. The thanks must not take the success
  // of the one for the other, and lead to the inquiry.
  shop.lookUp({ ...samplePurchase, orderCode: "K2" });
  shop.go(SELECTION);
  await shop.pick(4);
  shop.go(THANKS);
  expect([shop.path(), shop.texts(".orderstatus-appointment__slot")]).toEqual(["/auftragsstatus", []]);
});

it("asks anew after a failure, and leaves the list of another order alone", async () => {
  // In order: seven for K1, three for K2, then a failure when K2 asks for more. Whatever follows
  // gets five.
  const answers = [() => offer(7), () => offer(3), () => json({}, 502)];
  const shop = await openSelection({ proposals: () => (answers.shift() ?? (() => offer(5)))() });
  const { length: offered } = shop.texts(".optionlist li");
  shop.lookUp({ ...samplePurchase, orderCode: "K2" });
  shop.go(SELECTION);
  await shop.press(MORE);
  await shop.appears(".orderstatus-warning");

  shop.lookUp(samplePurchase);
  shop.go(OVERVIEW);
  shop.go(SELECTION);
  expect(shop.texts(".optionlist li")).toHaveLength(offered);
  shop.lookUp({ ...samplePurchase, orderCode: "K2" });
  shop.go(OVERVIEW);
  shop.go(SELECTION);
  await shop.appears(".optionlist li:nth-of-type(5)");
  // Four requests in all: returning to K1 shows its seven again without asking, returning to K2
  // after the failure asks once more.
  expect(shop.sent.proposals).toHaveLength(4);
});

it("shows the list while the request of another order hangs", async () => {
  const hanging = heldBack(() => offer(2));
  const answers = [() => offer(7), hanging];
  // The second request is never released, so K2 stays waiting while K1 must still show its seven.
  const shop = await openSelection({ proposals: () => (answers.shift() ?? hanging)() });
  shop.lookUp({ ...samplePurchase, orderCode: "K2" });
  shop.go(OVERVIEW);
  shop.go(SELECTION);
  await vi.waitUntil(() => shop.sent.proposals.length === 2);
  shop.lookUp(samplePurchase);
  shop.go(OVERVIEW);
  shop.go(SELECTION);
  expect(shop.texts(".optionlist li")).toHaveLength(7);
});

it("lets proposals expire that came when the customer had left", async () => {
  const late = heldBack(() => offer(7));
  const shop = openOrderStatus(SELECTION, { purchase: samplePurchase, answers: { proposals: late } });
  await vi.waitUntil(() => shop.sent.proposals.length);
  shop.go(OVERVIEW);
  late.release();
  // No screen shows the proposals at this point, so the store is watched instead. The clock starts
  // with this answer, although the customer is on the overview.
  await vi.waitUntil(() => shop.store.getState().orderstatus.deliveryAppointmentData.K1);
  shop.go(SELECTION);
  await shop.appears(".optionlist li");
  pass(120);
  await shop.appears(RESTART);
});

// Without a purchase the way leads to the inquiry under the same base path. With one, the booking
// step still lacks a proposal and the thanks lack a booking.
it.each([
  ["/orderHeaderlessStatus/appointment/selection", undefined, "/orderHeaderlessStatus"],
  [BOOKING, undefined, "/auftragsstatus"],
  [BOOKING, samplePurchase, SELECTION],
  [THANKS, samplePurchase, "/auftragsstatus"],
])("leads from %s to the step that is missing, and back past it", async (address, purchase, target) => {
  const shop = openOrderStatus("/before", { purchase });
  shop.go(address);
  expect(shop.path()).toBe(target);
  // Back must reach the page before at once, so the redirect may not leave the skipped step in the
  // history.
  update(shop.history.back);
  await expect.poll(shop.path).toBe("/before");
});
