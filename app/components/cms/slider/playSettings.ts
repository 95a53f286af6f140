import type { CmsSliderContainer } from "@core/cms/types";

const DEFAULT_SPEED = 1000;
/** How long a slide stands still when its move would take all the time until the next one. */
const LEAST_REST = 250;

/** How a slider moves by itself, in milliseconds. */
export function playSettings({ interval, transitionTime }: CmsSliderContainer) {
  const autoplay = typeof interval === "number" && interval > 0;
  if (!autoplay) return { autoplay, speed: DEFAULT_SPEED };

  const autoplaySpeed = interval * 1000;
  const speed = transitionTime || DEFAULT_SPEED;
  const isTooLong = Boolean(transitionTime) && speed >= autoplaySpeed;
  return { autoplay, autoplaySpeed, speed: isTooLong ? autoplaySpeed - LEAST_REST : speed };
}
