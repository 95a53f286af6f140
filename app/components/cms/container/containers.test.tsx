/*
 * Checks how four containers treat their children: when the links are in the document, where they
 * lead, how they are grouped and which are left out. Each test renders a container inside the shop
 * and reads the resulting elements, with presses and timer steps wrapped in update before the next
 * expectation.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { CmsAffirmatorContainer } from "./CmsAffirmatorContainer";
import { CmsAnchorContainer } from "./CmsAnchorContainer";
import { CmsPictogramContainer } from "./CmsPictogramContainer";
import { CmsSubNavigationContainer } from "./CmsSubNavigationContainer";

it("shows its links only while it is open", () => {
  vi.useFakeTimers();
  // The first entry has both a page code and a url, and the address expected below, "/c/agb",
  // shows that the page code wins.
  const components = [
    { uid: "1", linkName: "Terms", pageCode: "agb", url: "/elsewhere" },
    { uid: "2", linkName: "Sofas", categoryCode: "c1" },
  ];
  const { page } = showInShop(<CmsSubNavigationContainer component={{ title: "<b>More</b>", components }} />);
  const links = () => Array.from(page.querySelectorAll("a"), (link) => link.getAttribute("href"));
  const press = () => update(() => page.querySelector("button")?.click());
  expect(links()).toEqual([]);

  press();
  expect(links()).toEqual(["/c/agb", "/categories/c1"]);
  press();
  // Right after the second press both links are still there, because the closing list stays
  // rendered for 300 ms; only moving the clock on removes them.
  expect(links()).toHaveLength(2);
  update(() => vi.advanceTimersByTime(300));
  expect(links()).toEqual([]);
});

it("brings an anchor into view as soon as its page shows it", async () => {
  const scrollIntoView = vi.spyOn(HTMLElement.prototype, "scrollIntoView").mockReturnValue();
  // The urls cover the forms that the container tells apart: none at all, another page, another
  // site, the root and a lone "#".
  const components = [
    { uid: "1", linkName: "Care", anchorLink: "#care" },
    { uid: "2", linkName: "Woods", url: "/c/materials", anchorLink: "#woods" },
    { uid: "3", linkName: "Magazine", url: "https://outside.test/", anchorLink: "#oak" },
    { uid: "4", linkName: "News", url: "/", anchorLink: "#news" },
    { uid: "5", linkName: "Tools", url: "#", anchorLink: "#tools" },
  ];
  const { page, history } = showInShop(<CmsAnchorContainer component={{ components }} />, {
    address: "/c/guide?print=1",
  });
  update(() => page.querySelector("button")?.click());
  const [care, woods, ...others] = page.querySelectorAll("a");
  // The "#" of the last entry has no word character, so it is cut down to nothing and the anchor
  // joins the current address with its query, giving "/c/guide?print=1#tools".
  expect(others.map((link) => link.getAttribute("href"))).toEqual([
    "https://outside.test/#oak",
    "/#news",
    "/c/guide?print=1#tools",
  ]);

  update(() => care?.click());
  expect(history.createHref(history.location)).toBe("/c/guide?print=1#care");
  update(() => woods?.click());
  expect(history.createHref(history.location)).toBe("/c/materials#woods");
  expect(scrollIntoView).not.toHaveBeenCalled();

  // The target is added only after the navigation, as on a page that is still loading. The
  // scrolling follows some time later, hence the wait.
  page.insertAdjacentHTML("beforeend", `<h2 id="woods">Woods</h2>`);
  await vi.waitFor(() => expect(scrollIntoView.mock.contexts).toEqual([page.querySelector("#woods")]));
});

it("puts two affirmators in a row", () => {
  // Five entries in chunks of two leave one for the last row. No title is given, so there must be
  // no heading either.
  const components = ["a", "b", "c", "d", "e"].map((uid) => ({ uid, linkName: uid, pageCode: uid }));
  const { page } = showInShop(<CmsAffirmatorContainer component={{ components }} />);
  const rows = Array.from(page.querySelectorAll(".affirmator_row"), (row) => row.textContent);
  expect(rows).toEqual(["ab", "cd", "e"]);
  expect(page.querySelector("h2")).toBeNull();
});

it("shows only links as pictograms", () => {
  const link = {
    className: "RESTCmsLinkComponentDTO",
    code: "delivery",
    linkName: "Delivery",
    pageCode: "d",
  };
  const text = { className: "RESTCmsParagraphComponentDTO", linkName: "Text" };
  const show = (components: (typeof link | typeof text)[]) =>
    showInShop(<CmsPictogramContainer component={{ components }} />).page;
  // The same link appears twice without a uid, so its keys come from code and position:
  // "delivery-1" would not clash with "delivery-0".
  expect(show([text, link, link]).querySelectorAll(".pictogram__component")).toHaveLength(2);
  expect(show([text]).innerHTML).toBe("");
});
