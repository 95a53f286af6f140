import { spawn } from "node:child_process";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { createServer } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { vi } from "vitest";

/** A page in Debian's WebKit at the size of a phone: the nearest to an iPhone that a test can have. */
export interface WebKitPage {
  open(address: string): Promise<void>;
  /** Runs in the page; the script knows nothing but its parameters. */
  evaluate<Parameters extends unknown[], Result>(
    script: (...parameters: Parameters) => Result,
    ...parameters: Parameters
  ): Promise<Result>;
  /** Presses what the customer sees under this name, once it is there and nothing lies over it. */
  press(name: string): Promise<void>;
  /** The same for an element that a selector names. */
  pressAt(selector: string): Promise<void>;
  type(selector: string, text: string): Promise<void>;
  text(selector: string): Promise<string>;
  /** Goes on in the window that the page has opened, and then back in the first one. */
  switchWindow(): Promise<void>;
  close(): Promise<void>;
}

declare global {
  interface Window {
    isPressed?: boolean;
  }
}

const iPhone =
  "Mozilla/5.0 (iPhone; CPU iPhone OS 18_6 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/26.0 Mobile/15E148 Safari/604.1";

const patience = { timeout: 60_000, interval: 20 };

/** Otherwise the window's toolbar would keep it wider than a phone, and its scrollbars would take room. */
const slimWindow =
  "button, entry { min-width: 0; padding: 0; margin: 0; border-width: 0 } scrollbar, scrollbar * { min-width: 0; min-height: 0; border: 0; margin: 0; opacity: 0 }";

export async function openWebKit(): Promise<WebKitPage> {
  const folder = mkdtempSync(join(tmpdir(), "webkit-"));
  mkdirSync(join(folder, "gtk-3.0"));
  writeFileSync(join(folder, "gtk-3.0", "gtk.css"), slimWindow);

  // Through a proxy it would not even find itself.
  const direct = Object.entries(process.env).filter(([name]) => !/_proxy$/i.test(name));
  const environment = {
    ...Object.fromEntries(direct),
    XDG_CONFIG_HOME: folder,
    NO_AT_BRIDGE: "1",
    WEBKIT_DISABLE_COMPOSITING_MODE: "1",
    // Its own sandbox needs rights that a container does not give.
    WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: "1",
  };
  // The screen chooses a number that is free, and tells it.
  const screen = start(environment, "Xvfb", "-displayfd", "1", "-screen", "0", "390x900x24");
  const display = await firstLine(screen.stdout);
  const port = await freePort();
  const driver = start({ ...environment, DISPLAY: `:${display}` }, "WebKitWebDriver", `--port=${port}`);

  let root = `http://127.0.0.1:${port}`;
  async function ask<Answer>(method: string, path: string, body?: object): Promise<Answer> {
    const answer = await fetch(root + path, { method, body: body && JSON.stringify(body) });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }
  await vi.waitFor(() => ask("GET", "/status"));
  const options = {
    args: ["--automation", "--javascript-can-open-windows-automatically=true", `--user-agent=${iPhone}`],
  };
  const { sessionId } = await ask<{ sessionId: string }>("POST", "/session", {
    capabilities: { alwaysMatch: { "webkitgtk:browserOptions": options } },
  });
  root += `/session/${sessionId}`;
  await ask("POST", "/window/rect", { width: 390, height: 880 });
  let shown = await ask<string | undefined>("GET", "/window");

  const evaluate: WebKitPage["evaluate"] = (script, ...args) =>
    ask("POST", "/execute/sync", { script: `return (${script})(...arguments)`, args });

  /**
   * What is not there yet, still moves, or lies under something else is tried again. On a busy machine each try takes
   * the driver seconds, and the one that runs when the time is up counts for nothing.
   */
  async function use(selector: string, name: string, path: string, body: object) {
    let place = "";
    await vi.waitFor(async () => {
      const [element, newPlace, address] = await evaluate(findShown, selector, name);
      if (!element) throw new Error(`"${name || selector}" is not at ${address}`);
      const isStill = newPlace === place;
      place = newPlace;
      if (!isStill) throw new Error(`"${name || selector}" moves at ${address}`);
      // An element comes as a reference.
      await ask("POST", `/element/${Object.values(element)[0]}/${path}`, body).catch(async (failure) => {
        // The driver leaves alone what lies at its list's end, but the title bar pushes that end out of sight.
        await evaluate((target: Element) => target.scrollIntoView({ block: "center" }), element);
        throw failure;
      });
      // What comes late may push it away from under the finger. Another page knows nothing of the press.
      const isMissed =
        path === "click" && (await evaluate(() => window.isPressed === false).catch(() => false));
      if (isMissed) throw new Error(`The press on "${name || selector}" went beside it`);
    }, patience);
  }

  return {
    open: (url) => ask("POST", "/url", { url }),
    evaluate,
    press: (name) => use("button, a, label, [role=button], [role=radio]", name, "click", {}),
    pressAt: (selector) => use(selector, "", "click", {}),
    type: (selector, text) => use(selector, "", "value", { text }),
    text: (selector) => evaluate((selector) => document.querySelector(selector)?.textContent ?? "", selector),
    switchWindow: () =>
      vi.waitFor(async () => {
        const handle = (await ask<string[]>("GET", "/window/handles")).find((other) => other !== shown);
        await ask("POST", "/window", { handle });
        shown = handle;
      }),
    async close() {
      await ask("DELETE", "").catch(() => {});
      driver.stdin.end();
      screen.stdin.end();
      rmSync(folder, { recursive: true, force: true });
    },
  };
}

/** The first in an open dialog, or else on the page; with its place and the page's address. Runs in the page. */
function findShown(selector: string, name: string): [Element | undefined, string, string] {
  const last = (part: string) => [...document.querySelectorAll(part)].at(-1);
  // The page that was left stays a moment under the new one.
  const page = last("dialog[open]") ?? last(".transition-group__content") ?? document;
  const element = [...page.querySelectorAll<HTMLElement>(selector)].find(
    (candidate) =>
      candidate.checkVisibility({ visibilityProperty: true }) &&
      (!name || candidate.textContent.trim().startsWith(name) || candidate.ariaLabel === name),
  );
  window.isPressed = false;
  element?.addEventListener("click", () => (window.isPressed = true), { once: true, capture: true });
  return [element, JSON.stringify(element?.getBoundingClientRect()), location.href];
}

/** Test processes are ended without notice; what they have started sees it by its closed input. */
function start(environment: NodeJS.ProcessEnv, ...command: string[]) {
  return spawn("sh", ["-c", '"$@" & cat; kill $!', "sh", ...command], {
    env: environment,
    stdio: ["pipe", "pipe", "ignore"],
  });
}

async function firstLine(stream: NodeJS.ReadableStream): Promise<string> {
  for await (const line of createInterface({ input: stream })) return line;
  throw new Error("Xvfb did not start");
}

function freePort(): Promise<number> {
  return new Promise((resolve) => {
    const server = createServer().listen(0, "127.0.0.1", () => {
      const address = server.address();
      server.close(() => resolve(typeof address === "object" && address ? address.port : 0));
    });
  });
}
