import { useLatest } from "@core/react/useLatest";
import { clamp } from "es-toolkit";
import { useEffect, useState } from "react";
import { type CarouselRow, countPages, slideAt, startOf } from "./carouselRow";

export interface CarouselSettings {
  initialSlide: number;
  /** Milliseconds that a move takes. */
  speed: number;
  beforeChange?: (slide: number, nextSlide: number) => void;
  afterChange?: (slide: number) => void;
}

/** How much of a drag beyond the first or last slide is followed. */
const EDGE_FRICTION = 0.35;

/** Knows which page of a row is shown, and where the row stands while it is dragged or moves. */
export function useCarousel(row: CarouselRow, settings: CarouselSettings) {
  const { initialSlide, speed, beforeChange, afterChange } = settings;
  const [move, setMove] = useState(() => {
    const page = Math.floor(initialSlide / row.slidesToScroll);
    return { from: page, to: page, duration: speed };
  });
  /** In slides, to the right. */
  const [dragged, setDragged] = useState(0);

  const pages = countPages(row);
  const nearestPage = (page: number) => (row.infinite ? page : clamp(page, 0, pages - 1));
  const page = nearestPage(move.to);
  const start = startOf(row, page);
  const isBeyondEdge = nearestPage(page - Math.sign(dragged)) === page;
  const position = start - dragged * (isBeyondEdge ? EDGE_FRICTION : 1);

  const latestSettle = useLatest(() => afterChange?.(slideAt(row, start)));
  useEffect(() => {
    if (move.from === move.to) return;
    const timer = setTimeout(() => latestSettle.current(), move.duration);
    return () => clearTimeout(timer);
  }, [move, latestSettle]);

  function goToPage(target: number, duration = speed) {
    const to = nearestPage(target);
    if (to === page) return;
    beforeChange?.(slideAt(row, start), slideAt(row, startOf(row, to)));
    setMove({ from: page, to, duration });
  }

  /** An endless row counts its pages on; this is the one with a number from 0 on that is shown next to the current. */
  const pageWithNumber = (number: number) => Math.floor(page / pages) * pages + clamp(number, 0, pages - 1);

  return {
    page,
    pages,
    /** The place at the left edge; between two places during a drag. */
    position,
    /** The first place that is in view at any time of the move. */
    firstPlace: Math.floor(Math.min(position, startOf(row, move.from))),
    duration: dragged ? 0 : move.duration,
    setDragged,
    goToPage,
    pageWithNumber,
  };
}
