/*
 * Builds soft goods and tiles from boxes, most of them rounded, with flat patterns on their faces
 * or on thin sheets. Throws and towels have fixed sizes and take only their looks from the piece,
 * while the others follow its measures. A cushion is a pillow that is leaned and then moved by its
 * depth.
 */
import { type Art, bands, circle, layers, rect, stripes, withMargin } from "../solids/art";
import { box, lying, sheet } from "../solids/blocks";
import { shaded, tone } from "../solids/paint";
import { cylinder } from "../solids/rounds";
import { leaned, moved, type Solids, split, spread, turned } from "../solids/space";
import { clothPattern } from "./patterns";
import type { Piece } from "./piece";

export function rug({ width, depth, height, form, main, pattern }: Piece): Solids {
  if (form === "round") {
    // The parts fall from 1 towards 0, so the widest disc is drawn first and later ones cover its
    // middle.
    const rings: Art = (size) =>
      spread([1, 0], 9)
        .map((part, index) =>
          circle(size / 2, size / 2, (size / 2) * part, tone(main.colour, index % 2 ? 0.1 : -0.08)),
        )
        .join("");
    return [
      cylinder([width / 2, 0, depth / 2], width / 2, height + 1, main),
      lying([0, width], height + 1, [0, depth], rings),
    ];
  }
  // Only rugs thinner than 2 get a fringe, which lies on the ground and reaches 7 beyond the box.
  const fringe = (z: number) =>
    height < 2 && lying([1, width - 1], 0, [z, z + 7], stripes("#d9ccb0", "1.2 1.4"));
  return [
    [fringe(-7), fringe(depth)],
    box([0, width], [0, height + 0.6], [0, depth], tone(main.colour, -0.08), {
      round: 1.2,
      top: clothPattern(pattern, main.colour, width / 11),
    }),
  ];
}

/** Some laid, and a stack that waits. */
export function tiles({ width, main }: Piece): Solids {
  // The 0.4 taken off leaves a joint between tiles set a full width apart.
  const tile = (x: number, y: number, z: number, isTurned: boolean) =>
    box(
      [x, x + width - 0.4],
      [y, y + 1.4],
      [z, z + width - 0.4],
      tone(main.colour, isTurned ? -0.16 : -0.04),
      { top: (isTurned ? bands : stripes)("#ffffff26", "1 2.5") },
    );
  // The stack turns 7 degrees more per level around nearly the middle of its tiles, so it twists
  // on the spot. It starts at 1.8, clear of the laid tiles that end at 1.4.
  return [
    [0, 1].map((row) =>
      [0, 1].map((column) => tile(column * width, 0, row * width, (row + column) % 2 === 1)),
    ),
    [1, 2, 3, 4].map((level) =>
      turned(
        level * 7,
        [width * 1.3, 0, width * 0.7],
        tile(width * 0.8, level * 1.8, width * 0.2, level % 2 === 1),
      ),
    ),
  ];
}

/** A stuffed square with pointed corners. It stands upright, with its face at the origin. */
export function pillow(width: number, height: number, colour: string, art?: Art): Solids {
  // A control point 4 inside an edge bends the curve in by 2 at its middle. The box is inset to
  // match, by 2 or by 1.5 at the bottom, so that it doesn't stick out beyond the outline; change
  // both together.
  const outline = `M0 0Q${width / 2} 4 ${width} 0Q${width - 4} ${height / 2} ${width} ${height}Q${width / 2} ${height - 3} 0 ${height}Q4 ${height / 2} 0 0`;
  const cloth = shaded("ball", colour);
  return [
    box([2, width - 2], [1.5, height - 2], [-8, 2], tone(colour, -0.06), { round: 4.9 }),
    sheet(
      [0, height, 0],
      width,
      height,
      layers(() => `<path d="${outline}" fill="${cloth}" stroke="${cloth}" stroke-width="2"/>`, art),
    ),
  ];
}

export function cushion({ width, height, depth, main, pattern }: Piece): Solids {
  const art = clothPattern(pattern, main.colour, 6);
  const margin = pattern === "arches" ? 6 : 2;
  return moved(
    [0, 0, depth],
    leaned(10, [0, 0, 0], pillow(width, height, main.colour, art && withMargin(margin, art))),
  );
}

export function foldedThrow({ main, pattern }: Piece): Solids {
  const cloth = { ...main, texture: clothPattern(pattern, main.colour, 6) };
  return [
    split([0, 15], 3).map((y) => box([0, 52], [y[0], y[1] + 0.5], [0, 40], cloth, { round: 2.7 })),
    sheet([2, 12, 40.4], 48, 9, stripes(tone(main.colour, 0.3), ".7 1.1")),
  ];
}

export function towels({ main }: Piece): Solids {
  const border: Art = (width, height) =>
    rect(width * 0.72, 0.8, 3, height - 1.6, "#0000001f") +
    rect(width * 0.72 + 4, 0.8, 0.8, height - 1.6, "#0000001f");
  // Each level is 5 narrower and shifted by half of that, so it lies centred: 42 wide at 0, then
  // 37 at 2.5. The lower fold has no border on top because the upper one covers it.
  return [0, 1, 2].map((level) =>
    moved(
      [level * 2.5, level * 8.4, level * 1.5],
      [0, 4].map((y) =>
        box([0, 42 - level * 5], [y, y + 4.8], [0, 30 - level * 3], tone(main.colour, level * 0.06), {
          round: 2.3,
          front: border,
          top: y > 0 && border,
        }),
      ),
    ),
  );
}
