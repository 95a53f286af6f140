/*
 * Answers the addresses of other sites with short pages that describe what would be found there.
 * Each route makes a title and a sentence, partly from its query, and sendPage puts them into one
 * common layout with a link back.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import type { FastifyPluginAsync, FastifyReply } from "fastify";

/** Sites that the shop leads to: each page says what would be there. */
export const otherSites: FastifyPluginAsync = async (server) => {
  // Both addresses give the same page; without a `url` in the query it speaks of the start page.
  for (const address of ["/askmobile/", "/askmobile/to/desktop"]) {
    server.get<{ Querystring: { url?: string } }>(address, async ({ query }, reply) =>
      sendPage(reply, "The shop for large screens", `It would show: ${query.url ?? "its start page"}`),
    );
  }
  server.get<{ Querystring: { shop_id?: string } }>("/shop/certificate.php", async ({ query }, reply) =>
    sendPage(reply, "A certificate", `Shop ${query.shop_id ?? ""} would prove here that it can be trusted.`),
  );
  server.get("/appstore", async (_request, reply) =>
    sendPage(reply, "The phone's app store", "It would offer the newest version of the app."),
  );
};

/**
 * The text is escaped because it can carry values from a query. The title goes in as it stands,
 * twice, so callers must pass a fixed text or escape it themselves.
 */
export const sendPage = (reply: FastifyReply, title: string, text: string) =>
  reply.type("text/html").send(`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:16px/1.5 system-ui;margin:20vh auto;max-width:30rem;padding:0 1rem;overflow-wrap:anywhere}</style>
<h1>${title}</h1><p>${escapeHtml(text)}</p><p><a href="/">Back to the shop</a></p>`);
