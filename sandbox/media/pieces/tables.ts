/*
 * Builds tables and desks in centimetres, with y pointing up. The underside of the top is worked
 * out first, and legs, apron and drawers all hang from that height. A desk takes the same path as
 * a table, which adds its drawer block by kind, and then gets props set on top. Parts that don't
 * apply stay in the lists as false or undefined.
 */
import { bands } from "../solids/art";
import { arc, box, plate } from "../solids/blocks";
import { cylinder } from "../solids/rounds";
import { inset, type Solids, type Span, split } from "../solids/space";
import { drawers, frontPanel } from "./fronts";
import { legs } from "./legs";
import type { Piece } from "./piece";
import { bricks, jug, laptop } from "./props";

export function table(piece: Piece): Solids {
  const { width, depth, height, form, main, frame, pattern, fronts, legs: sort } = piece;
  // A height of 75 puts the underside at 70.5 on block or trestle legs and at 72.2 on others.
  const under = height - (sort === "block" || sort === "trestle" ? 4.5 : 2.8);
  const margin = (length: number) =>
    form ? length * 0.22 : sort === "block" ? 4 : sort === "tapered" ? 10 : 6;
  const x = inset([0, width], sort === "trestle" || sort === "lift" ? 20 : margin(width));
  const z = inset([0, depth], margin(depth));
  const y: Span = [under, height];
  // Desks are left out here because deskDrawers reads the same value as a number of drawers.
  const hasDrawers = fronts !== undefined && piece.kind === "table";
  return [
    legs(sort, x, z, under, frame),
    !form &&
      (sort === "block" || sort === "tapered") &&
      !hasDrawers &&
      box(inset(x, 3), [under - 6, under], inset(z, -1), frame.colour),
    hasDrawers && box([2, width - 2], [under - 12, under], [2, depth - 2], main),
    hasDrawers &&
      split([3, width - 3], 2).map((half) =>
        frontPanel(piece, half, [under - 11, under], depth - 2, "drawer"),
      ),
    piece.kind === "desk" && deskDrawers(piece, under),
    form === "round" && cylinder([width / 2, under, depth / 2], width / 2, height - under, main),
    form === "oval" && plate(arc([width / 2, depth / 2], width, depth, 360, 48), y, main.colour),
    !form &&
      box([0, width], y, [0, depth], main, {
        round: 0.6,
        top: pattern === "slats" && bands("#0004", "0 9 1 0"),
      }),
  ];
}

function deskDrawers(piece: Piece, under: number): Solids {
  const { width, depth, fronts, main } = piece;
  if (!fronts) return undefined;
  const x: Span = [width - 48, width - 3];
  // Three drawers take 19 each, so 57 below the top; two take 11 each, so 22.
  const y: Span = [under - Number(fronts) * (fronts === "3" ? 19 : 11), under];
  return [box(x, y, [4, depth - 3], main), drawers(piece, x, y, depth - 3, Number(fronts))];
}

export const desk = (piece: Piece): Solids => [
  table(piece),
  (piece.height < 70 ? bricks : laptop)([piece.width * 0.28, piece.height, piece.depth * 0.35]),
  jug([piece.width * 0.84, piece.height, piece.depth * 0.35], 15, "#c9785c"),
];
