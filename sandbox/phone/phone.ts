import { readFile } from "node:fs/promises";
import { originOf } from "@sandbox/host/addresses";
import { serveScript } from "@sandbox/host/browserScript";
import { hostSettingsOf, shopHosts, siteOf } from "@sandbox/host/sites";
import { startPage } from "@www/server/startPage";
import type { WebBuild } from "@www/server/webBuild";
import type { FastifyPluginAsync } from "fastify";
import { embeddedWizardPage } from "./embeddedWizard";

/** The phone app's page at /app/ with a bridge to a phone that is not there, and a page to play that phone. */
export const phone: FastifyPluginAsync<{ build: WebBuild }> = async (server, { build }) => {
  server.get("/", { constraints: { host: /^m\./ } }, async (_request, reply) =>
    reply.type("text/html").send(await readFile(new URL("./phone.html", import.meta.url))),
  );
  serveScript(server, "/sandbox/phone/panel.js", new URL("./panel.ts", import.meta.url));
  server.get("/sandbox/phone/shops", async () => ["localhost", ...shopHosts()]);
  // No script can remove the session's cookie.
  server.post("/sandbox/phone/renew", async ({ headers: { cookie = "" } }, reply) => {
    const names = cookie.match(/(?<=^|; )[^=]+/g) ?? [];
    return reply
      .header(
        "set-cookie",
        names.map((name) => `${name}=; Path=/; Max-Age=0`),
      )
      .send({});
  });

  server.get("/sandbox/appointments", ({ hostname }, reply) => {
    const site = siteOf(hostname);
    // Most of what the wizard says reaches only a page of its own origin.
    if (site && site.setting !== "phone")
      return reply.redirect(`${originOf(`m.${site.shopHost}`)}/sandbox/appointments`);
    return reply.type("text/html").send(embeddedWizardPage);
  });

  server.get("/app", (_request, reply) => reply.redirect("/app/"));
  serveScript(server, "/app/phone.js", new URL("./bridge.ts", import.meta.url));
  server.get("/app/", async ({ hostname }, reply) => {
    const site = siteOf(hostname);
    if (!site) return reply.callNotFound();
    if (site.setting !== "phone") return reply.redirect(`${originOf(`m.${site.shopHost}`)}/app/`);
    return reply.type("text/html").send(startPage(await build.page("app.html"), hostSettingsOf(site)));
  });
};
