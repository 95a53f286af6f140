import type { Look, Model } from "@sandbox/data/range/model";
import { sizeOf } from "@sandbox/data/range/pictureNames";
import { type Colour, colours, type Material, type Size } from "@sandbox/data/range/properties";
import { type Art, bands, layers, stripes } from "../solids/art";
import type { Finish } from "../solids/blocks";

/** What a drawing is told of an article. Its left back corner on the floor is the origin. */
export interface Piece extends Size, Look {
  kind: Model["kind"];
  material: Material;
  /** Its cover or its paint. */
  main: Finish;
  /** Its legs and frame. */
  frame: Finish;
  /** What lies on it. */
  second: string;
  /** The mattress or the linen that a bed is shown with. */
  bedding?: Piece;
}

/** White is broken, so that light can still fall on it. */
export const paints = {
  white: "#f8f6f2",
  oak: "#d2a56d",
  walnut: "#7d5438",
  black: "#38393d",
  brass: "#c9a351",
  steel: "#b4b9be",
  glass: "#cfe0e4",
  leaf: "#5d8a5e",
};

export const paintOf = (colour: Colour) => (colour === "white" ? paints.white : colours[colour].webColor);

const GRAIN = ".3 2.6 .5 4.1 .2 1.3 .3 5.2";
export const grain = bands("#5a32101c", GRAIN);
export const weave = layers(stripes("#0002", ".5 2.6"), bands("#fff3", ".9 1.5"));

const textures: Partial<Record<Material, Art>> = { cord: stripes("#00000017", ".7 1.5") };

export function pieceOf(model: Model, colour: Colour, width: number): Piece {
  const { kind, material, look } = model;
  const isTimber =
    (material === "oak" || material === "wood") && (colour === "natural" || colour === "brown");
  const main = { colour: paintOf(colour), texture: isTimber ? grain : textures[material] };
  const frame = look.trim === "same" ? main : { colour: paints[look.trim ?? "oak"] };
  return {
    ...sizeOf(model, width),
    ...look,
    kind,
    material,
    main,
    frame,
    second: paintOf(look.accent ?? "beige"),
  };
}
