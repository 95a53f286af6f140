import { defineConfig, type Plugin, type Rolldown } from "vite";
import { buildVersion } from "./buildVersion.ts";
import { importNames } from "./folders.ts";
import { serverBuild } from "./www/server/serverBuild.ts";

/** What every page loads: a small script that sends the first requests, and the shop itself. */
const firstChunks: Rolldown.CodeSplittingGroup[] = [
  { name: "start", tags: ["$initial"], priority: 2 },
  { name: "shop", test: /\/www\/openShop\.ts$/, priority: 1 },
];

/**
 * Small modules that are needed together, with what they import. Each would else be a file of its own, and on a
 * slow network a screen waits for its files six at a time.
 */
const sharedChunks: Rolldown.CodeSplittingGroup[] = [
  { name: "products", test: /\/(useRouteProduct|getProduct|productutils|subsidiaryutils|dateutils)\.tsx?$/ },
  {
    name: "baskets",
    test: /\/(addToCart|reservationCart|wishlist\/wishlist|AddToCartButton|AmountSelectField)\.tsx?$/,
  },
];

/** One build serves phone app, web and every brand; with --ssr the same sources become the server. */
export default defineConfig(({ isSsrBuild }) => ({
  root: "www",
  base: "./",
  publicDir: isSsrBuild ? false : "public",
  resolve: { alias: importNames },
  define: { BUILD_VERSION: JSON.stringify(buildVersion) },
  plugins: isSsrBuild ? serverBuild() : [versionFile(), shopBesideStart(), startPages()],
  build: {
    outDir: isSsrBuild ? "../dist/server" : "../dist/web",
    emptyOutDir: true,
    manifest: !isSsrBuild,
    ssrManifest: !isSsrBuild,
    // A browser that ignores the hint still loads the module, a little later.
    modulePreload: { polyfill: false },
    chunkSizeWarningLimit: 900,
    rolldownOptions: {
      output: isSsrBuild ? {} : { codeSplitting: { groups: [...firstChunks, ...sharedChunks] } },
      // Some modules are imported late to keep the order of the floors, not to load them late.
      checks: { ineffectiveDynamicImport: false },
    },
  },
}));

/** The start script asks for the shop; the page names it too, so that both travel side by side. */
function shopBesideStart(): Plugin {
  return {
    name: "shop-beside-start",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      handler(entry, { bundle = {} }) {
        const chunks = Object.values(bundle).filter((file) => file.type === "chunk");
        const shop = chunks.find(({ name }) => name === "shop");
        if (!shop) throw new Error("The build has no chunk of the shop");
        const others = shop.imports.filter((file) => !entry.includes(file));
        const link = (rel: string, file: string) =>
          ({ tag: "link", injectTo: "head", attrs: { rel, crossorigin: true, href: `./${file}` } }) as const;
        return [
          ...[shop.fileName, ...others].map((file) => link("modulepreload", file)),
          // Sheets that lie beside components of the frame.
          ...[...(shop.viteMetadata?.importedCss ?? [])].map((file) => link("stylesheet", file)),
        ];
      },
    },
  };
}

/** Pages of the web shop lie at any depth; the phone app's files lie beside its one page, in whatever folder. */
function startPages(): Plugin {
  return {
    name: "start-pages",
    generateBundle: {
      order: "post",
      handler(_options, bundle) {
        const page = bundle["index.html"];
        if (page?.type !== "asset") throw new Error("The build has no start page");
        const built = String(page.source);
        const source = built.replace(">{}<", '>{ "environment": { "isNative": true } }<');
        this.emitFile({ type: "asset", fileName: "app.html", source });
        page.source = built
          .replace(/ *<script defer src="\.\/phone\.js"><\/script>\n/, "")
          .replaceAll('="./', '="/');
      },
    },
  };
}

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
