/** A row of slides of which some are in view at a time. */
export interface CarouselRow {
  slideCount: number;
  slidesToShow: number;
  /** How many slides a page moves on. */
  slidesToScroll: number;
  /** After the last slide comes the first one again: pages and places then have no end on either side. */
  infinite: boolean;
}

export function countPages(row: CarouselRow): number {
  const { slideCount, slidesToScroll, infinite } = row;
  if (lastStart(row) === 0) return 1;
  return infinite ? Math.ceil(slideCount / slidesToScroll) : Math.ceil(lastStart(row) / slidesToScroll) + 1;
}

/** The place at which a page begins. */
export function startOf(row: CarouselRow, page: number): number {
  const { slideCount, slidesToScroll, infinite } = row;
  if (!infinite) return Math.min(page * slidesToScroll, lastStart(row));
  const turn = Math.floor(page / countPages(row));
  return turn * slideCount + (page - turn * countPages(row)) * slidesToScroll;
}

/** The place of a slide; in an endless row the first one from a given place on. */
export function placeOf({ slideCount, infinite }: CarouselRow, slide: number, from: number): number {
  return infinite ? slide + Math.ceil((from - slide) / slideCount) * slideCount : slide;
}

/** The index of the slide at a place. */
export function slideAt({ slideCount }: CarouselRow, place: number): number {
  return place - Math.floor(place / slideCount) * slideCount;
}

/** Where the last slides fill the view. */
function lastStart({ slideCount, slidesToShow }: CarouselRow): number {
  return Math.max(slideCount - slidesToShow, 0);
}
