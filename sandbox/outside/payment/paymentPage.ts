import { escapeHtml } from "@core/markup/escapeHtml";
import { providerAddress } from "@sandbox/host/addresses";
import { paymentPageTexts } from "@sandbox/texts/checkoutAnswers";
import { bankTexts } from "@sandbox/texts/paymentProviders";
import { textFor } from "@sandbox/texts/text";
import type { FastifyPluginAsync } from "fastify";
import { countryNamed, sendProviderPage } from "./providerPage";

/** What a provider is told of an order, all as it is shown. */
export type PaymentDetails = Record<"order" | "country" | "merchant" | "method" | "amount", string>;

const PATH = "/pay";

export const paymentPageAddress = (details: PaymentDetails) =>
  providerAddress(`${PATH}?${new URLSearchParams(details)}`);

/** The same way as a form that sends itself; its button is for whoever comes back to it. */
export function paymentPageForm(details: PaymentDetails): string {
  const fields = Object.entries(details).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`,
  );
  return `<form id="bank-transfer" method="post" action="${providerAddress(PATH)}">${fields.join("")}
<button class="btn btn--full">${textFor(countryNamed(details.country), bankTexts.goOn)}</button></form>
<script>
// The customer's part begins at the bank.
document.getElementById('bank-transfer').submit();
</script>`;
}

/** The page of any provider, on which a person pays, is refused or cancels. A form may post the same details to it. */
export const paymentPage: FastifyPluginAsync = async (server) => {
  server.route<{ Querystring: Partial<PaymentDetails>; Body?: Partial<PaymentDetails> }>({
    method: ["GET", "POST"],
    url: PATH,
    handler: ({ query, body }, reply) => sendProviderPage(reply, pageOf({ ...query, ...body })),
  });
};

function pageOf({
  order = "",
  merchant = "",
  method = "",
  amount = "",
  ...details
}: Partial<PaymentDetails>) {
  const country = countryNamed(details.country);
  const say = (name: keyof typeof paymentPageTexts) => textFor(country, paymentPageTexts[name]);
  const buttons = (["paid", "refused", "cancelled"] as const).map(
    (ending) => `<button name="ending" value="${ending}">${say(ending)}</button>`,
  );
  const body = `<h1>${escapeHtml(method)}</h1><p>${escapeHtml(`${merchant}, ${say("order")} ${order}`)}</p>
<p><strong>${escapeHtml(amount)}</strong></p><p>${say("note")}</p>
<form method="post" action="/payment/report/${encodeURIComponent(order)}">${buttons.join("")}</form>`;
  return { country, title: method, body };
}
