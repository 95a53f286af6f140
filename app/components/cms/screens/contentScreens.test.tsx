/*
 * Opens the content screens at real addresses and checks what they draw, ask the back end for and
 * report as page views. `visit` does the common work: it stubs the tracking globals, installs the
 * answers, fills the page cache and draws the routes. It returns the shop along with `requested`
 * and `viewed`, which read lists that go on filling. Some tests leave a screen for an address
 * without a route and come back, to see whether it asks again.
 */
import type { RootState } from "@app/reducer/reducers";
import { configureStore } from "@app/store/configureStore";
import { showInShop } from "@app/testing/showInShop";
import type { CmsPageData } from "@core/cms/types";
import type { SettingsSection } from "@core/configuration/configuration";
import { Route } from "@core/router/Route";
import { answerRequests, json, type SentRequest } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { GatewayRecord } from "@core/utils/tagGateway";
import { beforeEach, expect, it, vi } from "vitest";
import HelpCenterRoutes from "../helpcenter/HelpCenterRoutes";
import CmsContentPage from "./CmsContentPage";
import { CmsPage } from "./CmsPage";
import { FrontPage } from "./FrontPage";

/**
 * The codes under `cms` are what the tests build on: `start` and `content` are the pages of two
 * screens, and `bar` is the component that becomes the menu bar.
 */
const settings: SettingsSection = {
  baseUrl: "https://shop.test",
  baseImageUrl: "https://img.test/",
  countryCode: "at",
  cms: { frontpage: "start", contentpage: "content", stickyfooter: "bar", maxGridWidth: 2 },
};

beforeEach(() => {
  globalThis.vokCore.isReady = true;
  // Single tests switch these on before they call `visit`, so they are set back here for the next
  // one.
  setEnvironment({ isNative: false, initialSSRClientRender: false });
});

/**
 * The title is also the text of the only paragraph, so one look at the paragraph tells which page
 * was drawn: `agb` gives "About agb".
 */
const textPage = (code: string, title = `About ${code}`): CmsPageData => ({
  code,
  title,
  contentSlots: [{ components: [{ className: "RESTCmsParagraphComponentDTO", content: `<p>${title}</p>` }] }],
});

interface Visit {
  /** Pages in the cache. */
  cached?: CmsPageData[];
  /** What another request has left behind. */
  error?: RootState["cms"]["error"];
  answer?: (request: SentRequest) => Response | Promise<Response>;
}

/** Opens an address; what it asked the back end for and reported fills the lists. */
function visit(address: string, { cached = [], error = null, answer }: Visit = {}) {
  // The shop's tracking writes into this very array once it is stubbed as a global, which has to
  // happen before the screens are drawn.
  const views: GatewayRecord[] = [];
  vi.stubGlobal("edWrapper", []);
  vi.stubGlobal("_trackgate", views);
  // Without an `answer` of its own a test gets a page for whatever was asked: the last part of the
  // address is taken as the code.
  const requests = answerRequests(
    (request) => answer?.(request) ?? json({ data: textPage(request.url.split("/").at(-1) ?? "") }),
  );
  // Starts from the reducer's own initial state, so only the error and the cached pages differ
  // from a fresh shop.
  const cms: RootState["cms"] = {
    ...configureStore().getState().cms,
    error,
    cmsPages: cached.map((page) => ({ id: page.code, data: page })),
  };
  const shop = showInShop(
    <>
      <Route path="/" exact component={FrontPage} />
      <Route path="/c/:code" component={CmsPage} />
      <Route path="/content" component={CmsContentPage} />
      <Route path="/(helpcenter|helpcenteroverview)" component={HelpCenterRoutes} />
    </>,
    { address, config: testConfig(settings, ["tracking"]), state: { cms } },
  );
  return {
    ...shop,
    // A function, because requests are still added after `visit` has returned. An address ending
    // in `/cms/page/agb` is shortened to `page/agb`.
    requested: () => requests.map(({ url }) => url.split("/cms/")[1]),
    viewed: () => views.filter((view) => view !== "submit"),
  };
}

/** Everything that has been asked for has arrived and is drawn. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 30)).then(() => update(() => {}));

it.each([
  ["/", "start"],
  ["/c/agb", "agb"],
  ["/content", "content"],
  ["/helpcenter/code/delivery", "delivery"],
  ["/helpcenteroverview/code/help", "help"],
])("loads the page of %s and reports it once", async (address, code) => {
  // The error left by an earlier request must not appear on a page that has not been asked for
  // yet.
  const { page, requested, viewed } = visit(address, { error: { errors: [{ message: "An old error" }] } });
  expect(page.querySelector(".error404")).toBeNull();
  await vi.waitFor(() =>
    expect(page.querySelector(".cmsparagraphcomponent")?.textContent).toBe(`About ${code}`),
  );
  await vi.waitFor(() => expect(viewed()).toHaveLength(1));
  // Waiting until one view is there would miss a second that comes later, so the counts are
  // compared again after a pause.
  await settled();
  expect([requested(), viewed().length]).toEqual([[`page/${code}`], 1]);
});

it("shows a whole page while its products are still on their way", async () => {
  const products = {
    className: "RESTCmsProductCellContainerDTO",
    productProvider: "ASYNC",
    campaign: "weekly",
  };
  // The campaign's answer is a promise that never settles, which holds the products in their
  // loading state while the page itself arrives.
  const { page } = visit("/c/agb", {
    answer: ({ url }) =>
      url.includes("/campaign?")
        ? new Promise(() => {})
        : json({ data: { code: "agb", contentSlots: [{ components: [products] }] } }),
  });
  expect(page.querySelector(".footer")).toBeNull();
  await vi.waitFor(() => expect(page.querySelector(".cmsproductcellcontainer--loading")).not.toBeNull());
  expect(page.querySelector(".footer")).not.toBeNull();
});

// Without a hash four rows (`FIRST_ROWS`) are drawn first and 6 - 4 = 2 follow. With a hash all
// six are drawn at once, so none is late.
it.each([
  ["/", 2],
  ["/#news", 0],
])("draws the start page at %s, %i of its six rows a moment later", (address, late) => {
  const components = Array(6).fill({ className: "RESTCmsParagraphComponentDTO", content: "News" });
  const observer = new MutationObserver(() => {});
  observer.observe(document.body, { childList: true, subtree: true });
  const { page } = visit(address, { cached: [{ code: "start", contentSlots: [{ components }] }] });
  // Rows of the first drawing arrive inside a larger block and are not listed themselves; only
  // rows added to a block already in the document are. The records must be taken before any
  // `await`, or the empty callback would receive them.
  const added = observer.takeRecords().flatMap(({ addedNodes }) => Array.from(addedNodes));
  const rows = Array.from(page.querySelectorAll(".cms__row"));
  expect([rows.length, rows.filter((row) => added.includes(row)).length]).toEqual([6, late]);
});

// A cached page wins over an error in the store: nothing is requested, and the view is reported
// right away.
it("shows a kept page at once, whatever has failed since", async () => {
  const { page, requested, viewed } = visit("/c/agb", {
    cached: [textPage("agb", "Terms")],
    error: { errors: [] },
  });
  expect(page.querySelector(".cmspage")?.textContent).toContain("Terms");
  expect([requested(), viewed().length]).toEqual([[], 1]);
});

it.each(["/c/nothing", "/content", "/helpcenter/code/nothing", "/helpcenter/code/a/b"])(
  "says so when there is nothing at %s",
  async (address) => {
    const { page } = visit(address, { answer: () => json({}, 404) });
    await vi.waitFor(() => expect(page.querySelector(".error404")).not.toBeNull());
    expect(page.querySelector(".cmspage")).toBeNull();
  },
);

// All three answers arrive with success but hold no page: no `data` at all, or an empty one.
it.each([{}, { success: true }, { success: true, data: {} }])(
  "takes the answer %o for no page",
  async (body) => {
    const { page } = visit("/c/agb", { answer: () => json(body) });
    await vi.waitFor(() => expect(page.querySelector(".error404")).not.toBeNull());
  },
);

it.each(["/c/agb", "/content", "/helpcenter/code/agb", "/helpcenteroverview/code/agb"])(
  "says at %s that a page without slots is not there, and asks again when it is opened again",
  async (address) => {
    const whole = textPage(address.split("/").at(-1) ?? "");
    // Read anew at each request, so assigning `data` later changes the next answer.
    let data: object = { ...whole, contentSlots: null };
    const { page, history } = visit(address, { answer: () => json({ data }) });
    await vi.waitFor(() => expect(page.querySelector(".error404")).not.toBeNull());

    data = whole;
    // No route matches this address, so the screen is taken down, and going back mounts it afresh.
    update(() => history.push("/elsewhere"));
    update(() => history.back());
    await vi.waitFor(() => expect(page.querySelector(".cmsparagraphcomponent")).not.toBeNull());
  },
);

it.each(["/", "/c/agb", "/content", "/helpcenter/code/delivery"])(
  "says at %s that the shop can't be reached, and asks again when it is opened again",
  async (address) => {
    let isOnline = false;
    const { page, history } = visit(address, {
      // `fetch` rejects with a `TypeError` when there is no connection, unlike a 404, which is an
      // answer. The two must lead to different notices.
      answer: () => (isOnline ? json({ data: textPage("agb") }) : Promise.reject(new TypeError("offline"))),
    });
    await vi.waitFor(() => expect(page.querySelector(".shop-unreachable")).not.toBeNull());
    expect(page.querySelector(".error404, .error500")).toBeNull();

    isOnline = true;
    update(() => history.push("/elsewhere"));
    update(() => history.back());
    await vi.waitFor(() => expect(page.textContent).toContain("About agb"));
  },
);

it("goes on with what the server has drawn", async () => {
  setEnvironment({ initialSSRClientRender: true });
  // `CmsContentPage` passes `alwaysRequests`, yet the first drawing after the server's must not
  // ask again for the page it already has.
  const { requested, viewed } = visit("/content", { cached: [textPage("content")] });
  await settled();
  expect([requested(), viewed().length]).toEqual([[], 1]);

  // Here the server left only an error and no page. The notice has to be there at once and still
  // be there after everything has settled.
  const missing = visit("/c/nothing", { error: { errors: [] }, answer: () => json({}, 404) });
  expect(missing.page.querySelector(".error404")).not.toBeNull();
  await settled();
  expect(missing.page.querySelector(".error404")).not.toBeNull();
});

it("keeps the phone app's menu bar below the start page, and only there", async () => {
  setEnvironment({ isNative: true });
  const bar = {
    className: "RESTCmsImageComponentDTO",
    code: "bar",
    media: { hashCode: "bar" },
    htmlImageMap: "<area>",
  };
  const start = { code: "start", contentSlots: [{ components: [bar] }] };
  // The component's code equals the `stickyfooter` setting, so it moves from the page into the
  // footer's state and leaves no row behind.
  const { store, history, page } = visit("/", { cached: [start] });
  const footer = () => store.getState().stickyfooter.stickyfooterConfig;
  expect(footer()).toMatchObject({ hidden: false, content: { props: { component: bar } } });
  expect(page.querySelector(".cms__row")).toBeNull();

  update(() => history.push("/c/agb"));
  expect(footer()).toEqual({ hidden: true });
});

it.each(["/cms/page/agb?x=1", "#/c/agb"])(
  "sends links that stand in a text as the editors wrote them to the shop's screens: %s",
  async (address) => {
    // Keeps a real window from opening and records the address instead.
    const open = vi.spyOn(window, "open").mockReturnValue(null);
    const content = [address, "https://out.test/", "tel:+431234"].map((url) => `<a href="${url}">${url}</a>`);
    const { page, history } = visit("/", {
      cached: [
        {
          code: "start",
          contentSlots: [
            { components: [{ className: "RESTCmsIntroBoxComponentDTO", content: content.join("") }] },
          ],
        },
      ],
    });
    await vi.waitFor(() => expect(page.querySelector(".cmsintroboxcomponent")).not.toBeNull());
    const [inside, outside, phone] = page.querySelectorAll<HTMLAnchorElement>(".cmsintroboxcomponent a");
    update(() => outside?.click());
    await vi.waitFor(() => expect(open.mock.lastCall?.[0]).toBe("https://out.test/"));
    expect(history.getCurrentPath()).toBe("/");

    // `defaultPrevented` can become true only for a cancelable event, and the click has to bubble
    // to reach handlers further up. False means that the browser itself handles the phone number.
    const call = new MouseEvent("click", { bubbles: true, cancelable: true });
    update(() => phone?.dispatchEvent(call));
    expect(call.defaultPrevented).toBe(false);

    // Comes last, because it leaves the start page and takes the other links with it. Both
    // spellings must end at `/c/agb`, the first without its query.
    update(() => inside?.click());
    expect(history.getCurrentPath()).toBe("/c/agb");
  },
);
