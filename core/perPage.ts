import { environment } from "./environment";

/** What a module remembers while its page lives. A server loads many pages at once, and each has its own. */
export function perPage<Memory extends object>(create: () => Memory): () => Memory {
  const memories = new WeakMap<object, Memory>();
  return () => {
    const page = environment().isSSR ? globalThis.vokCore : globalThis;
    const memory = memories.get(page) ?? create();
    memories.set(page, memory);
    return memory;
  };
}
