const keys = new WeakMap<object, number>();
let lastKey = 0;

/** A key that belongs to this very record: what is drawn with it starts anew for the next one. */
export function keyOf(record: object): number {
  const key = keys.get(record) ?? ++lastKey;
  keys.set(record, key);
  return key;
}
