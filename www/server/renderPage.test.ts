/*
 * Runs renderPage against a live HTTP server on the loopback address: the sandbox back end, with a
 * hook in front that answers chosen requests differently. A test gives the page's address and a
 * record of address parts with their answers, then looks at the page or the rejection that comes
 * back. The cases draw the line between trouble that leaves the page to the browser, as a
 * BackEndFailure, and trouble that the page survives with a status, a redirect or less content.
 */
import { backend } from "@sandbox/backend/backend";
import Fastify, { type FastifyReply } from "fastify";
import { expect, it, onTestFinished } from "vitest";
import { BackEndFailure } from "./BackEndFailure";
import { renderPage } from "./renderPage";

type Answer = (reply: FastifyReply) => unknown;

/** Renders a page against a back end that answers some requests in its own way, by a part of their address. */
async function render(url: string, answers: Record<string, Answer> = {}, timeLimit = 60_000) {
  // Without this, closing would wait for connections still open, such as the one that the test of
  // a late answer leaves hanging.
  const server = Fastify({ forceCloseConnections: true });
  onTestFinished(() => server.close());
  // Added before the back end is registered, so that it covers the back end's routes too. A reply
  // sent from here ends the request, and the route behind it does not run.
  server.addHook("onRequest", async (request, reply) => {
    // The first part found in the address wins, in the order of the record. With no match the
    // answer is undefined and the request goes on to the sandbox.
    const [, answer] = Object.entries(answers).find(([part]) => request.url.includes(part)) ?? [];
    if (answer) return answer(reply);
  });
  await server.register(backend);
  // Port 0 takes any free port. The address is known only once the server listens, so the settings
  // have to come after it.
  const baseUrl = await server.listen({ host: "127.0.0.1", port: 0 });
  const settings = { rail: "dornvale", countryCode: "de", baseSite: "dornvale.de", baseUrl };
  return renderPage({ hostname: "shop.test", url, hostSettings: { settings } }, timeLimit);
}

it("tells the visitor that a request has failed, and nothing of what the back end said to the server", async () => {
  // A 404 is an answer, so the page is drawn and takes over the status. Cookie, header and trace
  // each carry the word "inner", which the state is searched for below.
  const { status, state } = await render("/p/99999999", {
    "product/99999999": (reply) =>
      reply
        .code(404)
        .headers({ "set-cookie": "session=inner", via: "inner-7" })
        .send({ errors: [{ message: "Unknown" }], trace: "at inner.Product" }),
  });
  const { productStates } = JSON.parse(state).product;
  expect(status).toBe(404);
  expect(productStates["99999999"].productError).toEqual({ errors: [{ message: expect.any(String) }] });
  // The twenty characters on either side show in a failed run where the word has slipped through.
  expect(state.match(/.{20}\binner\b.{20}/g)).toBeNull();
});

const status = (code: number) => (reply: FastifyReply) => reply.code(code).send();
/**
 * Fastify lets go of the reply, and the socket closes without a status: fetch rejects instead of
 * giving a response.
 */
const connectionLoss: Answer = (reply) => reply.hijack().raw.destroy();
/**
 * Goes out with status 200, so that only its content type tells it from a proper answer.
 */
const webPage: Answer = (reply) => reply.type("text/html").send("<h1>Back soon</h1>");

// Each row holds the page's address, the part of the request that fails, and how it fails. A 429
// counts as trouble like the 5xx codes, unlike the 404 above.
it.each<[string, string, Answer]>([
  ["/p/21010102", "product/21010102", status(503)],
  ["/p/21010102", "product/21010102", status(429)],
  ["/p/21010102", "product/21010102", connectionLoss],
  ["/p/21010102", "product/21010102", webPage],
  ["/c/agb", "cms/page/agb", status(500)],
  ["/", "cms/page/smartphone-corp-frontpage", status(500)],
  ["/sofas-C1C1", "/search/", status(502)],
  ["/sofas-C1C1", "navigation", status(502)],
  ["/subsidiaries", "subsidiaries", status(504)],
  ["/c/agb", "initialData", status(503)],
])(
  "leaves %s to the browser when the back end fails %s, and names the request",
  async (url, part, answer) => {
    // Turns the rejection into a value, so that both its class and its message can be checked. A
    // page drawn after all would fail the first check.
    const failure = await render(url, { [part]: answer }).catch((reason) => reason);
    expect(failure).toBeInstanceOf(BackEndFailure);
    expect(failure.message).toMatch(new RegExp(`GET http\\S+${part}`));
  },
);

// Both bodies come with status 200 and as JSON, so pageFetch lets them pass. The first breaks in
// parsing; the second parses, but 5 has no "filter" method to call.
it.each<[string, string]>([
  ["half an answer", '{"data":{"product":{"co'],
  ["one over which the shop trips", '{"data":{"product":{"code":"21010102","brands":5}}}'],
])("takes %s for trouble, not for a missing page, and says why", async (_, body) => {
  const answer: Answer = (reply) => reply.type("application/json").send(body);
  const failure = await render("/p/21010102", { "product/21010102": answer }).catch((reason) => reason);
  expect(failure).toBeInstanceOf(BackEndFailure);
  expect(failure.message).toMatch(/JSON|filter/);
});

it("takes a late answer for none", async () => {
  // The hook's promise stays pending, so nothing but the limit of 2000 ms ends the request.
  const late = render("/c/agb", { "cms/page/agb": () => new Promise(() => {}) }, 2000);
  await expect(late).rejects.toThrow(BackEndFailure);
});

// The counterpart to the table above: "navigation" fails here too, yet these pages come out. In
// the last row the redirect outweighs the lacking answer, since render lets an address that has
// moved lead on.
it.each<[string, string, Answer, object]>([
  [
    "/c/alle-komponenten",
    "campaign",
    status(503),
    { status: 200, markup: expect.stringContaining("cmspage") },
  ],
  ["/", "navigation", status(503), { status: 200, markup: expect.stringContaining("cmsextendedheader") }],
  ["/categories", "navigation", status(503), { redirect: "/kategorien/" }],
])("draws %s although the back end fails %s", async (url, part, answer, page) => {
  expect(await render(url, { [part]: answer })).toMatchObject(page);
});

it("keeps a rich text from running its scripts twice and from spilling over the rest of the page", async () => {
  // Puts together a script with a source, one with a line break and a space in its end tag, two
  // surplus end tags, an open <b> and an iframe closed in the XML way.
  const content =
    'a<script src="x.js"></script><script>\nran.push(1)</script ></div></div><b>b<iframe src="/map" />';
  const page = {
    code: "agb",
    contentSlots: [{ components: [{ className: "RESTCmsWysiwygComponentDTO", uid: "text", content }] }],
  };
  const { markup } = await render("/c/agb", { "cms/page/agb": (reply) => reply.send(page) });
  // The scripts and surplus end tags are gone, and <b> is closed within the text's own element.
  // The iframe has a real end tag, without which HTML would take what follows as its content.
  expect(markup).toContain('<div id="text">a<b>b<iframe src="/map"></iframe></b></div></div>');
});
