/** A reference that scrolls until its element shows, such as the entry of a list that the keyboard has marked. */
export function keepInView(entry: Element | null) {
  entry?.scrollIntoView({ block: "nearest" });
}
