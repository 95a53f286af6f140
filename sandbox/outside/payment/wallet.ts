/*
 * Plays an express wallet from login to choice. The login opens a session and sends its id back to
 * the shop inside an access token; the widgets later give that id as `reference`, and the widget
 * route reads and changes the session by it. An id that no session has leads to the expired state.
 */
import type { CountryCode } from "@sandbox/data/countries";
import { walletAddresses, walletInstruments } from "@sandbox/data/wallet";
import { providerAddress } from "@sandbox/host/addresses";
import { serveScript } from "@sandbox/host/browserScript";
import { walletTexts } from "@sandbox/texts/paymentProviders";
import { textFor } from "@sandbox/texts/text";
import type { FastifyPluginAsync } from "fastify";
import { countryNamed, sendProviderPage } from "./providerPage";
import { findSession, openSession } from "./sessions";

/**
 * Each kind is also a field of the session and a key of the wallet's texts, because the widget
 * route uses it for both; a new kind needs all of them.
 */
export type WidgetKind = "address" | "instrument";

/** What a widget shows. Without `choices` the login has expired. */
export interface WidgetState {
  title: string;
  choices?: string[];
  chosen?: number;
  expire: string;
  expired: string;
}

interface WalletRequest {
  Params: { kind: WidgetKind };
  Querystring: { country?: string; back?: string };
  Body?: { answer?: string; reference?: string; chosen?: string };
}

export const walletScriptAddress = (country: string) =>
  providerAddress(`/wallet/widgets.js?country=${country}`);

/** The express wallet: its script, its login page, and what its widgets show and choose. */
export const wallet: FastifyPluginAsync = async (server) => {
  serveScript(server, "/wallet/widgets.js", new URL("./walletScript.ts", import.meta.url));

  server.get<WalletRequest>("/wallet/login", ({ query }, reply) => {
    const country = countryNamed(query.country);
    const say = (name: keyof typeof walletTexts) => textFor(country, walletTexts[name]);
    // Without an `action` the form posts to its own address, which keeps `country` and `back` in
    // the query. The second button has no name, so cancelling sends no `answer`.
    const body = `<h1>${say("title")}</h1><p>${say("note")}</p><form method="post">
<button name="answer" value="yes">${say("logIn")}</button><button>${say("cancel")}</button></form>`;
    return sendProviderPage(reply, { country, title: say("title"), body });
  });

  server.post<WalletRequest>("/wallet/login", ({ query, body }, reply) => {
    // Encoding turns the `|` into `%7C`, the very spelling after which the widget script looks for
    // the id in the cookie.
    const fragment = body?.answer
      ? `access_token=${encodeURIComponent(`Atza|${openSession()}`)}&token_type=bearer&expires_in=3600`
      : "error=access_denied";
    // The status 303 turns the post into a GET of the shop's page. Browsers don't send a fragment
    // to the server, so only scripts on that page can read the result.
    return reply.redirect(`${query.back}#${fragment}`, 303);
  });

  server.post<WalletRequest>("/wallet/widgets/:kind", ({ params: { kind }, query, body }): WidgetState => {
    const country = countryNamed(query.country);
    const say = (name: keyof typeof walletTexts) => textFor(country, walletTexts[name]);
    const texts = { title: say(kind), expire: say("expire"), expired: say("expired") };
    const session = findSession(body?.reference);
    if (!session) return texts;

    // An address is always chosen; how to pay, the customer has to say.
    session.address ??= 0;
    // The choice arrives as text: "0", the first one, is truthy and is stored as 0, while the
    // empty text of a widget that only wants to show itself changes nothing.
    if (body?.chosen) session[kind] = Number(body.chosen);
    // On a first visit `chosen` is 0 for the address but undefined for the instrument, and JSON
    // then leaves it out.
    return { ...texts, choices: choicesOf(kind, country), chosen: session[kind] };
  });
};

function choicesOf(kind: WidgetKind, country: CountryCode): string[] {
  if (kind === "instrument") return walletInstruments.map(({ name }) => textFor(country, name));
  // The session keeps only a position in this list, so the order has to stay the same between
  // calls.
  return walletAddresses(country).map(
    ({ firstname, lastname, street, streetNumber, postalcode, town }) =>
      `${firstname} ${lastname}, ${street} ${streetNumber}, ${postalcode} ${town}`,
  );
}
