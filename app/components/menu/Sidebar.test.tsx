/*
 * Renders the side menu beside a toggle button in a test shop and follows it from the first
 * request to the closed drawer. showMenu installs the answers before it renders, because the menu
 * asks for its entries as soon as it is mounted. The tests then press elements by selector and
 * read the resulting page, store or history. The icon address is checked on its own, without a
 * shop.
 */
import { actiontypes } from "@app/actiontypes";
import { useOverlays } from "@app/components/app/useOverlays";
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { menuIcon } from "./menuIcon";
import { Sidebar } from "./Sidebar";

/**
 * The hook needs a component to live in, and the button and the menu must share the one state that
 * it returns.
 */
function SidebarOfFrame() {
  const overlays = useOverlays();
  return (
    <>
      <button type="button" id="toggle" onClick={overlays.toggleMenu} />
      <Sidebar overlays={overlays} />
    </>
  );
}

/**
 * The entries cover a path, a bare word, an address without protocol and a phone number. The two
 * groups without links may add neither a heading nor a link, so four links are expected in all.
 */
const groups = [
  {
    title: "Shop",
    children: [
      { title: "Themes", url: "/themes", icon: "https://img.test/a.png?w=10" },
      { title: "Wish list", url: "wishlist" },
      { title: "Magazine", url: "//magazine.test/home" },
      { title: "Call us", url: "tel:+431234" },
    ],
  },
  { title: "Empty", children: [] },
  { title: "No list" },
];

/**
 * Resolves once the first request has been sent, not once the menu is filled; a test that needs
 * links has to wait for them itself.
 */
async function showMenu(answer = () => json({ data: { title: "root", children: groups } })) {
  const sent = answerRequests(answer);
  const config = testConfig({
    baseUrl: "https://shop.test",
    countryCode: "de",
    cms: { navigationroot: "_root" },
  });
  const shop = showInShop(<SidebarOfFrame />, { config });
  const press = (selector: string) => update(() => shop.page.querySelector<HTMLElement>(selector)?.click());
  await vi.waitFor(() => expect(sent.length).toBeGreaterThan(0));
  return { ...shop, sent, press };
}

it("fills its links when it is first opened, and keeps them", async () => {
  const { page, store, press, sent } = await showMenu();
  expect(sent[0]?.url).toBe("https://shop.test/m/mobile/de/v1/navigation/cms?id=de_root");
  await vi.waitFor(() => expect(page.querySelectorAll(".sidebarLink")).toHaveLength(4));
  expect(page.querySelector(".content")?.textContent).toBe("Shop");
  expect([...page.querySelectorAll("a")].map((link) => link.getAttribute("href"))).toEqual([
    "/themes",
    "/wishlist",
    "https://magazine.test/home",
    "tel:+431234",
  ]);

  // Opened and closed again: the texts, absent while only the heading "Shop" was drawn, stay after
  // closing because the content remembers that it has been shown.
  press("#toggle");
  press("#toggle");
  expect(page.querySelector("#sidebar-content")?.textContent).toBe(
    "ShopThemes Wish list (0)Magazine Call us ",
  );

  const data = { loggedIn: false, cartItemCount: 0, wishlistItemCount: 3, reservationItemCount: 0 };
  update(() => void store.dispatch({ type: actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS, data }));
  expect(page.querySelector(".mainmenu__count")?.outerHTML).toMatch(/class="mainmenu__count".*\(3\)/);
});

// An existing w=10 is overwritten in place and the missing parameters are appended. In the last
// row the quote comes out escaped, so the address remains inside the quoted url value.
it.each([
  ["https://img.test/a.png", "https://img.test/a.png?w=45&h=45&qlt=90&upscale=true"],
  ["/a.png?w=10&x=1", "/a.png?w=45&x=1&h=45&qlt=90&upscale=true"],
  ['/a.png?x=");color:red', String.raw`/a.png?x=\");color:red&w=45&h=45&qlt=90&upscale=true`],
])("asks for the icon %s in the menu's size", (address, asked) => {
  expect(menuIcon(address)).toBe(`url("${asked}")`);
});

it("closes by the overlay, by Escape and by each of its links", async () => {
  const { page, press, history } = await showMenu();
  const isOpen = () => page.querySelector(".mainmenu--open") !== null;
  await vi.waitFor(() => expect(page.querySelector(".sidebarLink")).not.toBeNull());

  press("#toggle");
  expect(isOpen()).toBe(true);
  press(".mainmenu__overlay");
  expect(isOpen()).toBe(false);

  press("#toggle");
  update(() => void document.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" })));
  expect(isOpen()).toBe(false);

  press("#toggle");
  press(".sidebarLink");
  expect([isOpen(), history.getCurrentPath()]).toEqual([false, "/themes"]);
});

it("asks again for a menu that could not be loaded when it is opened", async () => {
  let isDown = true;
  const { page, press } = await showMenu(() =>
    isDown ? json({ success: false }) : json({ data: { children: groups } }),
  );
  // From here on the answer is a full menu. Opening changes isWanted, which runs the effect again
  // while the entries are still empty.
  isDown = false;
  press("#toggle");
  await vi.waitFor(() => expect(page.querySelectorAll(".sidebarLink")).toHaveLength(4));
});
