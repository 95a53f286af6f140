/*
 * Draws the small things that furnish a scene: the contents of a shelf, a laptop, a television, a
 * coat. The shelf filler derives its choices from the compartment's corner instead of from a
 * random source, so drawing again gives the same picture. Most of the helpers take a foot, hook or
 * corner and build around it in fixed sizes.
 */
import { chance, pick } from "@sandbox/data/range/chance";
import { circle, rect, shape } from "../solids/art";
import { box, cheek, lying, sheet } from "../solids/blocks";
import { ball, lathe } from "../solids/rounds";
import { inset, leaned, middle, moved, type Point, type Solids, type Span } from "../solids/space";
import { paints } from "./piece";

// Things that are not for sale, and show what a piece is for and how large it is.

const muted = ["#c9785c", "#7d9a8c", "#e3d5b8", "#5f7890", "#d9b36a", "#efeae0"] as const;

/** What stands in a compartment; the same place always holds the same. */
export function belongings(
  x: Span,
  y: Span,
  depth: number,
  sort: "books" | "toys" | "shoes" | "dishes",
): Solids {
  // Leaves at least 4 free above the contents and caps them at 26: a compartment 40 high still
  // gets things of 26 at most, one 20 high gets 16.
  const [room, height] = [x[1] - x[0], Math.min(y[1] - y[0] - 4, 26)];
  const colour = (index: number) => pick(muted, x[0], y[0], index);
  const foot: Point = [middle(x) - 2, y[0], depth * 0.68];
  const luck = chance(x[0], y[0], sort);
  // Each shoe is 9 wide and the pair starts 11 apart, so it takes up 20 whatever the room.
  if (sort === "shoes") return [-11, 0].map((offset) => shoe([middle(x) + offset, y[0], 3], colour(0)));
  if (sort === "dishes") return luck < 0.5 ? bowl(foot, 9, colour(0)) : jug(foot, height * 0.8, colour(0));
  // Only toys and books get this far. Compartments lower than 18 leave less than 14 and get a
  // storage box, as do about a quarter of the others.
  if (luck < 0.25 || height < 14) {
    return box(inset(x, room * 0.12), [y[0], y[0] + height * 0.7], [4, depth - 3], colour(0), {
      round: 1,
      front: (width) => rect(width / 2 - 4, 3, 8, 2, "#0004", 1),
    });
  }
  if (sort === "toys") {
    const toys = [teddy(foot), ball([foot[0], y[0] + 9, foot[2]], 9, colour(0)), bricks(foot)];
    // The position picks the toy, so compartments about 33 apart differ: a sum of 0 gives the
    // teddy, 33 the ball, 66 the bricks, 99 the teddy again.
    return toys[Math.round((x[0] + y[0]) / 33) % toys.length];
  }
  // Luck below 0.25 has already returned a box, so a jug takes the place of books between 0.25 and
  // 0.45.
  if (luck < 0.45) return jug(foot, height * 0.85, colour(0));
  // Books fill up to 70% of the room, six at most: a room of 33 gets 5. Each is 4.2 thick in a
  // step of 4.5, which leaves a narrow gap.
  return Array.from({ length: Math.min(Math.floor((room * 0.7) / 4.5), 6) }, (_, index) => {
    const left = x[0] + 1 + index * 4.5;
    const top = y[0] + height * (0.72 + chance(left, y[0]) * 0.28);
    return box([left, left + 4.2], [y[0], top], [depth - 21, depth - 3], colour(index), { round: 0 });
  });
}

/**
 * The profile lists pairs of radius and height from the foot up, in shares of the jug's height.
 */
export const jug = (foot: Point, height: number, colour: string) =>
  lathe(
    foot,
    [
      [height * 0.16, 0],
      [height * 0.3, height * 0.3],
      [height * 0.26, height * 0.55],
      [height * 0.1, height * 0.78],
      [height * 0.12, height],
    ],
    colour,
  );

/**
 * Its height follows from the radius: a radius of 9 makes a bowl 6.75 high.
 */
export const bowl = (foot: Point, radius: number, colour: string, inside = paints.white) =>
  lathe(
    foot,
    [
      [radius * 0.45, 0],
      [radius * 0.72, radius * 0.16],
      [radius * 0.92, radius * 0.42],
      [radius, radius * 0.75],
    ],
    colour,
    { inside },
  );

const shoe = (heel: Point, colour: string) =>
  moved(
    heel,
    box([0, 9], [0, 1.8], [0, 27], paints.white, { round: 0.8 }),
    cheek(
      [
        [2, 3.5],
        [24, 3.5],
        [24, 5],
        [10, 10],
        [2, 10],
      ],
      [2, 7],
      colour,
      2,
    ),
    lying([2, 7], 12, [2, 10], (width, length) => rect(0, 0, width, length, "#0007", 2.5)),
  );

export const bricks = (foot: Point) =>
  moved(
    foot,
    box([-9, -1], [0, 8], [-4, 4], "#c9785c"),
    box([0, 8], [0, 8], [-4, 4], "#5f7890"),
    box([-4, 4], [8, 16], [-4, 4], "#d9b36a"),
  );

/**
 * A flat picture that stands upright, with `y` at its lower edge. Snout and eyes are joined on
 * last so that they lie over the head.
 */
const teddy = ([x, y, z]: Point) =>
  sheet(
    [x - 9, y + 22, z],
    18,
    22,
    () =>
      [
        [9, 15.5, 6.5],
        [3, 19.5, 2.6],
        [15, 19.5, 2.6],
        [9, 6.5, 5],
        [4.6, 2.4, 2],
        [13.4, 2.4, 2],
      ]
        .map(([left = 0, top = 0, radius = 0]) => circle(left, top, radius, "#b98552"))
        .join("") +
      circle(9, 8, 2, "#ecd6b4") +
      circle(7, 5.4, 0.6, "#333") +
      circle(11, 5.4, 0.6, "#333"),
  );

/**
 * `corner` is the hinge end of the keyboard: the screen leans back from there and the base extends
 * forwards.
 */
export const laptop = (corner: Point) =>
  moved(
    corner,
    leaned(
      14,
      [0, 0, 0],
      box([0, 32], [0, 22], [-1, 0], paints.steel, { front: () => rect(1, 1, 30, 19, "#3f4c58", 0.6) }),
    ),
    box([0, 32], [0, 1.2], [0, 22], paints.steel, { top: () => rect(2, 2, 28, 10, "#0003", 0.6) }),
  );

/**
 * `foot` is the middle of the stand. The screen is close to 16:9, so a width of 100 gives a height
 * of 57, starting 6 above the foot.
 */
export const television = (foot: Point, width: number) =>
  moved(
    foot,
    box([-16, 16], [0, 1.5], [-8, 8], paints.black),
    box([-3, 3], [1.5, 8], [-2, 0], paints.black),
    box([-width / 2, width / 2], [6, 6 + width * 0.57], [0, 2.5], paints.black, {
      front: (across, down) => shape(`M1 1H${across * 0.62}L${across * 0.3} ${down - 1}H1z`, "#ffffff12"),
    }),
  );

/**
 * The hook holds the middle of the collar, so the sheet of 38 starts 19 to its left.
 */
export const coat = (hook: Point, colour: string) =>
  sheet(
    [hook[0] - 19, hook[1], hook[2]],
    38,
    88,
    () =>
      shape("M19 0C12 4 6 8 4 16L0 62l6 1 1 23q12 4 24 0l1-23 6-1-4-46C32 8 26 4 19 0", colour) +
      shape("M19 2l-6 6 6 16 6-16zM6 63l2-38 1 38zM32 63l-2-38-1 38zM18.6 24h.8v63h-.8z", "#0003"),
  );
