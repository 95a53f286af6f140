/*
 * Runs render among page globals whose fetch is pageFetch, which puts the page's requests under
 * one time limit and notes those that fail. The notes stay unused if the page succeeds; if render
 * rejects, they are added to the reason's message. A BackEndFailure remains one, because callers
 * treat it differently from other errors.
 */
import { BackEndFailure } from "./BackEndFailure";
import { plainFetch, withPageGlobals } from "./pageGlobals";
import { type PageRequest, type RenderedPage, render } from "./render";

/** Loads and draws one page beside any number of others. A failure names the requests that went wrong. */
export async function renderPage(request: PageRequest, timeLimit: number): Promise<RenderedPage> {
  // One signal for all requests: the limit runs from the start of the page, not anew for each
  // request. It aborts requests, not the drawing itself.
  const signal = AbortSignal.timeout(timeLimit);
  // A set, so that the same request failing twice in the same way gives one line.
  const failures = new Set<string>();

  const pageFetch: typeof fetch = async (address, options) => {
    // The query may hold what is nobody else's business.
    const name = `${options?.method} ${String(address).replace(/\?.*/, "")}`;
    try {
      const response = await plainFetch(address, { ...options, signal });
      // Noted but still returned: the page may cope with the status, as it does with a 404.
      if (!response.ok) failures.add(`${name}: status ${response.status}`);
      else if (response.headers.get("content-type")?.startsWith("text/html")) {
        // Thrown inside the try, so that the catch below notes it like a lost connection.
        throw new Error("a web page in place of the answer");
      }
      return response;
    } catch (reason) {
      failures.add(`${name}: ${describe(reason)}`);
      throw reason;
    }
  };

  try {
    return await withPageGlobals(pageFetch, () => render(request));
  } catch (reason) {
    const words = [describe(reason), ...failures].join("\n  ");
    // The renderer thread tells the two apart with instanceof before it reports, so the class has
    // to outlast the new message.
    throw reason instanceof BackEndFailure ? new BackEndFailure(words) : new Error(words, { cause: reason });
  }
}

/**
 * Follows the chain of causes, and falls back on the code where a message is empty: "fetch failed"
 * caused by an error with only the code ECONNREFUSED becomes "fetch failed (ECONNREFUSED)".
 */
function describe(reason: unknown): string {
  if (typeof reason !== "object" || !reason) return String(reason);
  const words = ("message" in reason && reason.message) || ("code" in reason && reason.code) || "failed";
  return "cause" in reason && reason.cause ? `${words} (${describe(reason.cause)})` : String(words);
}
