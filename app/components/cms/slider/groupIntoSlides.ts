export interface Slide<Item> {
  content: Item[];
  /** Its tracking names the slide: the last item, or the wide one that found no room and opens the next slide. */
  closedBy: Item;
}

/** Fills slides of a width with items, in their order; an item as wide as a slide has one for itself. */
export function groupIntoSlides<Item extends { width: number }>(
  items: Item[],
  slideWidth: number,
): Slide<Item>[] {
  const slides: Slide<Item>[] = [];
  let content: Item[] = [];
  let usedWidth = 0;

  function close(closedBy: Item) {
    slides.push({ content, closedBy });
    content = [];
    usedWidth = 0;
  }

  for (const item of items) {
    if (usedWidth > 0 && item.width >= slideWidth) close(item);
    content.push(item);
    usedWidth = (usedWidth + item.width) % slideWidth;
    if (usedWidth === 0 || item === items.at(-1)) close(item);
  }
  return slides;
}
