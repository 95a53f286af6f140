/*
 * Builds hanging and standing lamps, with a soft glow placed first so that the lamp is painted
 * over it. `pendant` hangs shades or globes from cords, and `standingLamp` adds the glow behind
 * whatever `stemAndShade` returns. Both use `shade`, which works upwards from the lower rim, so
 * callers find the rim first and subtract the shade's height where the total is fixed.
 */
import { tone } from "../solids/paint";
import { ball, bow, cylinder, glow, lathe, type Profile, rod } from "../solids/rounds";
import { onCircle, type Point, plus, type Solids, spread } from "../solids/space";
import { type Piece, paints } from "./piece";

const LIGHT = "#fff0c4";

/**
 * The pair from `onCircle` is read here as radius and height: near 0 degrees it is the full radius
 * at the rim, and towards 90 it closes at the top.
 */
const dome = (radius: number): Profile => spread([-4, 90], 12).map((degrees) => onCircle(degrees, radius));

/** A lit shade whose lower rim is at `rim`. */
function shade(form: Piece["form"], rim: Point, radius: number, colour: string): Solids {
  // A cone narrows to 0.55 of its radius, and forms other than dome and cone come out straight.
  // The bulb precedes the shade, which hides its upper part. With a radius of 20 it hangs from 8.2
  // below the rim to 2.6 above it.
  const profile: Profile =
    form === "dome"
      ? dome(radius)
      : [
          [radius, 0],
          [radius * (form === "cone" ? 0.55 : 1), radius * 1.15],
        ];
  return [
    form !== "drum" && ball(plus(rim, [0, -radius * 0.14, 0]), radius * 0.27, LIGHT),
    lathe(rim, profile, colour, { inside: form === "dome" ? undefined : LIGHT }),
  ];
}

const globe = (centre: Point, radius: number, colour: string) => [
  glow(centre, radius * 2.2),
  ball(centre, radius, tone(colour, 0.1)),
];

export function pendant({ width, depth, height, form, main, frame, trim, material }: Piece): Solids {
  const [x, z] = [width / 2, depth / 2];
  // A picture shows the cord shortened, so that the shade can be seen.
  const ceiling = height * 0.6;
  const cord = (across: number, end: number) =>
    rod(
      [
        [across, end, z],
        [across, ceiling, z],
      ],
      0.6,
      paints.black,
    );
  const fitting = trim ? frame : main;
  if (form === "trio") {
    return [
      spread([0, width], 3).map((across, index) => {
        // Staggers the globes: indexes 0, 1 and 2 give heights of 11, 33 and 22. The lowest one,
        // with its radius of 11, just touches 0.
        const y = 11 + ((index * 2) % 3) * 11;
        return [
          globe([across, y, z], 11, main.colour),
          cord(across, y + 12),
          cylinder([across, y + 10, z], 2.6, 5, fitting),
        ];
      }),
      rod(
        [
          [6, ceiling, z],
          [width - 6, ceiling, z],
        ],
        3,
        fitting,
      ),
    ];
  }
  // Repeats the height that `shade` gives its profile, so that the cord ends on the shade. For a
  // radius of 25 a cone ends at 36.75 and a dome at 32.5. Change the factors in both places.
  const top = 8 + x * (form === "dome" ? 0.98 : 1.15);
  return [
    glow([x, 8, z], x * 1.7),
    shade(form, [x, 8, z], x, main.colour),
    material === "rattan" && wicker([x, 8, z], x, x * 1.15, main.colour),
    cord(x, top),
    cylinder([x, top, z], 2.2, 4, fitting),
    cylinder([x, ceiling, z], 5.5, 2.4, fitting),
  ];
}

/** Canes on the near side of a cylinder. */
export const wicker = (foot: Point, radius: number, height: number, colour: string): Solids =>
  spread([-20, 150], 15).map((degrees) => {
    // Slightly inside the radius, and half a unit short of both ends, so that the canes don't
    // stick out beyond the rims.
    const [x, z] = onCircle(degrees, radius * 0.98);
    return rod([plus(foot, [x, 0.5, z]), plus(foot, [x, height - 0.5, z])], 0.6, tone(colour, -0.22));
  });

export function standingLamp(piece: Piece): Solids {
  const { width, depth, height, form } = piece;
  return [
    glow([width - depth / 2, height - (form === "arc" ? 42 : depth * 0.6), depth / 2], depth * 0.95),
    stemAndShade(piece),
  ];
}

function stemAndShade(piece: Piece): Solids {
  const { kind, width, depth, height, form, main, frame, material } = piece;
  const radius = depth / 2;
  const foot: Point = [radius, 0, radius];
  const above = (y: number, right = 0) => plus(foot, [right, y, 0]);
  const base = cylinder(foot, radius * 0.7, kind === "floorLamp" ? 2.5 : 1.5, frame);
  // Sets the rim so that the top of the shade lands on `height`: at 150 high with a radius of 20,
  // a cone starts at 127 and is 23 tall.
  const rim = height - radius * (form === "dome" ? 1 : 1.15);
  switch (form) {
    case "arc": {
      // The shade hangs over the far end of the width. The bow comes down to 18 above the rim,
      // which a dome with a radius of 18 or more encloses.
      const reach = width - depth;
      return [
        base,
        shade("dome", above(height - 42, reach), radius, main.colour),
        bow(
          [
            above(2),
            above(50),
            above(height - 60),
            above(height),
            above(height, reach / 2),
            above(height, reach),
            above(height - 24, reach),
          ],
          2,
          frame,
        ),
      ];
    }
    case "task":
      return [
        base,
        shade("dome", above(height - 16, width - depth), radius, main.colour),
        rod(
          [above(1), above(height * 0.55, -6), above(height - 1, 12), above(height - 8, width - depth)],
          1.3,
          frame,
        ),
        ball(above(height * 0.55, -6), 1.4, paints.brass),
      ];
    case "tripod":
      // The legs stand 120 degrees apart and are listed from the rear one to the front one, so
      // sorting these numbers would spoil the overlap.
      return [
        [241, 1, 121].map((degrees) => {
          const [x, z] = onCircle(degrees, radius);
          return rod([plus(foot, [x, 1, z]), above(rim)], 2.6, frame);
        }),
        shade("drum", above(rim), radius, main.colour),
      ];
    case "globe":
      // The stand reaches 2 into the ball, whose lowest point is at height - depth.
      return [
        cylinder(foot, radius * 0.5, height - depth + 2, frame),
        ball(above(height - radius), radius, LIGHT),
      ];
    case "dome":
      return [
        lathe(
          foot,
          [
            [radius * 0.5, 0],
            [radius * 0.24, rim + 2],
          ],
          main,
        ),
        lathe(above(rim), dome(radius), main),
      ];
    default:
      // The ceramic profile climbs to 27 before its neck runs up to the rim, so it needs a rim
      // above that.
      return material === "ceramic"
        ? [
            lathe(
              foot,
              [
                [6, 0],
                [15, 10],
                [9, 24],
                [2, 27],
                [2, rim],
              ],
              main,
              { smooth: true },
            ),
            lathe(
              above(rim),
              [
                [radius, 0],
                [radius * 0.65, radius * 1.15],
              ],
              "#f6e9c9",
              { inside: LIGHT },
            ),
          ]
        : [base, rod([above(2), above(rim)], 2, frame), shade("cone", above(rim), radius, main.colour)];
  }
}
