// Draws the shop's icons, logos, map markers and web app manifests into www/public/resources. Run it after a change
// here and commit what it writes: node scripts/drawings.mjs
import { mkdir, readFile, writeFile } from "node:fs/promises";
import { launchBrowser } from "./browser.mjs";

/**
 * Resolved against this module and not the working directory, so the script may start from
 * anywhere. The closing slash matters: without it a relative name would replace "resources"
 * instead of landing inside it.
 */
const resources = new URL("../www/public/resources/", import.meta.url);

/**
 * Each key serves as folder name and as the text of the logo. A mark is bare paths in a box of 100
 * by 100, without colours of their own, because every picture wraps it in a group that sets stroke
 * and width.
 */
const brands = {
  dornvale: {
    ground: "#1f4b3f",
    font: "figtree",
    // An armchair.
    mark: `<path d="M30 50V32a10 10 0 0 1 10-10h20a10 10 0 0 1 10 10v18"/><path d="M20 48a7 7 0 0 1 14 0v10h32V48a7 7 0 0 1 14 0v16a6 6 0 0 1-6 6H26a6 6 0 0 1-6-6z"/><path d="M30 70v8M70 70v8"/>`,
  },
  pellaro: {
    ground: "#28345e",
    font: "jost",
    // A lamp.
    mark: `<path d="M38 22h24l12 26H26z"/><path d="M50 48v28M36 78h28"/><path d="M62 48v9"/>`,
  },
  sandrik: {
    ground: "#a2492f",
    font: "lora",
    // A bed.
    mark: `<path d="M20 26v50M20 66h60M80 76V54a8 8 0 0 0-8-8H20"/><path d="M28 46v-6a6 6 0 0 1 6-6h10a6 6 0 0 1 6 6v6"/>`,
  },
};

/**
 * The keys become file names. The first colour also fills the cluster, so a change there recolours
 * both.
 */
const markers = {
  "map-marker": "#1f4b3f",
  "map-marker-warehouse": "#6d6a62",
  "map-marker-kessa": "#c8932b",
};

/**
 * The keys also decide for which countries the document pictures and manifests are written: a new
 * country needs its line here to get either.
 */
const shopNames = {
  at: "Dornvale",
  ch: "Dornvale",
  cz: "Dornvale",
  de: "Dornvale",
  hr: "Dornkessa",
  hu: "Pellaro",
  se: "Dornvale",
  si: "Dornkessa",
  sk: "Sandrik",
};

/**
 * The radius counts in units of the box, not in pixels: 18 on a picture 48 pixels wide rounds the
 * corners by about 8.6 pixels. Left out, the ground fills the whole square.
 */
const icon = ({ ground, mark }, radius = 0) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" rx="${radius}" fill="${ground}"/><g fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">${mark}</g></svg>`;

/**
 * Carries no ground and only black strokes, since a mask icon gives just the shape and the browser
 * colours it. It is written out as SVG and never painted.
 */
const outline = ({ mark }) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><g fill="none" stroke="#000" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">${mark}</g></svg>\n`;

/** As a sales contract bears it. */
async function logo(name, { ground, mark, font }) {
  // The font travels inside the SVG as base64, so the page that paints it has no file to fetch.
  // The package named by the brand's font must be installed, or resolving or reading it throws.
  const file = import.meta.resolve(`@fontsource-variable/${font}/files/${font}-latin-wght-normal.woff2`);
  const letters = await readFile(new URL(file), "base64");
  // The name arrives as the lower-case key, and text-transform makes "Dornvale" of "dornvale". The
  // weight range in the font face lets the variable font draw the 650 asked for.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 332 100"><style>@font-face{font-family:brand;font-weight:100 900;src:url(data:font/woff2;base64,${letters})}text{font:650 54px brand;text-transform:capitalize}</style><g fill="none" stroke="${ground}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">${mark}</g><text x="94" y="70" fill="${ground}">${name}</text></svg>`;
}

/** For the pages that have nothing to show: the brand's piece of furniture, asleep. */
const errorPicture = ({ ground, mark }) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 100"><circle cx="60" cy="52" r="46" fill="${ground}" fill-opacity=".1"/><g fill="none" stroke="${ground}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"><g transform="translate(10 4)">${mark}</g><path d="M74 34h7l-7 8h7M88 18h9l-9 10h9"/></g></svg>`;

/**
 * The tip lies at the middle of the lower edge. The box of 64 by 80 has the proportions of the 32
 * by 40 pixels it is painted at, so nothing is distorted.
 */
const marker = (colour) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 80"><path d="M32 77C18 58 7 46 7 30a25 25 0 0 1 50 0c0 16-11 28-25 47z" fill="${colour}" stroke="#fff" stroke-width="4"/><circle cx="32" cy="30" r="9" fill="#fff"/></svg>`;

/** A group of markers; the map writes their number on it. */
const cluster = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><g fill="${markers["map-marker"]}"><circle cx="20" cy="20" r="20" fill-opacity=".25"/><circle cx="20" cy="20" r="15" stroke="#fff" stroke-width="1.5"/></g></svg>`;

/** The calendars that take an appointment, each in a colour of its own. */
const calendars = { microsoft_outlook: "#2563a8", apple_calendar: "#c2402f", google_calendar: "#2c7a4b" };
/**
 * Drawn for the same box of 100 by 100 as a brand's mark, so that icon() can take it as one.
 */
const calendarLeaf = `<rect x="24" y="28" width="52" height="48" rx="6"/><path d="M24 42h52M38 21v12M62 21v12M50 52v14M43 59h14"/>`;

/** Where the order number stands on a sales contract and in a confirmation mail. Without words, for every country. */
const documents = {
  contract: {
    numberAt: [178, 52],
    drawing: `<path d="M58 58h70M58 74h46" stroke-width="9"/><path d="M58 128h150M58 144h110M58 176h284M58 198h190M300 198h42M58 216h160M300 216h42M230 274h112"/><path d="M238 262c10-26 18-24 14-4s16-18 22-8 14-8 24-2 22-2 34-4" stroke="#66635a" stroke-width="2"/>`,
  },
  confirmation: {
    numberAt: [58, 128],
    drawing: `<path d="M58 48h44v30H58zM58 48l22 18 22-18" stroke="#66635a" stroke-width="2.5"/><path d="M122 54h140M122 72h90M58 108h230M58 200h284M58 222h190M300 222h42M58 240h160M300 240h42M58 270h90"/>`,
  },
};

/**
 * The number's group comes last and therefore covers the lines beneath it. numberAt is the upper
 * left corner of its box: for the contract, 178 and 52 make it reach to 342 and 96.
 */
const documentPicture = ({ drawing, numberAt: [x, y] }) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300"><path d="M0 0h400v300H0z" fill="#f4f4f2"/><rect x="34" y="24" width="332" height="290" rx="6" fill="#fff" stroke="#d9d7d2"/><g fill="none" stroke="#d9d7d2" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">${drawing}</g><g transform="translate(${x} ${y})"><rect width="164" height="44" rx="8" fill="#fff6e5" stroke="#ff9100" stroke-width="3"/><text x="82" y="29" text-anchor="middle" font-family="sans-serif" font-size="20" font-weight="700" fill="#23231f">4700123456</text></g></svg>`;

/** An icon file that holds one PNG picture. */
function iconFile(png, size) {
  // Six bytes of file header and sixteen for the single directory entry. The zeros from alloc
  // stand for the fields not written below, such as the reserved ones.
  const header = Buffer.alloc(22);
  header.writeUInt16LE(1, 2);
  header.writeUInt16LE(1, 4);
  // Width and height have one byte each, so writeUInt8 throws for a size above 255.
  header.writeUInt8(size, 6);
  header.writeUInt8(size, 7);
  header.writeUInt16LE(1, 10);
  header.writeUInt16LE(32, 12);
  header.writeUInt32LE(png.length, 14);
  // The picture's offset: it follows the header directly, at byte 22.
  header.writeUInt32LE(header.length, 18);
  return Buffer.concat([header, png]);
}

/**
 * The sizes must be among those painted for touch icons below, and the paths lead to the common
 * folder, so every country gets the first brand's icons.
 */
const manifest = (country) => ({
  name: shopNames[country],
  short_name: shopNames[country],
  start_url: "/",
  display: "standalone",
  background_color: "#ffffff",
  theme_color: brands.dornvale.ground,
  icons: [72, 144].map((size) => ({
    src: `/resources/images/touch-icon-${size}.png`,
    sizes: `${size}x${size}`,
    type: "image/png",
  })),
});

/**
 * All pictures share this one page, so each paint must be awaited before the next begins; two at
 * once would overwrite each other's size and content.
 */
const browser = await launchBrowser();
const page = await browser.newPage();

/**
 * Returns the PNG of an SVG stretched to the given pixels; without a height it is square.
 */
async function paint(svg, width, height = width) {
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<style>body{margin:0}svg{display:block;width:${width}px;height:${height}px}</style>${svg}`,
  );
  // The logo's font loads asynchronously, even from a data URL. A screenshot taken earlier could
  // show the name in a fallback font.
  await page.evaluate(() => document.fonts.ready);
  // Keeps transparent what the SVG leaves unpainted, such as the corners of a rounded icon.
  return page.screenshot({ omitBackground: true });
}

for (const [name, brand] of Object.entries(brands)) {
  // The first brand's pictures lie in the common folder, which stands in for what a brand has not of its own.
  const folder = new URL(name === "dornvale" ? "images/" : `images/${name}/`, resources);
  await mkdir(folder, { recursive: true });
  for (const size of [57, 72, 114, 144]) {
    await writeFile(new URL(`touch-icon-${size}.png`, folder), await paint(icon(brand), size));
  }
  await writeFile(new URL("favicon.ico", folder), iconFile(await paint(icon(brand, 18), 48), 48));
  await writeFile(new URL("mask-icon.svg", folder), outline(brand));
  // The shared package looks for it under the brand's name, also for the first brand.
  await mkdir(new URL(`images/${name}/`, resources), { recursive: true });
  // The logo's box of 332 by 100, enlarged 1.12 times: 371.84 by 112, rounded up.
  await writeFile(
    new URL(`images/${name}/logo.png`, resources),
    await paint(await logo(name, brand), 372, 112),
  );
}
// Only Sandrik shows it, and a plain host knows no brand's folder.
await writeFile(new URL("images/error.png", resources), await paint(errorPicture(brands.sandrik), 480, 400));
for (const [name, colour] of Object.entries(markers)) {
  await writeFile(new URL(`images/${name}.png`, resources), await paint(marker(colour), 32, 40));
}
await mkdir(new URL("images/common/", resources), { recursive: true });
for (const [name, ground] of Object.entries(calendars)) {
  const picture = await paint(icon({ ground, mark: calendarLeaf }, 22), 96);
  await writeFile(new URL(`images/common/${name}_icon.png`, resources), picture);
}
// Each document is painted once and the same bytes are saved under every country's name.
for (const [name, document] of Object.entries(documents)) {
  const picture = await paint(documentPicture(document), 640, 480);
  for (const country of Object.keys(shopNames)) {
    await writeFile(new URL(`images/${name}-${country}.png`, resources), picture);
  }
}
// The more digits the number has, the wider the picture: 44, 52 and 60 pixels.
for (const digits of [1, 2, 3]) {
  await writeFile(new URL(`images/m${digits}.png`, resources), await paint(cluster, 36 + 8 * digits));
}
// Unlike the image folders, the manifests folder is not created here and must exist.
for (const country of Object.keys(shopNames)) {
  const text = `${JSON.stringify(manifest(country), null, 2)}\n`;
  await writeFile(new URL(`manifests/manifest-${country}.json`, resources), text);
}
await browser.close();
