import formBody from "@fastify/formbody";
import type { FastifyPluginAsync } from "fastify";
import { sendPage } from "./otherSites";

type Purchase = Partial<Record<"ordernr" | "amount" | "curr", string>>;

/** The trust seal's offer after an order; browsers post to it, the phone app asks. */
export const buyerProtection: FastifyPluginAsync = async (server) => {
  await server.register(formBody);
  server.route<{ Querystring: Purchase; Body?: Purchase }>({
    method: ["GET", "POST"],
    url: "/shop/protection.php",
    handler({ query, body }, reply) {
      const { ordernr = "", amount = "0", curr = "" } = { ...query, ...body };
      return sendPage(reply, "Buyer protection", `It would insure order ${ordernr} over ${amount} ${curr}.`);
    },
  });
};
