import { useId, useLayoutEffect, useSyncExternalStore } from "react";

export interface HeadEntries {
  title?: string;
  robots?: string;
  description?: string;
  canonical?: string;
  /** The same page in other languages. */
  alternates?: { locale: string; url: string }[];
  bodyAttributes?: Record<string, string>;
}

/** The heads that are drawn, in the order in which they came. */
const heads = new Map<string, HeadEntries>();
const listeners = new Set<() => void>();
let writtenAttributes: string[] = [];

/** Writes the page's head. Where several are drawn at once, the one that came last decides each entry. */
export function Head(entries: HeadEntries) {
  const id = useId();
  const outdone = useSyncExternalStore(subscribe, () => entriesAfter(id), noEntries);
  const own = <Name extends keyof HeadEntries>(name: Name) => !outdone.includes(name) && entries[name];

  useLayoutEffect(() => {
    heads.set(id, entries);
    publish();
  });
  useLayoutEffect(
    () => () => {
      heads.delete(id);
      publish();
    },
    [id],
  );

  // React itself lifts these tags into the head, on the server too.
  return (
    <>
      {own("robots") && <meta name="robots" content={entries.robots} />}
      {own("title") && <title>{entries.title}</title>}
      {(own("alternates") || []).map(({ locale, url }) => (
        <link key={locale} rel="alternate" hrefLang={locale} href={url} />
      ))}
      {own("canonical") && <link rel="canonical" href={entries.canonical} />}
      {own("description") && <meta name="description" content={entries.description} />}
    </>
  );
}

const noEntries = () => "";

/** The names of the entries that later heads give. A text, so that a head draws again only when they change. */
function entriesAfter(id: string): string {
  const place = [...heads.keys()].indexOf(id);
  const later = place < 0 ? [] : [...heads.values()].slice(place + 1);
  return later.flatMap((head) => Object.entries(head).flatMap(([name, value]) => (value ? name : []))).join();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function publish() {
  const attributes = new Map(
    [...heads.values()].flatMap((head) => Object.entries(head.bodyAttributes ?? {})),
  );
  const { body } = document;
  for (const name of writtenAttributes) if (!attributes.has(name)) body.removeAttribute(name);
  for (const [name, value] of attributes)
    if (body.getAttribute(name) !== value) body.setAttribute(name, value);
  writtenAttributes = [...attributes.keys()];
  for (const listener of listeners) listener();
}
