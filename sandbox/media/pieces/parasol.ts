/*
 * Draws a parasol as a base, a pole and eight sloping triangles that meet at the top of the pole.
 * It is built around the pole and then moved by the radius, which puts its left back corner at the
 * origin.
 */
import { polygon } from "../solids/blocks";
import { shaded, tone } from "../solids/paint";
import { cylinder, rod } from "../solids/rounds";
import { moved, nearestLast, onCircle, type Point, type Solid, type Solids, spread } from "../solids/space";
import { type Piece, paints } from "./piece";

export function parasol({ width, height, main }: Piece): Solids {
  const radius = width / 2;
  const rim = (degrees: number): Point => {
    const [x, z] = onCircle(degrees, radius);
    return [x, height - 50, z];
  };
  // The count is even, so light and dark still alternate where the last panel meets the first.
  const panels = spread([0, 360], 8).map((degrees, index) =>
    panel(
      [rim(degrees - 22.5), [0, height, 0], rim(degrees + 22.5)],
      tone(main.colour, index % 2 ? -0.06 : 0.16),
    ),
  );
  return moved(
    [radius, 0, radius],
    cylinder([0, 0, 0], 26, 7, paints.black),
    rod(
      [
        [0, 7, 0],
        [0, height, 0],
      ],
      4,
      paints.oak,
    ),
    nearestLast(panels),
  );
}

const panel = (corners: Point[], colour: string): Solid => ({
  corners,
  draw: (camera) => polygon(corners.map(camera), shaded("wall", colour), 1),
});
