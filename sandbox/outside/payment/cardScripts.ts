/*
 * Serves two browser scripts and the closing page of the hosted payment form, and builds the
 * addresses that lead to them. The query of the data storage address does its work in the browser:
 * the script reads it back from its own address and passes it on to the card frame.
 */
import { providerAddress } from "@sandbox/host/addresses";
import { serveScript } from "@sandbox/host/browserScript";
import type { FastifyPluginAsync } from "fastify";
import { sendProviderPage } from "./providerPage";

export const qmoreScriptAddress = (session: string, country: string) =>
  providerAddress(`/qmore/data-storage.js?session=${session}&country=${country}`);

export const gpnScriptAddress = () => providerAddress("/gpn/payform.js");

export const gpnEndAddress = (isPaid: boolean) => providerAddress(`/gpn/end?paid=${isPaid}`);

/** The card data storage, and the card form that the intermediate page shows. */
export const cardScripts: FastifyPluginAsync = async (server) => {
  serveScript(server, "/qmore/data-storage.js", new URL("./qmoreScript.ts", import.meta.url));
  serveScript(server, "/gpn/payform.js", new URL("./gpnScript.ts", import.meta.url));

  server.get<{ Querystring: { paid?: string } }>("/gpn/end", ({ query }, reply) => {
    // Only the exact text "true" counts as paid, so the address without a query reports `isPaid:
    // false`.
    const message = JSON.stringify({ e: "gpn.iframe.close", isPaid: query.paid === "true" });
    const body = `<script>parent.postMessage(${message}, "*")</script>`;
    return sendProviderPage(reply, { country: "de", title: "…", body, isFrame: true });
  });
};
