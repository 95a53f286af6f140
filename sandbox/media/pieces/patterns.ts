/*
 * Turns a pattern's name and a colour into a function that draws the pattern on an area of a given
 * width and height. Motifs on cloth repeat at the requested size, while the pictures are composed
 * for the whole area, mostly in shares of its sides. Later shapes cover earlier ones, so the order
 * within a picture matters.
 */
import type { Look } from "@sandbox/data/range/model";
import {
  type Art,
  bands,
  circle,
  dots,
  lattice,
  layers,
  line,
  rect,
  shape,
  stripes,
  withMargin,
} from "../solids/art";
import { isPale, tone } from "../solids/paint";

const CREAM = "#f7f1e4";

/** A pattern on cloth of a colour, with motifs of about that size. */
export function clothPattern(pattern: Look["pattern"], colour: string, size: number): Art | undefined {
  // Keeps the diamonds visible on pale cloth, where cream would vanish.
  const ink = isPale(colour) ? tone(colour, -0.3) : CREAM;
  switch (pattern) {
    case "stripes":
      // The suffix adds opacity, so the colour has to be a six-digit hex. At size 10 the list
      // reads 0 3 4 3, which adds up to 10.
      return stripes(`${CREAM}b0`, `0 ${size * 0.3} ${size * 0.4} ${size * 0.3}`);
    case "checks": {
      const dashes = `0 ${size * 0.4} ${size * 0.8} ${size * 0.4} ${size * 0.1} 0`;
      return layers(stripes(`${CREAM}55`, dashes), bands(`${CREAM}55`, dashes));
    }
    case "diamonds":
      return lattice(`${ink}b0`, size * 0.1, size * 2.4);
    case "dots":
      return dots(`${CREAM}d0`, size * 0.4, size * 1.3);
    case "border":
      return medallion(colour);
    case "arches":
      return arches(colour);
    // Callers can fall back on the plain texture, as `sofa` does with `??`.
    default:
      return undefined;
  }
}

const medallion =
  (colour: string): Art =>
  (width, height) => {
    // Margins are absolute. The band of 15 around margin 13 runs from 5.5 to 20.5, and the thin
    // lines at 5 and 21 trim its edges.
    const frame = (margin: number) => `M${margin} ${margin}H${width - margin}V${height - margin}H${margin}z`;
    const diamond = (part: number, fill: string) =>
      shape(
        `M${width / 2} ${height * (0.5 - part)}l${width * part} ${height * part} ${-width * part} ${height * part} ${-width * part} ${-height * part}z`,
        fill,
      );
    // The diamonds go from large to small; in another order the big ones would hide the rest.
    return [
      line(frame(13), tone(colour, -0.35), 15),
      line(frame(5) + frame(21), CREAM, 1.6),
      withMargin(26, dots(`${CREAM}90`, 3, 16))(width, height),
      ...[
        diamond(0.3, CREAM),
        diamond(0.27, tone(colour, -0.35)),
        diamond(0.16, "#dfab45"),
        diamond(0.08, colour),
      ],
    ].join("");
  };

export const arches =
  (colour: string): Art =>
  (width, height) => {
    // SVG enlarges an arc radius that is too small, so `a1 1` becomes a half circle over the whole
    // span. At width 100 the outer bow has radius 32 and a stroke of 8, and the next one starts 12
    // further in, which leaves gaps of 4.
    const bow = (part: number, ink: string) => {
      const radius = width * part;
      return line(
        `M${width / 2 - radius} ${height * 0.84}V${height * 0.6}a1 1 0 0 1 ${radius * 2} 0V${height * 0.84}`,
        ink,
        width * 0.08,
      );
    };
    const sun = circle(width * 0.76, height * 0.17, width * 0.08, "#dfab45");
    return (
      rect(0, 0, width, height, CREAM, 1) +
      sun +
      bow(0.32, colour) +
      bow(0.2, "#dba5a0") +
      bow(0.08, "#dfab45")
    );
  };

export const hills =
  (colour: string): Art =>
  (width, height) =>
    rect(0, 0, width, height, CREAM) +
    circle(width * 0.34, height * 0.3, width * 0.14, "#dfab45") +
    shape(
      `M0 ${height * 0.7}Q${width * 0.7} ${height * 0.25} ${width} ${height * 0.52}V${height}H0z`,
      tone(colour, 0.35),
    ) +
    shape(
      `M0 ${height * 0.66}Q${width * 0.4} ${height * 0.58} ${width} ${height * 0.88}V${height}H0z`,
      colour,
    );

/** Woven cane in a frame. */
export const cane: Art = (width, height) =>
  rect(0, 0, width, height, "#e4c995", 2) +
  withMargin(0.6, layers(stripes("#8a602c55", ".8 1.2"), bands("#e4c995", "1 1")))(width, height);
