/*
 * Wraps a provider's markup in a complete page of one plain look. The title is escaped here, but
 * the body goes in as it is, so a caller has to escape request values before putting them there.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import { type CountryCode, isCountryCode, languageOf } from "@sandbox/data/countries";
import type { FastifyReply } from "fastify";

interface ProviderPage {
  country: CountryCode;
  title: string;
  /** Markup. */
  body: string;
  /** It stands inside a page of the shop, whose look it must not disturb. */
  isFrame?: boolean;
}

/**
 * Rules under `.page` leave frames alone; the others apply to both. The first button among its
 * siblings gets the filled look, so the order of a form's buttons decides which one stands out.
 */
const style = `
body { font: 16px/1.5 system-ui; margin: 0; color: #17232e; overflow-wrap: anywhere }
.page { padding: 8vh 1rem; background: #e9eef3 }
.page main { max-width: 22rem; margin: auto; padding: 1.5rem; border-radius: 12px; background: #fff }
h1 { margin: 0; font-size: 1.25rem } p { margin: .25rem 0 1rem; color: #4a5866 }
strong { display: block; font-size: 2rem; color: #17232e }
form { display: grid; gap: .5rem }
label { display: grid; gap: .25rem; font-size: .875rem }
input { min-width: 0; padding: .625rem; border: 1px solid #6d7a86; border-radius: 6px; font: inherit; font-size: 1rem; outline-offset: -2px }
small { color: #4a5866 } [role=alert] { color: #b3261e }
button { min-height: 48px; border: 1px solid #17507f; border-radius: 8px; background: #fff; color: #17507f; font: inherit; font-weight: 600; cursor: pointer }
button:first-of-type { background: #17507f; color: #fff }`;

/**
 * A missing or unknown code gives "de", so a page can be shown whatever the query says.
 */
export const countryNamed = (code = ""): CountryCode => (isCountryCode(code) ? code : "de");

/** All providers look alike here, and unlike the shop. */
export function sendProviderPage(reply: FastifyReply, { country, title, body, isFrame }: ProviderPage) {
  // With the class `frame` the body gets neither padding nor background of its own.
  return reply.type("text/html; charset=utf-8").send(`<!doctype html>
<html lang="${languageOf(country)}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><link rel="icon" href="data:,">
<title>${escapeHtml(title)}</title><style>${style}</style>
<body class="${isFrame ? "frame" : "page"}"><main>${body}</main>`);
}
