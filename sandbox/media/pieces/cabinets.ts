/*
 * Builds what is made of boards and fronts: cabinets, shelves, wall units, washstands and coat
 * racks. x runs across, y up, and z from the back at 0 to the front at depth. cabinet does the
 * main work, steered by the string fronts with one character for each column; wallUnit, washstand
 * and coatRack call it with a changed copy of the piece and add their own parts. Open frames and
 * coat stands are built from rods instead.
 */
import { rect } from "../solids/art";
import { box, slab } from "../solids/blocks";
import { tone } from "../solids/paint";
import { ball, bow, cylinder, rod } from "../solids/rounds";
import {
  around,
  inset,
  moved,
  nearestLast,
  onCircle,
  type Point,
  type Solids,
  type Span,
  split,
  spread,
} from "../solids/space";
import { drawers, frontPanel, glassDoor, mirrorGlass } from "./fronts";
import { legHeight, legs } from "./legs";
import { grain, type Piece, paints } from "./piece";
import { belongings, bowl, coat, television } from "./props";

/**
 * Thickness of the carcass boards, and also how far the inner space is inset, so that shelves and
 * fronts begin where the boards end.
 */
const BOARD = 2;

/** Everything that is a carcass with columns: shelves, sideboards, wardrobes. */
export function cabinet(piece: Piece): Solids {
  if (piece.form === "frame") return openFrame(piece);
  const { width, depth, main, frame, fronts = "D", form } = piece;
  // The gable takes 45 percent of the width off the height: a house 60 wide and 127 high has a
  // carcass that ends at 100.
  const height = form === "house" ? piece.height - width * 0.45 : piece.height;
  // Pieces that are both low and narrow get legs 1.7 times as high, unless these are blocks. The
  // total height stays, so the carcass becomes lower.
  const floor = legHeight(piece.legs) * (piece.height < 60 && width < 60 && piece.legs !== "block" ? 1.7 : 1);
  const body = piece.trim ? main : { colour: paints.oak, texture: grain };
  const y = inset([floor, height], BOARD);
  // The carcass stops 1.6 short of the depth to leave room for the fronts, which start at z[1].
  // Only the top board covers the full depth.
  const z: Span = [0, depth - 1.6];
  // "DO3" makes three columns: a door, an open one and one with three drawers. Without fronts
  // there is a single door.
  const columns = split(inset([0, width], BOARD), fronts.length).map((x, index) => ({
    x,
    index,
    sort: fronts.charAt(index),
  }));
  // Glass counts as open because the contents show through it. Closed columns get one dark block
  // instead of shelves and contents.
  const isOpen = (sort: string) => sort === "O" || sort === "G";
  // Rows are about 35 high, and there is at least one: an inner height of 186 gives round(5.3) =
  // 5. All columns share them, so their shelves line up.
  const rows = split(y, Math.max(Math.round((y[1] - y[0]) / 35), 1));

  return [
    piece.kind !== "mirror" && legs(piece.legs, inset([0, width], 6), inset([0, depth], 6), floor, frame),
    box([0, BOARD], [floor, height], z, body),
    box([BOARD, width - BOARD], y, [0, 1], tone(body.colour, -0.2)),
    box([BOARD, width - BOARD], [floor, y[0]], z, body),
    columns.map(({ x, sort, index }) => [
      isOpen(sort)
        ? rows.map((row, level) => [
            level > 0 && box(x, [row[0] - BOARD, row[0]], z, body.colour),
            belongings(x, row, depth, piece.kind === "toyShelf" ? "toys" : sort === "G" ? "dishes" : "books"),
          ])
        : box(x, y, z, tone(body.colour, -0.45)),
      index < columns.length - 1 && box(around(x[1], BOARD), y, z, body.colour),
    ]),
    box([width - BOARD, width], [floor, height], z, body),
    columns.map(({ x, sort, index }) => {
      // Even columns have the grip on the right and odd ones on the left, so doors open in pairs.
      // The last of several always has it on the left: three columns give right, left, left.
      const grip = index % 2 || (index > 0 && index === columns.length - 1) ? "left" : "right";
      if (sort === "G") return glassDoor(piece, x, y, z[1], grip);
      if (sort === "D" || sort === "M")
        return frontPanel(piece, x, y, z[1], grip, sort === "M" ? mirrorGlass : slidingBands(piece));
      // What remains has to be a digit, the number of drawers in the column.
      return sort !== "O" && drawers(piece, x, y, z[1], Number(sort));
    }),
    box([0, width], [y[1], height], [0, depth], body),
    form === "house" && gable(piece, height),
  ];
}

/**
 * Gives a function that draws on a panel of any size, or undefined, so that other forms get no
 * bands.
 */
const slidingBands = ({ form }: Piece) =>
  form === "sliding"
    ? (width: number, height: number) =>
        spread([height / 8, (height * 7) / 8], 3)
          .map((y) => rect(0, y, width, 0.8, "#0003"))
          .join("") +
        rect(0, 0, 2, height, paints.steel) +
        rect(width - 2, 0, 2, height, paints.steel)
    : undefined;

function gable({ width, depth, height, main }: Piece, eaves: number): Solids {
  const roof = (edge: number) =>
    slab(
      [
        [edge, eaves - 2],
        [width / 2, height - 2],
        [width / 2, height],
        [edge, eaves],
      ],
      [0, depth],
      paints.oak,
      0.6,
    );
  // The wall under the roof is 3 less deep than the two slopes, so the roof juts out over it.
  return [
    roof(-1),
    slab(
      [
        [2, eaves],
        [width - 2, eaves],
        [width / 2, height - 2],
      ],
      [0, depth - 3],
      main.colour,
    ),
    roof(width + 1),
  ];
}

function openFrame({ kind, width, depth, height, main, frame }: Piece): Solids {
  const posts = (across: number, near: number) =>
    rod(
      [
        [across, 1, near],
        [across, height, near],
      ],
      2,
      frame,
    );
  // Levels are about 42 high, and there are at least two: a height of 180 gives round(4.3) = 4.
  // Each brings the board at its foot, and one more closes the top.
  const levels = split([8, height - 4], Math.max(Math.round(height / 42), 2));
  const board = (y: number) => box([0, width], [y - 2.4, y], [0, depth], main);
  return [
    [posts(0, 0), posts(width, 0)],
    levels.map((y) => [
      board(y[0]),
      split([2, width - 2], 2).map((x) => belongings(x, y, depth, kind === "shelf" ? "books" : "shoes")),
    ]),
    board(height - 4),
    [posts(0, depth), posts(width, depth)],
  ];
}

export function wallUnit(piece: Piece): Solids {
  const { width, depth, height, main } = piece;
  // The tower is 62 wide and 8 stay free beside it, so a unit 300 wide leaves 230 for the low part
  // with the television.
  const low = width - 70;
  return [
    cabinet({ ...piece, width: 62, fronts: piece.pattern ? "D" : "G" }),
    moved(
      [70, 0, 0],
      [
        cabinet({ ...piece, width: low, height: 46 }),
        television([low / 2, 46, depth / 2], 120),
        box([20, low], [height - 34, height - 30], [0, 24], main),
        split([26, low], 3).map((x) => belongings(x, [height - 30, height], 24, "books")),
      ],
    ),
  ];
}

/**
 * Rises straight from the given point, bends 14 forward and ends a quarter lower: with a height of
 * 20 the spout stops 15 above the foot.
 */
export const tap = ([x, y, z]: Point, height: number, colour: string) =>
  bow(
    [
      [x, y, z],
      [x, y + height * 0.3, z],
      [x, y + height * 0.7, z],
      [x, y + height, z],
      [x, y + height, z + 7],
      [x, y + height, z + 14],
      [x, y + height * 0.75, z + 14],
    ],
    2.4,
    colour,
  );

export function washstand(piece: Piece): Solids {
  const { width, depth, height, form, frame } = piece;
  // The cabinet is cut down by the height of what stands on it, so that the basin's slab ends
  // exactly at height.
  const top = height - (form === "round" ? 16 : 8);
  return [
    cabinet({ ...piece, height: top }),
    form === "round"
      ? [tap([width / 2, top, 4], 34, frame.colour), bowl([width / 2, top, depth / 2 + 2], 20, paints.white)]
      : [
          box([-1, width + 1], [top, height], [0, depth + 1], paints.white, {
            round: 1.4,
            // On a top of 100 by 50 the basin is 60 by 34, and the smaller rect inside it gives it
            // depth.
            top: (across, near) =>
              rect(across * 0.2, 11, across * 0.6, near - 16, "#cfd3d4", 7) +
              rect(across * 0.24, 20, across * 0.55, near - 26, "#e6e8e7", 6),
          }),
          tap([width / 2, height, 5], 20, frame.colour),
        ],
  ];
}

export function coatRack(piece: Piece): Solids {
  const { width, depth, height, main, form } = piece;
  if (form === "stand") return coatStand(piece);
  // The bench is always 44 high, and everything else is measured down from height. The coat hangs
  // one below the second hook.
  const hooks = spread([4, width - 4], 4);
  return [
    box([0, width], [44, height], [0, 2], main),
    cabinet({ ...piece, height: 44 }),
    box([2, width - 2], [44, 49], [3, depth], "#d6c3a5", { round: 2.4 }),
    hooks.map((across) => ball([across, height - 38, 5], 2.2, paints.black)),
    coat([hooks[1] ?? 0, height - 39, 7], "#c9785c"),
    box([0, width], [height - 22, height - 20], [2, depth - 8], paints.oak),
    belongings([width / 2, width], [height - 20, height - 3], depth - 8, "books"),
  ];
}

/**
 * The centre serves for x and z alike, so the stand fills a square of its width and depth is not
 * used.
 */
function coatStand({ width, height, main }: Piece): Solids {
  const centre = width / 2;
  const branch = (degrees: number, radius: number, from: number, to: number) => {
    const [x, z] = onCircle(degrees, radius);
    return rod(
      [
        [centre, from, centre],
        [centre + x, to, centre + z],
      ],
      2.8,
      main,
    );
  };
  // Feet are sorted by nearness, while the upper branches are split by hand: two before the pole
  // and two after it, so that the pole stands between them.
  return [
    nearestLast([30, 150, 270].map((degrees) => branch(degrees, centre, 40, 1.5))),
    [200, 320].map((degrees) => branch(degrees, 18, height - 26, height - 4)),
    cylinder([centre, 36, centre], 2, height - 36, main),
    [20, 140].map((degrees) => branch(degrees, 18, height - 48, height - 28)),
    coat([centre + 16, height - 30, centre + 8], "#5f7890"),
  ];
}
