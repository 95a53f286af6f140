/*
 * Tests the search layer from the customer's side: typing, suggestions, submitting, redirects,
 * closing and failures. openLayer draws the layer with prepared answers, opens it and returns
 * helpers that type, let time pass, submit and read the page. Requests with a term are logged in
 * order as "suggest term" or "listing term", so a test can also prove that something was not
 * asked. Timeouts are faked once the layer stands, and from then on a test moves them on by hand.
 */
import { closeSearch, openSearch } from "@app/actions/search/searchState";
import { SearchContainer } from "@app/routing/screens";
import { useAppSelector } from "@app/store/hooks";
import { accepted, heldAnswer, lost } from "@app/testing/basketShop";
import { showInShop } from "@app/testing/showInShop";
import type { SettingsSection } from "@core/configuration/configuration";
import { answerRequests } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { listingAnswer } from "@core/testing/sampleListing";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { createPath } from "history";
import { afterEach, expect, it, vi } from "vitest";
import { SearchLayer } from "./SearchLayer";

type Answer = (term: string) => Response | Promise<Response>;

/**
 * vi.mock is hoisted above the imports, so the function it uses has to come from vi.hoisted; an
 * ordinary const would not be initialized yet.
 */
const footerDrawings = vi.hoisted(() => vi.fn(() => null));
vi.mock("@app/components/footer/Footer", () => ({ Footer: footerDrawings }));

// openLayer leaves faked timers behind, and the next test would otherwise start with them.
afterEach(() => vi.useRealTimers());

const keywords = (...labels: string[]) =>
  accepted(labels.map((label) => ({ type: "1keywords", label, url: "x", count: 1 })));
const found = (...codes: string[]) => accepted(listingAnswer(codes));

/**
 * Lets the layer follow the store, so that tests open and close it by dispatching actions.
 */
function Layer() {
  return <SearchLayer isOpen={useAppSelector(({ search }) => search.isSearchOpen)} />;
}

async function openLayer(answers: { suggest?: Answer; listing?: Answer }, settings?: SettingsSection) {
  const asked: string[] = [];
  answerRequests(({ url }) => {
    const { searchParams } = new URL(url);
    const [kind, term] = url.includes("fhsuggest")
      ? (["suggest", searchParams.get("term")] as const)
      : (["listing", searchParams.get("fh_search")] as const);
    // Only a missing parameter ends here. An empty search has the term "", is logged as "listing "
    // and goes on to the prepared answer.
    if (term === null) return accepted({ categories: [{ code: "C1", name: "Sofas" }] });
    asked.push(`${kind} ${term}`);
    // Where a test has prepared nothing, the term itself comes back as the only suggestion.
    return answers[kind]?.(term) ?? keywords(term);
  });
  await SearchContainer.loadScreen?.();
  const { page, store, history } = showInShop(<Layer />, {
    config: testConfig({
      baseUrl: "https://shop.test",
      suggestSearchMinChars: 4,
      suggestSearchResultCount: 3,
      allowEmptySearch: true,
      localizedRoutes: { categories: "kategorien" },
      ...settings,
    }),
    messages: {
      "mobile.search.noresult.infoheadline": "Nothing for <b>{0}</b>",
      "mobile.search.noresult.title": "Nothing",
      "mobile.error.message.default": "Sorry",
    },
  });
  update(() => void store.dispatch(openSearch()));
  const field = page.querySelector("input");
  expect(document.activeElement).toBe(field);
  await vi.waitFor(() => expect(page.querySelector(".emptysearch")).not.toBeNull());
  // Has to come after the wait above, which runs on real time. Only the two timeout functions are
  // faked; dates and intervals stay real.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });

  return {
    store,
    asked,
    field,
    type: (text: string) => fill(field, text),
    /** Also lets answers that have been given arrive. */
    pause: (milliseconds = 500) => vi.advanceTimersByTimeAsync(milliseconds),
    // Unlike submit(), requestSubmit() fires the submit event, so the form's handler runs.
    submit: () => update(() => field?.form?.requestSubmit()),
    press: (selector: string) => update(() => page.querySelector<HTMLElement>(selector)?.click()),
    texts: (selector: string) =>
      Array.from(page.querySelectorAll(selector), ({ textContent }) => textContent),
    address: () => createPath(history.location),
    isOpen: () => store.getState().search.isSearchOpen,
  };
}

it("asks for suggestions after a pause, for a text that is long enough and still there", async () => {
  const { asked, type, pause, press, isOpen } = await openLayer({});
  // The last text has three characters, one short of the configured 4, so nothing is asked
  // although "sofa" was there in between.
  for (const text of ["sof", "sofa", "sof"]) type(text);
  await pause();
  type("sofa");
  // Clearing the field drops the pending request but leaves the layer open.
  press(".input--clear");
  await pause();
  expect([asked, isOpen()]).toEqual([[], true]);

  type("sofa");
  // The second text starts the 500 milliseconds anew, so 499 + 499 brings no request and one more
  // does. The single letter "ä" is asked for although "sof" was not, so the limit doesn't go by
  // visible letters.
  await pause(499);
  type("ä");
  await pause(499);
  expect(asked).toEqual([]);
  await pause(1);
  expect(asked).toEqual(["suggest ä"]);
});

it("draws only the field and the suggestions while the customer types", async () => {
  const { type, pause, texts } = await openLayer({});
  // Forgets the drawings from opening the layer, so that only those caused by typing count.
  footerDrawings.mockClear();
  for (const text of ["s", "so", "sof", "sofa"]) type(text);
  await pause();
  await expect.poll(() => texts(".itemtitle")).toEqual(["sofa"]);
  expect(footerDrawings).not.toHaveBeenCalled();
});

it("unfolds a list until the next key, completes the field, and closes on a link", async () => {
  // Four suggestions come while the shop shows 3, so the fourth waits behind the button that
  // unfolds the list.
  const layer = await openLayer({ suggest: () => keywords("Sofa & Bett", "b", "c", "d") });
  const { asked, field, type, pause, press, texts } = layer;
  type("sofa");
  await pause();
  await expect.poll(() => texts(".itemtitle")).toHaveLength(3);
  press("[data-tracking-code=morekeywords]");
  expect([texts(".itemtitle").length, texts("button")]).toEqual([4, []]);

  press(".searchresults__icon");
  await pause();
  // Taking over a suggestion fills the field and keeps the focus there, but asks nothing new: the
  // log still holds the one request for "sofa".
  expect([field?.value, document.activeElement, asked]).toEqual(["Sofa & Bett", field, ["suggest sofa"]]);
  // One more key, here a space, folds the list back to 3 at once, without waiting for the pause.
  type("Sofa & Bett ");
  expect(texts(".itemtitle")).toHaveLength(3);

  press("[data-tracking-scope=Keyword]");
  expect([layer.address(), layer.isOpen()]).toEqual(["/s?s=Sofa%20%26%20Bett", false]);
});

it("hears no suggestions that come after newer ones, after Enter or after the field was emptied", async () => {
  const old = heldAnswer();
  const { type, pause, submit, texts, asked } = await openLayer({
    suggest: (term) => (term === "newer" ? keywords(term) : old.hold()),
    listing: () => found(),
  });
  // Each entry is something that makes the pending request for "older" outdated, with the
  // suggestions that must remain once its late answer arrives.
  const interruptions: [() => unknown, string[]][] = [
    [() => type("newer"), ["newer"]],
    [submit, []],
    [() => type(""), []],
  ];
  for (const [interrupt, shown] of interruptions) {
    // Two texts without a pause between them make one request, for "older". The three rounds
    // therefore give the 3 requests counted at the end.
    type("olde");
    type("older");
    await pause();
    interrupt();
    await pause();
    await expect.poll(() => [texts(".itemtitle"), texts(".linklist").length]).toEqual([shown, 1]);
    await old.give(() => keywords("older"));
    await pause();
    expect(texts(".itemtitle")).toEqual(shown);
  }
  expect(asked.filter((request) => request === "suggest older")).toHaveLength(3);
});

it.each([
  ["Tisch & Stuhl", found("1"), "/p?s=Tisch%20%26%20Stuhl"],
  ["", found("1"), "/p"],
  ["agb", accepted({ redirectURL: "c/agb" }), "/c/agb"],
])("leads on with the submitted %j, whatever was typed meanwhile", async (term, answer, target) => {
  // Holding the answer leaves time to type something else before it arrives; the target must still
  // follow the submitted term.
  const listing = heldAnswer();
  const { type, submit, texts, address, isOpen, asked } = await openLayer({ listing: listing.hold });
  type(term);
  submit();
  expect(texts(".emptysearch")).toEqual([]);
  type("something else");
  await listing.give(() => answer);
  await expect.poll(isOpen).toBe(false);
  // With the empty term the log entry ends after the space, and the address is "/p" without a
  // query.
  expect([address(), asked[0]]).toEqual([target, `listing ${term}`]);
});

it.each([
  ["in a new window", window, "https://shop.test/"],
  ["in this one where the browser blocks it", null, "https://jobs.test/"],
])("opens a redirect to another site once, %s", async (_, opened, left) => {
  // A window as the result means that the browser opened it, null that it was blocked. Only then
  // may the current page leave for the other site.
  const open = vi.spyOn(window, "open").mockReturnValue(opened);
  const layer = await openLayer({ listing: () => accepted({ redirectURL: "https://jobs.test/" }) });
  // A plain object in place of the location records a new href without any real navigation.
  const page = { protocol: "https:", href: "https://shop.test/" };
  vi.stubGlobal("location", page);
  layer.type("jobs");
  layer.submit();
  await expect.poll(layer.isOpen).toBe(false);
  expect([layer.address(), open.mock.calls]).toEqual(["/", [["https://jobs.test/", "_blank"]]]);
  expect(page.href).toBe(left);
});

it("forgets a search that is still running when the layer is closed", async () => {
  const listing = heldAnswer();
  const { store, type, submit, pause, address } = await openLayer({ listing: listing.hold });
  // Taken before typing, as the measure for what closing has to restore.
  const asOpened = store.getState().search;
  type("sofa");
  submit();
  update(() => void store.dispatch(closeSearch()));
  await listing.give(() => found("1"));
  await pause();
  // Apart from the closed flag and the two product lists, now null, the state equals the one after
  // opening, so nothing of the abandoned term or its late answer remains.
  expect(store.getState().search).toEqual({
    ...asOpened,
    isSearchOpen: false,
    emptySearchTopsellerProducts: null,
    emptySearchRecommendedProducts: null,
  });
  expect(address()).toBe("/");
});

// The first term holds markup and a bare percent sign and has to appear as typed. "bed" is below
// the limit of 4 characters and gets the short notice, and for "sofa" the request itself fails.
it.each([
  ["<i>100%", () => found(), "Nothing for <i>100%"],
  ["bed", () => found(), "Nothing"],
  ["sofa", lost, "Sorry"],
])("stays open and says so when %j leads nowhere", async (term, listing, message) => {
  const { type, submit, pause, texts, isOpen, asked } = await openLayer({ listing });
  type(term);
  submit();
  await pause();
  await expect.poll(() => texts("[role=status] p")).toEqual([message]);
  expect([isOpen(), asked]).toEqual([true, [`listing ${term}`]]);

  // After a dead end the field still works, and new suggestions can be shown.
  type("table");
  await pause();
  await expect.poll(() => texts(".itemtitle")).toEqual(["table"]);
});

// Nothing is submitted here: an empty answer to the suggestion request is enough to bring up the
// tips with the term.
it("helps already while the customer types what nothing fits", async () => {
  const { type, pause, texts } = await openLayer({ suggest: () => keywords() });
  type("Sofa bett");
  await pause();
  await expect.poll(() => texts("[role=status] p")).toEqual(["Nothing for Sofa bett"]);
});

// The setting replaces the true that openLayer starts from. The field was never filled, so
// submitting it would be an empty search.
it("sends no empty search where the shop allows none", async () => {
  const { submit, pause, asked } = await openLayer({}, { allowEmptySearch: false });
  submit();
  await pause();
  expect(asked).toEqual([]);
});
