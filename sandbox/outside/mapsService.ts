import { browserScript } from "@sandbox/host/browserScript";
import type { FastifyPluginAsync } from "fastify";

/** A maps service that knows the sandbox's places. */
export const mapsService: FastifyPluginAsync = async (server) => {
  const script = browserScript(new URL("./maps/script.ts", import.meta.url));
  server.get("/maps.js", async (_request, reply) => reply.type("text/javascript").send(await script));
};
