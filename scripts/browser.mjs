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

const chromiumPackages = ["chromium-headless-shell", "fonts-liberation"];
const webKitPackages = ["webkit2gtk-driver", "xvfb"];

/** The path of a Chromium: the setting CHROMIUM, or the first one on PATH. */
export const findBrowser = () => process.env.CHROMIUM || findCommand(...names);

/** Whether WebKit can be driven here, on a screen that nobody sees. */
export const findWebKit = () => Boolean(findCommand("WebKitWebDriver") && findCommand("Xvfb"));

function findCommand(...commands) {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return commands
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((path) => existsSync(path));
}

/** Finds Chromium and WebKit, or installs Debian's where this user may. Only CI insists on WebKit. */
function ensureBrowsers() {
  const chromium = findBrowser() ? [] : chromiumPackages;
  const webKit = findWebKit() ? [] : webKitPackages;
  let failure = install([...chromium, ...webKit]);
  // Not every machine has a WebKit to offer.
  if (failure && chromium.length > 0 && webKit.length > 0) failure = install(chromium);

  if (!findBrowser()) {
    throw new Error(failure || "The journeys need Chromium: install it, or set CHROMIUM to the path of one.");
  }
  if (!findWebKit()) {
    const notice = `No WebKit: its journeys do not run. Install ${webKitPackages.join(" and ")}.`;
    if (process.env.CI) throw new Error(`${notice} ${failure}`);
    console.log(notice);
  }
}

/** Returns what went wrong. */
function install(packages) {
  if (packages.length === 0 || process.getuid?.() !== 0 || !existsSync("/usr/bin/apt-get")) return "";
  const quietly = {
    stdio: ["ignore", "ignore", "pipe"],
    env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
  };
  try {
    execFileSync("apt-get", ["update"], quietly);
    execFileSync("apt-get", ["install", "-y", "--no-install-recommends", ...packages], quietly);
    return "";
  } catch (failure) {
    const reason = String(failure.stderr ?? failure.message).trim();
    return `${packages.join(", ")} could not be installed: ${reason}`;
  }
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
    ensureBrowsers();
  } catch ({ message }) {
    console.error(message);
    process.exit(1);
  }
}
