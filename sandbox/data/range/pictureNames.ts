import type { Model } from "./model";
import type { Colour, Size } from "./properties";

export const views = ["angle", "front", "side", "detail", "room", "measures"] as const;
export type ViewName = (typeof views)[number];

const seenFromTheSide: Model["kind"][] = [
  "sofa",
  "sofaBed",
  "armchair",
  "chair",
  "officeChair",
  "bed",
  "desk",
];

/** Shown folded, in sets or with what is not sold, so that lines around the drawing would mislead. */
// biome-ignore format: a list of words
const unmeasured: Model["kind"][] = [
  "sofaBed", "dishwasher", "pendant", "tiles", "throw", "towels", "bedLinen", "tableware", "plant", "vase", "candles",
];

/** The media host reads from such a name what to draw: "model-210101-petrol-214-front". */
export const pictureOf = (model: Model, colour: Colour, width: number, view: ViewName = "angle") =>
  `model-${model.code}-${colour}-${width}-${view}`;

export function picturesOf(model: Model, colour: Colour, width: number): string[] {
  const leftOut: ViewName[] = [seenFromTheSide.includes(model.kind) ? "detail" : "side"];
  if (unmeasured.includes(model.kind)) leftOut.push("measures");
  if (model.kind === "oven") leftOut.push("room");
  return views.filter((view) => !leftOut.includes(view)).map((view) => pictureOf(model, colour, width, view));
}

/** What is round stays round in every width. */
export const sizeOf = ({ widths, depth, height }: Model, width: number): Size => ({
  width,
  depth: depth === widths[0] ? width : depth,
  height,
});
