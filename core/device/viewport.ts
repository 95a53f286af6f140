import { isDrawnByServer } from "@core/environment";

export interface ViewportOptions {
  /** Measure the window even while the page must look as the server drew it. */
  ignoreSSRdefaults?: boolean;
}

/** What the server draws for, and what the first render in the browser must repeat. */
export const serverViewport = { Width: 750, Height: 1334 };

export const getViewportWidth = (options?: ViewportOptions) => measure("Width", options);

export const getViewportHeight = (options?: ViewportOptions) => measure("Height", options);

type Side = "Width" | "Height";

function measure(side: Side, { ignoreSSRdefaults = false }: ViewportOptions = {}): number {
  const followsServer = isDrawnByServer() && !ignoreSSRdefaults;
  if (followsServer || typeof window === "undefined") return serverViewport[side];

  measured[side] ??= measureWindow(side);
  return measured[side];
}

/** To tell its size the browser must lay the page out, so it is asked once for each size of the window. */
let measured: Partial<Record<Side, number>> = {};
globalThis.window?.addEventListener("resize", () => {
  measured = {};
});

function measureWindow(side: Side): number {
  const inner = window[`inner${side}`];
  const client = document.documentElement[`client${side}`];
  if (inner && client) return Math.min(inner, client);
  return inner || client || document.body[`client${side}`];
}
