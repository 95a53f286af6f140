/*
 * Opens pages that the server has drawn and tries what happens until, and after, the browser's
 * script takes them over. Some tests read the tags' queues in the window; others hold one script
 * file back by its route, use the drawn page meanwhile, let the file go and look at what became of
 * the taps. For these the route must stand before the page is opened, and the taps must come
 * before the release. The last test loads such a page in a frame and listens for its message.
 */
import { samples } from "@sandbox/data/samples";
import type { Route } from "playwright-core";
import { expect, it } from "vitest";
import { countOn } from "./basketSteps";
import { type ShopPage, startJourney } from "./browser";
import { logIn } from "./logIn";

/* What the browser makes of a page that the server has drawn. */

const { at, open } = startJourney();
const SERVER = "ssr.de.dornvale.localhost";

/** What the tags were told since the page was opened, in any order, once its view is reported and no more comes. */
async function toldTags(page: ShopPage) {
  // Outlives the single poll, so that each reading can be compared with the one before; the last
  // reading is the result.
  let told: string[] = [];
  async function isAtRest() {
    const before = told.length;
    // A queue that does not exist counts as empty. Entries become strings in the page, which can
    // be sorted and compared later.
    told = await page.evaluate(() =>
      ["edWrapper", "_trackgate"]
        .flatMap((queue) => Reflect.get(window, queue) ?? [])
        .map((entry) => JSON.stringify(entry)),
    );
    // With readings of 0, 3, 5 and 5 entries, the fourth is at rest, provided that a pageview is
    // among them. An empty queue never is.
    return told.length === before && told.some((entry) => entry.includes("pageview"));
  }
  await expect.poll(isAtRest, { interval: 1000 }).toBe(true);
  return told.sort();
}

it.each([`/h/${samples.bargain}`, "/themes/wohnzimmer", "/x-C99", "/kategorien/C99"])(
  "tells the tags of %s what the web tells them",
  async (path) => {
    const [web, served] = await Promise.all(
      ["de.dornvale.localhost", SERVER].map(async (host) => toldTags(await open(at(host, path)))),
    );
    expect(served).toEqual(web);
  },
);

it("reports the account's menu, not the login that the server has drawn before it", async () => {
  const page = await open(at(SERVER, "/account"));
  await logIn(page);
  await page.getByRole("heading", { name: "Mein Konto" }).waitFor();
  await page.reload();
  await page.getByRole("heading", { name: "Mein Konto" }).waitFor();
  // The reload has emptied the window's queues, so the login before it does not count here.
  expect((await toldTags(page)).filter((entry) => entry.includes("pageview"))).toHaveLength(1);
});

it("remembers a product that was opened by a link", async () => {
  const page = await open(at(SERVER, `/p/${samples.parcel}`));
  await page.getByText("Zuletzt angesehen").waitFor();
});

/** Opens a page whose script, or another of its files, stays on its way until the test lets it come. */
async function openWithoutScript(path: string, file = "shop", formerCustomer?: string) {
  // Storage belongs to a host, so a page of the same host must be open before the name can be laid
  // down for the next one.
  const page = await open(at(SERVER, "/version.json"));
  if (formerCustomer) {
    await page.evaluate((name) => localStorage.setItem("OauthTokenOwner", name), formerCustomer);
  }
  // Installed before the page loads, so that the page's timers follow the clock that a test can
  // wind forward.
  await page.clock.install();
  const script = new Promise<Route>((hold) => void page.route(`**/assets/${file}-*.js`, hold));
  // The load event may wait for the script that is held, so this goes on as soon as the answer
  // begins.
  await page.goto(at(SERVER, path), { waitUntil: "commit" });
  async function scriptComes() {
    await (await script).continue();
    await page.waitForFunction(() => globalThis.vokCore.Env.initialSSRClientRender === false);
  }
  return { page, scriptComes };
}

it("does once what was tapped last before the script had come", async () => {
  const { page, scriptComes } = await openWithoutScript(`/p/${samples.parcel}`);
  const menu = page.getByRole("button", { name: "Menü" });
  await menu.tap();
  await page.getByRole("combobox", { name: "Menge" }).selectOption("3");
  // Two taps with a quantity of 3 must leave 3 in the cart, not 6, and the earlier tap on the menu
  // must not open it.
  for (const _tap of [1, 2]) await page.getByRole("button", { name: "In den Warenkorb" }).tap();
  await scriptComes();
  await page.getByRole("dialog").getByRole("button", { name: "Zum Warenkorb" }).waitFor();
  expect([await countOn(page, "cart")(), await menu.getAttribute("aria-expanded")]).toEqual(["3", "false"]);
});

it("leaves the page readable while the file of its screen is late", async () => {
  const { page, scriptComes } = await openWithoutScript(`/p/${samples.parcel}`, "ProductDetails");
  await page.waitForFunction(() => globalThis.vokCore?.isReady);
  // Listens before the clock is moved, or the message could pass unheard.
  const hasGivenUp = page.waitForEvent("console", (message) => message.text().includes("timeout exceeded"));
  await page.clock.fastForward(16_000);
  await hasGivenUp;
  await page.getByRole("button", { name: "In den Warenkorb" }).tap();
  await scriptComes();
  await page.getByRole("dialog").getByRole("button", { name: "Zum Warenkorb" }).waitFor();
});

it("does what was chosen and tapped while the shop has forgotten a former customer", async () => {
  const { page, scriptComes } = await openWithoutScript(
    `/p/${samples.parcel}`,
    "ProductDetails",
    "mia@example.org",
  );
  await page.getByRole("combobox", { name: "Menge" }).selectOption("3");
  await page.getByRole("button", { name: "In den Warenkorb" }).tap();
  // The name vanishes while the screen's file is still held, so the quantity and the tap have to
  // outlast the forgetting.
  await expect.poll(() => page.evaluate(() => localStorage.getItem("OauthTokenOwner"))).toBeNull();
  await scriptComes();
  await page.getByRole("dialog").getByRole("button", { name: "Zum Warenkorb" }).waitFor();
  expect(await countOn(page, "cart")()).toBe("3");
});

it("unfolds a panel that was tapped before the script had come", async () => {
  const { page, scriptComes } = await openWithoutScript(`/p/${samples.parcel}`);
  const panel = page.getByRole("button", { name: "Details", exact: true });
  await panel.tap();
  await scriptComes();
  await expect.poll(() => panel.getAttribute("aria-expanded")).toBe("true");
});

it("repeats no tap for a customer who has followed a link", async () => {
  const { page, scriptComes } = await openWithoutScript("/sofas-C1C1");
  // A slow network leaves the page on show until the next one comes.
  await page.evaluate(() => addEventListener("click", (event) => event.preventDefault()));
  await page.getByRole("button", { name: "Filtern" }).tap();
  // The link is tapped last, so neither it nor the filter before it may be repeated; the address
  // must stay as it was.
  await page.locator("a.product").first().tap();
  await scriptComes();
  expect(page.url()).toBe(at(SERVER, "/sofas-C1C1"));
});

it("comes alive in another site's frame that is out of view, and tells how high it is", async () => {
  const page = await open(at("localhost", "/version.json"));
  const told = await page.evaluate(
    (src) =>
      new Promise((resolve) => {
        // Listens before the frame exists. The first message settles the promise, and later ones
        // change nothing.
        addEventListener("message", ({ data }) => resolve(data));
        const frame = Object.assign(document.createElement("iframe"), { src });
        frame.style.marginTop = "4000px";
        document.body.append(frame);
      }),
    at(SERVER, "/orderHeaderlessStatus"),
  );
  expect(told).toMatch(/^orderStatusHeight=\d+$/);
});
