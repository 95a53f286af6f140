/*
 * Drives the filter screens in a test shop whose back end is played by `answer`. It reads the
 * choices out of each request and returns them as selected facets, with one product named after
 * the request. The tests can thus compare the address, the requests asked and the tiles, which
 * tell what request the visible listing came from. `filterScreens` opens the shop and adds the
 * helpers; the table at the end tests `checkBounds` directly.
 */
import { showListings } from "@app/testing/listingShop";
import type { RawFacet } from "@core/listing/facets";
import type { ListingAnswer } from "@core/product/received";
import { empty } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { listingAnswer } from "@core/testing/sampleListing";
import { update } from "@core/testing/show";
import { expect, it, onTestFinished, vi } from "vitest";
import { checkBounds } from "./checkBounds";

const shown = { visible: true, mobileVisible: true };
/**
 * `placeIn` splits this at the hyphens into longitude 15.4, latitude 47.1, a radius it leaves
 * aside and the postal code 8010.
 */
const GEO = "15.4-47.1-100-8010-geo";

/** Names the request's choices again, as the back end does. The one product is named after the request. */
function answer(request: string): ListingAnswer {
  // Requests put the values before the id: "red-blue-v_color" gives ["red", "blue"]. A facet that
  // the request does not name gives undefined, which counts as not selected.
  const chosen = (id: string) => request.match(`([^/]+)-${id}`)?.[1]?.split("-");
  const list = (facetId: string, ids: string[]): RawFacet => ({
    ...shown,
    facetId,
    type: "standard",
    selected: Boolean(chosen(facetId)),
    facetValues: ids.map((id) => ({ id, title: id, selected: chosen(facetId)?.includes(id) })),
  });
  // The second and the fourth number are the selected bounds: "0-12-5000-5000-v_max_price" selects
  // 12 to 5000. Without a price in the request the full range applies.
  const [, selectedMinValue = 0, , selectedMaxValue = 5000] = chosen("v_max_price") ?? [];
  const range = { minValue: 0, maxValue: 5000, selectedMinValue, selectedMaxValue };
  const price = { ...shown, ...range, facetId: "v_max_price", selected: Boolean(chosen("v_max_price")) };
  // The price facet sits inside a group, so the screens have to find it among the children.
  return listingAnswer([request], {
    facets: [
      list("v_color", ["red", "blue"]),
      list("v_brand", ["v_zug"]),
      list("v_ratingaveragestars", ["4", "5"]),
      { ...shown, facetId: "price", type: "group", children: [price] },
    ],
  });
}

async function filterScreens(address: string, options: Partial<Parameters<typeof showListings>[1]> = {}) {
  // `options` comes last, so a test can put its own `answer` in place of the usual one.
  const shop = await showListings(address, { answer, ...options });
  const find = (selector: string) => shop.page.querySelector<HTMLInputElement>(selector);
  // Clicks at once and does nothing if the control is missing. Tests use it where `tap` would wait
  // for the answer.
  const press = (selector: string) => update(() => find(selector)?.click());
  /** Taps by tracking codes, each once the last answer is there. */
  async function tap(...codes: string[]) {
    // One after the other, since a tap can open the screen that holds the next control. The code
    // is the poll's message, so a failure names the tap that got stuck.
    for (const code of codes) {
      const control = `[data-tracking-code="${code}"]`;
      await expect
        .poll(() => find(control) && !shop.store.getState().facets.loading, { message: code })
        .toBe(true);
      press(control);
    }
  }
  return { ...shop, find, press, tap };
}

it("keeps the listing as it is until the choices are applied, and then shows them without asking again", async () => {
  const { tap, address, asked, tiles, store } = await filterScreens("/s?s=a%26b");
  // Both colours are chosen before applying, so they go out in one request.
  await tap("facet", "v_color", "blue", "red", "facetApply");
  // The 4 takes the place of the 5: the request below names the 4 alone.
  await tap("v_ratingaveragestars", "5", "4", "facetApply");
  await tap("sorting", "priceAsc", "facetApply");
  await expect.poll(address).toBe("/s/facets?s=a%26b&selectedSortBy=priceAsc");
  // The main listing still has no colour selected, although the pending one has two.
  expect(store.getState().productlisting.rawData.productList?.facets?.[0]?.selected).toBe(false);

  await tap("facetApply");
  // The address puts a filter's id before its values, while the requests put it after them.
  expect(address()).toBe("/s/v_color-red-blue/v_ratingaveragestars-4?selectedSortBy=priceAsc&s=a%26b");
  // One request for the listing and one for each applied choice; the last apply adds none. The
  // colours first go out in the order of the taps, then in the order in which the answer lists
  // them.
  expect(asked).toEqual([
    "?offset=0&fh_search=a%26b",
    "blue-red-v_color?offset=0&fh_search=a%26b",
    "red-blue-v_color/4-v_ratingaveragestars?offset=0&fh_search=a%26b",
    "red-blue-v_color/4-v_ratingaveragestars?offset=0&fh_search=a%26b&selectedSortBy=priceAsc",
  ]);
  await expect.poll(tiles).toEqual([asked.at(-1)]);
});

// Each row holds the link, the overview's address if it differs from the link, the one request
// expected and the address after applying. In the last row "v_color-red" is no category, so the
// bargains' own category c0 is used and the segment counts as a filter.
it.each([
  [
    "/s/facets/multifacet/v_color/c1-categories?fh_search=a",
    "/s/facets/c1-categories?s=a",
    "c1-categories/?offset=0&fh_search=a",
    "/kategorien-C1?&s=a",
  ],
  [
    "/s/facets/v_color-red/v_ratingaveragestars-4",
    undefined,
    "red-v_color/4-v_ratingaveragestars?offset=0",
    "/s/v_color-red/v_ratingaveragestars-4",
  ],
  [
    `/hs/facets/kategorien-c0/${GEO}?selectedSortBy=geoNear`,
    undefined,
    `c0-categories/${GEO}/?offset=0&selectedSortBy=geoNear`,
    "/hs?selectedSortBy=geoNear",
  ],
  ["/hs/facets", undefined, "c0-categories/?offset=0", "/hs"],
  ["/hs/facets/v_color-red", undefined, "c0-categories/red-v_color?offset=0", "/hs/v_color-red"],
])("starts from the link %s", async (link, overview, request, listing) => {
  const { tap, address, asked } = await filterScreens(link, { tree: () => empty(404) });
  await expect.poll(() => asked).toEqual([request]);
  expect(address()).toBe(overview ?? link);
  await tap("facetApply");
  expect(address()).toBe(listing);
});

it("lists the bargains that it has counted, near the place of its own address or all of them", async () => {
  const all = "/hs/facets/kategorien-c0";
  const near = `${all}/${GEO}`;
  const { tap, tiles, history, find } = await filterScreens(near);
  // Goes to and fro between the two addresses, so each step finds the store filled for the other
  // place. `usePendingListing` compares the place as well and must not take that listing for its
  // own.
  for (const [link, place] of [
    [near, `${GEO}/`],
    [all, ""],
    [near, `${GEO}/`],
  ] as const) {
    update(() => history.push(link));
    await tap("facetApply");
    await expect.poll(tiles).toEqual([expect.stringContaining(`c0-categories/${place}?`)]);
    // Without a place undefined is expected, which means that the input is not there at all.
    expect(find(".location-search input")?.value).toBe(place ? "8010" : undefined);
  }
});

it("leaves the listing its address when the customer goes on back right after choosing an order", async () => {
  const { tap, press, address, history } = await filterScreens("/sofas-C1");
  await tap("facet", "sorting", "priceAsc");
  // The clock is replaced after the taps, because their polling needs real timers.
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  press('[data-tracking-code="facetApply"]');
  update(() => history.back());
  // Runs whatever the apply may have left waiting; none of it may move the address after the
  // customer has gone back.
  update(() => void vi.advanceTimersByTime(1000));
  expect(address()).toBe("/sofas-C1");
});

it("steps back once for a choice that is applied twice before the step is done", async () => {
  const { tap, press, history } = await filterScreens("/sofas-C1");
  await tap("facet", "v_color", "red");
  // With `back` doing nothing the screen stays open, so the second press meets the same button as
  // the first.
  const back = vi.spyOn(history, "back").mockImplementation(() => {});
  for (const _ of [1, 2]) press('[data-tracking-code="facetApply"]');
  expect(back).toHaveBeenCalledOnce();
});

it("takes a value that looks like a filter for what it is", async () => {
  const { tap, address, asked } = await filterScreens("/sofas-C1");
  // The value "v_zug" starts like the id of a filter. The first apply ends the choice, the second
  // leads to the listing.
  await tap("facet", "v_brand", "v_zug", "facetApply", "facetApply");
  expect(address()).toBe("/sofas-C1/v_brand-v_zug");
  expect(asked).toEqual(["c1-categories/?offset=0", "c1-categories/v_zug-v_brand?offset=0"]);
});

it("lists in the address's order after another was chosen and the customer went back", async () => {
  const { tap, history, tiles } = await filterScreens("/sofas-C1");
  await tap("facet", "facetApply", "facet", "sorting", "priceAsc", "facetApply");
  // The first step back reaches the listing, the second the overview that was opened before any
  // order was chosen.
  for (const path of ["/sofas-C1", "/s/facets/C1-categories"]) {
    update(() => history.back());
    expect(history.location.pathname).toBe(path);
  }
  await tap("facetApply");
  // The request names no order, although "priceAsc" was the last one chosen.
  await expect.poll(tiles).toEqual(["c1-categories/?offset=0"]);
});

it("does not offer the filters of another listing", async () => {
  const { tap, history, tiles } = await filterScreens("/sofas-C1/v_color-red");
  await tap("facet");
  // Leads to the filters of c4 while the store still holds those of C1 with red selected. The
  // request expected below carries no colour.
  update(() => history.push("/s/facets/c4-categories"));
  await tap("facetApply");
  await expect.poll(tiles).toEqual(["c4-categories/?offset=0"]);
});

it.each([
  ["applies", answer, "/sofas-C1/v_color-red"],
  ["does not apply", () => empty(500), "/s/facets/C1-categories"],
])(
  "begins no choice while an answer is on its way, and %s its own once that is there",
  async (_, end, path) => {
    // Holds back the answer to the red choice until the test fires "end", so the screens stay
    // loading for as long as the test needs.
    const counted = new EventTarget();
    const { tap, press, address, asked, store } = await filterScreens("/sofas-C1", {
      answer: (request) =>
        request.includes("red")
          ? new Promise((resolve) => counted.addEventListener("end", () => resolve(end(request))))
          : answer(request),
    });
    await tap("facet", "v_color", "red", "facetApply");
    // Three presses during loading: neither the price nor the sorting screen may open, and no
    // third request may go out.
    for (const code of ["facetApply", "v_max_price", "sorting"]) press(`[data-tracking-code="${code}"]`);
    expect(address()).toBe("/s/facets/C1-categories");
    expect(asked).toHaveLength(2);

    counted.dispatchEvent(new Event("end"));
    await expect.poll(() => store.getState().facets.loading).toBe(false);
    // The early press on apply takes effect when the answer arrives: a good one leads on to the
    // listing with red, a 500 leaves the overview in place.
    await expect.poll(address).toBe(path);
  },
);

it("shows the not-found page for a choice that was refused, and leaves the listing as it was", async () => {
  const { tap, find, history, tiles } = await filterScreens("/sofas-C1", {
    // Only the choice of red is refused, so the listing itself loads and can be compared after the
    // step back.
    answer: (request) => (request.includes("red") ? empty(404) : answer(request)),
  });
  await tap("facet", "v_color", "red", "facetApply");
  await expect.poll(() => find(".error404")).not.toBeNull();
  update(() => history.back());
  await expect.poll(tiles).toEqual(["c1-categories/?offset=0"]);
});

it("keeps a choice whose answer was lost, and sends it again", async () => {
  let isDown = true;
  const { tap, find, press, address, tiles } = await filterScreens("/sofas-C1", {
    // `isDown` is read at each request, so clearing it later lets the repeated request succeed.
    answer: (request) => (isDown && request.includes("red") ? empty(500) : answer(request)),
  });
  await tap("facet", "v_color", "red", "facetApply");
  await expect.poll(() => find("[role=alert]")).not.toBeNull();
  // A 500 brings an alert with a button to try again, unlike the 404 above, which brings the
  // not-found page.
  expect(find(".error404")).toBeNull();

  isDown = false;
  press("[role=alert] button");
  await expect.poll(() => find("[role=alert]")).toBeNull();
  // Red is not tapped again: the repeated request still carried it.
  await tap("facetApply");
  await expect.poll(tiles).toEqual([expect.stringContaining("red-v_color")]);
  expect(address()).toContain("red");
});

it("sorts by a list in the other brands, and clears all but the term", async () => {
  const { tap, find, press, address, asked, page } = await filterScreens("/s/v_color-red?s=a&x=1", {
    brand: { isVok: false },
    settings: { countryCode: "cz" },
  });
  await tap("facet");
  // The heading ends in the number of products, and `answer` lists one.
  expect(page.querySelector("h1")?.textContent).toMatch(/title] 1$/);
  expect(Array.from(page.querySelectorAll("option"), ({ value }) => value)).toEqual(["popular", "priceAsc"]);
  // The list applies an order as soon as it changes. The address loses `x=1`, while the first
  // request below still carries it.
  fill(find("#sorting"), "priceAsc");
  expect(address()).toBe("/s/facets?s=a&selectedSortBy=priceAsc");
  press(".actionfield--reset__inner");
  await tap("facetApply");
  expect(address()).toBe("/s?&s=a");
  // The listing's own first request is left out. After the reset neither the filter nor `x` nor
  // the order is sent.
  expect(asked.slice(1)).toEqual([
    "red-v_color?offset=0&fh_search=a&x=1&selectedSortBy=priceAsc",
    "?offset=0&fh_search=a",
  ]);
});

it("resets a filter at once, and keeps to the place of the bargains", async () => {
  const { tap, find, asked } = await filterScreens(`/hs/facets/kategorien-c0/${GEO}`);
  await tap("v_color", "red", "facetApply", "v_color");
  expect(find("[value=red]")?.checked).toBe(true);
  update(() => find(".actionfield--reset__inner")?.click());
  // Checked without polling: the box has to be empty before the answer to the reset is there.
  expect(find("[value=red]")?.checked).toBe(false);
  await tap("facetApply", "v_max_price", "facetApply");
  // The reset and the apply after it send the same request, hence the two equal lines. The
  // untouched price goes out as its full range.
  await expect
    .poll(() => asked.slice(1))
    .toEqual([
      `c0-categories/${GEO}/red-v_color?offset=0`,
      `c0-categories/${GEO}/?offset=0`,
      `c0-categories/${GEO}/?offset=0`,
      `c0-categories/${GEO}/0-0-5000-5000-v_max_price?offset=0`,
    ]);
});

it.each([true, false])(
  "lists bargains near a place by popularity when that is chosen; by screen: %s",
  async (isVok) => {
    const { tap, find, address, asked } = await filterScreens(
      `/hs/facets/kategorien-c0/${GEO}?selectedSortBy=geoNear`,
      { brand: { isVok } },
    );
    if (isVok) await tap("sorting", "popular", "facetApply");
    else {
      // `fill` does not wait as `tap` does, so the first answer has to be on the screen before the
      // order is changed.
      await expect.poll(() => find('[data-tracking-code="v_color"]')).not.toBeNull();
      fill(find("#sorting"), "popular");
    }
    // "popular" is the default and would normally be left out, but `withSorting` names it near a
    // place.
    await expect.poll(address).toBe(`/hs/facets/kategorien-c0/${GEO}?selectedSortBy=popular`);
    await tap("facetApply");
    expect(address()).toBe("/hs?selectedSortBy=popular");
    expect(asked[1]).toBe(`c0-categories/${GEO}/?offset=0`);
  },
);

it("checks typed bounds after a pause, or when they are applied", async () => {
  const { tap, find, asked } = await filterScreens("/s/facets");
  await tap("v_max_price");
  fill(find(".max input"), "9000");
  await expect.poll(() => find(".max input")?.value).toBe("5000");
  // Applied before the pause is over: "12.7" is cut to 12 and sent all the same.
  fill(find(".min input"), "12.7");
  await tap("facetApply");
  expect(asked.at(-1)).toBe("0-12-5000-5000-v_max_price?offset=0");
});

// The bounds were 100 to 1000 before, within 0 to 5000. In the first row both changed and the
// lower one gives way, as it is compared first; in the second the lower one is unchanged, so the
// upper one gives way. "abc" falls back to the lower limit, and an empty field brings back both
// former bounds.
it.each([
  ["500", "200", 200, 200],
  ["100", "50", 100, 100],
  ["abc", "9000", 0, 5000],
  ["", "300", 100, 1000],
])("takes %j to %j as %i to %i", (typedMin, typedMax, min, max) => {
  const checked = checkBounds(
    { min: typedMin, max: typedMax },
    { min: 100, max: 1000 },
    { min: 0, max: 5000 },
  );
  expect(checked).toEqual({ min, max });
});
