import { escapeHtml } from "@core/markup/escapeHtml";
import { contentPolicy } from "../contentPolicy";
import { brandOf, type HostSettings } from "../hostSettings";
import type { RenderedPage } from "./render";

/** The built start page with a host's settings, in its brand and under its content policy from the first byte on. */
export function startPage(built: string, hostSettings: HostSettings): string {
  const policy = attributeText({
    "http-equiv": "Content-Security-Policy",
    content: contentPolicy(hostSettings),
  });
  let page = replace(built, / data-brand="[^"]*"/, attributeText({ "data-brand": brandOf(hostSettings) }));
  page = replace(page, /(?<=<meta charset="utf-8" \/>)/, `<meta${policy}>`);
  return replace(page, /(?<=id="host-settings">)[^<]*/, scriptText(JSON.stringify(hostSettings)));
}

/** The same with the server's markup and state. */
export function renderedPage(built: string, hostSettings: HostSettings, rendered: RenderedPage): string {
  // Here the script has nothing to ask for early, and needs the markup and the state.
  const waiting = built.replace('<script type="module" async', '<script type="module"');
  return withMarkup(startPage(waiting, { ...hostSettings, environment: { isSSRClient: true } }), rendered);
}

/**
 * Notes the button that is pressed while the shop's script is on its way, for the shop to press it again. Links lead
 * on by themselves, and leave nothing to repeat.
 */
const notePress = `<script>addEventListener("click",({target})=>{earlyPress=target.closest("a[href]")?null:target.closest("button,[role=button],[role=link]")||window.earlyPress},true)</script>`;

function withMarkup(built: string, rendered: RenderedPage): string {
  let page = replace(built, / lang="[^"]*"/, attributeText(rendered.attributes));
  // A screen without a title of its own has the shop's.
  const title = rendered.head.includes("<title>") ? "" : `<title>${escapeHtml(rendered.title)}</title>`;
  const appTags = rendered.appTags.map(([element, attributes]) => `<${element}${attributeText(attributes)}>`);
  page = replace(page, /<title>[^<]*<\/title>/, rendered.head + title + appTags.join("") + notePress);
  page = page.replace(
    /rel="(shortcut |apple-touch-)icon"[^>]*href="[^"]+/g,
    (icon) => icon + rendered.iconVersion,
  );
  for (const [property, content] of Object.entries(rendered.sharingTags)) {
    page = replace(page, `property="${property}" content=""`, attributeText({ property, content }).trim());
  }
  page = replace(
    page,
    'id="fallback_loading_indicator"',
    'id="fallback_loading_indicator" style="display: none"',
  );
  // Not a script of its own: the browser would read it at once, while the customer begins to scroll.
  const state = `<script type="application/json" id="__PRELOADED_STATE__">${scriptText(rendered.state)}</script>`;
  // The state comes last: the page shows its content before it has arrived.
  return replace(page, '<div id="react"></div>', `<div id="react">${rendered.markup}</div>${state}`);
}

/** JSON that can stand in a script element: no text in it can end the element. */
const scriptText = (json: string) => json.replaceAll("<", "\\u003c");

const attributeText = (attributes: Record<string, string>) =>
  Object.entries(attributes)
    .map(([name, value]) => ` ${name}="${escapeHtml(value)}"`)
    .join("");

/** A part that is not there means that the start page has changed under the server. */
function replace(page: string, part: string | RegExp, by: string): string {
  if (page.search(part) < 0) throw new Error(`The start page has no ${part}`);
  // A function, since "$" means something in a text.
  return page.replace(part, () => by);
}
