import { type Model, models } from "../model";

/** Sofas, armchairs and chairs. */
// biome-ignore format: a table, one model a line
export const seating: Model[] = [
  ...models("C1C1C2", "sofa", "Dreisitzer", "Three-seater", [
    ["210101", "Talvo", "Halmgard", "fabric", 1199, [[214, 244], 92, 84], ["petrol", "yellow", "grey", "beige"], { arms: "block", legs: "tapered", accent: "white" }],
    ["210105", "Aldwick", "Brunnfels", "leather", 2199, [[218, 248], 94, 76], ["brown", "black", "green"], { arms: "rolled", back: "buttons", legs: "bun", trim: "walnut" }],
    ["210106", "Molnia", "Velmora", "cord", 1099, [[236, 276], 104, 76], ["beige", "green", "red", "grey"], { arms: "wide", back: "pillows", legs: "none" }],
    ["210107", "Senvik", "Torvane", "fabric", 799, [198, 84, 80], ["grey", "blue", "green", "white"], { arms: "frame", legs: "tapered" }],
    ["210108", "Opalia", "Velmora", "velvet", 1349, [212, 88, 78], ["green", "blue", "rose", "yellow"], { arms: "round", back: "channels", legs: "thin", trim: "brass" }],
    ["210109", "Kantoro", "Torvane", "leather", 1899, [[224, 254], 92, 72], ["black", "brown", "white"], { arms: "slim", legs: "sled", trim: "steel" }],
    ["210110", "Hemsby", "Lindmoor", "cotton", 949, [208, 96, 88], ["white", "beige", "blue", "rose"], { arms: "rolled", back: "pillows", legs: "none", accent: "petrol" }],
    ["210111", "Relvano", "Halmgard", "fabric", 1499, [228, 98, 102], ["grey", "black", "petrol", "beige"], { arms: "wide", back: "headrests", legs: "thin", trim: "black" }],
    ["210112", "Vindra", "Lindmoor", "fabric", 879, [206, 86, 82], ["yellow", "petrol", "grey", "red"], { arms: "flared", back: "buttons", legs: "tapered", trim: "walnut" }],
    ["210113", "Blokka", "Torvane", "cord", 999, [[210, 280], 100, 70], ["red", "beige", "blue"], { arms: "none", back: "plain", legs: "none", accent: "yellow" }],
    ["210114", "Marquesa", "Brunnfels", "velvet", 1649, [204, 86, 94], ["red", "blue", "beige"], { arms: "rolled", back: "camel", legs: "tapered", trim: "walnut" }],
    ["210115", "Ostrel", "Halmgard", "wool", 1399, [216, 88, 74], ["white", "green", "grey", "blue"], { arms: "high", legs: "block", accent: "red" }],
    ["210116", "Nuvora", "Velmora", "wool", 1549, [232, 100, 74], ["white", "beige", "rose", "brown"], { arms: "round", back: "plain", legs: "none", accent: "green" }],
    ["210117", "Ferrolo", "Torvane", "fabric", 649, [190, 82, 78], ["black", "green", "yellow", "grey"], { arms: "frame", back: "pillows", legs: "thin", trim: "black" }],
    ["210118", "Strandby", "Lindmoor", "cotton", 1049, [212, 92, 86], ["blue", "beige", "green"], { arms: "slim", legs: "block", pattern: "stripes", accent: "white" }],
    ["210119", "Corvane", "Brunnfels", "leather", 1749, [220, 90, 80], ["brown", "red", "grey"], { arms: "block", back: "channels", legs: "hairpin", trim: "black" }],
  ]),
  ...models("C1C1C2", "sofa", "Zweisitzer", "Two-seater", [
    ["210102", "Brenka", "Velmora", "velvet", 649, [162, 84, 80], ["rose", "petrol", "yellow", "grey"], { arms: "round", back: "plain", legs: "tapered", trim: "brass", accent: "white" }],
    ["210120", "Talvo", "Halmgard", "fabric", 899, [164, 92, 84], ["petrol", "yellow", "grey", "beige"], { arms: "block", legs: "tapered" }],
    ["210121", "Perlina", "Velmora", "velvet", 599, [138, 76, 84], ["blue", "rose", "green", "beige"], { form: "shell", legs: "thin", trim: "brass" }],
    ["210122", "Morvik", "Brunnfels", "velvet", 849, [148, 86, 108], ["yellow", "green", "grey"], { arms: "rolled", back: "wings", legs: "tapered", trim: "walnut" }],
    ["210123", "Pikko", "Torvane", "fabric", 299, [[128, 148], 76, 76], ["grey", "red", "blue"], { arms: "none", back: "buttons", legs: "tapered" }],
    ["210124", "Aldwick", "Brunnfels", "leather", 1699, [168, 94, 76], ["brown", "red", "blue"], { arms: "rolled", back: "buttons", legs: "bun", trim: "walnut" }],
    ["210125", "Lyngmo", "Lindmoor", "wool", 779, [156, 82, 82], ["green", "white", "red", "black"], { arms: "frame", back: "spindles", legs: "tapered", accent: "yellow" }],
    ["210126", "Kubano", "Halmgard", "fabric", 549, [[152, 176], 84, 70], ["blue", "black", "beige"], { arms: "high", back: "plain", legs: "sled", trim: "black", accent: "rose" }],
    ["210127", "Belvira", "Brunnfels", "cotton", 929, [166, 88, 92], ["beige", "rose", "green"], { arms: "flared", back: "camel", legs: "bun", accent: "blue" }],
    ["210128", "Puffino", "Velmora", "cord", 699, [172, 98, 74], ["yellow", "brown", "white", "petrol"], { arms: "round", back: "pillows", legs: "bun" }],
    ["210129", "Relvano", "Halmgard", "leather", 1449, [178, 98, 102], ["black", "white", "brown"], { arms: "wide", back: "headrests", legs: "sled", trim: "steel" }],
    ["210130", "Fjella", "Lindmoor", "fabric", 479, [150, 80, 84], ["petrol", "grey", "rose", "yellow"], { arms: "flared", legs: "hairpin", trim: "black", accent: "beige" }],
  ]),
  ...models("C1C1C1", "sofa", "Ecksofa * mit Schlaffunktion", "Corner sofa * with bed", [
    ["210103", "Dovera", "Velmora", "fabric", 1999, [278, 198, 86], ["grey", "blue", "beige"], { form: "left", arms: "block", legs: "block", trim: "black", accent: "yellow" }],
  ]),
  ...models("C1C1C1", "sofa", "Ecksofa", "Corner sofa", [
    ["210131", "Talvo", "Halmgard", "fabric", 1799, [262, 164, 84], ["petrol", "yellow", "grey"], { form: "right", arms: "block", legs: "tapered", accent: "white" }],
    ["210132", "Molnia", "Velmora", "cord", 1649, [296, 176, 76], ["beige", "green", "red"], { form: "left", arms: "wide", back: "pillows", legs: "none" }],
    ["210133", "Kantoro", "Torvane", "leather", 2899, [272, 168, 72], ["brown", "black"], { form: "left", arms: "slim", legs: "sled", trim: "steel" }],
  ]),
  ...models("C1C1C1", "sofa", "Wohnlandschaft", "U-shaped sofa", [
    ["210134", "Relvano", "Halmgard", "fabric", 2499, [338, 186, 102], ["grey", "blue"], { form: "both", arms: "wide", back: "headrests", legs: "thin", trim: "black" }],
  ]),
  ...models("C1C1C3", "sofaBed", "Schlafsofa", "Sofa bed", [
    ["210104", "Nimbora", "Halmgard", "fabric", 749, [196, 96, 88], ["blue", "grey", "green"], { arms: "slim", legs: "block" }],
    ["210135", "Gastino", "Torvane", "cord", 499, [152, 92, 82], ["yellow", "beige", "red"], { arms: "none", back: "plain", legs: "block", trim: "black" }],
  ]),
  ...models("C1C1C3", "sofaBed", "Tagesbett", "Daybed", [
    ["210136", "Lyngmo", "Lindmoor", "wool", 629, [204, 86, 74], ["green", "white"], { form: "daybed", arms: "frame", back: "spindles", legs: "tapered", accent: "red" }],
  ]),
  ...models("C1C2", "armchair", "Ohrensessel", "Wing chair", [
    ["210201", "Morvik", "Brunnfels", "velvet", 549, [78, 86, 108], ["yellow", "green", "blue", "red"], { arms: "rolled", back: "wings", legs: "tapered", trim: "walnut" }],
  ]),
  ...models("C1C2", "armchair", "Sessel", "Armchair", [
    ["210203", "Perlina", "Velmora", "velvet", 279, [76, 72, 82], ["rose", "petrol", "beige"], { form: "shell", legs: "thin", trim: "brass" }],
    ["210204", "Senvik", "Torvane", "fabric", 329, [70, 80, 82], ["grey", "green", "red"], { arms: "frame", legs: "tapered" }],
    ["210205", "Aldwick", "Brunnfels", "leather", 949, [102, 92, 76], ["brown", "black"], { arms: "rolled", back: "buttons", legs: "bun", trim: "walnut" }],
    ["210206", "Nuvora", "Velmora", "wool", 599, [98, 92, 74], ["white", "petrol"], { arms: "round", back: "plain", legs: "none", accent: "yellow" }],
  ]),
  ...models("C1C2", "pouf", "Hocker", "Footstool", [
    ["210202", "Pellino", "Brunnfels", "velvet", 89.9, [52, 52, 42], ["green", "rose", "yellow"], { form: "round", trim: "brass" }],
    ["210207", "Talvo", "Halmgard", "fabric", 229, [78, 58, 44], ["petrol", "grey"], { legs: "tapered" }],
  ]),
  ...models("C2C2C1", "chair", "Stuhl", "Chair", [
    ["220201", "Tessalo", "Velmora", "velvet", 119, [54, 58, 82], ["green", "red", "grey", "yellow"], { back: "channels", arms: "slim", legs: "thin", trim: "black" }],
    ["220203", "Pinnby", "Lindmoor", "wood", 69.9, [44, 48, 86], ["black", "white", "natural", "green"], { back: "spindles", trim: "same" }],
    ["220204", "Felsano", "Brunnfels", "oak", 179, [46, 50, 88], ["natural", "brown"], { back: "ladder", trim: "same" }],
    ["220205", "Vienella", "Halmgard", "wood", 139, [46, 52, 84], ["black", "natural"], { back: "cane", trim: "same" }],
    ["220206", "Kantoro", "Torvane", "leather", 159, [46, 56, 96], ["brown", "black", "white"], { back: "plain", legs: "sled", trim: "steel" }],
  ]),
  ...models("C2C2C2", "barStool", "Barhocker", "Bar stool", [
    ["220202", "Zirbelo", "Halmgard", "oak", 139, [42, 42, 98], ["natural", "black"], { back: "ladder", trim: "same" }],
    ["220207", "Tondino", "Torvane", "metal", 59.9, [38, 38, 74], ["red", "petrol", "white"], { form: "round", back: "none", trim: "same" }],
    ["220208", "Tessalo", "Velmora", "velvet", 149, [46, 48, 104], ["green", "grey"], { back: "channels", legs: "pedestal", trim: "black" }],
  ]),
  ...models("C2C2C3", "bench", "Sitzbank", "Bench", [
    ["220209", "Felsano", "Brunnfels", "oak", 349, [[140, 180], 38, 46], ["natural"], { back: "none", legs: "block", trim: "same" }],
    ["220210", "Pinnby", "Lindmoor", "wood", 249, [124, 48, 86], ["white", "green"], { back: "spindles", trim: "same" }],
    ["220211", "Tessalo", "Velmora", "velvet", 399, [160, 58, 84], ["grey", "red"], { back: "channels", legs: "thin", trim: "black" }],
  ]),
  ...models("C6C2", "officeChair", "Bürostuhl", "Office chair", [
    ["260201", "Drevano", "Velmora", "fabric", 229, [64, 64, 118], ["blue", "black", "grey"], { back: "headrests", arms: "slim", trim: "black" }],
    ["260202", "Direkta", "Torvane", "leather", 449, [66, 66, 108], ["brown", "black"], { back: "channels", arms: "slim", trim: "steel" }],
    ["260203", "Rollino", "Lindmoor", "fabric", 89.9, [56, 56, 88], ["yellow", "rose", "green"], { back: "plain", trim: "white" }],
  ]),
  ...models("C7C1", "sofa", "Loungesofa", "Garden sofa", [
    ["270101", "Solavita", "Brunnfels", "rattan", 1299, [220, 82, 70], ["beige", "grey"], { arms: "block", legs: "block", trim: "black", accent: "petrol" }],
    ["270102", "Terrazza", "Lindmoor", "oak", 899, [176, 78, 74], ["white", "green"], { arms: "frame", back: "spindles", legs: "block", accent: "yellow" }],
  ]),
  ...models("C7C1", "armchair", "Loungesessel", "Garden armchair", [
    ["270103", "Solavita", "Brunnfels", "rattan", 449, [86, 82, 70], ["beige", "grey"], { arms: "block", legs: "block", trim: "black", accent: "petrol" }],
  ]),
  ...models("C7C2", "chair", "Gartenstuhl", "Garden chair", [
    ["270201", "Bistrano", "Torvane", "metal", 49.9, [46, 50, 82], ["green", "yellow", "red"], { back: "ladder", arms: "frame", legs: "thin", pattern: "slats", trim: "same" }],
  ]),
];
