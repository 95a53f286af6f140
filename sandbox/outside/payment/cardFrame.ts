import { providerAddress } from "@sandbox/host/addresses";
import { serveScript } from "@sandbox/host/browserScript";
import { cardTexts } from "@sandbox/texts/paymentProviders";
import { textFor } from "@sandbox/texts/text";
import type { FastifyPluginAsync } from "fastify";
import { countryNamed, sendProviderPage } from "./providerPage";
import { findSession } from "./sessions";

/** What the frame tells the page around it when it was asked to hand the card in. */
export interface CardAnswer {
  interaction: { code: "PROCEED" | "RETRY" };
  maskedNumber?: string;
  reason?: string;
}

interface CardRequest {
  Querystring: { session?: string; country?: string };
  Body: { number?: string };
}

const TEST_CARD = "4111 1111 1111 1111";

export const cardFrameAddress = (session: string, country: string) =>
  providerAddress(`/card?session=${session}&country=${country}`);

/** The frame into which a card is typed. Its number goes to this origin only. */
export const cardFrame: FastifyPluginAsync = async (server) => {
  serveScript(server, "/card.js", new URL("./cardFrameScript.ts", import.meta.url));

  server.get<CardRequest>("/card", ({ query }, reply) => {
    const country = countryNamed(query.country);
    const say = (name: keyof typeof cardTexts) => textFor(country, cardTexts[name]);
    // The script comes first: nobody can type a card that the frame could not yet hand in.
    const body = `<script src="/card.js"></script><form><label>${say("number")}
<input name="number" inputmode="numeric" autocomplete="off" value="${TEST_CARD}"></label>
<small role="alert"></small>
<label>${say("expiry")}<input autocomplete="off" value="12/40"></label>
<label>${say("securityCode")}<input inputmode="numeric" autocomplete="off" value="123"></label>
<small>${say("note")}</small></form>`;
    return sendProviderPage(reply, { country, title: say("number"), body, isFrame: true });
  });

  server.post<CardRequest>("/card", ({ query, body }): CardAnswer => {
    const session = findSession(query.session);
    const number = String(body.number).replaceAll(" ", "");
    if (!session || !/^\d{16}$/.test(number)) {
      return {
        interaction: { code: "RETRY" },
        reason: textFor(countryNamed(query.country), cardTexts.invalid),
      };
    }
    session.network = "CREDIT_CARD";
    return { interaction: { code: "PROCEED" }, maskedNumber: number.slice(-3).padStart(16, "*") };
  });
};
