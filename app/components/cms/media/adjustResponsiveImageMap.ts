/** An area of a picture that can be tapped. */
export interface TapTarget {
  href: string;
  /** What the editors call the area. */
  label: string;
  /** Place over the picture, in pixels. */
  box: { left?: number; top?: number; width?: number; height?: number; backgroundColor?: string };
}

/** Lays the areas of an image map, drawn for the picture's own size, over the picture as it is shown. */
export function adjustResponsiveImageMap(areas: HTMLAreaElement[], scale: number): TapTarget[] {
  if (!scale || !Number.isFinite(scale)) return [];
  return areas.map((area) => ({
    href: area.getAttribute("href") ?? "",
    label: area.alt || area.title,
    box: { ...boxOf(area, scale), backgroundColor: area.dataset.color },
  }));
}

function boxOf(area: HTMLAreaElement, scale: number) {
  const [first = 0, second = 0, third = 0, fourth = 0] = (area.getAttribute("coords") ?? "")
    .split(",")
    .map((coordinate) => Math.round(Number.parseFloat(coordinate) * scale));
  switch (area.getAttribute("shape")?.toLowerCase()) {
    case "rect":
      return { left: first, top: second, width: third - first, height: fourth - second };
    case "circle":
      return { left: first - third, top: second - third, width: 2 * third, height: 2 * third };
    default:
      return {};
  }
}
