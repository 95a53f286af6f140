// Builds the shop for browsers and phones into dist/web, and its renderer for servers into dist/server.
import { readdir, readFile, writeFile } from "node:fs/promises";
import { promisify } from "node:util";
import { brotliCompress, gzip } from "node:zlib";
import { ensurePackages } from "./packages.mjs";

ensurePackages();
const { build } = await import("vite");
await Promise.all([build({ logLevel: "warn" }), build({ logLevel: "warn", build: { ssr: true } })]);
await compressAssets();
console.log(await firstLoad());

/** Beside each script and style lies its compressed form, for hosts that send files as they are. */
async function compressAssets() {
  const files = (await readdir("dist/web/assets")).filter((file) => /\.(js|css)$/.test(file));
  const compress = async (file) => {
    const path = `dist/web/assets/${file}`;
    await writeFile(`${path}.br`, await promisify(brotliCompress)(await readFile(path)));
  };
  await Promise.all(files.map(compress));
}

/** What a browser fetches before the start page shows anything, as it travels: the page names it all. */
async function firstLoad() {
  const page = await readFile("dist/web/index.html", "utf8");
  const named = (type) => page.match(new RegExp(`assets/[^"]+\\.${type}(?=")`, "g"));
  return `first load: ${await kilobytes(named("js"))} kB of script (goal: 200), ${await kilobytes(named("css"))} kB of styles`;
}

async function kilobytes(files) {
  const packed = files.map(async (file) => promisify(gzip)(await readFile(`dist/web/${file}`)));
  const sizes = (await Promise.all(packed)).map(({ length }) => length);
  return Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1000);
}
