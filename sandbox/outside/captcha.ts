import { browserScript } from "@sandbox/host/browserScript";
import type { FastifyPluginAsync } from "fastify";

/** A captcha service whose widget lets a person choose how the next check ends. */
export const captcha: FastifyPluginAsync = async (server) => {
  const script = browserScript(new URL("./captchaWidget.ts", import.meta.url));
  server.get("/captcha.js", async (_request, reply) => reply.type("text/javascript").send(await script));
};
