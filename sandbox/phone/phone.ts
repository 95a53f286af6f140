import { readFile } from "node:fs/promises";
import { browserScript } from "@sandbox/host/browserScript";
import { shopHosts, siteOf } from "@sandbox/host/sites";
import { startPage } from "@sandbox/host/startPage";
import type { FastifyInstance } from "fastify";

/** The phone app's page at /app/ with a bridge to a phone that is not there, and a page to play that phone. */
export async function servePhone(server: FastifyInstance): Promise<void> {
  const bridge = browserScript(new URL("./bridge.ts", import.meta.url));
  const panel = browserScript(new URL("./panel.ts", import.meta.url));

  server.get("/", { constraints: { host: /^m\./ } }, async (_request, reply) =>
    reply.type("text/html").send(await readFile(new URL("./phone.html", import.meta.url))),
  );
  server.get("/sandbox/phone/panel.js", async (_request, reply) =>
    reply.type("text/javascript").send(await panel),
  );
  server.get("/sandbox/phone/shops", async () => ["localhost", ...shopHosts()]);

  server.get("/app", (_request, reply) => reply.redirect("/app/"));
  server.get("/app/phone.js", async (_request, reply) => reply.type("text/javascript").send(await bridge));
  server.get("/app/", async ({ host }, reply) => {
    const site = siteOf(host);
    if (site.setting !== "phone") return reply.redirect(`http://m.${host}/app/`);
    return reply.type("text/html").send(await startPage(site));
  });
}
