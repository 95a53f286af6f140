// Weighs what a browser fetches before the start page shows anything, as it travels.
import { relative } from "node:path";
import { gzipSync } from "node:zlib";
import { minifySync } from "vite";

/** In kilobytes of script: what the whole shop aims at, and what no build may pass. */
const GOAL = 175;
const LIMIT = 200;
const LISTED_MODULES = 40;

/** Judges the files of the browser's build. Above the limit the report names the largest modules by itself. */
export function weighFirstLoad(files, { withModules = false } = {}) {
  const page = String(files.find(({ fileName }) => fileName === "index.html").source);
  const named = files.filter(({ fileName }) => page.includes(`${fileName}"`));
  const scripts = named.filter(({ type }) => type === "chunk");
  const styles = named.filter(({ fileName }) => fileName.endsWith(".css"));

  const script = Math.round(sum(scripts.map(({ code }) => kilobytes(code))));
  const style = Math.round(sum(styles.map(({ source }) => kilobytes(source))));
  const isTooLarge = script > LIMIT;
  const report = [
    `first load: ${script} kB of script (goal: ${GOAL}, limit: ${LIMIT}), ${style} kB of styles`,
    ...(isTooLarge || withModules ? largestModules(scripts) : []),
    ...(isTooLarge ? ["The first load is too large: load on demand what only a later screen needs."] : []),
  ];
  return { isTooLarge, report: report.join("\n") };
}

/** Packed one by one, small modules weigh more than they add to their chunk. A package counts as one module. */
function largestModules(scripts) {
  const codes = new Map();
  for (const [path, { code }] of scripts.flatMap(({ modules }) => Object.entries(modules))) {
    const name = path.match(/.*node_modules\/((?:@[^/]+\/)?[^/]+)/)?.[1] ?? relative(".", path);
    const minified = minifySync("module.js", code ?? "", { compress: false }).code;
    codes.set(name, (codes.get(name) ?? "") + minified);
  }
  return [...codes]
    .map(([name, code]) => ({ name, size: kilobytes(code) }))
    .sort((first, second) => second.size - first.size)
    .slice(0, LISTED_MODULES)
    .map(({ name, size }) => `${size.toFixed(1).padStart(7)} kB  ${name}`);
}

const kilobytes = (content) => gzipSync(content).length / 1000;
const sum = (numbers) => numbers.reduce((total, number) => total + number, 0);
