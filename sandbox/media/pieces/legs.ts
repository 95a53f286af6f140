/*
 * Turns a named sort of leg into solids that fill the space from the floor to a given height.
 * `legHeight` tells callers how much room to leave, and `legs` then draws at the height they pass.
 * The spans hold the places of the legs, not the outline of the furniture, and callers inset them
 * beforehand.
 */
import type { Look } from "@sandbox/data/range/model";
import { box, colourOf, type Paint } from "../solids/blocks";
import { tone } from "../solids/paint";
import { lathe, rod, taper } from "../solids/rounds";
import { around, middle, type Solids, type Span } from "../solids/space";

/** How high each sort lifts a sofa or a cupboard. */
export function legHeight(sort: Look["legs"] = "none"): number {
  if (sort === "none") return 2;
  return sort === "block" || sort === "bun" ? 7 : 16;
}

/** Legs at the corners of a rectangle. */
export function legs(sort: Look["legs"] = "none", x: Span, z: Span, height: number, paint: Paint): Solids {
  const isLong = height > 25;
  // Moves a foot away from the middle of its span, by 2.56 at a height of 16 and by at most 5. A
  // leg exactly in the middle stays upright, as the sign is 0.
  const splay = (place: number, span: Span) =>
    place + Math.sign(place - middle(span)) * Math.min(height * 0.16, 5);
  // Goes through the rear row before the front one, so that near legs are painted over far ones.
  const atCorners = (leg: (across: number, near: number) => Solids) =>
    z.map((near) => x.map((across) => leg(across, near)));

  // biome-ignore format: one sort a case, one solid a line
  switch (sort) {
    case "none":
      return box(x, [0, height], z, tone(colourOf(paint), -0.5));
    case "block":
      return atCorners((across, near) => box(around(across, 6.5), [0, height], around(near, 6.5), colourOf(paint)));
    case "bun":
      return atCorners((across, near) => lathe([across, 0, near], [[2, 0], [4.4, height * 0.55], [3.4, height]], paint));
    case "thin":
      return atCorners((across, near) => rod([[across, 1, near], [across, height, near]], 2.2, paint));
    case "hairpin":
      return atCorners((across, near) =>
        rod([[across - 4, height, near], [splay(across, x), 0.6, splay(near, z)], [across + 4, height, near]], 1.2, paint));
    case "sled":
      return x.map((across) => rod([[across, height, z[0]], [across, 1, z[0]], [across, 1, z[1]], [across, height, z[1]]], 2.2, paint));
    case "trestle":
      return x.map((across) => [
        rod([[across, 3, z[0]], [across, height - 2, z[1]]], 6, paint),
        rod([[across, height - 2, z[0]], [across, 3, z[1]]], 6, paint),
      ]);
    case "lift":
      return x.map((across) => [
        box(around(across, 7), [0, 3], z, paint, { round: 1 }),
        box(around(across, 7), [3, height * 0.55], around(middle(z), 7), paint),
        box(around(across, 5), [height * 0.55, height], around(middle(z), 5), paint),
      ]);
    // One central column whose disc depends on the width alone: a span of 60 gives a radius of
    // 26.6, whatever the depth.
    case "pedestal": {
      const radius = (x[1] - x[0]) * 0.36 + 5;
      return lathe([middle(x), 0, middle(z)], [[radius, 0], [radius, 1.2], [radius * 0.2, 5], [radius * 0.11, 14], [radius * 0.11, height]], paint);
    }
    // Tapered legs and names without a case end up here. They rise 1 above `height` so that they
    // run into the seat or body on top.
    default:
      return atCorners((across, near) =>
        taper([splay(across, x), 0.5, splay(near, z)], [across, height + 1, near], 2.4, isLong ? 5 : 4.6, paint));
  }
}
