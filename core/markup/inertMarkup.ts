import { serverDocument } from "./sanitizeMarkup";

const serverPage = serverDocument && new serverDocument.JSDOM("").window.document;

/**
 * Markup of editors for a page from the server: without scripts, and with each element closed where it ends. In such a
 * page an element or a comment that stays open would swallow all that follows, and a surplus end would close the page's
 * own blocks.
 */
export function inertMarkup(html: string): string {
  const block = (serverPage ?? document).createElement("div");
  // biome-ignore lint/plugin: this block is never shown
  block.innerHTML = html;
  for (const script of block.querySelectorAll("script")) script.remove();
  // biome-ignore lint/plugin: read, not drawn
  return block.innerHTML;
}
