/*
 * Drives the pages plugin as a visitor would, with a small web build on disk and a renderer that
 * is a mock. Each test varies what the renderer returns, the host, the address or the Accept
 * header, and then looks at the status, headers and HTML that come back. The checks cover which
 * hosts are served, where redirects lead, how foreign text is escaped, how styles and scripts are
 * named, and what goes out when drawing fails.
 */
import { mkdir, mkdtemp, readFile, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { expect, it, onTestFinished, vi } from "vitest";
import { BackEndFailure } from "./BackEndFailure";
import { createServer } from "./createServer";
import { pages } from "./pages";
import type { RenderedPage } from "./render";
import { readWebBuild } from "./webBuild";

/**
 * A plain page that succeeds. Each test overrides just the fields that it is about.
 */
const drawn: RenderedPage = {
  status: 200,
  title: "Shop",
  attributes: { lang: "de-DE" },
  sharingTags: {},
  appTags: [],
  iconVersion: "",
  head: "",
  markup: "<main>Sofas</main>",
  sources: [],
  state: "{}",
};

/**
 * The page is the real www/index.html, read relative to the working directory, with its start
 * script renamed as a build would do it. The tiles and the listing import each other, so whoever
 * follows the imports has to stop at a chunk that it has seen. The cart belongs to no screen under
 * test and must not turn up.
 */
const built = {
  "index.html": (await readFile("www/index.html", "utf8")).replace("./bootstrap.ts", "/assets/start.js"),
  ".vite/manifest.json": JSON.stringify({
    "index.html": { file: "assets/start.js" },
    "_tiles.js": {
      file: "assets/tiles.js",
      css: ["assets/tiles.css"],
      imports: ["index.html", "_listing.js"],
    },
    "_listing.js": { file: "assets/listing.js", css: ["assets/listing.css"], imports: ["_tiles.js"] },
    "../app/Cart.tsx": { file: "assets/cart.js", css: ["assets/cart.css"] },
  }),
  ".vite/ssr-manifest.json": JSON.stringify({ "../app/Listing.tsx": ["./assets/listing.js"] }),
  "assets/tiles.css": "a{src:url(./a.woff2);mask:url('../resources/$&.svg') url(\"data:image/svg+xml,a\")}",
  "assets/listing.css": 'b{content:"</style>"}',
};

/**
 * Builds a server anew for each visit, so nothing is carried over between tests. An Error as the
 * page makes the renderer reject, and anything else is laid over the drawn page.
 */
async function visit(
  page: Partial<RenderedPage> | Error,
  host = "Shop.test:8080",
  url = "/",
  accept = "*/*",
) {
  const folder = await mkdtemp(join(tmpdir(), "web-"));
  onTestFinished(() => rm(folder, { recursive: true }));
  for (const name of [".vite", "assets"]) await mkdir(join(folder, name));
  for (const [file, text] of Object.entries(built)) await writeFile(join(folder, file), text);

  const render = vi.fn(async () => (page instanceof Error ? Promise.reject(page) : { ...drawn, ...page }));
  const shop = { hostSettings: { settings: { rail: "pellaro" } }, renderers: { render } };
  const server = await createServer();
  await server.register(pages, {
    build: readWebBuild(pathToFileURL(`${folder}/`)),
    // Knows the bare name in lower case only. The default host "Shop.test:8080" therefore finds
    // its shop only if the plugin drops the port and lowers the case first.
    shopAt: (hostname) => (hostname === "shop.test" ? shop : undefined),
  });
  // The request is injected, so no port is opened.
  return { render, answer: await server.inject({ url, headers: { host, accept } }) };
}

it.each(["evil.test", "shop.test.evil.test", 'evil"><script>'])(
  "has no page for the host %s",
  async (host) => {
    const { render, answer } = await visit({}, host);
    expect([answer.statusCode, answer.body.includes("evil")]).toEqual([404, false]);
    expect(render).not.toHaveBeenCalled();
  },
);

it("takes nothing from the Host header but the name that it knows", async () => {
  const { render, answer } = await visit({}, "shop.test:6666");
  expect(answer.body).toContain("<main>Sofas</main>");
  expect(JSON.stringify([render.mock.calls, answer.body])).not.toContain("6666");
});

it.each([{}, new BackEndFailure("late")])(
  "lets no browser keep a page for the way back (%#)",
  async (page) => {
    const { answer } = await visit(page);
    expect(answer.headers["cache-control"]).toBe("no-store");
  },
);

it.each([
  ["/favicon.ico", "image/*,*/*;q=0.8", 404],
  ["/sofas-C1C1/dr.sleep", "text/html,*/*;q=0.8", 200],
])("answers %s, asked for as %s, with %i", async (url, accept, status) => {
  const { answer } = await visit({}, undefined, url, accept);
  expect(answer.statusCode).toBe(status);
});

// Letters beyond ASCII are escaped, while an escape that is there already, such as %26, isn't
// escaped twice. The last three would lead a browser to another host: two slashes open a host
// name, and URL parsing drops the tab and the dot segment between them. Each has to come out with
// a single slash.
it.each([
  ["/kategorie/skříně?s=ř", "/kategorie/sk%C5%99%C3%ADn%C4%9B?s=%C5%99"],
  ["/s?s=a%26b", "/s?s=a%26b"],
  ["//evil.test", "/evil.test"],
  ["/\t/evil.test", "/evil.test"],
  ["/.//evil.test", "/evil.test"],
])("redirects to %j within the shop", async (redirect, location) => {
  const { answer } = await visit({ redirect });
  expect([answer.statusCode, answer.headers.location]).toEqual([302, location]);
});

it("lets no text of title or state end its element", async () => {
  // Besides the closing tags it holds $&, which String.replace would take as a pattern for the
  // matched text if it stood in a replacement string.
  const text = "</title></script><img src=x>$&";
  const { answer } = await visit({ title: text, state: JSON.stringify(text) });
  expect(answer.body).not.toContain("<img src=x>");
  // The match ends at the first closing script tag, so a state that wasn't escaped would be cut
  // short and fail to parse.
  expect(JSON.parse(answer.body.match(/id="__PRELOADED_STATE__">(.*?)<\/script>/)![1]!)).toBe(text);
});

// A screen that brings its own title displaces the one of the page, and without one "Shop" stays.
it.each([
  ["", ["Shop"]],
  ['<meta name="robots" content="index"/><title>Sofas</title>', ["Sofas"]],
])("has one title, with %j of its screen", async (head, titles) => {
  const { answer } = await visit({ head });
  expect(answer.body).toContain(head);
  expect([...answer.body.matchAll(/<title>([^<]*)/g)].map(([, title]) => title)).toEqual(titles);
});

it("offers the app and the icons of this version from the first byte on", async () => {
  const { answer } = await visit({
    appTags: [["meta", { name: "app", content: '"1"' }]],
    iconVersion: "?v=1&2",
  });
  expect(answer.body).toContain('<meta name="app" content="&quot;1&quot;">');
  // The pattern catches only the last word of each file name, with its size. The version stands in
  // the address as it was given.
  expect(answer.body.match(/\w+-?\d*\.\w+\?v=1&2"/g)).toEqual([
    'favicon.ico?v=1&2"',
    ...[57, 72, 114, 144].map((size) => `icon-${size}.png?v=1&2"`),
  ]);
});

it("names the styles and scripts of the page's screens and of what they import, each once", async () => {
  const { answer } = await visit({ sources: ["../app/Listing.tsx"] });
  const links = [...answer.body.matchAll(/rel="(\w+)" crossorigin href="\/assets\/(.*?)"/g)];
  // A chunk comes after those it imports, so the tiles precede the listing that was asked for. The
  // start script, which the tiles import too, isn't named again.
  expect(links.map(([, kind, file]) => `${kind} ${file}`)).toEqual([
    "modulepreload tiles.js",
    "stylesheet tiles.css",
    "modulepreload listing.js",
    "stylesheet listing.css",
  ]);
});

it("writes the styles into the page, where they find their files, and asks for none of them", async () => {
  const { answer } = await visit({ sources: ["../app/Listing.tsx"] });
  expect(answer.body.match(/(?<=<style>).*?(?=<\/style>)/g)).toEqual([
    "a{src:url(/assets/a.woff2);mask:url('/resources/$&.svg') url(\"data:image/svg+xml,a\")}",
    'b{content:"<\\/style>"}',
  ]);
  // A link to a sheet may remain only where it is disabled.
  expect(answer.body).not.toMatch(/<link rel="stylesheet" crossorigin(?![^>]* disabled)/);
});

it("links the styles of an address that holds a token, which their fonts would else be asked for with", async () => {
  const { answer } = await visit({ sources: ["../app/Listing.tsx"] }, undefined, "/account/new?token=1");
  expect(answer.body).toContain('<link rel="stylesheet" crossorigin href="/assets/tiles.css">');
  expect(answer.body).not.toContain("<style>");
});

it.each([
  [200, new Error("No texts")],
  [503, new BackEndFailure("No texts")],
])(
  "leaves the drawing to the browser with %i after %o, and logs why, without the query",
  async (status, failure) => {
    const log = vi.spyOn(console, "error").mockImplementation(() => {});
    const { answer } = await visit(failure, undefined, "/account/resetPassword?token=secret");

    expect(answer.statusCode).toBe(status);
    expect(answer.body).toMatch(/data-brand="pellaro".*<div id="react"><\/div>/s);
    // The flag would tell the browser that there is markup to take over, but the root element is
    // empty here.
    expect(answer.body).not.toContain("isSSRClient");
    expect(log.mock.calls).toEqual([["shop.test/account/resetPassword goes out without markup: No texts"]]);
  },
);
