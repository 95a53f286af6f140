import formBody from "@fastify/formbody";
import { PROVIDERS_HOST } from "@sandbox/host/addresses";
import type { FastifyPluginAsync } from "fastify";
import { captcha } from "./captcha";
import { configurator } from "./configurator";
import { cardFrame } from "./payment/cardFrame";
import { cardScripts } from "./payment/cardScripts";
import { optile } from "./payment/optile";
import { paymentPage } from "./payment/paymentPage";
import { wallet } from "./payment/wallet";

/**
 * Stand-ins that answer at `providerAddress` only, one plugin each. Their scripts run in the shop because its
 * settings name their origin in `contentSources`.
 */
export const providers: FastifyPluginAsync = async (server) => {
  server.addHook("onRoute", (route) => {
    route.constraints = { host: new RegExp(`^${PROVIDERS_HOST}:`) };
  });
  await server.register(formBody);

  await server.register(captcha);
  await server.register(paymentPage);
  await server.register(optile);
  await server.register(cardFrame);
  await server.register(cardScripts);
  await server.register(wallet);
  await server.register(configurator);
};
