/*
 * Shows a payment's details and lets a person decide how it ends. The details travel in the
 * request alone, as a query or as form fields, and nothing is kept between requests. The chosen
 * ending is posted to the report address of the order.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import { isCountryCode, languageOf } from "@sandbox/data/countries";
import { providerAddress } from "@sandbox/host/addresses";
import { paymentPageTexts } from "@sandbox/texts/checkoutAnswers";
import { textFor } from "@sandbox/texts/text";
import type { FastifyPluginAsync } from "fastify";

/** What a provider is told of an order, all as it is shown. */
export type PaymentDetails = Record<"order" | "country" | "merchant" | "method" | "amount", string>;

const PATH = "/pay";

/**
 * `URLSearchParams` encodes the values as shown: an amount of "EUR 49.90" travels as
 * `amount=EUR+49.90` and is read back unchanged.
 */
export const paymentPageAddress = (details: PaymentDetails) =>
  providerAddress(`${PATH}?${new URLSearchParams(details)}`);

/** The page of any provider, on which a person pays, is refused or cancels. A form may post the same details to it. */
export const paymentPage: FastifyPluginAsync = async (server) => {
  // Fastify by itself doesn't parse posted form fields, so a parser for them has to be registered
  // on the server around this plugin.
  server.route<{ Querystring: Partial<PaymentDetails>; Body?: Partial<PaymentDetails> }>({
    method: ["GET", "POST"],
    url: PATH,
    // Fields of the body win over those of the query. A GET has no body, and spreading undefined
    // adds nothing.
    handler: ({ query, body }, reply) =>
      reply.type("text/html; charset=utf-8").send(pageOf({ ...query, ...body })),
  });
};

const style = `
body { font: 16px/1.5 system-ui; margin: 0; padding: 8vh 1rem; background: #e9eef3; color: #17232e }
main { max-width: 22rem; margin: auto; padding: 1.5rem; border-radius: 12px; background: #fff; overflow-wrap: anywhere }
h1 { margin: 0; font-size: 1.25rem } p { margin: .25rem 0 1rem; color: #4a5866 }
strong { display: block; font-size: 2rem; color: #17232e }
form { display: grid; gap: .5rem }
button { min-height: 48px; border: 1px solid #17507f; border-radius: 8px; background: #fff; color: #17507f; font: inherit; font-weight: 600; cursor: pointer }
button[value=paid] { background: #17507f; color: #fff }`;

/**
 * Missing details become empty text, since the page would otherwise say "undefined".
 */
function pageOf({
  order = "",
  country = "",
  merchant = "",
  method = "",
  amount = "",
}: Partial<PaymentDetails>) {
  const shown = isCountryCode(country) ? country : "de";
  const say = (name: keyof typeof paymentPageTexts) => textFor(shown, paymentPageTexts[name]);
  // A browser sends only the button that was pressed, so `ending` has exactly one of these values.
  const buttons = (["paid", "refused", "cancelled"] as const).map(
    (ending) => `<button name="ending" value="${ending}">${say(ending)}</button>`,
  );
  // The details come from the request and are escaped before they enter the markup. In the form's
  // address the order is encoded instead, so that "A/1" becomes `A%2F1` and stays a single part of
  // the path.
  return `<!doctype html><html lang="${languageOf(shown)}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><link rel="icon" href="data:,">
<title>${escapeHtml(method)}</title><style>${style}</style>
<main><h1>${escapeHtml(method)}</h1><p>${escapeHtml(`${merchant}, ${say("order")} ${order}`)}</p>
<p><strong>${escapeHtml(amount)}</strong></p><p>${say("note")}</p>
<form method="post" action="/payment/report/${encodeURIComponent(order)}">${buttons.join("")}</form></main>`;
}
