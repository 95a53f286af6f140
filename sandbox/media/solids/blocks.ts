import { type Art, inPlane, withMargin } from "./art";
import { lightOn, shaded, tone } from "./paint";
import {
  type Camera,
  centreOf,
  directionIn,
  inset,
  onCircle,
  type Point,
  plus,
  type Solid,
  type Span,
  scaleOf,
} from "./space";

export interface Finish {
  colour: string;
  /** Grain, ribs or weave. */
  texture?: Art;
}

export type Paint = string | Finish;

export const colourOf = (paint: Paint) => (typeof paint === "string" ? paint : paint.colour);

interface BoxOptions {
  /** The radius of its edges; a large one makes a cushion. */
  round?: number;
  front?: Art | false;
  top?: Art | false;
  side?: Art | false;
}

type Outline = [number, number][];

export function box(x: Span, y: Span, z: Span, paint: Paint, options: BoxOptions = {}): Solid {
  const [width, height, depth] = [x[1] - x[0], y[1] - y[0], z[1] - z[0]];
  const round = Math.min(options.round ?? 0.3, Math.min(width, height, depth) / 2 - 0.05);
  const [[left, right], [bottom, top]] = [inset(x, round), inset(y, round)];
  // biome-ignore format: four corners
  const core = slab([[left, bottom], [right, bottom], [right, top], [left, top]], inset(z, round), colourOf(paint), round);
  const texture = typeof paint === "string" ? undefined : paint.texture;
  // What lies on a cushion sinks in as far as its edges fall away.
  const sunk = round * 0.3;
  // biome-ignore format: a table of the faces that a camera can see
  const faces: [art: Art | false | undefined, looks: Point, origin: Point, across: Point, down: Point, number, number][] = [
    [options.side, [1, 0, 0], [x[1] - sunk, y[1], z[1]], [0, 0, -1], [0, -1, 0], depth, height],
    [options.front, [0, 0, 1], [x[0], y[1], z[1] - sunk], [1, 0, 0], [0, -1, 0], width, height],
    [options.top, [0, 1, 0], [x[0], y[1] - sunk, z[0]], [1, 0, 0], [0, 0, 1], width, depth],
  ];
  return {
    corners: x.flatMap((across) => y.flatMap((up) => z.map((near): Point => [across, up, near]))),
    draw(camera) {
      const decorated = faces.map(([art, looks, origin, across, down, ...size]) => {
        if (directionIn(camera, looks)[2] <= 0) return "";
        const grain = texture && Math.min(...size) > 7 ? withMargin(round * 0.45, texture)(...size) : "";
        return inPlane(camera, origin, across, down, grain + (art ? art(...size) : ""));
      });
      return core.draw(camera) + decorated.join("");
    },
  };
}

/** An upright board with a convex outline. Rounding makes it larger by that much. */
export const slab = (outline: Outline, [back, front]: Span, colour: string, round = 0.2) =>
  prism(
    outline.map(([x, y]) => [x, y, back]),
    [0, 0, front - back],
    colour,
    round,
  );

/** The same, seen from the side: its outline counts z and y. */
export const cheek = (outline: Outline, [left, right]: Span, colour: string, round = 0.2) =>
  prism(
    outline.map(([z, y]) => [left, y, z]),
    [right - left, 0, 0],
    colour,
    round,
  );

/** The same, lying: its outline counts x and z. */
export const plate = (outline: Outline, [bottom, top]: Span, colour: string, round = 0.2) =>
  prism(
    outline.map(([x, z]) => [x, bottom, z]),
    [0, top - bottom, 0],
    colour,
    round,
  );

/** Points on an ellipse, counterclockwise from its right end. */
export function arc(
  [x, y]: [number, number],
  width: number,
  height: number,
  degrees = 360,
  steps = 32,
): Outline {
  return Array.from({ length: degrees < 360 ? steps + 1 : steps }, (_, step) => {
    const [cos, sin] = onCircle((degrees * step) / steps);
    return [x + (cos * width) / 2, y + (sin * height) / 2];
  });
}

/** Rounded edges are thick strokes with round joins; light falls on them in a few steps. */
function prism(base: Point[], length: Point, colour: string, round: number): Solid {
  const lid = base.map((point) => plus(point, length));
  const isCurved = base.length > 8;
  const walls = base.map((point, index) => {
    const next = base[(index + 1) % base.length] ?? point;
    return [point, next, plus(next, length), plus(point, length)];
  });
  const corners = [...base, ...lid];
  return {
    corners,
    draw(camera) {
      const radius = round * scaleOf(camera);
      const centre = camera(centreOf(corners));
      const faces = [base, lid, ...(isCurved ? [] : walls)]
        .map((face) => face.map(camera))
        .map((points) => ({ points, looks: outwards(points, centre) }))
        .filter(({ looks }) => looks[2] > 0.03)
        .map((face) => ({ ...face, light: lightOn(face.looks) }))
        .toSorted((one, other) => one.light - other.light);
      const edge = Math.min(faces[0]?.light ?? 0, round > 1.4 ? -0.16 : -0.1);
      const body = isCurved ? shaded(length[1] ? "column" : "roll", colour) : tone(colour, edge);
      const steps = round > 3 ? [0.25, 0.5, 0.75, 1] : round > 1.4 ? [0.5, 1] : [1];
      const lit = faces.flatMap(({ points, looks, light }, index) => {
        const from = faces[index - 1]?.light ?? edge;
        if (light === edge && !isCurved) return [];
        return steps.map((step) => {
          const lifted = round > 1.4 ? radius * step * 0.62 : radius * 0.3;
          const shade = tone(colour, from + (light - from) * step);
          const fill = looks[1] > -0.6 && step === 1 && round > 1.4 ? shaded("wall", shade) : shade;
          return polygon(
            points.map((point) => plus(point, looks, lifted)),
            fill,
            radius - lifted,
          );
        });
      });
      return polygon(hullOf(corners.map(camera)), body, radius) + lit.join("");
    },
  };
}

/** The unit normal of a face that points away from the middle of its solid. */
function outwards(face: Point[], centre: Point): Point {
  const normal = face.reduce<Point>(
    (sum, [x, y, z], index) => {
      const [u, v, w] = face[(index + 1) % face.length] ?? sum;
      return plus(sum, [y * w - z * v, z * u - x * w, x * v - y * u]);
    },
    [0, 0, 0],
  );
  const [x, y, z] = plus(centreOf(face), centre, -1);
  const sign = Math.sign(normal[0] * x + normal[1] * y + normal[2] * z);
  return plus([0, 0, 0], normal, sign / Math.hypot(...normal));
}

/** The convex hull of points of the picture. */
export function hullOf(points: Point[]): Point[] {
  const sorted = points.toSorted((one, other) => one[0] - other[0] || one[1] - other[1]);
  const half = (ordered: Point[]) => {
    const kept: Point[] = [];
    for (const point of ordered) {
      while (turnsBack(kept.at(-2), kept.at(-1), point)) kept.pop();
      kept.push(point);
    }
    return kept.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.toReversed())];
}

const turnsBack = (first: Point | undefined, second: Point | undefined, [x, y]: Point) =>
  first && second && (second[0] - first[0]) * (y - first[1]) <= (second[1] - first[1]) * (x - first[0]);

export const written = (points: Point[]) =>
  points.map(([x, y]) => `${Math.round(x)} ${Math.round(y)}`).join(" ");

export function polygon(points: Point[], fill: string, radius: number): string {
  const stroke = radius >= 0.5 ? ` stroke="${fill}" stroke-width="${Math.round(radius * 2)}"` : "";
  return `<path d="M${written(points)}z" fill="${fill}"${stroke}/>`;
}

/** A flat drawing that stands upright, with its upper left corner at the origin. */
export function sheet(origin: Point, width: number, height: number, art: Art): Solid {
  return {
    corners: [
      origin,
      plus(origin, [width, 0, 0]),
      plus(origin, [0, -height, 0]),
      plus(origin, [width, -height, 0]),
    ],
    draw: (camera: Camera) => inPlane(camera, origin, [1, 0, 0], [0, -1, 0], art(width, height)),
  };
}

/** A flat drawing that lies, and takes no room: a shadow, a pattern. */
export const lying = (x: Span, y: number, z: Span, art: Art): Solid => ({
  corners: [],
  draw: (camera) => inPlane(camera, [x[0], y, z[0]], [1, 0, 0], [0, 0, 1], art(x[1] - x[0], z[1] - z[0])),
});
