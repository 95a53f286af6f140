/*
 * Turns a piece into the solids of a bed, a cot, a bed between posts, a mattress or a set of
 * linen. x runs across the width, y up from the floor, and z from the head at 0 to the foot at
 * depth. bed chooses the construction by form; ordinary and posted beds both leave the sleeping
 * surface to bedding, which falls back on mattress or bedLinen if the piece brings bedding of its
 * own. Parts are mostly listed from the far end to the near one, and that order should be kept
 * when one is added.
 */
import { bands, dots, lattice, withMargin } from "../solids/art";
import { arc, box, slab } from "../solids/blocks";
import { tone } from "../solids/paint";
import { rod } from "../solids/rounds";
import { around, inset, leaned, moved, type Solids, type Span, split, spread } from "../solids/space";
import { legHeight, legs } from "./legs";
import { cane, clothPattern } from "./patterns";
import { type Piece, paints } from "./piece";

/**
 * Cots and posted beds leave at once, so legs, back and material count only for the ordinary bed.
 * Any material but oak and wood is taken as upholstery and gets rounder edges.
 */
export function bed(piece: Piece): Solids {
  const { width, depth, form, main, frame, material } = piece;
  if (form === "cot") return cot(piece);
  if (form === "bunk" || form === "house") return postedBed(piece);
  const isSoft = material !== "oak" && material !== "wood";
  // The underside of the frame. An upholstered bed takes it from its kind of legs, a wooden one
  // has it at 20 whatever they are.
  const floor = isSoft ? legHeight(piece.legs) : 20;
  // The upper edge of the frame. A boxspring has a second box on it, from 38 to 53, and its
  // bedding starts at 50, so that it sinks in and leaves no gap.
  const top = form === "boxspring" ? 38 : 34;
  return [
    legs(piece.legs, inset([0, width], 4), inset([0, depth], 5), floor, frame),
    headboard(piece, floor),
    box([-3, width + 3], [floor, top], [8, depth], main, { round: isSoft ? 3.5 : 0.6 }),
    form === "boxspring" && box([-2, width + 2], [top, top + 15], [9, depth - 1], main, { round: 4 }),
    bedding(piece, form === "boxspring" ? top + 12 : top),
  ];
}

/**
 * Padded backs begin at floor, the underside of the frame, while spindles and the plain boards
 * hang between posts that stand on the ground.
 */
function headboard({ width, height, back, main }: Piece, floor: number): Solids {
  const x: Span = [-5, width + 5];
  const post = (across: number) => box(around(across, 5), [0, height], [2, 7], main.colour, { round: 1 });
  switch (back) {
    case "channels":
      // A width of 160 gives round(160 / 19) = 8 channels. The negative inset widens each a
      // little, so that neighbours overlap and no slit opens between their round edges.
      return split(x, Math.round(width / 19)).map((channel) =>
        box(inset(channel, -0.4), [floor, height], [-3, 9], main, { round: 5.9 }),
      );
    case "cushions":
      return split(x, 2).map((half) => box(half, [floor, height], [-5, 10], main, { round: 5 }));
    case "buttons":
      return box(x, [floor, height], [-5, 9], main, {
        round: 4,
        front: withMargin(5, lattice(`${tone(main.colour, -0.35)}b0`, 0.9, 22)),
      });
    case "camel":
      return slab(
        [
          [x[0], floor + 4],
          [x[1], floor + 4],
          ...arc([width / 2, 56], x[1] - x[0], (height - 60) * 2, 180, 24),
        ],
        [0, 5],
        main.colour,
        4,
      );
    case "spindles":
      // The spindles end at height - 6, in the middle of the rail that is drawn after them and
      // hides their tips.
      return [
        post(-1),
        spread([2, width - 2], Math.round(width / 11)).map((across) =>
          rod(
            [
              [across, 30, 5],
              [across, height - 6, 5],
            ],
            2,
            main,
          ),
        ),
        box([0, width], [height - 9, height - 3], [3, 7], main, { round: 1 }),
        post(width + 1),
      ];
    case "cane":
      return box(x, [floor, height], [3, 8], main, { round: 2, front: withMargin(6, cane) });
    default:
      return [
        post(-1),
        split([44, height], 2).map((y) => box([0, width], inset(y, 1.5), [3, 7], main)),
        post(width + 1),
      ];
  }
}

/** A mattress that is made up for the night. */
function bedding({ width, depth, second, bedding }: Piece, y: number): Solids {
  // Here the name bedding means the field of the piece, not this function. Bedding of its own
  // keeps its own measures and is only lifted onto the bed and moved 7 towards the foot.
  if (bedding) return moved([0, y, 7], bedding.kind === "mattress" ? mattress(bedding) : bedLinen(bedding));
  const top = y + 14;
  // With y at 34 the mattress reaches from 32 to 48, the pillows lean on it, and the duvet covers
  // 31 to 53. Beds wider than 120 get two pillows.
  return [
    box([1, width - 1], [y - 2, top], [9, 90], paints.white, { round: 4 }),
    split([6, width - 6], width > 120 ? 2 : 1).map((x) =>
      leaned(-28, [0, top, 48], box(inset(x, 3), [top, top + 13], [10, 50], paints.white, { round: 6.4 })),
    ),
    box([-1, width + 1], [y - 3, top + 5], [70, depth], second, { round: 6 }),
    duvetFold(width, top),
  ];
}

/**
 * Half a unit wider than the duvet on either side and two higher, so that it wraps the duvet's
 * edge instead of sharing its surfaces.
 */
const duvetFold = (width: number, top: number) =>
  box([-1.5, width + 1.5], [top + 1, top + 7], [66, 92], paints.white, { round: 2.9 });

/** A child's bed between four posts, under a roof or under a second bed. */
function postedBed(piece: Piece): Solids {
  const { width, depth, height, form, main } = piece;
  // A house keeps its upper 42 for the roof: at a height of 160 the posts end at 118. The posts of
  // a bunk bed go all the way up.
  const eaves = form === "house" ? height - 42 : height;
  const post = (across: number, near: number) => box(around(across, 5), [0, eaves], around(near, 5), main);
  const beam = (across: number, y: number) =>
    rod(
      [
        [across, y, 2],
        [across, y, depth],
      ],
      4.5,
      main,
    );
  const rafters = (near: number) =>
    rod(
      [
        [-2, eaves, near],
        [width / 2, height, near],
        [width + 2, eaves, near],
      ],
      4.5,
      main,
    );
  // One place to sleep, with its head board, base and bedding. The bedding starts two below the
  // top of the base. A bunk bed calls this twice, at 12 and at height - 48.
  const level = (y: number) => [
    box([0, width], [y + 20, y + 42], [1, 4], main),
    box([-2, width + 2], [y, y + 12], [4, depth], main),
    bedding(piece, y + 10),
  ];
  // Three posts come first and the near right one last, after the beds and the ladder or roof.
  return [
    [post(-2, 2), post(width + 2, 2), post(-2, depth)],
    level(12),
    form === "house"
      ? [rafters(2), beam(-2, eaves), beam(width / 2, height), beam(width + 2, eaves), rafters(depth)]
      : [
          beam(-2, height - 6),
          level(height - 48),
          beam(width + 2, height - 6),
          spread([26, height + 8], 5).map((y) =>
            rod(
              [
                [0, y, depth],
                [width, y, depth],
              ],
              4,
              main,
            ),
          ),
        ],
    post(width + 2, depth),
  ];
}

function cot({ width, depth, height, main, second }: Piece): Solids {
  // One side of the cot as a grid between two points of the floor plan: upright bars, two rails
  // and a post at either end. A corner post belongs to two sides, and both draw it in the same
  // place.
  const bars = (from: [number, number], to: [number, number], count: number) => [
    spread([0, 1], count).map((part) => {
      // The point that lies part of the way along the side: a quarter of the way from [0, 0] to
      // [0, 120] is [0, 30].
      const [x, z] = [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
      return rod(
        [
          [x, 22, z],
          [x, height - 3, z],
        ],
        1.8,
        main,
      );
    }),
    [22, height - 3].map((y) =>
      rod(
        [
          [from[0], y, from[1]],
          [to[0], y, to[1]],
        ],
        4,
        main,
      ),
    ),
    [from, to].map(([x, z]) =>
      rod(
        [
          [x, 2, z],
          [x, height, z],
        ],
        4.4,
        main,
      ),
    ),
  ];
  // The far and left sides come before the mattress, the right and near ones after it, so that
  // their bars stand in front.
  return [
    [bars([0, 0], [0, depth], 12), bars([0, 0], [width, 0], 6)],
    box([2, width - 2], [24, 36], [2, depth - 2], second, { round: 3 }),
    [bars([width, 0], [width, depth], 12), bars([0, depth], [width, depth], 6)],
  ];
}

export function mattress({ width, depth, height, main, second, pattern }: Piece): Solids {
  const quilting = pattern === "dots" ? dots("#0002", 3, 22) : lattice("#00000018", 1, 22);
  // The stripe keeps its share of the height: a mattress 20 high gives "0 7.2 8.4 20".
  const border = bands(second, `0 ${height * 0.36} ${height * 0.42} ${height}`);
  return box([0, width], [0, height], [0, depth], main, {
    round: 4,
    top: withMargin(4, quilting),
    front: border,
    side: border,
  });
}

export function bedLinen({ width, depth, main, pattern }: Piece): Solids {
  const cloth = { ...main, texture: clothPattern(pattern, main.colour, 11) };
  // The pillows are 80 wide whatever the bed, so a second one is added only above 150, not above
  // 120 as in bedding.
  return [
    box([3, width - 3], [0, 12], [0, depth - 3], paints.white, { round: 3 }),
    split([6, width - 6], width > 150 ? 2 : 1).map((x) =>
      box(around((x[0] + x[1]) / 2, 80), [12, 25], [5, 52], cloth, { round: 6.4 }),
    ),
    box([0, width], [2, 20], [60, depth], cloth, { round: 6 }),
    box([0, width], [17, 24], [58, 82], tone(main.colour, 0.2), { round: 3.4 }),
  ];
}
