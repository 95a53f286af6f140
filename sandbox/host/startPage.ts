import { readFile } from "node:fs/promises";
import type { RenderedPage } from "@www/server";
import { webBuild } from "./build";
import { hostSettingsOf, type Site } from "./sites";

/** The start page as a site serves it, with the server's markup where there is some. */
export async function startPage(site: Site, rendered?: RenderedPage): Promise<string> {
  const { environment, settings } = hostSettingsOf(site);
  const hostSettings = { environment: { ...environment, isSSRClient: Boolean(rendered) }, settings };

  const built = await readFile(new URL("index.html", webBuild), "utf8");
  let page = replace(built, 'data-brand="dornvale"', `data-brand="${site.brand}"`);
  page = replace(page, /(?<=id="host-settings">)[^<]*/, scriptText(JSON.stringify(hostSettings)));
  // Pages of the web shop lie at any depth, the phone app's files beside its one page.
  if (site.setting !== "phone") page = page.replace(/(?<=(?:src|href)=")\.\//g, "/");
  return rendered ? withMarkup(page, rendered) : page;
}

function withMarkup(built: string, { attributes, head, markup, state }: RenderedPage): string {
  const names = Object.keys(attributes).join("|");
  let page = replace(built, /<html[^>]*>/, (tag) => {
    const own = tag.replace(new RegExp(` (?:${names})="[^"]*"`, "g"), "");
    return own.replace(/>$/, `${attributeText(attributes)}>`);
  });
  page = replace(page, /<title>.*?<\/title>/, "");
  page = replace(page, "</head>", `${head}</head>`);
  page = replace(page, /<img id="fallback_loading_indicator"[^>]*>/, (image) =>
    image.replace("<img", '<img style="display: none"'),
  );
  const stateScript = `<script>__PRELOADED_STATE__ = ${scriptText(state)}</script>`;
  return replace(page, '<div id="react"></div>', `<div id="react">${markup}</div>${stateScript}`);
}

/** JSON that can stand in a script element: no text in it can end the element. */
const scriptText = (json: string) => json.replaceAll("<", "\\u003c");

const attributeText = (attributes: Record<string, string>) =>
  Object.entries(attributes)
    .map(([name, value]) => ` ${name}="${value.replaceAll("&", "&amp;").replaceAll('"', "&quot;")}"`)
    .join("");

/** A part that is not there means that the start page has changed under the sandbox. */
function replace(page: string, part: string | RegExp, by: string | ((found: string) => string)): string {
  if (!(typeof part === "string" ? page.includes(part) : part.test(page))) {
    throw new Error(`The start page has no ${part}`);
  }
  return page.replace(part, (found) => (typeof by === "string" ? by : by(found)));
}
