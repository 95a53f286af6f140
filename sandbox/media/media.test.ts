// @vitest-environment node

import { products } from "@sandbox/data/products";
import { uniqBy } from "es-toolkit";
import Fastify from "fastify";
import { expect, it } from "vitest";
import { draw } from "./drawing";
import { media } from "./media";

/**
 * Every call registers the routes on a server of its own and injects the request without opening a
 * port, so no test depends on another's server.
 */
async function get(url: string) {
  const server = Fastify();
  await server.register(media);
  return server.inject(url);
}

// In the second case the name gives the shape: 500 * 400 / 1000 = 200. The third name has no size,
// and a height of 150 has to give 200, a shape of 4 to 3.
it.each([
  ["both sides as asked", "/media/i/dornvale/sofa-blau?qlt=80&w=320&h=200&fmt=webp", 320, 200],
  ["the height that belongs to a width", "/media/i/dornvale/room-1000x400/name.jpg?w=500&fmt=jpg", 500, 200],
  ["the width that belongs to a height", "/media/v/dornvale/film.jpg?qlt=80&h=150", 200, 150],
  ["its own size on the shop's server", "/medias/logo-visa-60x20.svg", 60, 20],
])("draws a picture with %s", async (_size, url, width, height) => {
  const picture = await get(url);
  expect(picture.headers["content-type"]).toBe("image/svg+xml");
  expect(picture.body).toContain(`width="${width}" height="${height}"`);
  // Asked twice, on two servers, the picture has to be the same text: nothing random may enter a
  // drawing.
  expect((await get(url)).body).toBe(picture.body);
});

const oneOfEachModel = uniqBy(products, ({ model }) => model).filter(({ bargain }) => !bargain);

it("draws four or five different views of every model, each sound and light", () => {
  const faulty = oneOfEachModel.filter(({ pictures }) => {
    const drawings = new Set(pictures.map((name) => draw(name)));
    const isUnsound = (drawing: string) =>
      /NaN|Infinity|undefined|false/.test(drawing) || drawing.length > 48_000;
    // The set merges equal drawings, so a repeated view makes it smaller than the list of names. A
    // model with three pictures fails even if they all differ.
    return drawings.size < Math.max(pictures.length, 4) || [...drawings].some(isUnsound);
  });
  expect(faulty.map(({ code }) => code)).toEqual([]);
});

it("gives every article a picture of its own, in the studio", () => {
  const articles = products.filter(({ bargain }) => !bargain);
  const drawings = articles.map(({ picture }) => draw(picture));
  expect(new Set(drawings).size).toBe(articles.length);
  // The first rect of every drawing has to be the same text, whatever the article.
  expect(new Set(drawings.map((drawing) => drawing.match(/<rect [^>]*>/)?.[0])).size).toBe(1);
});

// The scale gives each letter once, and the label's class appears a second time, hence the double
// C.
it("marks an energy label's own class", () => {
  expect(
    draw("energy-C-400x800")
      .match(/>[A-G]</g)
      ?.join(""),
  ).toBe(">A<>B<>C<>C<>D<>E<>F<>G<");
});

it("answers a document where a document is asked for", async () => {
  expect((await get("/medias/talvo.pdf")).body).toMatch(/^%PDF-/);
});

it("plays a video", async () => {
  expect((await get("/media/v/dornvale/film/mp4_480p")).headers["content-type"]).toBe("video/webm");
});
