/*
 * Runs the loading and submitting hooks in small components, with requests that end only when a
 * test says so. `ask` puts the two ends of each promise into `running` under its word, so a test
 * can settle requests in another order than they were sent. What the hooks report is read from the
 * drawn text, from a list of drawings or from the promises that `submit` returns. Drawings follow
 * an answer later, hence the polling.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { showInShop } from "@app/testing/showInShop";
import { Route } from "@core/router/Route";
import { useLocation } from "@core/router/RouterContext";
import { update } from "@core/testing/show";
import { beforeEach, expect, it, vi } from "vitest";
import { useSubmit } from "./hooks";
import type { Outcome } from "./outcome";
import { useLoad } from "./useLoad";

/** The running requests by what they ask for. */
let running: Record<string, { resolve: (answer: string) => void; reject: () => void }>;
beforeEach(() => {
  running = {};
});

const ask = vi.fn(
  (word: string): AppRequest<string> =>
    read({
      type: "SET_MESSAGE",
      key: word,
      // The promise runs its function at once, so the word stands in `running` as soon as the
      // request is sent, and not before.
      send: () =>
        new Promise<string>(
          (resolve, reject) => void Object.assign(running, { [word]: { resolve, reject } }),
        ),
    }),
);

function Loading({ drawn }: { drawn: string[] }) {
  const word = useLocation().pathname.slice(1);
  // Each drawing makes a new thunk, but only another word as key makes the hook send again. For
  // "kept" it gets `false`, and stays idle.
  const { state, answer = "" } = useLoad(word !== "kept" && ask(word), word);
  drawn.push(`${word} ${state} ${answer}`.trim());
  return null;
}

it("loads from the first drawing on, and shows only the outcome that belongs to its key", async () => {
  const drawn: string[] = [];
  const { history } = showInShop(<Loading drawn={drawn} />, { address: "/sofa" });
  update(() => history.push("/bed"));
  running.bed?.resolve("oak");
  // The older request ends last. Its answer must not be drawn, since the one for "bed" has
  // outdated it.
  running.sofa?.resolve("velvet");
  await expect.poll(() => drawn.at(-1)).toBe("bed done oak");
  update(() => history.push("/lamp"));
  running.lamp?.reject();
  await expect.poll(() => drawn.at(-1)).toBe("lamp failed");
  update(() => history.push("/kept"));

  // The whole list counts: a late "velvet", or an idle drawing between two words, would add an
  // entry and fail.
  expect(drawn).toEqual([
    "sofa loading",
    "bed loading",
    "bed done oak",
    "lamp loading",
    "lamp failed",
    "kept idle",
  ]);
});

interface FormProps {
  action: (word: string) => AppRequest<string>;
  presses: Promise<Outcome>[];
}

function Form({ action, presses }: FormProps) {
  const { submit, outcome } = useSubmit(action);
  return (
    <button type="button" onClick={() => presses.push(submit("order"))}>
      {outcome.state}
    </button>
  );
}

function showForm(action: FormProps["action"]) {
  const presses: Promise<Outcome>[] = [];
  // The exact path takes the form off the screen as soon as the address changes.
  const { page, history } = showInShop(
    <Route path="/" exact render={() => <Form action={action} presses={presses} />} />,
  );
  return { presses, page, history, press: () => update(() => page.querySelector("button")?.click()) };
}

it("sends once for two presses, and shows the outcome of the first", async () => {
  // The number of calls is compared below, and other tests use the same mock.
  ask.mockClear();
  const { presses, page, press } = showForm(ask);
  press();
  press();
  expect([page.textContent, ask.mock.calls.length]).toEqual(["loading", 1]);
  running.order?.resolve("placed");
  // The second press ends as outdated at once, without waiting for the answer.
  expect(await Promise.all(presses)).toEqual([{ state: "done", answer: "placed" }, { state: "outdated" }]);
  await expect.poll(() => page.textContent).toBe("done");
});

function Settings({ action, presses }: FormProps) {
  const { submit } = useSubmit(action, { keepsLast: true });
  return <input type="text" onKeyDown={({ key }) => presses.push(submit(key))} />;
}

it("sends another entry after the first where the last is to be kept, and goes on with its end", async () => {
  const answers: string[] = [];
  const release: (() => void)[] = [];
  const send = (entry: string) => () =>
    new Promise<string>((resolve) => {
      // Noted only when a request is really sent, so the list shows the order at the back end.
      answers.push(entry);
      release.push(() => resolve(entry));
    });
  const presses: Promise<Outcome>[] = [];
  const save = (entry: string) => write({ type: "SET_MESSAGE", entry, send: send(entry) });
  const { page } = showInShop(<Settings action={save} presses={presses} />);
  // The second "2" equals the entry being sent, so the hook drops it. The first "2" differs from
  // "1" and waits for its end.
  for (const key of ["1", "2", "2"]) {
    update(() =>
      page.querySelector("input")?.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true })),
    );
  }
  expect(answers).toEqual(["1"]);
  release[0]?.();
  // `release[1]` exists only after the second sending, so this has to come before it is called.
  await expect.poll(() => answers).toEqual(["1", "2"]);
  release[1]?.();
  // "1" is outdated by the newer "2", although its own request succeeded.
  expect((await Promise.all(presses)).map(({ state }) => state)).toEqual(["outdated", "done", "outdated"]);
});

it("leads nowhere when the customer has left before the answer", async () => {
  const { presses, history, press } = showForm(ask);
  press();
  update(() => history.push("/elsewhere"));
  running.order?.resolve("placed");
  expect(await presses[0]).toEqual({ state: "outdated" });
});

it("ends also when the action itself is broken", async () => {
  const logged = vi.spyOn(console, "error").mockReturnValue();
  // This thunk rejects instead of resolving with a failed outcome, which the hook must turn into
  // one so that the button doesn't stay at "loading".
  const { page, press } = showForm(() => () => Promise.reject(new Error("broken")));
  press();
  await expect.poll(() => page.textContent).toBe("failed");
  expect(logged).toHaveBeenCalledWith(new Error("broken"));
});
