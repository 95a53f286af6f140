/*
 * Checks product cells whose data come late on the start page: they keep their room meanwhile, and
 * a search laid over the page gets along with them. Both journeys begin with an empty page,
 * because the route that holds the data back must be in place before the start page sends its
 * first request. Held requests wait for one promise, which deliver resolves for all of them.
 */
import { expect, it } from "vitest";
import { startJourney } from "./browser";

const { at, open } = startJourney();

it.each([390, 768, 1200])("keeps the room of products on their way, %i pixels wide", async (width) => {
  const page = await open("about:blank", { viewport: { width, height: 844 }, isMobile: width < 768 });
  let deliver = () => {};
  const isOrdered = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  await page.route(/\/(campaign|cellData)\?/, async (route) => {
    await isOrdered;
    await route.continue();
  });
  await page.goto(at("localhost"));

  const rows = page.locator(".cmsproductcellcontainer, .cmshotspotimagecomponent__hotspotimage");
  const heights = () =>
    rows.evaluateAll((elements) => elements.map((element) => Math.round(element.clientHeight)));
  // nth counts from 0, so this waits for the fourth row before the heights are taken.
  await rows.nth(3).waitFor();
  const reserved = await heights();
  // Makes sure that the heights were measured with no product there yet; otherwise the comparison
  // below would prove nothing.
  expect(await page.locator(".cmsproductcellcontainer .producttile, .hotspot").count()).toBe(0);

  deliver();
  await page.locator(".hotspot").first().waitFor();
  await expect.poll(() => page.locator(".cmsproductcellcontainer--loading").count()).toBe(0);
  expect(await heights()).toEqual(reserved);
  await page.locator(".hotspot").first().click();
  await page.picture(`product cells ${width}`);
});

it("shows the products of a page behind the search, which asks for others meanwhile, and those again each time", async () => {
  const page = await open("about:blank");
  let deliver = () => {};
  const isOrdered = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  // Holds only campaign requests that mention the front page. Those of the search pass, so its
  // products arrive before the ones of the page behind it.
  await page.route(/\/campaign\?.*frontpage/, async (route) => {
    await isOrdered;
    await route.continue();
  });
  await page.goto(at("localhost"));
  await page.locator(".cmsproductcellcontainer").first().waitFor();

  const layer = page.locator(".overlay-container");
  const suggested = layer.locator(".cmsproductcellcontainer", { hasText: "Andere suchen gerade" });
  async function searchInVain() {
    await page.getByRole("button", { name: "Suche", exact: true }).click();
    await layer.getByRole("searchbox").fill("xylophon");
    await layer.getByRole("searchbox").press("Enter");
    await suggested.locator(".producttile").first().waitFor();
  }
  await searchInVain();
  deliver();
  await page.locator(".frontpage").getByText("Angebote der Woche").waitFor();

  await suggested.locator(".producttile a").first().click();
  await page.getByText("Passt gut dazu").waitFor();
  // The same search must suggest products again after a visit to one of them.
  await searchInVain();
});
