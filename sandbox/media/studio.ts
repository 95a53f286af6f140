/*
 * Turns a piece into the SVG content of one catalogue picture. The piece is built as a solid, the
 * view and the piece's shape choose the angles, and a camera is fitted to the solid's corners
 * before anything is drawn. Measures are drawn after the solid with the same camera, so they lie
 * over it and follow its edges. The result has no svg element and adds no gradient definitions.
 */
import type { ViewName } from "@sandbox/data/range/pictureNames";
import { build, liesFlat } from "./pieces/build";
import type { Piece } from "./pieces/piece";
import { written } from "./solids/blocks";
import { boundsOf, type Camera, cameraAt, centreOf, type Point, plus, type Solid } from "./solids/space";

export interface Frame {
  width: number;
  height: number;
}

/** The one calm ground of the catalogue. */
const GROUND = "#ebe7df";
const INK = "#6b665c";

/** A piece by itself, as a catalogue shows it. */
export function drawInStudio(piece: Piece, view: ViewName, frame: Frame): string {
  const solid = build(piece);
  const [right, down] = anglesFor(piece, view);
  if (view === "measures") {
    const camera = cameraFor(solid, right, down, frame, 0.66);
    return onGround(frame, solid.draw(camera) + drawMeasures(piece, solid, camera, frame));
  }
  // At 1.6 a detail outgrows the frame on purpose and is cropped; the other views keep a margin,
  // and measures a wider one for their labels.
  const camera = cameraFor(solid, right, down, frame, view === "detail" ? 1.6 : 0.82, view === "detail");
  return onGround(frame, solid.draw(camera));
}

export const onGround = ({ width, height }: Frame, drawing: string) =>
  `<rect width="${width}" height="${height}" fill="${GROUND}"/>${drawing}`;

/**
 * The first match decides, so being flat outranks the kind of piece. A table 180 wide gets [24,
 * 20] in the views not named here, measures among them.
 */
function anglesFor(piece: Piece, view: ViewName): [right: number, down: number] {
  const isFlat = liesFlat(piece);
  if (view === "front") return [0, isFlat ? 80 : 6];
  if (view === "side") return [piece.width > 120 ? 64 : 80, 9];
  if (view === "detail") return [42, isFlat ? 42 : 26];
  if (isFlat) return [32, 36];
  if (piece.kind === "bed") return [piece.width < 100 ? 56 : 38, 17];
  return [
    piece.width > 130 ? 24 : 29,
    ["table", "sofaBed", "tableware", "throw", "towels"].includes(piece.kind)
      ? 20
      : piece.height > 150
        ? 9
        : 15,
  ];
}

/** Lets a solid fill a part of the frame. A close look goes to its upper right. */
export function cameraFor(
  { corners }: Solid,
  right: number,
  down: number,
  frame: Frame,
  part: number,
  isClose = false,
): Camera {
  // Measures the solid at scale 1 first. Bounds of 200 by 100 in a frame of 800 by 1000 allow 4 by
  // width and 7.76 by height; the smaller, times a part of 0.82, gives 3.28 and a piece 656 wide.
  // The corners must have some extent, or no finite scale results.
  const { from, to } = boundsOf(corners.map(cameraAt(right, down)));
  const [width, height] = plus(to, from, -1);
  // The shop crops high pictures to a square.
  const scale = part * Math.min(frame.width / width, (Math.min(frame.height, frame.width) * 0.97) / height);
  const [x, y] = plus(centreOf([from, to]), [width * 0.17, -height * 0.06, 0], isClose ? 1 : 0);
  // The camera is linear, so scaling the chosen middle and subtracting it from the frame's puts it
  // exactly there.
  return cameraAt(right, down, scale, [frame.width / 2 - x * scale, frame.height / 2 - y * scale]);
}

function drawMeasures({ width, depth, height }: Piece, solid: Solid, camera: Camera, frame: Frame): string {
  const { from, to } = boundsOf(solid.corners);
  const size = Math.min(frame.width, frame.height) / 22;
  const measure = (length: number, start: Point, end: Point, [right, down]: [number, number]) => {
    const ends = [start, end].map((point) => plus(camera(point), [right, down, 0], size));
    // Labels are centred on their place, so they move further sideways than their line to stay
    // clear of it.
    const [x, y] = plus(centreOf(ends), [right * 2.2, down, 0], size);
    // A line of no length shows as a dot only with a round or square cap, which has to be
    // inherited because none is set here.
    const tips = ends.map((point) => `M${written([point])}h0`).join("");
    return `<path d="M${written(ends)}" stroke="${INK}" stroke-width="${size / 14}"/><path d="${tips}" stroke="${INK}" stroke-width="${size / 4}"/><text x="${Math.round(x)}" y="${Math.round(y + size / 3)}">${length} cm</text>`;
  };
  return `<g font-family="sans-serif" font-size="${Math.round(size)}" text-anchor="middle" fill="${INK}">${[
    measure(width, [from[0], 0, to[2]], [to[0], 0, to[2]], [-0.2, 0.9]),
    depth > 5 ? measure(depth, [to[0], 0, to[2]], [to[0], 0, from[2]], [0.8, 0.5]) : "",
    height > 5
      ? measure(height, [from[0], 0, to[2]], [from[0], Math.min(height, to[1]), to[2]], [-0.9, 0])
      : "",
  ].join("")}</g>`;
}
