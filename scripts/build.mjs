// Builds the shop for browsers and phones into dist/web, and its server into dist/server.
// With --modules it lists the largest modules of the first load.
import { readdir, readFile, writeFile } from "node:fs/promises";
import { promisify } from "node:util";
import { brotliCompress } from "node:zlib";
import { ensurePackages } from "./packages.mjs";

ensurePackages();
const { build } = await import("vite");
const { weighFirstLoad } = await import("./firstLoad.mjs");
const [web] = await Promise.all([
  build({ logLevel: "warn" }),
  build({ logLevel: "warn", build: { ssr: true } }),
]);
await compressAssets();

const { report, isTooLarge } = weighFirstLoad(web.output, {
  withModules: process.argv.includes("--modules"),
});
console.log(report);
if (isTooLarge) process.exit(1);

/** Beside each script and style lies its compressed form, for hosts that send files as they are. */
async function compressAssets() {
  const files = (await readdir("dist/web/assets")).filter((file) => /\.(js|css)$/.test(file));
  const compress = async (file) => {
    const path = `dist/web/assets/${file}`;
    await writeFile(`${path}.br`, await promisify(brotliCompress)(await readFile(path)));
  };
  await Promise.all(files.map(compress));
}
