import { readFile } from "node:fs/promises";
import { serveScript } from "@sandbox/host/browserScript";
import { hostSettingsOf, siteOf } from "@sandbox/host/sites";
import { startPage } from "@www/server/startPage";
import type { WebBuild } from "@www/server/webBuild";
import type { FastifyPluginAsync } from "fastify";
import { pages } from "./pages";

/** Serves pages that show the shop's components in all their states, drawn by the shop's own code and styles. */
export const showcase: FastifyPluginAsync<{ build: WebBuild; script?: string }> = async (
  server,
  { build, script = '<script defer src="/sandbox/showcase.js"></script>' },
) => {
  serveScript(server, "/sandbox/showcase.js", new URL("./open.tsx", import.meta.url));

  for (const name of Object.keys(pages)) {
    server.get(`/sandbox/${name}`, async ({ hostname }, reply) => {
      const site = siteOf(hostname);
      if (!site) return reply.callNotFound();
      // With the phone app's settings, since only there the shared package draws its dialogs.
      const page = startPage(await build.page("index.html"), hostSettingsOf({ ...site, setting: "phone" }));
      return reply.type("text/html").send(await withScript(page, script));
    });
  }
};

async function withScript(page: string, script: string): Promise<string> {
  const styles = await readFile(new URL("./showcase.css", import.meta.url), "utf8");
  return page
    .replace(/<script type="module"[^>]* src="\/(assets\/|bootstrap)[^>]*><\/script>/, "")
    .replace(/<link rel="modulepreload"[^>]*>/g, "")
    .replace("</head>", `<style>${styles}</style>${script}</head>`);
}
