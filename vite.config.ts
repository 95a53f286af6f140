import { defineConfig, type Plugin } from "vite";
import { buildVersion } from "./buildVersion.ts";
import { importNames } from "./folders.ts";

/** One build serves phone app, web and every brand; with --ssr the same sources become the server's renderer. */
export default defineConfig(({ isSsrBuild }) => ({
  root: "www",
  base: "./",
  publicDir: isSsrBuild ? false : "public",
  resolve: { alias: importNames },
  define: { BUILD_VERSION: JSON.stringify(buildVersion) },
  plugins: isSsrBuild ? [] : [versionFile()],
  // jsdom, the document that the server sanitises markup with, loads files beside its own.
  ssr: { noExternal: true, external: ["jsdom"] },
  build: {
    outDir: isSsrBuild ? "../dist/server" : "../dist/web",
    emptyOutDir: true,
    manifest: !isSsrBuild,
    chunkSizeWarningLimit: 900,
    rolldownOptions: {
      ...(isSsrBuild && { input: "www/server.tsx" }),
      // Some modules are imported late to keep the order of the floors, not to load them late.
      checks: { ineffectiveDynamicImport: false },
    },
  },
}));

function versionFile(): Plugin {
  return {
    name: "version-file",
    generateBundle() {
      this.emitFile({
        type: "asset",
        fileName: "version.json",
        source: JSON.stringify(buildVersion, null, 2),
      });
    },
  };
}
