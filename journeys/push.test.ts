/*
 * Follows push messages in the app, from their arrival or the inbox to the page they lead to, and
 * the switch for turning them off and on. Messages are handed in through window.phoneControls, and
 * a login stands between the message or the list and its content.
 */
import { expect, it } from "vitest";
import { startJourney } from "./browser";
import { logIn } from "./logIn";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith } = startJourney();

it.each(["/push/inbox", "/account"])("opens a message that arrives at %s after the login", async (path) => {
  const page = await open(at("m.localhost", `/app/#${path}`));
  await page.getByRole("heading", { name: /^(Push-Nachrichten|Anmelden)$/ }).waitFor();
  // A message sent before the app has registered could find nobody listening.
  await page.waitForFunction(() => window.phoneControls?.log.includes("Push registered"));
  await page.evaluate(() =>
    window.phoneControls?.receivePush({
      title: "Hallo",
      message: "Neu",
      additionalData: { notificationId: "service 1/2" },
    }),
  );
  await page.getByRole("button", { name: "Ansehen" }).click();
  await logIn(page);
  await page.waitForURL(/#\/c\/lieferung/);
  expect(page.complaints).toEqual([]);
});

it("lists the messages of a registered phone, and switches them off and on", async () => {
  const page = await open(at("m.localhost", "/app/#/account"));
  // Listens before the login, which sets off the registration; the list is opened only after that
  // has been answered.
  const registered = page.waitForResponse(/registration\/ANDROID/);
  await logIn(page);
  await registered;
  await page.getByRole("button", { name: "Menü" }).click();
  await page.getByRole("navigation").getByText("Nachrichten", { exact: true }).click();
  await page.getByText("Sofa-Woche").waitFor();
  expect(await seriousBarriers(page, ".pushinbox")).toEqual([]);
  await page.getByRole("button", { name: /Wir liefern/ }).press("Enter");
  await page.waitForURL(/#\/c\/lieferung/);

  await page.goto(at("m.localhost", "/app/#/account/notifications"));
  const removed = page.waitForResponse(/gush\/registration$/);
  await page.getByRole("button", { name: "Ausschalten" }).click();
  await removed;
  // The reload shows that the choice is kept beyond the page's memory.
  await page.reload();
  await page.getByText("sind ausgeschaltet").waitFor();

  // Switching on has to end in a dialog while the service fails, and the same button must work
  // once failWith(0) has lifted the failure.
  await failWith(400, "gush");
  await page.getByRole("button", { name: "Einschalten" }).click();
  await page.getByRole("dialog").waitFor();
  await page.keyboard.press("Escape");
  await failWith(0);
  await page.getByRole("button", { name: "Einschalten" }).click();
  await page.getByText("sind eingeschaltet").waitFor();
});
