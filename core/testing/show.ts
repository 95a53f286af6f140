import { act, type ReactElement } from "react";
import { createRoot, type HydrationOptions, hydrateRoot, type Root } from "react-dom/client";
import { afterEach } from "vitest";

declare global {
  var IS_REACT_ACT_ENVIRONMENT: boolean;
}

const openPages = new Set<() => void>();

afterEach(() => {
  for (const close of openPages) update(close);
  openPages.clear();
});

/** Draws an element until the test ends. */
export function show(element: ReactElement): HTMLElement {
  const page = document.createElement("div");
  document.body.append(page);
  const root = createRoot(page);
  closeLater(root, page);
  update(() => root.render(element));
  return page;
}

/** Takes over a page that holds the server's markup, until the test ends. */
export function takeOver(page: HTMLElement, element: ReactElement, options?: HydrationOptions) {
  update(() => closeLater(hydrateRoot(page, element, options), page));
}

function closeLater(root: Root, page: HTMLElement) {
  openPages.add(() => {
    root.unmount();
    page.remove();
  });
}

/** Does something to the page and draws all that follows from it at once. What comes later is to be polled for. */
export function update(change: () => void) {
  globalThis.IS_REACT_ACT_ENVIRONMENT = true;
  act(change);
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
}
