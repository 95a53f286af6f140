import type { FastifyInstance, FastifyRequest } from "fastify";

/** A file that a customer has sent. */
export interface Upload {
  field: string;
  name: string;
  type: string;
  content: Buffer;
}

/** A request's body in the forms that endpoints read; those that it does not have are empty. */
export interface Bodies {
  /** A JSON record, or the fields of a form. */
  body: Record<string, unknown>;
  /** A JSON list. */
  list: unknown[];
  files: Upload[];
}

const LARGEST_UPLOAD = 60_000_000;

export function acceptBodies(server: FastifyInstance) {
  const asText = { parseAs: "string" } as const;
  server.addContentTypeParser("application/json", asText, parseJson);
  server.addContentTypeParser(/^application\/[^;]+\+json/, asText, parseJson);
  server.addContentTypeParser("application/x-www-form-urlencoded", asText, parseForm);
  server.addContentTypeParser(
    "multipart/form-data",
    { parseAs: "buffer", bodyLimit: LARGEST_UPLOAD },
    parseMultipart,
  );
}

export async function bodiesOf({ body }: FastifyRequest): Promise<Bodies> {
  if (!(body instanceof FormData)) {
    return { body: record(body), list: Array.isArray(body) ? body : [], files: [] };
  }
  const bodies: Bodies = { body: {}, list: [], files: [] };
  for (const [field, value] of body) {
    if (typeof value === "string") bodies.body[field] = value;
    else {
      const content = Buffer.from(await value.arrayBuffer());
      bodies.files.push({ field, name: value.name, type: value.type, content });
    }
  }
  return bodies;
}

/** A value of a request's body as a record; the empty one when it is none. */
export function record(value: unknown): Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value) ? { ...value } : {};
}

async function parseJson(_request: FastifyRequest, body: string): Promise<unknown> {
  try {
    return body === "" ? undefined : JSON.parse(body);
  } catch {
    throw Object.assign(new Error("The body is no JSON"), { statusCode: 400 });
  }
}

async function parseForm(_request: FastifyRequest, body: string) {
  return Object.fromEntries(new URLSearchParams(body));
}

function parseMultipart({ headers }: FastifyRequest, body: Buffer): Promise<FormData> {
  const type = { "content-type": headers["content-type"] ?? "" };
  return new Response(new Uint8Array(body), { headers: type }).formData();
}
