import { newTask } from "@core/newTask";
import { envelopeOf, isTrouble } from "./outcome";
import {
  type Answer,
  REST_TIMEOUT_ERROR,
  type RequestBody,
  type RequestDescription,
  type RequestFailure,
  type RequestResult,
} from "./types";
import { withoutNulls } from "./withoutNulls";

/** Answers that were asked for ahead of time, by method and address. */
const waiting = new Map<string, Promise<RequestResult>>();

/** Sends a request early: whoever sends the same next gets its answer. */
export function sendAhead(request: RequestDescription): Promise<RequestResult> {
  const result = transmit(request);
  waiting.set(nameOf(request), result);
  return result;
}

type EarlyAnswerWatch = (url: string, result: Promise<RequestResult>) => void;
let watchEarlyAnswer: EarlyAnswerWatch | undefined;

/** Shows what was asked for ahead of time when it is handed out, for a watch that began after it was sent. */
export function watchEarlyAnswers(watch: EarlyAnswerWatch): void {
  watchEarlyAnswer = watch;
}

/** Sends one request with the back end's cookies. Never rejects: whatever went wrong is in the result. */
export function send(request: RequestDescription): Promise<RequestResult> {
  const name = nameOf(request);
  const early = waiting.get(name);
  if (!early) return transmit(request);
  waiting.delete(name);
  watchEarlyAnswer?.(withParams(request.url, request.params), early);
  return early;
}

/** Requests on their way that change something, or fetch the token for that. */
const changes = new Set<Promise<RequestResult>>();

/** Resolves when no change is on its way, so that the page can go without cutting its answer off. */
export async function changesEnded(): Promise<void> {
  do {
    await Promise.all(changes);
    // Whoever has waited for the answer may send the next one.
    await newTask();
  } while (changes.size > 0);
}

const nameOf = ({ method, url, params }: RequestDescription) => `${method} ${withParams(url, params)}`;

function transmit(request: RequestDescription): Promise<RequestResult> {
  const result = exchange(request);
  if (request.method !== "GET" || request.url.includes("csrftoken")) {
    changes.add(result);
    void result.then(() => changes.delete(result));
  }
  return result;
}

async function exchange(request: RequestDescription): Promise<RequestResult> {
  const url = withParams(request.url, request.params);
  try {
    const response = await fetch(url, {
      method: request.method,
      credentials: request.publicFile ? "same-origin" : "include",
      headers: { ...bodyHeaders(request.body), ...request.headers },
      body: encodeBody(request.body),
    });
    const answer = await readAnswer(response, request);
    if (response.ok) return { answer };
    return { answer, failure: httpFailure(url, answer, response.statusText) };
  } catch (error) {
    if (ranOutOfTime(error)) return { failure: REST_TIMEOUT_ERROR };
    return { failure: { message: messageOf(error), unanswered: true } };
  }
}

export function isJsonType(contentType: string): boolean {
  return /^application\/(.+\+)?json$/.test(contentType);
}

function withParams(url: string, params: Record<string, unknown> = {}): string {
  const query = encodeFields(params).toString();
  if (!query) return url;
  return `${url}${url.includes("?") ? "&" : "?"}${query}`;
}

/** A list repeats its name, an absent value is left out. */
function encodeFields(fields: Record<string, unknown>): URLSearchParams {
  const encoded = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) {
    for (const entry of Array.isArray(value) ? value : [value]) {
      if (entry !== undefined && entry !== null) encoded.append(name, String(entry));
    }
  }
  return encoded;
}

/** The platform itself names the type of a multipart body, with its boundary. */
function bodyHeaders(body?: RequestBody): Record<string, string> {
  if (body?.kind === "json") return { "Content-Type": "application/json", Accept: "application/json" };
  if (body?.kind === "form") return { "Content-Type": "application/x-www-form-urlencoded" };
  return {};
}

function encodeBody(body?: RequestBody): BodyInit | undefined {
  if (!body) return undefined;
  if (body.kind === "json") return JSON.stringify(body.data);
  if (body.kind === "form") return encodeFields(body.data).toString();

  const parts = new FormData();
  for (const [name, value] of Object.entries(body.data)) parts.append(name, String(value));
  for (const [name, file] of Object.entries(body.files)) parts.append(name, file);
  return parts;
}

async function readAnswer(
  response: Response,
  { binary = false, keepNulls }: RequestDescription,
): Promise<Answer> {
  const type = (response.headers.get("Content-Type") ?? "").replace(/;.*/, "").trim().toLowerCase();
  const body = await readBody(response, type, binary);
  const isRecord = response.ok && envelopeOf(body).success !== false;
  return {
    status: response.status,
    ok: response.ok,
    type,
    header: Object.fromEntries(response.headers),
    body: keepNulls && isRecord ? body : withoutNulls(body),
  };
}

async function readBody(response: Response, type: string, binary: boolean): Promise<unknown> {
  // The error page of a proxy tells a caller nothing; the status does.
  if (!response.ok) return isJsonType(type) ? response.json().catch(() => undefined) : undefined;
  if (binary && !isJsonType(type)) return response.blob();
  const text = await response.text();
  if (!text) return undefined;
  return isJsonType(type) ? JSON.parse(text) : text;
}

function httpFailure(url: string, answer: Answer, statusText: string): RequestFailure {
  const { status } = answer;
  const message = `${status} ${statusText}`.trim();
  const failure = { message, status, response: { ...answer, error: { url, message, status } } };
  return isTrouble(status) ? { ...failure, unanswered: true } : failure;
}

/** The platform sets the time limit, and each names it in its own words. */
function ranOutOfTime(error: unknown): boolean {
  if (!(error instanceof Error)) return false;
  return /time(d\s?)?out/i.test(`${error.name} ${error.message} ${messageOf(error.cause)}`);
}

function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error ?? "");
}
