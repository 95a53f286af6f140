import { isReadable } from "@core/urls/isReadable";
import compress from "@fastify/compress";
import { backend } from "@sandbox/backend/backend";
import { media } from "@sandbox/media/media";
import { outside } from "@sandbox/outside/outside";
import { servePhone } from "@sandbox/phone/phone";
import { serveShowcase } from "@sandbox/showcase/showcase";
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from "fastify";
import { serveFiles } from "./files";
import { createRenderers, type Renderers } from "./renderers";
import { hostSettingsOf, type Site, siteOf } from "./sites";
import { startPage } from "./startPage";

/** Everything that the shop meets outside a developer's machine, behind one port. */
export async function createHost(): Promise<FastifyInstance> {
  const server = Fastify({
    forceCloseConnections: true,
    // A malformed address would reach no route, but the shop itself tells that there is nothing at it.
    rewriteUrl: ({ url = "/" }) => (isReadable(url) ? url : "/%25"),
  });
  const renderers = createRenderers();
  server.addHook("onClose", () => renderers.close());

  await server.register(compress);
  await server.register(backend);
  await server.register(media);
  await server.register(outside);
  await serveFiles(server);
  await servePhone(server);
  await serveShowcase(server);
  server.get("/*", (request, reply) => servePage(request, reply, renderers));
  return server;
}

async function servePage(request: FastifyRequest, reply: FastifyReply, renderers: Renderers) {
  const site = siteOf(request.host);
  // Addresses of pages carry no file name; the phone has one page only.
  if (site.setting === "phone" || /\.[a-z0-9]+$/i.test(request.url.replace(/\?.*/, ""))) {
    return reply.code(404).send("Nothing lies here.");
  }
  // The page names the newest assets, which may be kept for ever.
  reply.type("text/html").header("cache-control", "no-cache");
  if (site.setting === "web") return startPage(site);
  if (request.host.startsWith("ssr.localhost")) return reply.redirect(germanShop(request));
  return serveRenderedPage(site, request.originalUrl, reply, renderers);
}

async function serveRenderedPage(site: Site, url: string, reply: FastifyReply, renderers: Renderers) {
  try {
    const page = await renderers.render({ url, origin: site.origin, hostSettings: hostSettingsOf(site) });
    if (page.redirect) return reply.redirect(page.redirect, 302);
    return reply.code(page.status).send(await startPage(site, page));
  } catch (reason) {
    // The browser can still draw the page by itself, or tell what is wrong.
    console.error(`${url} was not rendered:`, reason);
    return startPage(site);
  }
}

/** The shop knows its country on a server by the host's name alone. */
const germanShop = ({ host, originalUrl }: FastifyRequest) =>
  `http://${host.replace("ssr.localhost", "ssr.de.dornvale.localhost")}${originalUrl}`;
