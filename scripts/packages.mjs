import { execFileSync } from "node:child_process";
import { readFileSync } from "node:fs";

/** Installs the packages that package-lock.json names, when some are missing or of another version. */
export function ensurePackages() {
  if (areInstalled()) return;
  console.log("Installing packages ...");
  execFileSync("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], { stdio: "inherit" });
}

function areInstalled() {
  try {
    const wanted = readPackages("package-lock.json");
    const installed = readPackages("node_modules/.package-lock.json");
    // Optional ones are for other machines.
    return Object.entries(wanted).every(
      ([path, { version, optional }]) => path === "" || optional || installed[path]?.version === version,
    );
  } catch {
    return false;
  }
}

const readPackages = (path) => JSON.parse(readFileSync(path, "utf8")).packages;
