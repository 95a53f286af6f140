/*
 * Deploys the build by the commands in the README, into a temporary folder, and tries the result
 * as a rendering server, on a plain static host and from a file address as in the phone app.
 * `followReadme` runs the copy command and hands the other code blocks on, `startServer` builds on
 * it, and `expectWorkingShop` is the common check of a deployed shop. The README is thus an input:
 * its section, the order of its blocks and the replaced addresses must fit what is read here.
 * Folders and servers are removed when their test ends, whether it passed or not.
 */
import { execSync, spawn } from "node:child_process";
import { mkdtemp, readdir, readFile, rm, writeFile } from "node:fs/promises";
import { get } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { text } from "node:stream/consumers";
import { pathToFileURL } from "node:url";
import fastifyStatic from "@fastify/static";
import { samples } from "@sandbox/data/samples";
import type { HostSettings } from "@www/hostSettings";
import { PAGES_AT_ONCE } from "@www/server/renderers";
import { sortBy } from "es-toolkit";
import Fastify from "fastify";
import { expect, it, onTestFinished } from "vitest";
import { countOn, fillBasket } from "./basketSteps";
import { type ShopPage, startJourney } from "./browser";

const { at, open, failWith } = startJourney();

/** No table knows it. */
const HOST = "moebel.pellaro.localhost";

interface SettingsFile {
  renderers: number;
  renderSeconds?: number;
  hosts: Record<string, HostSettings>;
}

/** Copies the build as README says. Only the folder and the ports are the test's own. */
async function followReadme() {
  const parent = await mkdtemp(join(tmpdir(), "deployed-"));
  onTestFinished(() => rm(parent, { recursive: true }));
  const folder = join(parent, "shop");
  // Cuts off everything up to the heading and then puts in the test's own values. The group is
  // filled only for "localhost:4200", which becomes the sandbox's address. A bare "8080" becomes
  // "0", which lets the system choose a free port.
  const section = (await readFile("README.md", "utf8"))
    .replace(/^.*## Deploy it/s, "")
    .replaceAll("../shop", folder)
    .replace(/(localhost):4200|8080/g, (_, host) => (host ? new URL(at(host)).host : "0"));
  const blocks = [...section.matchAll(/```\w+\n(.*?)\n```/gs)].map(([, block]) => block);
  // The blocks are told apart by their order alone, so a new one in between would shift those
  // after it.
  const [copy = "", file = "", start = "", update = "", element = ""] = blocks;
  // Throws when the command fails, which ends the test here.
  execSync(copy);
  const settings: SettingsFile = JSON.parse(file);
  return { folder, settings, start, update, element };
}

async function startServer(change?: (settings: SettingsFile) => void) {
  const { folder, settings, start } = await followReadme();
  // A busy machine is slow.
  settings.renderSeconds = 60;
  // Comes after the default above, so a test can set a shorter time.
  change?.(settings);
  await writeFile(join(folder, "shop.json"), JSON.stringify(settings));
  // `exec` puts the server in the shell's place, so that `kill` reaches the server itself. The
  // working directory is a foreign one, so the start command can't lean on the repository.
  const server = spawn("sh", ["-c", `exec ${start}`], { cwd: tmpdir() });
  onTestFinished(() => void server.kill());

  let log = "";
  server.stderr.on("data", (lines) => {
    log += lines;
  });
  // The chosen port is known only from the server's first line: one that ends in ":41873" gives
  // 41873. If the output ends without a line, the error below shows what was logged.
  for await (const line of createInterface({ input: server.stdout })) {
    const port = Number(line.match(/:(\d+)$/)?.[1]);
    const ask = (host: string, path: string) =>
      new Promise<string>((resolve, reject) => {
        // Connects to this machine and names the shop only in the header, so any host name can be
        // tried without being resolved.
        get({ host: "127.0.0.1", port, path, headers: { host } }, (answer) => resolve(text(answer))).on(
          "error",
          reject,
        );
      });
    // `log` is a function because the text keeps growing after the start.
    return { origin: `http://${HOST}:${port}`, ask, log: () => log };
  }
  throw new Error(`The server did not start: ${log}`);
}

/** Knows nothing of the shop. */
async function startPlainHost(root: string, prefix: string, fallback?: string) {
  // Closes open connections too, as the browser may hold some when the test ends.
  const server = Fastify({ forceCloseConnections: true });
  onTestFinished(() => server.close());
  await server.register(fastifyStatic, { root, prefix });
  // Gives the shop's page for addresses that have no file, such as "/c/agb", and leaves the rest
  // to the router in the browser.
  if (fallback) server.setNotFoundHandler((_request, reply) => reply.sendFile(fallback));
  return `http://${HOST}:${new URL(await server.listen({ host: "127.0.0.1", port: 0 })).port}`;
}

async function edit(file: string, part: string, by: string) {
  const before = await readFile(file, "utf8");
  // Without this, a text that is no longer in the file would be replaced nowhere and nobody would
  // notice.
  expect(before).toContain(part);
  await writeFile(file, before.replace(part, by));
}

/** The terms of the German Pellaro shop, from which the customer goes on; only the named provider's script may run. */
async function expectWorkingShop(page: ShopPage, picture: string) {
  await page.getByRole("heading", { name: "Allgemeine Geschäftsbedingungen" }).waitFor();
  await page.locator(".react-container.de").waitFor();
  expect(await page.locator("html").getAttribute("data-brand")).toBe("pellaro");
  // Links are clicked only after the page has come alive, since before that the browser would
  // follow them by itself.
  await page.waitForFunction(() => vokCore.History && !vokCore.Env.initialSSRClientRender);
  await page.getByRole("link", { name: "Startseite" }).first().click();
  await page.locator(".cmsextendedheadercomponent").waitFor();
  await expect.poll(() => page.title()).toContain("Pellaro");
  await page.waitForLoadState("networkidle");
  // A plain host answers a picture's wrong address with its page, and nobody complains.
  await page
    .locator(".cmsextendedheadercomponent img")
    .first()
    .evaluate((image: HTMLImageElement) => image.decode());
  await page.picture(picture);
  const icon = page.waitForResponse(/upscale=true/);
  await page.getByRole("button", { name: "Menü" }).click();
  // A host with a fallback page answers a wrong address with HTML, so a response alone proves
  // nothing.
  expect(await (await icon).headerValue("content-type")).toContain("image/");
  // Has to come before the scripts below, because the refused one causes a complaint on purpose.
  expect(page.complaints).toEqual([]);

  await page.addScriptTag({ url: at("providers.localhost", "/captcha.js") });
  // The script's host isn't among those that the page's policy allows, so loading must fail and
  // the complaint must name the directive.
  await expect(page.addScriptTag({ url: at("localhost", "/gtm.js") })).rejects.toThrow();
  await expect.poll(() => page.complaints.join()).toContain("script-src");
}

it("serves rendered pages from another folder, for its hosts only", async () => {
  const { origin, ask, log } = await startServer();

  // The heading is in the answer itself, so it was drawn by the server and not in a browser.
  expect(await ask(HOST, "/c/agb")).toMatch(/<h\d[^>]*>Allgemeine Geschäftsbedingungen/);
  expect(await ask(HOST, "/content")).toMatch(/rel="modulepreload"[^>]*CmsContentPage/);
  expect(await ask(new URL(at("localhost")).host, "/")).toBe("No shop lies at this host name.");
  await expectWorkingShop(await open(`${origin}/c/agb`), "deployed server");
  expect(log()).toBe("");

  // From here on an error is expected in the log, so the check that it is empty comes first. The
  // visitor still gets a page, with an empty container for the browser to fill.
  await failWith(503, "initialData");
  expect(await ask(HOST, "/")).toContain('<div id="react"></div>');
  await expect.poll(log).toContain("/initialData: status 503");
});

/** The markup of a page from the server, and what it holds of the store but for what each answer tells anew. */
function partsOf(page: string) {
  // The captured group stays in the result, so the split gives three parts: the markup before the
  // state, the state and the markup after it.
  const [before, state = "", after] = page.split(/(?<="__PRELOADED_STATE__">)(.*)(?=<\/script>)/);
  // Returning undefined drops a field. Arrays are sorted by the JSON of their entries, so [b, a]
  // equals [a, b] and the order in which answers came in doesn't matter.
  const lasting = (name: string, value: unknown) => {
    if (/^(fetchTime|unknown)/.test(name)) return undefined;
    return Array.isArray(value) ? sortBy(value, [(entry) => JSON.stringify(entry)]) : value;
  };
  return [before, after, JSON.parse(state, lasting)];
}

it("gives each of many visitors at once the page that they would get alone", async () => {
  const other = "nabytek.sandrik.localhost";
  const { ask, log } = await startServer((file) => {
    // With a single renderer all visits have to share it, of two shops at once, so anything that
    // leaks from one to another shows up.
    file.renderers = 1;
    const baseUrl = at("cz.sandrik.localhost", "");
    file.hosts[other] = { settings: { rail: "sandrik", countryCode: "cz", baseSite: "sandrik.cz", baseUrl } };
  });
  const paths = ["/", "/c/alle-komponenten", "/content", "/no/page", "/kategorien/"];
  const ranges = {
    [other]: ["/two-and-three-seaters-C1C1C2", "/p/three-seater-talvo-21010102"],
    [HOST]: ["/zwei-und-dreisitzer-C1C1C2", "/p/dreisitzer-talvo-21010102"],
  };
  // Two hosts with seven paths each make 14 functions. They are called later, so that all requests
  // of a round start together.
  const pages = Object.entries(ranges).flatMap(([host, range]) =>
    [...range, ...paths].map((path) => async () => partsOf(await ask(host, path))),
  );
  // The list is doubled so that the same page can be asked for twice at a time, then cut to the
  // number that is rendered at once. Both copies hold the same functions.
  const visits = [...pages, ...pages].slice(0, PAGES_AT_ONCE);

  const together = await Promise.all(visits.map((visit) => visit()));
  for (const visit of pages) {
    const alone = await visit();
    // Identity of the functions tells which answers belong to this page. Its results from the
    // crowd must equal the one fetched alone.
    for (const page of together.filter((_, index) => visits[index] === visit)) expect(page).toEqual(alone);
  }
  expect(log()).toBe("");
});

it("gives a late page up, and renders the next", async () => {
  const { ask, log } = await startServer((file) => {
    file.renderSeconds = 1;
  });
  // The answers that the page needs are held back far beyond the one second that rendering may
  // take.
  const delay = { method: "POST", headers: { "content-type": "application/json" }, body: '{"delay": 30000}' };
  await fetch(at("localhost", "/sandbox/failure"), delay);

  expect(await ask(HOST, "/c/agb")).toContain('<div id="react"></div>');
  await expect.poll(log).toContain("goes out without markup");
  await failWith(0);
  // Polls, because the first page after the failure is lifted may still go out without its state.
  await expect.poll(() => ask(HOST, "/c/agb")).toContain("__PRELOADED_STATE__");
});

it("replaces the former build by the new one, and keeps what open pages still fetch", async () => {
  const { folder, update } = await followReadme();
  const former = ["shop.json", "web/index.html", "server/main.mjs", "web/assets/Former-build.js"];
  // Marks four files, so that afterwards each one tells whether the update has written over it.
  await Promise.all(former.map((file) => writeFile(join(folder, file), "former")));
  execSync(update);

  const replaced = await Promise.all(
    former.map(async (file) => (await readFile(join(folder, file), "utf8")) !== "former"),
  );
  // In the order of `former`: the settings stay, the page and the server are replaced, and an old
  // asset remains for pages that are still open.
  expect(replaced).toEqual([false, true, true, false]);
  expect((await readdir(folder)).sort()).toEqual(["server", "shop.json", "web"]);
});

it("runs on a plain host, at any depth", async () => {
  const { folder, settings, element } = await followReadme();
  const web = join(folder, "web");
  // No server picks the shop by host name here, so its settings are written into the page, in
  // place of the empty object in the README's element.
  await edit(join(web, "index.html"), element, element.replace("{}", JSON.stringify(settings.hosts[HOST])));

  // The first address is two levels deep, so files looked up relative to it would be missed.
  const page = await open(`${await startPlainHost(web, "/", "index.html")}/c/agb`);
  await expectWorkingShop(page, "deployed plain");
  expect(await page.locator('link[rel="shortcut icon"]').getAttribute("href")).toContain("/pellaro/");
});

it("runs from a folder of the phone app, and keeps a cart", async () => {
  const { folder, settings } = await followReadme();
  const web = join(folder, "web");
  // Without its outer braces, {"a":1} becomes "a":1 and fits in front of the "environment" entry
  // of an object that is already there.
  const added = JSON.stringify(settings.hosts[HOST]).slice(1, -1);
  await edit(join(web, "app.html"), '"environment"', `${added}, "environment"`);
  // The page expects this script beside it, and it is taken from the sandbox's app.
  await writeFile(join(web, "phone.js"), await (await fetch(at("localhost", "/app/phone.js"))).text());

  const page = await open(`${pathToFileURL(join(web, "app.html"))}#/c/agb`);
  await fillBasket(page, "cart/addproduct", { productCode: samples.parcel });
  // The count has to be there again after a fresh start from the file address, so the cart can't
  // live in the page's memory alone.
  await page.reload();
  await expect.poll(countOn(page, "cart")).toBe("1");
  await expectWorkingShop(page, "deployed phone");
});
