import { randomUUID } from "node:crypto";
import { type Brand, brandOf } from "@sandbox/data/brands";
import { type CountryCode, isCountryCode } from "@sandbox/data/countries";
import type { Customer } from "@sandbox/data/customers";
import { APP_ORIGIN } from "@sandbox/host/crossOrigin";
import { textFor } from "@sandbox/texts/text";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { type Bodies, bodiesOf, record } from "./bodies";
import { FailedAnswer, Refusal } from "./failures";
import { RawAnswer } from "./rawAnswers";
import type { Premises, Shop, Visitor } from "./shop";

/** One request, as the endpoints see it. */
export interface Call extends Bodies {
  shop: Shop;
  country: CountryCode;
  brand: Brand;
  /** The phone app asks, not the web shop. */
  isApp: boolean;
  visitor: Visitor;
  /** Who is logged in, by bearer token or by session. */
  customer?: Customer;
  /** Where the request went, as in "http://at.pellaro.localhost:4200". */
  origin: string;
  /** By their names in lower case. */
  headers: Record<string, string>;
  params: Record<string, string>;
  query: Record<string, string>;
  /** Every value of a name that the query repeats. */
  queryList(name: string): string[];
  /** Sends the session cookie, so that the next request finds this visitor again. */
  rememberVisitor(): void;
  /** Makes the back end forget everything. */
  reopenShop(): void;
}

/** What it returns is the answer's payload. */
export type Handler<Answer> = (call: Call) => Answer | RawAnswer | Promise<Answer | RawAnswer>;

type Method = "GET" | "POST" | "PUT" | "DELETE" | "OPTIONS";

/** An endpoint with a payload names the type that the client reads it as, so that the two can't drift apart. */
type Register = <Answer = void>(path: string, handler: Handler<NoInfer<Answer>>) => void;

/** The endpoints of one generation of the interface. */
export type Endpoints = Record<Lowercase<Method>, Register>;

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

export function createInterface(server: FastifyInstance, premises: Premises): Interface {
  const endpointsOf = (generation: Generation): Endpoints => {
    const register =
      (method: Method): Register =>
      (path, handler) => {
        for (const address of generation.addresses) {
          server.route({
            method,
            url: address + path,
            handler: (request, reply) => answer(generation, handler, premises, request, reply),
          });
        }
      };
    return {
      get: register("GET"),
      post: register("POST"),
      put: register("PUT"),
      delete: register("DELETE"),
      options: register("OPTIONS"),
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
  handler: Handler<unknown>,
  premises: Premises,
  request: FastifyRequest,
  reply: FastifyReply,
) {
  const call = await readCall(premises, request, reply);
  const { shop } = call;
  const isWrite = !["GET", "HEAD", "OPTIONS"].includes(request.method);
  try {
    if (generation.needsBearer) call.customer = bearerOf(shop, request).customer ?? call.customer;
    if (generation.needsCsrfToken && isWrite) checkCsrfToken(shop, request);

    const data = await handler(call);
    if (data instanceof RawAnswer) return reply.code(data.status).headers(data.headers).send(data.body);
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

async function readCall(premises: Premises, request: FastifyRequest, reply: FastifyReply): Promise<Call> {
  const { shop } = premises;
  const params = texts(request.params);
  const visitor = visitorOf(shop, request);
  return {
    shop,
    country: countryOf(params, request.hostname),
    brand: brandOf(request.hostname),
    isApp: request.headers["x-qf-devicetype"] === "MOBILE_APP",
    visitor,
    customer: visitor.customer,
    origin: `${request.protocol}://${request.host}`,
    headers: texts(request.headers),
    params,
    query: texts(request.query),
    queryList: (name) => [record(request.query)[name] ?? []].flat().map(String),
    ...(await bodiesOf(request)),
    reopenShop: premises.reopen,
    rememberVisitor() {
      shop.visitors.set(visitor.id, visitor);
      // To the app's page the back end is another site.
      const sites = request.headers.origin === APP_ORIGIN ? "SameSite=None; Secure" : "SameSite=Lax";
      reply.header("set-cookie", `${SESSION_COOKIE}=${visitor.id}; Path=/; HttpOnly; ${sites}`);
    },
  };
}

const SESSION_COOKIE = "shopsession";

function visitorOf(shop: Shop, request: FastifyRequest): Visitor {
  const id = request.headers.cookie?.match(new RegExp(`(?:^|; )${SESSION_COOKIE}=([^;]+)`))?.[1];
  const known = id === undefined ? undefined : shop.visitors.get(id);
  return known ?? { id: randomUUID() };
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

function texts(values: unknown): Record<string, string> {
  return Object.fromEntries(Object.entries(record(values)).map(([key, value]) => [key, String(value)]));
}
