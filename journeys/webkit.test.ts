/*
 * Drives the shop in WebKit through a whole purchase, an appointment tile and a return to a long
 * listing. One sandbox serves all tests, and its port goes into every address; each test gets a
 * page of its own, which is closed afterwards. Presses wait for their element by themselves, while
 * texts and scroll positions are read at once and therefore polled.
 */
import { samples } from "@sandbox/data/samples";
import { afterEach, beforeAll, beforeEach, describe, expect, it } from "vitest";
import { findWebKit } from "../scripts/browser.mjs";
import { openSandbox } from "./sandbox";
import { openWebKit, type WebKitPage } from "./webkit";

/* On an iPhone the web is Safari and the app a WebKit view. What only goes wrong there is tried here. */

// In CI they fail rather than stay out.
describe.runIf(findWebKit() || process.env.CI)("in WebKit", { timeout: 180_000 }, () => {
  let page: WebKitPage;
  let port: string;
  const at = (host: string, path: string) => `http://${host}:${port}${path}`;

  beforeAll(async () => {
    port = await openSandbox();
  });
  beforeEach(async () => {
    page = await openWebKit();
  });
  afterEach(() => page.close());

  it.each([
    ["the web", "localhost", "/"],
    ["a page from the server", "ssr.de.dornvale.localhost", "/"],
    ["the app", "m.localhost", "/app/?phone=ios#/"],
  ])("sells a cushion in %s", async (_setting, host, root) => {
    // The root ends before the product's path, so that in the app the path lands behind the hash:
    // /app/?phone=ios#/p/ and the code.
    await page.open(at(host, `${root}p/${samples.parcel}`));
    await page.press("In den Warenkorb");
    await page.press("Zum Warenkorb");
    await page.pressAt("button[data-tracking-scope=continueToCheckout]");
    await page.press("Anmelden");
    await page.type("[type=email]", "mia@example.org");
    await page.type("[type=password]", "mia-sandbox-1");
    await page.press("Anmelden");
    await page.pressAt(".checkout-address #nextStep");
    await page.press("Ratenzahlung");
    await page.pressAt(".checkout-payment #nextStep");
    // Each round takes the first box that is not yet ticked. Without that condition the second
    // round would press the first box again and clear it.
    for (let box = 0; box < 2; box++) await page.pressAt(".checkout-summary [type=checkbox]:not(:checked)");
    await page.press("Zahlungspflichtig bestellen");

    const isApp = host.startsWith("m.");
    // In the app the payment stands in a second window: the first switch goes there, the second
    // comes back for the order number.
    if (isApp) await page.switchWindow();
    await page.press("Bezahlen");
    if (isApp) await page.switchWindow();
    await expect.poll(() => page.text(".checkoutthankyou .ordernumber")).toMatch(/\d{6}/);
  });

  it("shows the appointment wizard, which comes later than the content page around it", async () => {
    await page.open(at("m.localhost", "/app/?phone=ios#/c/beratung"));
    await page.pressAt(".sc__timendo-tile");
    await expect.poll(() => page.text(".sc__timendo-content")).toContain("Filiale");
  });

  it("leads from a product back to the very place in the listing", async () => {
    await page.open(at("localhost", "/sofas-C1C1"));
    await expect.poll(() => page.text("#productlist")).toContain("Sofa");
    const scroll = () =>
      page.evaluate(() => {
        const list = document.querySelector("#productlist");
        // Goes down by 1000 at each poll and stops at 7000. The browser allows no more than the
        // list's present height, so a list that is still growing is simply tried again.
        if (list) list.scrollTop = Math.min(list.scrollTop + 1000, 7000);
        return list?.scrollTop;
      });
    await expect.poll(scroll, { interval: 50 }).toBe(7000);
    // Rows that come into view are drawn a little later.
    const pressTile = () =>
      page.evaluate(() => {
        const tiles = [...document.querySelectorAll<HTMLElement>("#productlist a.product")];
        // Tiles scrolled out above have a negative top; this takes the first that begins more than
        // 100 pixels below the window's upper edge.
        const tile = tiles.find((candidate) => candidate.getBoundingClientRect().top > 100);
        tile?.click();
        return Boolean(tile);
      });
    await expect.poll(pressTile).toBe(true);
    // The product must be on show before going back, or the step back could start from the listing
    // itself.
    await expect.poll(() => page.text("h1.product__title")).toBeTruthy();
    await page.evaluate(() => history.back());
    await expect
      .poll(() => page.evaluate(() => document.querySelector("#productlist")?.scrollTop))
      .toBe(7000);
  });
});
