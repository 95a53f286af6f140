interface CarouselDotsProps {
  pages: number;
  /** Number of the shown page, from 0 on. */
  activePage: number;
  onSelect: (page: number) => void;
}

export function CarouselDots({ pages, activePage, onSelect }: CarouselDotsProps) {
  return (
    <ul className="slick-dots">
      {Array.from({ length: pages }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
        <li key={page} className={page === activePage ? "slick-active" : undefined}>
          <button
            type="button"
            aria-label={`${page + 1} / ${pages}`}
            aria-current={page === activePage}
            onClick={() => onSelect(page)}
          >
            <span className="dot">•</span>
          </button>
        </li>
      ))}
    </ul>
  );
}
