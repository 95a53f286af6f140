/*
 * Runs the contact center's routes in a small shop against a made-up back end, from the question
 * tree through the two-step form to the thanks. The function open draws Frame at an address,
 * answers requests by the last part of their URL, and returns helpers that act on the newest page.
 * Tests press, type and move through the history, then look at the page, the store and the request
 * bodies. Pages overlap for a moment while one replaces another, so many tests wait for
 * onlyOnePageIsLeft before they go on. Answers that are held back let a test act while a request
 * is still under way.
 */
import { forgetCustomer } from "@app/actions/account/customer";
import { openModal } from "@app/actions/modal";
import { ContentContainer } from "@app/components/app/ContentContainer";
import { useAppSelector } from "@app/store/hooks";
import { accepted } from "@app/testing/basketShop";
import { heldBack } from "@app/testing/productShop";
import { showInShop } from "@app/testing/showInShop";
import type { ContactCenterQuestion } from "@core/contact/types";
import { useAppContext } from "@core/react/AppContext";
import { useLocation } from "@core/router/RouterContext";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { addFile } from "@shared/actions/files";
import { keyBy } from "es-toolkit";
import { beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import SharedContactCenterRoutes from "./SharedContactCenterRoutes";

/**
 * A function and not a finished Response, as the body of a Response can be read only once and a
 * test may ask for the same answer twice.
 */
type Answer = () => Response | Promise<Response>;

/**
 * The questions form a tree by their codes alone. Two oddities are meant to be met: root names a
 * child "lost" that has no entry, and hen and egg are each other's parent and child, so following
 * parents without a stop would go round for good.
 */
const tree: ContactCenterQuestion[] = [
  { code: "root", childrenCodes: ["delivery", "lost", "other"] },
  { code: "delivery", title: "Delivery", parentCode: "root", childrenCodes: ["late", "early"] },
  { code: "late", title: "Late", parentCode: "delivery", cmsFaqComponentCode: "faq-late" },
  { code: "early", title: "Early", parentCode: "delivery", cmsFaqComponentCode: "faq-early" },
  { code: "other", title: "Other", parentCode: "root" },
  { code: "hen", title: "Hen", parentCode: "egg", childrenCodes: ["egg"] },
  { code: "egg", title: "Egg", parentCode: "hen", childrenCodes: ["hen"] },
];

const faq = (code: string) => () => accepted({ components: [{ code, title: code }] });
/**
 * The refusal lies in the body, as success: false with a list of errors, unlike the 404 that one
 * test uses for a missing tree.
 */
const refusal = (...errors: object[]) => json({ success: false, errorDetails: { errors } });
/**
 * She has no title, postal code or town, so these fields stay empty in the form and are sent as
 * empty strings.
 */
const mia = {
  anonymous: false,
  firstname: "Mia",
  lastname: "Muster",
  phone1: "01234",
  email: "mia@shop.test",
};

/**
 * Keys are the last part of a request's URL. A test's own answers go before these, and a request
 * that neither knows gets an empty accepted answer.
 */
const backEnd: Record<string, Answer> = {
  contactcenter: () => accepted({ questionMap: keyBy(tree, ({ code }) => code) }),
  subsidiaries: () => accepted({ subsidiaries: [{ code: "S1", name: "Graz" }] }),
  "faq-late": faq("faq-late"),
  "faq-early": faq("faq-early"),
};

/** As in the shop, a page that is left stays a moment under the next. */
function Frame() {
  const location = useLocation();
  // The shop's frame is drawn anew for reasons of its own, such as a dialog.
  useAppSelector(({ modal }) => modal.open);
  // Other addresses, such as /cart and /helpcenter, draw an empty page, which is enough for a test
  // to leave the contact center and come back.
  return (
    <ContentContainer history={useAppContext().history} location={location}>
      {location.pathname.startsWith("/kontaktcenter") && <SharedContactCenterRoutes location={location} />}
    </ContentContainer>
  );
}

function open(path: string, answers: Record<string, Answer> = {}) {
  const nameOf = (url: string) => url.split("/").at(-1) ?? "";
  // The name is looked up in the test's answers first, then in backEnd: with an email answer given
  // to open, a URL ending in /email gets that one.
  const sent = answerRequests(
    ({ url }) => (answers[nameOf(url)] ?? backEnd[nameOf(url)])?.() ?? accepted({}),
  );
  const { page, store, history } = showInShop(<Frame />, {
    address: `/kontaktcenter${path}`,
    config: testConfig({ baseUrl: "https://shop.test", countryCode: "at" }),
    messages: { "mobile.error.message.default": "Try again." },
  });

  // While one page replaces another both are in the document; the last child is the newer one, so
  // a helper does not find a field or button of the page that is going.
  const all = <Found extends HTMLElement>(selector: string) => [
    ...page.querySelectorAll<Found>(`.transition-group__content:last-child ${selector}`),
  ];
  // Waits until the selector finds something, so a test need not know when a page or an answer has
  // arrived.
  const find = <Found extends HTMLElement>(selector: string) => vi.waitUntil(() => all<Found>(selector)[0]);
  const field = (name: string) => find<HTMLInputElement>(`[name="${name}"]`);
  // Controls are found by their tracking attributes. Without a code the first control of that
  // scope is pressed, as for "submit" and "back".
  async function press(scope: string, code?: string) {
    const control = await find(
      `[data-tracking-scope="${scope}"]${code === undefined ? "" : `[data-tracking-code="${code}"]`}`,
    );
    update(() => control.click());
  }
  // Fields are awaited one after the other, since a later one may not be drawn yet when the first
  // is filled.
  async function type(values: Record<string, string>) {
    for (const [name, value] of Object.entries(values)) fill(await field(name), value);
  }

  return {
    store,
    history,
    all,
    find,
    field,
    press,
    type,
    texts: (selector: string) => all(selector).map((found) => found.textContent),
    go: (to: string) => update(() => history.push(to)),
    logIn: () => update(() => store.dispatch({ type: "SHARED_GET_CURRENT_USER_SUCCESS", data: mia })),
    // Fills the first step and submits it. Only the given fields are touched: write({}) sends on
    // what is already there, and write({ orderCode: "4711" }) leaves the message alone.
    async write(values: Record<string, string> = { message: "Hello" }) {
      await type(values);
      await press("submit");
    },
    onlyOnePageIsLeft: () =>
      expect.poll(() => page.querySelectorAll(".transition-group__content").length).toBe(1),
    // Gives the bodies in the order of sending, so the length of the result is the number of
    // requests made under that name.
    sentTo: (name: string) => sent.filter(({ url }) => nameOf(url) === name).map(({ body }) => body),
    listedErrors: () => store.getState().sharedErrors.errors.map(({ message }) => message),
  };
}

/** The second step, for Mia, who wants an e-mail. */
async function openForm(answers?: Record<string, Answer>) {
  // The question "other" has no children, so its page offers the message form at once. The login
  // comes before the message is submitted, so the second step opens with Mia's data known.
  const shop = open("/other", answers);
  shop.logIn();
  await shop.write();
  await shop.press("contactOption", "email");
  return shop;
}

beforeEach(() => setEnvironment({ isNative: true, isMobile: true }));

describe("the question tree", () => {
  // Unknown codes lead to the start, and so do the form and the thanks when nothing has been
  // written. "constructor" is a name that plain objects inherit, so it must not pass for a
  // question in the map. The child "lost" has no entry and is left out of the list.
  it.each(["", "/root", "/constructor", "/form", "/danke"])(
    "shows its first questions at '%s'",
    async (path) => {
      const shop = open(path);
      await expect.poll(() => shop.texts(".sc__question-list li")).toEqual(["Delivery", "Other"]);
    },
  );

  // The way starts with kontaktcenter, goes down through the parents and ends with the question;
  // one that has children adds a further step with its own code. For hen the parent is egg, whose
  // parent is hen again, and there the way stops. Just one step is marked as current.
  it.each([
    ["", ["kontaktcenter", "root"], "kontaktcenter"],
    ["/delivery", ["kontaktcenter", "delivery", "delivery"], "delivery"],
    ["/late", ["kontaktcenter", "delivery", "late"], "late"],
    ["/hen", ["kontaktcenter", "egg", "hen", "hen"], "hen"],
  ])("shows the way to '%s'", async (path, steps, current) => {
    const shop = open(path);
    // A question with children shows a list, one without shows a form; either means that the tree
    // has arrived.
    await shop.find(":is(ul.sc__question-list, form)");
    const codes = (selector: string) => shop.all(selector).map(({ dataset }) => dataset.trackingCode);
    expect(codes('.sc__step[role="link"]')).toEqual(steps);
    expect(codes('[aria-current="step"]')).toEqual([current]);
  });

  // Without a tree there is no question to choose, yet the message is taken and the last link of
  // the way leads back to the start.
  it("says that it is missing, and takes a message all the same", async () => {
    const shop = open("", { contactcenter: () => json({}, 404) });
    await expect.poll(shop.listedErrors).toEqual(["Try again."]);
    await shop.write();
    expect(shop.history.location.pathname).toBe("/kontaktcenter/form");
    update(() => shop.all('.sc__step[role="link"]').at(-1)?.click());
    expect(shop.history.location.pathname).toBe("/kontaktcenter");
  });

  // The page of "late" is still in the document when "early" opens, and its going must not clear
  // the newer answers. The counts at the end show that the tree and the answers were requested
  // once, though the customer went to the form and back.
  it("keeps the answers of a question when the page before it goes, and for the next step", async () => {
    const shop = open("/late");
    await expect.poll(() => shop.texts(".sc__cmsfaqcomponent")).toEqual(["faq-late"]);
    shop.go("/kontaktcenter/early");
    await shop.onlyOnePageIsLeft();
    await expect.poll(() => shop.texts(".sc__cmsfaqcomponent")).toEqual(["faq-early"]);
    await shop.write();
    await shop.onlyOnePageIsLeft();
    expect(shop.texts(".sc__cmsfaqcomponent")).toEqual(["faq-early"]);
    await shop.press("ContactCenterQuestion", "early");
    expect(shop.texts(".sc__cmsfaqcomponent")).toEqual(["faq-early"]);
    expect([shop.sentTo("contactcenter").length, shop.sentTo("faq-early").length]).toEqual([1, 1]);
  });

  it("shows no late answers under another question", async () => {
    const late = heldBack(faq("faq-late"));
    const shop = open("/late", { "faq-late": late });
    // The request has to be out before the customer moves on, or there would be no late answer to
    // ignore.
    await expect.poll(() => shop.sentTo("faq-late").length).toBe(1);
    shop.go("/kontaktcenter/other");
    late.release();
    await shop.onlyOnePageIsLeft();
    expect(shop.store.getState().sharedCms).toMatchObject({ components: null, componentLoading: false });
  });

  // The phone type needs its feature switched on; otherwise the subsidiary type stands. The third
  // query ends in an incomplete percent escape, which decodeURIComponent rejects with an error,
  // and must lead to the same default.
  it.each([
    ["?contacttype=Phone", true, "PHONE"],
    ["?contacttype=phone", false, "SUBSIDIARY"],
    ["?contacttype=%E0%A4%A", true, "SUBSIDIARY"],
  ])("takes from %s, with call backs %s, the type %s", (query, enabled, contactType) => {
    window.history.replaceState(null, "", query);
    // Puts the address back even when the test fails, so the query does not reach the tests after
    // it.
    onTestFinished(() => window.history.replaceState(null, "", "?"));
    const { store } = open("");
    const features = [{ code: "dudivev.contact.center.ringback.shown", enabled }];
    update(() => store.dispatch({ type: "SHARED_GET_ALL_FEATURES" }));
    update(() => store.dispatch({ type: "SHARED_GET_ALL_FEATURES_SUCCESS", data: { features } }));
    expect(store.getState().sharedContactCenter.contactType).toBe(contactType);
  });
});

describe("what was typed", () => {
  it("stays while the customer looks at another page", async () => {
    const shop = open("/other");
    await shop.type({ message: "Half a" });
    shop.go("/helpcenter");
    await shop.onlyOnePageIsLeft();
    update(() => shop.history.back());
    // The field is a new element by now, so the text must have been kept outside the page that was
    // left.
    expect((await shop.field("message")).value).toBe("Half a");
  });

  it("stays in its own field when the frame is drawn anew", async () => {
    const shop = open("/other");
    const field = await shop.field("message");
    await shop.type({ message: "Half a" });
    // Opening a dialog changes what Frame reads from the store and draws it anew. A field mounted
    // afresh might show the same text, so the test also asks whether the old element is still
    // connected.
    update(() => void shop.store.dispatch(openModal({ title: "Hello" })));
    expect([field.isConnected, field.value]).toEqual([true, "Half a"]);
  });

  it("is not overwritten by the customer's data, the stores or another contact type", async () => {
    const subsidiaries = heldBack(() => accepted({ subsidiaries: [{ code: "S1", name: "Graz" }] }));
    const shop = open("/other", { subsidiaries });
    await shop.write();
    // The phone number is typed before the login and the stores arrive. Mia's own number is 01234,
    // so 09876 shows that typed text wins, while the untouched first name is filled from her data.
    await shop.type({ phone1: "09876" });
    shop.logIn();
    subsidiaries.release();
    await shop.find('option[value="S1"]');
    await shop.press("contactOption", "email");
    expect([(await shop.field("firstname")).value, (await shop.field("phone1")).value]).toEqual([
      "Mia",
      "09876",
    ]);
  });

  // The form was first opened without an order number, so what it kept from then must not hide the
  // one added later.
  it("includes an order number that was added after a step back", async () => {
    const shop = await openForm();
    await shop.press("back");
    await shop.onlyOnePageIsLeft();
    await shop.write({ orderCode: "4711" });
    expect((await shop.field("orderCode")).value).toBe("4711");
  });

  it("is forgotten at a logout, also by the form that is open", async () => {
    const shop = await openForm();
    await shop.onlyOnePageIsLeft();
    // A file is attached so that all three places have something to lose: the form texts, the
    // files and the contact data. The form on show must not write its text back while it is being
    // left.
    update(() => shop.store.dispatch(addFile(new File(["x"], "a.pdf"))));
    update(() => shop.store.dispatch(forgetCustomer()));
    await shop.onlyOnePageIsLeft();
    const { sharedForms, sharedFiles, sharedContactCenter } = shop.store.getState();
    expect([sharedForms, sharedFiles.files, sharedContactCenter.contactCenterData]).toEqual([{}, [], {}]);
    expect(shop.history.location.pathname).toBe("/kontaktcenter");
  });

  it("is forgotten at a logout without the questions that are on show", async () => {
    const shop = open("/delivery");
    await shop.find("ul.sc__question-list");
    update(() => shop.store.dispatch(forgetCustomer()));
    // Read without waiting: the tree is no customer data and has to outlast the logout.
    expect(shop.texts(".sc__question-list li")).toEqual(["Late", "Early"]);
  });
});

describe("sending", () => {
  it.each([
    ["subsidiary", ["subsidiaryCode", "firstname", "lastname", "email", "phone1"]],
    ["email", ["firstname", "lastname", "email"]],
    ["phone", ["firstname", "lastname", "email", "phone1"]],
  ])("for the type %s needs %s, also when the page opens with it", async (type, needed) => {
    const shop = open("/other");
    const features = [{ code: "dudivev.contact.center.ringback.shown", enabled: true }];
    // The phone type can be chosen only while this feature is on.
    update(() => shop.store.dispatch({ type: "SHARED_GET_ALL_FEATURES_SUCCESS", data: { features } }));
    await shop.write();
    await shop.press("contactOption", type);
    // Going back and writing again opens the form a second time with the type already chosen, so
    // the required fields must be right from the start and not just after a change of type.
    await shop.press("back");
    await shop.write();
    await shop.press("submit");
    expect(shop.all<HTMLInputElement>('[name][aria-invalid="true"]').map(({ name }) => name)).toEqual(needed);
  });

  it("goes out once, without the store of another contact type", async () => {
    const email = heldBack(() => accepted({}));
    const shop = await openForm({ email });
    await shop.press("contactOption", "subsidiary");
    await shop.find('option[value="S1"]');
    // The store is chosen and then the type changed to email, so the request compared below must
    // come without a subsidiaryCode.
    await shop.type({ subsidiaryCode: "S1" });
    await shop.press("contactOption", "email");
    const town = await shop.field("town");
    const enter = () => town.dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
    // Two Enters while the answer is held back must make one request. The third, after the thanks
    // have appeared, goes to a field of the form that is just leaving.
    update(enter);
    update(enter);
    await expect.poll(() => shop.sentTo("email").length).toBe(1);
    email.release();
    await shop.find(".sc__thank-you");
    update(enter);
    await shop.onlyOnePageIsLeft();

    // The contact data travel as JSON text in one part of a FormData body, which leaves room for
    // files beside it.
    const requests = shop
      .sentTo("email")
      .map((body) => body instanceof FormData && JSON.parse(String(body.get("emailContactData"))));
    // The anonymous flag belongs to the account and is not sent; everything else of Mia's is
    // expected unchanged, with the untouched fields as empty strings.
    const { anonymous: _, ...person } = mia;
    const blank = { title: "", postalcode: "", town: "", orderCode: "" };
    expect(requests).toEqual([{ message: "Hello", contactCenterQuestionCode: "other", ...person, ...blank }]);
    expect(shop.all('.sc__step[role="link"]')).toEqual([]);
  });

  // The last two columns are the errors in the general list and those beside a field. Only a field
  // on show with a text gets its own mark: the message belongs to the first step and the store to
  // another type, so both are listed. A refusal without a text is listed too, as an empty message.
  it.each<[string, Answer, string[], string[]]>([
    ["a lost connection", () => Promise.reject(new TypeError("offline")), ["Try again."], []],
    ["a refused field", () => refusal({ field: "email", message: "Unknown" }), [], ["Unknown"]],
    ["a refused message", () => refusal({ field: "message", message: "Too long" }), ["Too long"], []],
    ["a hidden field", () => refusal({ field: "subsidiaryCode", message: "Closed" }), ["Closed"], []],
    ["a refusal without a text", () => refusal({ field: "email" }), [""], []],
  ])("tells of %s and stays", async (_, email, listed, marked) => {
    const shop = await openForm({ email });
    await shop.press("submit");
    await expect
      .poll(() => [shop.listedErrors(), shop.texts(".sc__-invalid > .sc__errors")])
      .toEqual([listed, marked]);
    // The store may know of the failure before the page is drawn anew.
    await expect.poll(() => shop.all(".sc__loading-indicator")).toEqual([]);
    expect(shop.history.location.pathname).toBe("/kontaktcenter/form");
  });

  // The history's forward button passes over the first step's submit, so the form has to take up
  // the newer text itself. With "Newer" one request carries that text and the order number 4711;
  // with an empty message the customer ends at the start and nothing is sent.
  it.each([
    ["what was written after a step back", "Newer", "/form", [["Newer", "4711"]]],
    ["nothing when that was taken back", "", "", []],
  ])("sends %s to who comes forward again", async (_, message, page, requests) => {
    const shop = await openForm();
    await shop.onlyOnePageIsLeft();
    update(() => shop.history.back());
    await shop.onlyOnePageIsLeft();
    await shop.type({ message, orderCode: "4711" });
    update(() => shop.history.forward());
    await shop.onlyOnePageIsLeft();
    await expect.poll(() => shop.history.location.pathname).toBe(`/kontaktcenter${page}`);
    if (page) await shop.press("submit");
    await expect.poll(() => shop.sentTo("email").length).toBe(requests.length);
    const sent = shop
      .sentTo("email")
      .map((body) => body instanceof FormData && JSON.parse(String(body.get("emailContactData"))));
    expect(sent.map((request) => [request.message, request.orderCode])).toEqual(requests);
  });

  it("is not offered again by going back, until a new message has been written", async () => {
    const shop = await openForm();
    await shop.press("ContactCenterQuestion", "other");
    await shop.write();
    await shop.press("submit");
    await shop.find(".sc__thank-you");
    await shop.onlyOnePageIsLeft();
    // The thanks stand on the page here, so no dialog may say them again.
    expect(shop.store.getState().sharedModal.content).toBeUndefined();
    update(() => shop.history.back());
    expect(shop.history.location.pathname).toBe("/kontaktcenter/other");
    // The second step back must end at the thanks and not at a form that could send the old
    // message once more.
    update(() => shop.history.back());
    expect(shop.history.location.pathname).toBe("/kontaktcenter/danke");

    shop.go("/kontaktcenter/other");
    await shop.write({ message: "One more" });
    await shop.press("submit");
    await expect.poll(() => shop.sentTo("email").length).toBe(2);
  });

  // The number is how many requests go out in all. The same message counts as sent already, while
  // other words or a new file make it another message.
  it.each<[string, (shop: Awaited<ReturnType<typeof openForm>>) => unknown, number]>([
    ["goes forward again", (shop) => update(() => shop.history.forward()), 1],
    ["submits the same message again", (shop) => shop.write({}), 1],
    ["changes the message", (shop) => shop.write({ message: "Other words" }), 2],
    [
      "attaches a file",
      (shop) => {
        update(() => shop.store.dispatch(addFile(new File(["x"], "x.txt"))));
        return shop.write({});
      },
      2,
    ],
  ])("thanks once, at the end, a customer who goes back and %s", async (_, goOn, requests) => {
    const email = heldBack(() => accepted({}));
    const shop = await openForm({ email });
    await shop.press("submit");
    await expect.poll(() => shop.sentTo("email").length).toBe(1);
    update(() => shop.history.back());
    await goOn(shop);
    await shop.press("submit");
    // The second submit comes while the first answer is still held back, and has to wait for it:
    // even a changed message is not out yet.
    expect(shop.sentTo("email")).toHaveLength(1);
    email.release();
    await expect.poll(() => shop.sentTo("email").length).toBe(requests);
    // The first answer must not bring up a dialog, since the customer is in the form again; the
    // thanks come as a page, at the end. The second release lets go the answer in the cases that
    // send twice.
    expect(shop.store.getState().sharedModal.open).toBeFalsy();
    email.release();
    await expect.poll(() => shop.history.location.pathname).toBe("/kontaktcenter/danke");
    expect(shop.store.getState().sharedModal.open).toBeFalsy();
  });

  // The answer arrives when the customer is already at /cart. The address must stay as it is, so
  // the thanks come in a dialog instead of the page.
  it("does not fetch back a customer who has gone on, but thanks them there", async () => {
    const email = heldBack(() => accepted({}));
    const shop = await openForm({ email });
    await shop.press("submit");
    await expect.poll(() => shop.sentTo("email").length).toBe(1);
    shop.go("/cart");
    email.release();
    await shop.onlyOnePageIsLeft();
    expect(shop.history.location.pathname).toBe("/cart");
    await expect.poll(() => shop.store.getState().sharedModal.content).toBeTruthy();
  });
});
