/*
 * Checks how texts are shown, who sees the edit icon, and how the edit dialog loads and saves a
 * text. Icon presses put a dialog request into the store, and the small Dialog component renders
 * that request, so the tests can work inside it. Requests to the back end are answered by stubs,
 * and what was sent is then compared.
 */
import { actiontypes } from "@app/actiontypes";
import { InfoIcon } from "@app/components/modal/InfoIcon";
import type { ModalRequest } from "@app/reducer/modal";
import { useAppSelector } from "@app/store/hooks";
import { showInShop } from "@app/testing/showInShop";
import { Link } from "@core/router/Link";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { ReactNode } from "react";
import { expect, it, vi } from "vitest";
import Message, { Message as PlainMessage } from "./Message";
// Loaded on the first press; here already, so that no test waits for it.
import "./MessageEditModal";

/**
 * The code "hello" is found under "mobile.hello", while "shared.hello" is already a full key; the
 * tests use both kinds.
 */
const messages = {
  "mobile.hello": "Hello <b>you</b>",
  "shared.hello": "Hello all",
  "mobile.help": "This helps",
};

/** Shows what the store's dialog request holds. */
const Dialog = () => {
  const { title, content } = useAppSelector(({ modal }) => modal as ModalRequest);
  return (
    <dialog open>
      <h1>{title}</h1>
      {content as ReactNode}
    </dialog>
  );
};

/**
 * Renders the element beside the dialog and signs in a user with edit permission; setEditor takes
 * the permission away or gives it back while everything stays mounted.
 */
function showForEditor(element: ReactNode) {
  const shown = showInShop(
    <>
      {element}
      <Dialog />
    </>,
    { messages, config: testConfig({ baseUrl: "https://shop.test", countryCode: "at" }) },
  );
  const setEditor = (inlineEditEnabled: boolean) =>
    update(
      () =>
        void shown.store.dispatch({
          type: actiontypes.REQUEST_CURRENT_USER_SUCCESS,
          data: { anonymous: false, inlineEditEnabled },
        }),
    );
  setEditor(true);
  return { ...shown, setEditor };
}

// A code without a text leaves an empty element, unless a fallback is given, which is shown as
// markup too.
it.each([
  [
    <Message key="1" code="hello" tagName="p" className="x" dataTrackingScope="y" />,
    '<p class="x" data-tracking-scope="y">Hello <b>you</b></p>',
  ],
  [<Message key="2" code="missing" />, "<span></span>"],
  [<Message key="3" code="missing" fallBack="<i>none</i>" />, "<span><i>none</i></span>"],
])("shows a text as markup (%#)", (element, markup) => {
  expect(showInShop(element, { messages }).page.innerHTML).toBe(markup);
});

it("shows editors, and nobody else, the way to the editor", () => {
  const { page, setEditor } = showForEditor(
    <>
      <Message code="hello" />
      <PlainMessage code="hello" />
    </>,
  );
  // Two messages are shown but one icon is expected: the default export reads the permission from
  // the store, whereas the plain one gets none from its caller.
  expect(page.querySelectorAll(".message--edit > :first-child + .icon--edit")).toHaveLength(1);
  setEditor(false);
  expect(page.querySelector(".icon--edit")).toBeNull();
});

/** As the back end keeps them; what the shop shows has other links and paths. */
const written = {
  "mobile.hello": 'Hello <a href="/cms/page/agb" target="_blank">you</a><img src="/resources/images/a.png">',
  "shared.hello": "Hello everybody",
};

/**
 * Places the text inside a link on purpose, to prove that pressing the icon opens the editor
 * without following the link.
 */
async function openEditor(code: string, key: string) {
  const shown = showForEditor(
    <Link to="/cart">
      <Message code={code} />
    </Link>,
  );
  update(() => shown.page.querySelector<HTMLElement>(".icon--edit")?.click());
  // The editor module is loaded on the press, so the dialog appears only some time later.
  await vi.waitFor(() => expect(shown.page.querySelector("h1")?.textContent).toBe(`Message-Key: ${key}`));
  // Still the starting path: the icon's handler has stopped the click before the link to /cart
  // could act on it.
  expect(shown.history.location.pathname).toBe("/");
  return shown.page;
}

it.each([
  ["hello", "mobile.hello"],
  ["shared.hello", "shared.hello"],
] as const)(
  "offers the text of %s as it was written, and saves it where it is looked up",
  async (code, key) => {
    // Texts come only from the address ending in "/initialData"; other requests that aren't a PUT
    // get "token".
    const sent = answerRequests(({ method, url }) => {
      if (method === "PUT") return json({ success: false });
      return json(url.endsWith("/initialData") ? { data: { messages: written } } : "token");
    });
    const page = await openEditor(code, key);
    // The field must hold the written form, with its original link and image path, and not the
    // text that the shop displays. Saving the displayed form would overwrite the original.
    await vi.waitFor(() => expect(page.querySelector("textarea")?.value).toBe(written[key]));
    // Emptying the field also proves that an empty text can be saved.
    fill(page.querySelector("textarea"), "");
    const save = () => update(() => page.querySelector<HTMLElement>("dialog button")?.click());
    save();
    // The second press comes while the first save is running and must send nothing, so exactly one
    // PUT is expected below.
    save();
    await vi.waitFor(() => expect(sent.find(({ method }) => method === "PUT")).toBeDefined());
    const saved = sent.filter(({ method }) => method === "PUT");
    expect(saved.map(({ body }) => JSON.parse(String(body)))).toEqual([
      { key, message: "", context: "CLIENT_MOBILE" },
    ]);
  },
);

// Whether the request fails or its answer lacks the texts, the dialog shows an alert and offers
// neither field nor button.
it.each([
  ["no answer", () => Response.error()],
  ["an answer without texts", () => json({ data: { currency: "EUR" } })],
])("lets nobody save a text of which it knows only the shown form: %s", async (_case, answer) => {
  answerRequests(answer);
  const page = await openEditor("hello", "mobile.hello");
  await vi.waitFor(() => expect(page.querySelector("dialog [role=alert]")).not.toBeNull());
  expect(page.querySelector("textarea, dialog button")).toBeNull();
});

it("explains a field in the dialog", () => {
  const { page, setEditor } = showForEditor(<InfoIcon message="help" />);
  // Without the edit permission no icon is added to the texts, so the dialog's markup can be
  // compared exactly.
  setEditor(false);
  update(() => page.querySelector<HTMLElement>(".icon--help")?.click());
  expect(page.querySelector("dialog")?.innerHTML).toBe("<h1><span></span></h1><div>This helps</div>");
});
