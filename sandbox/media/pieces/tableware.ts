/*
 * Models tableware mostly as turned bodies: a lathe takes pairs of radius and height above its
 * foot. Sets repeat one item, shifted sideways and a little in depth. Many parts meet at fixed
 * heights, so whoever changes one profile has to move the part that sits on it too.
 */
import { shape } from "../solids/art";
import { sheet } from "../solids/blocks";
import { tone } from "../solids/paint";
import { bow, cylinder, glow, lathe, rod } from "../solids/rounds";
import { moved, type Point, type Solids } from "../solids/space";
import { type Piece, paints } from "./piece";
import { bowl } from "./props";

/**
 * A height of 20 makes holders of 14, 20 and 9. The candle of 15 isn't scaled, and the flame hangs
 * down from top + 19 to end where the candle does. Below a height of about 11 the smallest profile
 * would run back down.
 */
export const candles = ({ width, height, main }: Piece): Solids =>
  [0.7, 1, 0.45].map((part, index) => {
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
      // The handle's ends at x = 4 are hidden in the wall as long as the radius is above 4.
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
      // The stem reaches 9.5 and the bowl starts at 9, so they overlap. The bowl's last ring ends
      // at the full height, which must be above 17 to clear the ring before it.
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
      // The heights are fixed: the body ends at 12, the lid runs from 12.3 to 15.3, and the knob
      // starts right there.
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
      // Plates are 1.7 high but stacked by 1.3, so each sinks into the one below. The large ones
      // end at 5.6, and the small ones start at 5.4.
      return [
        [0, 1, 2, 3].map((level) => dinnerPlate([0, level * 1.3, 0], radius, main.colour, paints.white)),
        [0, 1, 2].map((level) =>
          dinnerPlate([0, 5.4 + level * 1.3, 0], radius * 0.72, main.colour, paints.white),
        ),
        [0, 1, 2].map((level) => bowl([radius + 8, level * 2, 10], 7.5, main.colour)),
      ];
  }
}
