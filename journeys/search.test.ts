/*
 * Browser journeys through the search layer: suggestions, a search without hits, a redirect, a
 * failure, and typing before the layer's module has come. searchOn gathers what the tests need of
 * a page; openBeforeSearch adds a module that is held back until the test lets it go.
 */
import { expect, it } from "vitest";
import { shownPage } from "./basketSteps";
import { type ShopPage, startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open, failWith } = startJourney();

/**
 * The locators look anew at each use, so they can be made before the layer exists. submit opens
 * the layer only when it is not visible, and so works from either state.
 */
function searchOn(page: ShopPage) {
  const layer = page.locator(".overlay-container");
  const field = layer.getByRole("searchbox");
  const button = page.getByRole("button", { name: "Suche", exact: true });
  return {
    layer,
    field,
    button,
    title: () => shownPage(page).locator(".productlist__title").textContent(),
    async submit(term: string) {
      if (!(await layer.isVisible())) await button.click();
      await field.fill(term);
      await field.press("Enter");
    },
  };
}

it("suggests words, categories and products in the app, and each leads to what it has promised", async () => {
  const page = await open(at("m.at.dornvale.localhost", "/app/"));
  const { layer, field, button, title } = searchOn(page);
  // Nobody has asked for it yet.
  await page.waitForFunction(() => document.querySelector("link[href*='/Search-']"));
  await button.focus();
  await page.keyboard.press("Enter");
  await field.waitFor();
  await page.keyboard.type("sofa");
  await layer.locator(".searchresults").waitFor();
  expect(await seriousBarriers(page, ".overlay-container")).toEqual([]);

  await layer.locator(".searchresults__icon").nth(1).press("Enter");
  await page.keyboard.type(" grau");
  // The dot asks for at least one character before "sofa": the icon has put a longer suggestion
  // into the field, and the typing went on at its end.
  expect(await field.inputValue()).toMatch(/.sofa grau$/);
  await field.fill("sofa");

  for (const kind of ["Keyword", "Category"]) {
    const suggestion = layer.locator(`[data-tracking-scope=${kind}]`).nth(1);
    // Read first, because the click leaves the layer. Each round then opens it again with the same
    // word, the last one for the product below.
    const promised = await suggestion.textContent();
    await suggestion.click();
    await expect.poll(title).toBe(promised);
    await button.click();
    await field.fill("sofa");
  }

  const product = layer.locator(".searchresults__title").first();
  const name = String(await product.textContent());
  await product.click();
  await shownPage(page).getByRole("heading", { name, level: 1 }).waitFor();
  expect([await layer.count(), page.complaints]).toEqual([0, []]);
});

/** The start page, with a search whose module comes when the test says so. */
async function openBeforeSearch() {
  const page = await open("about:blank");
  let sendModule = () => {};
  // The executor runs at once, so sendModule is the resolver before anything asks for the file.
  // Once it is resolved, later requests go straight through.
  const isSent = new Promise<void>((resolve) => {
    sendModule = resolve;
  });
  await page.route("**/Search-*.js", (route) => isSent.then(() => route.continue()));
  await page.goto(at("m.at.dornvale.localhost", "/app/"));
  return { page, sendModule: () => sendModule(), ...searchOn(page) };
}

it("takes the keyboard during the tap, and keeps what is typed, while its module is on its way", async () => {
  const { page, sendModule, layer, field, button } = await openBeforeSearch();
  await button.click();
  // The keys go wherever the focus is. Half the word comes before the module and half after it;
  // "sofa" at the end shows that neither was lost.
  await page.keyboard.type("so");

  sendModule();
  await layer.locator(".emptysearch").waitFor();
  await page.keyboard.type("fa");
  await layer.locator(".searchresults").waitFor();
  expect([await field.inputValue(), page.complaints]).toEqual(["sofa", []]);
});

it("suggests and searches also for what was typed before its module came", async () => {
  const { page, sendModule, layer, button } = await openBeforeSearch();
  await button.click();
  await page.keyboard.type("sofa");
  sendModule();
  await layer.locator(".searchresults").waitFor();

  const other = await openBeforeSearch();
  await other.button.click();
  await other.page.keyboard.type("sofa");
  await other.page.keyboard.press("Enter");
  other.sendModule();
  await expect.poll(other.title).toMatch(/^sofa \(/);
  expect([...page.complaints, ...other.page.complaints]).toEqual([]);
});

it("helps where nothing is found, leaves the listing behind alone, and follows a redirect once", async () => {
  const page = await open(at("ssr.de.dornvale.localhost", "/s?s=sessel"));
  const { layer, submit, title } = searchOn(page);
  // The server's page shows its buttons before they work, so the test waits for the script.
  await page.waitForFunction(() => globalThis.vokCore?.isReady);
  const before = await title();

  await submit("<b>xylophon & 100%");
  await layer.getByText("Zu „<b>xylophon & 100%“ haben wir leider nichts gefunden.").waitFor();
  await expect.poll(() => layer.locator(".productcarousel").count()).toBe(4);
  expect(await seriousBarriers(page, ".overlay-container")).toEqual([]);
  await page.locator("#header").getByRole("button", { name: "Schließen" }).click();
  expect(await title()).toBe(before);

  await submit("stühle & bänke");
  // [1-9] asks for at least one hit.
  await expect.poll(title).toMatch(/^stühle & bänke \([1-9]/);
  const listing = page.url();
  await submit("agb");
  await page.waitForURL("**/c/agb");
  // A single step back has to reach the listing; an entry left by the redirected search would be
  // in between.
  await page.goBack();
  expect([page.url(), page.complaints]).toEqual([listing, []]);
  await expect.poll(title).toMatch(/^stühle & bänke/);

  // Comes after the last look at the complaints, since the 502 may add one.
  await failWith(502, "/product/search/");
  await submit("sofa");
  await layer.locator(".emptysearch__notice").waitFor();
});
