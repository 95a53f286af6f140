/*
 * Turns file names into flat SVG markup for labels, logos, menu bars and posters. Each function
 * tests the name itself and returns undefined if it doesn't fit, so a caller can try one after the
 * other. The name says what to draw, the frame how large. Texts of menu bars and posters are
 * escaped before they enter the markup.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import { pick } from "@sandbox/data/range/chance";
import { energyColours } from "@sandbox/data/range/properties";
import { drawSign } from "./signs";
import type { Frame } from "./studio";

/** "energy-c" is the label of class C. */
export function drawEnergyLabel(name: string, { width, height }: Frame): string | undefined {
  // The anchor binds only the first choice; the other two may stand anywhere in the name.
  if (!/^ee\d|energ|eelabel/.test(name)) return undefined;
  // The word boundary keeps "energy-class" from counting as class C; such a label has no marked
  // class.
  const own = name.match(/^energy-([a-g])\b/)?.[1]?.toUpperCase();
  const bars = Object.entries(energyColours).map(([letter, colour], index) => {
    // Rows are 20 apart and bars 16 high, so a seventh row ends at 182 of the 200 units.
    const y = 46 + index * 20;
    const bar = `<path d="M8 ${y}h${20 + index * 5.5}l8 8-8 8H8z" fill="${colour}"/><text x="11" y="${y + 12}">${letter}</text>`;
    const mark = `<path d="M94 ${y - 2}H77l-7 10 7 10h17z"/><text x="79" y="${y + 13}" font-size="14" fill="#fff">${letter}</text>`;
    return letter === own ? bar + mark : bar;
  });
  return `<rect width="${width}" height="${height}" fill="#fff"/>
    <svg width="${width}" height="${height}" viewBox="0 0 100 200" font-family="sans-serif" font-weight="700" font-size="11">
    <path d="M6 8h88v26H6z" fill="#24509a"/><text x="50" y="27" font-size="17" text-anchor="middle" fill="#fff">ENERGY</text>${bars.join("")}</svg>`;
}

/** The name of a brand or of a way to pay: "brand-halmgard". */
export function drawLogo(name: string, { width, height }: Frame): string | undefined {
  const [, word] = name.match(/(?:logo|marke|brand|zahlung|payment)[-_]([a-z]+)/) ?? [];
  if (!word) return undefined;
  // The pattern lets only a to z through, so the label needs no escaping.
  const label = word.charAt(0).toUpperCase() + word.slice(1);
  // Eight letters on 120 by 40 get 21.75, because the width is tighter than the 24 that the height
  // allows.
  const fontSize = Math.min(height * 0.6, (width * 1.45) / word.length);
  // A brand stands at the head of a product's texts.
  const place = name.startsWith("brand-") ? 'x="0"' : 'x="50%" text-anchor="middle"';
  return `<rect width="${width}" height="${height}" rx="${height * 0.12}" fill="#fff"/>
    <text ${place} y="50%" dy=".36em" font-family="sans-serif" font-weight="700" font-size="${fontSize}" fill="${pick(["#3d7a7d", "#4f7391", "#a8502f", "#4d4a43"], word)}">${label}</text>`;
}

/** Signs with their names side by side: "menubar_marker.Stores_card.Price~card-750x124". */
export function drawMenuBar(file: string, { width, height }: Frame): string | undefined {
  if (!file.startsWith("menubar_")) return undefined;
  const entries = file
    .replace(/-\d+x\d+.*/, "")
    .split("_")
    .slice(1);
  // The prefix guarantees at least one entry, if only an empty one. Two entries on 750 get 375
  // each, with centres at 187.5 and 562.5.
  const room = width / entries.length;
  const side = height * 0.44;
  const drawn = entries.map((entry, index) => {
    // An entry without a dot has no label, and one without a sign keeps its text. A sign for which
    // no icon exists makes drawSign throw.
    const [sign = "", label = ""] = entry.split(".");
    return `<g transform="translate(${room * (index + 0.5) - side / 2} ${height * 0.13})">${drawSign(`sign-${sign}`, { width: side, height: side }) ?? ""}</g>
      <text x="${room * (index + 0.5)}" y="${height * 0.84}" text-anchor="middle" font-family="sans-serif" font-size="${height * 0.19}" fill="#4d4a43">${escapeHtml(label.replaceAll("~", " "))}</text>`;
  });
  return `<rect width="${width}" height="${height}" fill="#fff"/>${drawn.join("")}`;
}

/** A sign over a few words, in two lines: "poster_heart.Made~for~you-170x238". */
export function drawPoster(file: string, { width, height }: Frame): string | undefined {
  const [, sign, label] = file.match(/^poster_([^.]+)\.(.+?)-\d+x\d+/) ?? [];
  if (!label) return undefined;
  const words = label.split("~");
  // The upper line gets the odd word: "Made for", then "you". A single word leaves the lower line
  // empty.
  const half = Math.ceil(words.length / 2);
  const lines = [words.slice(0, half), words.slice(half)].map(
    (line, index) =>
      `<text x="50%" y="${height * (0.68 + index * 0.11)}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${width * 0.115}" fill="#4d4a43">${escapeHtml(line.join(" "))}</text>`,
  );
  const side = Math.min(width * 0.45, height * 0.33);
  return `<rect width="${width}" height="${height}" fill="#efe6d6"/>
    <g transform="translate(${(width - side) / 2} ${height * 0.18})">${drawSign(`sign-${sign}`, { width: side, height: side }) ?? ""}</g>${lines.join("")}`;
}
