/*
 * Lets tests talk to a back end of their own through Fastify's inject, without opening a port. The
 * requests of one visitor share the cookie variable, which send reads before and updates after
 * each request; get and write are built on send. The token request of oauth goes past it, without
 * the cookie and the chosen host.
 */
import Fastify from "fastify";
import { backend, type Manner } from "./backend";

type Method = "GET" | "POST" | "PUT" | "DELETE";

interface Request {
  body?: object;
  headers?: Record<string, string>;
}

/** A browser in front of a fresh back end: keeps its cookie and fetches a CSRF token before it writes. */
export async function createTestVisitor(host = "de.dornvale.localhost", manner: Manner = {}) {
  const server = Fastify();
  await server.register(backend, manner);
  let cookie = "";

  async function send(method: Method, url: string, { body, headers }: Request = {}) {
    // Headers of the caller come last and so win over the host and the cookie.
    const answer = await server.inject({
      method,
      url,
      headers: { host, ...(cookie && { cookie }), ...headers },
      ...(body && { payload: body }),
    });
    const sent = answer.headers["set-cookie"];
    // Keeps only the pair before the first semicolon: "a=1; Path=/" becomes "a=1".
    if (sent) cookie = String(sent).replace(/;.*/, "");
    // An empty body can't be parsed as JSON, so it is given as undefined.
    return { status: answer.statusCode, body: answer.body ? answer.json() : undefined };
  }

  return {
    send,
    get: async (url: string, request?: Request) => (await send("GET", url, request)).body,
    /** Sends a write of the two older generations. */
    async write(method: Method, url: string, body: object = {}) {
      // Has to come before the write: it also stores a cookie the back end may set, which the
      // write then sends along.
      const token = await send("GET", "/m/mobile/de/v1/csrftoken");
      const headers = { "x-csrf-token": JSON.stringify(token.body.data) };
      return (await send(method, url, { body, headers })).body;
    },
    // The given fields are spread last, so a test can replace the client's id too.
    async oauth(fields: Record<string, string>) {
      const answer = await server.inject({
        method: "POST",
        url: "/authorizationserver/oauth/token",
        headers: { "content-type": "application/x-www-form-urlencoded" },
        payload: new URLSearchParams({ client_id: "api", client_secret: "secret", ...fields }).toString(),
      });
      return answer.json();
    },
  };
}
