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
 * What several screens share travels as one file for each subject: a slow network brings files six at a time, and
 * one more turn costs as much as 100 kB. A file takes along what its modules import and no earlier file has, so
 * the order goes from the ground up. What a single screen or a tap needs stays on its own.
 */
const subjects: Record<string, RegExp[]> = {
  basics: [
    modules("actions/writes", "createWrites", "requests/hooks"),
    /\/es-toolkit\/dist\/(?!compat)/,
    folders("core/dates"),
    modules(
      "useIsCurrent",
      "useGradually",
      "useKeptAnswer",
      "FailureText",
      "FormattedDate",
      "keptPages",
      "app/utils/(link|country|date)utils",
    ),
    modules(
      "useRouteProduct",
      "getProduct",
      "productutils",
      "subsidiaryutils",
      "productTracking",
      "trackProduct",
      "actions/ratings",
    ),
    modules(
      "AdjustPathRoute",
      "getProductListing",
      "listingMemory",
      "ownTouches",
      "syncProductAndFacetListing",
    ),
  ],
  baskets: [
    modules("addToCart", "getCartAction", "updateCart", "reservationCart", "wishlist/wishlist"),
    modules("AddToCartButton", "AmountSelectField", "FoldingPanel"),
  ],
  fields: [
    folders("valdra", "core/forms"),
    modules(
      "app/(forms|components/\\w+)/(ClearableInputField|InfoIcon|SubmitButton|Notice)",
      "useFailureDialog",
    ),
    modules("utils/validation", "actions/forms", "account/login", "userToken", "addressutils"),
  ],
  forms: [folders("app/forms")],
  account: [folders("app/(actions|components)/account"), modules("selectors/addresses")],
  cart: [
    folders("app/components/cart"),
    modules("CartContact", "TitleWithQuantity", "checkoutInit", "(actions|selectors)/payment"),
  ],
  containers: [modules("SimpleContainer", "renderCMSComponents", "ZoomImage")],
  stores: [
    folders("app/components/shop"),
    modules("desktopUrls", "TabNavigation", "setPostalCodeAction", "SubsidiaryAddress"),
  ],
  tarifo: [folders("app/(actions|components)/tarifo")],
  sharedKit: [
    folders("dorn-shared-components/components/(breadcrumbs|cms|common|error|image|link|modal|text)"),
    modules("SharedTitleBar", "LoginHostContext", "confirmationModal"),
  ],
  sharedForms: [folders("dorn-shared-components/(components/form|forms)")],
  orders: [folders("dorn-shared-components/components/orders")],
};

const sharedChunks = Object.entries(subjects).map<Rolldown.CodeSplittingGroup>(([name, patterns]) => ({
  name,
  test: (path) => patterns.some((pattern) => pattern.test(path)),
  minShareCount: 2,
}));

/** Small screens that stand on the same ground, and are seen one after the other, travel as one file. */
const neighbours: Record<string, RegExp> = {
  productScreens: modules("Product(Zoom|DeliveryInfo|ServiceInfo|SubScreen|DetailsHeader)"),
  storeScreens: modules("Subsidiaries", "Subsidiar(ies|y)Map", "SubsidiaryDetails"),
  themes: modules("Theme(Details|Navigation)"),
  ratings: modules("ProductRatings", "SubmitProductRating"),
  orderStatus: modules("Order(Headerless)?StatusRoutes"),
  newsletter: modules("Newsletter(Status)?"),
  editors: modules("common/MessageEditModal", "actions/caches"),
  phone: modules("phoneStart", "basicAuthCheck", "findNewerVersion", "UpdateDialog", "CodePushUpdate"),
};
const neighbourChunks = Object.entries(neighbours).map(([name, test]) => ({ name, test }));

/** Visitors enter by these screens: each takes along all else that it needs, though a rarer screen shares it. */
const entranceChunks = ["ProductListing", "ProductDetails"].map((name) => ({ name, test: modules(name) }));

function folders(...names: string[]) {
  return new RegExp(`/(${names.join("|")})/`);
}

function modules(...names: string[]) {
  return new RegExp(`/(${names.join("|")})\\.tsx?$`);
}

/** One build serves phone app, web and every brand; with --ssr the same sources become the server. */
export default defineConfig(({ isSsrBuild }) => ({
  root: "www",
  base: "./",
  publicDir: isSsrBuild ? false : "public",
  resolve: { alias: importNames },
  define: { BUILD_VERSION: JSON.stringify(buildVersion) },
  plugins: isSsrBuild ? serverBuild() : [versionFile(), shopBesideStart(), startPages()],
  build: {
    // For scripts and styles. README names them, and no update of the build tool shall move them.
    target: ["chrome111", "edge111", "firefox121", "safari16.4", "ios16.4"],
    outDir: isSsrBuild ? "../dist/server" : "../dist/web",
    emptyOutDir: true,
    manifest: !isSsrBuild,
    ssrManifest: !isSsrBuild,
    // A browser that ignores the hint still loads the module, a little later.
    modulePreload: { polyfill: false },
    chunkSizeWarningLimit: 900,
    rolldownOptions: {
      output: isSsrBuild
        ? {}
        : {
            codeSplitting: {
              groups: [...firstChunks, ...sharedChunks, ...entranceChunks, ...neighbourChunks],
            },
          },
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
          // Its first requests need not wait for the styles, but the sheets that it adds must come after them.
          .replace(
            /<script type="module"(.*)(\s+)(<link rel="stylesheet".*)/,
            '$3$2<script type="module" async$1',
          )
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
