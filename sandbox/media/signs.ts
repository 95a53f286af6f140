import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

const { resolve } = createRequire(import.meta.url);

/** The line drawing that a file name like "sign-heart" asks for; "service-truck" is a small one among products. */
export function drawSign(name: string, { width, height }: { width: number; height: number }) {
  const [, kind, sign] = name.match(/^(sign|service)-([a-z0-9-]+)/) ?? [];
  if (!sign) return undefined;
  const drawing = readFileSync(resolve(`heroicons/24/outline/${sign}.svg`), "utf8");
  const sized = drawing.replace("<svg", `<svg width="${width}" height="${height}" color="#4d4a43"`);
  return kind === "sign" ? sized : sized.replace("0 0 24 24", "-18 -18 60 60");
}
