import { defineConfig } from "vite";
import { importNames } from "./folders.ts";

/** One build serves phone app, web and every brand; with --ssr the same sources become the server's renderer. */
export default defineConfig(({ isSsrBuild }) => ({
  root: "www",
  base: "./",
  publicDir: isSsrBuild ? false : "public",
  resolve: { alias: importNames },
  ssr: { noExternal: true },
  build: {
    outDir: isSsrBuild ? "../dist/server" : "../dist/web",
    emptyOutDir: true,
    manifest: !isSsrBuild,
    chunkSizeWarningLimit: 900,
    ...(isSsrBuild ? { rolldownOptions: { input: "www/server.tsx" } } : {}),
  },
}));
