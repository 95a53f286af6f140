/*
 * Sets the closed vocabulary in which models and articles are described: colours, materials,
 * energy classes, brands and sizes. Three types are derived from the keys of the tables, so a new
 * entry there widens its type as well. `satisfies` checks the entries yet keeps their literal
 * keys; an annotation as a record of strings would turn those types into plain `string`.
 */
import type { Text } from "@sandbox/texts/text";

/** The keys serve as the ids of a listing's filter values, which must hold no hyphen. */
export const colours = {
  white: { name: { de: "Weiß", en: "White" }, webColor: "#fafafa" },
  beige: { name: { de: "Beige", en: "Beige" }, webColor: "#d6c3a5" },
  natural: { name: { de: "Natur", en: "Natural" }, webColor: "#d2a56d" },
  brown: { name: { de: "Braun", en: "Brown" }, webColor: "#8f5c3a" },
  grey: { name: { de: "Grau", en: "Grey" }, webColor: "#92979c" },
  black: { name: { de: "Schwarz", en: "Black" }, webColor: "#3d3f44" },
  blue: { name: { de: "Blau", en: "Blue" }, webColor: "#587ca0" },
  petrol: { name: { de: "Petrol", en: "Teal" }, webColor: "#3d7f83" },
  green: { name: { de: "Grün", en: "Green" }, webColor: "#6f9473" },
  yellow: { name: { de: "Gelb", en: "Yellow" }, webColor: "#dfab45" },
  red: { name: { de: "Rot", en: "Red" }, webColor: "#bf5b42" },
  rose: { name: { de: "Rosa", en: "Pink" }, webColor: "#dba5a0" },
} satisfies Record<string, { name: Text; webColor: string }>;

export const materials = {
  fabric: { de: "Webstoff", en: "Fabric" },
  velvet: { de: "Samt", en: "Velvet" },
  cord: { de: "Cord", en: "Corduroy" },
  leather: { de: "Leder", en: "Leather" },
  wool: { de: "Wolle", en: "Wool" },
  cotton: { de: "Baumwolle", en: "Cotton" },
  oak: { de: "Eiche massiv", en: "Solid oak" },
  wood: { de: "Holzwerkstoff", en: "Engineered wood" },
  metal: { de: "Metall", en: "Metal" },
  rattan: { de: "Polyrattan", en: "Rattan" },
  ceramic: { de: "Keramik", en: "Ceramic" },
  glass: { de: "Glas", en: "Glass" },
} satisfies Record<string, Text>;

export const energyColours = {
  A: "#00a651",
  B: "#50b848",
  C: "#bfd730",
  D: "#fff200",
  E: "#fdb913",
  F: "#f37021",
  G: "#ed1c24",
};

export type Colour = keyof typeof colours;
export type Material = keyof typeof materials;
export type EnergyClass = keyof typeof energyColours;
/**
 * No table stands behind these names, so a new brand has to be added here before a product can
 * carry it.
 */
export type Maker = "Halmgard" | "Velmora" | "Brunnfels" | "Kalmea" | "Torvane" | "Lindmoor";

/** In centimetres. */
export interface Size {
  width: number;
  /**
   * For a round model `sizeOf` makes it follow the width: 210301 has widths 80 and 100 and depth
   * 80, so its wider size is 100 by 100.
   */
  depth: number;
  height: number;
}
