import { serveScript } from "@sandbox/host/browserScript";
import type { FastifyPluginAsync } from "fastify";

/** A captcha service whose widget lets a person choose how the next check ends. */
export const captcha: FastifyPluginAsync = async (server) => {
  serveScript(server, "/captcha.js", new URL("./captchaWidget.ts", import.meta.url));
};
