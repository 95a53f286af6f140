/*
 * Decides what stands around a piece, and lists it from left to right. The cases in settingOf go
 * from special to general: things that are carried or hung, floor coverings, bedding, large
 * tables, then plain neighbours. Companions are looked up by name, and one that isn't found drops
 * out. Where things are merged into one solid, the piece is passed on only for a table with
 * chairs.
 */
import type { Kind } from "@sandbox/data/range/kinds";
import { build } from "./pieces/build";
import type { Piece } from "./pieces/piece";
import { bowl } from "./pieces/props";
import type { Furnishing } from "./room";
import { boundsOf, group, moved, type Solid, spread, turned } from "./solids/space";
import { pieceIn } from "./subjects";

const PLANT = "270302-natural";
const LAMP = "280202-white";
const SIDEBOARD = "220301-white";

/** What stands to the left and to the right of a kind; a lamp and a plant where nothing is said. */
// biome-ignore format: a table
const neighbours: Partial<Record<Kind, [left?: string, right?: string]>> = {
  chair: [PLANT, "220103-white"], barStool: [PLANT], bench: [PLANT], officeChair: ["260102-natural"],
  table: ["220203-black", PLANT], desk: [PLANT, "260203-green"], pouf: ["210204-grey"],
  bed: ["230402-natural", PLANT], kitchen: [], wallUnit: [], washstand: ["270301-white"], coatRack: ["310202-natural"],
  fridge: [undefined, "240101-white"], oven: ["240203-beige"], dishwasher: ["240203-beige"],
  floorLamp: [undefined, "210204-grey"], plant: ["210204-grey"], toyShelf: ["210202-yellow"],
};

/** What a kind lies on or hangs over, and how high. */
// biome-ignore format: a table
const carriers: Partial<Record<Kind, [carrier: string, height: number]>> = {
  tableLamp: ["230402-natural", 56], vase: ["230402-natural", 56], candles: ["230402-white", 56],
  tableware: ["210302-black", 50], towels: ["210302-white", 50], cushion: ["210204-white", 45], throw: ["210207-beige", 44],
  pendant: ["220102-white", 125], mirror: [SIDEBOARD, 100], clock: [SIDEBOARD, 120], print: [SIDEBOARD, 100],
};

export const furnishing = (piece: Piece): Furnishing => ({ solid: build(piece), piece });

/**
 * An undefined or unknown name becomes an empty list, which flatMap removes.
 */
export const furnishingsIn = (...names: (string | undefined)[]): Furnishing[] =>
  names.flatMap((name) => (name && pieceIn(name)) || []).map(furnishing);

/** A piece with what would stand around it at home. */
export function settingOf(piece: Piece): Furnishing[] {
  const { kind, width, height } = piece;
  // A plant below 50 borrows the vase's carrier. Kinds without a carrier leave the base undefined
  // and go on to the later cases.
  const [carrier, y = 0] =
    carriers[kind] ?? (kind === "plant" && height < 50 ? carriers.vase : undefined) ?? [];
  const [base] = furnishingsIn(carrier);
  if (base) {
    // A pendant is drawn 900 high but keeps the corners of its true height, so its cord doesn't
    // count when the room is measured.
    const solid = onTop(base.solid, kind === "pendant" ? fromTheCeiling(piece) : build(piece), y, kind);
    return [...furnishingsIn(y >= 100 ? PLANT : undefined), { solid }];
  }
  if (kind === "rug" || kind === "tiles") {
    const [chair] = furnishingsIn("210204-grey");
    // The roles are swapped here: the floor is the base, and the chair stands on it at a height of
    // 1. Coverings up to 60 wide get no chair.
    const floor = kind === "rug" && width > 60 ? turned(90, [0, 0, 0], build(piece)) : build(piece);
    return [
      ...furnishingsIn(PLANT),
      { solid: chair && width > 60 ? onTop(floor, chair.solid, 1, kind) : floor },
    ];
  }
  if (kind === "mattress" || kind === "bedLinen") {
    // The bed takes over the width of the piece and carries it as bedding.
    const bed = pieceIn("230103-natural");
    return [
      ...furnishingsIn("230402-natural"),
      ...(bed ? [furnishing({ ...bed, width, bedding: piece })] : []),
    ];
  }
  if (kind === "table" && height > 60 && width > 100)
    return [{ solid: withChairs(piece), piece }, ...furnishingsIn(PLANT)];
  // An empty list isn't nullish, so kitchen and wallUnit stand alone instead of getting a lamp and
  // a plant.
  const [left, right] =
    kind === "table" && height < 60 ? ["210204-grey", PLANT] : (neighbours[kind] ?? [LAMP, PLANT]);
  return [...furnishingsIn(left), furnishing(piece), ...furnishingsIn(right)];
}

/** With a cord that leaves the picture. */
const fromTheCeiling = (lamp: Piece): Solid => ({
  ...build({ ...lamp, height: 900 }),
  corners: build(lamp).corners,
});

function withChairs(table: Piece): Solid {
  const chairs = furnishingsIn("220203-black").map(({ solid }) =>
    spread([10, table.width - 10], 2).map((x) => moved([x - 22, 0, 0], solid)),
  );
  // The table moves 30 forward to leave the chairs behind it, and the bowl moves along.
  return group(
    chairs,
    moved([0, 0, 30], build(table), bowl([table.width / 2, table.height, table.depth / 2], 12, "#c9785c")),
  );
}

function onTop(base: Solid, thing: Solid, y: number, kind: Kind): Solid {
  const [below, above] = [boundsOf(base.corners), boundsOf(thing.corners)];
  // Brings centre over centre: a base from 0 to 160 and a thing from 0 to 40 give 60.
  const shift = (axis: 0 | 2) => (below.from[axis] + below.to[axis] - above.from[axis] - above.to[axis]) / 2;
  // Things on the wall stay at their own depth, while a pendant is centred over its carrier
  // although it hangs at 125.
  const isOnWall = y >= 100 && kind !== "pendant";
  return group(base, moved([shift(0), y, isOnWall ? 0 : shift(2)], thing));
}
