/*
 * Opens content pages in the dialog through its ref, as a screen would, and checks what is
 * requested and shown. The answers are installed before rendering, and the list of sent requests
 * tells which page was asked for. A second group of cases clicks links inside a loaded page.
 */
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { createRef } from "react";
import { afterEach, expect, it, vi } from "vitest";
import { CmsModal, type CmsModalHandle } from "./CmsModal";

const messages = { "mobile.error.message.default": "Please try again later." };
const terms = {
  code: "agb",
  title: "Terms",
  contentSlots: [{ components: [{ className: "RESTCmsParagraphComponentDTO", content: "<p>Fair</p>" }] }],
};

const dialog = () => document.querySelector<HTMLDialogElement>("#modal-container dialog[open]");
afterEach(() => document.getElementById("modal-container")?.remove());

it("loads the page that it is opened with, each time anew", async () => {
  let answer = () => json({ success: true, data: terms });
  const sent = answerRequests(() => answer());
  const cms = createRef<CmsModalHandle>();
  const onClose = vi.fn();
  showInShop(<CmsModal ref={cms} onClose={onClose} />, { messages });

  // An empty code returns before any state is set, so there is neither a dialog nor a request.
  update(() => cms.current?.openModal(""));
  expect(dialog()).toBeNull();
  expect(sent).toEqual([]);

  update(() => cms.current?.openModal("agb"));
  await vi.waitFor(() => expect(dialog()?.textContent).toContain("TermsFair"));
  update(() => dialog()?.querySelector("button")?.click());
  expect(dialog()).toBeNull();
  expect(onClose).toHaveBeenCalledOnce();

  // The same code is opened again, now with a failure. The second request must go out although the
  // page was loaded before, and the error text must show instead of the earlier content.
  answer = () => json({ success: false, errorDetails: {} });
  update(() => cms.current?.openModal("agb"));
  await vi.waitFor(() => expect(dialog()?.textContent).toContain("Please try again later."));
  expect(sent).toHaveLength(2);
});

// The first three links name a content page, whose code is then requested. "/subsidiaries" names
// none, and within the onboarding it is only held back, so the last request is still the one for
// "agb".
it.each([
  ["/c/privacy", "/onboarding", "privacy"],
  ["/cms/page/privacy?x=1", "/checkout/thankyou", "privacy"],
  ["/helpcenter/code/paying", "/checkout/thankyou", "paying"],
  ["/subsidiaries", "/onboarding", "agb"],
])("opens %s over the form at %s", async (href, address, code) => {
  const html = `<a href="${href}">More</a>`;
  const contentSlots = [{ components: [{ className: "RESTCmsParagraphComponentDTO", content: html }] }];
  const sent = answerRequests(() => json({ success: true, data: { ...terms, contentSlots } }));
  const cms = createRef<CmsModalHandle>();
  showInShop(<CmsModal ref={cms} />, { address });
  update(() => cms.current?.openModal("agb"));

  // The rejected promise makes waitFor try again until the link has been drawn.
  const link = await vi.waitFor(() => dialog()?.querySelector<HTMLElement>("[onclick]") ?? Promise.reject());
  // Without cancelable, preventDefault would have no effect and defaultPrevented would stay false.
  const click = new MouseEvent("click", { bubbles: true, cancelable: true });
  update(() => void link.dispatchEvent(click));
  // The link's own handler, which leads into the shop, never hears of it.
  expect([click.defaultPrevented, sent.at(-1)?.url.split("/").at(-1)]).toEqual([true, code]);
});
