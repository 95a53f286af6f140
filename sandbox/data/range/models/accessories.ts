import { type Model, models } from "../model";

/** Lamps, textiles and the small things of a home. */
// biome-ignore format: a table, one model a line
export const accessories: Model[] = [
  ...models("C8C1", "pendant", "Pendelleuchte", "Pendant light", [
    ["280101", "Glimora", "Velmora", "metal", 89.9, [38, 38, 120], ["yellow", "black", "green"], { form: "dome" }],
    ["280102", "Lunara", "Torvane", "glass", 149, [70, 22, 110], ["white", "rose"], { form: "trio", trim: "brass" }],
    ["280103", "Flechta", "Lindmoor", "rattan", 69.9, [46, 46, 120], ["natural", "black"], { form: "drum", trim: "black" }],
    ["280104", "Konoa", "Halmgard", "metal", 39.9, [28, 28, 110], ["red", "white", "petrol"], { form: "cone" }],
  ]),
  ...models("C8C2", "floorLamp", "Stehleuchte", "Floor lamp", [
    ["280201", "Bogenda", "Velmora", "metal", 199, [95, 36, 168], ["petrol", "yellow", "black"], { form: "arc", trim: "brass" }],
    ["280202", "Trivo", "Lindmoor", "cotton", 119, [52, 52, 150], ["white", "grey", "green"], { form: "tripod" }],
    ["280203", "Hemsby", "Lindmoor", "cotton", 89.9, [44, 44, 156], ["beige", "rose"], { form: "cone", trim: "black" }],
  ]),
  ...models("C8C3", "tableLamp", "Tischleuchte", "Table lamp", [
    ["280301", "Fungo", "Velmora", "metal", 49.9, [28, 28, 36], ["red", "white", "green"], { form: "dome", trim: "same" }],
    ["280302", "Amfora", "Brunnfels", "ceramic", 79.9, [32, 32, 52], ["blue", "beige"], { form: "cone" }],
    ["280303", "Skriva", "Halmgard", "metal", 34.9, [38, 17, 46], ["black", "yellow"], { form: "task", trim: "same" }],
    ["280304", "Lunara", "Torvane", "glass", 44.9, [22, 22, 30], ["white"], { form: "globe", trim: "brass" }],
  ]),
  ...models("C9C1", "rug", "Hochflorteppich", "Deep-pile rug", [
    ["290101", "Nordano", "Halmgard", "wool", 329, [200, 290, 3], ["beige", "grey", "white"], { pattern: "diamonds" }],
  ]),
  ...models("C9C1", "tiles", "Teppichfliesen", "Carpet tiles", [
    ["290102", "Fliesano", "Halmgard", "wool", 29.9, [50, 50, 1], ["green", "grey", "blue"]],
  ]),
  ...models("C9C1", "rug", "Teppich", "Rug", [
    ["290103", "Samira", "Brunnfels", "wool", 449, [[160, 200], 230, 1], ["red", "blue"], { pattern: "border" }],
    ["290104", "Strandby", "Lindmoor", "cotton", 79.9, [140, 200, 1], ["petrol", "yellow"], { pattern: "stripes" }],
    ["290105", "Rondavo", "Brunnfels", "wool", 129, [150, 150, 1], ["natural", "rose"], { form: "round" }],
  ]),
  ...models("C9C2", "cushion", "Zierkissen", "Cushion", [
    ["290201", "Kuschelo", "Velmora", "velvet", 14.9, [50, 15, 50], ["yellow", "petrol", "rose", "green"]],
    ["290202", "Arkado", "Torvane", "cotton", 19.9, [45, 14, 45], ["red", "blue"], { pattern: "arches" }],
    ["290203", "Strandby", "Lindmoor", "cotton", 8.9, [60, 14, 40], ["blue", "beige"], { pattern: "stripes" }],
  ]),
  ...models("C9C2", "throw", "Wolldecke", "Wool throw", [
    ["290204", "Hochmoor", "Brunnfels", "wool", 69.9, [130, 170, 1], ["green", "red", "grey"], { pattern: "checks" }],
  ]),
  ...models("C9C3", "bedLinen", "Bettwäsche", "Bed linen", [
    ["290301", "Strandby", "Lindmoor", "cotton", 39.9, [[140, 200], 200, 1], ["blue", "green"], { pattern: "stripes" }],
    ["290302", "Tupfina", "Velmora", "cotton", 29.9, [140, 200, 1], ["rose", "yellow"], { pattern: "dots" }],
    ["290303", "Hochmoor", "Brunnfels", "cotton", 49.9, [140, 200, 1], ["red", "grey"], { pattern: "checks" }],
  ]),
  ...models("C5C3", "towels", "Handtuch-Set", "Towel set", [
    ["250301", "Frottano", "Lindmoor", "cotton", 24.9, [50, 100, 1], ["petrol", "white", "rose", "yellow"]],
  ]),
  ...models("C5C3", "rug", "Badematte", "Bath mat", [
    ["250302", "Frottano", "Lindmoor", "cotton", 17.9, [50, 80, 2], ["blue", "beige"], { pattern: "dots" }],
  ]),
  ...models("C5C2", "mirror", "Wandspiegel", "Wall mirror", [
    ["250201", "Rondavo", "Brunnfels", "oak", 129, [70, 3, 70], ["natural", "black"], { form: "round" }],
    ["250202", "Arkado", "Torvane", "metal", 159, [60, 3, 110], ["yellow", "black"], { form: "arch" }],
  ]),
  ...models("C5C2", "mirror", "Spiegelschrank", "Mirror cabinet", [
    ["250203", "Aquena", "Kalmea", "wood", 229, [[80, 120], 16, 68], ["white", "natural"], { fronts: "MM" }],
  ]),
  ...models("C4C3", "tableware", "Tafelservice *, 12-teilig", "Dinner set *, 12 pieces", [
    ["240301", "Amfora", "Brunnfels", "ceramic", 59.9, [27, 27, 12], ["blue", "white", "green"], { form: "plates" }],
  ]),
  ...models("C4C3", "tableware", "Becher *, 2 Stück", "Mugs *, set of 2", [
    ["240302", "Morgana", "Lindmoor", "ceramic", 12.9, [9, 9, 10], ["yellow", "rose", "petrol"], { form: "mugs" }],
  ]),
  ...models("C4C3", "tableware", "Weingläser *, 3 Stück", "Wine glasses *, set of 3", [
    ["240303", "Klarino", "Velmora", "glass", 19.9, [9, 9, 22], ["white", "green"], { form: "glasses" }],
  ]),
  ...models("C4C3", "tableware", "Schmortopf", "Casserole", [
    ["240304", "Calora", "Kalmea", "metal", 79.9, [26, 26, 18], ["red", "black"], { form: "pot" }],
  ]),
  ...models("C7C3", "plant", "Übertopf * mit Pflanze", "Planter * with plant", [
    ["270301", "Floreno", "Brunnfels", "ceramic", 34.9, [28, 28, 95], ["red", "white", "petrol"], { form: "fig" }],
    ["270302", "Flechta", "Lindmoor", "rattan", 49.9, [34, 34, 120], ["natural", "black"], { form: "palm" }],
    ["270303", "Stachelo", "Velmora", "ceramic", 14.9, [16, 16, 40], ["rose", "yellow"], { form: "cactus" }],
  ]),
  ...models("C7C4", "parasol", "Sonnenschirm", "Parasol", [
    ["270401", "Solavita", "Brunnfels", "cotton", 129, [250, 250, 240], []],
  ]),
  ...models("C12", "vase", "Vase", "Vase", [
    ["320101", "Amfora", "Brunnfels", "ceramic", 24.9, [18, 18, 30], ["blue", "red", "white"], { form: "round" }],
    ["320102", "Klarino", "Velmora", "glass", 16.9, [12, 12, 34], ["green", "yellow"], { form: "cone" }],
  ]),
  ...models("C12", "candles", "Kerzenhalter *, 3 Stück", "Candlesticks *, set of 3", [
    ["320201", "Flamina", "Torvane", "metal", 22.9, [8, 8, 24], ["black", "yellow"]],
  ]),
  ...models("C12", "clock", "Wanduhr", "Wall clock", [
    ["320301", "Tickano", "Halmgard", "wood", 34.9, [34, 4, 34], ["natural", "petrol"]],
  ]),
  ...models("C12", "print", "Gerahmtes Bild", "Framed print", [
    ["320401", "Arkado", "Torvane", "wood", 44.9, [50, 3, 70], ["red", "petrol"], { pattern: "arches" }],
  ]),
];
