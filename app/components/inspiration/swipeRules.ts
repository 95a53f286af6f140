export type Choice = "discard" | "addtowishlist";

/** Pixels from where a card lies at rest. */
export interface Offset {
  x: number;
  y: number;
}

export type ButtonScales = Record<Choice, number>;

export const AT_REST: ButtonScales = { discard: 1, addtowishlist: 1 };
export const LARGEST_SCALE = 1.5;

const DECIDING_DISTANCE = 30;

const sideOf = (x: number): Choice => (x < 0 ? "discard" : "addtowishlist");

/** What a drag that ends here has decided; its height never counts. */
export const choiceAt = ({ x }: Offset) => (Math.abs(x) >= DECIDING_DISTANCE ? sideOf(x) : undefined);

/** The button on the side of a drag grows, until the drag is long enough to decide. */
export function scalesAt(scales: ButtonScales, { x }: Offset): ButtonScales {
  const scale = Math.min(Math.abs(x) / 20, LARGEST_SCALE);
  return scale >= 1 ? { ...scales, [sideOf(x)]: scale } : scales;
}
