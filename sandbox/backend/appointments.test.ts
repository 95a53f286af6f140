/*
 * Checks the appointment service through its endpoints: the times on offer, and a booking from its
 * refusal to its cancellation. `openService` gets one access token and returns helpers that share
 * it and the visitor, so a booking made with `book` shows in the next `starts`.
 */
import type { TimeSlot } from "@core/timendo/types";
import { expect, test } from "vitest";
import { createTestVisitor } from "./testVisitor";

const customer = { firstName: "Erika", lastName: "Muster", phone: "0316123456", email: "erika@example.org" };

async function openService() {
  const visitor = await createTestVisitor();
  const { access_token } = await visitor.oauth({ grant_type: "client_credentials" });
  const bearer = { authorization: `Bearer ${access_token}` };
  const get = (path: string) => visitor.get(`/api/v3/dornvale.de${path}`, { headers: bearer });
  async function post(path: string, body: object) {
    // Each post fetches a CSRF token first and sends it along with the same bearer.
    const headers = { ...bearer, "x-csrf-token": (await get("/csrf/token")).csrfToken };
    return (await visitor.send("POST", `/api/v3/dornvale.de/appointments${path}`, { body, headers })).body;
  }
  async function starts(storeId = "501"): Promise<string[]> {
    // The window is far wider than the days on offer, so it cuts nothing off the list.
    const query = new URLSearchParams({
      areaId: "11",
      storeId,
      start: "2000-01-01 00:00:00",
      end: "2999-01-01 00:00:00",
    });
    return (await get(`/appointments/availableTimeslots?${query}`)).availableTimeslots.map(
      ({ start }: TimeSlot) => start,
    );
  }
  const book = (date?: string, who = customer) =>
    post("", { groupId: "501", interventionIds: ["11"], date, customer: who });
  return { get, post, starts, book };
}

test("offers days to come, within the store's hours", async () => {
  // Cutting off "+0000" makes `Date` read the store's clock as local time; otherwise `getHours`
  // would shift with the machine's time zone.
  const starts = (await (await openService()).starts()).map((start) => new Date(start.slice(0, 19)));
  expect(starts.length).toBeGreaterThan(500);
  // Indexed by `getDay`, from Sunday on. 18.5 stands for a last start at 18:30, and the 0 rules
  // out every start on a Sunday.
  const lastHour = [0, 18.5, 18.5, 18.5, 18.5, 18.5, 17.5];
  const isOff = (start: Date) => {
    const hour = start.getHours() + start.getMinutes() / 60;
    return start < new Date() || hour < 9 || hour > (lastHour[start.getDay()] ?? 0);
  };
  expect(starts.filter(isOff)).toEqual([]);
});

test("takes a booked time, and those that overlap it, until it is cancelled", async () => {
  const { get, post, starts, book } = await openService();
  const [before, elsewhere] = [await starts(), await starts("502")];
  // The second start must lie less than one appointment after the first, or the overlap below
  // would not be refused.
  const [first, halfAnHourLater] = before;

  const refused = await book(first, { ...customer, email: "erika@nowhere" });
  expect(refused.errors).toMatchObject([{ type: "ValidationError", subject: "customer.email" }]);
  const { id } = await book(first);
  expect((await book(halfAnHourLater)).errors).toHaveLength(1);
  expect(await starts()).not.toContain(first);
  // The other store's list serves as a control: a booking must block one adviser only.
  expect(await starts("502")).toEqual(elsewhere);
  expect(await get(`/appointments/501/${id}`)).toMatchObject({ start: first, customer });

  const cancellation = { store: { timendoGroupId: "501" }, appointment: { id } };
  expect(await post("/cancel", cancellation)).toEqual({});
  expect(await starts()).toEqual(before);
  expect((await post("/cancel", cancellation)).errors).toHaveLength(1);
});
