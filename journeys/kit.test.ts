/*
 * Tests the shop's components on a sandbox page that shows them side by side, and two further
 * things: how a long list scrolls and what the first load contains. The page counts presses,
 * collects answers and displays the current path, so a test reads there what a component has
 * reported. Parts are found by their heading, because buttons of the same name occur in several of
 * them. The last test opens no browser; it reads the finished build from disk, which must exist by
 * then.
 */
import { readFile } from "node:fs/promises";
import { expect, it } from "vitest";
import { type ShopPage, startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open } = startJourney();

async function openKit(host = "localhost", path = "") {
  // With reduced motion asked for, animations that respect it don't stand between a press and its
  // result.
  const page = await open(at(host, `/sandbox/kit${path}`), { reducedMotion: "reduce" });
  await page.getByRole("heading", { name: "Component kit" }).waitFor();
  return page;
}

const partOf = (page: ShopPage, name: string) =>
  page.locator(".showcase__specimen", { has: page.getByRole("heading", { name, exact: true }) });

it.each(["localhost", "at.pellaro.localhost", "at.sandrik.localhost"])(
  "can be read and used by everybody at %s",
  async (host) => {
    const page = await openKit(host);
    expect(await seriousBarriers(page)).toEqual([]);
    for (const width of [360, 768, 1200]) {
      await page.setViewportSize({ width, height: 900 });
      expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(width);
      await page.picture(`kit-${host}-${width}`);
    }
    await page.getByRole("button", { name: "removefromcart" }).click();
    await page.getByRole("dialog").waitFor();
    // Looks only at the dialog this time; the page around it was examined before.
    expect(await seriousBarriers(page, "dialog")).toEqual([]);
  },
);

it("keeps the focus in each kind of dialog and gives it back", async () => {
  const page = await openKit();
  for (const name of [
    "addtocart",
    "hint to answer",
    "content page",
    "update",
    "shared dialog",
    "confirmation",
  ]) {
    // The opener is kept, because after Escape the focus has to be back on this very button. Its
    // name is given to expect, so a failure tells which kind of dialog it was.
    const opener = page.getByRole("button", { name, exact: true });
    await opener.press("Enter");
    await page.getByRole("dialog").waitFor();
    // The focus is checked after each of five presses, so a dialog with few controls is walked
    // through beyond its end.
    for (let presses = 0; presses < 5; presses += 1) {
      await page.keyboard.press("Tab");
      expect(await page.evaluate(isFocusBehindDialog), name).toBe(false);
    }
    await page.keyboard.press("Escape");
    await page.getByRole("dialog").waitFor({ state: "detached" });
    expect(await opener.evaluate((element) => element === document.activeElement), name).toBe(true);
  }
});

/** After its last control a dialog hands the focus to the browser's own ones; the body then stands for them. */
function isFocusBehindDialog() {
  const { activeElement, body } = document;
  // A button on the page behind gives true; the body and anything inside a dialog give false.
  return activeElement !== body && !activeElement?.closest("dialog");
}

it("calls back once for each press, by touch, mouse and keyboard", async () => {
  const page = await openKit();
  for (const [part, name] of [
    ["the app's buttons", "Call back"],
    ["the app's buttons", "Call back and open"],
    ["the shared package's buttons", "Call back"],
    ["the shared package's buttons", "Text to press"],
    ["header of a product's screens", "In den Warenkorb"],
    ["zoom", "Schließen"],
  ] as const) {
    const presses = partOf(page, part).getByLabel("Presses");
    // The count is read anew for each control, since controls of the same part may add to the same
    // number.
    const before = Number(await presses.innerText());
    const control = partOf(page, part).getByRole("button", { name, exact: true });
    await control.tap();
    await control.click();
    await control.press("Enter");
    // Tap, click and Enter make three. A control that reacted to both the touch and the click that
    // follows it would make four. The name stands in both arrays only to show up in a failure.
    expect([name, Number(await presses.innerText())]).toEqual([name, before + 3]);
  }
  expect(await page.getByLabel("Path").innerText()).toBe("/c/sale");
});

it("answers a question once, however often its buttons are pressed", async () => {
  const page = await openKit();
  await page.getByRole("button", { name: "confirmation" }).click();
  // The second press of the double click comes at once, when the dialog may still be closing. If
  // it counted too, there would be more than one "yes".
  await page.getByRole("dialog").getByRole("button", { name: "Löschen" }).dblclick();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  expect((await page.getByLabel("Answers").innerText()).trim()).toBe("yes");
});

it("keeps the rest of the address when the customer turns pages", async () => {
  const page = await openKit("localhost", "#/order/orders?orderType=online&currentPage=2");
  const pages = partOf(page, "pages");
  const path = page.getByLabel("Path");
  await pages.getByRole("link", { name: "Seite 3" }).tap();
  // Only currentPage changes, from 2 to 3; orderType stays as it was.
  expect(await path.innerText()).toBe("/order/orders?orderType=online&currentPage=3");
  expect(await pages.getByRole("textbox").inputValue()).toBe("3");

  await pages.getByRole("textbox").fill("99");
  await page.keyboard.press("Enter");
  // A number beyond the end leads to the last page: 99 becomes 5.
  expect(await path.innerText()).toBe("/order/orders?orderType=online&currentPage=5");
  await page.goBack();
  // Each turn is a step of its own in the history, so going back from 5 gives 3, and the field
  // follows the address.
  expect(await pages.getByRole("textbox").inputValue()).toBe("3");
});

// Counted in works and not in milliseconds: a machine that is busy with other tests is slow as well.
it("scrolls through a hundred products without laying the list out anew", async () => {
  const page = await open(at("localhost", "/sandbox/list"));
  await page.getByRole("link", { name: "Dreisitzer Talvo" }).first().waitFor();
  // Loading still under way would cause layouts that have nothing to do with scrolling.
  await page.waitForLoadState("networkidle");
  const devTools = await page.context().newCDPSession(page);
  await devTools.send("Performance.enable");
  // A negative distance scrolls down. At 4000 pixels a second, 6000 pixels take one and a half
  // seconds.
  await devTools.send("Input.synthesizeScrollGesture", { x: 180, y: 700, yDistance: -6000, speed: 4000 });
  // Makes sure that the whole way was scrolled; a list that stood still would need few layouts
  // too.
  expect(await page.evaluate(() => scrollY)).toBe(6000);
  const { metrics } = await devTools.send("Performance.getMetrics");
  expect(metrics.find(({ name }) => name === "LayoutCount")?.value).toBeLessThan(10);
});

it("has dialogs there from the first load on, and the zoom only when it is needed", async () => {
  const build = new URL("../dist/web/", import.meta.url);
  const page = await readFile(new URL("index.html", build), "utf8");
  // Takes the scripts that index.html names itself. One that is loaded on demand and not named
  // there isn't read, and that is how the zoom has to stay out.
  const scripts = (page.match(/assets\/[^"]+\.js/g) ?? []).map((file) =>
    readFile(new URL(file, build), "utf8"),
  );
  const firstLoad = (await Promise.all(scripts)).join("\n");

  const marks = ["app-loading-indicator", "zoomimage", "showModal"];
  // The loading indicator is expected as well, which proves that the search finds anything: with
  // no scripts matched, the list would be empty and the test would fail.
  expect(marks.filter((mark) => firstLoad.includes(mark))).toEqual(["app-loading-indicator", "showModal"]);
});
