/*
 * Tests Pagination in a full round: a press or a typed number changes the history, `Orders` reads
 * the page from the new address and hands it back as `currentPage`, and the arrows and the input
 * follow. The tests start on page 2 of 5 with a second query parameter that has to survive. One
 * more list, counted from 0, has a fixed page.
 */
import { showInShop } from "@app/testing/showInShop";
import { useAppContext } from "@core/react/AppContext";
import { useLocation } from "@core/router/RouterContext";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { parseUrlQuery } from "@shared/utils/queryStrings";
import { expect, it } from "vitest";
import { Pagination } from "./Pagination";

/** A list of five pages that reads its page from the address. */
function Orders() {
  const { history } = useAppContext();
  // An address without the parameter stands for page 1.
  const page = Number(parseUrlQuery(useLocation().search, "currentPage") ?? 1);
  return <Pagination currentPage={page} totalPages={5} startWithZero={false} history={history} />;
}

const address = "/order/orders?state=open&currentPage=2";

function showOrders() {
  const { page, history } = showInShop(<Orders />, { address });
  const input = page.querySelector<HTMLInputElement>("input.sc__currentpage");
  return {
    input,
    history,
    arrow: (side: string) => page.querySelector<HTMLAnchorElement>(`a.sc__-arrow-${side}`),
    type(text: string) {
      fill(input, text);
      // Sent as "keyup" because that is the event Pagination listens to.
      update(() => void input?.dispatchEvent(new KeyboardEvent("keyup", { key: "Enter", bubbles: true })));
      return history.location.pathname + history.location.search;
    },
  };
}

it("leads through the pages and keeps the rest of the address", () => {
  const { arrow, history, input } = showOrders();
  update(() => arrow("right")?.click());
  expect(history.location.search).toBe("?state=open&currentPage=3");
  expect(input?.value).toBe("3");
  // Each press has its own `update` and looks the arrow up again, so the second one starts from
  // page 2 and not from 3.
  update(() => arrow("left")?.click());
  update(() => arrow("left")?.click());
  expect(history.location.search).toBe("?state=open&currentPage=1");
  expect(arrow("left")?.className).toContain("sc__disabled");
  // The arrow now aims at page 0, for which the query carries no "currentPage"; the press below
  // shows that it is not followed.
  expect(arrow("left")?.getAttribute("href")).toBe("?state=open");
  update(() => arrow("left")?.click());
  expect(history.location.search).toBe("?state=open&currentPage=1");
});

// "99" is cut to the last page and "0" raised to the first. "2.5", "-2", "abc" and an empty text
// are not plain digits and lead to page 1.
it.each([
  ["4", 4],
  [" 3 ", 3],
  ["0", 1],
  ["", 1],
  ["99", 5],
  ["abc", 1],
  ["2.5", 1],
  ["-2", 1],
])("opens page %j as typed", (typed, page) => {
  const { type, input } = showOrders();
  expect(type(typed)).toBe(`/order/orders?state=open&currentPage=${page}`);
  // The input shows the page that was opened, not the text as typed: " 3 " becomes "3".
  expect(input?.value).toBe(String(page));
});

it("counts from 0 where the back end does", () => {
  const { page } = showInShop(<ZeroBased />);
  expect(page.querySelector("input")?.value).toBe("5");
  const next = page.querySelector<HTMLElement>("a.sc__-arrow-right.sc__disabled");
  // Page 4 counted from 0 is the fifth and last, so the closed arrow keeps 5 and does not name a
  // page 6.
  expect(next?.dataset.trackingCode).toBe("5");
});

function ZeroBased() {
  const { history } = useAppContext();
  return <Pagination currentPage={4} totalPages={5} startWithZero history={history} />;
}
