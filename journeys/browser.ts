import { join } from "node:path";
import { fileURLToPath } from "node:url";
import type { MailRecord } from "@sandbox/backend/mail";
import type { Browser, BrowserContextOptions, Page } from "playwright-core";
import { afterEach, beforeAll, expect } from "vitest";
import { launchBrowser } from "../scripts/browser.mjs";
import { watchForMissingTexts } from "./missingTexts";
import { openSandbox } from "./sandbox";

/** An open shop and a browser for it. Every test finds the shop as it is at its start. */
export interface Journey {
  /** The address of a host of the sandbox, as in "at.pellaro.localhost". */
  at(host: string, path?: string): string;
  /** A new visitor's page at the size of a phone, until the test ends. */
  open(address: string, options?: BrowserContextOptions): Promise<ShopPage>;
  /** Makes the back end answer every request with this status until it is called with 0. */
  failWith(status: number, match?: string): Promise<void>;
  /** Switches features by their names or codes, for the pages that open afterwards. */
  switchFeatures(features: Record<string, boolean>): Promise<void>;
  /** What the shop has sent, newest first. */
  mails(): Promise<MailRecord[]>;
}

export interface ShopPage extends Page {
  /** What the page has complained about since it was opened. */
  complaints: string[];
  /** Keeps a picture in journeys/pictures for people to look at, when the setting PICTURES asks for it. */
  picture(name: string): Promise<void>;
}

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  userAgent: "Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/126.0 Mobile Safari/537.36",
};

const pictures = fileURLToPath(new URL("./pictures/", import.meta.url));

/** A new visitor has no access token yet, so the shop is refused once. */
const expected = /status of 401/;

let opening: Promise<[port: string, Browser]> | undefined;

/** A test also fails when one of its pages has shown a message code in place of a text. */
export function startJourney(): Journey {
  let browser: Browser;
  let port: string;
  const missingTexts = new Set<string>();

  const at = (host: string, path = "/") => `http://${host}:${port}${path}`;

  async function control(method: string, path: string, body?: object) {
    const answer = await fetch(at("localhost", `/sandbox/${path}`), {
      method,
      ...(body && { headers: { "content-type": "application/json" }, body: JSON.stringify(body) }),
    });
    expect(answer.ok, `${method} ${path}`).toBe(true);
    return answer.json();
  }

  beforeAll(async () => {
    // The phone app's page lies in files, and its web view allows it to load them.
    opening ??= Promise.all([openSandbox(), launchBrowser("--allow-file-access-from-files")]);
    [port, browser] = await opening;
  });

  afterEach(async () => {
    // A page that stays open goes on sliding and asking, and takes the time of all later tests.
    await Promise.all(browser.contexts().map((context) => context.close()));
    await Promise.all([control("POST", "reset"), control("DELETE", "tracking/records")]);
    const codes = [...missingTexts];
    missingTexts.clear();
    expect(codes).toEqual([]);
  });

  return {
    at,
    async open(address, options) {
      const context = await browser.newContext({ ...phone, ...options });
      await watchForMissingTexts(context, missingTexts);
      const page = asShopPage(await context.newPage());
      await page.goto(address);
      return page;
    },
    failWith: (status, match = "") => control("POST", "failure", { status, match }),
    switchFeatures: (features) => control("PUT", "features", features),
    mails: () => control("GET", "mail/records"),
  };
}

function asShopPage(page: Page): ShopPage {
  const complaints: string[] = [];
  page.on("console", (message) => {
    const text = message.text();
    if (message.type() === "error" && !expected.test(text)) complaints.push(text);
  });
  page.on("pageerror", (error) => complaints.push(String(error)));
  return Object.assign(page, {
    complaints,
    async picture(name: string) {
      if (process.env.PICTURES) await page.screenshot({ path: join(pictures, `${name}.png`) });
    },
  });
}
