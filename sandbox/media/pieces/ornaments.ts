/*
 * Builds the small things that dress a room: mirrors, clocks, pictures, plants, vases, candles,
 * tableware and parasols. Turned objects are lathe profiles, pairs of radius and height that start
 * at the foot, while flat ones are slabs or sheets carrying art. Plants and vases share `leaf`,
 * and sets such as mugs or candles are built around the origin and then shifted into a row. Within
 * a piece the solids go from back to front, as later ones cover earlier ones.
 */
import { type Art, circle, line, rect, shape, withMargin } from "../solids/art";
import { arc, box, polygon, sheet, slab } from "../solids/blocks";
import { shaded, tone } from "../solids/paint";
import { bow, cylinder, glow, lathe, rod } from "../solids/rounds";
import {
  moved,
  nearestLast,
  onCircle,
  type Point,
  plus,
  type Solid,
  type Solids,
  spread,
  tilted,
} from "../solids/space";
import { cabinet } from "./cabinets";
import { wicker } from "./lamps";
import { arches } from "./patterns";
import { type Piece, paints } from "./piece";
import { bowl } from "./props";

export function mirror(piece: Piece): Solids {
  const { width, height, depth, form, main } = piece;
  // Without a form the mirror is a cabinet without handles, and none of the outlines below are
  // used.
  if (!form) return cabinet({ ...piece, trim: "same", handles: "none" });
  // A circle, or for other forms an arch: both lower corners, then a half circle that goes on from
  // the right side back to the left. At 60 by 160 its centre is at 130 and its top at 160. The
  // margin shrinks the radius but keeps the centre, so the glass leaves an even border.
  const outline = (margin: number): [number, number][] => {
    const size = width - 2 * margin;
    if (form === "round") return arc([width / 2, height / 2], size, size, 360, 56);
    return [
      [margin, margin],
      [width - margin, margin],
      ...arc([width / 2, height - width / 2], size, size, 180, 28),
    ];
  };
  const gleam: Art = () =>
    line(
      `M${width * 0.24} ${height * 0.5}l${width * 0.32} ${-width * 0.32}M${width * 0.32} ${height * 0.58}l${width * 0.36} ${-width * 0.36}`,
      "#fff9",
      2.6,
    );
  // The glass lies 0.05 proud of the frame, enough to be in front of it, and the gleam comes last.
  return [
    slab(outline(0), [0, depth], main.colour),
    slab(outline(2.6), [depth, depth + 0.05], paints.glass, 0),
    sheet([0, height, depth], width, height, gleam),
  ];
}

export function clock({ width, depth, main }: Piece): Solids {
  const centre = width / 2;
  // Putting an array into the text joins its two numbers with a comma, which a path accepts as a
  // coordinate pair.
  const hand = (degrees: number, from: number, to: number) =>
    `M${onCircle(degrees, from).map((value) => value + centre)}L${onCircle(degrees, to).map((value) => value + centre)}`;
  const marks = spread([-15, 345], 12).map((degrees) => hand(degrees, centre * 0.68, centre * 0.78));
  // Angles start at three o'clock and run clockwise, because art counts downwards. The long hand
  // at -30 points to the 2 and the short one at 215 just past the 10, so the clock shows ten past
  // ten.
  const face: Art = () =>
    circle(centre, centre, centre - 2, "#fbfaf6") +
    line(marks.join(""), paints.black, 0.5) +
    line(hand(-30, 0, centre * 0.62) + hand(215, 0, centre * 0.42), paints.black, 1);
  return [
    slab(arc([centre, centre], width, width, 360, 56), [0, depth], main.colour),
    sheet([0, width, depth], width, width, face),
  ];
}

export const framed = (width: number, height: number, motif: Art): Solids =>
  box([0, width], [0, height], [0, 3], paints.oak, {
    // The white mount starts 1.6 in from the edge, leaving the oak visible as a frame, and the
    // motif keeps 6 clear on every side.
    front: (across, down) =>
      rect(1.6, 1.6, across - 3.2, down - 3.2, "#fdfcf9") + withMargin(6, motif)(across, down),
  });

export const print = ({ width, height, main }: Piece) => framed(width, height, arches(main.colour));

/** A leaf that grows from a point, turned to the left by some degrees. */
function leaf(from: Point, degrees: number, length: number, width: number, light: number): Solids {
  // The blade is drawn with its tip at the top and its stalk at the bottom centre. The sheet is
  // placed so that the stalk falls on `from`, and it is turned around that same point, so the leaf
  // stays attached at any angle. The curve's control points lie outside the sheet, but the curve
  // itself stays within its width.
  const colour = tone(paints.leaf, light);
  const blade: Art = () =>
    shape(
      `M${width / 2} ${length}C${-width * 0.2} ${length * 0.7} 0 ${length * 0.2} ${width / 2} 0C${width} ${length * 0.2} ${width * 1.2} ${length * 0.7} ${width / 2} ${length}`,
      colour,
    ) + line(`M${width / 2} ${length}V${length * 0.2}`, "#fff4", width * 0.04);
  return tilted(degrees, from, sheet(plus(from, [-width / 2, length, 0]), width, length, blade));
}

export function plant({ width, height, form, main, material }: Piece): Solids {
  const radius = width / 2;
  // The pot is as wide as the plant and 0.92 of that high, and `tall` is what remains of the
  // height for the growth. A plant must therefore be higher than it is wide.
  const soil: Point = [radius, width * 0.92, radius];
  const above = (y: number, right = 0) => plus(soil, [right, y, 0]);
  const tall = height - width;
  const isBasket = material === "rattan";
  const pot = lathe(
    [radius, 0, radius],
    [
      [radius * (isBasket ? 1 : 0.72), 0],
      [radius, width * 0.92],
    ],
    main,
    { inside: "#5b4636" },
  );
  const light = (index: number) => [-0.18, 0.1, -0.04][index % 3] ?? 0;
  if (form === "cactus") {
    const arm = (right: number, y: number) =>
      bow([above(y), above(y, right), above(y + 8, right)], 4, paints.leaf);
    return [pot, arm(-7, 7), arm(7, 11), rod([above(2.5), above(tall - 2)], 6.4, paints.leaf)];
  }
  if (form === "palm") {
    return [
      pot,
      isBasket && wicker([radius, 0, radius], radius, soil[1], main.colour),
      [26, -28, 14, -16, 3, 38, -40].map((degrees, index) => {
        // The pair from `onCircle` is read as up and left, so 0 degrees is upright. Fronds get
        // shorter as they lean: with `tall` at 100, the one at 3 degrees is about 55.7 long and
        // the one at -40 about 27.2. The leaf at the end leans half as much again.
        const [up, left] = onCircle(degrees, tall * (0.58 - Math.abs(degrees) / 130));
        return [
          rod([soil, above(up, -left)], 1, paints.leaf),
          leaf(above(up, -left), degrees * 1.5, tall * 0.46, 17, light(index)),
        ];
      }),
    ];
  }
  // The leaves alternate between right and left and straighten towards the top, from 80 degrees
  // off upright for the first to 8 for the ninth.
  return [
    pot,
    rod([soil, above(tall * 0.7)], 1.4, paints.walnut),
    spread([tall * 0.15, tall * 0.74], 9).map((y, index) =>
      leaf(above(y), (index % 2 ? 1 : -1) * (80 - index * 9), 25, 17, light(index)),
    ),
  ];
}

export function vase({ width, height, form, main }: Piece): Solids {
  const radius = width / 2;
  const mouth: Point = [radius, height, radius];
  // Two twigs rise from the mouth. A lean of -16 ends 8 to the left and 14 up, and the leaves use
  // the same two factors times `part`, which keeps them on the twig. They turn alternately to
  // either side of its direction.
  return [
    lathe(
      [radius, 0, radius],
      form === "round"
        ? [
            [radius * 0.5, 0],
            [radius * 1.3, height * 0.35],
            [radius * 0.8, height * 0.68],
            [radius * 0.2, height * 0.8],
            [radius * 0.42, height],
          ]
        : [
            [radius, 0],
            [radius, height * 0.5],
            [radius * 0.3, height * 0.65],
            [radius * 0.35, height],
          ],
      main,
      { smooth: true, inside: tone(main.colour, -0.4) },
    ),
    [-16, 12].map((lean) => [
      rod([mouth, plus(mouth, [lean * 0.5, 14, 0])], 0.35, paints.walnut),
      spread([0.3, 1.1], 4).map((part, index) =>
        leaf(
          plus(mouth, [lean * 0.5 * part, 14 * part, 0]),
          -lean * 2 + (index % 2 ? 35 : -45),
          6,
          3,
          index * 0.06,
        ),
      ),
    ]),
  ];
}

export const candles = ({ width, height, main }: Piece): Solids =>
  [0.7, 1, 0.45].map((part, index) => {
    // Top of the holder; the candle adds 15 above it and the flame ends at 19. A height of 30
    // gives holders of 21, 30 and 13.5. The profile only climbs while top - 3 is more than 2, so
    // the shortest one needs a height above about 11.
    const top = height * part;
    return moved(
      [index * (width + 2), 0, index * 2],
      [
        glow([0, top + 17, 0], 5),
        lathe(
          [0, 0, 0],
          [
            [width / 2, 0],
            [width / 2, 0.6],
            [0.6, 2],
            [0.6, top - 3],
            [1.6, top - 2],
            [1.6, top],
          ],
          main,
        ),
        cylinder([0, top, 0], 1.05, 15, "#fbf6ea"),
        sheet([-1, top + 19, 0], 2, 4, () => shape("M1 0C3 3 1.5 4 1 4S-1 3 1 0", "#f2a93b")),
      ],
    );
  });

export const dinnerPlate = (foot: Point, radius: number, colour: string, inside = colour) =>
  lathe(
    foot,
    [
      [radius * 0.6, 0],
      [radius, 1.3],
      [radius, 1.7],
    ],
    colour,
    { inside },
  );

export function tableware({ width, height, form, main, material }: Piece): Solids {
  const radius = width / 2;
  switch (form) {
    case "mugs":
      // The handle comes before the cup, whose wall then hides the ends that reach inside.
      return [0, 1].map((index) =>
        moved(
          [index * 15, 0, index * 2],
          [
            bow(
              [
                [4, 8.4, 0],
                [8, 8.6, 0],
                [8, 5.4, 0],
                [8, 2.4, 0],
                [4, 2.2, 0],
              ],
              1.1,
              main,
            ),
            lathe(
              [0, 0, 0],
              [
                [radius * 0.86, 0],
                [radius, 1],
                [radius, height],
              ],
              main,
              { inside: paints.white },
            ),
          ],
        ),
      );
    case "glasses": {
      const tint =
        material === "glass" && main.colour === paints.white ? paints.glass : tone(main.colour, 0.3);
      // The bowl starts at 9, half a unit below the end of the stem, and its last point brings the
      // rim to `height`. As the point before it is at 8, the height should be over 17.
      return [0, 1, 2].map((index) =>
        moved(
          [index * 12, 0, (index % 2) * 2],
          [
            lathe(
              [0, 0, 0],
              [
                [3.6, 0],
                [0.4, 0.8],
                [0.4, 9.5],
              ],
              tint,
            ),
            lathe(
              [0, 9, 0],
              [
                [0.5, 0],
                [5.6, 2.5],
                [4.4, 8],
                [3.4, height - 9],
              ],
              tint,
              { smooth: true, inside: tint },
            ),
          ],
        ),
      );
    }
    case "pot":
      // The heights are fixed and only the radius follows the piece: body to 12, lid from 12.3 to
      // 15.3, knob up to 18. One rod makes both handles; it runs right through, and the body
      // painted after it hides the middle.
      return [
        rod(
          [
            [-radius - 3, 10.5, 0],
            [radius + 3, 10.5, 0],
          ],
          2.2,
          main,
        ),
        lathe(
          [0, 0, 0],
          [
            [radius * 0.86, 0],
            [radius * 0.97, 2],
            [radius, 12],
          ],
          main,
        ),
        lathe(
          [0, 12.3, 0],
          [
            [radius + 0.4, 0],
            [radius + 0.4, 0.9],
            [radius * 0.8, 2.2],
            [radius * 0.4, 3],
          ],
          tone(main.colour, 0.06),
        ),
        lathe(
          [0, 15.3, 0],
          [
            [1, 0],
            [1, 1.4],
            [2.6, 1.8],
            [2.6, 2.7],
          ],
          paints.steel,
        ),
      ];
    default:
      // Plates are stacked 1.3 apart though they are 1.7 high, so they nest. The large ones stand
      // at 0 to 3.9 and the small ones start at 5.4. The bowls are to the right and nearer, hence
      // last.
      return [
        [0, 1, 2, 3].map((level) => dinnerPlate([0, level * 1.3, 0], radius, main.colour, paints.white)),
        [0, 1, 2].map((level) =>
          dinnerPlate([0, 5.4 + level * 1.3, 0], radius * 0.72, main.colour, paints.white),
        ),
        [0, 1, 2].map((level) => bowl([radius + 8, level * 2, 10], 7.5, main.colour)),
      ];
  }
}

export function parasol({ width, height, main }: Piece): Solids {
  const radius = width / 2;
  const rim = (degrees: number): Point => {
    const [x, z] = onCircle(degrees, radius);
    return [x, height - 50, z];
  };
  // Eight panels of 45 degrees meet edge to edge, as 22.5 is half of 360 / 8. A different count
  // needs a different half angle. An even count also keeps the two tones alternating all the way
  // round.
  const panels = spread([0, 360], 8).map((degrees, index) =>
    panel(
      [rim(degrees - 22.5), [0, height, 0], rim(degrees + 22.5)],
      tone(main.colour, index % 2 ? -0.06 : 0.16),
    ),
  );
  // Everything is built around the pole at the origin and then shifted by the radius. The canopy
  // follows the pole so that it covers its upper end, with its own panels sorted by distance.
  return moved(
    [radius, 0, radius],
    cylinder([0, 0, 0], 26, 7, paints.black),
    rod(
      [
        [0, 7, 0],
        [0, height, 0],
      ],
      4,
      paints.oak,
    ),
    nearestLast(panels),
  );
}

/**
 * A flat solid made by hand: it keeps its corners in space and projects them only when `draw`
 * receives a camera. Being a constant, it exists only once the module has loaded, which is early
 * enough because `parasol` uses it when called.
 */
const panel = (corners: Point[], colour: string): Solid => ({
  corners,
  draw: (camera) => polygon(corners.map(camera), shaded("wall", colour), 1),
});
