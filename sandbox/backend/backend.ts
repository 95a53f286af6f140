import { setTimeout as wait } from "node:timers/promises";
import type { FastifyInstance, FastifyPluginAsync } from "fastify";
import { account } from "./account";
import { addresses } from "./addresses";
import { appointments } from "./appointments";
import { availability } from "./availability";
import { barcodes } from "./barcodes";
import { acceptBodies } from "./bodies";
import { brochures } from "./brochures";
import { caches } from "./caches";
import { cardVouchers } from "./cardVouchers";
import { cart } from "./cart";
import { checkout } from "./checkout";
import { cms } from "./cms";
import { configuration } from "./configuration";
import { configurator } from "./configurator";
import { contactcenter } from "./contactcenter";
import { content } from "./content";
import { controls } from "./controls";
import { createInterface, type Family } from "./endpoints";
import { expressWallet } from "./expressWallet";
import { mail } from "./mail";
import { messages } from "./messages";
import { monthlyOffers } from "./monthlyOffers";
import { navigation } from "./navigation";
import { newsletter } from "./newsletter";
import { orderStatus } from "./orderStatus";
import { orders } from "./orders";
import { passwords } from "./passwords";
import { paymentModes } from "./paymentModes";
import { payments } from "./payments";
import { priceCards } from "./priceCards";
import { productCells } from "./productCells";
import { products } from "./products";
import { push } from "./push";
import { ratings } from "./ratings";
import { reservation } from "./reservation";
import { restaurants } from "./restaurants";
import { productSearch } from "./search/productSearch";
import { suggestions } from "./search/suggestions";
import { session } from "./session";
import { openPremises, type Premises } from "./shop";
import { stores } from "./stores";
import { switches } from "./switches";
import { themes } from "./themes";
import { tokens } from "./tokens";
import { varyAnswers } from "./variedAnswers";
import { versions } from "./versions";
import { wishlist } from "./wishlist";

const families: Family[] = [
  account,
  addresses,
  appointments,
  availability,
  barcodes,
  brochures,
  caches,
  cardVouchers,
  cart,
  checkout,
  cms,
  configuration,
  configurator,
  contactcenter,
  content,
  controls,
  expressWallet,
  mail,
  messages,
  monthlyOffers,
  navigation,
  paymentModes,
  payments,
  newsletter,
  orders,
  orderStatus,
  passwords,
  priceCards,
  productCells,
  productSearch,
  products,
  push,
  ratings,
  reservation,
  restaurants,
  session,
  stores,
  suggestions,
  switches,
  themes,
  tokens,
  versions,
  wishlist,
];

export interface Manner {
  /** All that was not agreed with the shop differs from answer to answer. */
  isVaried?: boolean;
}

/** A small commerce back end that keeps its shop in memory. */
export const backend: FastifyPluginAsync<Manner> = async (server, { isVaried }) => {
  const premises = openPremises();
  acceptBodies(server);
  makeTrouble(server, premises);
  if (isVaried) varyAnswers(server, premises);
  const endpoints = createInterface(server, premises);
  for (const family of families) family(endpoints);
  nameUnknownEndpoints(server);
};

function makeTrouble(server: FastifyInstance, premises: Premises) {
  server.addHook("onRequest", async (request, reply) => {
    const { trouble } = premises.shop;
    if (!trouble || request.url.startsWith("/sandbox/") || !request.url.includes(trouble.match)) return;
    if (trouble.delay) await wait(trouble.delay);
    // Like a proxy without a back end behind it: no body.
    if (trouble.status) return reply.code(trouble.status).send();
  });
}

function nameUnknownEndpoints(server: FastifyInstance) {
  for (const url of ["/m/*", "/rest/*", "/api/*"]) {
    server.all(url, (request, reply) => {
      const message = `The sandbox has no ${request.method} ${request.url}`;
      console.warn(message);
      reply.code(404).send({ errors: [{ code: "NOT_FOUND", message }] });
    });
  }
}
