import type { Text } from "@sandbox/texts/text";
import type { Kind } from "./kinds";
import type { Colour, Maker, Material } from "./properties";

/** A design that is made in some colours and widths. */
export interface Model {
  /** Six digits, with which the codes of its articles begin. */
  code: string;
  series: string;
  name: Text;
  category: string;
  kind: Kind;
  brand: Maker;
  material: Material;
  /** Of the first width, in euros. */
  price: number;
  widths: [number, ...number[]];
  depth: number;
  height: number;
  colours: Colour[];
  look: Look;
}

/** What tells a model from the others of its kind in a picture. Each kind reads what concerns it. */
// biome-ignore format: the words of one family stand on one line
export interface Look {
  form?:
    | "round" | "oval" | "arch" | "frame" | "stand"
    | "left" | "right" | "both" | "daybed" | "shell"
    | "boxspring" | "house" | "bunk" | "cot"
    | "sliding" | "retro" | "double" | "cooker"
    | "dome" | "cone" | "drum" | "globe" | "trio" | "arc" | "tripod" | "task"
    | "plates" | "mugs" | "glasses" | "pot" | "palm" | "fig" | "cactus";
  arms?: "none" | "block" | "wide" | "slim" | "round" | "rolled" | "flared" | "high" | "frame";
  back?:
    | "none" | "plain" | "cushions" | "pillows" | "headrests" | "channels" | "buttons" | "camel" | "wings"
    | "spindles" | "ladder" | "cane";
  legs?: "none" | "tapered" | "block" | "thin" | "hairpin" | "sled" | "bun" | "pedestal" | "trestle" | "lift";
  /** Columns from left to right: "D" a door, "M" a mirror, "G" glass, "O" open, a digit that many drawers. */
  fronts?: string;
  handles?: "none" | "knob" | "bar";
  pattern?: "stripes" | "checks" | "diamonds" | "dots" | "border" | "arches" | "slats" | "cane";
  /** Of legs and frames; oak when not given. */
  trim?: "walnut" | "black" | "brass" | "steel" | "white" | "same";
  /** Of the cushions that lie on it. */
  accent?: Colour;
}

type Row = [
  code: string,
  series: string,
  brand: Maker,
  material: Material,
  price: number,
  size: [widths: number | Model["widths"], depth: number, height: number],
  colours: Colour[],
  look?: Look,
];

/** Models that bear one title. Their own name follows it, or stands in the place of its "*". */
export function models(category: string, kind: Kind, de: string, en: string, rows: Row[]): Model[] {
  return rows.map(([code, series, brand, material, price, [widths, depth, height], colours, look = {}]) => {
    const named = (title: string) =>
      title.includes("*") ? title.replace("*", series) : `${title} ${series}`;
    return {
      ...{ code, series, category, kind, brand, material, price, depth, height, colours, look },
      name: { de: named(de), en: named(en) },
      widths: typeof widths === "number" ? [widths] : widths,
    };
  });
}
