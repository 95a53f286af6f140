/*
 * Runs the appointment wizard as a customer meets it, from an entry address through area, store,
 * date, time and contact to confirmation and cancellation. `openWizard` mounts the screens and the
 * dialogs in a shop whose requests are answered by the last segment of their path, and returns
 * helpers that tap, fill and read back what was asked, posted and shown. The date is fixed, so the
 * same slots on 7 and 8 May and 4 June 2030 serve throughout. Many cases hold an answer back with
 * `heldAnswer`, move through the history meanwhile, and release it to see where a late answer ends
 * up.
 */
import { SharedModals } from "@app/components/modal/SharedModals";
import { showInShop } from "@app/testing/showInShop";
import { Cache } from "@core/Cache";
import type { CmsTimendo } from "@core/cms/types";
import { Route } from "@core/router/Route";
import { useLocation } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { answerMaps } from "@core/testing/answerMaps";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { fill, leave } from "@core/testing/fill";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { getStores } from "@shared/actions/timendo/requests";
import { actionTypes } from "@shared/actionTypes";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import CmsTimendoComponent from "./CmsTimendoComponent";

/**
 * `vi.mock` is moved above the imports, so the object that its factory reads has to be hoisted
 * too. The promise sits in a property because the loader reads it at each call, which lets a
 * single case put in a slower one.
 */
const maps = vi.hoisted(() => ({ load: Promise.resolve() }));
vi.mock("@app/utils/maputils", () => ({ loadGoogleMaps: () => maps.load }));

/**
 * The area goes by more than one id. Stores are asked for with the `externId` "kitchen", an entry
 * address carries "11", and once a store is known its `timendoInterventionId` "9001" stands for
 * the area in requests for times.
 */
const area = { id: "11", externId: "kitchen", name: "Kitchen", publicName: "Advice Kitchen", length: 60 };
const store = { timendoGroupId: "501", timendoInterventionId: "9001", name: "Graz", address: null };
const customer = { gender: "", firstName: "Erika", lastName: "Muster", phone: "0316123456", email: "e@m.at" };
/**
 * Two slots in May and one in June. `toContact` takes the first, so 7 May at 12:00 is what most
 * bookings are for.
 */
const slots = ["05-07T12:00", "05-08T12:30", "06-04T12:00"].map((time) => ({
  start: `2030-${time}:00+0000`,
}));

type Answers = Record<string, (query: URLSearchParams) => Response | Promise<Response>>;

/** By the last segment of the path. */
const usualAnswers: Answers = {
  areas: () => json({ areas: [area] }),
  stores: () => json({ pointOfServices: [store] }),
  // A record comes back as null when its id is missing from the query. The value of the id makes
  // no difference: store 502 is answered with the record of 501.
  information: (query) =>
    json({
      storeInformation: query.get("storeId") ? store : null,
      areaInformation: query.get("areaId") ? area : null,
    }),
  // Filters by month alone: a start of "2030-05-06 08:00:00" is cut to "2030-05" and gets both
  // slots in May. A request for the single day 5 June therefore still gets the slot of 4 June.
  availableTimeslots: (query) =>
    json({
      availableTimeslots: slots.filter(({ start }) => start.slice(0, 7) === query.get("start")?.slice(0, 7)),
    }),
  // The id given here is also the key of the next answer, since loading an appointment asks for a
  // path that ends in its id.
  appointments: () => json({ id: "A-1", start: slots[0]?.start, customer, interventionId: "9001" }),
  "A-1": () =>
    json({
      appointmentId: "A-1",
      start: slots[0]?.start,
      customer,
      storeInformation: store,
      areaInformation: area,
    }),
  cancel: () => json({}),
  "210101": () => json({ code: "210101", name: "Sofa" }),
  token: () => json({ csrfToken: "csrf" }),
  csrftoken: () => json("csrf"),
};

/**
 * A refusal brings its own message, which the customer gets to read. `empty(502)` brings none, and
 * the default "Try later." is expected instead.
 */
const refusal = (error: object = { message: "No." }) => json({ errors: [error] }, 400);

/** As the frame does it: a screen of its own for each path. */
function Screens({ component }: { component?: CmsTimendo }) {
  // The pathname as key mounts the component anew on each change of path, so its own state is lost
  // between steps. What has to survive a step must be in the store. The first route is exact, or
  // it would also catch the addresses with /appointment after the code.
  const { pathname } = useLocation();
  const screen = () => <CmsTimendoComponent key={pathname} />;
  return (
    <Switch>
      <Route
        path="/c/:code"
        exact
        render={() => <CmsTimendoComponent key={pathname} component={component} />}
      />
      <Route path="/c/:code/appointment" render={screen} />
      <Route path="/timendo/cancel/:storeId?/:appointmentId?" render={screen} />
      <Route path="/timendo/new/:storeId?/:areaId?" render={screen} />
      <Route path="/timendo/pds/:masterAreaId?/:productCode" render={screen} />
    </Switch>
  );
}

/** Opens the wizard from the start page, or `byLink` as the first page of a visit. */
function openWizard(
  address: string,
  { answers = {} as Answers, preset = {}, byLink = false, postalCode = "" } = {},
) {
  // Answers of the single case override the usual ones by name, and a path without an answer gets
  // a 404. Each answer receives the query, so it can depend on what was asked.
  const sent = answerRequests(({ url }) => {
    const { pathname, searchParams } = new URL(url);
    return { ...usualAnswers, ...answers }[pathname.split("/").at(-1) ?? ""]?.(searchParams) ?? empty(404);
  });
  // The dialogs stand beside the screens, not inside them, so a message can still be read after
  // the customer has gone on to a page without the wizard.
  const screens = (
    <>
      <Screens component={{ restType: "CmsTimendoComponent", ...preset }} />
      <SharedModals />
    </>
  );
  const shop = showInShop(screens, {
    address: byLink ? address : "/",
    config: testConfig({ baseUrl: "https://shop.test", baseSite: "at", countryCode: "at" }),
    state: postalCode ? { sharedPostalCode: postalCode } : {},
    messages: {
      "mobile.error.message.default": "Try later.",
      "shared.timendo.note.default": "About {0} ({1})",
      "shared.timendo.confirmation.title": "Booked",
      "shared.timendo.cancelation.title": "Cancelled: {0}",
      "mobile.error.message.noSubsidiariesFound": "No store",
    },
  });
  // Starting at "/" and pushing the address leaves one page to go back to. With `byLink` the
  // address is itself the first page, and nothing lies before it.
  if (!byLink) update(() => shop.history.push(address));

  /** Waits for something that the customer can see. */
  const find = <Found extends HTMLElement>(selector: string) =>
    vi.waitFor(() => {
      // Content that is marked hidden does not count as found. The error makes `vi.waitFor` try
      // again, and its text names the selector and the path if time runs out.
      const found = shop.page.querySelector<Found>(`.sc__timendo-content:not(.sc___hidden) ${selector}`);
      if (!found) throw new Error(`No ${selector} at ${shop.history.location.pathname}`);
      return found;
    });
  const tap = async (selector: string) => {
    const control = await find(selector);
    update(() => control.click());
  };
  // Needs the date step to be on its way. It returns when the contact form is there, so fields can
  // be filled straight after.
  const toContact = async () => {
    await tap(tracked("DateDay", "07.05"));
    await tap(tracked("Timeslot", "12:00"));
    await find(tracked("step", "contactForm"));
  };
  // Leaves the gender alone, which is why `customer` has an empty one. It returns after the tap on
  // submit without waiting for the answer, so a case can act while the booking is under way.
  const book = async () => {
    for (const name of ["firstName", "lastName", "phone", "email"] as const) {
      fill(await find<HTMLInputElement>(`${tracked(name)} input`), customer[name]);
    }
    await tap(tracked("submit"));
  };
  // Leaves out requests elsewhere, such as those for a token, so the lists below hold appointment
  // traffic alone, in the order it was sent.
  const requests = () => sent.filter(({ url }) => url.includes("/appointments"));
  return {
    ...shop,
    find,
    tap,
    toContact,
    book,
    path: () => shop.history.location.pathname,
    // Keeps what follows "/appointments" and decodes it, so that a date with spaces and colons can
    // be compared as plain text.
    asked: () => requests().map(({ url }) => decodeURIComponent(url.split("/appointments")[1] ?? "")),
    // Requests without a body are dropped. After one booking and one cancellation the booking is
    // at index 0 and the cancellation at index 1.
    posted: () => requests().flatMap(({ body }) => (body ? JSON.parse(String(body)) : [])),
    dialog: () => shop.store.getState().sharedErrors.errors.map(({ message }) => message),
    // Undefined when no dialog is open, which is how a case can tell that one has been closed.
    notice: () => document.querySelector("dialog[open]")?.textContent,
  };
}

/**
 * Builds a selector from the tracking attributes: `tracked("Timeslot", "12:00")` gives
 * `[data-tracking-scope="Timeslot"][data-tracking-code="12:00"]`. A change to these attributes in
 * the markup therefore breaks the cases here.
 */
const tracked = (scope: string, code?: string) =>
  `[data-tracking-scope="${scope}"]${code ? `[data-tracking-code="${code}"]` : ""}`;
const [areaTile, storeTile] = [`${tracked("Area")} > *`, `${tracked("PointOfService")} > *`];
const restOfMay =
  "/availableTimeslots?areaId=9001&storeId=501&start=2030-05-06 08:00:00&end=2030-06-01 00:00:00";

/** An answer that comes when the test says so. */
function heldAnswer(answer: Response) {
  // The Promise constructor runs its function at once, so `release` is already the real one when
  // it is returned. Every call of `answer` shares one Response, whose body can be read once, so a
  // held answer suits a single request.
  let release = () => {};
  const held = new Promise<Response>((resolve) => {
    release = () => resolve(answer);
  });
  return { answer: () => held, release };
}

beforeEach(() => {
  setEnvironment({ isNative: true, isMobile: true });
  // Without fake timers this replaces the date alone. Real timers go on running, which the waiting
  // in `find` and `expect.poll` relies on. Months count from 0, so this is 6 May 2030 at 08:00,
  // the start that `restOfMay` expects.
  vi.setSystemTime(new Date(2030, 4, 6, 8));
  // One case puts in a promise that waits, so each begins with one that is already settled.
  maps.load = Promise.resolve();
});
afterEach(() => void vi.useRealTimers());

describe("an entry", () => {
  // Each row holds the entry, the ids an editor has preset, the tiles still to be tapped and the
  // requests expected before the one for times. An id that is known from the address or the preset
  // saves its question: /c/contact needs two taps, /timendo/new/501/11 none.
  it.each([
    ["/c/contact", {}, [areaTile, storeTile], ["/areas?storeId=", "/stores?areaId=kitchen&postalCode="]],
    ["/timendo/new/501", {}, [areaTile], ["/areas?storeId=501", "/information?areaId=&storeId=501"]],
    [
      "/c/kitchens",
      { areaId: "11" },
      [storeTile],
      ["/information?areaId=11&storeId=&fields=FULL", "/stores?areaId=kitchen&postalCode="],
    ],
    [
      "/timendo/pds/7/210101",
      {},
      [storeTile],
      ["/stores?areaId=7&postalCode=", "/information?areaId=9001&storeId=501&fields=FULL"],
    ],
    ["/timendo/new/501/11", {}, [], ["/information?areaId=11&storeId=501&fields=FULL"]],
  ])("at %s with %j asks only what it does not know", async (entry, preset, taps, requests) => {
    const { tap, find, path, asked, history } = openWizard(entry, { preset });
    for (const tile of taps) await tap(tile);
    await find(tracked("step", "datePicker"));
    expect(path()).toBe(`${entry}/appointment/date`);
    // Compares the whole list in order, so a request too many fails as well as one that is
    // missing. The last one asks from the present hour to the end of the month.
    expect(asked()).toEqual([...requests, restOfMay]);

    // One step back for each tap, and one more, leads out.
    update(() => history.go(-taps.length - 1));
    // From /c/contact with two taps this goes three back: from the date to the store, to the area,
    // and out. An entry that skips to the date must therefore not leave a page of its own behind.
    expect(path()).toBe("/");
  });

  // The rows cover a failed request, a success without content, a refusal with its own message, a
  // record that lacks the store the address names, and an id that would change the path of a
  // request.
  it.each<[string, string, object, Answers, string]>([
    ["its areas", "/timendo/new", {}, { areas: () => empty(502) }, "Try later."],
    ["more than an empty answer", "/timendo/new", {}, { areas: () => empty(204) }, "Try later."],
    ["its area", "/c/kitchens", { areaId: "11" }, { information: () => refusal() }, "No."],
    [
      "a record",
      "/timendo/new/501/11",
      {},
      { information: () => json({ areaInformation: area }) },
      "Try later.",
    ],
    ["its appointment", "/timendo/cancel/501/A-1", {}, { "A-1": () => refusal() }, "No."],
    [
      "a harmless id",
      "/timendo/cancel/../users",
      {},
      { users: () => json({ appointmentId: "A-1" }) },
      "Try later.",
    ],
  ])("says so when it can't get %s", async (_, entry, preset, answers, message) => {
    const { find, page, path } = openWizard(entry, { preset, answers });
    expect((await find("[role=alert]")).textContent).toContain(message);
    // The alert stands in place of the steps, and the address stays, so loading the page again
    // repeats the same question.
    expect(page.querySelector(".sc__timendo-step-wrapper")).toBeNull();
    expect(path()).toBe(entry);
  });
});

it.each(["area", "store", "date", "time", "contact", "confirmation", "cancellation", "cancelled"])(
  "leaves the step %s, of which it knows nothing, for the page before or else for its entry",
  async (step) => {
    const address = `/timendo/new/501/appointment/${step}`;
    // Opened from the start page, the step goes back to it. Opened by link there is nothing to go
    // back to, so the address is cut before /appointment and the first open question is shown.
    expect(openWizard(address).path()).toBe("/");
    const { find, path } = openWizard(address, { byLink: true });
    await find(tracked("step", "area-picker"));
    expect(path()).toBe("/timendo/new/501");
  },
);

it("fills a visit with nothing that the one before has asked for, and does not wait for it", async () => {
  const dresden = { ...store, timendoGroupId: "502", timendoInterventionId: "9002", name: "Dresden" };
  const living = { ...area, id: "12", name: "Living" };
  // Names another store and another area than the second visit chooses, so any mixture of the two
  // visits would show.
  const { answer, release } = heldAnswer(json({ storeInformation: dresden, areaInformation: living }));
  const wizard = openWizard("/timendo/new/502/12", { answers: { information: answer } });
  update(() => wizard.history.push("/c/contact"));
  await wizard.tap(areaTile);
  await wizard.tap(storeTile);
  // Released after both choices of the second visit are made, when a late answer would have
  // something to overwrite.
  release();
  await wizard.toContact();
  await wizard.book();
  await wizard.find(tracked("addToCalendar"));
  // `toMatchObject` also compares the length of an array, so this proves that there was one post.
  expect(wizard.posted()).toMatchObject([{ groupId: "501", interventionIds: ["9001"] }]);
  expect((await wizard.find(".sc__timendo-store-information")).textContent).toMatch(/Kitchen.*Graz/);
});

it("books, keeps the booked steps closed, cancels and begins anew", async () => {
  const { toContact, book, find, tap, path, posted, history, page } = openWizard("/timendo/new/501/11");
  await toContact();
  await book();
  expect((await find<HTMLAnchorElement>(tracked("addToCalendar"))).rel).toBe("noopener");
  expect(page.querySelector(tracked("back"))).toBeNull();
  // Back from the confirmation must not open the contact form again, from where the same
  // appointment could be booked twice.
  update(() => history.back());
  expect(path()).toMatch(/confirmation$/);

  await tap(".sc__timendo-cancel-link");
  await tap(tracked("cancelAppointment"));
  await find(tracked("newAppointment"));
  expect(page.querySelector(".sc__timendo-headline")?.textContent).toMatch(/^Cancelled: 07\. \w+ 2030$/);
  // The slot's "+0000" goes out as "Z". The cancellation carries the area with id "9001", the
  // `interventionId` in the answer to the booking. Where an answer has none, as with the held ones
  // below, "11" is expected.
  expect(posted()).toEqual([
    {
      interventionIds: ["9001"],
      date: "2030-05-07T12:00:00Z",
      groupId: "501",
      comment: "",
      bonusCard: "",
      customer,
    },
    { area: { ...area, id: "9001" }, store, appointment: { id: "A-1", customer } },
  ]);
  update(() => history.back());
  expect(path()).toMatch(/cancelled$/);

  await tap(tracked("newAppointment"));
  await find(tracked("step", "datePicker"));
  // Two steps back lead out of the wizard, through a date step and not through the confirmation or
  // the cancellation that came before.
  update(() => history.back());
  expect(path()).toBe("/timendo/new/501/11/appointment/date");
  update(() => history.back());
  expect(path()).toBe("/");
});

describe("the contact step", () => {
  // An error with a known field as its subject shows at that field and opens no dialog. Others go
  // to the dialog. The last row is a success without an id, which counts as a failure because
  // there is no appointment to confirm.
  it.each([
    [() => refusal({ type: "ValidationError", subject: "customer.email", message: "Odd." }), [], "Odd."],
    [() => refusal({ message: "Taken." }), ["Taken."], ""],
    [() => empty(502), ["Try later."], ""],
    [() => json({}), ["Try later."], ""],
  ])("stays as it was filled when nothing is booked (%#)", async (appointments, listed, atField) => {
    const { toContact, book, find, path, dialog } = openWizard("/timendo/new/501/11", {
      answers: { appointments },
    });
    await toContact();
    await book();
    const error = await find(`${tracked("email")} .sc__errors`);
    // Reads both places in one poll, so a message that turns up in the wrong one, or in both,
    // fails.
    await expect.poll(() => [dialog(), error.textContent?.trim()]).toEqual([listed, atField]);
    expect((await find<HTMLInputElement>(`${tracked("lastName")} input`)).value).toBe("Muster");
    expect(path()).toMatch(/contact$/);
  });

  it("keeps what is wrong at one field when another is emptied, and when the dialog is closed", async () => {
    // Two errors for fields and one for the dialog come in a single answer. Closing the dialog and
    // emptying the email must each leave the error at the phone number alone.
    const errors = ["email", "phone"].map((name) => ({
      type: "ValidationError",
      subject: `customer.${name}`,
      message: `Odd ${name}.`,
    }));
    const wizard = openWizard("/timendo/new/501/11", {
      answers: { appointments: () => json({ errors: [...errors, { message: "Taken." }] }, 400) },
    });
    await wizard.toContact();
    await wizard.book();
    await expect.poll(wizard.notice).toContain("Taken.");
    update(() => document.querySelector<HTMLElement>("dialog[open] .sc__dialog-close")?.click());
    await expect.poll(wizard.notice).toBeUndefined();
    await wizard.tap(`${tracked("email")} .sc__-clear`);
    expect((await wizard.find(`${tracked("phone")} .sc__errors`)).textContent).toContain("Odd phone.");
  });

  // The last number is how far the customer goes back from the contact step: 1 to the time, 2 to
  // the date, 3 to the question before that, 4 from /c/contact to the area.
  it.each([
    ["/timendo/new/501/11", [], 1],
    ["/timendo/new/501/11", [], 2],
    ["/timendo/new/501", [areaTile], 3],
    ["/c/contact", [areaTile, storeTile], 3],
    ["/c/contact", [areaTile, storeTile], 4],
  ])(
    "at %s after %j books once, and confirms what was sent to who has gone %i back",
    async (entry, taps, steps) => {
      // The answer holds no start, so the date and time in the confirmation have to come from what
      // was sent.
      const { answer, release } = heldAnswer(json({ id: "A-1", customer }));
      const wizard = openWizard(entry, { answers: { appointments: answer } });
      for (const tile of taps) await wizard.tap(tile);
      await wizard.toContact();
      // Taken before the booking, so that the second click hits the same button while the first
      // request is still unanswered.
      const button = await wizard.find(tracked("submit"));
      await wizard.book();
      update(() => button.click());
      update(() => wizard.history.go(-steps));
      release();

      await wizard.find(tracked("addToCalendar"));
      const summary = await wizard.find(".sc__timendo-store-information");
      expect(summary.textContent).toMatch(/Kitchen 60.*07\. \w+ 2030.*12:00.*Graz/);
      await wizard.tap(".sc__timendo-cancel-link");
      await wizard.tap(tracked("cancelAppointment"));
      const title = await wizard.find(".sc__timendo-headline");
      expect(title.textContent).toMatch(/^Cancelled: 07\. \w+ 2030$/);
      // With the first post cut off, the cancellation alone is left, which proves that the second
      // click sent no booking.
      expect(wizard.posted().slice(1)).toEqual([{ area, store, appointment: { id: "A-1", customer } }]);
    },
  );

  it("confirms on the way back to who has left the wizard meanwhile", async () => {
    const { answer, release } = heldAnswer(json({ id: "A-1", customer }));
    const wizard = openWizard("/timendo/new/501/11", { answers: { appointments: answer } });
    await wizard.toContact();
    await wizard.book();
    // No route here matches /cart, so the wizard is gone when the answer comes. The store has to
    // take up the booking without a screen, and the customer must not be pulled away from the
    // cart.
    update(() => wizard.history.push("/cart"));
    release();
    await expect.poll(() => wizard.store.getState().sharedTimendo.appointment.id).toBe("A-1");
    expect(wizard.path()).toBe("/cart");
    update(() => wizard.history.back());
    await wizard.find(tracked("addToCalendar"));
  });

  it("keeps what was typed on the way back to the first question, but not for a new appointment", async () => {
    const wizard = openWizard("/timendo/new/501");
    const email = async () => (await wizard.find<HTMLInputElement>(`${tracked("email")} input`)).value;
    await wizard.tap(areaTile);
    await wizard.toContact();
    fill(await wizard.find<HTMLInputElement>(`${tracked("email")} input`), customer.email);
    // Three back from the contact step is the question for the area. What was typed outlasts that,
    // as it is still the same run, while pushing the entry again begins a new one.
    update(() => wizard.history.go(-3));
    await wizard.tap(areaTile);
    await wizard.toContact();
    expect(await email()).toBe(customer.email);

    await wizard.book();
    await wizard.find(tracked("addToCalendar"));
    update(() => wizard.history.push("/timendo/new/501"));
    await wizard.tap(areaTile);
    await wizard.toContact();
    expect(await email()).toBe("");
  });

  it("lets who has begun another appointment meanwhile book that too", async () => {
    const { answer, release } = heldAnswer(json({ id: "A-1", customer }));
    // Only the first booking is held. The second gets the usual answer.
    const appointments = vi.fn(usualAnswers.appointments).mockImplementationOnce(answer);
    const wizard = openWizard("/timendo/new/501/11", { answers: { appointments } });
    await wizard.toContact();
    await wizard.book();
    update(() => wizard.history.push("/timendo/new/501"));
    await wizard.tap(areaTile);
    // Waits until the second run shows its dates, so the first answer arrives in the middle of it.
    // The dialog then reports that booking, and the summary of the new run must not take over its
    // date.
    await wizard.find(tracked("DateDay", "08.05"));
    release();
    await expect.poll(wizard.notice).toContain("Booked");
    expect((await wizard.find(".sc__timendo-store-information")).textContent).not.toContain("2030");

    await wizard.toContact();
    await wizard.book();
    await wizard.find(tracked("addToCalendar"));
    expect(wizard.posted()).toHaveLength(2);
  });

  it("goes on waiting for its own booking when that of another visit is refused", async () => {
    const refused = heldAnswer(
      refusal({ type: "ValidationError", subject: "customer.email", message: "Odd." }),
    );
    const booked = heldAnswer(json({ id: "A-1", customer }));
    // The first booking gets the answer that will be a refusal, the second the one that will
    // succeed.
    const appointments = vi.fn(booked.answer).mockImplementationOnce(refused.answer);
    const wizard = openWizard("/timendo/new/501/11", { answers: { appointments } });
    await wizard.toContact();
    await wizard.book();
    update(() => wizard.history.push("/timendo/new/502/11"));
    await wizard.toContact();
    await wizard.book();
    refused.release();
    // The error names the email field, but the form on screen belongs to another visit, so it goes
    // to the dialog. The wizard stays busy, since its own booking is still open.
    await expect.poll(wizard.dialog).toEqual(["Odd."]);
    expect(wizard.page.querySelector(".sc__timendo[aria-busy=true]")).not.toBeNull();
    booked.release();
    await wizard.find(tracked("addToCalendar"));
  });

  it("books no second appointment for who chooses again after the confirmation", async () => {
    const { answer, release } = heldAnswer(json({ id: "A-1", customer }));
    const wizard = openWizard("/timendo/new/501/11", { answers: { appointments: answer } });
    await wizard.toContact();
    await wizard.book();
    // Two back is the date step, so the confirmation comes up from there and the date step is what
    // lies behind it.
    update(() => wizard.history.go(-2));
    release();
    await wizard.find(tracked("addToCalendar"));

    update(() => wizard.history.back());
    // Choosing 8 May at 12:30 leads to the confirmation of 7 May at 12:00 again: this run already
    // has its appointment, and the contact form is passed over.
    await wizard.tap(tracked("DateDay", "08.05"));
    await wizard.tap(tracked("Timeslot", "12:30"));
    await wizard.find(tracked("addToCalendar"));
    expect((await wizard.find(".sc__timendo-store-information")).textContent).toMatch(/07\. \w+ 2030.*12:00/);
    update(() => wizard.history.back());
    await wizard.find(tracked("step", "timePicker"));
  });

  it("offers no more a time that was refused, and keeps what was typed on the way to another", async () => {
    // Read at each request, so changing it later changes what the next request for times finds
    // free.
    let free = slots;
    const wizard = openWizard("/timendo/new/501/11", {
      answers: {
        appointments: () => refusal({ message: "Taken." }),
        availableTimeslots: () => json({ availableTimeslots: free }),
      },
    });
    await wizard.toContact();
    // `book` does not touch the gender, so it is chosen here to prove that it is kept along with
    // the typed fields.
    await wizard.tap(tracked("gender", "female"));
    free = [{ start: "2030-05-07T12:30:00+0000" }];
    await wizard.book();
    await expect.poll(wizard.dialog).toEqual(["Taken."]);

    update(() => wizard.history.back());
    // The refused time is still listed but can't be chosen, which needs the free times to be asked
    // for again after the refusal.
    await wizard.find(`${tracked("Timeslot", "12:00")}:disabled`);
    await wizard.tap(tracked("Timeslot", "12:30"));
    expect((await wizard.find<HTMLInputElement>(`${tracked("email")} input`)).value).toBe(customer.email);
    expect((await wizard.find<HTMLInputElement>(tracked("gender", "female"))).checked).toBe(true);

    free = slots;
    update(() => wizard.history.push("/timendo/new/501"));
    await wizard.tap(areaTile);
    await wizard.toContact();
    expect((await wizard.find<HTMLInputElement>(`${tracked("email")} input`)).value).toBe("");
  });

  it("names the product of this run only, and forgets the run at logout", async () => {
    const { tap, toContact, find, history, store } = openWizard("/timendo/pds/7/210101");
    const note = async () => (await find<HTMLTextAreaElement>("textarea")).value;
    await tap(storeTile);
    await toContact();
    // Polled because the name of the product has a request of its own, which may be answered after
    // the form is there.
    await expect.poll(note).toBe("About Sofa (210101)");

    update(() => history.push("/timendo/new/501/11"));
    await toContact();
    expect(await note()).toBe("");

    update(() => void store.dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS }));
    expect(store.getState().sharedTimendo.selectedTime).toBe("");
  });
});

it("shows nothing of a booking after a logout, and begins anew", async () => {
  const { tap, toContact, book, find, path, store } = openWizard("/timendo/new/501");
  const logOut = () => update(() => void store.dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS }));
  // The first logout comes before anything is chosen. It must leave the entry usable, with its
  // areas on offer, although the store has been cleared.
  await find(areaTile);
  logOut();
  await tap(areaTile);
  await toContact();
  await book();
  await find(tracked("addToCalendar"));
  logOut();
  await find(areaTile);
  expect(path()).toBe("/timendo/new/501");
  // Searches the whole state as text, so the name would be found in any part of the store.
  expect(JSON.stringify(store.getState())).not.toContain(customer.lastName);
});

it("cancels by link only when the back end has agreed, and shows no editor the link's ids", async () => {
  // A real cache is put in place so that the addresses it has noted can be read at the end.
  const cache = new Cache(testConfig());
  globalThis.vokCore.Cache = cache;
  // The first attempt fails and the second succeeds. In between, the address must still be that of
  // the link, with the button there to try again.
  const cancel = vi.fn(() => json({})).mockReturnValueOnce(empty(502));
  const { tap, find, path, dialog, posted } = openWizard("/timendo/cancel/501/A-1", { answers: { cancel } });
  expect((await find(".sc__timendo-date")).textContent).toMatch(/07\. \w+ 2030.*12:00/);
  await tap(tracked("cancelAppointment"));
  await expect.poll(dialog).toEqual(["Try later."]);
  expect(path()).toBe("/timendo/cancel/501/A-1");

  await tap(tracked("cancelAppointment"));
  // The address of the last step names the store but no longer the appointment.
  await expect.poll(path).toBe("/timendo/new/501/appointment/cancelled");
  // Index 0 is the attempt that failed.
  expect(posted()[1]).toEqual({ area, store, appointment: { id: "A-1", customer } });
  expect(cache.getSiteCacheUrls().join()).not.toContain("A-1");
});

it.each([
  [() => json({}), /^Cancelled: 07\. \w+ 2030/],
  [() => refusal(), /No\./],
])("tells who has gone on how the cancellation has ended (%#)", async (ended, notice) => {
  // The answer is made here and held, so the customer is already on another page when it comes.
  // Success and refusal alike are then told in a dialog.
  const { answer, release } = heldAnswer(ended());
  const wizard = openWizard("/timendo/cancel/501/A-1", { answers: { cancel: answer } });
  await wizard.tap(tracked("cancelAppointment"));
  update(() => wizard.history.push("/cart"));
  release();
  await expect.poll(wizard.notice).toMatch(notice);
  expect(wizard.path()).toBe("/cart");
});

it("offers no cancellation by link before the appointment has come", async () => {
  const { answer, release } = heldAnswer(json({ appointmentId: "A-1", start: slots[0]?.start }));
  const { asked, find, page } = openWizard("/timendo/cancel/501/A-1", { answers: { "A-1": answer } });
  // The request is out but unanswered at this point, so the missing button is not just a screen
  // that has yet to start.
  await expect.poll(asked).toEqual(["/501/A-1"]);
  expect(page.querySelector(tracked("cancelAppointment"))).toBeNull();
  release();
  await find(tracked("cancelAppointment"));
});

it("comes back from the times of any day to the month and the hours that were shown", async () => {
  const { tap, find, history, asked } = openWizard("/timendo/new/501/11");
  const from = await find<HTMLInputElement>(`${tracked("setMinimumTime")} input`);
  fill(from, "11:30");
  leave(from);
  await tap(".sc__timendo-arrow-right");
  await tap(tracked("DateDay", "04.06"));
  await find(`${tracked("Timeslot", "12:00")}.sc__highlighted`);
  await tap(".sc__-days .sc__timendo-arrow-right");
  // The answer for 5 June still contains 12:00 on 4 June, so a slot has to be matched by its date
  // as well as its hour.
  await find(`${tracked("Timeslot", "12:00")}:disabled`);
  expect(asked().at(-1)).toContain("start=2030-06-05 00:00:00&end=2030-06-05 23:59:59");

  // One step back reaches the month, so moving from 4 to 5 June has added no page. The month is
  // June, not the present one, and the 11:30 that was typed now reads 11:00.
  update(() => history.back());
  await find(`${tracked("DateDay", "04.06")}.sc__available`);
  expect((await find<HTMLInputElement>(`${tracked("setMinimumTime")} input`)).value).toBe("11:00");
});

describe("the store step", () => {
  it("tells a failed search, and does not pull back a customer who has left", async () => {
    const failing = openWizard("/timendo/new", { answers: { stores: () => empty(502) } });
    await failing.tap(areaTile);
    await failing.find(tracked("step", "store-picker"));
    expect(failing.dialog()).toEqual(["Try later."]);
    // A search that failed must not look like one that found no store.
    expect(failing.page.textContent).not.toContain("No store");

    const { answer, release } = heldAnswer(json({ pointOfServices: [store] }));
    const slow = openWizard("/timendo/new", { answers: { stores: answer } });
    await slow.tap(areaTile);
    // One step back already leads to the start page, because the wizard changes to the store step
    // when the search has ended, not at the tap.
    update(() => slow.history.back());
    release();
    await expect.poll(() => slow.store.getState().sharedTimendo.stores).toHaveLength(1);
    expect(slow.path()).toBe("/");
  });

  it("keeps the stores of the newest search when an older one answers late", async () => {
    const late = heldAnswer(json({ pointOfServices: [{ ...store, name: "Linz" }] }));
    const stores = (query: URLSearchParams) =>
      query.get("postalCode") === "4020" ? late.answer() : json({ pointOfServices: [store] });
    const wizard = openWizard("/timendo/pds/7/210101", { answers: { stores } });
    await wizard.find(storeTile);
    const search = (postalCode: string) => wizard.store.dispatch(getStores({ areaId: "7", postalCode }));
    const older = search("4020");
    await search("8010");
    late.release();
    // Waits until the older search has been dealt with. Otherwise the check could pass before the
    // late answer had its chance to replace Graz with Linz.
    await older;
    expect((await wizard.find(".sc__timendo-store-name")).textContent).toBe("Graz");
  });

  it("looks up the remembered postal code once the maps service is there", async () => {
    // Serves as a gate: the response itself is not used, its release just decides when the maps
    // service is ready.
    const { answer, release } = heldAnswer(empty());
    maps.load = answer().then(() => answerMaps());
    const { find, asked } = openWizard("/timendo/pds/7/210101", { postalCode: "8010" });
    // Stores are there before the maps service is, so the customer need not wait for it. The
    // search with the postal code follows as a second one.
    await find(storeTile);
    release();
    await expect.poll(() => asked().at(-1)).toBe("/stores?areaId=7&postalCode=8010");
  });

  // Six stores fit without a button. With seven, six are shown and the button brings the last.
  it.each([
    [6, 6, undefined],
    [7, 6, 7],
  ])("of %i stores shows %i, and on request %s", async (length, shown, all) => {
    const pointOfServices = Array.from({ length }, (_, id) => ({ ...store, timendoGroupId: String(id) }));
    const { find, page } = openWizard("/timendo/pds/7/210101", {
      answers: { stores: () => json({ pointOfServices }) },
    });
    await find(storeTile);
    expect(page.querySelectorAll(storeTile)).toHaveLength(shown);
    // Turns null into undefined, so that the row without a button compares equal to its undefined.
    const more = page.querySelector<HTMLElement>(`${tracked("showMore")} button`) ?? undefined;
    update(() => more?.click());
    expect(more && page.querySelectorAll(storeTile).length).toBe(all);
  });
});
