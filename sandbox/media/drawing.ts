import { views } from "@sandbox/data/range/pictureNames";
import { drawDish } from "./dishes";
import { meal, store } from "./pieces/outings";
import { drawEnergyLabel, drawLogo, drawMenuBar, drawPoster } from "./plates";
import { drawRoom } from "./room";
import { furnishingsIn, settingOf } from "./settings";
import { drawSign } from "./signs";
import { gradientsOf } from "./solids/paint";
import { cameraFor, drawInStudio, type Frame, onGround } from "./studio";
import { pieceIn } from "./subjects";

/** Solids are drawn in whole units, so there must be enough of them for a zoomed picture. */
const UNITS = 1400;

/**
 * Draws what the name of a file speaks of, and always the same for the same name:
 * - "model-210101-petrol-214-front": a view of an article;
 * - "room_lampe-senf_210101-petrol": a room with these pieces, each by a word or by its model;
 * - "sessel-rot": a room around one piece; "store", "restaurant": a store, a meal;
 * - "sign-heart", "brand-halmgard", "energy-c", "dish-soup": what is not furniture.
 *
 * A size at its end ("-1000x400") is the picture's own; where only one side is asked for, the other follows from it.
 */
export function draw(file: string, asked: Partial<Frame> = {}): string {
  const name = file.toLowerCase();
  const size = sizeFor(name, asked);
  const flat =
    drawSign(name, size) ??
    drawMenuBar(file, size) ??
    drawPoster(file, size) ??
    drawEnergyLabel(name, size) ??
    drawDish(name, size) ??
    drawLogo(name, size);
  if (flat) return svg(size, size, flat);

  const frame = { width: UNITS, height: Math.round((UNITS * size.height) / size.width) };
  const solids = drawSolids(name.replace(/(-\d+x\d+)?([./].*)?$/, ""), frame);
  return svg(
    size,
    frame,
    `<defs>${gradientsOf(solids)}</defs><g stroke-linejoin="round" stroke-linecap="round">${solids}</g>`,
  );
}

const svg = ({ width, height }: Frame, frame: Frame, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${frame.width} ${frame.height}">${content}</svg>`;

function sizeFor(name: string, { width, height }: Partial<Frame>): Frame {
  // Signs are square.
  const usualHeight = name.includes("sign-") ? 800 : 600;
  const [, ownWidth = 800, ownHeight = usualHeight] = (name.match(/(\d{2,4})x(\d{2,4})/) ?? []).map(Number);
  if (width && height) return { width, height };
  if (height) return { width: Math.round((height * ownWidth) / ownHeight), height };
  const shownWidth = width || ownWidth;
  return { width: shownWidth, height: Math.round((shownWidth * ownHeight) / ownWidth) };
}

function drawSolids(name: string, frame: Frame): string {
  const listed = name.startsWith("room_") ? furnishingsIn(...name.split("_").slice(1)) : [];
  if (listed.length > 0) return drawRoom(name, listed, frame);

  const piece = pieceIn(name);
  if (piece) {
    const view = name.startsWith("model-") ? (views.find((view) => name.endsWith(view)) ?? "angle") : "room";
    return view === "room" ? drawRoom(name, settingOf(piece), frame) : drawInStudio(piece, view, frame);
  }
  const isStore = /haus|store|filiale|standort/.test(name);
  if (isStore || /dish|menu|speise|restaurant|essen/.test(name)) {
    const solid = isStore ? store() : meal(name);
    return onGround(frame, solid.draw(cameraFor(solid, 20, isStore ? 14 : 40, frame, isStore ? 0.82 : 0.64)));
  }
  return drawRoom(name, furnishingsIn("lampe-senf", "sofa-petrol", "pflanze"), frame);
}
