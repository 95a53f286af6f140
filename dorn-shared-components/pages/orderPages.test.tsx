/*
 * Runs the order pages in a small shop with faked requests and checks what they ask for, show and
 * write into the address. `showOrders` mounts the four routes, records each request for orders and
 * hands back helpers to read and operate the page. `purchase` and `article` build the data, and
 * `lost`, `refused` and `nothing` the ways in which a request yields no order. Most checks first
 * wait for a text or a request, because the answers come asynchronously; those without a wait are
 * about what the page does at once.
 */
import { showInShop } from "@app/testing/showInShop";
import type { OnlineOfflineOrder, Position, PositionGroup, SubOrder } from "@core/order/OnlineOfflineOrder";
import type { ShopSubOrder } from "@core/order/ShopOrder";
import { Route } from "@core/router/Route";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { countries } from "@www/tables/countries";
import { general } from "@www/tables/general";
import { describe, expect, it, vi } from "vitest";
import MobileOnlineOfflineOrderDetails from "./MobileOnlineOfflineOrderDetails";
import MobileOrderDetails from "./MobileOrderDetails";
import OnlineOfflineOrders from "./OnlineOfflineOrders/OnlineOfflineOrders";
import Orders from "./Orders/Orders";

/**
 * Gets the path with its query. It may throw or reject to play a broken connection.
 */
type Answer = (path: string) => Response | Promise<Response>;

/** A text without a line here is empty, and a headline its own code. */
const messages = {
  "shared.onlineofflineorder.filter.no.return": "No returns in {0}",
  "shared.onlineofflineorder.filter.no.orders": "No orders in {0}",
  "shared.onlineofflineorder.30days.headline": "30 days",
  "shared.orders.no-order.text": "Nothing ordered",
};

/** Shows the four pages; `answer` hears what follows the shop's name in the address of a request for orders. */
function showOrders(address: string, answer: Answer) {
  // Filled while the pages run, so a test that reads it has to wait first for something that
  // follows the request.
  const asked: string[] = [];
  answerRequests(({ url }) => {
    // Cuts off all up to the shop's name, which is the `baseSite` set below: an address ending in
    // `/v3/shop/orders?currentPage=0` leaves `/orders?currentPage=0`.
    const path = url.replace(/.*\/v3\/shop/, "");
    // The prefix covers both `/orders` and `/orderstatus`. Other requests get an enabled record
    // named after the last part of their path, and are not recorded, so the tests can compare
    // `asked` exactly.
    if (!path.startsWith("/order")) return json({ code: path.split("/").at(-1), enabled: true });
    asked.push(path);
    return answer(path);
  });
  const { priceFormat } = countries.at;
  // The overviews are `exact`, otherwise they would also be drawn above the page of a suborder,
  // whose address begins the same way.
  const { page, history } = showInShop(
    <>
      <Route path="/all" exact component={OnlineOfflineOrders} />
      <Route path="/all/:code/:parentordercode?" component={MobileOnlineOfflineOrderDetails} />
      <Route path="/shop" exact component={Orders} />
      <Route path="/shop/:code/:parentordercode?" component={MobileOrderDetails} />
    </>,
    { address, config: testConfig({ ...general, baseSite: "shop", priceFormat }), messages },
  );
  return {
    page,
    history,
    asked,
    // Returns a promise that polls the page, so it must be awaited; otherwise the test goes on
    // before the text is there.
    shows: (text: string) => expect.poll(() => page.textContent).toContain(text),
    // A selector that finds nothing is passed over silently. A test needs a check after the click
    // to notice that.
    press: (selector: string) => update(() => page.querySelector<HTMLElement>(selector)?.click()),
    go: (to: string) => update(() => history.push(to)),
    all: (selector: string) => [...page.querySelectorAll(selector)],
  };
}

/**
 * Rejects with a `TypeError`, as `fetch` does when no answer comes at all.
 */
const lost = () => Promise.reject(new TypeError("offline"));
/**
 * Returns a function, so that each request gets a new response; the body of a response can be read
 * only once.
 */
const refused = (status: number) => () => json({ errors: [{}] }, status);
const nothing = () => json({ orders: [], totalPages: 1 });

/**
 * `own` is spread last and can replace any default, even the product number by which accessories
 * find their article.
 */
const article = (name: string, own: Position = {}): Position => ({
  name,
  productNumber: "1",
  productLink: "/p/1",
  picture: "hash",
  amount: 1,
  visible: true,
  ...own,
});

/**
 * The number is also part of the article's name, so `Goods of A` on the page tells whose goods are
 * shown. `group` changes the single position group, `own` the suborder around it.
 */
function purchase(
  number: string,
  group: Partial<PositionGroup> = {},
  own: SubOrder = {},
): OnlineOfflineOrder {
  const positionGroups: PositionGroup[] = [
    { type: "order", positions: [article(`Goods of ${number}`)], ...group },
  ];
  return {
    hybrisNumber: "W1",
    customerAddresses: [{ type: "billing", lastName: "Muster" }],
    subOrders: [{ number, positionGroups, ...own }],
  };
}

describe("the overview of all purchases", () => {
  // A page below 1 becomes 1, and a missing tab becomes `ALL`.
  it.each([
    ["?currentPage=-3", "currentPage=1&type=ALL"],
    ["?orders=open&searchTerm=a%20b&currentPage=2", "currentPage=2&type=OPEN&searchparameter=a%20b"],
    ["?additionalFilter=selfservice", expect.stringMatching(/type=ALL&deliveryFlags=51&.*=5R$/)],
  ])("reads its selection from %s", async (query, expected) => {
    const { asked } = showOrders(`/all${query}`, nothing);
    // Comparing the whole list also proves that the address led to one request and not to several.
    await expect.poll(() => asked.map((path) => path.split("?")[1])).toEqual([expected]);
  });

  // Each choice builds on the address left by the one before, so the order of the steps matters.
  // The filter takes page 4 back to 1 and keeps the search; the reset drops the time span and the
  // last action, but keeps the search and the open tab.
  it("writes every choice into the address, and starts at the first page", () => {
    const { page, history, press } = showOrders("/all?currentPage=4&searchTerm=sofa", nothing);

    fill(page.querySelector("select"), "30d");
    expect(history.location.search).toBe("?currentPage=1&searchTerm=sofa&timespan=30d&lastUsedAction=filter");
    press("[data-tracking-code=open]");
    expect(history.location.search).toMatch(/sofa&timespan=30d&lastUsedAction=openTabs&orders=open$/);
    press(".sc__reset-filter");
    expect(history.location.search).toBe("?currentPage=1&searchTerm=sofa&orders=open");
    fill(page.querySelector("input"), "");
    expect(history.location.search).toBe("?currentPage=1&orders=open");
  });

  it("draws nothing but the field while the customer types", async () => {
    const { page, shows } = showOrders("/all", nothing);
    await shows("no.orders.headline");
    // The first letter also ends what the answer has left to draw in the background.
    fill(page.querySelector("input"), "s");
    // The filter bar looks at the calendar whenever the page is drawn.
    const drawings = vi.spyOn(Date.prototype, "getFullYear");

    fill(page.querySelector("input"), "sofa");
    expect([page.querySelector("input")?.value, drawings.mock.calls.length]).toEqual(["sofa", 0]);
    // The counter-check: a filter does redraw the bar, so the zero above can't come from a spy
    // that misses the drawings.
    fill(page.querySelector("select"), "30d");
    expect(drawings).toHaveBeenCalled();
  });

  // The columns are the query, the answer, the text expected and whether search tips are shown. A
  // 401 keeps its own message, while an empty 500 and a lost connection share one. A 404 for
  // filtered returns reads as an empty list, with `2023Y` told as 2023. `%#` numbers the cases, as
  // some queries repeat.
  it.each<[string, Answer, string, boolean]>([
    ["lastUsedAction=search", refused(401), "errorCode401", false],
    ["lastUsedAction=search", () => empty(500), "errorCode500", false],
    ["lastUsedAction=search", lost, "errorCode500", false],
    ["lastUsedAction=search", nothing, "termnotfound", true],
    [
      "lastUsedAction=filter&additionalFilter=return&timespan=2023Y",
      refused(404),
      "No returns in 2023",
      true,
    ],
    ["lastUsedAction=filter&timespan=30d", nothing, "No orders in 30 days", false],
    ["lastUsedAction=openTabs", nothing, "no.open.orders", false],
  ])("says why nothing is listed: %s, %#", async (query, answer, text, hasTips) => {
    const { shows, all } = showOrders(`/all?${query}`, answer);
    await shows(text);
    expect(all(".sc__tips").length > 0).toBe(hasTips);
  });

  // The slash in `A/1` has to be encoded, or it would split the number into two parts of the path.
  // On phones the new address fits none of the four routes mounted here, hence no products;
  // elsewhere the address stays and the row unfolds with one.
  it.each([
    [true, "/account/orders/A%2F1/W1", 0],
    [false, "/all", 1],
  ])(
    "opens a suborder's page on phones, and unfolds its row elsewhere: %s",
    async (isMobile, path, products) => {
      // Has to be set before the shop is shown, as the pages are drawn for the device at once.
      setEnvironment({ isMobile });
      const orders = [purchase("A/1", { type: "return" }), purchase("")];
      const { all, press, history } = showOrders("/all", () => json({ orders }));
      await expect.poll(() => all(".sc__order")).toHaveLength(2);
      expect(all(".sc__suborder")).toHaveLength(1);

      press(".sc__image-filter-grey");

      expect(history.location.pathname).toBe(path);
      await expect.poll(() => all(".sc__ordered-product")).toHaveLength(products);
    },
  );
});

describe("the page of a suborder", () => {
  // Answers the search for the order but loses everything else, such as the request for the order
  // status. `last` should be a text that comes with the order, so that the test starts on a filled
  // page.
  async function showSuborder(order: OnlineOfflineOrder, last: string) {
    const shop = showOrders("/all/A", (path) =>
      path.startsWith("/orders/") ? json({ orders: [order] }) : lost(),
    );
    await shop.shows(last);
    return shop;
  }

  // The answer takes the number from the last letter of the path, so a search for `B` finds the
  // purchase `B`, while `C` is lost.
  it("never shows the suborder of an earlier page, and searches for one that is not listed", async () => {
    const { shows, go, page, asked } = showOrders("/all/A", (path) =>
      path.endsWith("=C") ? lost() : json({ orders: [purchase(path.slice(-1))] }),
    );
    await shows("Goods of A");
    go("/all/B");
    // Checked without waiting, while the request for B is still open: neither the old goods nor a
    // notice that there is no order may be seen.
    expect(page.textContent).not.toMatch(/Goods of A|no\.order\./);
    await shows("Goods of B");
    go("/all/C");
    await shows("errorCode500");

    expect(page.textContent).not.toContain("Goods of");
    expect(asked[0]).toBe("/orders/onlineoffline?type=&searchparameter=A");
  });

  it.each([
    ["/all", "Goods of A/1?%"],
    ["/shop", "Sofa"],
  ])("finds a number with any sign below %s", async (path, goods) => {
    // Slash, question mark and percent sign each have a meaning in an address. They must be
    // encoded exactly once: `A%2F1%3F%25`.
    const number = "A/1?%";
    // One answer serves both pages: the shop's page reads `code` and `entries`, the other one
    // `orders`.
    const { shows, asked, page } = showOrders(`${path}/A%2F1%3F%25/W%2F1`, () =>
      json({ code: number, entries: [{ product: { name: "Sofa" } }], orders: [purchase(number)] }),
    );
    await shows(goods);
    // One page puts the number into the path and the other into a query parameter, hence a slash
    // or an equals sign before it.
    expect(asked[0]).toMatch(/[/=]A%2F1%3F%25$/);
    expect(page.textContent).toContain("W/1");
  });

  it("links, labels and rates each kind of position in its own way", async () => {
    const ratingData = { ratingEnabled: true };
    // Five positions, but four entries are expected: the accessory refers to product number 1 and
    // goes below the article that has it.
    const positions = [
      article("plain", { positionDetailStatus: "closed", ratingData }),
      article("accessory", { type: "partarticle", referenceId: "1" }),
      article("configured", { productNumber: "2", type: "configuredarticle", positionDetailStatus: "open" }),
      article("rated", { productNumber: "3 ", visible: false, ratingData: { ...ratingData, isRated: true } }),
      article("service", {
        productNumber: "",
        productLink: "",
        type: "service",
        positionDetailStatus: "open",
      }),
    ];
    const { all } = await showSuborder(purchase("A", { positions }), "service");

    // For each entry: its links, the class of its status, whether it has a button, and whether
    // accessories hang below it. `:scope >` keeps the links of nested accessories out of the list.
    const told = () =>
      all(".sc__positions > *").map((entry) => [
        [...entry.querySelectorAll(":scope > .sc__product-row a, :scope > a")].map((link) =>
          link.getAttribute("href"),
        ),
        entry.querySelector(".sc__positiondetailstatus")?.className,
        !!entry.querySelector("button.sc__action-row"),
        !!entry.querySelector(".sc__supplies"),
      ]);
    // The configured article has no link although it has an address, and the service shows no
    // status although it is open. The rated one is not visible, so only its ratings are linked,
    // with the space cut from `3 `; having been rated, it leads to the ratings and not to the form
    // for a new one.
    await expect.poll(told).toEqual([
      [["/p/1", "/p/1", "/p/1", "/p/1/ratings/submit"], "sc__positiondetailstatus sc__-done", false, true],
      [[], "sc__positiondetailstatus sc__-inprogress", true, false],
      [["/p/3/ratings"], undefined, false, false],
      [[], undefined, true, false],
    ]);
  });

  // A collected group gets the box of the store, a cancelled one grey pictures, and a cash sale no
  // frame at all, even though it is a self-service group too.
  it.each<[string, Partial<PositionGroup>, SubOrder, string[]]>([
    ["collected", { isSelfservice: "true", status: "open" }, {}, ["store-box", "-inprogress", "show-more"]],
    ["delivered", { isSelfservice: "false" }, {}, ["-done", "show-more"]],
    ["cancelled", { type: "reversal" }, {}, ["-cancelled", "show-more", "image-filter-grey"]],
    ["a cash sale", { isSelfservice: "true" }, { subOrderType: "bv" }, []],
  ])("frames a group that is %s", async (_name, group, own, expected) => {
    const { all } = await showSuborder(purchase("A", group, own), "Goods of A");
    // The filter keeps this order, so the expected marks above must be written in the same one.
    const marks = ["store-box", "-inprogress", "-done", "-cancelled", "show-more", "image-filter-grey"];
    expect(marks.filter((mark) => all(`.sc__${mark}`).length > 0)).toEqual(expected);
  });

  it("opens only documents that say so and lie on the web", async () => {
    const documents = [
      { name: "Invoice", downloadAble: "true", downloadInformation: "https://files.test/1.pdf" },
      { name: "Invoice", downloadAble: true, downloadInformation: "https://files.test/2.pdf" },
      { name: "Script", downloadAble: "true", downloadInformation: " javascript:alert(1)" },
      { name: "Call", downloadAble: "true", downloadInformation: "tel:0900" },
    ];
    // Replaced so that no window is opened, and so that the calls can be compared.
    const open = vi.spyOn(window, "open").mockReturnValue(null);
    const { all, press } = await showSuborder(purchase("A", {}, { documents }), "Goods of A");

    // The documents have to be unfolded before they can be clicked.
    press(".sc__show-more");
    for (const place of [1, 2, 3, 4]) press(`.sc__datasheet-item:nth-child(${place})`);

    expect(all(".sc__datasheet-item")).toHaveLength(4);
    // All four are listed, but one opens: the flag must be the text `true`, not the boolean, and
    // the address must be one of the web, which leaves out `javascript:` and `tel:`.
    expect(open.mock.calls).toEqual([["https://files.test/1.pdf", "_blank"]]);
  });

  it("tells apart documents and accessories that are named alike", async () => {
    // React reports children with the same key through `console.error`, so a silent console shows
    // that the keys differ.
    const warnings = vi.spyOn(console, "error");
    const accessory = article("Feet", { productNumber: "2", type: "partarticle", referenceId: "1" });
    const sofa = article("Sofa", { documents: [{ name: "Plan" }, { name: "Plan" }] });
    const { all } = await showSuborder(purchase("A", { positions: [sofa, accessory, accessory] }), "Feet");

    // Two plans and two accessories make four; a smaller number would mean that equal names had
    // been merged.
    expect(all(".sc__datasheet-item, .sc__supplies .sc__ordered-product")).toHaveLength(4);
    expect(warnings).not.toHaveBeenCalled();
  });

  // The request for the status is lost here, as `showSuborder` answers only searches, so this goes
  // through the failing case. The second click comes while the first request is still running and
  // must not start another.
  it("asks once for the status, and goes on to it also after a failure", async () => {
    const { press, history, asked } = await showSuborder(purchase("A"), "Goods of A");

    press("[data-tracking-scope=orderStatusRequest]");
    press("[data-tracking-scope=orderStatusRequest]");

    await expect.poll(() => history.location.pathname).toBe("/orderstatus/overview");
    // The first request is the one for the order itself. The last name comes from the billing
    // address in `purchase`.
    expect(asked.slice(1)).toEqual(["/orderstatus/A?lastname=Muster"]);
  });
});

describe("the history of the online shop", () => {
  // The quantity and the delivered amount differ on purpose, to tell which one the page shows: 2.5
  // and not 3.
  const details: ShopSubOrder = {
    code: "A",
    invoiceUrl: "https://files.test/A.pdf",
    subTotal: { formattedValue: "100" },
    deliveryCost: { value: 0, formattedValue: "free" },
    paymentCost: { value: -2 },
    voucherSum: { value: 10 },
    entries: [
      {
        quantity: 3,
        unitBasedCalculation: { deliveryAmount: 2.5 },
        product: { code: "1", name: "Tiles", attributes: { dimensions: { strRepresentation: "50/50/1" } } },
      },
    ],
  };

  // The address counts from 1 and the request from 0: page 3 is asked for as 2, and page 0 doesn't
  // fall below 0. Foreign parameters such as `ref` are not passed on.
  it.each<[string, Answer, number, string]>([
    ["", nothing, 0, "Nothing ordered"],
    ["?currentPage=3&ref=x", nothing, 2, "Nothing ordered"],
    ["?currentPage=0", lost, 0, "errorCode500"],
  ])("counts pages from 0 for the address %j", async (query, answer, page, text) => {
    const { asked, shows } = showOrders(`/shop${query}`, answer);
    await shows(text);
    expect(asked).toEqual([`/orders?currentPage=${page}`]);
  });

  it("loads the details of a row that is unfolded in the desktop shop", async () => {
    setEnvironment({ isMobile: false });
    // The list knows only the suborder's code, so anything seen of its products must have come
    // with the details.
    const orders = [{ code: "1", invoicesReady: true, subOrders: [{ code: "A" }] }];
    const { all, press, shows } = showOrders("/shop", (path) =>
      json(path === "/orders/A" ? details : { orders }),
    );
    await expect.poll(() => all(".sc__suborder")).toHaveLength(1);

    press("[data-tracking-code=showMore]");

    // The dimensions `50/50/1` from the details, written out for the customer.
    await shows("50x50x1cm");
    expect(all("[data-tracking-scope=order-confirmation]")).toEqual([]);
  });

  it("shows entries and costs under their own address only", async () => {
    const { all, shows, go, page } = showOrders("/shop/A/1", (path) =>
      path === "/orders/A" ? json(details) : refused(404)(),
    );
    await shows("2.5");
    const costs = all(".sc__cost-details .sc__cost-line").map(({ textContent }) => textContent.trim());
    // The voucher sum of 10 is shown as a deduction, in the price format of the country set in
    // `showOrders`.
    expect(costs).toEqual(["100", "0", "€ -10,-", ""]);

    go("/shop/B/1");
    // Checked before the answer for B can come, so the entries of A must vanish with their address
    // and not only when new data arrives.
    expect(page.textContent).not.toContain("Tiles");
    await shows("no.order.headline");
    // After the 404 neither products nor an invoice link of the earlier order may come back.
    expect(all(".sc__ordered-product, .sc__invoice")).toEqual([]);
  });
});
