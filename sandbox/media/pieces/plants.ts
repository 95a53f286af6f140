/*
 * Draws potted plants and a vase with twigs, all of which get their foliage from one leaf
 * function. A plant's width sets its pot, and whatever height remains is shared out among stem and
 * leaves. Positions are worked out from the soil or the mouth, so the foliage follows when the pot
 * changes.
 */
import { type Art, line, shape } from "../solids/art";
import { sheet } from "../solids/blocks";
import { tone } from "../solids/paint";
import { bow, lathe, rod } from "../solids/rounds";
import { onCircle, type Point, plus, type Solids, spread, tilted } from "../solids/space";
import { wicker } from "./lamps";
import { type Piece, paints } from "./piece";

/** A leaf that grows from a point, turned to the left by some degrees. */
function leaf(from: Point, degrees: number, length: number, width: number, light: number): Solids {
  const colour = tone(paints.leaf, light);
  const blade: Art = () =>
    shape(
      `M${width / 2} ${length}C${-width * 0.2} ${length * 0.7} 0 ${length * 0.2} ${width / 2} 0C${width} ${length * 0.2} ${width * 1.2} ${length * 0.7} ${width / 2} ${length}`,
      colour,
    ) + line(`M${width / 2} ${length}V${length * 0.2}`, "#fff4", width * 0.04);
  // The sheet is placed by its upper left corner, hence the shift by half a width and a full
  // length. That brings the foot of the blade onto `from`, which is also the pivot of the tilt.
  return tilted(degrees, from, sheet(plus(from, [-width / 2, length, 0]), width, length, blade));
}

export function plant({ width, height, form, main, material }: Piece): Solids {
  const radius = width / 2;
  const soil: Point = [radius, width * 0.92, radius];
  const above = (y: number, right = 0) => plus(soil, [right, y, 0]);
  // The pot is nearly as tall as it is wide, so a plant 120 high in a pot of 30 has 90 left to
  // grow in.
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
  // Neighbouring leaves get different shades, repeating after three.
  const light = (index: number) => [-0.18, 0.1, -0.04][index % 3] ?? 0;
  if (form === "cactus") {
    const arm = (right: number, y: number) =>
      bow([above(y), above(y, right), above(y + 8, right)], 4, paints.leaf);
    // The stem comes after the arms and covers the ends where they join it.
    return [pot, arm(-7, 7), arm(7, 11), rod([above(2.5), above(tall - 2)], 6.4, paints.leaf)];
  }
  if (form === "palm") {
    return [
      pot,
      isBasket && wicker([radius, 0, radius], radius, soil[1], main.colour),
      [26, -28, 14, -16, 3, 38, -40].map((degrees, index) => {
        // Zero degrees points straight up and positive ones to the left. Stalks shorten as they
        // lean: at 3 degrees the length is about 0.56 of `tall`, at 40 about 0.27.
        const [up, left] = onCircle(degrees, tall * (0.58 - Math.abs(degrees) / 130));
        return [
          rod([soil, above(up, -left)], 1, paints.leaf),
          leaf(above(up, -left), degrees * 1.5, tall * 0.46, 17, light(index)),
        ];
      }),
    ];
  }
  // Leaves change sides with the index and rise towards the top: the lowest leans 80 degrees, the
  // ninth 8.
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
  // The twigs stand 14 above the mouth, so the drawing is taller than `height`. Leaf positions use
  // the same slope as the twig, which keeps them attached to it.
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
