/*
 * Draws a laid table from above as an SVG string, with the food chosen by the picture's name. The
 * food is put together once, when the module loads, from small shapes centred on the origin that
 * are then moved into place. Later shapes cover earlier ones, so the order within a plate is its
 * layering. Nothing is random, so a name and size give the same picture each time.
 */
import type { Frame } from "./studio";

/** Pieces strewn evenly over a circle, as the seeds of a sunflower are. */
function strewn(count: number, radius: number, piece: (index: number) => string): string {
  return Array.from({ length: count }, (_, index) => {
    // The square root gives each piece an equal share of the area; without it they would crowd the
    // middle. With 40 pieces and radius 32, distances run from 3.6 to 31.8.
    const distance = radius * Math.sqrt((index + 0.5) / count);
    // Turning by the golden angle keeps neighbours from lining up in spokes. The count shifts the
    // start, so layers with different counts don't begin at the same angle: 40 pieces start at
    // 800°, which is 80°.
    return `<g transform="rotate(${index * 137.5 + count * 20}) translate(${distance.toFixed(1)})">${piece(index)}</g>`;
  }).join("");
}

const dot = (radius: number, colour: string) => `<circle r="${radius}" fill="${colour}"/>`;
/**
 * The faint outline keeps overlapping pieces of one colour apart.
 */
const oval = (long: number, short: number, colour: string) =>
  `<ellipse rx="${long}" ry="${short}" fill="${colour}" stroke="#000" stroke-opacity=".08"/>`;
const at = (x: number, y: number, content: string) => `<g transform="translate(${x} ${y})">${content}</g>`;

/** Each dish from above, and the colour of its table cloth. */
const plates: Record<string, [cloth: string, food: string]> = {
  schnitzel: [
    "#dfe8dc",
    at(-14, -2, oval(36, 52, "#d79a45") + strewn(40, 32, () => dot(1.4, "#b5762b"))) +
      at(38, 6, strewn(5, 22, () => oval(12, 9, "#f3dc8a")) + strewn(16, 24, () => dot(1.2, "#4e8a4a"))) +
      at(-18, -20, dot(13, "#f1d23c") + dot(10, "#faefa8")),
  ],
  soup: [
    "#dce6ee",
    `${dot(58, "#e58a2c")}<path d="M0 0a8 8 0 0 1 14 6a17 17 0 0 1-33-4a27 27 0 0 1 50-13" fill="none" stroke="#fdf3e1" stroke-width="4" stroke-linecap="round"/>${strewn(11, 46, () => oval(4.5, 2.5, "#55672f"))}`,
  ],
  salad: [
    "#f4e6d8",
    strewn(26, 50, (index) => oval(19, 12, index % 3 ? "#7fb25a" : "#4f8a48")) +
      strewn(7, 46, () => dot(8, "#d2452f") + dot(4.5, "#e8765c")) +
      strewn(9, 42, () => `<rect width="9" height="9" rx="1.5" fill="#fdfaf0"/>`),
  ],
  pancakes: [
    "#f1e2e4",
    at(4, 4, oval(55, 55, "#c98f45")) +
      oval(54, 54, "#e9bd72") +
      dot(44, "#dca557") +
      strewn(14, 30, (index) => dot(index % 2 ? 5 : 6.5, index % 2 ? "#41477e" : "#c42f4b")),
  ],
};

/** A laid table of any width, with the plate in its middle. */
export function drawDish(name: string, { width, height }: Frame): string | undefined {
  // "dish-soup-800x600" gives "soup", as the match ends at the first character that is no small
  // letter.
  const plate = plates[name.match(/^dish-([a-z]+)/)?.[1] ?? ""];
  // Tells the caller to try another kind of drawing.
  if (!plate) return undefined;
  const [cloth, food] = plate;
  // The square view is fitted and centred in the frame, and the oversized cloth fills what
  // remains: at 1000 by 400 about 475 units show across, not 190.
  return `<svg width="${width}" height="${height}" viewBox="-95 -95 190 190">
    <rect x="-2000" y="-2000" width="4000" height="4000" fill="${cloth}"/>
    <g fill="none" stroke="#9a9da1" stroke-linecap="round">
      <path d="M-112 62V-26M110 62V8" stroke-width="6"/>
      <path d="M-120-60v24a8 8 0 0 0 16 0v-24M-112-60v30" stroke-width="3"/>
    </g>
    <path d="M107 10V-62c12 10 15 50 8 72z" fill="#b4b7bb"/>
    ${at(3, 4, dot(82, "#00000018"))}${dot(82, "#fff")}${oval(68, 68, "#faf9f6")}${food}
  </svg>`;
}
