import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import { mkdir } from "node:fs/promises";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { fileURLToPath } from "node:url";
import type { Browser, BrowserContextOptions, Page } from "playwright-core";
import { afterAll, beforeAll } from "vitest";
import { launchBrowser } from "../scripts/browser.mjs";

const pictures = fileURLToPath(new URL("./pictures/", import.meta.url));

/** A new visitor has no access token yet, so the shop is refused once. */
const expected = /status of 401/;

/** An open shop of its own and a browser for it; each test file has one. */
export interface Journey {
  /** The address of a host of the sandbox, as in "at.pellaro.localhost". */
  at(host: string, path?: string): string;
  /** A new visitor's page at the size of a phone. */
  open(address: string, options?: BrowserContextOptions): Promise<ShopPage>;
  /** Makes the back end answer every request with this status until it is called with 0. */
  failWith(status: number, match?: string): Promise<void>;
}

export interface ShopPage extends Page {
  /** What the page has complained about since it was opened. */
  complaints: string[];
  /** Keeps a picture in journeys/pictures, for people to look at. */
  picture(name: string): Promise<void>;
}

export function startJourney(): Journey {
  let sandbox: ChildProcess;
  let browser: Browser;
  let port: string;

  beforeAll(async () => {
    [[sandbox, port], browser] = await Promise.all([openSandbox(), launchBrowser()]);
    await mkdir(pictures, { recursive: true });
  });
  afterAll(async () => {
    await browser?.close();
    sandbox?.kill();
  });

  const at = (host: string, path = "/") => `http://${host}:${port}${path}`;
  return {
    at,
    async open(address, options) {
      const context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        hasTouch: true,
        isMobile: true,
        userAgent:
          "Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/126.0 Mobile Safari/537.36",
        ...options,
      });
      const page = await context.newPage();
      const complaints: string[] = [];
      page.on("console", (message) => {
        const text = message.text();
        if (message.type() === "error" && !expected.test(text)) complaints.push(text);
      });
      page.on("pageerror", (error) => complaints.push(String(error)));
      await page.goto(address);
      return Object.assign(page, {
        complaints,
        async picture(name: string) {
          await page.screenshot({ path: join(pictures, `${name}.png`) });
        },
      });
    },
    async failWith(status, match = "") {
      await fetch(at("localhost", "/sandbox/failure"), {
        method: status ? "POST" : "DELETE",
        ...(status && {
          headers: { "content-type": "application/json" },
          body: JSON.stringify({ status, delay: 0, match }),
        }),
      });
    },
  };
}

async function openSandbox(): Promise<[ChildProcess, port: string]> {
  const sandbox = spawn(process.execPath, ["--import", "tsx", "sandbox/start.ts"], {
    env: { ...process.env, PORT: "0" },
    stdio: ["ignore", "pipe", "inherit"],
  });
  for await (const line of createInterface({ input: sandbox.stdout })) {
    const port = line.match(/localhost:(\d+)/)?.[1];
    if (port) return [sandbox, port];
  }
  throw new Error(`The sandbox did not open: ${await once(sandbox, "exit")}`);
}
