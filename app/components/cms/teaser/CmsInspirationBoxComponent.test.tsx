/*
 * Checks that a tap on the imitation link inside the box reaches the one real link around it.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { CmsInspirationBoxComponent } from "./CmsInspirationBoxComponent";

it("opens its address once, wherever it is tapped", () => {
  // Returning null keeps a real window from opening while the calls are counted.
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const component = { content: "Ideas", link: { url: "https://ideas.test/", linkName: "More" } };
  const { page } = showInShop(<CmsInspirationBoxComponent component={component} />);
  // The click lands on a span and has to bubble up to the link.
  update(() => page.querySelector<HTMLElement>(".cmsinspirationboxcomponent__content__link")?.click());
  expect(open).toHaveBeenCalledOnce();
  expect(page.querySelectorAll("a")).toHaveLength(1);
});
