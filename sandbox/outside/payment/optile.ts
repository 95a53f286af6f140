/*
 * Plays the payment service that the checkout asks which networks it may offer. The list gives
 * each network its own links, and the checkout follows them to fetch a form, validate an account
 * or charge it. The charge leaves its result in the provider session, where the back end finds it
 * when the order is placed.
 */
import type { NetworkListAnswer, OperationAnswer, ValidationAnswer } from "@core/checkout/PaymentNetwork";
import { record } from "@sandbox/backend/bodies";
import { banks, isOfAge } from "@sandbox/data/paymentModes";
import { providerAddress } from "@sandbox/host/addresses";
import { bankTexts } from "@sandbox/texts/paymentProviders";
import { textFor } from "@sandbox/texts/text";
import type { FastifyPluginAsync } from "fastify";
import { cardFrameAddress } from "./cardFrame";
import { countryNamed } from "./providerPage";
import { findSession } from "./sessions";

interface ListRequest {
  Params: { session: string; country: string; network: string };
}

const LIST = "/optile/:country/lists/:session";

/** Code to grouping. */
const networks = {
  VISA: "CREDIT_CARD",
  MASTERCARD: "CREDIT_CARD",
  TRUSTPAY: "ONLINE_BANK_TRANSFER",
  OPEN_INVOICE: "OPEN_INVOICE",
  SEPADD: "DIRECT_DEBIT",
};

export const optileListAddress = (session: string, country: string) =>
  providerAddress(`/optile/${country}/lists/${session}`);

/** The payment orchestration service. */
export const optile: FastifyPluginAsync = async (server) => {
  server.get<ListRequest>(LIST, ({ params: { session, country } }): NetworkListAnswer => {
    const list = optileListAddress(session, country);
    // Links that a network lacks are left out, since spreading `false` adds nothing. VISA gets
    // `…/VISA/charge`, `…/VISA/validate` and a card frame address ending in `&network=VISA`, but
    // no `localizedForm`.
    const applicable = Object.entries(networks).map(([code, grouping]) => ({
      code,
      grouping,
      links: {
        operation: `${list}/${code}/charge`,
        validation: `${list}/${code}/validate`,
        ...(code === "TRUSTPAY" && { localizedForm: `${list}/${code}/form` }),
        ...(grouping === "CREDIT_CARD" && {
          iFrame: `${cardFrameAddress(session, country)}&network=${code}`,
        }),
      },
    }));
    return { networks: { applicable } };
  });

  server.get<ListRequest>(`${LIST}/TRUSTPAY/form`, ({ params }, reply) => {
    const say = (name: keyof typeof bankTexts) => textFor(countryNamed(params.country), bankTexts[name]);
    const options = banks.map(({ code, name }) => `<option value="${code}">${name}</option>`);
    // The escaped `${formId}` goes out as it stands; only the texts and the bank options are
    // filled in here.
    return reply.type("text/html; charset=utf-8").send(`<fieldset><div>
<label for="\${formId}-bic">${say("bank")}</label>
<div><select id="\${formId}-bic" name="bic"><option value="">${say("choose")}</option>${options.join("")}</select></div>
<span id="\${formId}-bic-message"></span></div></fieldset>`);
  });

  // Reads the account from the top of the body, whereas the charge expects it under `account`. Age
  // plays no part here, so a minor's account can be valid and still be refused at the charge.
  server.post<ListRequest>(
    `${LIST}/:network/validate`,
    ({ params, body }): ValidationAnswer => ({ valid: isValid(params.network, record(body)) }),
  );

  server.post<ListRequest>(`${LIST}/:network/charge`, ({ params, body }): OperationAnswer => {
    const session = findSession(params.session);
    const account = record(record(body).account);
    const isGranted = session && isValid(params.network, account) && !isOfMinor(account);
    // A refusal also wipes an earlier grant: VISA accepted, then TRUSTPAY with an unknown bank,
    // leaves no network in the session.
    if (session) session.network = isGranted ? params.network : undefined;
    return {
      interaction: isGranted
        ? { code: "PROCEED", reason: "OK" }
        : { code: "TRY_OTHER_NETWORK", reason: "RISK_DETECTED" },
    };
  });
};

function isValid(network: string, account: Record<string, unknown>): boolean {
  if (network === "TRUSTPAY") return banks.some(({ code }) => code === account.bic);
  // The consent must be the boolean `true`; the text "true" is not enough. Cards and direct debit
  // pass with any account.
  return network !== "OPEN_INVOICE" || account.optIn === true;
}

function isOfMinor({ customerBirthDay, customerBirthMonth, customerBirthYear }: Record<string, unknown>) {
  // Networks that ask for no birthday send no year, and must not be refused for it.
  if (!customerBirthYear) return false;
  // Months come counted from 1, but `Date` counts from 0: a 5 for May becomes 4.
  return !isOfAge(
    new Date(Number(customerBirthYear), Number(customerBirthMonth) - 1, Number(customerBirthDay)),
  );
}
