import { backend } from "@sandbox/backend/backend";
import Fastify, { type FastifyReply } from "fastify";
import { expect, it, onTestFinished } from "vitest";
import { renderPage } from "./renderPage";

/** Renders a page against a back end that answers some requests in its own way, by a part of their address. */
async function render(url: string, answers: Record<string, (reply: FastifyReply) => unknown> = {}) {
  const server = Fastify({ forceCloseConnections: true });
  onTestFinished(() => server.close());
  server.addHook("onRequest", async (request, reply) => {
    const [, answer] = Object.entries(answers).find(([part]) => request.url.includes(part)) ?? [];
    if (answer) return answer(reply);
  });
  await server.register(backend);
  const baseUrl = await server.listen({ host: "127.0.0.1", port: 0 });
  const settings = { rail: "dornvale", countryCode: "de", baseSite: "dornvale.de", baseUrl };
  return renderPage({ hostname: "shop.test", url, hostSettings: { settings } }, 60_000);
}

it("tells the visitor that a request has failed, and nothing of what the back end said to the server", async () => {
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
  expect(state.match(/.{20}\binner\b.{20}/g)).toBeNull();
});
