import { rect } from "../solids/art";
import { lying } from "../solids/blocks";
import { boundsOf, type Solid, type Span, spread } from "../solids/space";

/** Soft without a filter: a few faint layers, each larger than the one before. */
export const shadow = (x: Span, z: Span, isRound = false) =>
  lying(x, 0, z, (width, depth) => {
    const blur = Math.min(width, depth, 70) * 0.2;
    return spread([-blur * 0.8, blur * 0.9], 8)
      .map((out) =>
        rect(
          blur * 0.3 - out,
          -out,
          width + out * 2,
          depth + out * 2,
          "#00000006",
          isRound ? width : blur + out,
        ),
      )
      .join("");
  });

/** Where a solid touches the floor. */
export function footprintOf({ corners }: Solid): [x: Span, z: Span] {
  const low = Math.min(boundsOf(corners).to[1] * 0.1, 8);
  const { from, to } = boundsOf(corners.filter(([, y]) => y <= low));
  return [
    [from[0], to[0]],
    [from[2], to[2]],
  ];
}
