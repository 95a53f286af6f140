import { fileURLToPath } from "node:url";
import { build } from "vite";
import { importNames } from "../../folders";

/** Builds a module of the sandbox that runs in the page, imports included, into one plain script. */
export async function browserScript(module: URL): Promise<string> {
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
  const script = bundle && "output" in bundle ? bundle.output[0].code : undefined;
  if (!script) throw new Error(`${module} gave no script`);
  return script;
}
