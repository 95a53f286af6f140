import { recommendations } from "@sandbox/data/campaigns";
import type { FastifyPluginAsync } from "fastify";

/** Tells the shop what it recommends for each place on its pages, whether the customer is there or not. */
export const recommendationService: FastifyPluginAsync = async (server) => {
  const slots = Object.entries(recommendations).map(([position, codes]) => ({
    position,
    recs: codes.map((refCode, place) => ({ id: `${position}-${place + 1}`, refCode })),
  }));
  // In the phone app the scripts of others run in a hidden page inside the shop's.
  const script = `(window.dorn ?? parent.dorn).products.smartRecsCallback(${JSON.stringify(slots)});`;
  server.get("/recommendations.js", async (_request, reply) => reply.type("text/javascript").send(script));
};
