/*
 * Visits content pages in the browser, the phone app and as drawn by the server, and checks that
 * they are taken over without new requests, stay still, survive failing or sparse answers and
 * follow their links. Each test opens a page of its own. Where answers or globals are replaced,
 * this happens after `open` and before the next load or click, because it affects only what comes
 * later. `page.complaints` collects over the whole visit, so it is read last.
 */
import { expect, it, vi } from "vitest";
import { type ShopPage, startJourney } from "./browser";

const { at, open } = startJourney();

it("takes over what the server has drawn", async () => {
  for (const path of ["/", "/c/alle-komponenten"]) {
    const page = await open(at("ssr.de.dornvale.localhost", path));
    await page.locator(".cmsfaqcomponent").first().waitFor();
    // Requests that start late count as well, so the list is read only when the network is quiet.
    await page.waitForLoadState("networkidle");
    const asked = await page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
    // The lookahead lets one content page pass: "/cms/page/mobile_footpage" may be fetched, any
    // other "/cms/page/…" or "/campaign?…" shows that the browser asked again.
    expect(asked.filter((url) => /\/cms\/page\/(?!mobile_footpage)|\/campaign\?/.test(url))).toEqual([]);
    expect(page.complaints).toEqual([]);
  }
});

it("takes over the server's page also when the store has changed before the first drawing", async () => {
  const page = await open(at("ssr.de.dornvale.localhost", "/c/agb"));
  // An init script runs before the page's own scripts, but only from the next navigation on, hence
  // the `goto` below.
  await page.addInitScript(() => {
    const recommend = () =>
      globalThis.dorn?.products?.smartRecsCallback([
        { position: "home1", recs: [{ id: 1, refCode: "21040101" }] },
      ]);
    // Catches the moment in which the page assigns its store. The property must be configurable,
    // or the setter could not replace it.
    Object.defineProperty(globalThis, "reduxStore", {
      configurable: true,
      set(value) {
        // Puts the plain value in place of the trap, so that later reads find the store.
        Object.defineProperty(globalThis, "reduxStore", { value });
        // A microtask runs as soon as the current script has finished and before any timer, so the
        // recommendations arrive when the store exists but as early as possible.
        queueMicrotask(recommend);
      },
    });
  });
  await page.goto(at("ssr.de.dornvale.localhost"));
  await page.getByText("Das könnte Ihnen gefallen").waitFor();
  expect(page.complaints).toEqual([]);
});

it.each(["/", "/c/alle-komponenten", "/content", "/helpcenter/code/hilfe-lieferung"])(
  "keeps %s still while its parts arrive",
  async (path) => {
    const page = await open(at("at.pellaro.localhost", path));
    await page.locator(".cms__row").first().waitFor();
    await page.waitForLoadState("networkidle");
    expect(await movesOf(page)).toBeLessThan(0.02);
  },
);

it("brings customers back to the offers that they came from", async () => {
  const page = await open(at("localhost"));
  const offers = page.locator(".cmsproductcellcontainer", { hasText: "Angebote der Woche" });
  await offers.getByText("Dreisitzer Talvo").first().waitFor();
  await page.getByText("30 Tage Rückgabe").click();
  await page.getByText("30 Tage zum Probewohnen").waitFor();
  await page.goBack();
  await offers.getByText("Dreisitzer Talvo").first().waitFor();
  expect(page.complaints).toEqual([]);
});

it("says that the shop can't be reached while the phone is offline, and shows the page afterwards", async () => {
  const page = await open(at("localhost"));
  const link = page.getByText("30 Tage Rückgabe");
  await link.waitFor();
  // Only requests for content pages fail, and they fail as they would without a connection. The
  // page that is already shown stays usable.
  await page.route("**/cms/page/*", (request) => request.abort("internetdisconnected"));
  await link.click();
  await page.getByRole("button", { name: "Neu laden" }).waitFor();
  // The former page has to be gone before the picture is taken, or both would be on it.
  await link.waitFor({ state: "detached" });
  await page.picture("content unreachable");

  // The same link is followed again, so the earlier failure must not be remembered as the page's
  // content.
  await page.unrouteAll();
  await page.goBack();
  await link.click();
  await page.getByText("30 Tage zum Probewohnen").waitFor();
});

it("draws the shop from answers that say null for what they lack", async () => {
  const page = await open(at("localhost"));
  const optional = ["formData", "fontColor", "url", "linkComponents", "cssClass"];
  // The first `open` got the real answers. From here on each matching answer is fetched, changed
  // and handed on, and the `goto` below loads the shop from those.
  await page.route(/\/initialData|\/cms\/page\//, async (request) => {
    const answer = await (await request.fetch()).text();
    // The reviver visits the fields at every depth: {"url": "/c/agb", "name": "x"} becomes {"url":
    // null, "name": "x"}. Fields that the answer lacks are not added.
    const json = JSON.parse(answer, (name, value) => (optional.includes(name) ? null : value));
    await request.fulfill({ json });
  });
  await page.goto(at("localhost", "/c/alle-komponenten"));
  await page.locator(".cmsfaqcomponent").first().waitFor();
  expect(page.complaints).toEqual([]);
});

it("keeps the quick ways at the bottom of the phone app's start page", async () => {
  const page = await open(at("m.localhost", "/app/"));
  const stores = page.locator(".stickyfooter [href*=subsidiaries] .areaDiv");
  await stores.waitFor();
  await page.picture("content start page");
  await stores.click();
  await page.waitForURL("**/#/subsidiaries");
  // Until the start page has slid away, the next screen keeps it too.
  await vi.waitFor(async () => expect(await page.locator(".stickyfooter").count()).toBe(0));
});

it.each([
  ["the browser", "at.pellaro.localhost", "/c/alle-komponenten"],
  ["the phone app", "m.at.pellaro.localhost", "/app/#/c/alle-komponenten"],
  ["a page from the server", "ssr.at.pellaro.localhost", "/c/alle-komponenten"],
])("follows the links in texts as their editors meant them in %s", async (_name, host, path) => {
  const address = at(host, path);
  const page = await open(address);
  const screen = page.locator(".content-children");
  // The content scrolls inside this element and not in the window, so its own position is read.
  const scrolled = () => screen.evaluate(({ scrollTop }) => scrollTop);
  await page.locator(".cmsfaqcomponent").first().waitFor();
  // The links in boxes of a page from the server are drawn anew when it has come alive.
  await page.waitForFunction(() => vokCore?.isReady && !document.querySelector("object[role=none]"));

  // The boxes around these links lead somewhere else.
  for (const box of [".cmstextimagecomponent", ".cmsinspirationboxcomponent"]) {
    const number = page.locator(box).getByRole("link", { name: "01 555 01 00", exact: true });
    // Not awaited yet: the promise settles only with the click, which the tap below brings about.
    // Awaiting it here would wait forever.
    const isLeftToPhone = number.evaluate(
      (link) =>
        new Promise((resolve) => {
          // The listener sits on the window, where a click arrives after the link and the boxes
          // around it have had their turn. `defaultPrevented` then tells whether one of them has
          // taken the click from the phone.
          addEventListener("click", (event) => resolve(event.target === link && !event.defaultPrevented), {
            once: true,
          });
        }),
    );
    await number.tap();
    expect(await isLeftToPhone).toBe(true);
  }

  await page.getByText("#ende", { exact: true }).tap();
  await expect.poll(scrolled).toBeGreaterThan(500);
  // The way back up is tried by keyboard, so that taps aren't the only way that works.
  await page.getByText("#top").focus();
  await page.keyboard.press("Enter");
  await expect.poll(scrolled).toBe(0);
  // Jumps within the page must leave the address alone, in the app too, where the part after #
  // holds the path.
  expect(page.url()).toBe(address);
  // Starts from the top again, so the position can only come from this link, which names the page
  // as well as the place.
  await page.getByText("/c/alle-komponenten#ende").tap();
  await expect.poll(scrolled).toBeGreaterThan(500);

  // Listens on the context and not on the page, so the request counts also when another tab makes
  // it.
  const file = page
    .context()
    .waitForEvent("request", (request) => request.url().includes("/medias/Widerruf"));
  await page.getByText("/medias/Widerrufsformular.pdf").tap();
  await file;
  await page.getByText("/#/c/agb").tap();
  // The end of the address is the same for all three: "/c/agb" in the browser and "/app/#/c/agb"
  // in the app both match.
  await page.waitForURL(/\/c\/agb$/);
  expect(page.complaints).toEqual([]);
});

/** How much of the page has moved by itself, as browsers measure it. */
function movesOf(page: ShopPage): Promise<number> {
  return page.evaluate(() => {
    // The callback can stay empty because `takeRecords` hands over the waiting entries at once.
    // `buffered` includes moves from before the observer existed.
    const observer = new PerformanceObserver(() => {});
    observer.observe({ type: "layout-shift", buffered: true });
    const moves = observer.takeRecords().map((move) => ("value" in move ? Number(move.value) : 0));
    // Moves of 0.01 and 0.005 make 0.015, which is still below the limit of 0.02. Without any
    // moves the sum is 0.
    return moves.reduce((sum, move) => sum + move, 0);
  });
}

it("stays in the phone app when a link in a bargain's text is tapped", async () => {
  const page = await open(at("m.localhost", "/app/#/h/x-90010137"));
  await page.getByText("30 Tage Rückgaberecht").click();
  // The pattern demands "/app/#", so the same page outside the app would not do.
  await page.waitForURL("**/app/#/c/retoure");
  await page.getByText("30 Tage zum Probewohnen").waitFor();
  expect(page.complaints).toEqual([]);
});
