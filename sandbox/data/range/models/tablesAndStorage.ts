import { type Model, models } from "../model";

/** Tables, desks, cupboards and shelves. */
// biome-ignore format: a table, one model a line
export const tablesAndStorage: Model[] = [
  ...models("C1C3", "table", "Couchtisch *, rund", "Round coffee table *", [
    ["210301", "Silmor", "Halmgard", "oak", 249, [[80, 100], 80, 42], ["natural", "brown"], { form: "round", legs: "tapered", trim: "same" }],
  ]),
  ...models("C1C3", "table", "Beistelltisch", "Side table", [
    ["210302", "Kasimo", "Velmora", "metal", 79.9, [45, 45, 50], ["green", "black", "red"], { form: "round", legs: "pedestal", trim: "same" }],
  ]),
  ...models("C1C3", "table", "Couchtisch", "Coffee table", [
    ["210303", "Ferrolo", "Torvane", "wood", 149, [110, 60, 40], ["natural", "black"], { legs: "sled", trim: "black" }],
    ["210304", "Luneta", "Halmgard", "oak", 329, [110, 58, 44], ["natural", "white"], { legs: "tapered", fronts: "2" }],
    ["210305", "Opalia", "Velmora", "ceramic", 379, [118, 62, 38], ["white", "green"], { form: "oval", legs: "hairpin", trim: "brass" }],
  ]),
  ...models("C2C1", "table", "Esstisch *, ausziehbar", "Extending table *", [
    ["220101", "Felsano", "Brunnfels", "oak", 1090, [[180, 220], 95, 76], ["natural", "brown"], { legs: "block", trim: "same" }],
  ]),
  ...models("C2C1", "table", "Esstisch", "Dining table", [
    ["220102", "Vintoro", "Velmora", "wood", 399, [[140, 160], 80, 75], ["white", "black"], { legs: "tapered" }],
    ["220103", "Rondavo", "Brunnfels", "wood", 549, [110, 110, 75], ["white", "natural"], { form: "round", legs: "pedestal", trim: "same" }],
    ["220104", "Ferrolo", "Torvane", "oak", 799, [200, 100, 76], ["natural", "brown"], { legs: "trestle", trim: "black" }],
  ]),
  ...models("C7C2", "table", "Gartentisch", "Garden table", [
    ["270202", "Terrazza", "Lindmoor", "oak", 449, [160, 90, 74], ["natural", "grey"], { legs: "trestle", pattern: "slats", trim: "same" }],
    ["270203", "Bistrano", "Torvane", "metal", 89.9, [70, 70, 72], ["green", "yellow"], { form: "round", legs: "hairpin", trim: "same" }],
  ]),
  ...models("C6C1", "desk", "Schreibtisch *, höhenverstellbar", "Standing desk *", [
    ["260101", "Skriva", "Halmgard", "wood", 599, [[160, 180], 80, 104], ["natural", "white"], { legs: "lift", trim: "black" }],
  ]),
  ...models("C6C1", "desk", "Schreibtisch", "Desk", [
    ["260102", "Luneta", "Halmgard", "oak", 449, [120, 60, 76], ["natural", "green"], { legs: "tapered", fronts: "2" }],
    ["260103", "Kontora", "Torvane", "wood", 279, [150, 70, 75], ["white", "black"], { legs: "sled", fronts: "3", trim: "black" }],
  ]),
  ...models("C10C2", "desk", "Kinderschreibtisch", "Child's desk", [
    ["300201", "Traumino", "Brunnfels", "wood", 149, [90, 55, 62], ["rose", "blue", "white"], { legs: "block", fronts: "1" }],
    ["300202", "Wachsmit", "Lindmoor", "wood", 229, [110, 60, 68], ["green", "yellow"], { legs: "lift", trim: "white" }],
  ]),
  ...models("C1C4", "cabinet", "Lowboard", "Lowboard", [
    ["210401", "Luneta", "Halmgard", "oak", 579, [180, 42, 48], ["natural", "white", "green"], { fronts: "DOD", legs: "tapered" }],
    ["210402", "Rillano", "Velmora", "wood", 449, [[160, 200], 40, 50], ["black", "beige"], { fronts: "DDD", pattern: "slats", handles: "none", legs: "thin", trim: "black" }],
    ["210403", "Kontora", "Torvane", "wood", 169, [140, 40, 42], ["white", "grey"], { fronts: "2O2", handles: "bar", legs: "none", trim: "same" }],
  ]),
  ...models("C1C5", "shelf", "Bücherregal", "Bookcase", [
    ["210501", "Orvano", "Brunnfels", "wood", 199, [[90, 130], 32, 200], ["white", "natural", "black"], { fronts: "OO", legs: "none", trim: "same" }],
  ]),
  ...models("C1C5", "shelf", "Regal", "Shelf", [
    ["210502", "Ferrolo", "Torvane", "metal", 159, [100, 36, 176], ["natural", "black"], { form: "frame", trim: "black" }],
    ["210503", "Kubano", "Halmgard", "wood", 129, [148, 38, 112], ["green", "white", "yellow"], { fronts: "OOOO", legs: "block", trim: "same" }],
  ]),
  ...models("C1C6", "cabinet", "Vitrine * mit Licht", "Glass cabinet * with light", [
    ["210601", "Rovanna", "Halmgard", "wood", 999, [98, 40, 190], ["blue", "white"], { fronts: "GG", legs: "block", trim: "same" }],
  ]),
  ...models("C1C6", "cabinet", "Vitrine", "Glass cabinet", [
    ["210602", "Ferrolo", "Torvane", "metal", 379, [62, 38, 162], ["black", "green"], { fronts: "G", legs: "thin", trim: "same" }],
  ]),
  ...models("C1C6", "wallUnit", "Wohnwand", "Wall unit", [
    ["210603", "Luneta", "Halmgard", "oak", 1499, [280, 42, 188], ["natural", "white"], { fronts: "DOD", legs: "tapered" }],
    ["210604", "Rillano", "Velmora", "wood", 1199, [300, 40, 180], ["black", "beige"], { fronts: "DDD", pattern: "slats", handles: "none", legs: "none", trim: "walnut" }],
  ]),
  ...models("C2C3", "cabinet", "Sideboard", "Sideboard", [
    ["220301", "Luneta", "Halmgard", "oak", 749, [160, 42, 82], ["natural", "white", "green"], { fronts: "D3D", legs: "tapered" }],
    ["220302", "Vienella", "Halmgard", "wood", 529, [150, 42, 78], ["black", "natural"], { fronts: "DDD", pattern: "cane", legs: "thin", trim: "same" }],
    ["220303", "Rillano", "Velmora", "wood", 649, [180, 44, 76], ["petrol", "red"], { fronts: "DDDD", pattern: "slats", handles: "none", legs: "sled", trim: "black" }],
  ]),
  ...models("C2C3", "cabinet", "Kommode", "Chest of drawers", [
    ["220304", "Hemsby", "Lindmoor", "wood", 299, [[84, 124], 46, 96], ["white", "blue"], { fronts: "4", legs: "bun", trim: "same" }],
  ]),
  ...models("C3C3", "wardrobe", "Schwebetürenschrank", "Sliding wardrobe", [
    ["230301", "Grandoro", "Velmora", "wood", 1149, [[250, 300], 68, 216], ["white", "grey"], { form: "sliding", fronts: "DMD", handles: "none", legs: "none", trim: "same" }],
  ]),
  ...models("C3C3", "wardrobe", "Kleiderschrank", "Wardrobe", [
    ["230302", "Hemsby", "Lindmoor", "wood", 549, [146, 58, 198], ["white", "green", "blue"], { fronts: "DDD", pattern: "border", legs: "bun", trim: "same" }],
    ["230303", "Vienella", "Halmgard", "oak", 799, [104, 56, 188], ["natural", "black"], { fronts: "DD", pattern: "cane", legs: "tapered", trim: "same" }],
    ["230304", "Kontora", "Torvane", "wood", 329, [180, 56, 204], ["beige", "white"], { fronts: "DMMD", handles: "bar", legs: "none" }],
  ]),
  ...models("C3C4", "cabinet", "Nachttisch", "Bedside table", [
    ["230401", "Somnara", "Halmgard", "wood", 79.9, [46, 38, 44], ["grey", "white"], { fronts: "2", handles: "bar", legs: "block", trim: "same" }],
    ["230402", "Luneta", "Halmgard", "oak", 159, [44, 36, 56], ["natural", "green", "rose"], { fronts: "1", legs: "tapered" }],
    ["230403", "Vienella", "Halmgard", "wood", 119, [42, 36, 58], ["black", "natural"], { fronts: "D", pattern: "cane", legs: "thin", trim: "same" }],
  ]),
  ...models("C5C1", "washstand", "Waschtisch", "Washstand", [
    ["250101", "Aquena", "Kalmea", "wood", 449, [[80, 120], 46, 86], ["white", "petrol"], { fronts: "2", handles: "bar", legs: "thin", trim: "steel" }],
    ["250102", "Rillano", "Velmora", "oak", 699, [100, 48, 92], ["natural", "green"], { form: "round", fronts: "DD", pattern: "slats", handles: "none", legs: "sled", trim: "black" }],
  ]),
  ...models("C6C3", "cabinet", "Aktenschrank", "Filing cabinet", [
    ["260301", "Kontora", "Torvane", "metal", 199, [46, 60, 132], ["grey", "black", "red"], { fronts: "4", handles: "bar", legs: "none", trim: "same" }],
    ["260302", "Skriva", "Halmgard", "wood", 259, [120, 40, 114], ["white", "natural"], { fronts: "DOD", handles: "bar", legs: "none" }],
  ]),
  ...models("C10C3", "toyShelf", "Spielzeugregal", "Toy shelf", [
    ["300301", "Kunterbo", "Lindmoor", "wood", 89.9, [104, 34, 74], ["white", "blue", "yellow"], { fronts: "OOO", legs: "none", trim: "same" }],
    ["300302", "Traumino", "Brunnfels", "wood", 119, [64, 30, 112], ["rose", "green"], { form: "house", fronts: "OO", legs: "none", trim: "same" }],
  ]),
  ...models("C11C1", "coatRack", "Garderobe", "Coat rack", [
    ["310101", "Hakano", "Halmgard", "wood", 219, [95, 36, 195], ["petrol", "white", "natural"], { fronts: "DD", legs: "none" }],
  ]),
  ...models("C11C1", "coatRack", "Kleiderständer", "Coat stand", [
    ["310102", "Astano", "Lindmoor", "wood", 59.9, [50, 50, 178], ["natural", "black"], { form: "stand", trim: "same" }],
  ]),
  ...models("C11C2", "shoeCabinet", "Schuhschrank", "Shoe cabinet", [
    ["310201", "Hakano", "Halmgard", "wood", 149, [66, 26, 128], ["petrol", "white"], { fronts: "3", handles: "bar", legs: "block" }],
  ]),
  ...models("C11C2", "shoeCabinet", "Schuhregal", "Shoe rack", [
    ["310202", "Ferrolo", "Torvane", "metal", 49.9, [80, 30, 56], ["natural", "black"], { form: "frame", trim: "black" }],
  ]),
];
