/*
 * Opens a page at a phone's size, tells the browser which edges the phone covers, brings up a
 * control and checks that its whole box lies in the free area. Each row of the table joins a
 * phone, a way to the control and the control's selector.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { startJourney } from "./browser";

const { at, open } = startJourney();

/** What an iPhone's status bar, camera and home bar cover. */
const upright = {
  viewport: { width: 390, height: 844 },
  covered: { top: 59, right: 0, bottom: 34, left: 0 },
};
const sideways = {
  viewport: { width: 844, height: 390 },
  covered: { top: 0, right: 59, bottom: 21, left: 59 },
};

/**
 * Host, path and what has to be clicked there. `as const` keeps the three in their places for the
 * destructuring below.
 */
const dialog = ["localhost", "/sandbox/kit", "text=full screen on phones"] as const;
const zoom = ["m.localhost", `/app/#/p/${samples.twoAxes}`, ".slick-active img"] as const;
const cards = ["m.localhost", "/app/#/inspiration/wohnzimmer", ".swipe--overlay"] as const;

it.each([
  ["a dialog's close mark", upright, dialog, ".sc__dialog-close"],
  ["the zoom's button", upright, zoom, ".productzoom .btn--cart"],
  ["the inspiration's buttons", upright, cards, ".button__discard"],
  ["the zoom's close mark", sideways, zoom, ".zoomimage__close"],
  ["the menu", sideways, zoom, "#button-header-menu"],
])("keeps %s where a phone covers nothing", async (_control, phone, [host, path, opener], control) => {
  const page = await open(at(host, path), { viewport: phone.viewport });
  const session = await page.context().newCDPSession(page);
  // Sets what CSS reads as the safe area insets, before the control is brought up.
  await session.send("Emulation.setSafeAreaInsetsOverride", { insets: phone.covered });
  await page.locator(opener).first().click();

  const { covered, viewport } = phone;
  const isFree = async () => {
    const box = await page.locator(control).boundingBox();
    // No box yet means not free yet, so the poll asks again.
    if (!box) return false;
    const isRightAndBelow = box.x >= covered.left && box.y >= covered.top;
    // Upright, a control may reach from 0 to 390 across and from 59 to 844 - 34 = 810 down.
    const right = viewport.width - covered.right;
    return (
      isRightAndBelow && box.x + box.width <= right && box.y + box.height <= viewport.height - covered.bottom
    );
  };
  await expect.poll(isFree).toBe(true);
});
