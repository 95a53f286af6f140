/** The reference of the entry that the keyboard has marked: scrolls its list until the entry shows. */
export function keepInView(entry: Element | null) {
  entry?.scrollIntoView({ block: "nearest" });
}
