/*
 * Tests the bargain listing when the bargains near a place can't be loaded, and the two ways on
 * from there: searching for the same place again, and going back to the tab with all bargains.
 */
import { showListings } from "@app/testing/listingShop";
import { answerMaps } from "@core/testing/answerMaps";
import { empty } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { listingAnswer } from "@core/testing/sampleListing";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";

it("leaves both ways on when the bargains near a place can't be had: the same place again, or all bargains", async () => {
  answerMaps();
  let isDown = true;
  const { page, tiles } = await showListings("/hs", {
    // Only requests with "-geo/" fail while isDown holds. The others get a listing whose one code
    // is the request itself, so the tiles show what was asked for.
    answer: (request) => (isDown && request.includes("-geo/") ? empty(500) : listingAnswer([request])),
    settings: { countryCode: "at" },
  });
  const tabs = () => page.querySelectorAll<HTMLElement>(".tabnavigation__content .buttons button");
  const hasFailed = () => page.querySelector("[role=alert]") !== null;
  function searchNear(place: string) {
    const field = page.querySelector("input");
    fill(field, place);
    update(() => field?.dispatchEvent(new KeyboardEvent("keyup", { key: "Enter", bubbles: true })));
  }

  await expect.poll(tiles).toEqual(["c0-categories/?offset=0"]);
  update(() => tabs()[1]?.click());
  searchNear("Graz");
  await expect.poll(hasFailed).toBe(true);
  // The field now holds the postal code found for the town, so the next search is for the same
  // place.
  expect(page.querySelector("input")?.value).toBe("8010");

  isDown = false;
  searchNear("8010");
  await expect.poll(tiles).toEqual([expect.stringContaining("-8010-geo/")]);
  update(() => tabs()[0]?.click());
  await expect.poll(tiles).toEqual(["c0-categories/?offset=0"]);
});
