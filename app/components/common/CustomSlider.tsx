import { useLatest } from "@core/react/useLatest";
import { useSwipe } from "@core/react/useSwipe";
import clsx from "clsx";
import {
  Children,
  type CSSProperties,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { CarouselDots } from "./CarouselDots";
import { placeOf } from "./carouselRow";
import { type CarouselSettings, useCarousel } from "./useCarousel";

/** What a screen can do with a carousel through its `sliderRef`. */
export interface Slider {
  goTo(slide: number, withoutAnimation?: boolean): void;
  next(): void;
  /** Starts to move by itself. */
  play(): void;
}

/** How every row of the shop that can be swiped behaves, unless a screen wants it otherwise. */
export const defaultProps = {
  dots: true,
  /** Goes on with the first slide after the last one. */
  infinite: false,
  speed: 300,
  slidesToShow: 1,
  slidesToScroll: 1,
  initialSlide: 0,
  /** A slide keeps its content back until it first comes into view. */
  lazyLoad: true,
  /** A swipe moves the slides when it covers one part of so many of the carousel's width. */
  touchThreshold: 10,
  autoplay: false,
  /** Milliseconds from one move by itself to the next. */
  autoplaySpeed: 3000,
};

interface CustomSliderProps extends Partial<typeof defaultProps & CarouselSettings> {
  /** Receives the carousel while it is shown. */
  sliderRef?: Ref<Slider>;
  className?: string;
  style?: CSSProperties;
  /** The slides. */
  children?: ReactNode;
}

export function CustomSlider({ sliderRef, className, style, children, ...given }: CustomSliderProps) {
  const settings = { ...defaultProps, ...given };
  const { slidesToShow, slidesToScroll, infinite, lazyLoad, touchThreshold, autoplaySpeed } = settings;
  const slides = Children.toArray(children);
  const row = { slideCount: slides.length, slidesToShow, slidesToScroll, infinite };
  const carousel = useCarousel(row, settings);
  const { page, pages, position, pageWithNumber, goToPage } = carousel;

  const list = useRef<HTMLDivElement>(null);
  const [seenSlides] = useState(() => new Set<number>());
  const [isStarted, setStarted] = useState(false);
  const [isHeld, setHeld] = useState(false);
  const isPlaying = (settings.autoplay || isStarted) && !isHeld;

  const latest = useLatest({
    next: () => goToPage(page + 1),
    goTo: (slide: number, withoutAnimation = false) =>
      goToPage(pageWithNumber(Math.floor(slide / slidesToScroll)), withoutAnimation ? 0 : undefined),
  });
  useImperativeHandle(
    sliderRef,
    () => ({
      goTo: (...target) => latest.current.goTo(...target),
      next: () => latest.current.next(),
      play: () => setStarted(true),
    }),
    [latest],
  );

  // Each page has its full time, also one that the customer has chosen.
  // biome-ignore lint/correctness/useExhaustiveDependencies(page): a new page starts the time anew
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => !isInUse(list.current) && latest.current.next(), autoplaySpeed);
    return () => clearInterval(timer);
  }, [isPlaying, autoplaySpeed, page, latest]);

  const width = () => list.current?.clientWidth || 1;
  const swipe = useSwipe({
    onHold: setHeld,
    onMove: (distance) => carousel.setDragged((distance / width()) * slidesToShow),
    onEnd(distance) {
      carousel.setDragged(0);
      if (Math.abs(distance) >= width() / touchThreshold) goToPage(page - Math.sign(distance));
    },
  });

  return (
    <div className={clsx("slick-slider", className)} style={style}>
      <div ref={list} className="slick-list" {...(pages > 1 && swipe)}>
        <div
          className="slick-track"
          style={{
            transform: `translateX(${(-100 * position) / slidesToShow}%)`,
            transitionDuration: `${carousel.duration}ms`,
          }}
        >
          {slides.map((slide, index) => {
            const place = placeOf(row, index, carousel.firstPlace);
            const isInView = place > position - 1 && place < position + slidesToShow;
            if (isInView) seenSlides.add(index);
            return (
              <div
                // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place in the row
                key={index}
                className={clsx("slick-slide", isInView && "slick-active")}
                style={{
                  flexBasis: `${100 / slidesToShow}%`,
                  transform: place === index ? undefined : `translateX(${(place - index) * 100}%)`,
                }}
                inert={!isInView}
              >
                {(!lazyLoad || seenSlides.has(index)) && slide}
              </div>
            );
          })}
        </div>
      </div>
      {settings.dots && pages > 1 && (
        <CarouselDots
          pages={pages}
          activePage={page - pageWithNumber(0)}
          onSelect={(number) => goToPage(pageWithNumber(number))}
        />
      )}
    </div>
  );
}

/** A customer who points at a slide or has reached it by keyboard is not hurried on. */
function isInUse(list: HTMLElement | null): boolean {
  const isPointedAt = list?.matches(":hover") && matchMedia("(hover: hover)").matches;
  return Boolean(isPointedAt || list?.querySelector(":focus-visible"));
}
