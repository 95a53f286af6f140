/*
 * Works the shop's controls as fingers, mouse and keys do, partly on the start page and partly on
 * the specimens of "/sandbox/kit". `openSpecimen` narrows the search to one specimen, and
 * `middleOf` turns an element into the screen coordinates that raw mouse and touch input needs.
 * Those coordinates are right only until something scrolls or moves, so the input follows at once.
 */
import type { Locator } from "playwright-core";
import { expect, it } from "vitest";
import { startJourney } from "./browser";

const { at, open } = startJourney();

async function openSpecimen(name: string) {
  const page = await open(at("localhost", "/sandbox/kit"));
  // The heading must match exactly, so "range" can't also pick a specimen whose title merely
  // contains the word.
  const specimen = page.locator(".showcase__specimen", {
    has: page.getByRole("heading", { name, exact: true }),
  });
  await specimen.scrollIntoViewIfNeeded();
  return { page, specimen };
}

async function middleOf(part: Locator) {
  // Hovering scrolls the part into view and leaves the mouse on it, so a caller can press the
  // button without moving there first. The box is measured after that scrolling: x 20 and width
  // 100 give 70.
  await part.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await part.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
}

it("opens a product of a carousel by a tap that slips", async () => {
  const page = await open(at("localhost"));
  const { x, y } = await middleOf(page.locator(".slick-active .product__image").first());
  // Playwright's own tap can't move between touching and lifting, so the three touch events are
  // sent through the DevTools protocol.
  const finger = await page.context().newCDPSession(page);
  await finger.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x, y }] });
  // Eight pixels to the side must still count as a tap and not as a swipe.
  await finger.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: [{ x: x + 8, y }] });
  await finger.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await page.waitForURL("**/p/**");
});

it("keeps many dots on the screen, and lets go of a mouse that was released outside", async () => {
  const { page, specimen } = await openSpecimen("slider of many pages");
  const lastDot = await specimen.getByRole("button").last().boundingBox();
  // The right edge counts: a dot at 370 that is 12 wide ends at 382 and passes. A missing box
  // fails the check.
  expect(lastDot && lastDot.x + lastDot.width).toBeLessThan(390);

  const { x, y } = await middleOf(specimen.locator(".slick-list"));
  await page.mouse.down();
  // The button is released 200 pixels above the middle of the list. The move to the left that
  // follows is made without a button and must not drag the slides.
  await page.mouse.move(x, y - 200);
  await page.mouse.up();
  await page.mouse.move(x - 80, y);
  expect(await specimen.locator(".slick-track").getAttribute("style")).toContain("translateX(0%)");
});

it("unfolds a panel by keyboard, whose links are out of reach while it is closed", async () => {
  const { page, specimen } = await openSpecimen("folding panels");
  const question = specimen.getByRole("button", { name: "Kann ich Möbel zurückgeben?" });
  const focused = () => page.locator(":focus").textContent();
  // The focus jumps over the link in the closed panel to the next panel. Once the panel is open,
  // the same key reaches that link.
  await question.press("Tab");
  expect(await focused()).toBe("Pflege");

  await question.press("Space");
  expect(await question.getAttribute("aria-expanded")).toBe("true");
  await question.press("Tab");
  expect(await focused()).toBe("Zu den Bedingungen");

  const care = specimen.locator(".folding-panel__body").last();
  // The visible height and that of the whole text. They differ while the text is cut off at 72
  // pixels, and are equal once it is unfolded.
  const heights = () => care.evaluate(({ clientHeight, scrollHeight }) => [clientHeight, scrollHeight]);
  const [shown, whole] = await heights();
  expect(shown).toBe(72);
  await specimen.getByRole("button", { name: "Ganzer Text" }).click();
  await expect.poll(heights).toEqual([whole, whole]);
});

it("lets the handles of a range pass or push each other", async () => {
  const { page, specimen } = await openSpecimen("range");
  const { x, y } = await middleOf(page.getByRole("slider", { name: "Preis ab" }));
  await page.mouse.down();
  // Moves in four steps, as a drag does. The handle passes the other one, whose 600 then becomes
  // the lower end.
  await page.mouse.move(x + 400, y, { steps: 4 });
  await page.mouse.up();
  await specimen.getByText("600 bis 1000 €").waitFor();

  // Seven presses, for 10 to 16. Here the handles don't pass: the earliest hour pushes the latest
  // ahead of it, up to 18.
  for (let hour = 10; hour < 17; hour += 1)
    await page.getByRole("slider", { name: "Frühestens" }).press("ArrowRight");
  await page.getByText("17 bis 18 Uhr").waitFor();
});

it("holds the focus in the open menu", async () => {
  const page = await open(at("localhost"));
  await page.getByRole("button", { name: "Menü" }).press("Enter");
  const menu = page.getByRole("dialog", { name: "Menü" });
  await menu.getByText("Geschäftsbedingungen").waitFor();
  // Goes over the edge of the menu in both directions. The count drops to 0 as soon as the focus
  // is outside.
  for (const key of ["Shift+Tab", "Tab", "Shift+Tab", "Shift+Tab"]) {
    await page.keyboard.press(key);
    expect(await menu.locator(":focus").count(), key).toBe(1);
  }
});

it("draws one main button in a dialog", async () => {
  const page = await open(at("localhost", "/sandbox/kit"));
  for (const name of ["update", "addtocart", "removefromcart", "confirmation"]) {
    await page.getByRole("button", { name, exact: true }).click();
    const buttons = page.getByRole("dialog").locator(":is(.modal__buttons, .sc__decision-buttons) > *");
    // A filled button is recognised by its white text. The expected list also demands exactly two
    // buttons, with the filled one last.
    const areFilled = () =>
      buttons.evaluateAll((all) =>
        all.map((button) => getComputedStyle(button).color === "rgb(255, 255, 255)"),
      );
    await expect.poll(areFilled, { message: name }).toEqual([false, true]);
    await page.picture(`dialog ${name}`);
    await page.keyboard.press("Escape");
    // Otherwise the next round could find the buttons of two dialogs.
    await page.getByRole("dialog").waitFor({ state: "detached" });
  }
});
