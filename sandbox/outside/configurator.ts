/*
 * Answers one address per shop and product in two ways: a GET draws a form, and a POST sends the
 * browser back to the shop with the outcome in the query. The value of the pressed button arrives
 * as `end`, which resultOf turns, with the width and colour where needed, into that query. Nothing
 * is remembered between the two requests, so both look up the shop and the product from the path.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import { configurationId, isColour, widthsFor } from "@sandbox/data/configurations";
import { type CountryCode, isCountryCode, languageOf } from "@sandbox/data/countries";
import { findProduct, type Product } from "@sandbox/data/products";
import { colours } from "@sandbox/data/range/properties";
import { originOf } from "@sandbox/host/addresses";
import { siteOf } from "@sandbox/host/sites";
import { textFor } from "@sandbox/texts/text";
import type { FastifyPluginAsync } from "fastify";

interface Run {
  Params: { shop: string; code: string };
  Body: { end?: string; width?: string; colour?: string };
}

/**
 * The form in page has no action and therefore posts to the address it came from, so both routes
 * must share this one.
 */
const ADDRESS = "/configurator/:shop/:code";

/** A configurator for width and colour, in which a person also chooses how the run ends. */
export const configurator: FastifyPluginAsync = async (server) => {
  server.get<Run>(ADDRESS, async ({ params }, reply) => {
    const country = siteOf(params.shop)?.country ?? "";
    const product = findProduct(params.code);
    // The guard also narrows the country to the CountryCode that page demands.
    if (!product || !isCountryCode(country)) return reply.callNotFound();
    return reply.type("text/html").send(page(country, product));
  });

  server.post<Run>(ADDRESS, async ({ params, body }, reply) => {
    // A post can come without the page before it, so the path is checked again before its code
    // goes into the redirect.
    if (!siteOf(params.shop) || !findProduct(params.code)) return reply.callNotFound();
    const query = new URLSearchParams(resultOf(body));
    // With 303 the browser follows by GET and does not post the form again to the shop.
    return reply.redirect(
      `${originOf(params.shop)}/products/configurationFinished/${params.code}?${query}`,
      303,
    );
  });
};

/**
 * The order of the cases decides: "cancel" first, then an id that a button carries itself, such as
 * CONF_NO_PRICE, which passes through unchanged. Whatever is left, "done" or no `end` at all, gets
 * an id worked out from width and colour.
 */
function resultOf({ end = "", width, colour }: Run["Body"]): Record<string, string> {
  if (end === "cancel") return { action: "cancel" };
  if (end.startsWith("CONF_")) return { action: "addToCart", configId: end };
  // Form values are text, so a width of "80" becomes the number 80 here. A colour that isColour
  // refuses ends as CONF_ERROR.
  const configId = isColour(colour) ? configurationId({ width: Number(width), colour }) : "CONF_ERROR";
  return { action: "addToCart", configId };
}

function page(country: CountryCode, product: Product): string {
  const say = (de: string, en: string) => escapeHtml(textFor(country, { de, en }));
  // The label goes in as markup, because swatches put an element into it, so callers escape their
  // texts first. The comparison does not convert: a value of 80 and a chosen "80" would leave the
  // button unchecked.
  const choice = (name: string, value: string | number, label: string, chosen: string | number) =>
    `<label><input type="radio" name="${name}" value="${value}"${value === chosen ? " checked" : ""}>${label}</label>`;
  // If the product's own width is not among these, no width is preselected and the form may be
  // sent without one.
  const widths = widthsFor(product).map((width) => choice("width", width, `${width} cm`, product.size.width));
  const swatches = Object.entries(colours).map(([colour, { name, webColor }]) =>
    choice(
      "colour",
      colour,
      `<i style="background:${webColor}"></i>${say(name.de, name.en)}`,
      product.colour,
    ),
  );

  // The submit buttons share the name `end`, and a browser sends the pressed one alone. The Enter
  // key acts as the first of them, so "Add to cart" has to stay in front.
  return `<!doctype html><html lang="${languageOf(country)}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${say("Konfigurator", "Configurator")}</title>
<link rel="icon" href="data:,"><style>${style}</style>
<main><small>${say("Konfigurator", "Configurator")}</small><h1>${say(product.name.de, product.name.en)}</h1>
<form method="post">
<fieldset><legend>${say("Breite", "Width")}</legend>${widths.join("")}</fieldset>
<fieldset><legend>${say("Farbe", "Colour")}</legend>${swatches.join("")}</fieldset>
<button name="end" value="done" class="main">${say("In den Warenkorb", "Add to cart")}</button>
<button name="end" value="cancel">${say("Abbrechen", "Cancel")}</button>
<fieldset><legend>Sandbox</legend>
<button name="end" value="CONF_NO_PRICE">${say("Ohne Preis enden", "End without a price")}</button>
<button name="end" value="CONF_ERROR">${say("Mit einem Fehler enden", "End with an error")}</button></fieldset>
</form></main>`;
}

/**
 * Defined below page, which works because page runs on a request, after the module has loaded. An
 * `i` is inline by itself; as a flex item of its label it takes the width and height of a swatch.
 */
const style = `
body { font: 16px/1.5 system-ui; margin: 0 auto; max-width: 30rem; padding: 1rem; color: #222 }
h1 { margin: 0; font-size: 1.5rem } legend { padding: 0; font-weight: 600 }
fieldset { display: grid; grid-template-columns: 1fr 1fr; gap: 0 .5rem; margin: 1rem 0; padding: 0; border: 0 }
label { display: flex; min-height: 44px; align-items: center; gap: .5rem } input { margin: 0 }
i { width: 1.25rem; height: 1.25rem; border: 1px solid #999; border-radius: 50% }
button { width: 100%; min-height: 44px; margin-top: .5rem; border: 1px solid #777; border-radius: 6px; background: #fff; font: inherit }
.main { background: #14577a; color: #fff; font-weight: 600 }`;
