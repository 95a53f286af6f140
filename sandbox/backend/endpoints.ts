import { randomUUID } from "node:crypto";
import { type Brand, brandOf } from "@sandbox/data/brands";
import { type CountryCode, isCountryCode } from "@sandbox/data/countries";
import type { Customer } from "@sandbox/data/customers";
import { textFor } from "@sandbox/texts/text";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { FailedAnswer, Refusal } from "./failures";
import type { Shop, Visitor } from "./shop";

/** One request, as the endpoints see it. */
export interface Call {
  shop: Shop;
  country: CountryCode;
  brand: Brand;
  visitor: Visitor;
  /** Who is logged in, by bearer token or by session. */
  customer?: Customer;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, unknown>;
  /** Sends the session cookie, so that the next request finds this visitor again. */
  rememberVisitor(): void;
}

/** What it returns is the answer's payload. */
export type Handler = (call: Call) => unknown;

type Method = "GET" | "POST" | "PUT" | "DELETE";
type Register = (path: string, handler: Handler) => void;

/** The endpoints of one generation of the interface. */
export type Endpoints = Record<"get" | "post" | "put" | "delete", Register>;

interface Generation {
  addresses: string[];
  /** Payloads and refusals travel in the envelope, with the HTTP status of a success. */
  hasEnvelope: boolean;
  needsBearer: boolean;
  needsCsrfToken: boolean;
}

const generations = {
  v1: {
    addresses: ["/m/:deviceType/:country/v1", "/rest/:deviceType/v1"],
    hasEnvelope: true,
    needsBearer: false,
    needsCsrfToken: true,
  },
  v2: { addresses: ["/rest/:deviceType/v2"], hasEnvelope: true, needsBearer: false, needsCsrfToken: true },
  v3: {
    addresses: ["/api/v3/:baseSite"],
    hasEnvelope: false,
    needsBearer: true,
    needsCsrfToken: true,
  },
  /** Addresses without a generation. */
  plain: { addresses: [""], hasEnvelope: false, needsBearer: false, needsCsrfToken: false },
} satisfies Record<string, Generation>;

export type Interface = Record<keyof typeof generations, Endpoints>;

/** A group of endpoints that belong together. */
export type Family = (endpoints: Interface) => void;

export function createInterface(server: FastifyInstance, shop: Shop): Interface {
  const endpointsOf = (generation: Generation): Endpoints => {
    const register =
      (method: Method): Register =>
      (path, handler) => {
        for (const address of generation.addresses) {
          server.route({
            method,
            url: address + path,
            handler: (request, reply) => answer(generation, handler, shop, request, reply),
          });
        }
      };
    return {
      get: register("GET"),
      post: register("POST"),
      put: register("PUT"),
      delete: register("DELETE"),
    };
  };

  return {
    v1: endpointsOf(generations.v1),
    v2: endpointsOf(generations.v2),
    v3: endpointsOf(generations.v3),
    plain: endpointsOf(generations.plain),
  };
}

/** A value of a request's body as text; the empty text when it is none. */
export function text(value: unknown): string {
  return typeof value === "string" || typeof value === "number" ? String(value) : "";
}

async function answer(
  generation: Generation,
  handler: Handler,
  shop: Shop,
  request: FastifyRequest,
  reply: FastifyReply,
) {
  const call = readCall(shop, request, reply);
  try {
    if (generation.needsBearer) call.customer = bearerOf(shop, request).customer ?? call.customer;
    if (generation.needsCsrfToken && request.method !== "GET") checkCsrfToken(shop, request);

    const data = await handler(call);
    return generation.hasEnvelope ? { success: true, data } : (data ?? {});
  } catch (failure) {
    if (failure instanceof FailedAnswer) return reply.code(failure.status).send(failure.body);
    if (failure instanceof Refusal) {
      const errors = failure.errors.map((error) => ({
        code: "ERROR",
        ...error,
        message: textFor(call.country, error.message),
      }));
      if (!generation.hasEnvelope) return reply.code(400).send({ errors });
      return { success: false, data: failure.codes, errorDetails: { errors } };
    }
    throw failure;
  }
}

function readCall(shop: Shop, request: FastifyRequest, reply: FastifyReply): Call {
  const params = texts(request.params);
  const visitor = visitorOf(shop, request);
  return {
    shop,
    country: countryOf(params, request.hostname),
    brand: brandOf(request.hostname),
    visitor,
    customer: visitor.customer,
    params,
    query: texts(request.query),
    body: isRecord(request.body) ? request.body : {},
    rememberVisitor() {
      shop.visitors.set(visitor.id, visitor);
      reply.header("set-cookie", `${SESSION_COOKIE}=${visitor.id}; Path=/; HttpOnly; SameSite=Lax`);
    },
  };
}

const SESSION_COOKIE = "shopsession";

function visitorOf(shop: Shop, request: FastifyRequest): Visitor {
  const id = request.headers.cookie?.match(new RegExp(`(?:^|; )${SESSION_COOKIE}=([^;]+)`))?.[1];
  const known = id === undefined ? undefined : shop.visitors.get(id);
  return known ?? { id: randomUUID(), cart: [], reservation: [], wishlist: [] };
}

/** The country is named by the path, else by the base site, else by the host. */
function countryOf({ country = "", baseSite = "" }: Record<string, string>, host: string): CountryCode {
  return [country, ...baseSite.split("."), ...host.split(".")].find(isCountryCode) ?? "de";
}

function bearerOf(shop: Shop, request: FastifyRequest) {
  const token = request.headers.authorization?.replace(/^Bearer /, "") ?? "";
  const grant = shop.accessTokens.get(token);
  if (grant && grant.expiresAt > Date.now()) return grant;
  throw new FailedAnswer(401, {
    errors: [{ type: "InvalidTokenError", message: "Invalid or expired access token" }],
  });
}

/** The two older generations send the token as JSON text, the newest one as it is. */
function checkCsrfToken(shop: Shop, request: FastifyRequest) {
  const token = String(request.headers["x-csrf-token"] ?? "").replace(/^"(.*)"$/, "$1");
  if (!shop.csrfTokens.has(token)) {
    throw new FailedAnswer(403, { errors: [{ code: "CSRF", message: "Missing or unknown CSRF token" }] });
  }
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

function texts(values: unknown): Record<string, string> {
  return isRecord(values)
    ? Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]))
    : {};
}
