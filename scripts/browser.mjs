import { execFileSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";

/** The build without windows comes first: a page costs it little more than half the time. */
const names = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
];

/** The path of a Chromium: the setting CHROMIUM, or the first one on PATH. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((path) => existsSync(path));
}

/** Finds a Chromium, or installs Debian's where this user may. */
export function ensureBrowser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    const quietly = {
      stdio: ["ignore", "ignore", "pipe"],
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
    };
    try {
      execFileSync("apt-get", ["update"], quietly);
      execFileSync(
        "apt-get",
        ["install", "-y", "--no-install-recommends", "chromium-headless-shell", "fonts-liberation"],
        quietly,
      );
    } catch (failure) {
      throw new Error(`Chromium could not be installed: ${String(failure.stderr ?? failure.message).trim()}`);
    }
  }
  const installed = findBrowser();
  if (!installed) {
    throw new Error("The journeys need Chromium: install it, or set CHROMIUM to the path of one.");
  }
  return installed;
}

/** Starts it without the calls home that a closed network would answer with errors. */
export function launchBrowser(...moreArguments) {
  return chromium.launch({
    executablePath: findBrowser(),
    args: [
      "--disable-background-networking",
      "--disable-component-update",
      "--disable-quic",
      "--disable-sync",
      "--no-first-run",
      ...moreArguments,
    ],
  });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  try {
    ensureBrowser();
  } catch ({ message }) {
    console.error(message);
    process.exit(1);
  }
}
