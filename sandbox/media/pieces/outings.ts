/*
 * Draws a toy-sized furniture store and a plate of food as groups of simple solids. Parts are
 * listed roughly from back to front, so that nearer ones can cover those behind. The food varies
 * only through picks keyed on the meal's name.
 */
import { pick } from "@sandbox/data/range/chance";
import { type Art, line, rect, shape, stripes } from "../solids/art";
import { box, lying } from "../solids/blocks";
import { ball, cylinder, lathe, rod } from "../solids/rounds";
import { group, moved, onCircle, type Solid, spread } from "../solids/space";
import { paints } from "./piece";
import { footprintOf, shadow } from "./shadow";
import { dinnerPlate } from "./tableware";

/** A furniture store, as small as a toy. */
export function store(): Solid {
  // Serves the front and the side, as only the width differs: 120 leaves 112 of glass, 56 leaves
  // 48.
  const windows: Art = (width) =>
    rect(4, 20, width - 8, 17, paints.glass) +
    `<g transform="translate(4 20)">${stripes("#fff", "0 9 .8 0")(width - 8, 17)}</g>`;
  const tree = (x: number) => [
    rod(
      [
        [x, 0, 72],
        [x, 12, 72],
      ],
      1.4,
      paints.walnut,
    ),
    ball([x, 16, 72], 8, paints.leaf),
  ];
  const building = group(
    box([0, 120], [0, 38], [0, 56], paints.white, { front: windows, side: windows }),
    box([-1, 121], [38, 41], [-1, 57], "#92979c"),
    box([42, 78], [0, 50], [50, 62], "#3d7f83", {
      front: () => rect(8, 30, 20, 20, paints.glass) + line("M18 30v20M9 16l9-8 9 8v7H9z", "#fff", 1.4),
    }),
  );
  // The footprint is taken before the trees are added, so they don't widen the shadow.
  return group(shadow(...footprintOf(building)), building, tree(8), tree(112));
}

/**
 * Fixed coordinates for the patch of 40 by 20 that `meal` lays it on; they don't scale.
 */
const cutlery: Art = () =>
  line("M2 6v14M.8 0v4q0 2 1.2 2t1.2-2V0M2 0v6M38 9v11", "#9aa0a6", 0.7) +
  shape("M37.6 0q2.6 3 1.8 10h-1.8z", "#9aa0a6");

/** A plate of the restaurant; the name decides what is on it. */
export function meal(name: string): Solid {
  const main = pick(["#c98a3f", "#9a5a35", "#d9795a"], name);
  // The ring grows with the count, which keeps the balls equally close: 4 of radius 2.1 sit 2.52
  // from the middle, 8 of radius 1.1 sit 2.64. Sorting by `near` puts the front ones last.
  const heap = (x: number, z: number, count: number, radius: number, colour: string) =>
    spread([180, 540], count)
      .map((degrees) => onCircle(degrees, radius * count * 0.3))
      .toSorted((one, other) => one[1] - other[1])
      .map(([across, near]) => ball([x + across, 1.7 + radius * 0.7, z + near], radius, colour));
  const plate = dinnerPlate([0, 0, 0], 14, "#7d9fc0", "#ffffff");
  return group(
    moved([15, 0, -17], cylinder([0, 0, 0], 3.4, 10, paints.glass, { inside: "#e9b04f" })),
    [lying([-20, 20], 0, [-10, 10], cutlery), shadow([-12, 12], [-11, 13], true), plate],
    heap(-3, -6, 4, 2.1, "#ecc96a"),
    [8, 4].map((count) => heap(6.5, -1, count, 1.1, pick([paints.leaf, "#e08a3c"], name, "side"))),
    lathe(
      [-2, 1.7, 4],
      [
        [6, 0],
        [6.6, 1],
        [5, 2.2],
      ],
      main,
      { smooth: true },
    ),
  );
}
