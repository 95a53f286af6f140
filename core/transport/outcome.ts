import { environment } from "@core/environment";
import { REST_TIMEOUT_ERROR, type RestResponse } from "./types";

/** Trouble is no answer: a server that is overloaded or broken has said nothing about what it was asked. */
export const isTrouble = (status: number) => status === 429 || status >= 500;

/** After a 500 or 503, the back end's session or a token is asked for anew. `unanswered` tells what is still open. */
export function isUnavailable(failure: unknown): boolean {
  if (typeof failure !== "object" || !failure || !("status" in failure)) return false;
  return failure.status === 500 || failure.status === 503;
}

export function isUnavailableOrLate(failure: unknown): boolean {
  return failure === REST_TIMEOUT_ERROR || isUnavailable(failure);
}

/** The envelope of an answer, which an answer may also come without. */
export function envelopeOf<Data = unknown>(body: unknown): RestResponse<Data> {
  return typeof body === "object" && body !== null ? body : {};
}

/** What the envelope holds, or the whole body when it holds nothing. Here an answer gets its type. */
export function payloadOfAnswer<Payload>(body: unknown): Payload {
  return (envelopeOf(body).data || body) as Payload;
}

/** Leaves the shop for its page "server error", which waits there for the back end's return. */
export function openErrorPage(): void {
  const { isNative, isSSR } = environment();
  if (isSSR) return;
  if (isNative) location.hash = "error/500";
  else if (location.pathname !== "/error/500") location.assign("/error/500");
}
