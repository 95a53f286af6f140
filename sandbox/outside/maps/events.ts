/**
 * Keeps named listeners for objects in a table beside them, so a source needs no fields or base
 * class for it; Listenable merely adds the method form. What addListener returns is the handle
 * that removes that one entry.
 */
type Listener = (...values: unknown[]) => void;

/**
 * Weak keys let a source be collected together with its listeners.
 */
const listeners = new WeakMap<object, Set<{ name: string; listener: Listener }>>();

/** Any object can be listened to. */
export const event = {
  addListener(source: object, name: string, listener: Listener) {
    const entry = { name, listener };
    const known = listeners.get(source) ?? new Set();
    listeners.set(source, known.add(entry));
    return { remove: () => void known.delete(entry) };
  },
  removeListener: (handle: { remove(): void }) => handle.remove(),
  clearInstanceListeners: (source: object) => void listeners.delete(source),
  trigger(source: object, name: string, ...values: unknown[]) {
    // Goes through a copy, so listeners added or removed during the round do not change who is
    // called in it.
    for (const entry of [...(listeners.get(source) ?? [])]) {
      if (entry.name === name) entry.listener(...values);
    }
  },
};

export class Listenable {
  addListener(name: string, listener: Listener) {
    return event.addListener(this, name, listener);
  }
}
