import { expect, it, vi } from "vitest";
import { scrollToPartOf } from "./scrollToPart";

it("brings the part of the new page into view where the page that is left has one of the same name", async () => {
  const scroll = vi.spyOn(HTMLElement.prototype, "scrollIntoView").mockReturnValue();
  document.body.innerHTML = '<main><h2 id="delivery">Old</h2></main>';
  scrollToPartOf("/c/help#delivery", null);
  await vi.waitFor(() => expect(scroll).toHaveBeenCalled());

  document.body.insertAdjacentHTML("beforeend", '<main><h2 id="delivery">New</h2></main>');
  document.querySelector("main")?.remove();
  await vi.waitFor(() => expect(scroll.mock.contexts.at(-1)).toBe(document.querySelector("h2")));
});
