/*
 * Checks that a voucher's link leads back to the same voucher name through history and route
 * matching, and that the row keeps a slide for a child that draws nothing. Both components are
 * drawn inside the shop's surroundings by showInShop.
 */
import { showInShop } from "@app/testing/showInShop";
import type { CmsComponent, CmsVoucherItem } from "@core/cms/types";
import { createHistory } from "@core/history/createHistory";
import { matchPath } from "@core/router/matchPath";
import { useRouter } from "@core/router/RouterContext";
import { expect, it } from "vitest";
import { CmsVoucherItemComponent } from "./CmsVoucherItemComponent";
import { CmsVoucherOverviewComponent } from "./CmsVoucherOverviewComponent";

/**
 * Gives undefined when no link is drawn, because the optional chain ends there; a link without an
 * address would give null.
 */
const linkOf = (component: CmsVoucherItem) =>
  showInShop(<CmsVoucherItemComponent component={component} />)
    .page.querySelector("a")
    ?.getAttribute("href");

// A slash, question mark, hash or percent sign left as it is would split the path, begin the query
// or fragment, or start an escape.
it.each(["Kaffee & Kuchen für 2", "1/2 Portion?", "#1", "50 % auf alles"])(
  "leads to the voucher %s",
  (name) => {
    const path = linkOf({ name, teaserImage: { hashCode: "a" } }) ?? "";
    // As it is read after the page has been loaded anew.
    window.history.replaceState(null, "", path);
    const { location } = createHistory();
    const match = matchPath(location.pathname, { path: "/voucherdetail/:voucherName", exact: true });
    expect(decodeURIComponent(match?.params.voucherName ?? "")).toBe(name);
  },
);

it("leaves out a voucher without a picture of the image service", () => {
  expect(linkOf({ name: "A", teaserImage: { filename: "a.jpg" } })).toBeUndefined();
});

/**
 * The history comes from a hook, which works only while a component inside the router is being
 * drawn.
 */
const Vouchers = ({ components }: { components: CmsComponent[] }) => (
  <CmsVoucherOverviewComponent component={{ title: "Vouchers", components }} history={useRouter().history} />
);

it("keeps the place of what can't be drawn", () => {
  // Both slides are in view at once, so lazy loading does not hold back the text of the second.
  const components = [
    { className: "RESTUnknownDTO" },
    { className: "RESTCmsHeadingComponentDTO", title: "B" },
  ];
  const { page } = showInShop(<Vouchers components={components} />);
  const slides = page.querySelectorAll(".voucheritem--slidecontainer");
  expect(Array.from(slides, (slide) => slide.textContent)).toEqual(["", "B"]);
});
