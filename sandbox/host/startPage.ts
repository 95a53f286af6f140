import { readFile } from "node:fs/promises";
import { escapeHtml } from "@core/markup/escapeHtml";
import type { RenderedPage } from "@www/server";
import type { Manifest } from "vite";
import { hostSettingsOf, type Site } from "./sites";
import { webBuild } from "./webBuild";

/** The start page as a site serves it, with the server's markup where there is some. */
export async function startPage(site: Site, rendered?: RenderedPage): Promise<string> {
  const { environment, settings } = hostSettingsOf(site);
  const hostSettings = { environment: { ...environment, isSSRClient: Boolean(rendered) }, settings };

  const built = await readFile(new URL("index.html", webBuild), "utf8");
  let page = replace(built, 'data-brand="dornvale"', `data-brand="${site.brand}"`);
  page = replace(page, /(?<=id="host-settings">)[^<]*/, scriptText(JSON.stringify(hostSettings)));
  // Here the desktop shop, which keeps some of the phone app's pictures, has no https.
  page = replace(page, "default-src 'self'", `default-src 'self' ${site.shopOrigin}`);
  // Pages of the web shop lie at any depth, the phone app's files beside its one page.
  if (site.setting !== "phone") page = fromRoot(page);
  if (!rendered) return page;
  return withMarkup(replace(page, "</head>", `${await screenModules(rendered)}</head>`), rendered);
}

/** Names a page's files from the root, for pages at any depth. */
export const fromRoot = (page: string) => page.replace(/(?<=(?:src|href)=")\.\//g, "/");

/** Modules that are loaded on demand would else be asked for only once the shop's own script runs. */
async function screenModules({ screens }: RenderedPage): Promise<string> {
  const manifest: Manifest = JSON.parse(await readFile(new URL(".vite/manifest.json", webBuild), "utf8"));
  return Object.values(manifest)
    .filter(({ name = "", isDynamicEntry }) => isDynamicEntry && screens.includes(name))
    .map(({ file }) => `<link rel="modulepreload" crossorigin href="/${file}">`)
    .join("");
}

function withMarkup(built: string, rendered: RenderedPage): string {
  let page = replace(built, / lang="[^"]*"/, attributeText(rendered.attributes));
  page = replace(page, /<title>[^<]*/, `${rendered.head}<title>${escapeHtml(rendered.title)}`);
  for (const [property, content] of Object.entries(rendered.sharingTags)) {
    page = replace(page, `property="${property}" content=""`, attributeText({ property, content }).trim());
  }
  page = replace(
    page,
    'id="fallback_loading_indicator"',
    'id="fallback_loading_indicator" style="display: none"',
  );
  const state = `<script>__PRELOADED_STATE__ = ${scriptText(rendered.state)}</script>`;
  // The state comes last: the page shows its content before it has arrived.
  return replace(page, '<div id="react"></div>', `<div id="react">${rendered.markup}</div>${state}`);
}

/** JSON that can stand in a script element: no text in it can end the element. */
const scriptText = (json: string) => json.replaceAll("<", "\\u003c");

const attributeText = (attributes: Record<string, string>) =>
  Object.entries(attributes)
    .map(([name, value]) => ` ${name}="${escapeHtml(value)}"`)
    .join("");

/** A part that is not there means that the start page has changed under the sandbox. */
function replace(page: string, part: string | RegExp, by: string): string {
  if (page.search(part) < 0) throw new Error(`The start page has no ${part}`);
  // A function, since "$" means something in a text.
  return page.replace(part, () => by);
}
