// Builds the shop for browsers and phones into dist/web, and its renderer for servers into dist/server.
import { readFile } from "node:fs/promises";
import { promisify } from "node:util";
import { gzip } from "node:zlib";
import { ensurePackages } from "./packages.mjs";

ensurePackages();
const { build } = await import("vite");
await Promise.all([build({ logLevel: "warn" }), build({ logLevel: "warn", build: { ssr: true } })]);
console.log(await firstLoad());

/** What a browser fetches before the start page shows anything, as it travels. */
async function firstLoad() {
  const manifest = JSON.parse(await readFile("dist/web/.vite/manifest.json", "utf8"));
  const chunks = new Set();
  const follow = (name) => {
    if (chunks.has(manifest[name])) return;
    chunks.add(manifest[name]);
    for (const imported of manifest[name].imports ?? []) follow(imported);
  };
  follow("index.html");

  const scripts = [...chunks].map(({ file }) => file);
  const styles = [...new Set([...chunks].flatMap(({ css = [] }) => css))];
  return `first load: ${await kilobytes(scripts)} kB of script (goal: 200), ${await kilobytes(styles)} kB of styles`;
}

async function kilobytes(files) {
  const packed = files.map(async (file) => promisify(gzip)(await readFile(`dist/web/${file}`)));
  const sizes = (await Promise.all(packed)).map(({ length }) => length);
  return Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1000);
}
