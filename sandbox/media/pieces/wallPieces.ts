/*
 * Builds what hangs on a wall: a body with a flat drawing on its front. Bodies count y upwards
 * from the lower edge, while drawings count downwards from the upper left corner, which is why the
 * sheets start at the full height.
 */
import { type Art, circle, line, rect, withMargin } from "../solids/art";
import { arc, box, sheet, slab } from "../solids/blocks";
import { onCircle, type Solids, spread } from "../solids/space";
import { cabinet } from "./cabinets";
import { arches } from "./patterns";
import { type Piece, paints } from "./piece";

export function mirror(piece: Piece): Solids {
  const { width, height, depth, form, main } = piece;
  if (!form) return cabinet({ ...piece, trim: "same", handles: "none" });
  // All margins share the arc's centre, so the rim is equally wide all round. At 60 by 100 the
  // arch centres at y = 70 and tops out at 100, or at 97.4 for the glass with its margin of 2.6.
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
  return [
    slab(outline(0), [0, depth], main.colour),
    slab(outline(2.6), [depth, depth + 0.05], paints.glass, 0),
    sheet([0, height, depth], width, height, gleam),
  ];
}

export function clock({ width, depth, main }: Piece): Solids {
  const centre = width / 2;
  // An array inside a template is joined by a comma, which gives the x,y that path data accepts.
  const hand = (degrees: number, from: number, to: number) =>
    `M${onCircle(degrees, from).map((value) => value + centre)}L${onCircle(degrees, to).map((value) => value + centre)}`;
  const marks = spread([-15, 345], 12).map((degrees) => hand(degrees, centre * 0.68, centre * 0.78));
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
    // A picture of 50 by 64 leaves its motif 38 by 52.
    front: (across, down) =>
      rect(1.6, 1.6, across - 3.2, down - 3.2, "#fdfcf9") + withMargin(6, motif)(across, down),
  });

export const print = ({ width, height, main }: Piece) => framed(width, height, arches(main.colour));
