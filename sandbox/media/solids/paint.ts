import { clamp } from "es-toolkit";
import type { Point } from "./space";

/** A colour made lighter or darker, by an amount between -1 and 1. */
export function tone(colour: string, amount: number): string {
  const channels = [1, 3, 5].map((start) => {
    const value = Number.parseInt(colour.slice(start, start + 2), 16);
    const toned =
      amount > 0 ? value + amount * Math.min(90 + value * 0.4, (255 - value) * 4) : value * (1 + amount);
    return Math.round(clamp(toned, 0, 255))
      .toString(16)
      .padStart(2, "0");
  });
  return `#${channels.join("")}`;
}

export const isPale = (colour: string) => Number.parseInt(colour.slice(3, 5), 16) > 185;

/** How much lighter a face is that looks this way in the picture. The light comes from the upper left. */
export function lightOn([x, y, z]: Point): number {
  const light = (-0.35 * x - 0.75 * y + 0.56 * z) / Math.hypot(x, y, z);
  return Math.round(clamp((light - 0.45) * 0.34, -0.18, 0.16) * 50) / 50;
}

/** Shading without filters, which slow phones paint too slowly: each is a gradient over one colour. */
// biome-ignore format: a table of stops, each with its place and its tone
const shadings = {
  wall: { shape: "linear", place: 'x2="0" y2="1"', stops: [[0, 0.03], [1, -0.07]] },
  roll: { shape: "linear", place: 'x2="0" y2="1"', stops: [[0, 0.12], [0.4, -0.06], [1, -0.22]] },
  column: { shape: "linear", place: "", stops: [[0, -0.04], [0.25, 0.12], [0.6, -0.04], [1, -0.24]] },
  ball: { shape: "radial", place: 'cx=".38" cy=".34" r=".7"', stops: [[0, 0.16], [0.55, 0], [1, -0.2]] },
  hollow: { shape: "linear", place: "", stops: [[0, -0.18], [0.7, 0.06]] },
} as const;

export const shaded = (shading: keyof typeof shadings, colour: string) =>
  `url(#${shading}-${colour.slice(1)})`;

/** Fades out from its middle: a shadow or a glow. */
export const fading = (colour: string) => `url(#fading-${colour.slice(1)})`;

/** The gradients that a drawing refers to. */
export function gradientsOf(drawing: string): string {
  const coloursOf = (name: string) => [
    ...new Set(drawing.match(new RegExp(`(?<=url\\(#${name}-)\\w+`, "g"))),
  ];
  const shades = Object.entries(shadings).flatMap(([name, { shape, place, stops }]) =>
    coloursOf(name).map((colour) => {
      const written = stops.map(
        ([at, amount]) => `<stop offset="${at}" stop-color="${tone(`#${colour}`, amount)}"/>`,
      );
      return `<${shape}Gradient id="${name}-${colour}" ${place}>${written.join("")}</${shape}Gradient>`;
    }),
  );
  const fades = coloursOf("fading").map(
    (colour) =>
      `<radialGradient id="fading-${colour}"><stop offset=".3" stop-color="#${colour}"/><stop offset="1" stop-color="#${colour}" stop-opacity="0"/></radialGradient>`,
  );
  return [...shades, ...fades].join("");
}
