import type { FastifyPluginAsync, FastifyReply, FastifyRequest } from "fastify";
import type { HostSettings } from "../hostSettings";
import { BackEndFailure } from "./BackEndFailure";
import type { Renderers } from "./renderers";
import { renderedPage, startPage } from "./startPage";
import type { WebBuild } from "./webBuild";
import { withFiles } from "./withFiles";

/** What a host name stands for. */
export interface Shop {
  hostSettings: HostSettings;
  /** Without them the browser draws every page. */
  renderers?: Pick<Renderers, "render">;
}

/** Knows the given host names and no others: a visitor's Host header only ever chooses among them. */
export type ShopAt = (hostname: string) => Shop | undefined;

/** Answers every address that nothing else has taken with a page of the shop. */
export const pages: FastifyPluginAsync<{ build: WebBuild; shopAt: ShopAt }> = async (
  server,
  { build, shopAt },
) => {
  server.get("/*", async (request, reply) => {
    const hostname = request.hostname.toLowerCase();
    const shop = shopAt(hostname);
    if (!shop) return reply.code(404).send("No shop lies at this host name.");
    if (asksForFile(request)) return reply.code(404).send("Nothing lies here.");

    const { hostSettings, renderers } = shop;
    // The page names the newest assets, which may be kept for ever. With less than "no-store", the way back leads to
    // an old page, which asks for files that a release has removed.
    reply.type("text/html; charset=utf-8").header("cache-control", "no-store");
    const built = await build.page("index.html");
    try {
      const page = await renderers?.render({ hostname, url: request.originalUrl, hostSettings });
      if (page?.redirect) return redirect(reply, page.redirect);
      if (page) {
        const files = await build.filesOf(page.sources);
        const complete = await withFiles(built, files, build, request.originalUrl);
        return reply.code(page.status).send(renderedPage(complete, hostSettings, page));
      }
    } catch (reason) {
      // The browser can still draw the page by itself, or tell what is wrong.
      const why = reason instanceof Error ? reason.message : reason;
      console.error(`${hostname}${pathOf(request)} goes out without markup: ${why}`);
      // Search engines drop what is "not found", and come again to what is "unavailable".
      if (reason instanceof BackEndFailure) reply.code(503);
    }
    return startPage(built, hostSettings);
  });
};

/** A page's address can end like a file's name too: a brand in a filter, an old link with ".html". */
const asksForFile = (request: FastifyRequest) =>
  /\.[a-z][a-z0-9]{1,4}$/i.test(pathOf(request)) && !request.headers.accept?.includes("text/html");

const pathOf = ({ url }: FastifyRequest) => url.replace(/\?.*/, "");

/** A header takes no letters beyond ASCII, and a target that began with "//" would leave the shop. */
function redirect(reply: FastifyReply, target: string) {
  const { pathname, search, hash } = new URL(`http://shop/${target}`);
  return reply.redirect(pathname.replace(/^\/+/, "/") + search + hash, 302);
}
