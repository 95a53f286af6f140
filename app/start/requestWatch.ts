import { updateAjaxCache } from "@app/utils/trackingutils";
import { watchEarlyAnswers } from "@core/transport/send";

type OpenParameters = [
  method: string,
  url: string | URL,
  async?: boolean,
  user?: string | null,
  password?: string | null,
];
type OpenOperation = (this: XMLHttpRequest, ...parameters: OpenParameters) => void;

const TRACKING_AJAX_SUCCESS = "trackingAjaxSuccess";
const TRACKING_AJAX_ERROR = "trackingAjaxError";

/** Reports the answer of every later request of a page to the tag gateway, whoever sends it. */
export function watchRequests(page: typeof globalThis): void {
  const { prototype } = page.XMLHttpRequest;
  const open: OpenOperation = prototype.open;
  prototype.open = function (this: XMLHttpRequest, ...parameters: OpenParameters) {
    openXMLHttpRequest.call(this, open, parameters);
  };

  const fetch = page.fetch;
  page.fetch = (input, options) => {
    const answer = fetch.call(page, input, options);
    reportFetch(typeof input === "object" && "url" in input ? input.url : String(input), answer);
    return answer;
  };

  // The product or category on which a visitor lands was asked for before this watch began.
  watchEarlyAnswers(async (requestUrl, result) => {
    const { answer } = await result;
    if (answer) reportAnswer(requestUrl, answer.status, answer.body);
  });
}

export function openXMLHttpRequest(
  this: XMLHttpRequest,
  open: OpenOperation,
  parameters: OpenParameters,
): void {
  const requestUrl = String(parameters[1]);
  const reportFailure = (data: Event) =>
    updateAjaxCache({ event: TRACKING_AJAX_ERROR, requestUrl, requestStatus: this.status, data });

  this.addEventListener("error", reportFailure);
  this.addEventListener(
    "loadend",
    () => {
      // The same object may send another request.
      this.removeEventListener("error", reportFailure);
      handleAjaxRequest.call(this, requestUrl);
    },
    { once: true },
  );
  open.apply(this, parameters);
}

export function handleAjaxRequest(this: XMLHttpRequest, requestUrl: string): void {
  reportAnswer(requestUrl, this.status, answerOf(this));
}

/** Reading the text of a binary answer throws. */
function answerOf(request: XMLHttpRequest): unknown {
  if (request.responseType === "json") return request.response;
  return request.responseType === "" || request.responseType === "text" ? toJSON(request.responseText) : null;
}

const textualType = /^text\/(?!event-stream)|json/i;

async function reportFetch(requestUrl: string, pending: Promise<Response>): Promise<void> {
  try {
    const answer = await pending;
    if (!textualType.test(answer.headers.get("content-type") ?? "text/plain")) return;
    // The caller reads the answer itself; a copy leaves it whole.
    reportAnswer(requestUrl, answer.status, toJSON(await answer.clone().text()));
  } catch (failure) {
    // Anything else is a request that its caller gave up.
    if (failure instanceof TypeError) {
      updateAjaxCache({ event: TRACKING_AJAX_ERROR, requestUrl, requestStatus: 0, data: failure });
    }
  }
}

function reportAnswer(requestUrl: string, requestStatus: number, answer: unknown): void {
  if (typeof answer === "object" && answer !== null) {
    updateAjaxCache({ ...classify(answer, requestStatus), requestUrl, requestStatus });
  }
}

interface Envelope {
  success?: unknown;
  data?: unknown;
  errorDetails?: unknown;
}

function classify(answer: Envelope, status: number) {
  if (isOCCResponse(answer)) {
    return { event: status < 400 ? TRACKING_AJAX_SUCCESS : TRACKING_AJAX_ERROR, data: answer } as const;
  }
  if (answer.success === true) return { event: TRACKING_AJAX_SUCCESS, data: answer.data } as const;
  return { event: TRACKING_AJAX_ERROR, data: answer.errorDetails || "Invalid JSON response" } as const;
}

/** An answer without the back end's envelope. */
export function isOCCResponse(answer: object): boolean {
  return !("errorDetails" in answer) && !("data" in answer);
}

export function toJSON(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
