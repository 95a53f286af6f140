/*
 * Finds message codes that a page draws instead of a text and carries them out of the browser. The
 * function in the page writes each code to the console behind MARK, and the listener adds lines
 * with that start to the caller's set, which drops repeats.
 */
import type { BrowserContext } from "playwright-core";

const MARK = "No text for ";

/** Collects every message code that a page shows in place of its text, however briefly. */
export async function watchForMissingTexts(context: BrowserContext, found: Set<string>) {
  context.on("console", (message) => {
    if (message.text().startsWith(MARK)) found.add(message.text());
  });
  // Takes effect for documents loaded after this call, so it has to come before the page is
  // opened.
  await context.addInitScript(reportCodes, MARK);
}

/** Runs in the page. A code without a text is drawn in square brackets. */
function reportCodes(mark: string) {
  const report = (text: string | null) => {
    // Matches "[cart.title]", but neither "[3]" nor "[cart]": a small letter must come first and a
    // dotted part must follow.
    for (const code of text?.match(/\[[a-z]\w*(\.[\w-]+)+\]/g) ?? []) console.info(mark + code);
  };
  const attributeFilter = ["alt", "aria-label", "placeholder", "title"];
  const withAttributes = attributeFilter.map((name) => `[${name}*="["]`).join();

  function read(node: Node) {
    if (node instanceof Text && !node.parentElement?.closest("script, style")) report(node.data);
    if (!(node instanceof Element)) return;
    for (const element of [node, ...node.querySelectorAll(withAttributes)]) {
      for (const name of attributeFilter) report(element.getAttribute(name));
    }
    if (!node.textContent.includes("[")) return;
    const texts = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) read(texts.currentNode);
  }

  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      for (const node of type === "childList" ? addedNodes : [target]) read(node);
    }
  }).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter });
}
