/*
 * Follows themes from their list to product cards, the wish list and a brochure's file. The first
 * test works through one stack of cards in the app, where each step relies on the card that the
 * step before has left on top. The second looks at the server's answers themselves before it uses
 * the page. Both end with a page that has no complaints, and check on the way for serious
 * barriers.
 */
import { productsOfTheme, themes } from "@sandbox/data/themes";
import { expect, it } from "vitest";
import { shownPage } from "./basketSteps";
import { startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open } = startJourney();

it("leads from the themes to a stack of cards, and by finger and keyboard onto the wish list", async () => {
  // The first swipe only removes the overlay. The second, to the right, saves the first product;
  // the one to the left passes over the second. The third is saved by keyboard, which leaves the
  // fourth on top and the first and third on the wish list.
  const [first, , third, fourth] = themes.slice(0, 1).flatMap(productsOfTheme);
  const page = await open(at("m.at.pellaro.localhost", "/app/#/themes"));
  const screen = shownPage(page);
  const topCard = screen.locator(".inspiration__card--top .producttile");
  const topCode = () => topCard.getAttribute("data-tracking-code");
  const screenBarriers = async () => {
    // A screen that is still coming in would be judged in a passing state.
    await page.waitForFunction(() => !document.querySelector("[class*=-enter-active]"));
    return seriousBarriers(page, "main");
  };
  const finger = await page.context().newCDPSession(page);
  async function swipe(distance: number) {
    const touch = (type: "touchStart" | "touchMove", x: number) =>
      finger.send("Input.dispatchTouchEvent", { type, touchPoints: [{ x, y: 400 }] });
    await touch("touchStart", 200);
    // Moves in two steps from 200: a distance of 80 goes over 240 to 280, one of -80 over 160 to
    // 120.
    for (const part of [0.5, 1]) await touch("touchMove", 200 + part * distance);
    await finger.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  }

  await screen.getByRole("link", { name: "Ein Wohnzimmer zum Bleiben" }).click();
  await screen.locator(".producttile").first().waitFor();
  expect(await screenBarriers()).toEqual([]);
  await screen.getByRole("link", { name: "Lieblingsstücke durchblättern" }).click();
  await topCard.waitFor();
  expect(await screenBarriers()).toEqual([]);

  await swipe(80);
  await screen.locator(".swipe--overlay").waitFor({ state: "detached" });
  await swipe(80);
  await expect.poll(topCode).not.toBe(first?.code);
  await swipe(-80);
  await expect.poll(topCode).toBe(third?.code);
  const saved = page.waitForResponse(`**/wishlist/add/${third?.code}`);
  await screen.getByRole("button", { name: "Auf den Merkzettel" }).press("Enter");
  await saved;
  await expect.poll(topCode).toBe(fourth?.code);
  expect(await screenBarriers()).toEqual([]);
  await topCard.click();
  await page.waitForURL(new RegExp(`/p/.*${fourth?.code}$`));

  await page.goBack();
  await screen.getByRole("link", { name: "Mein Merkzettel" }).click();
  await expect
    .poll(() => screen.locator(".product__title").allTextContents())
    .toEqual([first?.name.de, third?.name.de]);
  expect(page.complaints).toEqual([]);
});

it("renders themes and brochures on the server, and opens a brochure's file", async () => {
  const host = "ssr.de.dornvale.localhost";
  const page = await open("about:blank");
  for (const [path, text] of [
    ["/themes", "Mut zur Farbe"],
    ["/themes/farbe", "Ein senfgelber Sessel"],
    ["/brochures", "Sofa-Wochen"],
  ] as const) {
    const answer = await page.goto(at(host, path));
    // Looks only at what stands before the preloaded state, since the state could hold the text
    // without its being drawn.
    expect((await answer?.text())?.split("__PRELOADED_STATE__")[0]).toContain(text);
    await page.waitForFunction(() => globalThis.vokCore?.isReady);
  }
  expect(await seriousBarriers(page, "main")).toEqual([]);

  // Listens on the whole context, so that the file is noticed in whichever page it opens, and
  // before the click that asks for it.
  const file = page.context().waitForEvent("response", (answer) => answer.url().endsWith(".pdf"));
  await page.getByRole("button", { name: /Sofa-Wochen/ }).click();
  const answer = await file;
  expect([answer.status(), answer.headers()["content-type"]]).toEqual([200, "application/pdf"]);
  expect(page.complaints).toEqual([]);
});
