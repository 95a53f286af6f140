/*
 * Collects ready-made components under the codes by which they are looked up, with their texts
 * still in German and English. Everything is built once, while the module loads: the helpers from
 * content wrap plain fields into components, and each call to component draws the next uid from a
 * counter that all the modules share, so uids depend on the order of loading. Language, brand and
 * the choice within contactAddress are settled later, when readable walks a record for one reader.
 * contactAnswers is spread in first, so an entry written here under the same code would replace
 * the one from there without an error.
 */
import type { CmsComponent, CmsHeader, CmsLinkContainer } from "@core/cms/types";
import type { Text } from "@sandbox/texts/text";
import { campaignComponent } from "./campaignComponent";
import { contactAnswers } from "./contactAnswers";
import { component, contactAddress, link, paragraph, picture, sign, type Written } from "./content";

/**
 * The size is appended here, so callers pass a file name without one. picture reads it back from
 * the end of the name: "room_sofa-petrol" becomes "room_sofa-petrol-900x1400" with maxWidth 900
 * and maxHeight 1400, whereas a name without a size at its end would count as 800 by 600. Each
 * call makes a component with its own uid. In the onboarding slider the three calls run before the
 * slider's own call to component, because arguments are evaluated first: with the counter at n
 * they get n+1 to n+3, and the slider n+4. A "{brand}" in a title stays until readable fills it
 * in.
 */
const welcome = (title: Text, file: string) =>
  component<CmsHeader>("CmsHeaderComponent", {
    title,
    fontColor: "light",
    backgroundImage: picture(`${file}-900x1400`),
  });

/** Components that screens of the shop ask for by their code. */
export const blocks: Record<string, Written<CmsComponent>> = {
  ...contactAnswers,
  "special-offer-info-text": component("CmsParagraphComponent", {
    text: {
      de: "Alle Preise inkl. MwSt. und zzgl. <a href='/c/lieferung'>Lieferung</a>. * Es gelten die <a href='/c/newsaktion'>Aktionsbedingungen</a>.",
      en: "All prices include VAT; <a href='/c/lieferung'>delivery</a> is extra. * The <a href='/c/newsaktion'>terms of our offers</a> apply.",
    },
  }),
  "productdetail-service-paymenttypes": paragraph(
    { de: "Zahlung", en: "Payment" },
    {
      de: "<p>Kreditkarte, Rechnung, Raten oder Sofortüberweisung. <a href='/helpcenter/code/hilfe-zahlung'>Mehr dazu</a></p>",
      en: "<p>Credit card, invoice, instalments or instant transfer. <a href='/helpcenter/code/hilfe-zahlung'>Read more</a></p>",
    },
  ),
  "productdetail-service-shippingtypes": paragraph(
    { de: "Lieferung", en: "Delivery" },
    {
      de: "<p>Bis ins Zimmer, zum vereinbarten Termin. <a href='/c/lieferung'>Mehr dazu</a></p>",
      en: "<p>To your room, on the agreed day. <a href='/c/lieferung'>Read more</a></p>",
    },
  ),
  "productdetail-service-reserveandcollect": paragraph(
    { de: "Reservieren und abholen", en: "Reserve and collect" },
    {
      de: "<p>Wir legen das Möbelstück zwei Tage für Sie zurück. <a href='/reservation/reservation-info'>Mehr dazu</a></p>",
      en: "<p>We keep the piece for you for two days. <a href='/reservation/reservation-info'>Read more</a></p>",
    },
  ),
  "productdetail-service-additionalinfos": paragraph(
    { de: "Aufbau", en: "Assembly" },
    {
      de: "<p>Auf Wunsch bauen wir alles auf. <a href='/c/aufbau'>Mehr dazu</a></p>",
      en: "<p>If you like, we assemble everything. <a href='/c/aufbau'>Read more</a></p>",
    },
  ),
  "shipping-parcel": paragraph(
    { de: "Als Paket", en: "As a parcel" },
    {
      de: "<p>Wir schicken es Ihnen an die Haustür. Die Sendungsnummer bekommen Sie per E-Mail. <a href='/c/lieferung'>Zu den Kosten</a></p>",
      en: "<p>We send it to your door and e-mail you the tracking number. <a href='/c/lieferung'>What it costs</a></p>",
    },
  ),
  "shipping-carrier": paragraph(
    { de: "Mit der Spedition", en: "By carrier" },
    {
      de: "<p>Zwei Personen tragen es bis ins Zimmer, an einem Tag, den Sie mit uns vereinbaren. <a href='/c/lieferung'>Zu den Kosten</a></p>",
      en: "<p>Two people carry it to your room, on a day that you agree with us. <a href='/c/lieferung'>What it costs</a></p>",
    },
  ),
  "shipping-pickup": paragraph(
    { de: "Selbst abholen", en: "Collect it yourself" },
    {
      de: "<p>Kostenlos in jeder Filiale, die es vorrätig hat. Wir helfen beim Einladen.</p>",
      en: "<p>Free of charge from any store that has it in stock. We help you to load it.</p>",
    },
  ),
  reservationinfo: paragraph(
    { de: "So funktioniert die Reservierung", en: "How reserving works" },
    {
      de: "<p>Wir geben Ihnen Bescheid, sobald alles bereitliegt, und halten es zwei Tage für Sie zurück. Bezahlt wird in der Filiale.</p>",
      en: "<p>We tell you as soon as everything is ready and keep it for two days. You pay in the store.</p>",
    },
  ),
  "smartphone-checkout-thankyou-comp": campaignComponent(
    { de: "Kleines, das dazu passt", en: "Small things to go with it" },
    "accessories",
  ),
  "smartphone-onboarding-intro-container": component("CmsSliderContainer", {
    components: [
      welcome({ de: "Willkommen bei {brand}", en: "Welcome to {brand}" }, "room_sofa-petrol"),
      welcome(
        { de: "Möbel finden, Preise vergleichen", en: "Find furniture, compare prices" },
        "room_regal-senf",
      ),
      welcome(
        { de: "Immer eine Filiale in der Nähe", en: "Always a store nearby" },
        "room_lampe-senf_sessel-rot_pflanze",
      ),
    ],
  }),
  "smartphone-onboarding-register-overview": welcome(
    { de: "Mit Konto geht es leichter", en: "An account makes it easier" },
    "room_pflanze_sessel-gruen_lampe-senf",
  ),
  // Its code begins with the country's.
  _orderstatuspage_icons_bottom: component<CmsLinkContainer>("CmsAffirmatorContainer", {
    title: { de: "Rund um Ihre Bestellung", en: "About your order" },
    components: [
      link({ de: "Lieferung", en: "Delivery" }, { pageCode: "lieferung", image: sign("truck") }),
      link({ de: "Aufbau", en: "Assembly" }, { pageCode: "aufbau", image: sign("home-modern") }),
      link(
        { de: "Termin ändern", en: "Change the date" },
        { url: contactAddress, image: sign("calendar-days") },
      ),
      link({ de: "Rückgabe", en: "Returns" }, { pageCode: "retoure", image: sign("arrow-uturn-left") }),
    ],
  }),
};
