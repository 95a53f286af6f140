/*
 * Tests the category page in a shop whose requests get prepared answers. A helper mounts the route
 * at "/", moves to the address under test, waits until the store has stopped loading the tree, and
 * hands back the shop with readers for its links and its listing button. The tests then check what
 * each level links to, what the listing button does to the history, which page views are recorded,
 * and what shows for unknown codes or a tree that can't be had.
 */
import { showInShop } from "@app/testing/showInShop";
import { Route } from "@core/router/Route";
import { answerRequests, json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { GatewayRecord } from "@core/utils/tagGateway";
import { expect, it, vi } from "vitest";
import CategoryNavigation from "./CategoryNavigation";

const seo = (path: string) => ({ restSeoDTO: { url: `https://shop.test${path}` } });

/**
 * Names carry entities and tags to show where markup is resolved and where it is passed on raw. C1
 * has both an icon and an image, and has children; C2 has neither icon nor children.
 */
const categories = [
  {
    code: "C1",
    name: "Living &amp; more",
    icon: "sofa",
    image: { hashCode: "unused" },
    ...seo("/living-C1"),
    children: [{ code: "C1C1", name: "Sofas <b>&amp;</b> beds", children: [], ...seo("/sofas-C1C1") }],
  },
  { code: "C2", name: "Garden", image: { hashCode: "garden" }, children: [], ...seo("/garden-C2") },
];

async function openCategories(address: string, answer = () => json({ data: { categories } })) {
  globalThis.vokCore.isReady = true;
  const sent = answerRequests(answer);
  const settings = { baseUrl: "https://shop.test", countryCode: "de", rootCategoryCode: "root" };
  const config = testConfig(settings, ["tracking"]);
  const messages = {
    "mobile.navigation.categoryNavigation.allProducts": "All products",
    "mobile.error.message.default": "Something went wrong",
  };
  const shop = showInShop(<Route path="/categories/:categoryCode?" component={CategoryNavigation} />, {
    address: "/",
    config,
    messages,
  });
  // The route doesn't match "/", so the page is mounted by this push, and "/" stays below it in
  // the history. The check of the history stack relies on that entry.
  update(() => shop.history.push(address));
  await vi.waitFor(() => expect(shop.store.getState().navigation.loading).toBe(false));
  update(() => {});
  // The links are read anew at each call, while the button is looked up once, after the tree has
  // arrived. A link without a class yields "" as its third value.
  const links = () =>
    Array.from(shop.page.querySelectorAll<HTMLAnchorElement>(".navigationlist a"), (link) => [
      link.textContent,
      link.getAttribute("href"),
      link.className,
    ]);
  const products = shop.page.querySelector<HTMLButtonElement>(".subheader__button--listingright");
  return { ...shop, sent, links, products };
}

it("leads from the whole range to subcategories and listings", async () => {
  const { page, links, products, history, sent } = await openCategories("/categories");
  expect(sent[0]?.url).toBe("https://shop.test/m/mobile/de/v1/navigation");
  expect(links()).toEqual([
    ["Living & more", "/categories/C1", "navigationlist__item-arrow"],
    ["Garden", "/garden-C2", ""],
  ]);
  // The icon takes the place of C1's image, which leaves the image of C2 as the one in the list.
  expect(page.querySelector(".button--icon--sofa img")).toBeNull();
  expect(page.querySelectorAll(".navigationlist img")).toHaveLength(1);

  update(() => products?.click());
  expect([products?.textContent, history.getCurrentPath()]).toEqual(["All products", "/s"]);
});

it("shows a category's own level, whose listing takes its place", async () => {
  const { links, products, history } = await openCategories("/categories/C1");
  expect(links()).toEqual([["Sofas & beds", "/sofas-C1C1", ""]]);
  update(() => products?.click());
  expect([products?.textContent, history.getCurrentPath()]).toEqual(["Living & more", "/living-C1"]);
  // The listing has replaced "/categories/C1" instead of being put on top of it, so going back
  // from there leads to "/".
  expect(history.getHistoryStack()).toEqual(["/", "/living-C1"]);
});

it("reports a category once, with those above it", async () => {
  const events: GatewayRecord[] = [];
  vi.stubGlobal("edWrapper", []);
  vi.stubGlobal("_trackgate", events);
  await openCategories("/categories/C2");
  await openCategories("/categories/C1C1");
  // Matching arrays also compares their length, so a second record for one visit would fail here.
  // The names are expected as raw markup, unlike those on the page, and the subcategory brings its
  // parent as level 1.
  expect(events.filter((event) => event !== "submit")).toMatchObject([
    { track: "pageview", pagegroup: { 1: "Garden", 2: "" } },
    { track: "pageview", pagegroup: { 1: "Living &amp; more", 2: "Sofas <b>&amp;</b> beds" } },
  ]);
});

// The second code is a property that plain objects inherit. A lookup that didn't ask for own
// properties would find a function there and show a page instead of the error.
it.each([
  ["an unknown category", "C9"],
  ["a name that every record has", "constructor"],
])("does not find %s", async (_, code) => {
  const { page } = await openCategories(`/categories/${code}`);
  expect(page.querySelector(".error404")).not.toBeNull();
});

// An undefined answer makes the helper's default parameter step in, so the last case gets the full
// tree.
it.each([
  ["fails", () => json({}, 503), true],
  ["is missing in the answer", () => json({ data: { categories: null } }), true],
  ["is there", undefined, false],
])("says whether something went wrong when the tree %s", async (_, answer, isTold) => {
  const { page } = await openCategories("/categories", answer);
  await expect.poll(() => page.textContent?.includes("Something went wrong")).toBe(isTold);
});
