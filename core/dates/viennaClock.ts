import type { WallClock } from "./datePattern";

/** The date and time that a clock in Vienna shows at a moment. */
export function viennaClock(moment: Date): WallClock {
  const parts = formatter().formatToParts(moment);
  const read = (type: Intl.DateTimeFormatPartTypes) =>
    Number(parts.find((part) => part.type === type)?.value);
  return {
    year: read("year"),
    month: read("month"),
    day: read("day"),
    hours: read("hour"),
    minutes: read("minute"),
    seconds: read("second"),
  };
}

let cached: Intl.DateTimeFormat | undefined;

/** Made once: it is by far the slowest step of writing a date. */
function formatter(): Intl.DateTimeFormat {
  cached ??= new Intl.DateTimeFormat("en-US", {
    timeZone: "Europe/Vienna",
    hourCycle: "h23",
    year: "numeric",
    month: "numeric",
    day: "numeric",
    hour: "numeric",
    minute: "numeric",
    second: "numeric",
  });
  return cached;
}
