/*
 * Books and cancels advice at a store through the wizard, in the phone app and inside the frame of
 * another page. The helpers walk through the steps month, day, slot and contact, and take a page
 * or a frame alike, so the same steps serve both. What the wizard shows is compared with what
 * leaves it: the calendar file, the mail, and the messages to the surrounding page. Each journey
 * chooses from the free days it finds, so no test relies on a fixed date.
 */
import { samples } from "@sandbox/data/samples";
import ICAL from "ical.js";
import type { FrameLocator, Page } from "playwright-core";
import { expect, it } from "vitest";
import { startJourney } from "./browser";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith, mails } = startJourney();

const app = (path: string) => at("m.localhost", `/app/#${path}`);

/** The page that was left stays a moment under the new one. */
const shown = (screen: Page | FrameLocator) => screen.locator(".transition-group__content").last();

/** The rest of this month may have no free day. */
async function toNextMonth(screen: Page | FrameLocator) {
  // The title of the button names the month it leads to. Read before the press, it later picks the
  // group of that month, not the one sliding out.
  const next = shown(screen).locator("[data-tracking-scope=changeMonth]").last();
  const month = (await next.getAttribute("title")) ?? "";
  await next.press("Enter");
  return shown(screen).getByRole("group", { name: month }).getByRole("button", { disabled: false });
}

/** Takes the first free afternoon of the next month's first free day. */
async function chooseTime(screen: Page | FrameLocator) {
  await (await toNextMonth(screen)).first().click();
  await shown(screen).getByRole("button", { name: "Nachmittag" }).click();
  await chooseSlot(screen);
}

/**
 * The name of a slot begins with its time, like 14:00 –, which sets it apart from the other
 * buttons; slots already taken are disabled and passed over.
 */
const chooseSlot = (screen: Page | FrameLocator) =>
  shown(screen)
    .getByRole("button", { name: /^\d\d:\d\d –/, disabled: false })
    .first()
    .click();

async function fillContact(screen: Page | FrameLocator, email = "erika@example.org") {
  const values = {
    Vorname: "Erika",
    Nachname: "Muster",
    Telefonnummer: "0351123456",
    "E-Mail-Adresse": email,
  };
  for (const [name, value] of Object.entries(values)) {
    await shown(screen).getByRole("textbox", { name }).fill(value);
  }
}

/** Colours can be judged only when the page has slid in. */
async function expectNoBarriers(page: Page) {
  // Half-transparent text on a moving page would be judged by colours that nobody gets to read.
  await page.locator("[class*=-enter-active]").waitFor({ state: "detached" });
  expect(await seriousBarriers(page, "main")).toEqual([]);
}

it("books by keyboard from a content page, fills a calendar, and cancels by the link of the mail", async () => {
  // Behind the store's zone: the times must stay those of the store's clock.
  const timeZone = "America/New_York";
  const page = await open(app("/c/beratung"), { timezoneId: timeZone });
  const button = (name: string | RegExp) => shown(page).getByRole("button", { name });
  await button(/Küche/).waitFor();
  await expectNoBarriers(page);
  await button(/Küche/).press("Enter");

  await button("Mehr Filialen anzeigen").press("Enter");
  await button(/Nürnberg/).waitFor();
  await expectNoBarriers(page);
  await shown(page).getByRole("combobox").fill("04109");
  await button("Suchen").press("Enter");
  // The old list stays until the search has answered. Once Nürnberg has gone, the button for
  // Leipzig belongs to the new list.
  await page.getByText("Nürnberg", { exact: true }).waitFor({ state: "detached" });
  await button(/Leipzig/).press("Enter");

  const days = await toNextMonth(page);
  await days.first().waitFor();
  // The focus has to stay on the button when the month changes, or the Tab keys that follow would
  // start from somewhere else.
  await expect.poll(() => page.locator(":focus").getAttribute("data-tracking-scope")).toBe("changeMonth");
  const hours = () =>
    Promise.all(["min.", "max."].map((name) => page.getByRole("textbox", { name }).inputValue()));
  await page.keyboard.press("Tab");
  await page.keyboard.type("14");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  // The end pushes the beginning along.
  for (let steps = 0; steps < 5; steps++) await page.keyboard.press("ArrowLeft");
  // The end moves in five steps from 19:00 to 14:00. The beginning typed as 14 would then leave no
  // time between them, so it gives way to 13:00.
  await expect.poll(hours).toEqual(["13:00", "14:00"]);
  // The way back is not symmetrical: the end returns to 19:00, while the beginning stays at 13:00.
  await page.keyboard.press("End");
  await expect.poll(hours).toEqual(["13:00", "19:00"]);
  await expectNoBarriers(page);
  // Day and time are noted before they are pressed, to be found again in the calendar file and in
  // the mail.
  const day = await days.first().getAttribute("data-tracking-code");
  await days.first().press("Enter");

  await button("Nachmittag").press("Enter");
  const slot = shown(page).locator(".sc__highlighted:visible").first();
  const time = await slot.getAttribute("data-tracking-code");
  await expectNoBarriers(page);
  await slot.press("Enter");

  // Sent empty at first, so that the marks of the invalid fields are on the page when its barriers
  // are judged.
  await button("Termin vereinbaren").press("Enter");
  await shown(page).locator("[aria-invalid]").first().waitFor();
  await expectNoBarriers(page);
  await fillContact(page, "erika@nowhere");
  await page.keyboard.press("Enter");
  await page.getByText("keine Bestätigung schicken").waitFor();
  await page.getByRole("textbox", { name: "E-Mail-Adresse" }).fill("erika@example.org");
  await page.keyboard.press("Enter");
  await page.keyboard.press("Enter");

  const calendarLink = page.getByRole("link", { name: "In Apple Kalender eintragen" });
  const file = await (await fetch((await calendarLink.getAttribute("href")) ?? "")).text();
  // ICAL gives null for a missing part, which the constructor's type does not take.
  const event = new ICAL.Event(ICAL.Component.fromString(file).getFirstSubcomponent("vevent") ?? undefined);
  // Written for the zone of the phone in the short German form, such as 12.05.25, 14:00, the start
  // must read like the slot that was pressed.
  const start = event.startDate
    .toJSDate()
    .toLocaleString("de", { timeZone, dateStyle: "short", timeStyle: "short" });
  expect(start).toMatch(new RegExp(`^${day}.\\d\\d, ${time}$`));
  expect([event.description, event.location]).toEqual([
    "Küchenplanung in unserer Filiale Leipzig",
    "Leipzig Auenring 66, 04109 Leipzig",
  ]);
  await expectNoBarriers(page);
  await page.picture("appointment-booked");
  await calendarLink.click();
  await expect
    .poll(() => page.evaluate(() => window.phoneControls?.log.at(-1)))
    .toMatch(/appointment.ics as text\/calendar/);

  // The form was sent more than once, yet just one mail may have gone out, which means one
  // booking.
  const [mail, ...others] = await mails();
  expect(others).toEqual([]);
  expect(mail?.text).toMatch(new RegExp(`${day}.\\d{4}, ${time} Uhr`));
  const link = mail?.text.match(/http\S+/)?.[0] ?? "";
  const later = await open(link);
  await later.getByText(`${time}\u00a0`).waitFor();
  await later.getByRole("button", { name: "Termin absagen" }).click();
  await later.getByRole("heading", { name: /ist abgesagt/ }).waitFor();
  // Going back leads to the appointment that was just cancelled, and the page must cope with one
  // that no longer exists.
  await later.goBack();
  await later.getByText("Vielleicht ist er schon abgesagt").waitFor();
  expect(page.complaints.filter((complaint) => !complaint.includes("400"))).toEqual([]);
});

it("begins at a store or a product, tells a failure, and begins anew after a reload", async () => {
  const page = await open(app("/subsidiaries/S1"));
  await page.getByRole("button", { name: "Beratungstermin vereinbaren" }).click();
  // Set before the topic is chosen, because that choice asks for the times.
  await failWith(502, "availableTimeslots");
  await shown(page)
    .getByRole("button", { name: /Garten/ })
    .click();
  await page.getByRole("dialog").getByRole("alert").waitFor();
  await failWith(0);
  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await chooseTime(page);
  await page.getByRole("heading", { name: "Ihre Daten" }).waitFor();
  await page.reload();
  await page.getByRole("heading", { name: "Wozu möchten Sie beraten werden?" }).waitFor();
  // The address still holds 501, but the choices made after it are lost with the reload, so the
  // wizard asks for the topic again.
  expect(page.url()).toBe(app("/timendo/new/501"));

  await page.goto(app(`/p/${samples.configurable}`));
  await page.getByRole("button", { name: "Beratungstermin vereinbaren" }).click();
  await shown(page)
    .getByRole("button", { name: /Dresden/ })
    .click();
  await chooseTime(page);
  const note = page.getByRole("textbox", { name: "Ihre Nachricht an uns" });
  await expect.poll(() => note.inputValue()).toContain(`(Artikelnummer ${samples.configurable})`);
});

it("tells of a booking during which the customer's login has ended", async () => {
  const page = await open(app("/account"));
  await logIn(page);
  await shown(page).locator(".accountoverview").waitFor();
  // Stays in the running app, so that the account is the page before the wizard; the last check
  // expects to return there.
  await page.evaluate(() => window.vokCore?.History?.push("/timendo/new/501/12"));
  await chooseTime(page);
  await fillContact(page);
  // Spoiled only now, with the form filled in, so that the booking itself is what meets the dead
  // login.
  await page.evaluate(() =>
    localStorage.setItem("OauthToken", JSON.stringify({ access_token: "old", refresh_token: "used" })),
  );
  await page.keyboard.press("Enter");

  const dialog = page.getByRole("dialog");
  await dialog.getByText("abgemeldet").waitFor();
  // The booking has gone through in spite of the lost login, and exactly once.
  await expect.poll(async () => (await mails()).length).toBe(1);
  await page.keyboard.press("Escape");
  // The two messages come one after the other; the first has to be closed before the second can be
  // read.
  await dialog.getByText("Ihr Termin steht fest").waitFor();
  await page.keyboard.press("Escape");
  await dialog.waitFor({ state: "detached" });
  expect(page.url()).toBe(app("/account"));
});

it("talks to a page that shows it in a frame", async () => {
  const page = await open(at("localhost", "/sandbox/appointments"), {
    viewport: { width: 900, height: 1000 },
    isMobile: false,
  });
  const wizard = page.frameLocator("iframe");
  const said = () => page.locator("#said").innerText();
  // Takes the first match in the text, so a newer word has to stand above the older ones.
  const lastFormWord = async () => (await said()).match(/timendoForm\w+/)?.[0];
  /** The frame, as high as the wizard asks, ends where that ends. */
  const expectFit = () =>
    expect
      .poll(() =>
        shown(wizard)
          .locator(".sc__timendo")
          .evaluate((element) => {
            // A scrolled page would shift the lower edge of the wizard and spoil the measurement.
            element.closest(".content-children")?.scrollTo(0, 0);
            // Runs inside the frame, where innerHeight is the height of the frame. Less than half
            // a pixel of difference counts as a fit.
            return innerHeight - element.getBoundingClientRect().bottom;
          }),
      )
      .toBeCloseTo(0, 0);
  await page.getByRole("button", { name: "Book advice" }).click();
  await wizard.getByRole("button", { name: /Wohnen/ }).waitFor();
  await expectFit();
  await wizard.getByRole("button", { name: /Wohnen/ }).click();
  await shown(wizard)
    .getByRole("button", { name: /Hamburg/ })
    .click();
  await (await toNextMonth(wizard)).first().click();
  await shown(wizard).getByRole("button", { name: "Nachmittag" }).click();
  await expectFit();
  await chooseSlot(wizard);
  await wizard.getByRole("heading", { name: "Ihre Daten" }).waitFor();
  expect(await said()).toMatch(/timendoHeight=[1-9]\d+\ntimendoFrameResize/);
  await expectFit();
  await wizard.getByRole("button", { name: "Termin vereinbaren" }).click();
  await shown(wizard).locator("[aria-invalid]").first().waitFor();
  // The messages at the fields have made the form higher, and the frame has to grow with it.
  await expectFit();
  // Sending an empty form does not count as touching it; typing into a field does.
  expect(await lastFormWord()).toBe("timendoFormPristine");
  await fillContact(wizard);
  await expect.poll(lastFormWord).toBe("timendoFormTouched");

  await wizard.getByRole("button", { name: "Termin vereinbaren" }).click();
  await shown(wizard).getByRole("button", { name: "Termin absagen" }).click();
  await shown(wizard).locator("[data-tracking-scope=cancelAppointment]").click();
  await wizard.getByRole("button", { name: "Weiter einkaufen" }).click();
  await page.locator("iframe").waitFor({ state: "detached" });
  // The booking has settled the form, so it counts as untouched again, although it had been filled
  // in.
  expect(await lastFormWord()).toBe("timendoFormPristine");
});
