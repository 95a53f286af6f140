/*
 * Sends reads and writes through started stores and checks the outcome that the caller gets, how
 * often something was sent and what the state then holds. Where the order matters, the test holds
 * the answers back and ends them itself, so that presses, moves and answers come in a chosen
 * sequence. For writes it also moves the customer through a history while the request runs, since
 * that decides whether a dialog tells of the end.
 */
import { outdate, read, readCached } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { startedStore } from "@app/testing/startedStore";
import { loadingFactory } from "@app/utils/reducerFactories";
import type { MenuEntry } from "@core/cms/MenuEntry";
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import type { ProductData } from "@core/product/types";
import { REST_TIMEOUT_ERROR } from "@core/transport/types";
import { write as sharedWrite } from "@shared/actions/writes";
import { createMemoryHistory } from "history";
import { describe, expect, it, vi } from "vitest";

/** A request that ends when the test says so. */
function pending<Answer>() {
  // A promise runs its executor at once, so the real functions have replaced these empty ones
  // before `end` is spread into the result.
  const end = { resolve: (_answer: Answer) => {}, reject: (_reason: unknown) => {} };
  const answer = new Promise<Answer>((resolve, reject) => Object.assign(end, { resolve, reject }));
  // Each call gives the same promise: one answer ends all requests that share this `send`, and an
  // answer given before the call is not lost.
  return { ...end, send: vi.fn(() => answer) };
}

/**
 * What a failure shows when its reason brings no message; an empty list counts as none.
 */
const defaultErrors = [{ message: "Please try again later." }];
/**
 * A refusal that names a field, so a form can show it beside that field.
 */
const fieldError = { errors: [{ field: "email", message: "Taken" }] };
const tree = (code: string) => [{ code, name: code }];
const navigation = "GET_NAVIGATION";

describe("a read", () => {
  // The overtaken request waits for its successor and takes over that one's failure, though its
  // own answer was fine.
  it("lets the newest win, and ends an overtaken one with it", async () => {
    const store = startedStore();
    const [older, newer] = [pending<undefined>(), pending<undefined>()];
    const beforeSuccess = vi.fn();
    const first = store.dispatch(read({ type: navigation, send: older.send, beforeSuccess }));
    void store.dispatch(read({ type: navigation, send: newer.send }));

    older.resolve(undefined);
    // Promise callbacks run before the next immediate, so the older answer has been dealt with by
    // now. The flag must stay up, for the newer request is still on its way.
    await new Promise(setImmediate);
    expect(store.getState().navigation.loading).toBe(true);

    newer.reject({ errors: [{ code: "GONE" }] });
    expect(await first).toEqual({ state: "outdated", failure: { errors: [{ code: "GONE" }] } });
    expect(beforeSuccess).not.toHaveBeenCalled();
  });

  // Running requests are kept by store and by a name made of type and key. "GET_NAVIGATION " and
  // "GET_NAVIGATION other" are therefore two places, and the second store has a list of its own.
  it("is overtaken neither by another key nor in another store", async () => {
    const [store, otherStore] = [startedStore(), startedStore()];
    const send = async () => tree("a");
    const outcomes = await Promise.all([
      store.dispatch(read({ type: navigation, send })),
      store.dispatch(read({ type: navigation, send, key: "other" })),
      otherStore.dispatch(read({ type: navigation, send })),
    ]);
    expect(outcomes.map(({ state }) => state)).toEqual(["done", "done", "done"]);
  });

  it("tells the store nothing once it is given up", async () => {
    const store = startedStore();
    const outcome = store.dispatch(read({ type: navigation, send: async () => tree("a") }));
    // This takes the request off the list of running ones, so its end no longer finds itself
    // there. Nothing has overtaken it, hence an outcome without a failure.
    store.dispatch(outdate(navigation));
    expect(await outcome).toEqual({ state: "outdated" });
    expect(store.getState().navigation.categoriesMapping).toEqual({});
  });

  // Each row gives what `send` rejects with and the failure made of it. A reason that is an answer
  // keeps its other data, here the return code; the others are marked as unanswered.
  it.each([
    ["nothing", undefined, { errors: defaultErrors, unanswered: true }],
    ["an empty list", { errors: [], returnCode: "7" }, { errors: defaultErrors, returnCode: "7" }],
    [
      "an exception",
      new TypeError("no list"),
      { errors: defaultErrors, message: "no list", unanswered: true },
    ],
    [
      "a time-out",
      REST_TIMEOUT_ERROR,
      { errors: defaultErrors, message: REST_TIMEOUT_ERROR, unanswered: true },
    ],
  ])("makes a readable failure of %s, and logs a fault", async (_what, reason, failure) => {
    const log = vi.spyOn(console, "error").mockReturnValue();
    const store = startedStore();
    const outcome = await store.dispatch(read({ type: navigation, send: () => Promise.reject(reason) }));
    expect(outcome).toEqual({ state: "failed", failure });
    expect(store.getState().navigation).toMatchObject({ loading: false, error: failure });
    // Only the exception is a fault in the program and is logged. A time-out or a refusal is a
    // normal end.
    expect(log.mock.calls).toEqual(reason instanceof TypeError ? [[reason]] : []);
  });

  it("does not turn a fault in handling its success into a failure action", async () => {
    const store = startedStore();
    const outcome = store.dispatch(read({ type: navigation, send: async () => tree("a") }));
    // Subscribed after the request has started, so the first action passes and the success action
    // is the one that meets the error.
    store.subscribe(() => {
      throw new Error("A screen is broken.");
    });
    await expect(outcome).rejects.toThrow("A screen is broken.");
    // The reducer has already stored the answer when the subscriber throws. A failure action after
    // it would have set `error`.
    expect(store.getState().navigation).toEqual({
      categoriesMapping: tree("a"),
      error: null,
      loading: false,
    });
  });
});

it("asks for an id once at a time and gives everybody who waits for it the outcome", async () => {
  const store = startedStore();
  const { send, reject } = pending<ProductData>();
  const load = (cacheId: string) => store.dispatch(readCached({ type: "GET_PRODUCT", cacheId, send }));
  // The second "1" joins the first, while "2" is a request of its own: three callers, but two
  // calls of `send`. The single rejection ends both.
  const outcomes = Promise.all([load("1"), load("1"), load("2")]);
  reject(undefined);

  expect((await outcomes).map(({ state }) => state)).toEqual(["failed", "failed", "failed"]);
  expect(send).toHaveBeenCalledTimes(2);
  expect(store.getState().product.productStates["1"]?.productError).toEqual({
    errors: defaultErrors,
    unanswered: true,
  });
});

describe("a write", () => {
  it("sends nothing on a second press, but again after it has ended", async () => {
    const store = startedStore();
    const send = vi.fn(async () => "saved");
    const press = (key?: string) => store.dispatch(write({ type: "SET_MESSAGE", send, key }));
    const outcomes = await Promise.all([press(), press(), press("another text")]);
    // Unlike a cached read, a repeated write does not share the outcome of the running one: it
    // ends as outdated. Another key makes it a different write.
    expect(outcomes.map(({ state }) => state)).toEqual(["done", "outdated", "done"]);
    expect(send).toHaveBeenCalledTimes(2);
    expect(await press()).toEqual({ state: "done", answer: "saved" });
  });

  /** A customer who goes to another page and comes back has a new form before them, which knows nothing. */
  function shopWithHistory() {
    // Replacing the address keeps the customer on the form; a push leaves it, even if they return
    // to the same address afterwards.
    const history = actionTypeEnhancer(createMemoryHistory({ initialEntries: ["/form"] }));
    globalThis.vokCore.History = history;
    const goOn = () => history.push("/elsewhere");
    const goOnAndReturn = () => [goOn(), history.back()];
    const stay = () => history.replace("/form?corrected");
    return { store: startedStore(), moves: { stay, goOn, goOnAndReturn } };
  }

  // The columns are who shows the failure, its reason, and whether a dialog opens for each move. A
  // form can show only a refusal with a field, so other trouble opens a dialog even if the
  // customer stays. A screen shows any failure while it is there, and a caller never leaves it to
  // the dialog.
  it.each([
    [undefined, undefined, { stay: true, goOn: true }],
    [undefined, fieldError, { stay: true, goOn: true }],
    ["form", undefined, { stay: true, goOn: true }],
    ["form", fieldError, { stay: false, goOn: true, goOnAndReturn: true }],
    ["screen", undefined, { stay: false, goOn: true, goOnAndReturn: true }],
    ["caller", undefined, { stay: false, goOn: false }],
  ] as const)(
    "whose failure is shown by %s and is %o opens a dialog when the customer moves: %o",
    async (failureShownBy, reason, expected) => {
      for (const [move, opens] of Object.entries(expected)) {
        // A new store and history for each move, so that a dialog from the move before cannot
        // count.
        const { store, moves } = shopWithHistory();
        const { send, reject } = pending<undefined>();
        const request = { send, failureShownBy };
        const outcomes = [
          store.dispatch(write({ type: "SET_MESSAGE", ...request })),
          store.dispatch(sharedWrite({ type: "SHARED_LOGIN", ...request })),
        ];
        // The move must lie between sending and the answer, for the request has to begin on the
        // form.
        moves[move as keyof typeof moves]();
        reject(reason);
        await Promise.all(outcomes);
        const { modal, sharedErrors } = store.getState();
        // The move stands on both sides only so that a failed comparison names it.
        expect([move, modal.open, sharedErrors.errors.length > 0]).toEqual([move, opens, opens]);
      }
    },
  );

  it("tells its success only to a customer who has gone on", async () => {
    for (const [move, opens] of [
      ["stay", false],
      ["goOn", true],
    ] as const) {
      const { store, moves } = shopWithHistory();
      const { send, resolve } = pending<undefined>();
      const successNotice = { title: "done.title", text: "done.text" };
      const outcomes = [
        store.dispatch(write({ type: "SET_MESSAGE", send, successNotice })),
        store.dispatch(sharedWrite({ type: "SHARED_LOGIN", send, successNotice })),
      ];
      moves[move]();
      resolve(undefined);
      await Promise.all(outcomes);
      // Modules imported on demand may arrive later than the outcomes, so the dialogs are looked
      // at only after them.
      await vi.dynamicImportSettled();
      const { modal, sharedModal } = store.getState();
      expect([modal.open, Boolean(sharedModal?.content)]).toEqual([opens, opens]);
    }
  });
});

describe("another entry for a write that is running", () => {
  const settled = () => new Promise(setImmediate);

  // All calls share one type and no key, so they compete for one place and only the email tells
  // them apart.
  function subscribe(
    store: ReturnType<typeof startedStore>,
    email: string,
    { send }: { send: () => Promise<string> },
    eachCounts?: boolean,
  ) {
    const successNotice = { title: "done.title", text: "done.text" };
    const type = "SUBSCRIBE_TO_NEWSLETTER";
    const telling = { failureShownBy: "form", successNotice, eachCounts } as const;
    return store.dispatch(write({ type, entry: { email }, send, ...telling }));
  }

  it("is sent when that one has ended, while the same entry is not sent again", async () => {
    const store = startedStore();
    const [first, second, third] = [pending<string>(), pending<string>(), pending<string>()];
    // The third call repeats the entry that is already waiting and is dropped. The fourth repeats
    // the first, but "b@home" has come between, so it is a new entry and queues behind it.
    const outcomes = [
      subscribe(store, "a@home", first),
      subscribe(store, "b@home", second),
      subscribe(store, "b@home", third),
      subscribe(store, "a@home", third),
    ];
    const sent = () => [first, second, third].map(({ send }) => send.mock.calls.length);
    await settled();
    expect(sent()).toEqual([1, 0, 0]);
    first.resolve("a");
    await settled();
    // The first has ended and the second has been sent; the flag stays up for it.
    expect([sent(), store.getState().newsletter.loading]).toEqual([[1, 1, 0], true]);
    second.resolve("b");
    third.resolve("a");
    const states = (await Promise.all(outcomes)).map(({ state }) => state);
    // `third` was handed to two calls but sent once, by the last "a@home"; the dropped one is
    // outdated.
    expect([sent(), states]).toEqual([
      [1, 1, 1],
      ["done", "done", "outdated", "done"],
    ]);
  });

  // While a newer entry is still open, only a refusal where each entry counts opens a dialog.
  it.each([
    ["success", false, false],
    ["success", true, false],
    ["refusal", false, false],
    ["refusal", true, true],
  ])("has a %s of the older one told (each counts: %s): %s", async (end, eachCounts, isTold) => {
    const store = startedStore();
    const [first, second] = [pending<string>(), pending<string>()];
    void subscribe(store, "a@home", first, eachCounts);
    void subscribe(store, "b@home", second, eachCounts);
    if (end === "success") first.resolve("a");
    else first.reject(fieldError);
    await settled();
    const { modal, newsletter } = store.getState();
    // The form on the page is that of the newer entry.
    expect([modal.open, newsletter.error]).toEqual([isTold, null]);
  });

  // The success held back earlier is told once the newer entry fails. The form shows a refusal
  // with a field itself, so one dialog is enough; other trouble adds a second one, without a
  // title.
  it.each([
    ["a refusal beside its field", fieldError, ["[mobile.done.title]"]],
    ["trouble", undefined, ["[mobile.done.title]", null]],
  ])("has the success of the older one told when it ends with %s", async (_end, reason, titles) => {
    const store = startedStore();
    const [first, second] = [pending<string>(), pending<string>()];
    void subscribe(store, "a@home", first);
    void subscribe(store, "b@home", second);
    first.resolve("a");
    second.reject(reason);
    for (const title of titles) {
      await expect.poll(() => store.getState().modal).toMatchObject({ open: true, title });
      // Each dialog is closed before the next is awaited, and after the last none may open.
      store.dispatch({ type: "CLOSE_MODAL" });
    }
    await settled();
    expect(store.getState().modal.open).toBe(false);
  });

  it("does not reach the account of the next customer", async () => {
    const store = startedStore();
    const [first, second] = [pending<string>(), pending<string>()];
    void subscribe(store, "a@home", first);
    const outcome = subscribe(store, "b@home", second);
    // Comes while the second entry still waits for the first. That entry is then never sent, and
    // its caller gets a failure instead of waiting for ever.
    store.dispatch({ type: "SHARED_RENEW_FORMS" });
    first.resolve("a");
    expect((await outcome).failure).toEqual({ errors: defaultErrors, unanswered: true });
    expect(second.send).not.toHaveBeenCalled();
    expect(store.getState().modal.open).toBe(true);
  });

  it("takes the place of a question", async () => {
    const store = startedStore();
    const [older, newer] = [pending<undefined>(), pending<undefined>()];
    const ask = (entry: string, { send }: typeof older) =>
      store.dispatch(read({ type: navigation, entry, joins: true, send }));
    // A read does not queue: "b" overtakes "a" at once, and the second "b" joins the first.
    // `older.send` is handed over twice but called only for "a".
    const outcomes = Promise.all([ask("a", older), ask("b", newer), ask("b", older)]);
    older.resolve(undefined);
    newer.resolve(undefined);
    expect((await outcomes).map(({ state }) => state)).toEqual(["outdated", "done", "done"]);
    expect(older.send).toHaveBeenCalledOnce();
  });
});

/** Never called: the compiler is the test. */
function _whatMustNotCompile({ dispatch }: ReturnType<typeof startedStore>, menu: MenuEntry) {
  // @ts-expect-error a misspelt request
  loadingFactory("GET_NAVIGATON");
  // @ts-expect-error a request of the other table
  loadingFactory("SHARED_LOGIN");
  // @ts-expect-error a misspelt action
  dispatch({ type: "ADD_TO_CRAT" });
  // @ts-expect-error a success without its data
  dispatch({ type: "REQUEST_CMSPAGE_SUCCESS" });
  // @ts-expect-error a success with the data of another
  dispatch({ type: "GET_NAVIGATION_SUCCESS", data: menu });
  // @ts-expect-error an answer that the reducer does not expect
  read({ type: navigation, send: async () => menu });
  // @ts-expect-error a cached request without its id
  read({ type: "GET_PRODUCT", send: () => Promise.reject() });
}
