// Measures pages as a phone on a slow network opens them, next to plain pages with the same content: npm run bench
// After "--", a number sets the visits of each page, and names choose what to measure: npm run bench -- 3 category

/** A category of more than 120 products. */
const longList = "/zwei-und-dreisitzer-C1C1C2";

/** The pages to measure; each needs only its line here. */
const pages = [
  { name: "start", path: "/" },
  { name: "category", path: longList },
  { name: "product", path: "/p/dreisitzer-talvo-21010102" },
];

/**
 * How each page is opened, and how many times the time of the plain page above it may pass until it shows its content.
 * The server writes the styles into its pages and the web asks for them, and so do their plain pages.
 */
const ways = [
  { name: "plain page", host: "ssr.de.dornvale.localhost", folder: "/plain" },
  { name: "server-rendered", host: "ssr.de.dornvale.localhost", folder: "", goal: 1.3 },
  { name: "plain, linked", host: "ssr.de.dornvale.localhost", folder: "/plain/linked" },
  { name: "mobile web", host: "localhost", folder: "", goal: 2 },
];
const largestShift = 0.02;
/** The widths of the table's columns. */
const columns = [13, 20, 14, 9, 13, 13, 8];

/** A middling phone on "slow 4G", in the numbers by which browsers make themselves as slow. */
const slowness = 4;
const scrollingSlowness = 6;
const network = { latency: 562.5, download: 1474.56, upload: 675 };

/** So many visitors open a page at once while every answer of the back end takes so long; all shall get markup in time. */
const crowd = { visitors: 20, delay: 300, goal: 2000 };

const words = process.argv.slice(2);
const runs = Number(words.find(Number) ?? 7);
const measures = [...pages.map(({ name }) => name), "scrolling", "server"];
const chosen = words.filter((word) => !Number(word));
const isChosen = (name) => chosen.length === 0 || chosen.includes(name);
if (!chosen.every((name) => measures.includes(name))) {
  console.error(`The bench measures: ${measures.join(", ")}`);
  process.exit(1);
}

// The build installs the packages that the others need.
await import("./build.mjs");
const { launchBrowser } = await import("./browser.mjs");
const { register } = await import("tsx/esm/api");
register();
const { createHost } = await import("../sandbox/host/host.ts");
const { builtShop } = await import("../sandbox/host/builtShop.ts");
const shop = builtShop(2);
await shop.renderers.start();
const server = await createHost(shop);
const plainPages = new Map();
server.get("/plain/*", ({ url }, reply) => reply.type("text/html").send(plainPages.get(url)));
const { port } = new URL(await server.listen({ port: 0, host: "localhost" }));
// Whoever watches the network makes the browser look up where each request began; this keeps it out of the times.
const browser = await launchBrowser("--js-flags=--no-enable-lazy-source-positions");

const chosenPages = pages.filter(({ name }) => isChosen(name));
if (chosenPages.length > 0) await measurePages();
if (isChosen("scrolling")) await measureScrolling();
await browser.close();
if (isChosen("server")) await measureServer();
await server.close();
await shop.renderers.stop();

async function measurePages() {
  console.log(`
A processor ${slowness} times slower, ${network.download} kbit/s down, ${network.upload} kbit/s up, ${network.latency} ms until an answer begins.
Medians of ${runs} first visits, in milliseconds; "×" compares with the plain page above, which has its styles in the same way.
"Blocked" is the time in which a tap had to wait, and "after paint" the part of it when there was something to tap.
`);
  for (const { name, path } of chosenPages) {
    const plain = await plainPage(path);
    plainPages.set(`/plain${path}`, plain);
    plainPages.set(`/plain/linked${path}`, withLinkedStyles(plain));
    const visits = ways.map(() => []);
    // In turns, so that what else this machine does slows all of them alike. The first turn only warms up.
    for (let run = 0; run <= runs; run++) {
      for (const [index, { host, folder }] of ways.entries()) {
        const visit = await openPage(`http://${host}:${port}${folder}${path}`);
        if (run > 0) visits[index].push(visit);
      }
    }
    print(name, visits.map(medians));
  }
}

async function measureScrolling() {
  console.log(`
Scrolling through the whole category with a processor ${scrollingSlowness} times slower, by processor time:`);
  // The sandbox's pictures are drawings, which the page itself must read and lay out. A photo is decoded beside it.
  for (const pictures of ["photos", "drawings"]) {
    const { context, page, devTools } = await openPhone();
    await page.goto(`http://localhost:${port}${longList}`, { waitUntil: "networkidle" });
    if (pictures === "photos") {
      const body = await page.locator(".product__image").first().screenshot({ type: "jpeg" });
      await page.route("**/media/i/**", (route) => route.fulfill({ contentType: "image/jpeg", body }));
    }
    await devTools.send("Emulation.setCPUThrottlingRate", { rate: scrollingSlowness });
    await browser.startTracing(page, {
      categories: ["disabled-by-default-devtools.timeline", "blink.user_timing"],
    });
    const elements = await page.locator("#productlist").evaluate(scrollToEnd);
    const tasks = tasksOfScrolling(JSON.parse(await browser.stopTracing()).traceEvents);
    await context.close();
    const longTasks = tasks.filter((time) => time > 50).length;
    console.log(
      `  with ${pictures}: at most ${elements} elements in the list, the longest task ${Math.round(Math.max(...tasks))} ms, ${longTasks} long ones ${mark(longTasks === 0)}`,
    );
  }
}

/** Runs in the page, and counts the most elements that the list has held. */
async function scrollToEnd(list) {
  performance.mark("scrolling");
  let elements = 0;
  while (!list.querySelector(".footer")) {
    list.scrollTop += 60;
    await new Promise(requestAnimationFrame);
    elements = Math.max(elements, list.getElementsByTagName("*").length);
  }
  return elements;
}

/** The milliseconds that the page's thread has worked on each; waiting for a busy machine does not count. */
function tasksOfScrolling(events) {
  const start = events.find(({ name }) => name === "scrolling");
  return events
    .filter(
      ({ name, pid, tid, ts }) =>
        name === "RunTask" && pid === start.pid && tid === start.tid && ts > start.ts,
    )
    .map(({ tdur = 0 }) => tdur / 1000);
}

async function measureServer() {
  const visit = async () => {
    const { body } = await server.inject({ url: "/", headers: { host: "ssr.de.dornvale.localhost" } });
    return body.includes("__PRELOADED_STATE__");
  };
  const together = (visitor) => Promise.all(Array.from({ length: crowd.visitors }, visitor));
  const keepVisiting = async (seconds) => {
    const end = performance.now() + seconds * 1000;
    let rendered = 0;
    await together(async () => {
      while (performance.now() < end) if (await visit()) rendered++;
    });
    return Math.round(rendered / (seconds + (performance.now() - end) / 1000));
  };

  // The first seconds only warm up.
  await keepVisiting(3);
  const atOnce = await keepVisiting(5);
  await server.inject({ method: "POST", url: "/sandbox/failure", payload: { delay: crowd.delay } });
  const start = performance.now();
  const served = (await together(visit)).filter(Boolean).length;
  const time = Math.round(performance.now() - start);
  console.log(`
The server with 2 renderers, and ${crowd.visitors} visitors at once on the start page:
  ${atOnce} pages a second with a back end that answers at once, ${await keepVisiting(5)} with one that takes ${crowd.delay} ms
  ${served} of ${crowd.visitors} got markup from the slow one, the last after ${time} ms ${mark(served === crowd.visitors && time <= crowd.goal)}`);
}

/** What the server renders, without scripts and what prepares them. */
async function plainPage(url) {
  const { body } = await server.inject({ url, headers: { host: `ssr.de.dornvale.localhost:${port}` } });
  return body.replace(/<script\b.*?<\/script>|<link rel="modulepreload"[^>]*>/gs, "");
}

function withLinkedStyles(page) {
  return page.replace(/<style>.*?<\/style>(<link rel="stylesheet"[^>]*) disabled>/gs, "$1>");
}

async function openPhone() {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  return { context, page, devTools: await context.newCDPSession(page) };
}

async function openPage(address) {
  const { context, page, devTools } = await openPhone();
  let transferred = 0;
  devTools.on("Network.loadingFinished", ({ encodedDataLength }) => {
    transferred += encodedDataLength;
  });
  await devTools.send("Network.enable");
  await devTools.send("Network.emulateNetworkConditions", {
    offline: false,
    latency: network.latency,
    downloadThroughput: (network.download * 1000) / 8,
    uploadThroughput: (network.upload * 1000) / 8,
  });
  await devTools.send("Emulation.setCPUThrottlingRate", { rate: slowness });

  await page.goto(address, { waitUntil: "networkidle", timeout: 120_000 });
  // What the last answers have set off.
  await page.waitForTimeout(1000);
  const seen = await page.evaluate(readTimings);
  await context.close();
  return { ...seen, transferred };
}

/** Runs in the page. */
async function readTimings() {
  const entries = (type) =>
    new Promise((resolve) => {
      new PerformanceObserver((list) => resolve(list.getEntries())).observe({ type, buffered: true });
      setTimeout(resolve, 200, []);
    });
  const sum = (numbers) => numbers.reduce((total, number) => total + number, 0);
  const [first, paints, tasks, shifts] = await Promise.all(
    ["paint", "largest-contentful-paint", "longtask", "layout-shift"].map(entries),
  );
  const blockedBy = (longTasks) => sum(longTasks.map(({ duration }) => duration - 50));
  const firstPaint = first.find(({ name }) => name === "first-contentful-paint").startTime;
  return {
    first: firstPaint,
    largest: paints.at(-1)?.startTime,
    blocked: blockedBy(tasks),
    blockedLate: blockedBy(tasks.filter(({ startTime }) => startTime >= firstPaint)),
    shift: sum(shifts.map(({ value }) => value)),
  };
}

function medians(visits) {
  const median = (name) => visits.map((visit) => visit[name]).sort((a, b) => a - b)[visits.length >> 1];
  return Object.fromEntries(Object.keys(visits[0]).map((name) => [name, median(name)]));
}

function print(title, results) {
  let plain;
  printLine(
    title,
    "first paint",
    "largest content",
    "layout shift",
    "blocked",
    "after paint",
    "transferred",
    "bytes",
  );
  for (const [index, { first, largest, shift, blocked, blockedLate, transferred }] of results.entries()) {
    const { name, goal } = ways[index];
    if (!goal) plain = results[index];
    const times = largest / plain.largest;
    printLine(
      `  ${name}`,
      Math.round(first),
      `${Math.round(largest)} ${goal ? `= ${times.toFixed(2)} × ${mark(times <= goal)}` : " ".repeat(10)}`,
      `${shift.toFixed(3)} ${mark(shift <= largestShift)}`,
      Math.round(blocked),
      Math.round(blockedLate),
      `${Math.round(transferred / 1000)} kB`,
      `${(transferred / plain.transferred).toFixed(1)} ×`,
    );
  }
}

function mark(isReached) {
  return isReached ? "✓" : "✗";
}

function printLine(name, ...cells) {
  console.log(name.padEnd(18) + cells.map((cell, index) => String(cell).padStart(columns[index])).join(""));
}
