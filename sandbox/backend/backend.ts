import { setTimeout as wait } from "node:timers/promises";
import type { FastifyInstance, FastifyPluginAsync } from "fastify";
import { account } from "./account";
import { caches } from "./caches";
import { cms } from "./cms";
import { configuration } from "./configuration";
import { content } from "./content";
import { controls } from "./controls";
import { createInterface, type Family } from "./endpoints";
import { messages } from "./messages";
import { navigation } from "./navigation";
import { productCells } from "./productCells";
import { push } from "./push";
import { session } from "./session";
import { openShop, type Shop } from "./shop";
import { tokens } from "./tokens";
import { versions } from "./versions";

const families: Family[] = [
  session,
  tokens,
  account,
  configuration,
  cms,
  content,
  messages,
  navigation,
  productCells,
  caches,
  versions,
  push,
  controls,
];

/** A small commerce back end that keeps its shop in memory. */
export const backend: FastifyPluginAsync = async (server) => {
  const shop = openShop();
  readBodies(server);
  makeTrouble(server, shop);
  const endpoints = createInterface(server, shop);
  for (const family of families) family(endpoints);
  nameUnknownEndpoints(server);
};

function readBodies(server: FastifyInstance) {
  server.addContentTypeParser("application/json", { parseAs: "string" }, (_request, body, done) => {
    try {
      done(null, body === "" ? undefined : JSON.parse(String(body)));
    } catch {
      done(Object.assign(new Error("The body is no JSON"), { statusCode: 400 }));
    }
  });
  server.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "string" },
    (_request, body, done) => done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
}

function makeTrouble(server: FastifyInstance, shop: Shop) {
  server.addHook("onRequest", async (request, reply) => {
    const { trouble } = shop;
    if (!trouble || request.url.startsWith("/sandbox/") || !request.url.includes(trouble.match)) return;
    if (trouble.delay) await wait(trouble.delay);
    // Like a proxy without a back end behind it: no body.
    if (trouble.status) return reply.code(trouble.status).send();
  });
}

function nameUnknownEndpoints(server: FastifyInstance) {
  for (const url of ["/m/*", "/rest/*", "/api/*"]) {
    server.all(url, (request, reply) => {
      const message = `The sandbox has no ${request.method} ${request.url}`;
      console.warn(message);
      reply.code(404).send({ errors: [{ code: "NOT_FOUND", message }] });
    });
  }
}
