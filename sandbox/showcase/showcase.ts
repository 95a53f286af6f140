import { readFile } from "node:fs/promises";
import { browserScript } from "@sandbox/host/browserScript";
import { siteOf } from "@sandbox/host/sites";
import { fromRoot, startPage } from "@sandbox/host/startPage";
import { memoize } from "es-toolkit";
import type { FastifyInstance } from "fastify";
import { pages } from "./pages";

/** Serves pages that show the shop's components in all their states, drawn by the shop's own code and styles. */
export async function serveShowcase(server: FastifyInstance): Promise<void> {
  // Nobody waits for it who only wants to see the shop.
  const script = memoize(() => browserScript(new URL("./open.tsx", import.meta.url)));

  server.get("/sandbox/showcase.js", async (_request, reply) =>
    reply.type("text/javascript").send(await script()),
  );
  for (const name of Object.keys(pages)) {
    server.get(`/sandbox/${name}`, async ({ host }, reply) =>
      reply.type("text/html").send(await showcasePage(host)),
    );
  }
}

/** The phone app's page, since only there the shared package draws its dialogs, with another script. */
async function showcasePage(host: string): Promise<string> {
  const page = fromRoot(await startPage({ ...siteOf(host), setting: "phone" }));
  const styles = await readFile(new URL("./showcase.css", import.meta.url), "utf8");
  return page
    .replace(/<script type="module".*?<\/script>/s, "")
    .replace(/<link rel="modulepreload"[^>]*>/g, "")
    .replace("</head>", `<style>${styles}</style><script defer src="/sandbox/showcase.js"></script></head>`);
}
