import { serveScript } from "@sandbox/host/browserScript";
import type { FastifyPluginAsync } from "fastify";

/** A maps service that knows the sandbox's places. */
export const mapsService: FastifyPluginAsync = async (server) => {
  serveScript(server, "/maps.js", new URL("./maps/script.ts", import.meta.url));
};
