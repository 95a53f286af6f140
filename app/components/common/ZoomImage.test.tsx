/*
 * Checks the arithmetic of pinch and pan on plain numbers, then draws the picture inside a wrapper
 * whose height the test can change from outside.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { ZoomImage } from "./ZoomImage";
import { initZoomParams, pan, pinch } from "./zoomParams";

it("keeps the point under the fingers where it is", () => {
  const once = pinch(initZoomParams, [100, 50], 2);
  // Each offset is point - (point - offset) * ratio: 100 - (100 - 0) * 2 = -100, and 50 - (50 - 0)
  // * 2 = -50.
  expect(once).toEqual({ translateX: -100, translateY: -50, scale: 2 });
  // Ratios multiply: 2 * 1.5 = 3, and 100 - (100 + 100) * 1.5 = -200.
  expect(pinch(once, [100, 50], 1.5)).toEqual({ translateX: -200, translateY: -100, scale: 3 });
  expect(pan(once, [30, -20])).toEqual({ translateX: -70, translateY: -70, scale: 2 });
});

let measure = (_height: number) => {};
const onClose = vi.fn();

function MeasuredZoom() {
  const [height, setHeight] = useState(0);
  // Drawing hands the setter out, so measure does nothing until MeasuredZoom has been shown.
  measure = (height) => update(() => setHeight(height));
  return <ZoomImage image="/sofa.jpg" width={360} height={height} onClose={onClose} />;
}

it("takes a height that is measured after the first drawing, and closes once for a press", () => {
  const { page } = showInShop(<MeasuredZoom />);
  const frame = page.querySelector<HTMLElement>(".zoomimage")!;
  // A height of 0 becomes undefined in the style, which leaves the inline value empty.
  expect(frame.style.height).toBe("");
  measure(480);
  expect(frame.style.height).toBe("480px");

  update(() => page.querySelector<HTMLElement>(".zoomimage__close")?.click());
  expect(onClose).toHaveBeenCalledOnce();
});
