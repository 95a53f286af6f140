/*
 * Checks that a CMS page whose request brings no usable answer shows the retry notice, and that
 * its button fetches the page afresh. Each row supplies one kind of failed answer, which a single
 * request handler keeps giving until the test declares the trouble over.
 */
import { ContentContainer } from "@app/components/app/ContentContainer";
import { CmsPage } from "@app/components/cms/screens/CmsPage";
import { lost } from "@app/testing/basketShop";
import { showInShop } from "@app/testing/showInShop";
import { Route } from "@core/router/Route";
import { answerRequests, json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";

const content = [{ components: [{ className: "RESTCmsParagraphComponentDTO", content: "Our terms" }] }];
const asJson = { headers: { "Content-Type": "application/json" } };

// The last two rows carry status 200, so the status alone cannot give them away: one is HTML where
// JSON is due, the other is labelled JSON but breaks off in the middle.
it.each([
  ["no answer", lost],
  ["a crowd before it", () => json({}, 429)],
  ["the page of a gateway", () => new Response("<html>", { status: 502 })],
  [
    "the page of a login in between",
    () => new Response("<html>", { headers: { "Content-Type": "text/html" } }),
  ],
  ["half an answer", () => new Response('{"data":{', asJson)],
])("takes %s for no answer, and asks again when the customer wants that", async (_trouble, answer) => {
  let isOver = false;
  // The handler reads `isOver` at each request, so flipping the flag later changes the answer
  // without installing a second handler.
  answerRequests(() => (isOver ? json({ data: { code: "agb", contentSlots: content } }) : answer()));
  const { page } = showInShop(
    <Route
      render={({ history, location }) => (
        <ContentContainer history={history} location={location}>
          <Route path="/c/:code" component={CmsPage} />
        </ContentContainer>
      )}
    />,
    { address: "/c/agb" },
  );
  const reload = () => page.querySelector<HTMLElement>(".shop-unreachable button");
  await vi.waitFor(() => expect(reload()).not.toBeNull());

  isOver = true;
  update(() => reload()?.click());
  await vi.waitFor(() => expect(page.textContent).toContain("Our terms"));
});
