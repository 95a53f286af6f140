/*
 * Goes through a product's page, reached from a listing, from the server, by a scan on the
 * simulated phone or directly by number, and on to cart, zoom, configurator and stores. The
 * products come from samples, picked by the trait that a journey needs. Additions to the cart and
 * the lists are checked through the text of the dialog that confirms them. Some journeys hold
 * requests back or act in the middle of a movement, so the order of their steps and waits matters.
 */
import { EventEmitter, once } from "node:events";
import { samples } from "@sandbox/data/samples";
import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { startJourney } from "./browser";
import { seriousBarriers } from "./seriousBarriers";

const { at, open } = startJourney();

/**
 * The option exact counts only for names given as strings. A pattern such as /^Farbe/ ignores it
 * and so also finds "Farbe: Gelb".
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole("heading", { name, level: 1 }).waitFor();
/**
 * Waits until no element carries the class of a running transition; a check for barriers during a
 * fade would judge colours that don't last.
 */
const pageHasSettled = (page: Page) =>
  page.waitForFunction(() => !document.querySelector("[class*=-enter-active], [class*=-leave-active]"));

/** Reads the dialog that confirms an addition, and closes it. */
async function confirmation(page: Page) {
  const dialog = page.getByRole("dialog");
  await dialog.getByText("Weiter einkaufen").waitFor();
  const text = await dialog.innerText();
  await dialog.getByText("Weiter einkaufen").click();
  // Without this wait, the next call could still find the old dialog on its way out and read its
  // text again.
  await dialog.waitFor({ state: "detached" });
  return text;
}

const cartBadge = (page: Page) => page.locator("[data-tracking-scope=cart] .badge").innerText();

it("opens a product from a listing at once, and sells the chosen variant", async () => {
  const page = await open(at("localhost", "/zwei-und-dreisitzer-C1C1C2"));
  const tile = page.locator(".producttile[data-tracking-code='21010101']");
  await tile.waitFor();
  // Lets the listing finish what it loads, so that all of it is there before the requests are held
  // back.
  await page.waitForLoadState("networkidle");

  // From here on neither code nor answers come, until the test lets them.
  const gate = new EventEmitter();
  // One promise serves all held requests. The single emit releases those that wait, and later ones
  // pass at once because the promise stays resolved.
  const opened = once(gate, "open");
  await page.route(/\/assets\/|\/v1\/product\//, (route) => opened.then(() => route.continue()));
  await tile.getByRole("link").tap();
  // Heading, price and picture have to appear while the gate is still shut, so they can only come
  // from what the listing has loaded already.
  await heading(page, "Dreisitzer Talvo");
  await page.locator(".productdetailview .product__price").first().waitFor();
  await page.locator(".product__carousel a[style*=background-image]").waitFor();
  gate.emit("open");

  // The quantity has to survive the change of variant: the cart's badge shows 3 after a single
  // addition.
  await page.getByRole("combobox").selectOption("3");
  await button(page, /^Farbe/).click();
  expect(await seriousBarriers(page, ".productdetailview")).toEqual([]);
  await button(page, "Gelb").click();
  await page.waitForURL(`**/p/dreisitzer-talvo-${samples.twoAxes}`);
  // Uses a key instead of a tap, so the list has to open from the keyboard too. With yellow
  // chosen, at least one entry must be shown but disabled.
  await button(page, /^Breite/).press("Enter");
  await page.locator(".selectionentry:disabled").waitFor();
  await page.keyboard.press("Escape");

  await button(page, "In den Warenkorb").click();
  // The dialog must name 2101.0102, the chosen variant, and not the 21010101 of the tile that was
  // tapped.
  expect(await confirmation(page)).toContain("2101.0102");
  expect(await cartBadge(page)).toBe("3");
  await button(page, "Auf den Merkzettel").click();
  expect(await confirmation(page)).toContain("Zum Merkzettel");
  await button(page, "In Filiale reservieren").click();
  expect(await confirmation(page)).toContain("Zur Reservierung");

  await page.locator(".content-children").evaluate((content) => content.scrollTo(0, 0));
  await button(page, "Serie").click();
  await page
    .locator(".overlay")
    .getByRole("link", { name: /Zweisitzer Talvo/ })
    .click();
  await heading(page, "Zweisitzer Talvo");
  // count() does not wait, so the overlay has to be gone by the time the new heading is there.
  expect(await page.locator(".overlay").count()).toBe(0);
  await page.goBack();
  // Going back has to restore the chosen colour as well, not just the product.
  await button(page, "Farbe: Gelb").waitFor();
  expect(page.complaints).toEqual([]);
});

it("takes a product over from the server, and leads to its energy label and the screens below it", async () => {
  const page = await open(at("ssr.de.dornvale.localhost", `/p/${samples.withEnergyLabel}?from=mail`));
  // The bare number leads to the address that contains the product's name, and the query must
  // survive on the way.
  expect(page.url()).toMatch(/\/p\/kuehl-.*-24020101\?from=mail$/);
  await page.getByText("Passt gut dazu").waitFor();

  await page.locator(".productdetail--schnaeppchen--price .product__eelabel").click();
  await page.locator(".productzoom img[src*=energy]").waitFor();
  await page.locator(".zoomimage__close").click();
  await page.locator(".productzoom").waitFor({ state: "detached" });

  await page.getByRole("link", { name: "Verfügbarkeit in der Filiale" }).click();
  await page.getByPlaceholder(/PLZ|Postleitzahl/).fill("01067");
  await button(page, "Prüfen").click();
  await page.locator(".shoplist__shop.available").first().waitFor();
  await pageHasSettled(page);
  expect(await seriousBarriers(page, ".productsubscreen")).toEqual([]);
  await page.goBack();

  await page.locator(".accordion").getByRole("link", { name: "Lieferung" }).click();
  await page.getByText("Mit der Spedition", { exact: true }).waitFor();
  expect(page.complaints).toEqual([]);

  const service = await page.goto(at("ssr.de.dornvale.localhost", `/p/${samples.withDataSheets}/service`));
  // The s flag lets .* run across line breaks, as the two parts may stand on different lines of
  // the HTML.
  expect(await service?.text()).toMatch(/class="type".*Montageanleitung/s);
  // An unknown product must be told by the status of the response, not just by a text on the page.
  expect((await page.goto(at("ssr.de.dornvale.localhost", "/p/1")))?.status()).toBe(404);
});

it.each(["localhost", "ssr.de.dornvale.localhost"])(
  "loads the first picture once and sharp, at %s",
  async (host) => {
    const page = await open(at(host, `/p/${samples.twoAxes}`), { deviceScaleFactor: 2 });
    await page.getByText("Passt gut dazu").waitFor();
    const picture = page.locator(".product__carousel img").first();
    const { asked, drawn } = await picture.evaluate(async (image: HTMLImageElement) => {
      // Once decode() settles the picture has been loaded, so its request can be found among the
      // performance entries.
      await image.decode();
      const loads = performance.getEntriesByType("resource").map(({ name }) => new URL(name));
      // Compares paths only, because the sizes of one picture differ in the query. A request
      // without h counts as 0 further down and drops out.
      const own = loads.filter(({ pathname }) => pathname === new URL(image.src).pathname);
      return {
        asked: own.map(({ searchParams }) => Number(searchParams.get("h"))),
        drawn: image.clientHeight,
      };
    });
    // The product's tile among those last viewed has the same picture.
    const large = asked.filter((height) => height >= drawn);
    expect(large).toHaveLength(1);
    // With two device pixels to each CSS pixel, a picture drawn 300 high needs an h of at least
    // 600. A tile's request with h=150 would be below 300 and is not counted, while a second one
    // with h=400 would break the rule of a single load.
    expect(large[0]).toBeGreaterThanOrEqual(2 * drawn);
  },
);

it("opens the zoom by a tap right after a quick swipe", async () => {
  const page = await open(at("localhost", `/p/${samples.twoAxes}`));
  await page.getByText("Passt gut dazu").waitFor();
  const slides = page.locator(".product__carousel .slick-slide");
  const box = await slides.first().boundingBox();
  const y = (box?.y ?? 0) + 100;
  // Sends raw touch events through the DevTools protocol, since tap() has no movement in it.
  const browser = await page.context().newCDPSession(page);
  // The finger goes from 330 to 90 in steps of 30: one touchStart, then eight touchMoves.
  for (let x = 330; x > 60; x -= 30) {
    const type = x === 330 ? "touchStart" : "touchMove";
    await browser.send("Input.dispatchTouchEvent", { type, touchPoints: [{ x, y }] });
  }
  await browser.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  // Follows without a pause, while the carousel may still be sliding. The tap must open the zoom
  // and not be taken for a part of the swipe.
  await slides.nth(1).tap();
  await page.locator(".productzoom img").waitFor();
});

it("folds a description that was shown in full", async () => {
  const page = await open(at("localhost", `/p/${samples.twoAxes}`));
  await page.getByRole("button", { name: "Mehr anzeigen" }).first().click();
  const fold = page.getByRole("button", { name: "Weniger anzeigen" });
  // Click and measurement share one evaluate, because the animation could be over before a second
  // call reached the page.
  const firstStep = await fold.evaluate(async (button: HTMLElement) => {
    button.click();
    await new Promise(requestAnimationFrame);
    const effect = button.closest(".accordion__content")?.getAnimations()[0]?.effect;
    return effect instanceof KeyframeEffect ? String(effect.getKeyframes()[0]?.maxHeight) : "";
  });
  // Folding has to start from the real height of the open text. A first keyframe without a number
  // in it gives NaN, which fails here too.
  expect(Number.parseFloat(firstStep)).toBeGreaterThan(200);
});

it("works out the packages for an area and books them", async () => {
  const page = await open(at("at.pellaro.localhost", `/p/${samples.pricedByArea}`));
  const area = page.getByLabel("Benötigte Fläche");
  // Types key by key, so that each character meets the field's own filter. Of "9x99" the x is
  // dropped, and the remaining 999 exceeds the 500 m² named in the hint.
  await area.pressSequentially("9x99");
  await page.getByText("bis zu 500 m²").waitFor();
  expect(await area.inputValue()).toBe("999");

  await area.fill("11");
  await page.getByText("12,50 m²").waitFor();
  expect(await seriousBarriers(page, ".productdetailview")).toEqual([]);
  await button(page, "In den Warenkorb").click();
  expect(await confirmation(page)).toContain("311,25");
  // The badge counts packages: 11 m² take five of 2.5 m², together 12.50, as four would cover only
  // 10. The 311.25 in the dialog make 62.25 for each package.
  expect(await cartBadge(page)).toBe("5");
  expect(page.complaints).toEqual([]);
});

it("goes to the configurator and comes back into the cart, once", async () => {
  const page = await open(at("localhost", `/p/${samples.configurable}`));
  await button(page, "Jetzt konfigurieren").click();
  await button(page, "Ohne Preis enden").click();
  await page.getByRole("dialog").getByText("Das hat nicht geklappt").waitFor();
  await page.keyboard.press("Escape");

  await button(page, "Jetzt konfigurieren").click();
  await page.getByLabel("Petrol").check();
  await button(page, "In den Warenkorb").click();
  expect(await confirmation(page)).toContain("nach Maß");
  // The address must end with the product number again; a result left in the query could be taken
  // into the cart a second time by the reload below.
  expect(page.url()).toMatch(/\/p\/[^?]*-23030101$/);

  await page.reload();
  await page.getByText("Passt gut dazu").waitFor();
  // Just one piece is in the cart, so neither the attempt without a price nor the reload has added
  // another.
  expect(await cartBadge(page)).toBe("1");
  expect(page.complaints).toEqual([]);
});

it("scans a label in the phone, configures its product in the in-app browser, and shares it", async () => {
  const page = await open(at("m.localhost"), { viewport: { width: 1000, height: 900 }, isMobile: false });
  const screen = page.frameLocator("#screen");
  await screen.locator(".app-container").waitFor();
  await page.getByLabel("Open a link to the shop").fill("/productscanner");
  await button(page, "Open").click();

  await screen.getByRole("button", { name: "Jetzt scannen" }).click();
  // The label's code is a link that ends in the product's number, from which the app has to find
  // the product.
  await page
    .getByLabel("Code in front of the scanner")
    .fill(`https://dornvale.example/qr/de/S1/${samples.configurable}`);
  await button(page, "Scan").click();

  await screen.getByRole("combobox").selectOption("2");
  const opened = page.waitForEvent("popup");
  await screen.getByRole("button", { name: "Jetzt konfigurieren" }).click();
  const browser = await opened;
  // This click makes the window close itself, so Playwright must not wait for anything that
  // follows in it.
  await button(browser, "In den Warenkorb").click({ noWaitAfter: true });
  await screen.getByRole("dialog").getByText("nach Maß").waitFor();
  await expect.poll(() => browser.isClosed()).toBe(true);
  await screen.getByText("Weiter einkaufen").click();
  expect(await screen.locator("[data-tracking-scope=cart] .badge").innerText()).toBe("2");

  await screen.getByRole("button", { name: "WhatsApp" }).click();
  // The shared text shows up in the page around the phone, hence page and not screen.
  await page.getByText(/WhatsApp: .*23030101/).waitFor();
  await button(page, "Back").click();
  await screen.getByRole("link", { name: /Gesehen am/ }).waitFor();
  expect(page.complaints).toEqual([]);
});

it("shows a bargain with its store", async () => {
  const page = await open(at("ssr.at.sandrik.localhost", `/p/${samples.bargain}`));
  // A bargain that is asked for under /p/ ends up at an address under /h/.
  expect(page.url()).toMatch(/\/h\/.*-90010101$/);
  await button(page, "Route berechnen").waitFor();
  expect(await seriousBarriers(page, ".productdetailview")).toEqual([]);
  await page.locator(".product__carousel a").first().click();
  await page.locator(".productzoom img").waitFor();
  expect(page.complaints).toEqual([]);
});
