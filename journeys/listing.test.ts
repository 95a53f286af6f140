/*
 * Follows customers through product listings: paging, filtering, sorting, searching and coming
 * back. What the pages show is compared with counts worked out from the sandbox's own products, so
 * the numbers follow the data. With listingOn a test gets locators for the shown screen and a
 * record of the listing requests; many checks rest on how many there were, to show that nothing is
 * asked twice. It has to be called before the step whose requests matter. Where the server renders
 * the page, the browser's own record of loaded resources is used instead.
 */
import { productsIn } from "@sandbox/data/products";
import { sampleCategories } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { type ShopPage, startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open } = startJourney();

const LONG = `/zwei-und-dreisitzer-${sampleCategories.long}`;
const sofas = productsIn(sampleCategories.long);

/** The parts of the page that is shown, and the listings that have been asked for from now on. */
function listingOn(page: ShopPage) {
  const requests: string[] = [];
  // Only requests made after this call are recorded, so on a page already open the first listing
  // may not be among them.
  page.on("request", (request) => request.url().includes("/product/search/") && requests.push(request.url()));
  const screens = page.locator(".transition-group__content");
  // Locators are evaluated at each use, so this follows the customer to whichever screen is last
  // at that time.
  const screen = screens.last();
  const isAtRest = () =>
    page.waitForFunction(() => !document.querySelector("[class*=-enter-active], [class*=-leave-active]"));
  return {
    requests,
    screen,
    isAtRest,
    list: screen.locator("#productlist"),
    tiles: screen.locator(".producttile"),
    count: screen.locator(".product-count"),
    /** Once the screen with this control has slid in. */
    async press(name: string | RegExp, role: "button" | "checkbox" | "radio" = "button") {
      // The control is awaited before the rest is: asked the other way round, the page could still
      // be at rest because the change hasn't begun.
      await screen.getByRole(role, { name }).waitFor();
      await isAtRest();
      await screen.getByRole(role, { name }).click();
    },
  };
}

it("leads from the menu through all pages of a category, to a product and back to the very place", async () => {
  const page = await open(at("m.at.dornvale.localhost", "/app/"));
  const { requests, screen, list, tiles, count, isAtRest } = listingOn(page);
  await page.getByRole("button", { name: "Menü" }).click();
  await page.getByRole("navigation").getByText("Alle Produkte").click();
  for (const name of ["Wohnzimmer", "Sofas", "Zwei- und Dreisitzer"]) {
    await screen.getByRole("link", { name }).click();
  }
  await expect.poll(() => count.textContent()).toBe(`(${sofas.length})`);
  await isAtRest();
  expect(await seriousBarriers(page, "main")).toEqual([]);

  const { codes, mostTiles } = await list.evaluate(async (list) => {
    // Rows are kept by their index, because the list takes rows out again while it scrolls. A row
    // seen several times counts once, with the tiles of its last look.
    const codes = new Map<string, (string | undefined)[]>();
    let mostTiles = 0;
    // The footer appears only at the end of the list, so the loop goes on while further pages are
    // being loaded.
    while (!list.querySelector(".footer")) {
      list.scrollTop += 400;
      // Two frames give the list time to draw the rows for its new position before they are read.
      await new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
      const tilesIn = (part: Element) => [...part.querySelectorAll<HTMLElement>(".producttile")];
      for (const row of list.querySelectorAll<HTMLElement>("[data-index]")) {
        codes.set(
          String(row.dataset.index),
          tilesIn(row).map(({ dataset }) => dataset.trackingCode),
        );
      }
      mostTiles = Math.max(mostTiles, tilesIn(list).length);
    }
    return { codes: [...codes.values()].flat(), mostTiles };
  });
  // The collected codes are sorted, the expected ones are not, so productsIn has to return its
  // products in the order of their codes.
  expect(codes.sort()).toEqual(sofas.map(({ code }) => code));
  // However far the list is scrolled, few tiles may exist at a time.
  expect(mostTiles).toBeLessThan(24);
  // The first page brings 39 products and the later ones 40 each: 39 + 40 = 79, and 79 + 40 = 119.
  expect(requests.map((url) => url.match(/offset=(\d+)/)?.[1])).toEqual(["0", "39", "79", "119"]);

  const code = await tiles.nth(6).getAttribute("data-tracking-code");
  const tile = list.locator(`[data-tracking-code="${code}"]`);
  // Measures from the top of the list to the top of the tile, so it doesn't matter where the list
  // itself lies in the window. Centring is for the first measurement only; after the way back it
  // would put the tile in place and hide a lost position.
  const place = (shouldCentre = false) =>
    tile.evaluate((tile, shouldCentre) => {
      if (shouldCentre) tile.scrollIntoView({ block: "center" });
      const top = (element?: Element | null) => Number(element?.getBoundingClientRect().top);
      return top(tile) - top(tile.closest("#productlist"));
    }, shouldCentre);
  // Taken before the list has drawn the rows that come near: they must not move the tile either.
  const before = await place(true);
  // By its position: a locator's click may scroll the list to make sure of its aim.
  const box = await tile.boundingBox();
  await page.mouse.click(Number(box?.x) + 50, Number(box?.y) + 100);
  await list.waitFor({ state: "detached" });
  await isAtRest();
  await page.goBack();
  // A precision of 1 allows a difference of less than 0.05 pixels.
  await expect.poll(() => place()).toBeCloseTo(before, 1);
  // The four pages are still there after the way back; none is asked for again.
  expect(requests).toHaveLength(4);
  expect(page.complaints).toEqual([]);
});

it("filters and sorts a category with true counts, and finds it so after a reload", async () => {
  const page = await open(at("at.dornvale.localhost", LONG));
  const { requests, screen, tiles, count, press, isAtRest } = listingOn(page);
  const grey = sofas.filter(({ colour }) => colour === "grey");
  // The expected result: grey sofas up to 1000, the dearest first. Because filter makes a new
  // array, the sorting leaves sofas as it is.
  const wanted = grey.filter(({ price }) => price <= 1000).sort((one, other) => other.price - one.price);
  async function expectNoBarriers() {
    await isAtRest();
    expect(await seriousBarriers(page, "main")).toEqual([]);
  }

  await press("Filtern");
  await press("Farbe");
  await press(`Grau (${grey.length})`, "checkbox");
  await expectNoBarriers();
  await press("Übernehmen");
  await screen.getByRole("button", { name: "Farbe Grau" }).waitFor();
  await expectNoBarriers();

  await press(/^Preis/);
  await screen.getByRole("slider", { name: "Preis bis" }).press("ArrowLeft");
  const upperBound = screen.getByRole("textbox", { name: "Preis bis" });
  // One press of the arrow lowers the bound by 1 from the dearest grey sofa: with a highest price
  // of 2000 the field would show 1999. It also shows that the slider's range follows the colour
  // already chosen.
  expect(await upperBound.inputValue()).toBe(String(Math.max(...grey.map(({ price }) => price)) - 1));
  await expectNoBarriers();
  await upperBound.fill("1000");
  await press("Übernehmen");
  await screen.getByText("€ 1.000").waitFor();

  await press(/^Sortieren/);
  await press("Teuerste zuerst", "radio");
  await expectNoBarriers();
  // The wait is set up before the press, so a quick answer isn't overlooked. It also makes sure
  // that the sorted listing was asked for before the requests are counted.
  await Promise.all([page.waitForResponse(/priceDesc/), press("Übernehmen")]);
  await screen.getByRole("button", { name: "Sortieren nach Teuerste zuerst" }).waitFor();
  const asked = requests.length;
  // Leaves the filters for the listing. As nothing has changed since, this must not cause another
  // request.
  await press("Übernehmen");

  // The first round looks at the listing as it is, the second after a reload, which may add
  // exactly one request.
  for (const reloads of [0, 1]) {
    if (reloads) await page.reload();
    await expect.poll(() => count.textContent()).toBe(`(${wanted.length})`);
    expect(await tiles.first().textContent()).toContain(String(wanted[0]?.price));
    expect(requests).toHaveLength(asked + reloads);
  }
  // Price and colour are part of the path and the sorting is in the query, which is what lets the
  // reload find them again.
  expect(page.url()).toMatch(/C2\/v_max_price-\d+-\d+-\d+-1000\/v_color-grey\?selectedSortBy=priceDesc$/);
  expect(page.complaints).toEqual([]);
});

it("renders a search in a category on the server, under its canonical address, and goes on from there", async () => {
  // The term has an umlaut, a space, an & and angle brackets. Unencoded, the & would end the
  // parameter in the middle of the term.
  const query = `=${encodeURIComponent("grün & <sofa>")}`;
  const address = at(
    "ssr.at.sandrik.localhost",
    `/p/search/kategorien-c1/fabric-v_material?fh_search${query}`,
  );
  // Without JavaScript the tiles can come only from the server's HTML, and the address only from
  // the server's redirect.
  const plain = await open(address, { javaScriptEnabled: false });
  expect(plain.url()).toBe(at("ssr.at.sandrik.localhost", `/wohnzimmer-C1/v_material-fabric?s${query}`));
  const found = productsIn("C1C1").filter(
    ({ colour, material }) => colour === "green" && material === "fabric",
  );
  expect(await plain.locator(".producttile").count()).toBe(found.length);

  const page = await open(at("ssr.at.sandrik.localhost", LONG));
  const { list, tiles } = listingOn(page);
  // The browser keeps only the rows around the window.
  await expect.poll(() => tiles.count()).toBeLessThan(40);
  const loaded = await page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
  // The state comes along with the page, so the browser must not ask for the first listing again,
  // as the next check shows.
  expect(await page.evaluate(() => "__PRELOADED_STATE__" in window)).toBe(true);
  expect(loaded.filter((url) => url.includes("/product/search/"))).toEqual([]);
  // Pictures far below the window wait.
  expect(loaded.filter((url) => url.includes("/media/i/")).length).toBeLessThan(30);
  await Promise.all([
    page.waitForResponse(/offset=39/),
    list.evaluate((list) => list.scrollTo(0, list.scrollHeight)),
  ]);
  expect(page.complaints).toEqual([]);
});

it("searches on the server for a term whose percent sign nobody has encoded", async () => {
  // The bare % isn't valid encoding, and decodeURIComponent throws on it. The page must still come
  // up with the term unchanged.
  const page = await open(at("ssr.de.dornvale.localhost", "/s?s=sofa%"));
  await page.waitForFunction(() => globalThis.vokCore?.isReady);
  // A digit from 1 to 9 after the bracket means that there is at least one hit.
  await page.getByRole("heading", { name: /^sofa% \([1-9]/ }).waitFor();
  expect(page.complaints).toEqual([]);
});

it("finds the bargains near a postal code, filters them, and keeps to that place", async () => {
  const page = await open(at("at.pellaro.localhost", "/schnaeppchen"));
  const { requests, screen, tiles, count, press, isAtRest } = listingOn(page);
  // Each town counts once, however many tiles name it, so a single entry means that all shown
  // products are there.
  const towns = async () => [...new Set(await screen.locator(".product__store").allTextContents())];
  await expect.poll(() => count.textContent()).toBe("(48)");

  await press("In meiner Nähe");
  await screen.getByRole("textbox").fill("8010");
  await press("Suchen");
  await expect.poll(towns).toEqual(["Graz"]);
  expect(await seriousBarriers(page, "main")).toEqual([]);

  await press("Filtern");
  await press(/^Marke/);
  const brand = screen.locator(".facetValue").first();
  // The text has its brackets, such as "(7)". The heading needs the bare number, so slice takes
  // the first and last characters off: "7 Produkte". The count above the listing is compared with
  // the brackets on.
  const promised = await brand.locator(".count").textContent();
  await brand.click();
  await press("Übernehmen");
  await screen.getByRole("heading", { name: `${promised?.slice(1, -1)} Produkte`, exact: true }).waitFor();
  await press("Übernehmen");
  await expect.poll(() => count.textContent()).toBe(promised);

  const asked = requests.length;
  await tiles.first().click();
  await count.waitFor({ state: "detached" });
  await page.goBack();
  await expect.poll(() => count.textContent()).toBe(promised);
  // Coming back from a product uses the listing that is already loaded.
  expect(requests).toHaveLength(asked);

  await page.getByRole("link", { name: "Startseite" }).first().click();
  await isAtRest();
  await page.goBack();
  // After a visit to the start page the listing is asked for once more, and that request must
  // still carry the postal code.
  await expect.poll(() => requests.slice(asked)).toEqual([expect.stringContaining("-8010-geo/")]);
  await press("Alle");
  // The choice of all bargains has to drop the place from the request.
  await expect.poll(() => requests.at(-1)).not.toContain("-geo");
  expect(page.complaints).toEqual([]);
});

// Runs once for the plain category and once with a colour in the path and a search in the query.
it.each(["", "/v_color-grey?s=sofa"])(
  "asks for the listing '%s' once, although the start script asks ahead of the shop",
  async (rest) => {
    const page = await open(at("localhost", LONG + rest));
    await listingOn(page).tiles.first().waitFor();
    const loaded = await page.evaluate(() =>
      performance.getEntriesByType("resource").map(({ name }) => name),
    );
    // One listing and one navigation make two. If the shop didn't take up what the start script
    // had asked for, its own requests would add to them.
    expect(loaded.filter((url) => /\/product\/search\/|\/navigation$/.test(url))).toHaveLength(2);
  },
);
