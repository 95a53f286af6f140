/*
 * Draws a flat room with a row of furniture from a file name, and menu bars too. The parts between
 * underscores become pieces, each with a share of the width, and the sum of the shares sets one
 * common scale. The caller's furnish function supplies the drawing and colours of each piece.
 * Painting goes from back to front: wall, floor, skirting, window, furniture.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import { box, type Colours } from "./furniture";
import { drawSign } from "./signs";

interface Size {
  width: number;
  height: number;
}

/** Finds the drawing and the colours that a name speaks of. */
type Furnish = (name: string) => { draw: (colours: Colours) => string; colours: Colours };

/** How much of a wall a piece takes; the others take a whole place. */
const widths: [names: RegExp, places: number][] = [
  [/lampe|pflanze/, 0.55],
  [/sessel|stuhl/, 0.75],
  [/regal|schrank|spiegel/, 0.8],
];

const rooms = [
  { wall: "#d6e2dc", floor: "#d8c3a5" },
  { wall: "#f0dccb", floor: "#cfae8c" },
  { wall: "#d5e1ea", floor: "#d9c7ae" },
  { wall: "#eee0bd", floor: "#c9a983" },
];

/** A room with the pieces that the file name lists: "room_lampe-senf_sofa-petrol-1200x760". */
export function drawScene(name: string, size: Size, furnish: Furnish): string | undefined {
  if (!name.startsWith("room_")) return undefined;
  const { width, height } = size;
  const pieces = name
    .replace(/-\d+x\d+.*/, "")
    .split("_")
    .slice(1)
    .map((piece) => ({ piece, places: widths.find(([names]) => names.test(piece))?.[1] ?? 1 }));

  // The first pattern that fits decides, and a name that fits none counts 1: a lampe and a sofa
  // make 1.55.
  const places = pieces.reduce((sum, piece) => sum + piece.places, 0);
  // The 1.04 here and the 0.96 below nearly cancel out, so a row limited by the width fills 0.998
  // of it.
  const scale = Math.min((width / places / box.width) * 1.04, (height * 0.74) / box.height);
  // High pictures leave room for a text below the furniture.
  const ground = height * (height > width * 0.9 ? 0.7 : 0.88);
  // A size at the end of the name counts too: 36 characters give the first room. The index stays
  // below 4, so the fallback only satisfies the types.
  const { wall, floor } = rooms[name.length % rooms.length] ?? { wall: "#fff", floor: "#ddd" };

  let left = (width - places * box.width * scale * 0.96) / 2;
  const furniture = pieces.map(({ piece, places }) => {
    const room = places * box.width * scale * 0.96;
    const centre = left + room / 2;
    left += room;
    const { draw, colours } = furnish(piece);
    // The drawing keeps its full box width and is centred on its share, so the box of a narrow
    // piece reaches beyond that share. The shadow comes first to lie under the piece.
    return `<ellipse cx="${centre}" cy="${ground}" rx="${room * 0.46}" ry="${scale * 6}" fill="#000" fill-opacity=".14"/>
      <g transform="translate(${centre - (box.width * scale) / 2} ${ground - box.height * scale}) scale(${scale})">${draw(colours)}</g>`;
  });

  // The floor starts above the ground line, so that furniture stands on it and not at its edge.
  // The skirting ends exactly where the floor begins.
  return `<rect width="${width}" height="${height}" fill="${wall}"/>
    <rect y="${ground - height * 0.08}" width="${width}" height="${height}" fill="${floor}"/>
    <rect y="${ground - height * 0.095}" width="${width}" height="${height * 0.015}" fill="#fff" fill-opacity=".7"/>
    ${drawWindow(width * 0.06, height * 0.08, Math.min(width, height) * 0.3)}${furniture.join("")}`;
}

const drawWindow = (x: number, y: number, side: number) =>
  `<rect x="${x}" y="${y}" width="${side}" height="${side * 1.2}" fill="#f4f9fb" stroke="#fff" stroke-width="${side * 0.06}"/>
  <path d="M${x + side / 2} ${y}v${side * 1.2}M${x} ${y + side * 0.5}h${side}" stroke="#fff" stroke-width="${side * 0.04}"/>`;

/** Signs with their names side by side: "menubar_marker.Stores_card.Price~card-750x124". */
export function drawMenuBar(file: string, { width, height }: Size): string | undefined {
  if (!file.startsWith("menubar_")) return undefined;
  // Cutting off the size and the prefix leaves "marker.Stores" and "card.Price~card".
  const entries = file
    .replace(/-\d+x\d+.*/, "")
    .split("_")
    .slice(1);
  const room = width / entries.length;
  // On a bar 124 high the sign measures 54.56; half of that is taken off below to centre it over
  // its label.
  const side = height * 0.44;
  const drawn = entries.map((entry, index) => {
    const [sign = "", label = ""] = entry.split(".");
    return `<g transform="translate(${room * (index + 0.5) - side / 2} ${height * 0.13})">${drawSign(`sign-${sign}`, { width: side, height: side }) ?? ""}</g>
      <text x="${room * (index + 0.5)}" y="${height * 0.84}" text-anchor="middle" font-family="sans-serif" font-size="${height * 0.19}" fill="#4d4a43">${escapeHtml(label.replaceAll("~", " "))}</text>`;
  });
  return `<rect width="${width}" height="${height}" fill="#fff"/>${drawn.join("")}`;
}
