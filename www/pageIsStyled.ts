/** In the web the start script runs as soon as it has arrived. The shop needs the whole page, and measures it. */
export async function pageIsStyled(): Promise<void> {
  if (document.readyState === "loading") await firstOf(document, "DOMContentLoaded");
  const link = document.querySelector<HTMLLinkElement>("link[rel=stylesheet]");
  if (!link || link.sheet || document.readyState === "complete") return;
  // The page's own event follows also where the sheet has failed.
  await Promise.race([firstOf(link, "load"), firstOf(window, "load")]);
}

const firstOf = (target: EventTarget, type: string) =>
  new Promise((resolve) => target.addEventListener(type, resolve, { once: true }));
