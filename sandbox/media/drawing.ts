import { escapeHtml } from "@core/markup/escapeHtml";
import { box, type Colours, furnishings, furniture } from "./furniture";
import { drawMenuBar, drawScene } from "./scene";
import { drawSign } from "./signs";

interface Size {
  width: number;
  height: number;
}

/** The colours that file names use. */
const cloths: [names: RegExp, colour: string][] = [
  [/blau|blue/, "#4f7391"],
  [/gruen|green/, "#5f8a6f"],
  [/gelb|yellow|senf/, "#d9a441"],
  [/rot|red|terra/, "#c2603f"],
  [/rosa|rose|pink/, "#cf9390"],
  [/grau|grey|gray|anthrazit/, "#6c7278"],
  [/beige|sand|natur|creme/, "#cdb795"],
  [/petrol|tuerkis/, "#3d7a7d"],
];
const woods = ["#c99a63", "#8a5a3b", "#b07f4f", "#6b4a35"];
const walls = ["#eef2ec", "#f6eee5", "#eaf0f4", "#f7f1df", "#f3ecf0"];

/**
 * Draws what the name of a file speaks of, and always the same for the same name. Wide pictures become a furnished
 * room. A size in the name ("room-1000x400") is the picture's own; where only one side is asked for, the other
 * follows from it.
 */
export function draw(file: string, asked: Partial<Size> = {}): string {
  const name = file.toLowerCase();
  const size = sizeFor(name, asked);
  const content =
    drawSign(name, size) ??
    drawMenuBar(file, size) ??
    drawScene(name, size, furnish) ??
    drawPlate(name, size) ??
    drawRoom(name, size);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${size.width} ${size.height}">${content}</svg>`;
}

function sizeFor(name: string, { width, height }: Partial<Size>): Size {
  // Signs are square.
  const usualHeight = name.includes("sign-") ? 800 : 600;
  const [, ownWidth = 800, ownHeight = usualHeight] = (name.match(/(\d{2,4})x(\d{2,4})/) ?? []).map(Number);
  if (width && height) return { width, height };
  if (height) return { width: Math.round((height * ownWidth) / ownHeight), height };
  const shownWidth = width || ownWidth;
  return { width: shownWidth, height: Math.round((shownWidth * ownHeight) / ownWidth) };
}

function furnish(name: string) {
  const picked = picker(name);
  const [, draw] = [...furniture, ...furnishings].find(([names]) => names.test(name)) ?? picked(furniture);
  const main = cloths.find(([names]) => names.test(name))?.[1] ?? picked(cloths)[1];
  return { draw, colours: { main, wood: picked(woods) } };
}

function drawRoom(name: string, { width, height }: Size): string {
  const picked = picker(name);
  const wall = picked(walls);
  const floor = height * 0.86;
  const named = [...furniture, ...furnishings].find(([names]) => names.test(name));
  const room = `<rect width="${width}" height="${height}" fill="${wall}"/>
    <rect y="${floor}" width="${width}" height="${height - floor}" fill="#000" fill-opacity=".05"/>`;

  const pieces = Math.max(Math.min(Math.round(width / height / 0.9), 5), 1);
  const drawn = Array.from({ length: pieces }, (_, index) => {
    const [, drawPiece] = (index === Math.floor(pieces / 2) && named) || picked(furniture);
    const colours: Colours = {
      main: cloths.find(([names]) => names.test(name))?.[1] ?? picked(cloths)[1],
      wood: picked(woods),
    };
    const room = width / pieces;
    // The further pictures of a product show it from the other side and from nearby.
    const [, view = 1] = (name.match(/[-_](\d)(?:\.|$)/) ?? []).map(Number);
    const scale = Math.min(room / box.width, floor / box.height) * (view > 2 ? 1.5 : 0.86);
    const centre = room * (index + 0.5);
    const mirrored = view % 2 === 0 ? -1 : 1;
    return `<ellipse cx="${centre}" cy="${floor + height * 0.01}" rx="${scale * 92}" ry="${scale * 7}" fill="#000" fill-opacity=".1"/>
      <g transform="translate(${centre} ${floor}) scale(${scale * mirrored} ${scale}) translate(${-box.width / 2} ${-box.height})">${drawPiece(colours)}</g>`;
  });
  return room + drawn.join("");
}

const energyClasses = ["#00a651", "#50b848", "#bfd730", "#fff200", "#fdb913", "#f37021", "#ed1c24"];

/** Signs instead of furniture: energy labels, and the names of brands and ways to pay. */
function drawPlate(name: string, { width, height }: Size): string | undefined {
  if (/^ee\d|energ|eelabel/.test(name)) {
    const step = height / 9;
    const bars = energyClasses.map((colour, index) => {
      const y = step * (index + 1);
      const end = width * (0.3 + index * 0.08);
      return `<path d="M${width * 0.1} ${y}H${end}l${step * 0.4} ${step * 0.4}L${end} ${y + step * 0.8}H${width * 0.1}z" fill="${colour}"/>
        <text x="${width * 0.13}" y="${y + step * 0.62}" font-size="${step * 0.6}">${"ABCDEFG"[index]}</text>`;
    });
    return `<rect width="${width}" height="${height}" fill="#fff"/><g font-family="sans-serif" font-weight="700">${bars.join("")}</g>`;
  }
  const [, word] = name.match(/(?:logo|marke|brand|zahlung|payment)[-_]([a-z]+)/) ?? [];
  if (!word) return undefined;
  const label = escapeHtml(word.charAt(0).toUpperCase() + word.slice(1));
  const fontSize = Math.min(height * 0.6, (width * 1.6) / word.length);
  return `<rect width="${width}" height="${height}" rx="${height * 0.12}" fill="#fff"/>
    <text x="50%" y="50%" dy=".36em" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${fontSize}" fill="${picker(name)(cloths)[1]}">${label}</text>`;
}

/** Picks from lists as a name decides: the same name makes the same choices. */
function picker(name: string) {
  let state = Array.from(name).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  return <Entry>(list: Entry[]): Entry => {
    state = (state * 1664525 + 1013904223) >>> 0;
    const entry = list[(state >>> 8) % list.length];
    if (entry === undefined) throw new Error("There is nothing to pick from.");
    return entry;
  };
}
