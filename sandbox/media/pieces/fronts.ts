/*
 * Makes the faces of cupboards: solid panels, stacks of drawers and glass doors, with the flat art
 * drawn on them. `drawers` cuts a span into rows and passes them to `frontPanel`, which shares
 * `handle` with `glassDoor`. Art is measured from the top left corner downwards, whereas solids
 * count upwards.
 */
import { type Art, circle, layers, line, rect, shape, stripes, withMargin } from "../solids/art";
import { box, sheet } from "../solids/blocks";
import { isPale, shaded } from "../solids/paint";
import { inset, type Solids, type Span, split } from "../solids/space";
import { cane } from "./patterns";
import { type Piece, paints } from "./piece";

/** Where the handle sits: a door opens at its left or its right edge. */
export type Grip = "drawer" | "left" | "right";

/**
 * Two slanted bands. After `z` the pen is back at 0.5 of the height, so the relative move starts
 * the second band at 0.71. `mirrorGlass` reads this constant while the module loads, so it must
 * stay above it.
 */
const gleam: Art = (width, height) =>
  shape(
    `M0 ${height * 0.5}L${width} ${height * 0.15}v${height * 0.16}L0 ${height * 0.66}zm0 ${height * 0.21}L${width} ${height * 0.36}v${height * 0.04}L0 ${height * 0.75}z`,
    "#ffffff59",
  );

export const mirrorGlass: Art = layers(
  (width, height) => rect(0, 0, width, height, shaded("wall", paints.glass)),
  gleam,
);

const panelling: Partial<Record<NonNullable<Piece["pattern"]>, Art>> = {
  slats: stripes("#0003", "0 2.2 .7 0"),
  cane: withMargin(5, cane),
  border: withMargin(
    5,
    (width, height) => rect(0, 0, width, height, "#0000000d") + line(`M0 ${height}V0H${width}`, "#0003", 0.7),
  ),
};

/**
 * A given `face` replaces the pattern. The inset of 0.35 on both panels leaves a gap of 0.7
 * between neighbours.
 */
export function frontPanel(piece: Piece, x: Span, y: Span, z: number, grip: Grip, face?: Art): Solids {
  const art = face ?? (piece.pattern && panelling[piece.pattern]);
  return box(inset(x, 0.35), inset(y, 0.35), [z, z + 1.6], piece.main, {
    front: layers(art, handle(piece, grip)),
  });
}

export const drawers = (piece: Piece, x: Span, y: Span, z: number, count: number): Solids =>
  split(y, count).map((row) => frontPanel(piece, x, row, z, "drawer"));

export function glassDoor(piece: Piece, x: Span, y: Span, z: number, grip: Grip): Solids {
  const pane: Art = (width, height) =>
    rect(0, 0, width, height, "#e4f1f440") +
    gleam(width, height) +
    line(`M2 2H${width - 2}V${height - 2}H2z`, piece.main.colour, 3.6);
  return sheet([x[0], y[1], z + 1], x[1] - x[0], y[1] - y[0], layers(pane, handle(piece, grip)));
}

function handle({ handles = "knob", main }: Piece, grip: Grip): Art {
  const colour = isPale(main.colour) || main.texture ? paints.black : "#e0c687";
  return (width, height) => {
    const x = grip === "drawer" ? width / 2 : grip === "left" ? 3.5 : width - 3.5;
    // Measured from the top: a drawer 16 high has its handle at 8, one 25 high at 11. Doors over
    // 100 high carry it halfway.
    const y =
      grip === "drawer" ? Math.min(height / 2, 11) : height > 100 ? height / 2 : Math.min(height / 2, 16);
    if (handles === "knob") return circle(x + 0.3, y + 0.6, 1.5, "#0003") + circle(x, y, 1.4, colour);
    const length = height > 100 ? 30 : 16;
    const path =
      grip === "drawer" ? `M${x - length / 2} ${y}h${length}` : `M${x} ${y - length / 2}v${length}`;
    // Anything but a knob or a bar, such as "none", draws nothing.
    return handles === "bar" ? line(path, colour, 1.2) : "";
  };
}
