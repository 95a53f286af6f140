// @vitest-environment node
import Fastify from "fastify";
import { expect, it } from "vitest";
import { media } from "./media";

async function get(url: string) {
  const server = Fastify();
  await server.register(media);
  return server.inject(url);
}

it.each([
  ["both sides as asked", "/media/i/dornvale/sofa-blau?qlt=80&w=320&h=200&fmt=webp", 320, 200],
  ["the height that belongs to a width", "/media/i/dornvale/room-1000x400/name.jpg?w=500&fmt=jpg", 500, 200],
  ["the width that belongs to a height", "/media/v/dornvale/film.jpg?qlt=80&h=150", 200, 150],
  ["its own size on the shop's server", "/medias/logo-visa-60x20.svg", 60, 20],
])("draws a picture with %s", async (_size, url, width, height) => {
  const picture = await get(url);
  expect(picture.headers["content-type"]).toBe("image/svg+xml");
  expect(picture.body).toContain(`width="${width}" height="${height}"`);
  expect((await get(url)).body).toBe(picture.body);
});

it("plays a video", async () => {
  expect((await get("/media/v/dornvale/film/mp4_480p")).headers["content-type"]).toBe("video/webm");
});
