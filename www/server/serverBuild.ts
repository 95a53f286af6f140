import { relative } from "node:path";
import type { Plugin } from "vite";

/** Builds the server into files that need nothing but Node, wherever they are copied to. */
export function serverBuild(): Plugin[] {
  return [standingAlone(), notingSources()];
}

function standingAlone(): Plugin {
  return {
    name: "standing-alone",
    config: () => ({
      ssr: { noExternal: true },
      define: { "process.env.NODE_ENV": '"production"' },
      build: {
        rolldownOptions: {
          input: ["www/server/main.ts", "www/server/renderer.ts"],
          // jsdom, the document that the server sanitises markup with, does without it.
          external: ["canvas"],
          output: { entryFileNames: "[name].mjs", chunkFileNames: "assets/[name]-[hash].mjs" },
        },
      },
    }),
    // jsdom looks for a file of its own for requests, of which it makes none here.
    transform: {
      filter: { id: /jsdom.*XMLHttpRequest-impl/ },
      handler: (code) => code.replace('require.resolve("./xhr-sync-worker.js")', "null"),
    },
  };
}

/** Tells the server which file each late import of the shop stands for, so that it can name its scripts and styles. */
function notingSources(): Plugin {
  return {
    name: "noting-sources",
    transform: {
      filter: { id: { exclude: /node_modules/ }, code: 'import("' },
      async handler(code, importer) {
        let noted = code;
        for (const [call, name = ""] of new Map(
          [...code.matchAll(/\bimport\("([^"]+)"\)/g)].map(([a, b]) => [a, b]),
        )) {
          const file = await this.resolve(name, importer);
          if (!file) continue;
          const source = relative(this.environment.config.root, file.id).replaceAll("\\", "/");
          noted = noted.replaceAll(call, `${call}.then((module) => noteSource(module, "${source}"))`);
        }
        return `import { noteSource } from "@www/server/moduleSources";${noted}`;
      },
    },
  };
}
