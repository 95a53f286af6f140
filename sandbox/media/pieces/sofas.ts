/*
 * Draws sofas, armchairs, sofa beds and poufs. `sofa` first settles the measures that the parts
 * share, such as the space between the arms, the underside and the seats, and hands them as one
 * record to the functions for arms, back and cushions. Those functions each switch on the style of
 * arms or back, and several combinations are split between them, so a new style usually needs a
 * case in more than one. Parts are returned from back to front and left to right, because later
 * ones cover earlier ones.
 */
import { type Art, dots, lattice, line, withMargin } from "../solids/art";
import { arc, box, cheek, type Finish, slab } from "../solids/blocks";
import { tone } from "../solids/paint";
import { cylinder, lathe, rod } from "../solids/rounds";
import {
  around,
  inset,
  leaned,
  middle,
  moved,
  nearestLast,
  onCircle,
  type Solids,
  type Span,
  split,
  spread,
  tilted,
  turned,
} from "../solids/space";
import { legHeight, legs } from "./legs";
import { clothPattern } from "./patterns";
import { type Piece, paints, weave } from "./piece";
import { shadow } from "./shadow";
import { pillow } from "./textiles";

/**
 * Height of the seat; cushions, pillows and the bed's linen are all placed from it.
 */
const SEAT = 44;
/**
 * Depth kept for the back; seat cushions start here.
 */
const BACK = 16;

// biome-ignore format: a table
const armSizes = {
  none: [0, 0], block: [15, 62], wide: [29, 55], slim: [8, 63], round: [22, 63],
  rolled: [17, 65], flared: [12, 62], high: [12, 74], frame: [5, 58],
} as const;

/** A piece with what its parts have to agree on. */
interface Sofa extends Piece {
  /** Of the cushions; `main` is that of arms and back. */
  cover: Finish;
  /** Its underside. */
  floor: number;
  /** Between the arms. */
  inner: Span;
  /**
   * Equal shares of `inner`, from left to right.
   */
  seats: Span[];
  /** Of the seats that are not long ones. */
  seatDepth: number;
}

/** Sofas, corner sofas and armchairs. */
export function sofa(piece: Piece): Solids {
  if (piece.form === "shell") return shell(piece);
  const { width, depth, form, main, frame, arms = "block" } = piece;
  // The table gives width and height for each kind of arm: block arms of 15 on a width of 200
  // leave 15 to 185.
  const inner = inset([0, width], armSizes[arms][0]);
  const cover = { ...main, texture: clothPattern(piece.pattern, main.colour, 7) ?? main.texture };
  // Aims at seats of about 64, or 74 on wide sofas, and keeps at least one: 170 between the arms
  // makes 3.
  const count = Math.max(Math.round((inner[1] - inner[0]) / (width > 250 ? 74 : 64)), 1);
  // A depth above 130 is taken to include a long seat, so the ordinary seats, the arms and the
  // back keep to 96.
  const seatDepth = depth > 130 ? 96 : depth;
  const floor = arms === "frame" ? 24 : legHeight(piece.legs);
  // Rattan replaces the material of arms, back and base only; the seat cushions keep their cloth.
  const body = piece.material === "rattan" ? { colour: "#b08a58", texture: weave } : cover;
  const parts: Sofa = { ...piece, main: body, cover, floor, inner, seats: split(inner, count), seatDepth };

  // Only the first and the last seat can be long, as `form` names a side or both.
  const isLong = (index: number) =>
    (index === 0 && (form === "left" || form === "both")) ||
    (index === count - 1 && (form === "right" || form === "both"));
  const longSeats = parts.seats.filter((_, index) => isLong(index));
  // A sofa with long seats is excluded, since one shared cushion could not end at two depths.
  const isOneCushion = count < 4 && !form && ["channels", "camel"].includes(piece.back ?? "");
  const seats = (isOneCushion ? [inner] : parts.seats).map((x, index) => ({
    x,
    end: isLong(index) ? depth : seatDepth,
  }));
  const base = arms === "frame" ? frame : body;
  // The base ends at 29 or higher, and never gets thinner than 5 when the underside is high.
  const top = Math.max(floor + 5, 29);
  const round = arms === "round" || arms === "wide" || arms === "none" ? 7 : 4.5;

  // The right arm comes last because it stands in front of the seats. Frame arms bring their own
  // posts down to the floor, so they get no separate legs. Without long seats a single base spans
  // the whole width; with them every seat has its own, 1 wider on both sides so that no gap shows
  // between neighbours.
  return [
    longSeats.map((x) => shadow(x, [seatDepth, depth - 6])),
    arms !== "frame" && legs(piece.legs, inset([0, width], 9), inset([0, seatDepth], 8), floor, frame),
    longSeats.map((x) => legs(piece.legs, inset(x, 7), [seatDepth, depth - 8], floor, frame)),
    arm(parts, [0, inner[0]], 1),
    backFrame(parts),
    longSeats.length === 0 &&
      box(inner, [floor, top], [BACK - 4, seatDepth - 2], base, {
        round: arms === "frame" ? 0.5 : round / 2,
      }),
    seats.map(({ x, end }) => [
      longSeats.length > 0 && box([x[0] - 1, x[1] + 1], [floor, top], [BACK, end - 2], base, { round: 2 }),
      box(x, [top - 1, SEAT + 1], [BACK, end], cover, { round }),
    ]),
    backCushions(parts),
    piece.accent && scatterCushion(inner[0] + 4, piece.second, -3),
    piece.accent && width > 190 && scatterCushion(inner[1] - 44, piece.second, 6),
    arm(parts, [inner[1], width], -1),
  ];
}

const buttonRows = (colour: string): Art => withMargin(5, dots(tone(colour, -0.32), 2.2, 19));

function backFrame({ back, arms, main, frame, inner, floor, height }: Sofa): Solids {
  // Upholstered backs reach 3 into the arms to hide the joint; frames and armless sofas have
  // nothing to hide it in.
  const x = inset(inner, arms === "frame" || arms === "none" ? 0 : -3);
  if (arms === "frame") {
    const top = height - (back === "spindles" ? 2 : 12);
    // About one spindle for every 10 of width.
    const spindles = back === "spindles" ? spread(x, Math.round((x[1] - x[0]) / 10)) : [];
    const post = (across: number) =>
      rod(
        [
          [across, floor, 8],
          [across, top - 2, 3],
        ],
        3.2,
        frame,
      );
    return [
      inset(x, 1.6).map(post),
      spindles.map((across) =>
        rod(
          [
            [across, floor, 10],
            [across, top, 3],
          ],
          1.8,
          frame,
        ),
      ),
      box(x, [top - 4, top + 1], [1, 5], frame.colour),
    ];
  }
  switch (back) {
    case "camel":
      // The arc spans the same width as the two lower corners. Its middle lies at 62 and it rises
      // by `height - 66`, so a height of 90 peaks at 86 and leaves 4 for the soft edge.
      return slab(
        [
          [x[0] + 4, floor + 6],
          [x[1] - 4, floor + 6],
          ...arc([middle(x), 62], x[1] - x[0] - 8, (height - 66) * 2, 180, 20),
        ],
        [5, BACK],
        main.colour,
        4,
      );
    case "channels":
      // Aims at channels of 21: a width of 176 gives 8 of 22. Each is widened by half a unit per
      // side, so they overlap instead of leaving slits.
      return split(x, Math.round((x[1] - x[0]) / 21)).map((channel) =>
        box(inset(channel, -0.5), [floor, height], [0, BACK + 6], main, { round: 7 }),
      );
    case "buttons":
    case "wings":
      // The upper part starts 8 below the seat and is 1 deeper, so it overlaps the lower one. The
      // lattice appears only with rolled arms and a buttoned back.
      return [
        box(x, [floor, SEAT], [0, BACK + 4], main, { round: 3 }),
        box(x, [SEAT - 8, height], [0, BACK + 5], main, {
          round: 6,
          front:
            arms === "rolled" && back === "buttons" ? chesterfield(main.colour) : buttonRows(main.colour),
        }),
      ];
    case "plain":
      // Without arms the back stops at the seat, because `backCushions` then draws the upper part
      // seat by seat.
      return box(x, [floor, arms === "none" ? SEAT : height], [0, BACK + 10], main, {
        round: arms === "round" ? 12 : 5,
      });
    default:
      // Stays lower than the loose cushions in front of it, which reach up to `height` or just
      // below.
      return box(x, [floor, Math.min(height - 9, 74)], [0, BACK], main, { round: 4 });
  }
}

const chesterfield = (colour: string): Art => withMargin(4, lattice(`${tone(colour, -0.42)}c0`, 0.8, 13));

function backCushions({ back = "cushions", arms, cover: main, seats, inner, height }: Sofa): Solids {
  // Leans back around the line where seat and back meet, and starts 1 below the seat height so
  // that no gap opens.
  const cushion = (x: Span, top: number, round: number, paint: Finish = main) =>
    leaned(12, [0, SEAT, BACK], box(x, [SEAT - 1, top], [BACK + 1, BACK + 18], paint, { round }));
  switch (back) {
    case "cushions":
      return seats.map((x) => cushion(x, height - 2, 6));
    case "headrests":
      // The headrest starts at 74 and the cushion ends at 78, so the cushion covers its lower
      // edge.
      return seats.map((x) => [
        box(inset(x, 3), [74, height], [3, 16], main, { round: 5 }),
        cushion(x, 78, 6),
      ]);
    case "pillows":
      // Pillows ignore the seats: 170 between the arms gives 4. Tilt and shade alternate to tell
      // neighbours apart.
      return split(inner, Math.round((inner[1] - inner[0]) / 47)).map((x, index) => {
        const paint = { ...main, colour: tone(main.colour, index % 2 ? 0.07 : 0) };
        return tilted(index % 2 ? -4 : 3, [middle(x), SEAT, 0], cushion(inset(x, -1), height, 8, paint));
      });
    case "plain":
      return (
        arms === "none" && seats.map((x) => box(x, [SEAT - 3, height], [0, BACK + 14], main, { round: 9 }))
      );
    // The remaining backs are complete in `backFrame` and have no loose cushions.
    default:
      return undefined;
  }
}

function scatterCushion(left: number, colour: string, tilt: number): Solids {
  // Worked from the inside out: the pillow leans back, tilts around the middle of its width of 36,
  // and is then moved into place. Moving it first would leave the pivots behind.
  return moved([left, SEAT, 47], tilted(tilt, [18, 0, 0], leaned(20, [0, 0, 0], pillow(36, 33, colour))));
}

/** `inwards` is the direction in which the seats lie. */
function arm(sofa: Sofa, x: Span, inwards: 1 | -1): Solids {
  const { arms = "block", back, main, frame, floor, seatDepth, height } = sofa;
  // High arms, and rolled ones with a buttoned back, follow the height of the back; the others
  // take theirs from the table.
  const top = arms === "high" || (arms === "rolled" && back === "buttons") ? height - 1 : armSizes[arms][1];
  const z: Span = [0, seatDepth - 1];
  const centre = middle(x);
  switch (arms) {
    case "none":
      return undefined;
    case "frame": {
      const thickness = sofa.legs === "thin" ? 2.4 : 4.4;
      // `foot` and `near` are depths at the floor and at the armrest. The back post goes from 2 to
      // 8 and the front one leans the other way, so the feet stand further apart than the tops.
      const post = (near: number, foot: number) =>
        rod(
          [
            [centre, 2, foot],
            [centre, top - 2, near],
          ],
          thickness,
          frame,
        );
      return [
        post(8, 2),
        rod(
          [
            [centre, floor + 2, 6],
            [centre, floor + 2, seatDepth - 8],
          ],
          thickness,
          frame,
        ),
        back === "spindles" &&
          spread([10, seatDepth - 10], 5).map((near) =>
            rod(
              [
                [centre, floor + 2, near],
                [centre, top - 2, near],
              ],
              1.8,
              frame,
            ),
          ),
        post(seatDepth - 10, seatDepth - 5),
        box(around(centre, thickness + 2), [top - 2.5, top], [2, seatDepth - 3], frame.colour, { round: 1 }),
      ];
    }
    case "rolled": {
      // The roll is shifted 2 outwards, away from the seats; the wing below is shifted 3 inwards.
      const roll: [number, number] = [centre - inwards * 2, top - 10];
      const wing = cheek(
        [[5, top], [28, top], ...arc([20, height - 22], 34, 36, 90, 8), [5, height - 4]],
        around(centre + inwards * 3, 3),
        main.colour,
        4,
      );
      return [
        box(inset(x, 1), [floor, top - 8], z, main, { round: 3 }),
        slab(arc(roll, 17, 17, 360, 20), inset(z, 2), main.colour, 2),
        back === "wings" && wing,
      ];
    }
    case "flared":
      // Turns around the middle of its underside, so the top leans outwards on both sides. The
      // shift of 2 keeps the lower part close to the seat.
      return tilted(
        inwards * 11,
        [centre, floor, 0],
        box([x[0] + inwards * 2, x[1] + inwards * 2], [floor, top], z, main, { round: 4.5 }),
      );
    default:
      return box(x, [floor, top], z, main, { round: arms === "round" ? 10.5 : arms === "wide" ? 7 : 3 });
  }
}

/** A seat in a fan of upright rolls. */
function shell({ width, depth, height, main, frame }: Piece): Solids {
  const count = Math.round(width / 20) + 7;
  // What the width has beyond the depth stretches the half circle sideways, and also makes the
  // rolls wider.
  const straight = width - depth;
  // Goes 12 degrees past a half circle at both ends, which brings the last rolls forward like
  // arms.
  const rolls = spread([-12, 192], count).map((degrees) => {
    const [cos, sin] = onCircle(degrees, depth / 2 - 6);
    const [x, z] = [width / 2 + cos + (straight / 2) * onCircle(degrees)[0], depth / 2 + 4 - sin];
    // Full height at the back, falling to 58 at the sides; the clamp holds the rolls beyond the
    // half circle at 58.
    const top = 58 + (height - 58) * Math.max(onCircle(degrees)[1], 0);
    const size = 14 + straight / 11;
    return { x, solid: box(around(x, size), [26, top], around(z, 12), main, { round: 5.9 }) };
  });
  // Rolls at the far right stand in front of the seat and have to be drawn after it, hence the two
  // fans.
  const isBeside = ({ x }: { x: number }) => x > width - 11;
  const fan = (beside: boolean) =>
    nearestLast(rolls.filter((roll) => isBeside(roll) === beside).map(({ solid }) => solid));
  return [
    legs("tapered", [14, width - 14], [16, depth - 14], 28, frame),
    fan(false),
    box([9, width - 9], [25, SEAT + 1], [16, depth], main, { round: 9 }),
    fan(true),
  ];
}

/** Shown pulled out and made, as the seats of a sofa say nothing of a bed. */
export function sofaBed(piece: Piece): Solids {
  const { width, depth, main, form, arms = "block" } = piece;
  if (form === "daybed") return sofa(piece);
  const x = inset([0, width], armSizes[arms][0] + 1);
  // The bed reaches 62 beyond the sofa's own depth, so the drawing takes more floor than the
  // piece's measures say.
  const end = depth + 62;
  // The sofa goes first, as the bed extends in front of it. The linen comes last and hangs 12
  // below the seat height and 2 over the end.
  return [
    sofa(piece),
    legs("thin", inset(x, 6), [depth + 10, end - 6], 14, paints.black),
    box(x, [13, 29], [depth, end - 1], main, { round: 2 }),
    box(x, [28, SEAT + 1], [depth - 1, end], main, { round: 4.5 }),
    turned(
      8,
      [x[0], 0, 70],
      box([x[0] + 6, x[0] + 46], [SEAT, SEAT + 13], [62, 128], paints.white, { round: 6.4 }),
    ),
    box([x[0] + 62, x[1] - 4], [SEAT - 12, SEAT + 6], [52, end + 2], paints.white, {
      round: 4,
      top: (_width, length) => line(`M22 3v${length - 5}`, "#0002", 0.8),
    }),
  ];
}

export function pouf({ width, depth, height, form, main, frame }: Piece): Solids {
  if (form === "round") {
    const radius = width / 2;
    // The profile starts on the base at 6, so its last point, `height - 6`, ends at the full
    // height. Only the width counts here; the depth is not read.
    return [
      cylinder([radius, 0, radius], radius - 1.5, 6, frame),
      lathe(
        [radius, 6, radius],
        [
          [radius, 0],
          [radius, height - 10],
          [radius - 0.8, height - 7.5],
          [radius - 3, height - 6],
        ],
        main,
      ),
    ];
  }
  return [
    legs("tapered", [9, width - 9], [9, depth - 9], 16, frame),
    box([1, width - 1], [16, 29], [1, depth - 1], main, { round: 2 }),
    box([0, width], [28, height], [0, depth], main, { round: 5, top: buttonRows(main.colour) }),
  ];
}
