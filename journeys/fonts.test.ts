/*
 * Holds back the shop's font files, waits for a headline without them, then lets them go and
 * checks which font is drawn and how far the page has moved. The route must stand before the shop
 * is opened, and the first measurement must be taken before the fonts are sent.
 */
import { expect, it } from "vitest";
import { startJourney } from "./browser";

const { at, open } = startJourney();

/** Runs in the page: how far its content has moved without the customer's doing. */
function layoutShift(): number {
  // Buffered entries reach back to before this call, so each call gives a total, and the
  // difference of two is the movement between them.
  const observer = new PerformanceObserver(() => {});
  observer.observe({ type: "layout-shift", buffered: true });
  return observer.takeRecords().reduce((sum, shift) => sum + shift.toJSON().value, 0);
}

it.each([
  ["de.dornvale.localhost", "Figtree Variable"],
  ["at.pellaro.localhost", "Jost Variable"],
  ["at.sandrik.localhost", "Lora Variable"],
])("shows text on %s before %s is there, and then in that font at the same place", async (host, font) => {
  const page = await open("about:blank");
  let sendFonts = () => {};
  const isSent = new Promise<void>((resolve) => {
    sendFonts = resolve;
  });
  await page.route("**/*.woff2", (route) => isSent.then(() => route.continue()));
  // The load event may wait for the very fonts that are held back, so only the start of the
  // navigation is awaited.
  await page.goto(at(host), { waitUntil: "commit" });
  const headline = page.getByRole("heading").first();
  await headline.waitFor();
  const before = await page.evaluate(layoutShift);

  sendFonts();
  const devTools = await page.context().newCDPSession(page);
  const { root } = await devTools.send("DOM.getDocument");
  await devTools.send("CSS.enable");
  const { nodeId } = await devTools.send("DOM.querySelector", {
    nodeId: root.nodeId,
    selector: "main h1, main h2",
  });
  // Gives the fonts really used for the text, not those the styles ask for. A single entry means
  // that no fallback is mixed in.
  const drawnFonts = async () => (await devTools.send("CSS.getPlatformFontsForNode", { nodeId })).fonts;
  await expect
    .poll(drawnFonts)
    .toMatchObject([{ familyName: expect.stringContaining(font.replace(" Variable", "")) }]);

  await page.evaluate(
    () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
  );
  expect((await page.evaluate(layoutShift)) - before).toBeLessThan(0.02);
});
