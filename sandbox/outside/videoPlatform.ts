/*
 * Every video id gets the same player page, while the preview pictures are SVG drawings made from
 * the id, whatever file name is asked for.
 */
import { draw } from "@sandbox/media/drawing";
import type { FastifyPluginAsync } from "fastify";

/** A video platform: its player plays the media host's video for every id. */
export const videoPlatform: FastifyPluginAsync = async (server) => {
  server.get("/videoplayer/:id", async (_request, reply) => reply.type("text/html").send(player));

  for (const folder of ["/vi/:id/*", "/vi_webp/:id/*"]) {
    server.get<{ Params: { id: string } }>(folder, async ({ params }, reply) =>
      reply.type("image/svg+xml").send(draw(params.id, { width: 320, height: 180 })),
    );
  }
};

/**
 * Stands below the plugin but is read only on a request, when the module has long been set up.
 */
const player = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Video</title>
<style>html,body{height:100%;margin:0;background:#000}video{width:100%;height:100%}</style>
<video src="/media/v/dornvale/room/mp4_480p" controls playsinline></video>`;
