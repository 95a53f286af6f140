/*
 * Drives the listing screen through a simulated shop and checks what a customer sees, which
 * address is shown and which requests go to the back end. Each test opens an address with
 * showListings, whose answer function decides what every product request gets, and then reads
 * tiles, address and the recorded requests in shop.asked. Loading is asynchronous, so the tests
 * poll for a visible result before they look at things that must already hold by then. Navigation
 * goes through shop.history inside update, which lets the screen react before the next step.
 */
import { showListings } from "@app/testing/listingShop";
import type { ListingAnswer } from "@core/product/received";
import { empty } from "@core/testing/answerRequests";
import { listingAnswer } from "@core/testing/sampleListing";
import { update } from "@core/testing/show";
import { describe, expect, it, vi } from "vitest";

/**
 * Builds a new answer at each call, with the single product "1".
 */
const one = () => listingAnswer(["1"]);
/**
 * Rejects as a request does that gets no answer at all, unlike empty(500), where the back end has
 * replied.
 */
const lost = () => Promise.reject(new TypeError("offline"));

describe("addresses", () => {
  // Each row holds the address opened, the address shown afterwards and the one request expected.
  // In the first row fh_search=a becomes s=a and the colour facet puts its key first in the
  // address, while the request keeps the values before the key and the name fh_search. The rows
  // with s=usb-c4 and s=red-v_color make sure that a search term is not taken for a category or a
  // facet, and 100% that a lone percent sign is sent as 100%25.
  it.each([
    [
      "/s/kategorien-c1/red-blue-v_color?fh_search=a&x=1#top",
      "/sofas-C1/v_color-red-blue?s=a&x=1#top",
      "c1-categories/red-blue-v_color?offset=0&fh_search=a&x=1",
    ],
    ["/s/c4-v_categories/", "/küche-C4", "c4-categories/?offset=0"],
    ["/unknown-c9", "/unknown-c9", "c9-categories/?offset=0"],
    ["/s?s=usb-c4", "/s?s=usb-c4", "?offset=0&fh_search=usb-c4"],
    ["/s?s=red-v_color", "/s?s=red-v_color", "?offset=0&fh_search=red-v_color"],
    ["/s?s=100%&x=a%20b", "/s?s=100%&x=a%20b", "?offset=0&fh_search=100%25&x=a%20b"],
    ["/s/v_color-c4", "/s/v_color-c4", "c4-v_color?offset=0"],
    [
      "/old-c1/red-c4-v_color/v_brand-a%2Fb",
      "/sofas-C1/v_color-red-c4/v_brand-a%2Fb",
      "c1-categories/red-c4-v_color/a%2Fb-v_brand?offset=0",
    ],
    ["/sofas-C1/v_brand-v_zug", "/sofas-C1/v_brand-v_zug", "c1-categories/v_zug-v_brand?offset=0"],
    ["/hs/c4-v_color?FH_SEARCH=a", "/hs/v_color-c4?s=a", "c0-categories/c4-v_color?offset=0&fh_search=a"],
  ])("%s is shown as %s", async (address, canonical, request) => {
    const shop = await showListings(address, { answer: one });
    await expect.poll(shop.tiles).toEqual(["1"]);
    expect(shop.address()).toBe(canonical);
    // Compares the whole list, so a second request caused by the correction of the address would
    // fail the test.
    expect(shop.asked).toEqual([request]);
  });

  it("does not wait for ever for a category tree that has failed", async () => {
    // The products do arrive here; only the tree answers 404, and the screen must end in the error
    // page instead of loading on.
    const { page } = await showListings("/sofas-C1", { answer: one, tree: () => empty(404) });
    await expect.poll(() => page.querySelector(".error404")).not.toBeNull();
  });
});

it("never shows the products of a category that was left while it loaded", async () => {
  // Does nothing until the request for c1 arrives; the promise below then puts its own resolve
  // function here, so that the test decides when the sofas are answered.
  let answerSofas = (_answer: ListingAnswer) => {};
  const shop = await showListings("/sofas-C1", {
    answer: (request) =>
      request.startsWith("c1") ? new Promise((resolve) => (answerSofas = resolve)) : one(),
  });
  // Without this wait answerSofas could still be the empty function, and the late answer would not
  // be delivered.
  await expect.poll(() => shop.asked).toHaveLength(1);
  // The category has to be left before its answer is released, otherwise "sofa" would rightly be
  // shown.
  update(() => shop.history.push("/küche-C4?selectedSortBy=new"));
  answerSofas(listingAnswer(["sofa"]));
  await expect.poll(shop.tiles).toEqual(["1"]);
});

// Path and screen stay the same in each row, so only the change of the query can start the new
// request.
it.each([
  ["/s?s=a", "/s?s=b", "?offset=0&fh_search=b"],
  ["/sofas-C1", "/sofas-C1?selectedSortBy=new", "c1-categories/?offset=0&selectedSortBy=new"],
  ["/hs?selectedSortBy=new", "/hs", "c0-categories/?offset=0"],
])("loads anew when only the query changes, from %s to %s", async (first, second, request) => {
  // The answer's only product is named after the request itself, so the tile tells which request
  // filled the list.
  const shop = await showListings(first, { answer: (request) => listingAnswer([request]) });
  await expect.poll(shop.tiles).toHaveLength(1);
  update(() => shop.history.push(second));
  await expect.poll(shop.tiles).toEqual([request]);
});

// The number follows from KEEP_PATHS: /p/sofa-1 matches, so the products are kept and the first
// request remains the only one; /cart does not match, so coming back asks a second time.
it.each([
  ["/p/sofa-1", 1],
  ["/cart", 2],
])("back from %s, has asked %i times", async (path, requests) => {
  const shop = await showListings("/sofas-C1", { answer: one });
  await expect.poll(shop.tiles).toEqual(["1"]);
  update(() => shop.history.push(path));
  update(() => shop.history.back());
  // The list must be drawn again before requests are counted, or a reload could be missed.
  await expect.poll(() => shop.page.querySelector("#productlist")).not.toBeNull();
  expect(shop.asked).toHaveLength(requests);
});

describe("failures", () => {
  it("asks for a failed category again, and keeps its error from the next search", async () => {
    const shop = await showListings("/sofas-C1", {
      // Only the category fails; the later search gets a valid answer without products.
      answer: (request) => (request.startsWith("c1") ? empty(404) : listingAnswer([])),
    });
    const isNotFound = () => shop.page.querySelector(".error404") !== null;
    await expect.poll(isNotFound).toBe(true);
    update(() => shop.history.push("/p/1"));
    update(() => shop.history.back());
    await expect.poll(isNotFound).toBe(true);
    // The failed load left no pages to keep, so coming back from /p/1 asks again although that
    // path would keep a loaded listing.
    expect(shop.asked).toHaveLength(2);

    update(() => shop.history.push("/s?s=nothing"));
    await expect.poll(() => shop.page.querySelector(".productlist__notice")).not.toBeNull();
    // The notice proves that the search has been drawn; the 404 of the category must be gone by
    // then.
    expect(isNotFound()).toBe(false);
  });

  // A 404 for a category is final, even with a query behind it. A 500 with a query, or a 404 for a
  // mere search, leaves the screen in place and offers a button to try again.
  it.each([
    ["/sofas-C1", () => empty(404), ".error404"],
    ["/sofas-C1?utm_source=mail", () => empty(404), ".error404"],
    ["/sofas-C1?utm_source=mail", () => empty(500), "[role=alert] button"],
    ["/s?s=sofa", () => empty(404), "[role=alert] button"],
  ])("%s without a first page", async (address, answer, shown) => {
    const { page } = await showListings(address, { answer });
    await expect.poll(() => page.querySelector(shown)).not.toBeNull();
  });

  it("keeps a category when a further page has failed, also on the way back to it", async () => {
    const shop = await showListings("/sofas-C1", {
      // Three products are announced but two delivered, so the list asks for a further page, and
      // that one fails.
      answer: (request) =>
        request.endsWith("offset=0") ? listingAnswer(["1", "2"], { productCount: 3 }) : empty(500),
    });
    const isOffered = () => shop.page.querySelector(".productlist__end [role=alert] button") !== null;
    await expect.poll(isOffered).toBe(true);
    expect(shop.tiles()).toEqual(["1", "2"]);
    update(() => shop.history.push("/p/1"));
    update(() => shop.history.back());
    await expect.poll(isOffered).toBe(true);
    // Counts first pages only, because the further page may be asked for again after the return.
    expect(shop.asked.filter((request) => request.endsWith("offset=0"))).toHaveLength(1);
  });

  it.each(["/s?s=sofa", "/hs"])(
    "tells of a lost first and second page of %s, and loads each on request",
    async (address) => {
      // Used up in order: the first page is lost, then arrives with two of three products; the
      // second page is lost, then brings the third. A surplus request is lost too.
      const answers = [
        lost,
        () => listingAnswer(["1", "2"], { productCount: 3 }),
        lost,
        () => listingAnswer(["3"]),
      ];
      const shop = await showListings(address, { answer: () => (answers.shift() ?? lost)() });
      const retry = () => shop.page.querySelector<HTMLElement>("[role=alert] button");
      // The first round finds no tiles and the button of the first page, the second finds two
      // tiles and the button of the further page.
      for (const shown of [[], ["1", "2"]]) {
        await expect.poll(retry).not.toBeNull();
        expect(shop.tiles()).toEqual(shown);
        update(() => retry()?.click());
      }
      await expect.poll(shop.tiles).toEqual(["1", "2", "3"]);
      // The offset counts pages, not products: after two products the next request has offset 1.
      // Each page is asked for twice, once in vain and once by the button.
      expect(shop.asked.map((request) => request.match(/offset=(\d+)/)?.[1])).toEqual(["0", "0", "1", "1"]);
    },
  );
});

describe("search terms", () => {
  // The first term decodes to text that looks like markup; the second cannot be decoded and stays
  // as typed. The (1) is the product count.
  it.each([
    ["%3Cb%3Ea%26b", "<b>a&b (1)"],
    ["100%", "100% (1)"],
  ])("shows %s as text", async (term, title) => {
    const { page } = await showListings(`/s?s=${term}`, { answer: one });
    // textContent would lack the <b> if the term had been drawn as markup.
    await expect.poll(() => page.querySelector("h1")?.textContent).toBe(title);
  });

  it("offers the term that was searched instead, as text", async () => {
    // Only the executed alternative may become a link; the other one must not appear.
    const queryAlternatives = [{ value: "<i>a & b", executed: true }, { value: "unused" }];
    const { page } = await showListings("/s?s=x", {
      answer: () => listingAnswer(["1"], { queryAlternatives }),
    });
    const links = () =>
      Array.from(page.querySelectorAll(".alternative-box a"), (a) => [a.textContent, a.getAttribute("href")]);
    await expect.poll(links).toEqual([["<i>a & b", "/p?s=%3Ci%3Ea%20%26%20b"]]);
    // The explanation about the other terms replaces the heading.
    expect(page.querySelector("h1")).toBeNull();
  });

  it("follows a term to a page of the shop, in the listing's place", async () => {
    const shop = await showListings("/s?s=agb", {
      answer: () => listingAnswer([], { redirectURL: "c/agb" }),
    });
    await expect.poll(shop.address).toBe("/c/agb");
    // The listing's entry in the history has been replaced, so there is nothing to go back to.
    expect(shop.history.hasEarlierPage()).toBe(false);
  });

  // A window as the result of open means that it worked, and nothing is replaced; null is what
  // browsers return when they block it.
  it.each([
    ["beside the shop", window, []],
    ["in its place where the browser blocks new windows", null, [["https://jobs.test/"]]],
  ])("opens another site %s", async (_, opened, replaced) => {
    const open = vi.spyOn(window, "open").mockReturnValue(opened);
    // Keeps the test's own page from being navigated away.
    const replace = vi.spyOn(window.location, "replace").mockReturnValue();
    await showListings("/s?s=jobs", {
      answer: () => listingAnswer([], { redirectURL: "https://jobs.test/" }),
    });
    await expect.poll(() => open.mock.calls.map(([address]) => address)).toEqual(["https://jobs.test/"]);
    await expect.poll(() => replace.mock.calls).toEqual(replaced);
  });
});
