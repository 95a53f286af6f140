/*
 * Checks scrolling to a named part while two pages are in the document at once, and after the
 * customer has gone back before the part appeared.
 */
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import { createMemoryHistory } from "history";
import { expect, it, vi } from "vitest";
import { scrollToPartOf } from "./scrollToPart";

it("brings the part of the new page into view, and moves nothing on the one that is being left", async () => {
  const scroll = vi.spyOn(HTMLElement.prototype, "scrollIntoView").mockReturnValue();
  const page = (name: string) =>
    `<div class="transition-group__content"><h2 id="delivery">${name}</h2><a>Link</a></div>`;
  document.body.innerHTML = `<main>${page("Old")}${page("New")}</main>`;
  const [oldPage, newPage] = document.querySelectorAll(".transition-group__content");
  // A place other than 0 shows whether "#top" has moved the page that is being left.
  oldPage!.scrollTop = 100;

  scrollToPartOf("/c/help#top", oldPage!.querySelector("a"));
  scrollToPartOf("/c/help#delivery", oldPage!.querySelector("a"));
  // Both pages hold the id, but only the heading in the last one may be scrolled to.
  await vi.waitFor(() => expect(scroll.mock.contexts).toEqual([newPage!.querySelector("h2")]));
  expect(oldPage!.scrollTop).toBe(100);
});

it("moves nothing on the page that the customer goes back to, where the other one lacks the part", async () => {
  const scroll = vi.spyOn(HTMLElement.prototype, "scrollIntoView").mockReturnValue();
  const history = actionTypeEnhancer(createMemoryHistory({ initialEntries: ["/c/faq", "/c/help"] }));
  globalThis.vokCore.History = history;
  document.body.innerHTML = "<main></main>";
  const drawn = () => new Promise((resolve) => setTimeout(resolve));

  scrollToPartOf("/c/help#delivery", null);
  // The visit is noted in a timer, which has to run before the step back.
  await drawn();
  history.back();
  // This page does have the part, so only the changed visit keeps the observer from scrolling.
  document.body.innerHTML = '<main><h2 id="delivery">Delivery</h2></main>';
  await drawn();
  expect(scroll).not.toHaveBeenCalled();
});
