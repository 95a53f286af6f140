import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

const { resolve } = createRequire(import.meta.url);

/** The line drawing that a file name like "sign-heart" asks for. */
export function drawSign(name: string, { width, height }: { width: number; height: number }) {
  const [, sign] = name.match(/^sign-([a-z0-9-]+)/) ?? [];
  if (!sign) return undefined;
  const drawing = readFileSync(resolve(`heroicons/24/outline/${sign}.svg`), "utf8");
  return drawing.replace("<svg", `<svg width="${width}" height="${height}" color="#4d4a43"`);
}
