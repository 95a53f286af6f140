/*
 * Maps each kind of product to a teaser in German and English and to a flag for whether it comes
 * flat packed. Two small helpers build the entries, so that they all share one shape, and the keys
 * of the finished table become the type that models must choose their kind from. A text belongs to
 * the kind and not to a model or category: "chair" serves both the chairs in C2C2C1 and the garden
 * chairs in C7C2, so its wording has to hold for both.
 */
import type { Text } from "@sandbox/texts/text";

/**
 * German comes first and English second. Both are plain strings, so the compiler can't notice when
 * they are swapped. The satisfies clause checks the pair against Text at compile time, yet leaves
 * the teaser with its own inferred type and adds nothing at run time. This is also the base for
 * the flat-packed entries, so a property added here reaches every kind in the table.
 */
const ready = (de: string, en: string) => ({ teaser: { de, en } satisfies Text, isFlatPacked: false });
/**
 * The spread has to stand first, because the later property wins: for "bench", ready gives
 * isFlatPacked false and the true after it replaces that. With the order turned round, the false
 * would win and flat-packed kinds would look just like ready ones. The teaser is passed on as it
 * is.
 */
const flatPacked = (de: string, en: string) => ({ ...ready(de, en), isFlatPacked: true });

/** What the shop sells. Each kind has a drawing of its own in the media host. */
// biome-ignore format: a table, one kind a line
export const kinds = {
  sofa: flatPacked("Tief sitzen, lange bleiben: mit formstabilem Kaltschaum und abnehmbaren Bezügen.", "Sit deep and stay long, on foam that keeps its shape under removable covers."),
  sofaBed: flatPacked("Tagsüber ein Sofa, nachts mit einem Griff ein Bett für Gäste.", "A sofa by day, and with one pull a bed for guests."),
  armchair: ready("Der Platz für ein gutes Buch, mit einer Lehne, die den Rücken stützt.", "The place for a good book, with a back that supports yours."),
  pouf: ready("Fußbank, Ablage oder der Platz für einen Gast mehr.", "A footrest, a tray stand or a seat for one more guest."),
  chair: ready("Bequem auch nach dem dritten Gang, mit Gleitern für jeden Boden.", "Still comfortable after the third course, with glides for any floor."),
  barStool: ready("Die richtige Höhe für Theke und Kochinsel, mit fester Fußstütze.", "The right height for a counter or an island, with a firm footrest."),
  bench: flatPacked("Hier rücken alle zusammen, und es passt immer noch jemand dazu.", "Everyone moves up, and there is always room for one more."),
  officeChair: flatPacked("Höhe und Neigung stellen Sie im Sitzen ein; die Rollen schonen den Boden.", "Set height and tilt while you sit; the castors spare your floor."),
  table: flatPacked("Eine Platte, die den Alltag verträgt, auf einem Gestell, das nicht wackelt.", "A top that bears everyday life, on a frame that doesn't wobble."),
  desk: flatPacked("Platz für Bildschirm, Hefte und Ideen; die Kabel verschwinden hinten.", "Room for a screen, notebooks and ideas; cables vanish at the back."),
  cabinet: flatPacked("Viel Stauraum hinter Fronten, die leise schließen.", "Plenty of storage behind fronts that close softly."),
  wardrobe: flatPacked("Mit Kleiderstange und verstellbaren Böden für die ganze Garderobe.", "With a rail and adjustable shelves for all that you wear."),
  shelf: flatPacked("Jeder Boden trägt 25 Kilo Bücher; die Kippsicherung liegt bei.", "Each shelf bears 25 kilos of books; a wall anchor is included."),
  toyShelf: flatPacked("Alles in Kinderhöhe, mit runden Kanten und speichelfestem Lack.", "Everything at a child's height, with round edges and safe paint."),
  shoeCabinet: flatPacked("Schafft Ordnung an der Tür und braucht selbst kaum Platz.", "Keeps the doorway tidy and takes hardly any room."),
  wallUnit: flatPacked("Fernseher, Bücher und Lieblingsstücke an einer Wand.", "Television, books and favourite things on one wall."),
  washstand: flatPacked("Mit Becken aus Keramik und Fronten, denen Dampf nichts ausmacht.", "With a ceramic basin and fronts that don't mind steam."),
  coatRack: flatPacked("Ein fester Platz für Mäntel, Taschen und Hüte.", "A place of their own for coats, bags and hats."),
  bed: flatPacked("Stabil gebaut und leise, für viele gute Nächte. Bettzeug liegt nicht bei.", "Sturdy and silent, for many good nights. Bedding is not included."),
  mattress: ready("Sieben Zonen stützen Schulter und Hüfte; der Bezug ist waschbar.", "Seven zones support shoulders and hips; the cover can be washed."),
  kitchen: flatPacked("Komplett mit Arbeitsplatte, Spüle, Backofen und Kochfeld.", "Complete with worktop, sink, oven and hob."),
  fridge: ready("Hält Frisches länger frisch und muss nie abgetaut werden.", "Keeps fresh food fresh for longer and never needs defrosting."),
  oven: flatPacked("Heißluft auf drei Ebenen, Grill und eine Tür, die kühl bleibt.", "Fan heat on three levels, a grill and a door that stays cool."),
  dishwasher: flatPacked("Spült leise und sparsam, auf Wunsch in 30 Minuten.", "Quiet and thrifty, and done in 30 minutes if need be."),
  pendant: ready("Warmes, blendfreies Licht; das Kabel lässt sich kürzen.", "Warm light without glare; the cord can be shortened."),
  floorLamp: ready("Licht zum Lesen, dort wo Sie sitzen, mit Fußschalter.", "Light to read by, right where you sit, with a foot switch."),
  tableLamp: ready("Ein kleines, warmes Licht für Nachttisch und Fensterbank.", "A small, warm light for a bedside table or a window sill."),
  rug: ready("Weich unter den Füßen und für Fußbodenheizung geeignet.", "Soft underfoot, and suited to underfloor heating."),
  tiles: ready("Selbstliegend und ohne Kleber verlegt; einzelne Fliesen lassen sich tauschen.", "Laid without glue; single tiles can be replaced."),
  cushion: ready("Weich gefüllt, mit verdecktem Reißverschluss.", "Softly filled, with a hidden zip."),
  throw: ready("Wärmt an kühlen Abenden und kratzt nicht.", "Warm on cool evenings, and never itchy."),
  bedLinen: ready("Wird mit jeder Wäsche weicher; mit passendem Kissenbezug.", "Softer with every wash; with a matching pillowcase."),
  towels: ready("Drei dichte, saugstarke Tücher mit Schlaufe.", "Three thick, thirsty towels with loops."),
  mirror: ready("Klares Glas, das den Raum heller und weiter macht.", "Clear glass that makes a room brighter and wider."),
  tableware: ready("Für jeden Tag und für Gäste; darf in die Spülmaschine.", "For every day and for guests; safe in the dishwasher."),
  plant: ready("Kommt fertig bepflanzt und braucht nur wenig Wasser.", "Comes ready planted and needs little water."),
  parasol: ready("Schatten für den ganzen Tisch.", "Shade for the whole table."),
  vase: ready("Schön mit einem Strauß, einem Zweig oder ganz allein.", "Lovely with a bouquet, a twig or all by itself."),
  candles: ready("Drei Höhen, die zusammengehören, für übliche Stabkerzen.", "Three heights that belong together, for common dinner candles."),
  clock: ready("Geht genau und tickt nicht.", "Keeps good time and doesn't tick."),
  print: ready("Kunstdruck hinter Glas, fertig zum Aufhängen.", "An art print behind glass, ready to hang."),
};

/**
 * A union of the table's own keys, so a new line in the table is enough to make a new kind.
 * Renaming or removing a key makes each models call that still passes the old name fail to
 * compile, such as models("C2C2C1", "chair", ...). This relies on the table having no type
 * annotation: declared as a Record with string keys, it would widen this type to any string, and a
 * misspelt kind would pass unnoticed. Looking up a model's kind in the table therefore needs no
 * check for a missing entry.
 */
export type Kind = keyof typeof kinds;
