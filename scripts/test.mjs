// Tests the whole shop: one line a step, and all that a failed step had to say.
import { spawn } from "node:child_process";
import { availableParallelism } from "node:os";
import { ensurePackages } from "./packages.mjs";

ensurePackages();

// One budget for the whole run: steps that take all cores follow each other, or each would starve the others.
const cores = availableParallelism();
// A journey keeps a browser and a sandbox busy beside its own process.
const journeysAtOnce = Math.ceil(cores * 0.6);

const [hasTypes, isTidy, isBuilt, hasBrowser] = await Promise.all([
  step("Types", "npx", "tsc"),
  step("Lint", "npm", "run", "--silent", "lint"),
  step("Build", "node", "scripts/build.mjs"),
  step("Browser", "node", "scripts/browser.mjs"),
]);
const passed = [
  hasTypes,
  isTidy,
  await tests("Unit tests", "unit", cores),
  isBuilt && (await tests("Servers", "server", cores)),
  isBuilt && hasBrowser && (await tests("Journeys", "journeys", journeysAtOnce)),
].every(Boolean);
console.log(passed ? "\nAll is well." : "\nSomething failed, see above.");
process.exit(passed ? 0 : 1);

function tests(name, project, workers) {
  return step(
    name,
    "npx",
    "vitest",
    "run",
    `--project=${project}`,
    `--maxWorkers=${workers}`,
    "--reporter=dot",
  );
}

/** Runs a command and tells whether it succeeded. */
function step(name, command, ...parameters) {
  const start = performance.now();
  const child = spawn(command, parameters, { env: { ...process.env, NO_COLOR: "1" } });
  let output = "";
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding("utf8").on("data", (text) => {
      output += text;
    });
  }
  return new Promise((resolve) => {
    child.on("error", (reason) => {
      output += reason.message;
    });
    child.on("close", (code) => {
      const seconds = ((performance.now() - start) / 1000).toFixed(1);
      const summary = code === 0 ? summaryOf(output) : "";
      console.log(`${code === 0 ? "✓" : "✗"} ${name.padEnd(11)} ${seconds.padStart(5)} s  ${summary}`);
      if (code !== 0) console.log(`\n${output.trim()}\n`);
      resolve(code === 0);
    });
  });
}

/** Test runs say how many passed, the build how much a browser loads, and the browsers which one is missing. */
function summaryOf(output) {
  const telling = output.split("\n").filter((line) => /^\s*Tests |^first load|^No WebKit/.test(line));
  return telling.at(-1)?.trim().replace(/\s+/g, " ") ?? "";
}
