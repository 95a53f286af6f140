/*
 * Draws a row of furniture before a wall as one string of SVG. The pieces are turned and lined up
 * in centimetres, then measured through an unscaled camera. That size gives the scale and the line
 * where wall meets floor, and these give the camera that draws. Wall, light, skirting and floor
 * come before the solids because SVG paints later parts over earlier ones.
 */
import { type Choices, pick } from "@sandbox/data/range/chance";
import { arches, hills } from "./pieces/patterns";
import type { Piece } from "./pieces/piece";
import { framed } from "./pieces/wallPieces";
import { bands, rect, shape } from "./solids/art";
import { lying } from "./solids/blocks";
import { shaded, tone } from "./solids/paint";
import {
  boundsOf,
  cameraAt,
  group,
  middle,
  moved,
  type Solid,
  type Solids,
  type Span,
  turned,
} from "./solids/space";
import type { Frame } from "./studio";

export interface Furnishing {
  solid: Solid;
  /** Not given for an arrangement of several. */
  piece?: Piece;
}

const GAP = 14;
const DOWN = 13;

const rooms: Choices<{ wall: string; floor: string; art: string }> = [
  { wall: "#d9e3dc", floor: "#dcc7a8", art: "#3d7f83" },
  { wall: "#f0e0d1", floor: "#d3b591", art: "#bf5b42" },
  { wall: "#dae3ea", floor: "#ddcbb2", art: "#587ca0" },
  { wall: "#ede4cd", floor: "#cfb28d", art: "#6f9473" },
];

/**
 * Each arrangement is centred on x = 0, from -54 to 54 or from -46 to 46, so that drawRoom can
 * shift it to the middle of the main piece.
 */
const wallArt: Choices<(colour: string) => Solids> = [
  (colour: string) => [
    moved([-54, 0, 0], framed(50, 64, hills(colour))),
    moved([4, 0, 0], framed(50, 64, arches("#bf5b42"))),
  ],
  (colour: string) => moved([-46, 0, 0], framed(92, 64, hills(colour))),
];

/** Furniture side by side along a wall, in its true proportions. The name decides on the paint. */
export function drawRoom(name: string, furnishings: Furnishing[], frame: Frame): string {
  const { wall, floor, art } = pick(rooms, name);
  const placed = sideBySide(furnishings);
  const all = group(placed.map(({ solid }) => solid));
  const { from, to } = boundsOf(all.corners.map(cameraAt(0, DOWN)));
  const [width, height] = [to[0] - from[0], to[1] - from[1]];
  const scale = Math.min((frame.width * 0.94) / width, (frame.height * 0.76) / height);
  // High pictures leave room for a text below the furniture.
  const lowest = frame.height * (frame.height > frame.width * 0.9 ? 0.72 : 0.9);
  // The furniture's lower edge in the picture belongs on the lowest line. Taking its scaled
  // distance off gives the foot of the wall.
  const ground = Math.round(lowest - to[1] * scale);
  const camera = cameraAt(0, DOWN, scale, [frame.width / 2 - middle([from[0], to[0]]) * scale, ground]);

  // An arrangement without a piece can't become the main one, so it brings neither prints nor
  // carpet.
  const main = placed.find(({ piece }) => piece && piece.width > 130 && piece.height < 110);
  const isSeating = main?.piece?.kind === "sofa";
  // This is the height of the visible wall in centimetres; prints of 64 hung at 120 reach 184.
  const hasPrints = main && ground / scale > 195;
  const prints = hasPrints && moved([middle(main.x) + 6, 120, 0], pick(wallArt, name, "art")(art));
  const carpet =
    isSeating &&
    lying([main.x[0] - 30, main.x[1] + 20], 0, [50, 225], (across, near) =>
      ["#f4efe4", "#e2d8c4", "#f4efe4"]
        .map(
          (fill, ring) =>
            `<ellipse cx="${across / 2}" cy="${near / 2}" rx="${across / 2 - ring * 7}" ry="${near / 2 - ring * 7}" fill="${fill}"/>`,
        )
        .join(""),
    );

  const skirting = Math.round(7 * scale);
  return [
    rect(0, 0, frame.width, ground, shaded("wall", wall)),
    sunlight(frame, ground),
    rect(0, ground - skirting, frame.width, skirting, "#faf8f3"),
    rect(0, ground, frame.width, frame.height - ground, floor),
    `<g transform="translate(0 ${ground})">${bands(tone(floor, -0.05), `2 ${Math.round(scale * 5)}`)(frame.width, frame.height - ground)}</g>`,
    group(prints, carpet, all).draw(camera),
  ].join("");
}

/** Each is turned a little, so that its side shows. */
function sideBySide(furnishings: Furnishing[]): (Furnishing & { x: Span })[] {
  let left = 0;
  return furnishings.map(({ solid, piece }) => {
    const isFitted = !piece || piece.width > 130 || piece.height > 130;
    const shown = turned(piece?.kind === "bed" ? 16 : isFitted ? 7 : 20, [0, 0, 0], solid);
    // Measured after the turn, so that x is the room really taken. Spans of 60 and 200 become 0 to
    // 60 and 74 to 274. The move then puts the rearmost point 14 in front of the wall.
    const { from, to } = boundsOf(shown.corners);
    const x: Span = [left, left + to[0] - from[0]];
    left = x[1] + GAP;
    return { piece, x, solid: moved([x[0] - from[0], 0, 14 - from[2]], shown) };
  });
}

/** What a window on the left throws on the wall. */
function sunlight({ width, height }: Frame, ground: number): string {
  const side = Math.round(Math.min(width * 0.13, height * 0.2));
  // Panes slope by a third, so the second column, 1.08 sides across, starts 0.36 lower to stay in
  // line.
  const panes = [0, 1].flatMap((column) =>
    [0, 1].map(
      (row) =>
        `M${width * 0.05 + column * side * 1.08} ${ground * 0.1 + row * side * 1.28 + column * side * 0.36}l${side} ${side / 3}v${side * 1.2}l${-side} ${-side / 3}z`,
    ),
  );
  return shape(panes.join(""), "#ffffff47");
}
