import { fileURLToPath } from "node:url";
import { once } from "es-toolkit";
import type { FastifyInstance } from "fastify";
import { importNames } from "../../folders";

/** Serves a module of the sandbox that runs in the page. It is built when first asked for, so that the sandbox opens fast. */
export function serveScript(server: FastifyInstance, path: string, module: URL): void {
  const script = once(() => browserScript(module));
  server.get(path, async (_request, reply) => reply.type("text/javascript").send(await script()));
}

/** One plain script with all that the module imports, styles included. */
async function browserScript(module: URL): Promise<string> {
  const { build } = await import("vite");
  const result = await build({
    configFile: false,
    logLevel: "error",
    resolve: { alias: importNames },
    // Packages then tell what is wrong with their use.
    define: { "process.env.NODE_ENV": '"development"' },
    build: {
      write: false,
      minify: false,
      lib: { entry: fileURLToPath(module), formats: ["iife"], name: "sandbox" },
    },
  });
  const [bundle] = Array.isArray(result) ? result : [result];
  if (!bundle || !("output" in bundle)) throw new Error(`${module} gave no script`);
  return bundle.output
    .map((file) => (file.type === "chunk" ? file.code : adding(String(file.source))))
    .join("\n");
}

const adding = (styles: string) =>
  `document.head.appendChild(document.createElement("style")).textContent = ${JSON.stringify(styles)};`;
