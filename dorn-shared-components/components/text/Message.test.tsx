/*
 * Checks how a message text is rendered and how a permitted user edits it. `openEditor` prepares
 * the way: it answers the requests, puts an editor into the store, clicks the icon beside a text
 * and draws the modal's content from the store as a second page. `saveText` goes on from there by
 * typing a new text and pressing the button, after which the tests look at the request, the modal
 * and the error list.
 */
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import Message from "./Message";

const editor = { anonymous: false, inlineEditEnabled: true };
const messages = { "shared.pages": "Page <b>{0}</b> of {1}" };

// The second case gives one value for two places, so "{1}" stays as it is. The third has neither a
// text nor a fall-back and leaves an empty element.
it.each([
  [{ code: "shared.pages", messageParams: [3, 10] }, "<span>Page <b>3</b> of 10</span>"],
  [{ code: "shared.pages", messageParams: [3] }, "<span>Page <b>3</b> of {1}</span>"],
  [{ code: "shared.none", className: "hint" }, '<span class="sc__hint hint"></span>'],
  [{ code: "shared.none", fallBack: "Soon", tagName: "p" as const }, "<p>Soon</p>"],
])("shows the text of %j", (properties, expected) => {
  const { page } = showInShop(<Message {...properties} />, { messages });
  expect(page.innerHTML).toBe(expected);
});

it("shows no editor to other customers", () => {
  const { page } = showInShop(<Message code="shared.pages" />, { messages });
  expect(page.querySelector(".sc__message-edit")).toBeNull();
});

/** As the back end keeps it; what the shop shows has other links and paths. */
const written = {
  "shared.pages": 'Page {0}: <a href="/cms/page/agb">terms</a><img src="/resources/images/a.png">',
};

/** Opens the editor of a text that stands in a link, and draws what the dialog would. */
async function openEditor(answer: () => Response, texts = () => json({ data: { messages: written } })) {
  // A PUT is the save. Of the other requests, a URL ending in `/initialData` gets the written
  // texts, and the rest get "csrf" as their data.
  const sent = answerRequests(({ method, url }) => {
    if (method === "PUT") return answer();
    return url.endsWith("/initialData") ? texts() : json({ success: true, data: "csrf" });
  });
  const onLinkClick = vi.fn();
  const text = (
    // biome-ignore lint/a11y: stands for any link around a text
    <a onClick={onLinkClick}>
      <Message code="shared.pages" />
    </a>
  );
  const { page, store } = showInShop(text, {
    messages,
    config: testConfig({ baseUrl: "https://shop.test" }),
  });
  // The user must be in the store before the click, because the icon is rendered only with
  // `inlineEditEnabled`.
  update(() => void store.dispatch({ type: "SHARED_GET_CURRENT_USER_SUCCESS", data: editor }));
  update(() => page.querySelector<HTMLElement>(".sc__message-edit > .sc__icon.sc__-edit")?.click());
  // The click loads the editor by a dynamic import, so the modal's request reaches the store only
  // after that has settled.
  await vi.dynamicImportSettled();
  expect(onLinkClick).not.toHaveBeenCalled();

  const { title, content } = store.getState().sharedModal;
  // Drawing with the same store lets the tests see there what the dialog dispatches.
  const dialog = showInShop(
    <Provider store={store}>
      {title}
      {content}
    </Provider>,
    { messages },
  ).page;
  expect(dialog.textContent).toContain("Message-Key: shared.pages");
  // Either the form or an alert ends the loading; each test decides which of them it expects.
  await vi.waitFor(() => expect(dialog.querySelector("textarea, [role=alert]")).not.toBeNull());
  return { store, dialog, sent };
}

async function saveText(answer: () => Response) {
  const { store, dialog, sent } = await openEditor(answer);
  const textArea = dialog.querySelector("textarea");
  // The field starts with the text from `written`, not with the one in `messages` that the page
  // shows.
  expect(textArea?.value).toBe(written["shared.pages"]);
  fill(textArea, "<i>{0}</i>");
  update(() => dialog.querySelector("button")?.click());
  return { store, textArea, sent };
}

it("saves an edited text under its own code and closes the editor", async () => {
  const { store, sent } = await saveText(() => json({ success: true }));
  await vi.waitFor(() => expect(store.getState().sharedModal.open).toBe(false));
  expect(sent.find(({ method }) => method === "PUT")).toMatchObject({
    url: "https://shop.test/rest/desktop/v2/messages",
    body: JSON.stringify({ key: "shared.pages", message: "<i>{0}</i>", context: "CLIENT_MOBILE" }),
  });
});

it("lists why a text was not saved and keeps what was typed", async () => {
  const { store, textArea } = await saveText(() => Response.error());
  await vi.waitFor(() => expect(store.getState().sharedErrors.errors).toHaveLength(1));
  expect(store.getState().sharedModal.open).toBe(true);
  expect(textArea?.value).toBe("<i>{0}</i>");
});

// Here the loading of the written text fails, not the save.
it("lets nobody save a text of which it knows only the shown form", async () => {
  const { dialog } = await openEditor(
    () => json({ success: true }),
    () => Response.error(),
  );
  expect(dialog.querySelector("[role=alert]")).not.toBeNull();
  expect(dialog.querySelector("textarea, button")).toBeNull();
});
