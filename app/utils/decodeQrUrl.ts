export interface ProductQrLink {
  area?: string;
  store?: string;
  code?: string;
  variant?: string;
  statisticCode?: string;
}

/** Reads the links behind the codes on the price tags; empty for any other text. */
export function decodeQrUrl(text: string): ProductQrLink {
  const tagStart = text.toLowerCase().lastIndexOf("/qr");
  if (tagStart >= 0) {
    const segments = text.slice(tagStart + "/qr".length).match(/^(?:\/[^/]+)*/)?.[0] ?? "";
    const [, area, store, code, variant, statisticCode] = segments.split("/");
    return { area, store, code, variant, statisticCode };
  }
  return { code: text.match(/\/products\/product\/([^/]+)$/i)?.[1] };
}
