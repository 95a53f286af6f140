import { vi } from "vitest";

export interface SentRequest {
  method: string;
  url: string;
  headers: Headers;
  body?: unknown;
}

/** Takes the place of the network for the running test; the returned list fills with what was sent. */
export function answerRequests(
  answer: (request: SentRequest) => Response | Promise<Response>,
): SentRequest[] {
  const sent: SentRequest[] = [];
  vi.stubGlobal("fetch", async (url: string, { method = "GET", headers, body }: RequestInit = {}) => {
    const request = { method, url, headers: new Headers(headers), body: body ?? undefined };
    sent.push(request);
    return answer(request);
  });
  return sent;
}

/** The same by the last part of the address; what is not named is answered with a CSRF token. */
export function answerByPath(answers: Record<string, () => Response>): SentRequest[] {
  return answerRequests(({ url }) => (answers[url.split("/").at(-1) ?? ""] ?? (() => json("csrf")))());
}

export function json(body: unknown, status = 200): Response {
  return Response.json(body, { status });
}

export function empty(status = 200): Response {
  return new Response(null, { status });
}
