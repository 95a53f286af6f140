/*
 * Builds chairs, stools and benches out of boxes, rods and lathed shapes, listed from far to near
 * so that later solids cover earlier ones. A point is given as across, up and near. `chair` puts
 * the seat on legs, while `officeChair` puts it on a column and a five-armed star. Both leave the
 * seat, back and arms to `seatWithBack`, which takes the lower and upper height of the seat as one
 * span.
 */
import { stripes, withMargin } from "../solids/art";
import { box } from "../solids/blocks";
import { ball, cylinder, lathe, rod } from "../solids/rounds";
import {
  around,
  group,
  inset,
  leaned,
  nearestLast,
  onCircle,
  type Point,
  type Solids,
  type Span,
  split,
  spread,
} from "../solids/space";
import { legs } from "./legs";
import { cane } from "./patterns";
import { type Piece, paints } from "./piece";

const isUpholstered = ({ material }: Piece) => ["velvet", "leather", "fabric"].includes(material);

/** Chairs, bar stools and benches. */
export function chair(piece: Piece): Solids {
  const { kind, width, depth, height, back, main, frame, form, legs: sort = "tapered" } = piece;
  // Without a back the piece ends at its seat, so the seat takes the full height. Otherwise
  // `height` is the top of the backrest and the seat stays at 75 or 46.
  const seat = back === "none" ? height : kind === "barStool" ? 75 : 46;
  const under = seat - (isUpholstered(piece) ? 8 : 3);
  const margin = form === "round" ? 9 : sort === "tapered" ? 6 : 4;
  const [x, z] = [inset([0, width], margin), inset([0, depth], margin)];
  const hasRungs = sort === "tapered" && (kind === "barStool" || back === "spindles");
  const rung = (...corners: [number, number][]) =>
    rod(
      corners.map(([across, near]): Point => [across, under * 0.4, near]),
      1.8,
      frame,
    );
  // Tapered legs stand 5 further out at the foot once `under` passes 31.25. At 0.4 of the height
  // about 0.6 of that is left, so a negative inset of 3 moves the rungs out to meet the legs.
  const [[left, right], [rear, front]] = [inset(x, -3), inset(z, -3)];
  // The left and rear rungs come before the legs, the front and right ones after them, because
  // those two sides face the viewer. A round seat bypasses `seatWithBack` and so gets neither back
  // nor arms.
  return [
    hasRungs && rung([left, front], [left, rear], [right, rear]),
    legs(sort, x, z, under, frame),
    hasRungs && rung([left, front], [right, front], [right, rear]),
    form === "round"
      ? cylinder([width / 2, under, depth / 2], width / 2 - 2, 3.5, main)
      : seatWithBack(piece, [under, seat]),
  ];
}

/**
 * A soft back starts at the underside of the seat and comes first, so that the cushion hides its
 * foot. A hard back stands on the seat and must follow it. The right arm is nearest and comes last
 * in both cases.
 */
function seatWithBack(piece: Piece, y: Span): Solids {
  const { width, depth, main, pattern } = piece;
  const isSoft = isUpholstered(piece);
  const seat = box([0, width], y, [isSoft ? 5 : 1, depth], main, {
    round: isSoft ? 3.8 : 1.2,
    top:
      piece.back === "cane"
        ? withMargin(5, cane)
        : pattern === "slats" && withMargin(2, stripes("#0003", "0 5 1 0")),
  });
  const back = leaned(9, [0, y[1], 4], backrest(piece, isSoft ? y[0] : y[1]));
  return [
    isSoft ? [back, armrest(piece, 2, y[1]), seat] : [seat, back, armrest(piece, 2, y[1])],
    armrest(piece, width - 2, y[1]),
  ];
}

function backrest({ back, width, height, main, frame, kind }: Piece, bottom: number): Solids {
  const post = (across: number) =>
    rod(
      [
        [across, bottom, 4],
        [across, height - 2, 4],
      ],
      3,
      frame,
    );
  const x: Span = [3, width - 3];
  const rail = (top: number, size: number) => box(x, [top - size, top], [3, 5], main, { round: 0.8 });
  switch (back) {
    // The spindles end at height - 5, inside the top rail that begins at height - 7, so no gap
    // opens between them.
    case "spindles":
      return [
        spread(x, Math.round(width / 7.5)).map((across) =>
          rod(
            [
              [across, bottom, 4],
              [across, height - 5, 4],
            ],
            1.6,
            frame,
          ),
        ),
        box([0, width], [height - 7, height], [2.5, 5.5], main, { round: 1.4 }),
      ];
    case "ladder":
      return [
        post(x[0]),
        (kind === "barStool" ? [0] : [22, 11, 0]).map((down) => rail(height - down - 1, 6)),
        post(x[1]),
      ];
    case "cane":
      return [
        post(x[0]),
        box(x, [height - 26, height], [2.5, 5.5], main, { round: 1.4, front: withMargin(3, cane) }),
        post(x[1]),
      ];
    case "channels":
      // Office channels lie across, and the inset of -3 widens `x` back to the full width.
      // Elsewhere they stand upright, about 11 wide: a width of 60 gives 5 channels of 12.
      if (kind === "officeChair")
        return split([bottom, height], 6).map((y) =>
          box(inset(x, -3), inset(y, -0.4), [0, 8], main, { round: 3.8 }),
        );
      return split([0, width], Math.round(width / 11)).map((channel) =>
        box(inset(channel, -0.4), [bottom, height], [0, 8], main, { round: 3.9 }),
      );
    case "headrests":
      return [
        box(around(width / 2, 6), [bottom - 4, height - 8], [-2, 1], frame),
        box([2, width - 2], [bottom + 14, height - 20], [0, 8], main, { round: 3.9 }),
        box(around(width / 2, 28), [height - 15, height], [1, 9], main, { round: 3.9 }),
      ];
    case "plain":
      return box([0, width], [bottom, height], [0, 8], main, { round: 3.8 });
    default:
      return undefined;
  }
}

function armrest({ arms, kind, depth, main, frame }: Piece, across: number, seat: number): Solids {
  if (!arms) return undefined;
  if (arms === "slim" && kind === "chair")
    return box(around(across, 6), [seat - 7, seat + 18], [2, depth - 14], main, { round: 2.9 });
  return [
    rod(
      [
        [across, seat + 19, 2],
        [across, seat + 19, depth - 12],
        [across, seat - 3, depth - 10],
      ],
      2.2,
      frame,
    ),
    box(around(across, 5), [seat + 19, seat + 21.5], [8, depth - 10], frame, { round: 1.2 }),
  ];
}

export function officeChair(piece: Piece): Solids {
  const { width, depth, frame } = piece;
  // The star is centred on the seat, not on the full width. With width and depth 64 the seat is
  // 50, its centre 25 and the feet 30 away, so some feet have coordinates below 0.
  const size = width - 14;
  const centre = size / 2;
  const star = spread([20, 380], 5).map((degrees) => {
    const [x, z] = onCircle(degrees, depth / 2 - 2);
    return group(
      ball([centre + x, 3, centre + z], 3, paints.black),
      rod(
        [
          [centre + x, 7, centre + z],
          [centre, 12, centre],
        ],
        3.4,
        frame,
      ),
    );
  });
  // The heights form a chain: the lathe runs from 10 to 26, the steel cylinder from 26 to 42, and
  // the seat starts at 42. Change one and the next must follow.
  return [
    nearestLast(star),
    lathe(
      [centre, 10, centre],
      [
        [3, 0],
        [3, 16],
      ],
      frame,
    ),
    cylinder([centre, 26, centre], 1.8, 16, paints.steel),
    seatWithBack({ ...piece, width: size, depth: size }, [42, 50]),
  ];
}
