import { environment } from "@core/environment";

/** What the shop asks of the back end and the media service on a kind of connection. */
export interface NetworkProfile {
  images: {
    quality: number;
    /** Scales the quality that a caller wishes for. */
    qualityFactor: number;
  };
  /** Products on a page of a listing. */
  products: { number: number };
  videoPreset: string;
}

declare global {
  interface Navigator {
    readonly connection?: EventTarget & { readonly effectiveType: string };
  }
}

const fast: NetworkProfile = {
  images: { quality: 80, qualityFactor: 1 },
  products: { number: 40 },
  videoPreset: "/mp4_480p",
};

export const PROPERTIES: Readonly<Record<string, NetworkProfile>> = {
  default: fast,
  "4g": fast,
  "3g": {
    images: { quality: 60, qualityFactor: 0.6 },
    products: { number: 30 },
    videoPreset: "/mp4_480p",
  },
  "2g": {
    images: { quality: 30, qualityFactor: 0.3 },
    products: { number: 20 },
    videoPreset: "/mp4_240p",
  },
};

/** Keeps `vokCore.Env.networkEffectiveType` at the current kind of connection. */
export function registerNetworkInfo() {
  readConnection();
  // The same function each time: however often this is called, the browser keeps one listener.
  globalThis.navigator?.connection?.addEventListener("change", readConnection);
}

function readConnection() {
  environment().networkEffectiveType = globalThis.navigator?.connection?.effectiveType ?? "default";
}

export function getNetworkProps(effectiveType = ""): NetworkProfile {
  if (environment().isSSR) return fast;
  return PROPERTIES[effectiveType.toLowerCase()] ?? fast;
}
