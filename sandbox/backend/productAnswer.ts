/*
 * Gathers what the screens about one product need into a single answer. The record that baskets
 * and tiles also use is the base; detailedRecord spreads it and adds texts, pictures, costs and
 * delivery. Around it stand rows of tiles for other products, the groups of variants, the data
 * sheets and, for a bargain, its store. Everything is worked out anew from the range and the
 * country on each call, and nothing is stored.
 */
import type { ProductAnswer } from "@core/product/received";
import type { ProductRecord, VariantGroup } from "@core/product/types";
import { adviceAreas } from "@sandbox/data/adviceAreas";
import type { CountryCode } from "@sandbox/data/countries";
import { dataSheetPath, dataSheetsOf } from "@sandbox/data/dataSheets";
import { charges, localPrice } from "@sandbox/data/prices";
import { factsOf } from "@sandbox/data/productFacts";
import { type Product, productsIn, seriesOf, similarTo, standsIn, variantsOf } from "@sandbox/data/products";
import { colours } from "@sandbox/data/range/properties";
import { findStore } from "@sandbox/data/stores";
import { type Text, textFor } from "@sandbox/texts/text";
import { mapValues, uniqBy } from "es-toolkit";
import { pictureRecord, productRecord } from "./productRecord";
import { flatPriceItem } from "./productTiles";
import { storeRecord } from "./storeRecord";

const TILES_SHOWN = 8;
const DAY = 24 * 60 * 60 * 1000;
/** What takes more working days than these is made to order. */
const LONGEST_FROM_STOCK = 40;

/** All that the screens about one product show. */
export function productAnswer(country: CountryCode, product: Product): ProductAnswer {
  // Cut before mapping, so records are built only for the tiles that are shown.
  const tiles = (products: Product[]) =>
    products.slice(0, TILES_SHOWN).map((other) => flatPriceItem(country, other));
  // Only a bargain is tied to one store; for other products this stays undefined, and so does
  // subsidiary.
  const store = product.bargain && findStore(country, product.bargain.store);
  const dataSheets = dataSheetsOf(product).map(({ code, name }) => ({
    dataSheetCode: code,
    dataSheetName: textFor(country, name),
    dataSheetUrl: dataSheetPath(product, code),
  }));
  return {
    product: detailedRecord(country, product),
    serienProducts: tiles(seriesOf(product)),
    relatedProducts: tiles(similarTo(product)),
    recommendedProducts: tiles(goingWellWith(product)),
    variantBeanGroupContainer: { variantBeanGroupMap: variantGroups(country, product) },
    cmsContent: { shippingInfoTab: shippingInfoTab(product) },
    // An empty list would show its heading.
    dataSheets: dataSheets.length > 0 ? dataSheets : undefined,
    subsidiary: store && storeRecord(store),
  };
}

/**
 * Widens the shared record for the product's own screen. The record is spread first, so keys
 * written after it win: price, for one, is replaced by a copy with the costs added. An end of the
 * offer is named only where an old price is shown.
 */
function detailedRecord(country: CountryCode, product: Product): ProductRecord {
  const record = productRecord(country, product);
  // basketShown steers several fields below: whether the product is delivered, which delivery time
  // is written and, together with bargain, whether its costs are charged.
  const { name, price, desktopUrl, basketShown = false } = record;
  const { bargain, video, eeLabel } = product;
  const text = (text: Text) => textFor(country, text);
  // The shared record has just the main picture; this is the whole gallery. A video is appended to
  // medias but not to pictures.
  const pictures = product.pictures.map((file) => pictureRecord(file, name));
  // Advice is for products that stores can show: configurable ones, or those from 1000 upwards.
  // The limit applies to the price in the range, before localPrice turns it into a country's
  // currency, so it picks the same products everywhere.
  const isAdvised = !bargain && !product.onlineOnly && (product.configurable || product.price >= 1000);
  return {
    ...record,
    restSeoDTO: {
      url: desktopUrl,
      title: `${name}, ${record.color}`,
      description: text(product.teaser),
      noIndex: bargain !== undefined,
      noFollow: false,
    },
    teaserText: text(product.teaser),
    description: text(product.description),
    jsonAttribtues:
      bargain && `<p>${record.productSummaryPairs?.replaceAll("|", ", ")}</p>${text(displayPiece)}`,
    attributes: factsOf(product).map(({ code, name, facts }) => ({
      code,
      name: text(name),
      items: facts.map(({ code, name, value }) => ({ code, name: text(name), value: text(value) })),
    })),
    pictures,
    medias: video ? [...pictures, { className: "RESTVideoDTO", hashCode: video, altText: name }] : pictures,
    eeLabel: eeLabel ? pictureRecord(eeLabel, text(energyLabel)) : undefined,
    promotionMessages: price.savedPercent
      ? [{ message: text(saving(price.savedPercent)), severity: bargain ? "notice" : "info" }]
      : [],
    affirmators: Object.entries(promises).map(([code, name]) => ({ code, name: text(name) })),

    price: {
      ...price,
      endTime: price.showOldPrice ? endOfOffer() : undefined,
      shippingCost: localPrice(country, charges[product.shipping]),
      postCost: localPrice(country, charges.parcel),
      deliveryCost: localPrice(country, charges.carrier),
    },
    // Without it the price's line names neither its end nor the costs in detail.
    deliveryCostsCharged: basketShown || bargain !== undefined,
    delivery: basketShown,
    stockDeliverable: product.deliveryDays <= LONGEST_FROM_STOCK,
    deliveryTime: text(basketShown ? deliveryTime(product.deliveryDays) : notDelivered),
    // At Dornvale no other line tells why there is no button for the cart.
    deliveryTimeShown: !bargain,
    showAvailabilityCheck: !bargain && !product.onlineOnly,
    consultationShown: isAdvised,
    timendoMasterId: isAdvised
      ? adviceAreas.find(({ department }) => standsIn(product, department))?.externId
      : undefined,
    productConfiguratorData: product.configurable ? { configurationSystemId: "2" } : undefined,
  };
}

/**
 * Builds the choices of colour and width. Each map is keyed by the text shown, such as "200 cm",
 * so of two variants with the same text only the later one would remain.
 */
function variantGroups(country: CountryCode, product: Product): Record<string, VariantGroup> {
  const axes = {
    color: { title: { de: "Farbe", en: "Colour" }, variants: variantsOf(product, "colour") },
    width: { title: { de: "Breite", en: "Width" }, variants: variantsOf(product, "width") },
  };
  // mapValues hands over the key as the second argument. It is "color" here, while variantsOf
  // calls the same axis "colour"; the comparison below needs the spelling of the key.
  return mapValues(axes, ({ title, variants }, groupName) => {
    // A variant that doesn't fit is still listed, with enabled set to false. The product itself is
    // the selected one.
    const values = variants.map(({ product: { code, colour, size }, fits }) => ({
      groupName,
      productCode: code,
      enabled: fits,
      selected: code === product.code,
      ...(groupName === "color"
        ? {
            value: textFor(country, colours[colour].name),
            colorMapping: { backgroundColor: colours[colour].webColor },
          }
        : { value: `${size.width} cm` }),
    }));
    return {
      title: textFor(country, title),
      groupName,
      valueToVariantValueMap: Object.fromEntries(values.map((value) => [value.value, value])),
    };
  });
}

/** The best seller of each other category of its room. */
function goingWellWith({ category }: Product): Product[] {
  // The room is the leading C with its digits, so "C2T1" would give "C2". toSorted returns a new
  // array, which leaves the list from productsIn in its order.
  const room = productsIn(category.match(/^C\d+/)?.[0]).toSorted((one, other) => other.sales - one.sales);
  // uniqBy keeps the first product of each category, and after the sort by sales that is the best
  // seller. The product's own category is dropped as a whole.
  return uniqBy(room, (product) => product.category).filter((product) => product.category !== category);
}

/**
 * Names the content blocks of the shipping tab, in the order shown. A bargain that isn't
 * onlineOnly has just the pickup block; an onlineOnly product has no pickup block, but may have
 * the one for assembly if that costs something.
 */
function shippingInfoTab({ shipping, assemblyCost, onlineOnly, availabilityStatus, bargain }: Product) {
  const isDelivered = !bargain && availabilityStatus !== "ONLYINSTORE";
  return [
    ...(isDelivered ? [`shipping-${shipping}`] : []),
    ...(isDelivered && assemblyCost ? ["productdetail-service-additionalinfos"] : []),
    ...(onlineOnly ? [] : ["shipping-pickup"]),
  ];
}

/** Offers always have a fortnight to go. */
function endOfOffer(): string {
  // Counted from the moment of the call, so the end moves on with every day: asked on the 1st, it
  // is the 15th at 20:00 UTC. The day is the UTC one, because toISOString writes it.
  return `${new Date(Date.now() + 14 * DAY).toISOString().slice(0, 10)}T20:00:00.000Z`;
}

function deliveryTime(workingDays: number): Text {
  // Up to 10 days are named as days, longer times as weeks.
  if (workingDays <= 10)
    return { de: `ca. ${workingDays} Werktage`, en: `about ${workingDays} working days` };
  // Five working days make a week, and a started week counts in full: 11 days become 3 weeks, 40
  // become 8.
  const weeks = Math.ceil(workingDays / 5);
  return { de: `ca. ${weeks} Wochen`, en: `about ${weeks} weeks` };
}

const notDelivered = { de: "zurzeit nicht lieferbar", en: "can't be delivered at the moment" };

/**
 * The markup is part of the text, so a screen has to render the message as HTML.
 */
const saving = (percent: number) => ({
  de: `Nur für kurze Zeit: <b>${percent} % günstiger</b>`,
  en: `For a short time only: <b>${percent} % off</b>`,
});

const energyLabel = { de: "Energielabel", en: "Energy label" };

/**
 * Follows the paragraph with size, material and colour in jsonAttribtues, and so brings its own p
 * tags.
 */
const displayPiece = {
  de: "<p>Einzelstück aus der Ausstellung mit leichten Gebrauchsspuren, aufgebaut zur Selbstabholung.</p>",
  en: "<p>A single piece from the showroom with slight marks of use, assembled and ready to collect.</p>",
};

/**
 * The keys go out as the codes of the affirmators, in this order.
 */
const promises = {
  transporter: { de: "Lieferung nach Hause oder Abholung", en: "Home delivery or collection" },
  returnpolicy: { de: "30 Tage Rückgaberecht", en: "30 days to return" },
  paymentmethods: { de: "Karte, Rechnung oder Raten", en: "Card, invoice or instalments" },
  trustedshop: { de: "Geprüfter Shop mit Käuferschutz", en: "Certified shop with buyer protection" },
};
