/** In centimetres: to the right, upwards, and towards the viewer. */
export type Point = [x: number, y: number, z: number];

/** Where a point lands in the picture: to the right, downwards, and nearer. Parallel lines stay parallel. */
export type Camera = (point: Point) => Point;

export interface Solid {
  /** They enclose it. */
  corners: Point[];
  draw(camera: Camera): string;
}

/**
 * Solids are painted in the order in which they are listed. Cameras stand in front, to the right and above, so
 * that order is left before right, back before front, and bottom before top.
 */
export type Solids = Solid | false | undefined | Solids[];

export function group(...solids: Solids[]): Solid {
  const all = solids.flatMap((solid) => (Array.isArray(solid) ? group(...solid) : solid || []));
  return {
    corners: all.flatMap(({ corners }) => corners),
    draw: (camera) => all.map((solid) => solid.draw(camera)).join(""),
  };
}

/** For solids that stand in a circle, whose order depends on the camera. */
export function nearestLast(solids: Solid[]): Solid {
  const nearness = (camera: Camera, { corners }: Solid) => camera(centreOf(corners))[2];
  return {
    corners: group(solids).corners,
    draw: (camera) =>
      group(solids.toSorted((one, other) => nearness(camera, one) - nearness(camera, other))).draw(camera),
  };
}

export function transformed(change: (point: Point) => Point, ...solids: Solids[]): Solid {
  const { corners, draw } = group(solids);
  return { corners: corners.map(change), draw: (camera) => draw((point) => camera(change(point))) };
}

export const moved = (by: Point, ...solids: Solids[]) => transformed((point) => plus(point, by), solids);

/** Its top goes backwards. */
export const leaned = (degrees: number, pivot: Point, ...solids: Solids[]) =>
  transformed(rotation(2, 1, degrees, pivot), solids);

/** Its top goes to the left. */
export const tilted = (degrees: number, pivot: Point, ...solids: Solids[]) =>
  transformed(rotation(0, 1, degrees, pivot), solids);

/** Its front goes to the left. */
export const turned = (degrees: number, pivot: Point, ...solids: Solids[]) =>
  transformed(rotation(0, 2, degrees, pivot), solids);

function rotation(from: 0 | 1 | 2, to: 0 | 1 | 2, degrees: number, pivot: Point) {
  const [cos, sin] = onCircle(degrees);
  return (point: Point): Point => {
    const [one, other] = [point[from] - pivot[from], point[to] - pivot[to]];
    const result: Point = [...point];
    result[from] = pivot[from] + one * cos - other * sin;
    result[to] = pivot[to] + one * sin + other * cos;
    return result;
  };
}

/** Has walked some degrees to the right and looks down by some. */
export function cameraAt(right: number, down: number, scale = 1, [left, top] = [0, 0]): Camera {
  const walk = rotation(0, 2, right, [0, 0, 0]);
  const look = rotation(1, 2, down, [0, 0, 0]);
  return (point) => {
    const [x, y, z] = look(walk(point));
    return [left + x * scale, top - y * scale, z * scale];
  };
}

export function boundsOf(points: Point[]): { from: Point; to: Point } {
  const extreme = (choose: (...values: number[]) => number): Point => [
    choose(...points.map(([x]) => x)),
    choose(...points.map(([, y]) => y)),
    choose(...points.map(([, , z]) => z)),
  ];
  return { from: extreme(Math.min), to: extreme(Math.max) };
}

export const plus = (one: Point, other: Point, times = 1): Point => [
  one[0] + other[0] * times,
  one[1] + other[1] * times,
  one[2] + other[2] * times,
];

export const centreOf = (points: Point[]) =>
  points.reduce<Point>((sum, point) => plus(sum, point, 1 / points.length), [0, 0, 0]);

/** What the camera makes of a direction. */
export const directionIn = (camera: Camera, direction: Point) =>
  plus(camera(direction), camera([0, 0, 0]), -1);

/** Units of the picture for one centimetre. */
export const scaleOf = (camera: Camera) => Math.hypot(...directionIn(camera, [1, 0, 0]));

export function onCircle(degrees: number, radius = 1): [number, number] {
  const angle = (degrees * Math.PI) / 180;
  return [Math.cos(angle) * radius, Math.sin(angle) * radius];
}

export type Span = [from: number, to: number];

/** Cuts a span into equal parts. */
export const split = ([from, to]: Span, count: number): Span[] =>
  Array.from({ length: count }, (_, index) => [
    from + ((to - from) * index) / count,
    from + ((to - from) * (index + 1)) / count,
  ]);

export const middle = ([from, to]: Span) => (from + to) / 2;

/** Places that are evenly spread over a span and keep away from its ends. */
export const spread = (span: Span, count: number) => split(span, count).map(middle);

export const inset = ([from, to]: Span, by: number): Span => [from + by, to - by];

export const around = (centre: number, length: number): Span => [centre - length / 2, centre + length / 2];
