/*
 * Lists the kinds of advice as a compact table and turns its rows into records on loading. The
 * rows hold everything but the id, which comes from a row's position.
 */
import type { Text } from "@sandbox/texts/text";

/** What the stores advise on by appointment. */
export interface AdviceArea {
  id: string;
  externId: string;
  /** The top category of the range; a store advises on what it exhibits. */
  department: string;
  room: Text;
  name: Text;
  minutes: number;
  picture: string;
}

/**
 * Four of the fields are plain strings and two are Texts, so the compiler doesn't notice when two
 * of a kind are swapped; the order here has to match the destructuring below.
 */
type Row = [externId: string, department: string, minutes: number, picture: string, room: Text, name: Text];

// biome-ignore format: a table
const rows: Row[] = [
  ["kitchen", "C4", 90, "kueche-gruen", { de: "Küche", en: "Kitchen" }, { de: "Küchenplanung", en: "Kitchen planning" }],
  ["living", "C1", 60, "sofa-petrol", { de: "Wohnen", en: "Living" }, { de: "Wohnberatung", en: "Living room advice" }],
  ["bedroom", "C3", 60, "bett-blau", { de: "Schlafen", en: "Bedroom" }, { de: "Schlafberatung", en: "Bedroom advice" }],
  ["dining", "C2", 45, "tisch-natur", { de: "Essen", en: "Dining" }, { de: "Esszimmerberatung", en: "Dining room advice" }],
  ["bathroom", "C5", 60, "bad-weiss", { de: "Bad", en: "Bathroom" }, { de: "Badplanung", en: "Bathroom planning" }],
  ["garden", "C7", 30, "garten-sand", { de: "Garten", en: "Garden" }, { de: "Gartenberatung", en: "Garden advice" }],
];

/**
 * Kitchen gets "11", living "12" and garden "16". A row put in between shifts the ids of those
 * after it, so new ones belong at the end.
 */
export const adviceAreas: AdviceArea[] = rows.map(
  ([externId, department, minutes, picture, room, name], index) => ({
    id: String(11 + index),
    externId,
    department,
    room,
    name,
    minutes,
    picture,
  }),
);
