import type { FastifyReply, FastifyRequest } from "fastify";

/** Of the phone app's page, which lies in the phone. */
export const APP_ORIGIN = "file://";

/** Lets pages of other origins on this machine ask with their cookies, as back end and providers let a deployed shop. */
export async function allowOtherOrigins({ headers, method }: FastifyRequest, reply: FastifyReply) {
  const { origin = "" } = headers;
  if (origin !== APP_ORIGIN && !/^http:\/\/([\w.-]+\.)?localhost(:\d+)?$/.test(origin)) return;
  reply.headers({
    "access-control-allow-origin": origin,
    "access-control-allow-credentials": "true",
    "access-control-expose-headers": "allow, content-disposition",
    vary: "origin",
  });

  const asked = headers["access-control-request-method"];
  if (method !== "OPTIONS" || !asked) return;
  reply.headers({
    "access-control-allow-methods": asked,
    "access-control-allow-headers": headers["access-control-request-headers"] ?? "",
  });
  return reply.code(204).send();
}
