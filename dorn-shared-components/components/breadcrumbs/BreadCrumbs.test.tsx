/*
 * Checks the breadcrumb trail as it is drawn and the helpers that supply the trails for help
 * center and orders. The first test reads links from the rendered page, the second compares the
 * addresses before and after the environment switches from mobile to desktop.
 */
import { showInShop } from "@app/testing/showInShop";
import { setEnvironment } from "@core/testing/setEnvironment";
import { getContactCenterBreadCrumbs, getOrdersBreadCrumbs } from "@shared/utils/breadcrumbs";
import { expect, it } from "vitest";
import { BreadCrumbs } from "./BreadCrumbs";

it("leads to the pages above, and leaves out what has no name or target", () => {
  // The second entry lacks a name and the third a target, so two of the four remain. Markup in a
  // name has to survive as markup.
  const trail = [
    { linkName: "<b>Help</b>", pageCode: "faq" },
    { linkName: "", url: "/a" },
    { linkName: "Nowhere" },
    { linkName: "Orders", url: "order/orders" },
  ];
  const { page } = showInShop(<BreadCrumbs breadcrumbs={trail} />);
  const links = page.querySelectorAll<HTMLAnchorElement>("ol.sc__list > li.sc__item > a.sc__-link");
  expect(Array.from(links, (link) => [link.getAttribute("href"), link.innerHTML])).toEqual([
    ["/c/faq", "<span><b>Help</b></span>"],
    ["/order/orders", "<span>Orders</span>"],
  ]);
});

it("finds the help center and the orders in both shops", () => {
  const { store } = showInShop(<BreadCrumbs breadcrumbs={[]} />);
  const { locale } = store.getState();
  // A function, so that the addresses are worked out again after the environment has changed.
  const addresses = () =>
    [...getContactCenterBreadCrumbs(locale), ...getOrdersBreadCrumbs(locale)].map(({ url }) => url);
  expect(addresses()).toEqual(["/c/faq_overview", "/kontaktcenter", "/account", "/account/orders"]);
  setEnvironment({ isMobile: false });
  expect(addresses()).toEqual(["/cms/page/faq_overview", "/kontaktcenter", "/account", "/order/orders"]);
});
