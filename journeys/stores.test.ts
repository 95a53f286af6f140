/*
 * Browser journeys through the stores: the list and its search, a single store, the map, the
 * restaurants, and which stores have a product. Two conditions run through the tests. During a
 * change of page the old screen stands beside the new one, so tests look at the last screen or
 * wait until one is left. And a page from the server shows its controls before the script has
 * taken them over, so tests wait for that before they type.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { type ShopPage, startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith } = startJourney();

const inApp = (path: string, shop = "de.dornvale") => at(`m.${shop}.localhost`, `/app/#${path}`);
/**
 * While one screen gives way to another there are two; the last is taken for the new one.
 */
const screen = (page: ShopPage) => page.locator(".transition-group__content").last();
const storeNames = (page: ShopPage) => screen(page).locator(".shop__name").allTextContents();
const phoneLog = (page: ShopPage) => page.evaluate(() => window.phoneControls?.log.at(-1));
const atRest = (page: ShopPage) =>
  expect.poll(() => page.locator(".transition-group__content").count()).toBe(1);

/**
 * Holds once the shop is ready and no longer in its first render over the server's page. Input
 * before that could be lost.
 */
const tookOver = (page: ShopPage) =>
  page.waitForFunction(() => globalThis.vokCore?.isReady && !vokCore.Env.initialSSRClientRender);

async function closeDialog(page: ShopPage) {
  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "hidden" });
}

/**
 * Looks for the field only in the current screen, and returns before there is a result; the caller
 * waits for it.
 */
async function search(page: ShopPage, text: string) {
  const field = screen(page).getByPlaceholder("PLZ oder Ort");
  await field.fill(text);
  await field.press("Enter");
}

// The rows hold functions, so an address is put together when its test runs, not when the table is
// read.
it.each([
  ["the browser", () => at("de.dornvale.localhost", "/subsidiaries")],
  ["the phone app", () => inApp("/subsidiaries")],
  ["a page from the server", () => at("ssr.de.pellaro.localhost", "/subsidiaries")],
])("finds a store by its town and opens it in %s", async (_name, address) => {
  const page = await open(address());
  await page.getByRole("button", { name: "Hamburg" }).waitFor();
  await tookOver(page);

  await search(page, "Dresden");
  await page.getByText("Filialen in der Nähe von 01067").waitFor();
  // The nearest stores come first. allTextContents does not wait, so the heading above has to be
  // there already.
  expect((await storeNames(page)).slice(0, 3)).toEqual(["Dresden", "Chemnitz", "Leipzig"]);
  expect(await seriousBarriers(page)).toEqual([]);

  await page.getByRole("button", { name: "Leipzig" }).press("Enter");
  await page.getByText("Montag bis Freitag: 9 bis 20 Uhr").waitFor();
  await page.getByTitle("DORN", { exact: true }).waitFor();
  // Without this the check could still judge the list that is leaving.
  await atRest(page);
  expect(await seriousBarriers(page)).toEqual([]);
  await page.picture("store");

  await page.goBack();
  await page.getByText("Filialen in der Nähe von 01067").waitFor();
  expect(page.complaints).toEqual([]);
});

it.each([
  ["the phone app", () => inApp("/subsidiaries")],
  ["a page from the server", () => at("ssr.de.dornvale.localhost", "/subsidiaries")],
])("remembers a postal code with a leading zero across a restart of %s", async (_name, address) => {
  const page = await open(address());
  await tookOver(page);
  // Kept as a number, 04109 would come back as 4109; both the heading and the field are checked
  // after the restart.
  await search(page, "04109");
  await page.getByText("Filialen in der Nähe von 04109").waitFor();
  await page.reload();
  await page.getByText("Filialen in der Nähe von 04109").waitFor();
  expect((await storeNames(page))[0]).toBe("Leipzig");
  expect(await page.getByPlaceholder("PLZ oder Ort").inputValue()).toBe("04109");
});

it("draws the list and a store on the server, and says when there is no such store", async () => {
  // Without JavaScript, text in #react can only come from the server.
  const page = await open("about:blank", { javaScriptEnabled: false });
  const served = async (path: string) => {
    const answer = await page.goto(at("ssr.at.dornvale.localhost", path));
    return [answer?.status(), await page.locator("#react").textContent()];
  };
  expect(await served("/subsidiaries")).toEqual([200, expect.stringContaining("Wien Süd")]);
  expect(await served("/subsidiaries/S1")).toEqual([200, expect.stringContaining("Kastanienallee 210")]);
  expect((await served("/subsidiaries/S99"))[0]).toBe(404);
});

it("uses the phone's position, and tells when the phone refuses", async () => {
  const page = await open(inApp("/subsidiaries"));
  const usePosition = page.getByRole("button", { name: "In meiner Nähe" });
  await usePosition.waitFor();

  await page.evaluate(() => window.phoneControls?.setPosition("refused"));
  await usePosition.click();
  await page.getByText("Wir konnten diesen Ort nicht finden.").waitFor();
  await closeDialog(page);

  await page.evaluate(() => window.phoneControls?.setPosition({ lat: 53.55, lng: 10 }));
  await usePosition.click();
  await page.getByText("Filialen in der Nähe von 20095").waitFor();
  // This place is known but has no store near it, which is told in other words than a place that
  // was not found.
  await search(page, "Sassnitz");
  await page.getByText("leider keine Filiale gefunden").waitFor();
});

it("shows all stores when the near ones can't be had", async () => {
  const page = await open(inApp("/subsidiaries"));
  await search(page, "Dresden");
  await page.getByText("Filialen in der Nähe von").waitFor();
  // The failure comes after a search that worked, so the reload asks for the remembered place, is
  // refused and falls back to the whole list.
  await failWith(400, "/subsidiaries/near");
  await page.reload();
  await page.getByRole("button", { name: "Hamburg" }).waitFor();
});

it("never shows one store under the address of another", async () => {
  const page = await open(inApp("/subsidiaries/S1"));
  await page.getByText("Elbwiesenring 20").waitFor();
  // From S1 to S2 only the part after # changes, so the page is not loaded anew and may still have
  // S1 at hand when the answer for S2 fails.
  await failWith(404, "/subsidiary/S2");
  await page.goto(inApp("/subsidiaries/S2"));
  await page.locator("body[data-tracking-scope=Error404]").waitFor();
  // The leaving screen still holds the address of S1, so count only when that screen is gone.
  await atRest(page);
  expect(await page.getByText("Elbwiesenring 20").count()).toBe(0);
});

it("leads from a store to its route, its appointments and its bargains", async () => {
  const page = await open(inApp("/subsidiaries/S1"));
  // window.open does nothing from here on, so no second page opens; what the phone would have
  // opened is read from its log.
  await page.evaluate(() => Object.assign(window, { open: () => null }));
  await page.getByRole("button", { name: "Route berechnen" }).click();
  expect(await phoneLog(page)).toContain("Phone's browser opened: geo:0,0?q=01067 Dresden, Elbwiesenring 20");

  await page.getByRole("button", { name: "Beratungstermin vereinbaren" }).click();
  await page.waitForURL(/timendo\/new\/501/);
  await page.goto(inApp("/subsidiaries/S2"));
  await page.getByText("Hangarstraße 8").waitFor();
  await screen(page).getByRole("button", { name: "Schnäppchen dieser Filiale" }).click();
  await page.waitForURL(/s2-pos_name|pos_name-s2/);

  await page.goto(inApp("/subsidiaries/S1?reservation=true"));
  await page.getByText("Elbwiesenring 20").waitFor();
  expect(await screen(page).locator(".contentbox button").allTextContents()).toEqual(["Route berechnen"]);
});

it("drags and zooms the map, opens a group of markers, and a store by its marker", async () => {
  const page = await open(at("at.dornvale.localhost", "/subsidiaries/map?appointment=21010101"), {
    viewport: { width: 768, height: 1100 },
  });
  const map = page.getByRole("group", { name: "Map" });
  const vienna = map.getByRole("button", { name: "4", exact: true });
  const before = await vienna.boundingBox();
  expect(await seriousBarriers(page)).toEqual([]);

  await page.mouse.move(400, 500);
  await page.mouse.down();
  await page.mouse.move(200, 450, { steps: 4 });
  await page.mouse.up();
  // The mouse goes from x 400 to 200, so the marker must end 200 pixels further left. Rounding
  // takes off fractions of a pixel.
  await expect.poll(async () => Math.round(before!.x - (await vienna.boundingBox())!.x)).toBe(200);

  // The marker named 4 stands for a group and gives way to four single ones.
  await vienna.click();
  await expect.poll(() => map.getByRole("button", { name: "DORN" }).count()).toBe(4);
  await page.picture("store map");

  await search(page, "8055");
  await expect.poll(() => map.getByRole("button", { name: "DORN" }).count()).toBe(1);
  await map.getByRole("button", { name: "Zoom in" }).click();
  await expect.poll(() => map.getAttribute("data-zoom")).toBe("13");
  await map.getByRole("button", { name: "DORN" }).click();
  await page.getByText("Kastanienallee 210").waitFor();
  expect(page.url()).toContain("/subsidiaries/S1?appointment=21010101");
  expect(page.complaints).toEqual([]);
});

it("does without a maps service that does not come", async () => {
  const page = await open("about:blank");
  await page.route("**/maps.js*", (route) => route.abort());
  await page.goto(inApp("/subsidiaries/map"));
  await page.getByText("Dieser Service ist gerade nicht erreichbar.").waitFor();

  // Again only the part after # changes, so this is still the page without maps; finding a place
  // by its postal code must work there.
  await page.goto(inApp(`/p/${samples.parcel}/availability`));
  await page.getByRole("combobox").fill("Dres");
  await page.getByRole("option", { name: "01067 Dresden" }).click();
  await page.getByText("Ergebnisse für 01067").waitFor();
});

it("shows the restaurants' dishes and opens their menus", async () => {
  const page = await open(at("de.dornvale.localhost", "/restaurants"));
  await page.getByRole("heading", { name: "Schnitzel" }).waitFor();
  await page.locator(".slick-dots button").nth(1).click();
  await page.getByRole("heading", { name: "Kürbissuppe" }).waitFor();
  await page.getByRole("combobox").selectOption("Leipzig");
  expect(await seriousBarriers(page)).toEqual([]);

  for (const name of ["Wochenkarte ansehen", "Speisekarte ansehen"]) {
    // Asks from inside the page, where href is already a full address. The type must match to the
    // letter; an added charset would fail.
    const type = await page
      .getByRole("link", { name })
      .evaluate(async ({ href }: HTMLAnchorElement) => (await fetch(href)).headers.get("content-type"));
    expect(type).toBe("application/pdf");
  }
  expect(page.complaints).toEqual([]);
});

it("shows which stores have a product, sorts them, and tells when that fails", async () => {
  const page = await open(inApp(`/p/${samples.parcel}/availability?from=mail`, "at.dornvale"), {
    viewport: { width: 1000, height: 900 },
  });
  const stores = () => page.locator(".sc__-store .sc___bold").allTextContents();
  // The address that was opened has only the product's code; the shop puts the name before it and
  // keeps the query.
  await page.waitForURL(new RegExp(`/p/[a-z-]+-${samples.parcel}/availability\\?from=mail`));

  await search(page, "99999");
  await page.getByText("Diesen Ort haben wir nicht gefunden.").waitFor();
  await closeDialog(page);
  await search(page, "Wien");
  await expect
    .poll(stores)
    .toEqual(["Wien Mitte", "Wien Süd", "Wien Donaustadt", "Vösendorf", "Wiener Neustadt"]);
  // Sorts by name, which brings Graz and Linz, so far not among the first five, to the top.
  await page.getByRole("button", { name: "Filiale", exact: true }).click();
  await page.getByRole("button", { name: "Mehr Filialen anzeigen" }).click();
  expect(await stores()).toHaveLength(8);
  expect((await stores()).slice(0, 2)).toEqual(["Graz", "Linz"]);
  expect(await seriousBarriers(page)).toEqual([]);
  expect(page.complaints).toEqual([]);

  await page.getByRole("button", { name: /^Linz/ }).click();
  await page.getByText("Montag bis Freitag").waitFor();
  // Set while the store is open, so that going back asks again and fails. The complaints were read
  // before, since a 400 may add one.
  await failWith(400, "/availability/");
  await page.goBack();
  await page.getByText("Wir können die Verfügbarkeit gerade nicht abfragen.").waitFor();
  // The message must take the place of the loading sign, not join it.
  expect(await page.locator(".sc__availability-page .sc__loading-indicator").count()).toBe(0);
});
