import { isReadable } from "@core/urls/isReadable";
import compress from "@fastify/compress";
import Fastify, { type FastifyInstance } from "fastify";

/** A web server for `files` and `pages`. */
export async function createServer(): Promise<FastifyInstance> {
  const server = Fastify({
    // Whoever is connected when it closes is served to the end.
    return503OnClosing: false,
    // A malformed address would reach no route, but the shop itself tells that there is nothing at it.
    rewriteUrl: ({ url = "/" }) => (isReadable(url.replace(/\?.*/, "")) ? url : "/%25"),
  });
  await server.register(compress);
  return server;
}
