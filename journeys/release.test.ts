/*
 * Browser journeys through a shop whose files or connection vanish while a customer uses it. One
 * helper answers 404 for assets until the main frame navigates; the others record page requests
 * and POSTs. They see only what happens after they were set up, so the moment at which a test does
 * that decides what counts.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { countOn } from "./basketSteps";
import { type ShopPage, startJourney } from "./browser";
import { logIn } from "./logIn";

const { at, open } = startJourney();

/** The host has only the scripts of a newer build: what the page has not fetched by now, it gets no more. */
async function release(page: ShopPage) {
  let isOldPage = true;
  let reloads = 0;
  page.on("request", (request) => {
    // Frames inside the page navigate too and must not count. The flag falls with the navigation
    // request itself, before the new page asks for its files, so those are let through.
    if (!request.isNavigationRequest() || request.frame() !== page.mainFrame()) return;
    isOldPage = false;
    reloads += 1;
  });
  await page.route("**/assets/*", (route) => (isOldPage ? route.fulfill({ status: 404 }) : route.continue()));
  return () => reloads;
}

/** Counts the pages that the browser asks for from now on. */
function watchPages(page: ShopPage) {
  let pages = 0;
  page.on("request", (request) => {
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) pages += 1;
  });
  return () => pages;
}

/**
 * The returned list goes on growing; read its length after the step under test.
 */
const sendings = (page: ShopPage, path: string) => {
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.method() === "POST" && request.url().endsWith(path)) sent.push(request.url());
  });
  return sent;
};

it("confirms and asks in a page that was open before a release", async () => {
  const page = await open(at("localhost", `/p/${samples.bulky}`));
  const added = sendings(page, "/cart/addproduct");
  const add = page.getByRole("button", { name: "In den Warenkorb" });
  await add.waitFor();
  // Waiting for the button first lets the page fetch what it needs to start; from here on it lives
  // on what it has.
  const reloads = await release(page);
  await add.click();
  await page.getByRole("dialog", { name: "In den Warenkorb gelegt" }).waitFor();
  expect([reloads(), added.length]).toEqual([0, 1]);
});

it("goes on after a login without its baskets, and reloads once for the cart that the customer opens", async () => {
  const page = await open(at("localhost", "/account"));
  await page.getByLabel(/^Passwort ?\*/).waitFor();
  const logins = sendings(page, "/account/login");
  const reloads = await release(page);
  // She has left something in her cart.
  await logIn(page, "eva");
  await page.getByRole("link", { name: "Abmelden" }).waitFor();
  expect(reloads()).toBe(0);
  await page.locator("#button-header-cart").click();
  await expect.poll(countOn(page, "cart")).toBe("1");
  // One reload, and the login is not sent a second time by it.
  expect([reloads(), logins.length]).toEqual([1, 1]);
});

it("keeps what a customer types when a file is missing that nobody has asked for", async () => {
  // A bare address of the same host comes first, so that the route stands before the shop's page
  // is asked for. The count of pages begins after it.
  const page = await open(at("localhost", "/version.json"));
  let asked = 0;
  await page.route("**/assets/CountryInfoboxModal-*.js", (route) => {
    asked += 1;
    return route.fulfill({ status: 404 });
  });
  const pages = watchPages(page);
  await page.goto(at("localhost", "/newsletter"));
  const email = page.getByRole("textbox", { name: /^E-Mail/ });
  await email.fill("nora@example.org");
  // The browser may ask ahead of the script.
  await expect.poll(() => asked).toBeGreaterThan(0);
  await page.waitForLoadState("networkidle");
  expect([await email.inputValue(), pages()]).toEqual(["nora@example.org", 1]);
});

it.each([
  ["once", 1],
  ["for good", 9],
])("starts anew, and no more than once, when the shop's script is missing %s", async (_, pagesWithout) => {
  const page = await open(at("localhost", "/version.json"));
  const pages = watchPages(page);
  // pages() is read anew for each request: with 1 the second page gets its script, with 9 neither
  // does.
  await page.route("**/assets/shop-*.js", (route) =>
    pages() > pagesWithout ? route.continue() : route.fulfill({ status: 404 }),
  );
  await page.goto(at("localhost"));
  await expect.poll(pages).toBe(2);
  await page.waitForLoadState("networkidle");
  // After the network has come to rest the count must still be 2; a page that kept reloading would
  // be past it.
  expect([pages(), await page.locator(".footer").count()]).toEqual([2, pagesWithout === 1 ? 1 : 0]);
});

it("tells of a connection that is lost right after the start", async () => {
  const page = await open(at("localhost", `/p/${samples.bulky}`));
  const add = page.getByRole("button", { name: "In den Warenkorb" });
  await add.waitFor();
  await page.context().setOffline(true);
  await add.click();
  await page.getByRole("dialog").getByText("schiefgegangen").waitFor();
});
