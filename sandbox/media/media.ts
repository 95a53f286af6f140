import { readFile } from "node:fs/promises";
import type { FastifyPluginAsync, FastifyReply } from "fastify";
import { draw } from "./drawing";
import { writePdf } from "./pdf";

interface PictureRequest {
  Params: { "*": string };
  Querystring: { w?: string; h?: string };
}

/** The media host: draws any picture that it is asked for, and plays the same short video for every code. */
export const media: FastifyPluginAsync = async (server) => {
  // Pictures of the image service, posters of videos, and files that lie on the shop's own server.
  for (const address of ["/media/i/:shop/*", "/media/v/:shop/*", "/medias/*"]) {
    server.get<PictureRequest>(address, async ({ params, query }, reply) => {
      const isVideo = address.startsWith("/media/v/") && /\/mp4_\d+p$/.test(params["*"]);
      if (isVideo) return sendVideo(reply);
      if (params["*"].endsWith(".pdf")) return sendDocument(reply, params["*"]);
      const picture = draw(params["*"], { width: Number(query.w), height: Number(query.h) });
      return keepable(reply).type("image/svg+xml").send(picture);
    });
  }
};

/** Recorded from a drawing: a walk along a room. A larger file would keep its request open while paused. */
const video = new URL("./room.webm", import.meta.url);

const sendVideo = async (reply: FastifyReply) =>
  keepable(reply)
    .type("video/webm")
    .send(await readFile(video));

/** Stands in for every document that no part of the back end writes itself. */
const sendDocument = (reply: FastifyReply, file: string) =>
  keepable(reply)
    .type("application/pdf")
    .send(writePdf(file, [{ text: "A sample document of the sandbox." }]));

const keepable = (reply: FastifyReply) => reply.header("cache-control", "public, max-age=86400");
