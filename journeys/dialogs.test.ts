/*
 * Checks dialogs in the browser: a hint dispatched straight to the page's store, a welcome for
 * guests from abroad, and a push message in the phone app. The tests wait for a dialog by its role
 * or text before they act on it. Focus, scrolling and requests are then compared with what held
 * before it opened or after it closed, so the order of the steps matters.
 */
import { expect, it } from "vitest";
import { type ShopPage, startJourney } from "./browser";

const { at, open } = startJourney();

/**
 * Without a reduxStore on the page nothing is dispatched, and the test stops only later, when it
 * waits for the text.
 */
const openHint = (page: ShopPage) =>
  page.evaluate(() => {
    const data = { title: "", content: "Read this", closable: true, maskClosable: true };
    const unset = { notificationType: null, callback: null, dataTracking: null, classNames: null };
    globalThis.reduxStore?.dispatch({ type: "OPEN_MODAL", data: { ...data, ...unset } });
  });

it("holds the focus, keeps the page still and gives both back", async () => {
  const page = await open(at("localhost"));
  const link = page.getByRole("link").first();
  await page.locator(".footer").waitFor();
  await link.focus();
  await openHint(page);
  await page.getByRole("dialog").getByText("Read this").waitFor();
  await page.mouse.move(5, 600);
  // This turn comes while the dialog is open. Had it moved the page, the sum below could reach 700
  // instead of 200.
  await page.mouse.wheel(0, 500);
  await page.keyboard.press("Tab");
  expect(await page.evaluate(() => Boolean(document.activeElement?.closest("dialog")))).toBe(true);

  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "detached" });
  expect(await link.evaluate((element) => element === document.activeElement)).toBe(true);
  // Only the turn of the wheel that comes after the dialog has moved the page.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 200);
  // Adds up the scrollTop of all elements, so it doesn't matter which box of the page scrolls.
  const scrolled = () => [...document.querySelectorAll("*")].reduce((sum, box) => sum + box.scrollTop, 0);
  await expect.poll(() => page.evaluate(scrolled)).toBe(200);
  expect(page.complaints).toEqual([]);
});

it.each(["localhost", "at.pellaro.localhost", "at.sandrik.localhost"])(
  "welcomes a guest from abroad once at %s",
  async (host) => {
    const page = await open(at(host));
    // The cookie goes out only with requests made after it is set, hence the reload.
    await page.context().addCookies([{ name: "geoTestIp", value: "192.0.2.1", url: at(host) }]);
    await page.reload();
    await page.getByRole("dialog", { name: "Willkommen!" }).waitFor();
    await page.picture(`dialog-${host}`);
    await page.getByRole("button", { name: "Hier bleiben" }).click();

    const requests: string[] = [];
    // Listening starts after the welcome has been answered, so only the second load counts.
    page.on("request", (request) => requests.push(request.url()));
    await page.reload({ waitUntil: "networkidle" });
    expect(requests.filter((url) => url.includes("infobox"))).toEqual([]);
  },
);

it("shows a push message, and nothing that runs in it", async () => {
  const page = await open(at("m.localhost", "/app/"));
  await page.locator(".app-container").waitFor();
  await page.waitForFunction(() => window.phoneControls?.log.some((entry) => /push/i.test(entry)));
  await page.evaluate(() =>
    window.phoneControls?.receivePush({
      title: "<b>Sale</b>",
      message: '<img src="x" onerror="document.title = \'stolen\'">Up to 20 %',
      additionalData: { notificationId: "n1" },
    }),
  );
  await page.getByRole("dialog", { name: "Sale" }).getByRole("button", { name: "Ansehen" }).waitFor();
  await page.getByRole("dialog").getByRole("button", { name: "Schließen" }).click();
  // An image that fails to load runs its onerror, which would have set this title.
  expect(await page.title()).not.toBe("stolen");
});
