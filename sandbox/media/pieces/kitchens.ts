/*
 * Builds a fitted kitchen and its free-standing appliances from boxes, with the details drawn as
 * art on their faces. `kitchen` divides its width into columns and fills them from the floor up,
 * back before front. `ovenFront`, `hob` and `controls` are shared between the pieces, and they
 * scale with the face they are given, so a cooker and a kitchen column can use the same drawing.
 */
import { type Art, circle, layers, line, rect, shape, withMargin } from "../solids/art";
import { arc, box, cheek, lying } from "../solids/blocks";
import { isPale, tone } from "../solids/paint";
import { rod } from "../solids/rounds";
import { inset, middle, moved, type Solids, type Span, split, spread } from "../solids/space";
import { tap } from "./cabinets";
import { drawers, frontPanel } from "./fronts";
import { legs } from "./legs";
import { type Piece, paints } from "./piece";

const DARK = "#26282c";

const controls: Art = (width) =>
  rect(width / 2 - 8, 3.5, 16, 5, DARK, 0.8) +
  line(`M${width / 2 - 3} 6h6`, "#8fd3e8", 1.2) +
  [8, 15, width - 15, width - 8]
    .map((x) => circle(x, 6, 2.2, "#0005") + circle(x, 5.8, 1.7, "#e2e4e6"))
    .join("");

/**
 * `controls` takes the top 12 of the face and the glass starts right below it, so the two have to
 * move together.
 */
const ovenFront: Art = layers(controls, (width, height) =>
  [
    rect(2, 12, width - 4, height - 14, DARK, 1),
    rect(9, 23, width - 18, height - 32, "#8a6238", 2),
    line(`M11 ${height * 0.55}h${width - 22}M11 ${height * 0.72}h${width - 22}`, "#e8c48a", 0.6),
    shape(`M2 12H${width * 0.55}L${width * 0.25} ${height - 2}H2z`, "#ffffff14"),
    line(`M7 17h${width - 14}`, "#dfe2e5", 2),
  ].join(""),
);

/**
 * One pair of rings for about every 30 of width: 60 gives two pairs, 90 gives three.
 */
const hob: Art = (width, depth) =>
  rect(2, 4, width - 4, depth - 8, DARK, 2) +
  spread([4, width - 4], Math.round(width / 30))
    .flatMap((x) =>
      spread([6, depth - 6], 2).map((z) => circle(x, z, 9, "#75787d") + circle(x, z, 7.5, DARK)),
    )
    .join("");

export function kitchen(piece: Piece): Solids {
  const { width, depth, height, main, frame, form } = piece;
  const columns = split([0, width], Math.round(width / 60));
  const [tall, sink, ...others] = columns;
  // The stove is the last column but one after the tall unit and the sink, so a width of 300 puts
  // it fourth of five. With a single column left, `at(-2)` is undefined and that column is used.
  // Below a width of 150 there are fewer than three columns and nothing is built.
  const stove = others.at(-2) ?? others[0];
  if (!tall || !sink || !stove) return undefined;
  const run: Span = [tall[1], width];
  const carcass = (x: Span, y: Span, near: number) => box(x, y, [0, near], tone(main.colour, -0.06));
  return [
    box([2, width - 2], [0, 10], [0, depth - 6], tone(main.colour, -0.4)),
    carcass(tall, [10, height], depth - 2),
    [
      frontPanel(piece, tall, [10, 86], depth - 2, "right"),
      frontPanel(piece, tall, [86, height], depth - 2, "right"),
    ],
    box(run, [90, 146], [0, 1], form ? "#d9d6cf" : "#faf8f3"),
    carcass(run, [10, 86], depth - 2),
    columns.slice(1).map((x) => {
      // Columns are told apart by identity, not by value: `stove` and `sink` are the very arrays
      // held in `columns`. Copying the spans on the way would turn these tests false.
      if (x === stove)
        return [
          drawers(piece, x, [10, 27], depth - 2, 1),
          box(x, [27, 86], [depth - 2, depth], paints.steel, { front: ovenFront }),
        ];
      return x === sink
        ? frontPanel(piece, x, [10, 86], depth - 2, "right")
        : drawers(piece, x, [10, 86], depth - 2, 3);
    }),
    box(run, [86, 90], [0, depth + 1], frame),
    lying(inset(sink, 7), 90, [12, depth - 8], (across, near) => rect(0, 0, across, near, "#7c8186", 4)),
    lying(stove, 90, [0, depth], hob),
    tap([middle(sink), 90, 7], 32, paints.black),
    columns
      .slice(1)
      .map((x) =>
        x === stove
          ? [
              box(x, [152, 158], [0, 46], paints.steel),
              box(inset(x, 17), [158, height], [0, 26], paints.steel),
            ]
          : [
              carcass(x, [146, height], 33),
              frontPanel({ ...piece, handles: "none" }, x, [146, height], 33, "left"),
            ],
      ),
  ];
}

export function fridge({ width, depth, height, main, form }: Piece): Solids {
  const round = form === "retro" ? 6 : 1.2;
  // The doors take the front of the depth. The body reaches `round` further than their rear face,
  // so the rounded edges overlap: a retro depth of 66 has doors from 53 and a body up to 59.
  const z: Span = [depth - (form === "retro" ? 13 : 7), depth];
  const door = (x: Span, y: Span, front?: Art) =>
    box(inset(x, 0.3), inset(y, 0.4), z, main, { round, front });
  const grip = (x: number, y: Span) =>
    rod(
      [
        [x, y[0], depth],
        [x, y[0], depth + 4],
        [x, y[1], depth + 4],
        [x, y[1], depth],
      ],
      2,
      isPale(main.colour) ? "#8d9298" : "#e6e8ea",
    );
  const display: Art = (across) =>
    rect(across / 2 - 7, 18, 14, 7, DARK, 1) + line(`M${across / 2 - 3} 21.5h6`, "#8fd3e8", 1.4);
  const dispenser: Art = (across) =>
    rect(across / 2 - 12, 50, 20, 36, DARK, 2) + rect(across / 2 - 9, 62, 14, 21, "#5b6067", 1);
  // Height of the gap between the two doors, counted from the floor. At 180 high it is 126 for
  // retro and 68.4 otherwise, and the grips are placed from it. The double form ignores it.
  const divide = height * (form === "retro" ? 0.7 : 0.38);
  return [
    legs("none", [3, width - 3], [3, depth - 8], 4, paints.steel),
    box([0, width], [3, height], [0, z[0] + round], tone(main.colour, -0.04), { round }),
    form === "double"
      ? [
          door([0, width / 2], [4, height], dispenser),
          door([width / 2, width], [4, height], display),
          grip(width / 2 - 4, [65, 135]),
          grip(width / 2 + 4, [65, 135]),
        ]
      : [
          door([0, width], [4, divide]),
          door([0, width], [divide, height], form ? undefined : display),
          grip(8, [divide - 32, divide - 8]),
          grip(8, [divide + 8, divide + (form ? 24 : 48)]),
        ],
  ];
}

export function oven({ width, depth, height, main, form }: Piece): Solids {
  if (form !== "cooker") {
    return [
      box([2, width - 2], [0, height - 2], [0, depth - 2], paints.steel),
      box([0, width], [0, height], [depth - 2, depth], main, { front: ovenFront }),
    ];
  }
  return [
    legs("thin", [5, width - 5], [5, depth - 5], 6, paints.steel),
    box([0, width], [5, height], [0, depth], main, {
      round: 1,
      top: hob,
      // The lowest 18 of the face are kept for a drawer. With a height of 85 the face is 80, so
      // the oven is drawn 62 high, the drawer's edge lies at 63 and its handle at 69.
      front: (across, down) =>
        ovenFront(across, down - 18) +
        line(`M2 ${down - 17}h${across - 4}M${across / 2 - 9} ${down - 11}h18`, "#0005", 0.8),
    }),
  ];
}

/** Shown open and loaded: closed, it is a box like any other. */
export function dishwasher({ width, depth, height, main }: Piece): Solids {
  const x = inset([0, width], 5);
  // `out` is how far the rack is pulled from the front and `size` the diameter of its plates. The
  // lower rack, 34 out with plates of 25, holds them from depth + 8 to depth + 33, just behind the
  // front rail. Every third plate is blue, starting with the first.
  const rack = (y: number, out: number, size: number) => {
    const rail = (up: number) =>
      rod(
        [
          [x[0], up, depth],
          [x[0], up, depth + out],
          [x[1], up, depth + out],
          [x[1], up, depth],
        ],
        0.8,
        "#7c8186",
      );
    return [
      spread(inset(x, 2), Math.round(width / 9)).map((across, index) =>
        cheek(
          arc([depth + out - size / 2 - 1, y + size / 2], size, size, 360, 20),
          [across, across + 0.8],
          index % 3 ? "#ffffff" : "#7d9fc0",
        ),
      ),
      [rail(y), rail(y + 5), rail(y + 10)],
    ];
  };
  // The open door lies flat with its top at 13, just under the lower rack at 15. It has to precede
  // the racks, which would otherwise vanish behind it.
  return [
    box([0, width], [0, height], [0, depth], main, {
      round: 0.8,
      front: layers(
        controls,
        withMargin(3, (across, down) => rect(0, 9, across, down - 17, "#565b61", 1.5)),
      ),
    }),
    moved(
      [0, 9, depth],
      box([0, width], [0, 4], [0, 56], main, {
        round: 1,
        top: withMargin(3, (across, near) => rect(0, 0, across, near, "#c5c9cd", 2)),
      }),
    ),
    rack(15, 34, 25),
    rack(50, 16, 15),
  ];
}
