/*
 * Paints a made-up landscape around the sandbox's places for a given view. Towns, stores and roads
 * are worked out once when the module loads; each drawing turns their world points into pixels.
 * The layers are painted from the bottom up, and the zoom decides how much detail appears. Nothing
 * is stored between drawings, so the same view gives the same picture.
 */
import { allPlaces, metresBetween } from "@sandbox/data/places";
import { storesOf } from "@sandbox/data/stores";
import { sortBy, uniq, uniqBy } from "es-toolkit";
import { onScreen, type Point, pixelsPerKilometre, type View, worldPoint, worldSize } from "./geometry";

type Pen = CanvasRenderingContext2D;

const colours = { land: "#eef0e4", wood: "#d5e4c5", lake: "#b9d6e4", town: "#e4ded4", road: "#f0c877" };

/**
 * One entry per town name, for zooms at which its postal districts would crowd each other.
 */
const towns = uniqBy(allPlaces, ({ town }) => town);
const stores = uniq(allPlaces.map(({ country }) => country)).flatMap(storesOf);

/** From each place to the three next to it. */
const roads = allPlaces.flatMap((place) =>
  sortBy(allPlaces, [(other) => metresBetween(place, other)])
    .slice(1, 4)
    .map((other) => [worldPoint(place), worldPoint(other)] as const),
);

/** Towns lie where they do; woods, lakes and roads are made up, and the same at every visit. */
export function drawLandscape(pen: Pen, view: View) {
  pen.fillStyle = colours.land;
  pen.fillRect(0, 0, view.width, view.height);
  drawNature(pen, view);
  drawTowns(pen, view);
  for (const [from, to] of roads) {
    drawLine(pen, colours.road, Math.max(2, view.zoom - 7), onScreen(view, from), onScreen(view, to));
  }
  drawNames(pen, view);
  drawScale(pen, view);
}

/**
 * Lays a grid over the world and puts at most one wood or lake in a cell. Zoom 5 gives cells of 16
 * pixels, zoom 9 of 256; zoom 10 changes to the finer grid and 32 pixels. At zoom 4 a cell has 8
 * pixels and nothing is drawn.
 */
function drawNature(pen: Pen, view: View) {
  const cellsAcross = view.zoom < 10 ? 2 ** 9 : 2 ** 13;
  const cell = worldSize(view.zoom) / cellsAcross;
  if (cell < 16) return;
  const origin = onScreen(view, { x: 0, y: 0 });
  // Starts and ends about a cell outside the view, since a shape centred there can reach into it.
  for (let column = Math.floor(-origin.x / cell) - 1; origin.x + (column - 1) * cell < view.width; column++) {
    for (let row = Math.floor(-origin.y / cell) - 1; origin.y + (row - 1) * cell < view.height; row++) {
      // A number from 0 up to 1 that depends on the cell and the draw alone. Math.random would
      // make the woods jump at every pan.
      const chance = (draw: number) => Math.abs(Math.sin(column * 127.1 + row * 311.7 + draw) * 43_758.5) % 1;
      if (chance(0) > 0.55) continue;
      // The same draw as above decides: below 0.05 is a lake, up to 0.55 a wood, and the rest
      // stays empty.
      const isLake = chance(0) < 0.05;
      const radius = cell * (isLake ? 0.1 : 0.3) * (1 + chance(1));
      const [x, y] = [origin.x + (column + chance(2)) * cell, origin.y + (row + chance(3)) * cell];
      pen.fillStyle = isLake ? colours.lake : colours.wood;
      pen.beginPath();
      pen.ellipse(x, y, radius, radius * 0.55, chance(4) * Math.PI, 0, 2 * Math.PI);
      pen.fill();
    }
  }
}

function drawTowns(pen: Pen, view: View) {
  const kilometre = pixelsPerKilometre(view);
  const radius = Math.max(4, 3 * kilometre);
  // The clip below holds until restore; without it roads and names would be cut off at the towns'
  // edges.
  pen.save();
  pen.beginPath();
  for (const place of allPlaces) {
    const { x, y } = onScreen(view, worldPoint(place));
    // Without this move a line would join each circle to the one before it.
    pen.moveTo(x + radius, y);
    pen.arc(x, y, radius, 0, 2 * Math.PI);
  }
  pen.fillStyle = view.zoom < 9 ? "#9b958a" : colours.town;
  pen.fill();
  pen.clip();
  if (view.zoom >= 12) drawStreets(pen, view);
  pen.restore();
}

function drawStreets(pen: Pen, view: View) {
  // Blocks are 32 pixels wide at zoom 12 and 64 at 13; from 14 on the finer division starts at 32
  // again.
  const block = worldSize(view.zoom) / 2 ** (view.zoom < 14 ? 15 : 17);
  const origin = onScreen(view, { x: 0, y: 0 });
  const width = Math.max(2, view.zoom - 11);
  // The remainder keeps the sign of the origin: -70 with blocks of 32 starts at -6, just left of
  // the edge, so streets move along with the map.
  for (let x = origin.x % block; x < view.width; x += block) {
    drawLine(pen, "#fff", width, { x, y: 0 }, { x, y: view.height });
  }
  for (let y = origin.y % block; y < view.height; y += block) {
    drawLine(pen, "#fff", width, { x: 0, y }, { x: view.width, y });
  }
}

function drawNames(pen: Pen, view: View) {
  // Earlier names win where two collide, so streets of stores come before postal districts.
  const names = [
    ...(view.zoom >= 14 ? stores.map((store) => ({ ...store, name: store.street })) : []),
    ...(view.zoom >= 11
      ? allPlaces.map((place) => ({ ...place, name: `${place.postalCode} ${place.town}` }))
      : towns.map((place) => ({ ...place, name: place.town }))),
  ];
  const taken: Point[] = [];
  for (const { name, ...position } of names) {
    const { x, y } = onScreen(view, worldPoint(position));
    // Compares anchor points, not measured text: a name is left out if it lies within 70 pixels
    // across and 16 down of one already written.
    if (taken.some((other) => Math.abs(other.x - x) < 70 && Math.abs(other.y - y) < 16)) continue;
    taken.push({ x, y });
    // Below its point, since markers stand above it.
    write(pen, name, { x, y: y + 18 });
  }
}

function drawScale(pen: Pen, view: View) {
  const kilometre = pixelsPerKilometre(view);
  // The longest length that takes up at most 100 pixels. At 12 pixels per kilometre, 10 km would
  // need 120, so 5 km with 60 is chosen.
  const length = [500, 200, 100, 50, 20, 10, 5, 2, 1, 0.5, 0.2].find((km) => km * kilometre <= 100) ?? 0.1;
  const [left, right, y] = [16, 16 + length * kilometre, view.height - 14];
  drawLine(pen, "#4a4740", 2, { x: left, y }, { x: right, y });
  write(pen, length < 1 ? `${length * 1000} m` : `${length} km`, { x: (left + right) / 2, y: y - 6 });
}

function drawLine(pen: Pen, colour: string, width: number, from: Point, to: Point) {
  pen.strokeStyle = colour;
  pen.lineWidth = width;
  // A new path each time, or stroke would draw the earlier lines again.
  pen.beginPath();
  pen.moveTo(from.x, from.y);
  pen.lineTo(to.x, to.y);
  pen.stroke();
}

function write(pen: Pen, text: string, { x, y }: Point) {
  pen.font = "600 12px system-ui, sans-serif";
  pen.textAlign = "center";
  pen.lineJoin = "round";
  pen.lineWidth = 3;
  pen.strokeStyle = "#fff";
  // The white outline goes first, so that the dark letters lie on top of it and stay readable over
  // any ground.
  pen.strokeText(text, x, y);
  pen.fillStyle = "#4a4740";
  pen.fillText(text, x, y);
}
