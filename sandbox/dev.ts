/*
 * Runs the sandbox's host on top of Vite instead of a finished build. The host gets a build and a
 * renderer that both ask Vite at the time of each request. Requests for source modules are passed
 * to Vite before the host's routes see them, and everything else stays with the host. The hook and
 * the upgrade listener are attached before openHost starts listening.
 */
import "@www/server/localhostNames";
import { readFile } from "node:fs/promises";
import { createServer as createHttpServer } from "node:http";
import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import { createServer, createServerModuleRunner } from "vite";
import { createHost } from "./host/host";
import { openHost } from "./host/openHost";

// The sandbox around the shop's sources: Vite serves them module by module, and swaps those that are edited.

const www = new URL("../www/", import.meta.url);
/** Takes the connections over which pages hear of edits; they arrive at the sandbox's port. */
const edits = createHttpServer();
/**
 * In middleware mode Vite opens no port of its own, and the server given for edits never listens
 * either; both depend on what is forwarded to them below.
 */
const vite = await createServer({
  appType: "custom",
  logLevel: "warn",
  plugins: [react()],
  server: { middlewareMode: true, hmr: { server: edits } },
  optimizeDeps: { entries: ["index.html", "../sandbox/showcase/open.tsx"] },
});
const serverModules = createServerModuleRunner(vite.environments.ssr, { hmr: { logger: false } });

const server = await createHost({
  build: {
    folder: new URL("public/", www),
    async page(name) {
      const page = await vite.transformIndexHtml(
        "/index.html",
        await readFile(new URL("index.html", www), "utf8"),
      );
      // Pages can lie at any depth, so relative addresses are made to start at the root. Only
      // app.html keeps the phone script, and its address becomes relative again: "/phone.js" turns
      // into "./phone.js".
      return page
        .replaceAll('="./', '="/')
        .replace(/<script defer src="\/phone.js"><\/script>/, (script) =>
          name === "app.html" ? script.replace("/", "./") : "",
        );
    },
    // Here styles come with their modules.
    sheet: async () => "",
    filesOf: async () => [],
  },
  renderers: {
    async render(request) {
      // Imported at each rendering rather than once at the start, so that a page drawn after an
      // edit uses the new modules.
      const { renderPage } =
        await serverModules.import<typeof import("@www/server/renderPage")>("/server/renderPage.ts");
      return renderPage(request, 60_000);
    },
  },
  showcaseScript: `<script type="module" src="/@fs${fileURLToPath(new URL("showcase/open.tsx", import.meta.url))}"></script>`,
});

server.server.on("upgrade", (...connection) => edits.emit("upgrade", ...connection));
server.addHook("onRequest", ({ raw, url }, reply, next) => {
  const isSource = /^\/(@|node_modules\/)|\.(tsx?|css)(\?|$)|[?&]import\b/.test(url);
  // Vite answers on the raw response; Fastify carries on only when Vite passes the request back.
  if (isSource) vite.middlewares(raw, reply.raw, () => next());
  else next();
});
await openHost(server);
