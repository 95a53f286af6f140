import { explainedBy } from "@app/actions/checkout/explainedBy";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { Config } from "@core/configuration/configuration";
import type { Locale } from "@core/locale/locale";
import { readableFailure } from "@core/requests/outcome";

export const PAYMENT_FAILED = "error.message.paymentFailed";

/** By country, as the back end has no such text. All others speak German. */
const orderUnknownTexts: Record<string, string> = {
  de: "Wir können gerade nicht sehen, ob Ihre Bestellung angekommen ist. Bitte sehen Sie in Ihr E-Mail-Postfach, bevor Sie noch einmal bestellen.",
  cz: "Momentálně nevidíme, zda k nám Vaše objednávka dorazila. Než objednáte znovu, podívejte se prosím do své e-mailové schránky.",
  hr: "Trenutno ne možemo vidjeti je li Vaša narudžba stigla. Prije nego što ponovno naručite, provjerite svoju e-poštu.",
  hu: "Jelenleg nem látjuk, hogy megérkezett-e a rendelése. Kérjük, nézze meg az e-mailjeit, mielőtt újra rendelne.",
  se: "Vi kan just nu inte se om din beställning har kommit fram. Titta i din e-post innan du beställer igen.",
  si: "Trenutno ne moremo videti, ali je vaše naročilo prispelo. Preden znova naročite, preverite svojo e-pošto.",
  sk: "Momentálne nevidíme, či k nám Vaša objednávka dorazila. Skôr než objednáte znova, pozrite si, prosím, svoju e-mailovú schránku.",
};

/** In the place of any text that would make a customer who has paid order again. */
export function orderUnknownText(config: Config, locale: Locale): string {
  const text = orderUnknownTexts[config.get("countryCode") ?? ""] ?? orderUnknownTexts.de;
  const service = ["cart.info.text1", "cart.info.phoneText", "cart.info.email"];
  return [text, ...service.map((code) => locale.getMessage(code))].join(" ");
}

/** For `catch`: whoever is told that their payment has failed pays again, so only the back end may say that. */
export const explainedAsPayment =
  (config: Config, locale: Locale) =>
  (reason: unknown): never => {
    const failure = readableFailure(reason, locale);
    if (isRefusal(failure)) return explainedBy(locale, PAYMENT_FAILED)(reason);
    throw { ...failure, errors: [{ message: orderUnknownText(config, locale) }] };
  };
