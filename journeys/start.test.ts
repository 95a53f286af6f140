/*
 * Browser journeys through the start of the shop: what is loaded in which order, and what a
 * visitor sees when the back end, a script, a stylesheet or the storage fails. Failures come from
 * two sides: failWith makes the back end fail, page.route holds, aborts or replaces answers on
 * their way to one page. Routes must stand before the page asks, so many tests open a bare address
 * of the same host first and go to the shop afterwards.
 */
import type { Route } from "playwright-core";
import { expect, it, vi } from "vitest";
import { startJourney } from "./browser";

const { at, open, failWith } = startJourney();

/** The shop around a screen; the page on which a shop tells that it is down has it too. */
const frame = ".app-container:not(:has(.error500, .shop-unreachable))";

it.each([
  ["the German shop", "localhost", "/", "dornvale", "Möbel und Einrichtung bei Dornvale"],
  [
    "an Austrian shop of another brand",
    "at.pellaro.localhost",
    "/",
    "pellaro",
    "Möbel und Einrichtung bei Pellaro",
  ],
  ["the phone app", "m.localhost", "/app/", "dornvale", "Möbel und Einrichtung bei Dornvale"],
  [
    "the phone app of another country",
    "m.cz.sandrik.localhost",
    "/app/",
    "sandrik",
    "Furniture for every room at Sandrik",
  ],
  [
    "a page from the server",
    "ssr.de.dornvale.localhost",
    "/",
    "dornvale",
    "Möbel und Einrichtung bei Dornvale",
  ],
])("opens %s", async (_name, host, path, brand, title) => {
  const page = await open(at(host, path));
  await page.locator(frame).waitFor();

  expect(await page.locator("html").getAttribute("data-brand")).toBe(brand);
  // The title may be set after the frame is drawn, so the check is repeated until it holds.
  await vi.waitFor(async () => expect(await page.title()).toBe(title));
  expect(await page.locator("#fallback_loading_indicator").isVisible()).toBe(false);
  expect(page.complaints).toEqual([]);
  await page.picture(`start ${host}`);
});

it("asks early for what the start page needs, and only once", async () => {
  const page = await open(at("localhost"));
  await page.locator(".cmsextendedheadercomponent").waitFor();
  await page.waitForLoadState("networkidle");
  // The browser keeps an entry for each file it loads, preloads too, so an early request that the
  // script repeats shows as a second entry.
  const asked = await page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
  const firstAnswers = [
    "/initialData",
    "/features-config",
    "/cms/page/smartphone-corp-frontpage",
    "/oauth/token",
  ];
  // currentSrc names the file that the browser chose for this screen, not one of the others on
  // offer.
  const firstPicture = await page
    .locator("img")
    .nth(1)
    .evaluate((img: HTMLImageElement) => img.currentSrc);
  for (const address of [...firstAnswers, firstPicture]) {
    expect(
      asked.filter((url) => url.includes(address)),
      address,
    ).toHaveLength(1);
  }
});

it("asks the back end while the styles are on their way, and opens only when they are there", async () => {
  const page = await open(at("localhost", "/version.json"));
  // The route handler is the promise's own resolver: the first request for the sheet fulfils it
  // and stays unanswered until continue().
  const styles = new Promise<Route>((hold) => void page.route("**/assets/index-*.css", hold));
  // Listens before the page is opened, or the answer could pass unnoticed. "commit" is needed
  // below because the load event waits for the held sheet.
  const features = page.waitForResponse("**/features-config");
  await page.goto(at("localhost"), { waitUntil: "commit" });
  await (await features).finished();
  expect(await page.evaluate(() => "reduxStore" in globalThis)).toBe(false);

  await (await styles).continue();
  await page.locator(frame).waitFor();
});

it("has settings and first sheet ahead of the start script, which may run before the rest of the page is there", async () => {
  const page = await (await fetch(at("localhost"))).text();
  // The s flag lets the dots run over line breaks, so this checks the order of the three. An async
  // module runs as soon as it has come, and can rely only on what stands above it.
  expect(page).toMatch(/id="host-settings".*<link rel="stylesheet".*<script type="module" async/s);
});

it("opens addresses, and tells when there is nothing at one", async () => {
  // Both settings know the country's word for the categories, and correct the address.
  const web = await open(at("localhost", "/kategorien?from=mail"));
  await web.waitForURL("**/kategorien/?from=mail");
  const app = await open(at("m.localhost", "/app/#/kategorien?from=mail"));
  await app.waitForURL("**/app/#/kategorien/?from=mail");

  const rendered = await open(at("ssr.at.dornvale.localhost", "/no/such/page"));
  await rendered.getByText("Diese Seite gibt es nicht").waitFor();
  expect((await fetch(at("localhost", "/resources/images/none.png"))).status).toBe(404);
});

it.each([
  ["the browser", "localhost", "/"],
  ["the phone app", "m.localhost", "/app/"],
  ["a page from the server", "ssr.de.dornvale.localhost", "/"],
])("tells in %s that the back end is down, and goes on once it is back", async (_name, host, path) => {
  await failWith(503);
  const page = await open(at(host, path));
  await page.waitForURL("**/error/500");
  // The page's clock is replaced before the reload, so that the new page sets its timers by it.
  await page.clock.install();
  await page.reload();
  await page.getByRole("heading").first().waitFor();
  // The header loses its buttons when the page begins to ask for the back end.
  await page.locator("#button-header-menu").waitFor({ state: "detached" });
  await expect.poll(() => page.title()).toBe("Wir sind in Kürze wieder da!");
  await page.picture(`down ${host}`);

  await failWith(0);
  // Eleven seconds pass at once. The failure has to end first, or the next try would meet the 503
  // again.
  await page.clock.fastForward(11_000);
  await page.locator(frame).waitFor();
});

// The first answer has the status 200, so only its content tells that something is wrong.
it.each([
  ["no JSON", (route: Route) => route.fulfill({ contentType: "text/html", body: "<h1>Welcome</h1>" })],
  ["nothing at all", (route: Route) => route.abort()],
])("tells that the back end is down when it answers %s", async (_answer, answer) => {
  const page = await open(at("localhost", "/version.json"));
  await page.route(/\/(rest|api)\//, answer);
  await page.goto(at("localhost"));
  await page.waitForURL("**/error/500");
  await page.getByText("Kürze wieder da").waitFor();
});

// The last column tells whether the page's own heading can be read while the script is missing.
it.each([
  ["the browser", "localhost", "/cart", false],
  ["a page from the server that waits for its script", "ssr.de.dornvale.localhost", "/cart", false],
  ["a page from the server that can be read", "ssr.de.dornvale.localhost", "/c/agb", true],
])(
  "tells in %s that the shop's script is missing, and tries again",
  async (_name, host, path, isReadable) => {
    const page = await open(at(host, "/version.json"));
    const script = "**/assets/shop-*.js";
    await page.route(script, (route) => route.fulfill({ status: 404 }));
    await page.goto(at(host, path));
    await page.getByText("Wir sind in Kürze wieder da!").waitFor();
    expect(await page.locator("main h1").isVisible()).toBe(isReadable);
    await page.picture(`no script ${host}${path.replaceAll("/", " ")}`);

    // Without a connection the page stays.
    const retry = page.getByRole("button", { name: "Neu laden" });
    await page.context().setOffline(true);
    await retry.tap();
    // The try without a connection must end with a button that can be used again.
    await expect.poll(() => retry.isEnabled()).toBe(true);

    // The script has to be back before the connection, because nobody taps again: the page goes on
    // by itself.
    await page.unroute(script);
    await page.context().setOffline(false);
    await page.locator("#button-header-menu").waitFor();
    await page.waitForFunction(() => globalThis.vokCore?.isReady);
  },
);

it.each([
  ["localhost", "js"],
  ["localhost", "css"],
  ["ssr.de.dornvale.localhost", "js"],
])("comes alive on %s although its first .%s file was lost on the way", async (host, type) => {
  const page = await open(at(host, "/version.json"));
  await page.route(`**/assets/index-*.${type}`, (route) => route.abort(), { times: 1 });
  await page.goto(at(host, "/cart"));
  // Browsers give body a margin of 8px; 0px shows that the shop's sheet is in force.
  const isStyled = () => globalThis.vokCore?.isReady && getComputedStyle(document.body).margin === "0px";
  await page.waitForFunction(isStyled);
});

it("rests for a minute when its first script is lost twice, and then comes alive", async () => {
  const page = await open(at("localhost", "/version.json"));
  let tries = 0;
  // tries++ compares the old value: the first two requests see 0 and 1 and are lost, the third
  // sees 2 and goes through.
  await page.route("**/assets/index-*.js", (route) => (tries++ < 2 ? route.abort() : route.continue()));
  await page.goto(at("localhost", "/cart"));
  await expect.poll(() => tries).toBe(2);
  await page.waitForResponse("**/version.json");
  expect(tries).toBe(2);
  // 61 000 ms is just past the minute, so the page goes on without the test waiting for it.
  await page.evaluate(() => {
    performance.now = () => 61_000;
  });
  await page.waitForFunction(() => globalThis.vokCore?.isReady);
});

it("keeps what was typed while its first styles were lost", async () => {
  const page = await open(at("localhost", "/version.json"));
  for (const file of ["assets/index-*.css", "version.json"]) {
    await page.route(`**/${file}`, (route) => route.abort(), { times: 1 });
  }
  await page.goto(at("localhost", "/account"));
  const email = page.locator("input[type=email]").first();
  await email.fill("mia@example.org");
  await page.waitForFunction(() => getComputedStyle(document.body).margin === "0px");
  expect(await email.inputValue()).toBe("mia@example.org");
});

it("opens without storage", async () => {
  const page = await open(at("localhost", "/version.json"));
  // Runs in each new document ahead of its scripts. The getter throws as soon as the name is
  // touched, so a mere look at window.localStorage fails, before any method is called.
  await page.addInitScript(() => {
    for (const name of ["localStorage", "sessionStorage"]) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException("Storage is blocked", "SecurityError");
        },
      });
    }
  });
  await page.goto(at("localhost"));
  await page.locator(frame).waitFor();
});
