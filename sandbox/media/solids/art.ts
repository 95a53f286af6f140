/*
 * Makes the flat SVG drawings for the faces of solids and places them in space. An Art is a
 * function that gets the size of its face and returns markup, so patterns can be passed on and
 * combined before a size is known. Some functions wrap other arts, and inPlane lays the finished
 * string on a plane as the camera sees it.
 */
import { type Camera, directionIn, type Point } from "./space";

/** A flat drawing that fills a face. It counts centimetres from the face's upper left corner. */
export type Art = (width: number, height: number) => string;

/** Lays a flat drawing into space, with its x along `across` and its y along `down`. */
export function inPlane(camera: Camera, origin: Point, across: Point, down: Point, drawing: string): string {
  if (!drawing) return "";
  // SVG reads the matrix as one step along x, one along y, then the origin, so across must come
  // before down.
  const axes = [across, down].flatMap((axis) => directionIn(camera, axis).slice(0, 2));
  const matrix = [
    ...axes.map((value) => Number(value.toFixed(3))),
    ...camera(origin).slice(0, 2).map(Math.round),
  ];
  // Numbers with three or more decimals are cut to two: 12.3456 becomes 12.35. A minus sign is
  // outside the match and stays.
  const short = drawing.replace(/\d*\.\d{3,}/g, (value) => String(Number(Number(value).toFixed(2))));
  return `<g transform="matrix(${matrix.join(" ")})">${short}</g>`;
}

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${radius ? ` rx="${radius}"` : ""}/>`;

export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** Upright stripes over a whole face, as one dashed line that is as thick as the face is high. */
export const stripes =
  (colour: string, dashes: string): Art =>
  (width, height) =>
    dashed(`M0 ${height / 2}h${width}`, height, colour, dashes);

/** The same, lying. */
export const bands =
  (colour: string, dashes: string): Art =>
  (width, height) =>
    dashed(`M${width / 2} 0v${height}`, width, colour, dashes);

/**
 * The butt cap keeps a round one set on an enclosing element from lengthening the dashes.
 */
const dashed = (path: string, width: number, colour: string, dashes: string) =>
  `<path d="${path}" stroke="${colour}" stroke-width="${width}" stroke-dasharray="${dashes}" stroke-linecap="butt"/>`;

/** Staggered rows of dots. */
export const dots =
  (colour: string, size: number, gap: number): Art =>
  (width, height) => {
    // The minimum of 1 prevents a division by zero on small faces. A face of 30 by 20 with a gap
    // of 10 gets 3 columns and 3 rows.
    const [columns, rows] = [
      Math.max(Math.round(width / gap), 1),
      Math.max(Math.round((height / gap) * 1.5), 1),
    ];
    const step = width / columns;
    const path = Array.from({ length: rows }, (_, row) => {
      // With a step of 10 the dots fall at 5, 15 and 25, and in odd rows at 10 and 20. The early
      // end of the line keeps one off the right edge.
      const start = row % 2 ? step : step / 2;
      return `M${start} ${(height * (row + 0.5)) / rows}H${width - step / 4}`;
    });
    // A dash of length 0 shows only with a round or square cap, which has to come from an
    // enclosing element.
    return `<path d="${path.join("")}" stroke="${colour}" stroke-width="${size}" stroke-dasharray="0 ${step}"/>`;
  };

export const lattice =
  (colour: string, thickness: number, gap: number): Art =>
  (width, height) => {
    const [columns, rows] = [Math.max(Math.round(width / gap), 1), Math.max(Math.round(height / gap), 1)];
    const [right, down] = [width / columns, height / rows];
    const diagonals = Array.from({ length: columns + rows }, (_, index) => {
      // Counted in cells and clipped to the face: with 2 columns and 1 row the middle line runs
      // from column 0.5 to 1.5. Its mirror image gives the other direction.
      const [from, to] = [Math.max(index + 0.5 - rows, 0), Math.min(index + 0.5, columns)];
      const [y, length] = [(index + 0.5 - from) * down, to - from];
      return `M${from * right} ${y}l${length * right} ${-length * down}M${from * right} ${height - y}l${length * right} ${length * down}`;
    });
    return line(diagonals.join(""), colour, thickness);
  };

/**
 * Later arts cover earlier ones, and missing ones are skipped.
 */
export const layers =
  (...arts: (Art | false | undefined)[]): Art =>
  (width, height) =>
    arts.map((art) => (art ? art(width, height) : "")).join("");

/**
 * The art must be given a positive size, so the margin has to stay below half the shorter side.
 */
export const withMargin =
  (margin: number, art: Art): Art =>
  (width, height) =>
    `<g transform="translate(${margin} ${margin})">${art(width - 2 * margin, height - 2 * margin)}</g>`;
