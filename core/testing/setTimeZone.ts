import { expect, onTestFinished } from "vitest";

/** Puts the device into a time zone until the test ends. */
export function setTimeZone(zone: string) {
  const before = deviceZone();
  onTestFinished(() => {
    process.env.TZ = before;
  });
  process.env.TZ = zone;
  expect(deviceZone()).toBe(zone);
}

const deviceZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;
