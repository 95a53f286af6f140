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
  expect(page.querySelectorAll(".message--edit > :first-child + .icon--edit")).toHaveLength(1);
  setEditor(false);
  expect(page.querySelector(".icon--edit")).toBeNull();
});

it.each([
  ["hello", "mobile.hello", "Hello <b>you</b>"],
  ["shared.hello", "shared.hello", "Hello all"],
])("saves the text of %s where it is looked up", async (code, key, text) => {
  const sent = answerRequests(({ method }) =>
    method === "PUT" ? json({ success: false }) : json({ success: true, data: "token" }),
  );
  const { page, history } = showForEditor(
    <Link to="/cart">
      <Message code={code} />
    </Link>,
  );
  update(() => page.querySelector<HTMLElement>(".icon--edit")?.click());
  await vi.waitFor(() => expect(page.querySelector("h1")?.textContent).toBe(`Message-Key: ${key}`));
  expect(history.location.pathname).toBe("/");

  const area = page.querySelector("textarea");
  expect(area?.value).toBe(text);
  fill(area, "");
  const save = () => update(() => page.querySelector<HTMLElement>("dialog button")?.click());
  save();
  save();
  await vi.waitFor(() => expect(sent.find(({ method }) => method === "PUT")).toBeDefined());
  const saved = sent.filter(({ method }) => method === "PUT");
  expect(saved.map(({ body }) => JSON.parse(String(body)))).toEqual([
    { key, message: "", context: "CLIENT_MOBILE" },
  ]);
});

it("explains a field in the dialog", () => {
  const { page, setEditor } = showForEditor(<InfoIcon message="help" />);
  setEditor(false);
  update(() => page.querySelector<HTMLElement>(".icon--help")?.click());
  expect(page.querySelector("dialog")?.innerHTML).toBe("<h1><span></span></h1><div>This helps</div>");
});
