/*
 * Draws a piece with the function that belongs to its kind, joins the parts into one solid and
 * lays a shadow under it. The table of functions is a record over Kind, so a new kind does not
 * compile until it has an entry, and kinds that share a function are told apart there by the
 * fields of the piece. The shadow is measured from the finished solid, so drawing has to come
 * first.
 */
import type { Kind } from "@sandbox/data/range/kinds";
import { group, type Solid, type Solids } from "../solids/space";
import { bed, bedLinen, mattress } from "./beds";
import { cabinet, coatRack, wallUnit, washstand } from "./cabinets";
import { chair, officeChair } from "./chairs";
import { dishwasher, fridge, kitchen, oven } from "./kitchens";
import { pendant, standingLamp } from "./lamps";
import { parasol } from "./parasol";
import type { Piece } from "./piece";
import { plant, vase } from "./plants";
import { footprintOf, shadow } from "./shadow";
import { pouf, sofa, sofaBed } from "./sofas";
import { desk, table } from "./tables";
import { candles, tableware } from "./tableware";
import { cushion, foldedThrow, rug, tiles, towels } from "./textiles";
import { clock, mirror, print } from "./wallPieces";

// biome-ignore format: one module a line
const drawings: Record<Kind, (piece: Piece) => Solids> = {
  sofa, armchair: sofa, sofaBed, pouf,
  chair, barStool: chair, bench: chair, officeChair,
  table, desk,
  cabinet, wardrobe: cabinet, shelf: cabinet, toyShelf: cabinet, shoeCabinet: cabinet, wallUnit, washstand, coatRack,
  bed, mattress, bedLinen,
  kitchen, fridge, oven, dishwasher,
  pendant, floorLamp: standingLamp, tableLamp: standingLamp,
  rug, tiles, cushion, throw: foldedThrow, towels,
  mirror, clock, print, plant, vase, candles, tableware, parasol,
};

const hangs = ({ kind }: Piece) => ["pendant", "mirror", "clock", "print"].includes(kind);

export const liesFlat = ({ kind }: Piece) => ["rug", "tiles", "bedLinen", "mattress"].includes(kind);

const hasRoundFoot = ({ kind, form }: Piece) =>
  form === "round" ||
  ["floorLamp", "tableLamp", "plant", "vase", "tableware", "parasol", "officeChair"].includes(kind);

/** A piece as a solid, on its shadow. */
export function build(piece: Piece): Solid {
  const solid = group(drawings[piece.kind](piece));
  // Pieces on the wall or ceiling, rugs and tiles go without a shadow; mattresses and bed linen
  // keep theirs.
  if (hangs(piece) || piece.kind === "rug" || piece.kind === "tiles") return solid;
  const [x, z] = footprintOf(solid);
  // The long seats of a corner sofa bring their own.
  const reach = piece.kind === "sofa" ? Math.min(z[1], 96) : z[1];
  // A round washstand has a round bowl on a square cabinet, so its shadow stays square. The shadow
  // goes into the group before the piece.
  return group(shadow(x, [z[0], reach], hasRoundFoot(piece) && piece.kind !== "washstand"), solid);
}
