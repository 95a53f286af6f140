import { type Model, models } from "../model";

/** Beds, kitchens and their appliances. */
// biome-ignore format: a table, one model a line
export const bedsAndKitchens: Model[] = [
  ...models("C3C1C1", "bed", "Boxspringbett", "Box spring bed", [
    ["230101", "Somnara", "Halmgard", "fabric", 1799, [[180, 200], 210, 118], ["grey", "beige", "blue"], { form: "boxspring", back: "cushions", legs: "block", trim: "black", accent: "yellow" }],
    ["230104", "Marquesa", "Brunnfels", "velvet", 2299, [180, 214, 132], ["green", "rose"], { form: "boxspring", back: "buttons", legs: "bun", trim: "walnut", accent: "beige" }],
  ]),
  ...models("C3C1C2", "bed", "Polsterbett", "Upholstered bed", [
    ["230102", "Vellina", "Velmora", "velvet", 699, [[140, 180], 212, 104], ["rose", "petrol"], { back: "channels", legs: "thin", trim: "brass", accent: "grey" }],
    ["230105", "Nuvora", "Velmora", "wool", 899, [160, 216, 110], ["beige", "yellow", "blue"], { back: "camel", legs: "none", accent: "red" }],
  ]),
  ...models("C3C1C3", "bed", "Bett * aus Eiche", "Oak bed *", [
    ["230103", "Felsano", "Brunnfels", "oak", 990, [[180, 200], 208, 92], ["natural", "brown"], { back: "ladder", legs: "block", trim: "same", accent: "green" }],
  ]),
  ...models("C3C1C3", "bed", "Holzbett", "Wooden bed", [
    ["230106", "Pinnby", "Lindmoor", "wood", 349, [140, 206, 100], ["white", "black"], { back: "spindles", legs: "tapered", trim: "same", accent: "blue" }],
    ["230107", "Vienella", "Halmgard", "wood", 649, [160, 208, 104], ["natural", "black"], { back: "cane", legs: "tapered", trim: "same", accent: "rose" }],
  ]),
  ...models("C10C1", "bed", "Kinderbett", "Child's bed", [
    ["300101", "Traumino", "Brunnfels", "wood", 289, [90, 200, 150], ["yellow", "white", "green"], { form: "house", back: "ladder", legs: "block", trim: "same", accent: "blue" }],
  ]),
  ...models("C10C1", "bed", "Etagenbett", "Bunk bed", [
    ["300102", "Kunterbo", "Lindmoor", "wood", 479, [90, 204, 160], ["white", "blue"], { form: "bunk", back: "ladder", legs: "block", trim: "same", accent: "red" }],
  ]),
  ...models("C10C1", "bed", "Gitterbett", "Cot", [
    ["300103", "Lullino", "Lindmoor", "wood", 189, [70, 140, 88], ["white", "natural"], { form: "cot", trim: "same", accent: "rose" }],
  ]),
  ...models("C3C2", "mattress", "Kaltschaummatratze", "Foam mattress", [
    ["230201", "Wolkara", "Halmgard", "fabric", 349, [[90, 140, 180], 200, 22], ["white"], { pattern: "diamonds", accent: "petrol" }],
  ]),
  ...models("C3C2", "mattress", "Taschenfederkernmatratze", "Pocket spring mattress", [
    ["230202", "Somnara", "Halmgard", "cotton", 549, [[90, 140, 180], 200, 30], ["white"], { pattern: "dots", accent: "blue" }],
  ]),
  ...models("C4C1", "kitchen", "Küchenzeile", "Fitted kitchen", [
    ["240101", "Hemsby", "Lindmoor", "wood", 2799, [[240, 300], 60, 210], ["green", "white"], { pattern: "border" }],
    ["240102", "Linearo", "Kalmea", "wood", 3499, [300, 60, 214], ["black", "beige", "blue"], { form: "double", handles: "bar", trim: "white" }],
  ]),
  ...models("C4C2C1", "fridge", "Kühl-Gefrier-Kombination * 320", "Fridge-freezer * 320", [
    ["240201", "Polara", "Kalmea", "metal", 849, [60, 66, 186], ["grey", "white", "black"]],
  ]),
  ...models("C4C2C1", "fridge", "Retro-Kühlschrank", "Retro fridge", [
    ["240203", "Frostella", "Torvane", "metal", 649, [58, 62, 146], ["red", "beige", "petrol"], { form: "retro" }],
  ]),
  ...models("C4C2C1", "fridge", "Side-by-Side-Kühlschrank * 540", "Side-by-side fridge * 540", [
    ["240204", "Polara", "Kalmea", "metal", 1399, [91, 70, 179], ["grey", "black"], { form: "double" }],
  ]),
  ...models("C4C2C2", "oven", "Einbaubackofen", "Built-in oven", [
    ["240205", "Calora", "Kalmea", "metal", 449, [60, 55, 60], ["grey", "black"]],
  ]),
  ...models("C4C2C2", "oven", "Standherd", "Cooker", [
    ["240206", "Calora", "Kalmea", "metal", 599, [[60, 90], 60, 88], ["white", "red"], { form: "cooker" }],
  ]),
  ...models("C4C2C3", "dishwasher", "Geschirrspüler * 60", "Dishwasher * 60", [
    ["240202", "Spulora", "Kalmea", "metal", 449, [60, 60, 82], ["white", "grey"]],
  ]),
  ...models("C4C2C3", "dishwasher", "Geschirrspüler * 45", "Slim dishwasher * 45", [
    ["240207", "Spulora", "Kalmea", "metal", 399, [45, 60, 82], ["black", "white"]],
  ]),
];
