import { allModels, findModel } from "@sandbox/data/range/allModels";
import { type Colour, colours } from "@sandbox/data/range/properties";
import { type Piece, pieceOf } from "./pieces/piece";

/** The words that content uses in file names, and the model that stands for each. The first that fits counts. */
// biome-ignore format: a table
const modelWords: [words: RegExp, model: string][] = [
  [/schreibtisch|desk|buero|office/, "260102"], [/ecksofa/, "210131"], [/garten|garden|outdoor/, "270102"],
  [/sofa|couch|wohn|living/, "210101"], [/sessel|armchair/, "210201"], [/stuhl|chair/, "220201"],
  [/couchtisch/, "210301"], [/tisch|table|esszimmer|dining/, "220102"], [/lampe|lamp|leuchte|light/, "280202"],
  [/kinder|child/, "300101"], [/bett|bed|schlaf/, "230102"], [/schrank|wardrobe/, "230302"],
  [/regal|shelf/, "210502"], [/kommode|sideboard/, "220301"], [/pflanze|plant/, "270302"],
  [/kueche|kitchen/, "240101"], [/bad|bath/, "250102"], [/teppich|rug/, "290103"],
];

// biome-ignore format: a table
const germanColours: [words: RegExp, colour: Colour][] = [
  [/blau/, "blue"], [/gruen/, "green"], [/gelb|senf/, "yellow"], [/\brot|terra/, "red"], [/rosa/, "rose"],
  [/grau/, "grey"], [/sand/, "beige"], [/natur/, "natural"], [/weiss|creme/, "white"],
];

const isColour = (word: string): word is Colour => Object.hasOwn(colours, word);

/** The piece that a name speaks of, by a model's code or by a word: "210101-petrol-244", "sessel-senf". */
export function pieceIn(name: string): Piece | undefined {
  const words = name.split(/[-./]/);
  const model =
    allModels.find(({ code }) => words.includes(code)) ??
    findModel(modelWords.find(([pattern]) => pattern.test(name))?.[1] ?? "");
  if (!model) return undefined;
  const colour = words.find(isColour) ?? germanColours.find(([pattern]) => pattern.test(name))?.[1];
  const width = model.widths.find((width) => words.includes(String(width)));
  return pieceOf(model, colour ?? model.colours[0] ?? "beige", width ?? model.widths[0]);
}
