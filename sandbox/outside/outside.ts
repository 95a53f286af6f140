import type { FastifyPluginAsync } from "fastify";
import { buyerProtection } from "./buyerProtection";
import { mapsService } from "./mapsService";
import { otherSites } from "./otherSites";
import { providers } from "./providers";
import { recommendationService } from "./recommendationService";
import { tagManager } from "./tagManager";
import { videoPlatform } from "./videoPlatform";

/** Stand-ins for services of others whose scripts and pages the shop loads, one plugin each. */
export const outside: FastifyPluginAsync = async (server) => {
  await server.register(tagManager);
  await server.register(providers);
  await server.register(recommendationService);
  await server.register(mapsService);
  await server.register(otherSites);
  await server.register(buyerProtection);
  await server.register(videoPlatform);
};
