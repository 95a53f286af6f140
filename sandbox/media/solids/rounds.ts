/*
 * Draws round things as SVG markup from points and sizes in centimetres. Each solid keeps its
 * corners for framing and sorting, and turns its measures into picture units only when draw
 * receives a camera. A lathe merges ellipses and the areas between them into one silhouette; the
 * rest are strokes, polygons or circles. Gradients are merely referred to by id, so the finished
 * drawing also needs what gradientsOf returns for it.
 */
import { colourOf, type Paint, polygon, written } from "./blocks";
import { fading, isPale, shaded, tone } from "./paint";
import { directionIn, onCircle, type Point, plus, type Solid, scaleOf } from "./space";

/** From the bottom to the top. */
export type Profile = [radius: number, height: number][];

interface LatheOptions {
  /** It is open at the top, and this colour inside. */
  inside?: string;
  /** Its profile's corners are cut. */
  smooth?: boolean;
}

/** What a potter could turn: upright, and round when seen from above. */
export function lathe(
  foot: Point,
  corners: Profile,
  paint: Paint,
  { inside, smooth }: LatheOptions = {},
): Solid {
  const colour = colourOf(paint);
  // Only the drawing uses the cut profile. Cutting never leaves the lines between the given
  // corners, so those still bound the shape.
  const profile = smooth ? smoothed(smoothed(corners)) : corners;
  return {
    corners: corners.flatMap(([radius, height]) =>
      [0, 45, 90, 135, 180, 225, 270, 315].map((degrees) => {
        const [x, z] = onCircle(degrees, radius);
        return plus(foot, [x, height, z]);
      }),
    ),
    draw(camera) {
      const scale = scaleOf(camera);
      // Zero at eye level, one from straight above. Looking down by 30 degrees gives 0.5, so a
      // ring of radius 40 reaches 20 above and below its middle.
      const flatness = Math.abs(directionIn(camera, [0, 1, 0])[2]) / scale;
      const rings = profile.map(([radius, height]) => ({
        at: camera(plus(foot, [0, height, 0])),
        radius: radius * scale,
      }));
      // Runs clockwise from the left end, as a mantle does below a higher ring. Overlaps then add
      // up under SVG's default fill rule, where opposite directions could leave holes.
      const ellipse = ({ at, radius }: Ring) => {
        const [width, bow] = [
          Math.round(radius) * 2,
          `a${Math.round(radius)} ${Math.round(radius * flatness)} 0 0 1`,
        ];
        return `M${written([[at[0] - width / 2, at[1], 0]])}${bow} ${width} 0${bow} ${-width} 0`;
      };
      const outline = rings
        .slice(1)
        .map((upper, index) => mantle(rings[index] ?? upper, upper, flatness))
        .join("");
      const top = rings.slice(-1);
      const lid = (shrink: number, fill: string) =>
        `<path d="${top.map(({ at, radius }) => ellipse({ at, radius: radius * shrink }))}" fill="${fill}"/>`;
      const body = `<path d="${outline}${rings.map(ellipse).join("")}" fill="${shaded("column", colour)}"/>`;
      return body + lid(1, tone(colour, 0.14)) + (inside ? lid(0.92, shaded("hollow", inside)) : "");
    },
  };
}

interface Ring {
  at: Point;
  radius: number;
}

/** What lies between two rings, bounded by the lines that touch both. */
function mantle(lower: Ring, upper: Ring, flatness: number): string {
  // Stretched by 1 / flatness, both ellipses become circles, and this is the sine of their
  // tangent's slant. Radii 50 and 30, 40 apart at flatness 0.5, give 20 * 0.5 / 40 = 0.25; the
  // line touches the lower ring 6.25 above its middle.
  const sin = ((lower.radius - upper.radius) * flatness) / (lower.at[1] - upper.at[1]);
  // From 1 on, one ellipse holds the other and needs no mantle. The negation also catches NaN,
  // which two equal rings at one height give.
  if (!(Math.abs(sin) < 1)) return "";
  const touch = ({ at, radius }: Ring, side: number) =>
    plus(at, [side * Math.sqrt(1 - sin ** 2), -sin * flatness, 0], Math.round(radius));
  return `M${written([touch(lower, -1), touch(upper, -1), touch(upper, 1), touch(lower, 1)])}z`;
}

/**
 * Swaps each inner corner for a point on either side of it and keeps both ends: (0, 0), (8, 0),
 * (8, 8) becomes (0, 0), (6, 0), (8, 2), (8, 8). Two points stay as they are.
 */
function smoothed(profile: Profile): Profile {
  const cut = profile.slice(1).flatMap(([radius, height], index): Profile => {
    const [lastRadius = 0, lastHeight = 0] = profile[index] ?? [];
    return [0.25, 0.75].map((part) => [
      lastRadius + (radius - lastRadius) * part,
      lastHeight + (height - lastHeight) * part,
    ]);
  });
  return [...profile.slice(0, 1), ...cut.slice(1, -1), ...profile.slice(-1)];
}

// biome-ignore format: a profile
export const cylinder = (foot: Point, radius: number, height: number, paint: Paint, options?: LatheOptions) =>
  lathe(foot, [[radius, 0], [radius, height]], paint, options);

/** A tube through some points. */
export const rod = (points: Point[], thickness: number, paint: Paint) => tube("L", points, thickness, paint);

/** A tube that leaves the first point towards the second and ends in the third; and so on, two points a bend. */
export const bow = (points: Point[], thickness: number, paint: Paint) => tube("Q", points, thickness, paint);

/**
 * Q reads the points after the first in pairs, a control point and an end, so it needs an odd
 * total.
 */
function tube(command: "L" | "Q", points: Point[], thickness: number, paint: Paint): Solid {
  return {
    corners: points,
    draw(camera) {
      const width = thickness * scaleOf(camera);
      const stroke = (shift: number, part: number, light: number) => {
        const shifted = points.map((point) => plus(camera(point), [-shift, -shift, 0]));
        return `<path d="M${written(shifted.slice(0, 1))}${command}${written(shifted.slice(1))}" fill="none" stroke="${tone(colourOf(paint), light)}" stroke-width="${Math.ceil(width * part)}"/>`;
      };
      if (width < 9 && !isPale(colourOf(paint))) return stroke(0, 1, -0.08);
      return stroke(0, 1, -0.18) + stroke(width * 0.13, 0.55, 0.02);
    },
  };
}

/** A leg that is thicker at its top than at its foot. */
export function taper(foot: Point, top: Point, thin: number, thick: number, paint: Paint): Solid {
  return {
    corners: [foot, top],
    draw(camera) {
      // Halved because thin and thick are full widths. At the foot, 0.7 of the half width plus an
      // outline of 0.3 fills it: 3 cm at 4 units each gives 4.2 + 1.8 = 6.
      const scale = scaleOf(camera) / 2;
      const strip = (from: number, to: number, light: number) => {
        const edge = (point: Point, part: number, width: number) =>
          plus(camera(point), [part * width * 0.7 * scale, 0, 0]);
        const points = [
          edge(foot, from, thin),
          edge(foot, to, thin),
          edge(top, to, thick),
          edge(top, from, thick),
        ];
        return polygon(points, tone(colourOf(paint), light), thin * 0.3 * scale);
      };
      return strip(-1, 1, -0.18) + strip(-1, 0, -0.02);
    },
  };
}

/**
 * Both corners lie at the centre's depth and average to the centre, the point by which nearestLast
 * sorts.
 */
export const ball = (centre: Point, radius: number, paint: Paint): Solid => ({
  corners: [plus(centre, [-radius, -radius, 0]), plus(centre, [radius, radius, 0])],
  draw: (camera) => disc(camera(centre), radius * scaleOf(camera), shaded("ball", colourOf(paint))),
});

/** The light around a lamp. */
export const glow = (centre: Point, radius: number): Solid => ({
  corners: [],
  draw: (camera) => disc(camera(centre), radius * scaleOf(camera), fading("#fff3cf")),
});

const disc = ([x, y]: Point, radius: number, fill: string) =>
  `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${Math.round(radius)}" fill="${fill}"/>`;
