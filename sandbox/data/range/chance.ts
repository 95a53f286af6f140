export type Choices<Entry> = readonly [Entry, ...Entry[]];

/** A number from 0 to below 1 that looks accidental, and is always the same for the same words. */
export function chance(...words: (string | number)[]): number {
  let state = 2166136261;
  for (const letter of words.join(" ")) {
    state = Math.imul(state ^ letter.charCodeAt(0), 0x5bd1e995);
    state ^= state >>> 15;
  }
  return (state >>> 0) / 2 ** 32;
}

export function pick<Entry>(list: Choices<Entry>, ...words: (string | number)[]): Entry {
  return list[Math.floor(chance(...words) * list.length)] ?? list[0];
}
