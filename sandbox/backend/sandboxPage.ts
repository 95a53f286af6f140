/*
 * Wraps a title and ready-made content in a complete HTML page with shared styles and a navigation
 * to the shop and the sandbox's other pages. The title is plain text and gets escaped, but the
 * content goes in as markup, so whoever calls this has to escape any text in it.
 */
import { escapeHtml } from "@core/markup/escapeHtml";

/**
 * Each key is the last part of the page's path, each value its link text. The navigation keeps
 * this order, so a new page needs an entry here to be reachable from the others.
 */
const pages = { mail: "Mail", switches: "Switches", tracking: "Tracking", kit: "Components", forms: "Forms" };

const style = `
body { font: 16px/1.5 system-ui; margin: 0 auto; max-width: 52rem; padding: 1rem; color: #222; overflow-wrap: anywhere }
nav { display: flex; flex-wrap: wrap; gap: .25rem 1rem } a { color: #14577a }
article, fieldset { border: 1px solid #ccc; border-radius: .5rem; margin: 1rem 0; padding: .5rem 1rem 1rem; min-width: 0 }
h2 { font-size: 1.15rem; margin: .5rem 0 0 } legend { font-weight: 600 } small { color: #555 }
label { display: block; padding: .2rem 0 } input, select, button { font: inherit } button { padding: .3rem 1rem; margin-top: .5rem }
pre { margin: .5rem 0; white-space: pre-wrap } article pre { font: inherit }
td { vertical-align: top; padding: .25rem 1rem .25rem 0; border-top: 1px solid #ddd } td:first-child { white-space: nowrap }`;

/** One of the sandbox's own pages, which show people what the shop does not. */
export function sandboxPage(title: string, content: string): string {
  const links = Object.entries(pages).map(([path, name]) => `<a href="/sandbox/${path}">${name}</a>`);
  return `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escapeHtml(title)}</title><style>${style}</style>
<nav><a href="/">Shop</a>${links.join("")}</nav><main><h1>${escapeHtml(title)}</h1>${content}</main>`;
}
