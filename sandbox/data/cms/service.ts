/*
 * Builds the pages on the shop's services and the product lists that some screens add to their own
 * content. Prices pass through two steps: the template puts in the number from `charges`, and the
 * outer braces stay, so a charge of 100 would leave `{100 EUR}` for `readable` to turn into the
 * reader's currency. Where app and web need different words, a paragraph gets `inApp` and `inWeb`
 * in place of one text. In pages.ts both records are spread last, so their codes would win over
 * equal ones from help.ts or legal.ts.
 */
import type { CmsIntroBox, CmsLinkContainer, CmsParagraph, CmsTimendo, CmsYoutube } from "@core/cms/types";
import { charges } from "@sandbox/data/prices";
import type { Text } from "@sandbox/texts/text";
import { component, contactAddress, link, type Page, paragraph, picture, textPage } from "./content";
import { heading, products, questions } from "./frontPage";

/**
 * Wide picture at the head of a service page. The size is added here, so callers pass the name
 * without it: `room_schrank-gruen_bett-blau_kommode-natur` becomes
 * `room_schrank-gruen_bett-blau_kommode-natur-1200x560`. The `{sofa}` in the delivery page's name
 * is a placeholder in a plain string, not a template, and goes to `picture` as it stands. This and
 * the two helpers below are constants that `servicePages` calls while the module loads, so they
 * have to stay above it.
 */
const opening = (file: string) => component("CmsImageComponent", { media: picture(`${file}-1200x560`) });

/** The appointment wizard, which asks for all that is not preset. */
const advicePage = (title: Text, preset: CmsTimendo = {}): Page => ({
  title,
  slots: {
    top: [
      paragraph(title, {
        inApp: {
          de: "<p>Wir nehmen uns Zeit für Sie, kostenlos und unverbindlich.</p>",
          en: "<p>We take time for you, free and without obligation.</p>",
        },
        inWeb: {
          de: "<p>Wir nehmen uns Zeit für Sie, kostenlos und unverbindlich. Ihren Termin bekommen Sie in unserer App oder mit einem Anruf in Ihrer <a href='/subsidiaries'>Filiale</a>.</p>",
          en: "<p>We take time for you, free and without obligation. Make your appointment in our app, or call your <a href='/subsidiaries'>store</a>.</p>",
        },
      }),
      component<CmsTimendo>("CmsTimendoComponent", preset),
    ],
  },
});

/**
 * The page `retoure` calls this twice, with the contact address for the app and the one for the
 * web, and hands both results to one paragraph as `inApp` and `inWeb`. That way the wording exists
 * once and only the link differs. `advicePage` writes its two variants out in full instead,
 * because there the sentences themselves differ: the web text says where to make an appointment,
 * while the app shows the wizard below. The address lands in a single-quoted `href`, so it must
 * not contain a single quote.
 */
const howToReturn = (contact: string): Text => ({
  de: `<p>Bringen Sie Ihren Einkauf in eine <a href='/subsidiaries'>Filiale</a>, oder <a href='${contact}'>schreiben Sie uns</a>: Wir holen ihn ab und zahlen den Preis zurück.</p>`,
  en: `<p>Bring your purchase to a <a href='/subsidiaries'>store</a>, or <a href='${contact}'>write to us</a>: we collect it and refund the price.</p>`,
});

/** Pages about what the shop does besides selling. */
export const servicePages: Record<string, Page> = {
  content: {
    title: { de: "Alles von {brand}", en: "Everything from {brand}" },
    slots: {
      top: [
        component<CmsIntroBox>("CmsIntroBoxComponent", {
          title: { de: "Mehr als Möbel", en: "More than furniture" },
          content: {
            de: "<p>Wir planen, liefern, bauen auf und sind auch danach für Sie da.</p>",
            en: "<p>We plan, deliver, assemble, and are still there for you afterwards.</p>",
          },
        }),
        component<CmsLinkContainer>("CmsSubNavigationContainer", {
          title: { de: "Unser Service", en: "Our service" },
          components: [
            link({ de: "Lieferung", en: "Delivery" }, { pageCode: "lieferung" }),
            link({ de: "Aufbau und Montage", en: "Assembly" }, { pageCode: "aufbau" }),
            link({ de: "Planung", en: "Planning" }, { pageCode: "planung" }),
            link({ de: "Beratungstermin", en: "Advice by appointment" }, { pageCode: "beratung" }),
            link({ de: "Rückgabe", en: "Returns" }, { pageCode: "retoure" }),
          ],
        }),
        component<CmsLinkContainer>("CmsSubNavigationContainer", {
          title: { de: "Über {brand}", en: "About {brand}" },
          components: [
            link({ de: "Impressum", en: "Imprint" }, { pageCode: "impressum" }),
            link({ de: "AGB", en: "Terms and conditions" }, { pageCode: "agb" }),
            link({ de: "Datenschutz", en: "Privacy" }, { pageCode: "privacy" }),
          ],
        }),
        questions,
      ],
    },
  },
  lieferung: {
    title: { de: "Lieferung", en: "Delivery" },
    slots: {
      top: [
        opening("room_sofa-{sofa}_lampe-senf_schrank-natur"),
        heading({ de: "Wir bringen es ins Zimmer", en: "We bring it to your room" }),
        paragraph(
          { de: "Paket", en: "Parcel" },
          {
            de: `<p>Kleines kommt in zwei bis vier Werktagen, ab {${charges.freeParcelFrom} EUR} kostenlos.</p>`,
            en: `<p>Small things arrive in two to four working days, free of charge from {${charges.freeParcelFrom} EUR}.</p>`,
          },
        ),
        paragraph(
          { de: "Spedition", en: "Carrier" },
          {
            de: `<p>Große Möbel liefern zwei Personen zum vereinbarten Termin, auch ohne Lift. Sie zahlen {${charges.carrier} EUR}, egal wie viel Sie bestellen.</p>`,
            en: `<p>Two people deliver large furniture on the agreed day, also without a lift. You pay {${charges.carrier} EUR}, however much you order.</p>`,
          },
        ),
        paragraph(
          { de: "Abholung", en: "Collection" },
          {
            de: "<p>Schneller geht es mit Ihrer <a href='/subsidiaries'>Filiale</a>: online reservieren, am selben Tag mitnehmen.</p>",
            en: "<p>Your <a href='/subsidiaries'>store</a> is faster: reserve online and take it home the same day.</p>",
          },
        ),
      ],
    },
  },
  aufbau: {
    title: { de: "Aufbau und Montage", en: "Assembly" },
    slots: {
      top: [
        opening("room_schrank-gruen_bett-blau_kommode-natur"),
        heading({ de: "Zurücklehnen, wir schrauben", en: "Lean back, we do the screws" }),
        paragraph(
          { de: "Was wir übernehmen", en: "What we do" },
          {
            de: "<ul><li>Aufbau aller gelieferten Möbel</li><li>Montage an der Wand</li><li>Anschluss von Elektrogeräten</li><li>Mitnahme der Verpackung</li></ul>",
            en: "<ul><li>Assembly of all furniture that we deliver</li><li>Mounting on the wall</li><li>Connecting appliances</li><li>Taking the packaging away</li></ul>",
          },
        ),
      ],
    },
  },
  planung: {
    title: { de: "Planung", en: "Planning" },
    slots: {
      top: [
        opening("room_stuhl-gruen_tisch-natur_stuhl-gruen_lampe-senf"),
        heading({ de: "Ihre Küche, Ihr Plan", en: "Your kitchen, your plan" }),
        paragraph(
          { de: "Kostenlos und unverbindlich", en: "Free and without obligation" },
          {
            de: "<p>Bringen Sie die Maße Ihres Raumes mit. In einer Stunde sehen Sie Ihre neue Küche auf dem Bildschirm. <a href='/c/kuechenplanung'>Termin vereinbaren</a></p>",
            en: "<p>Bring the measurements of your room. Within an hour you see your new kitchen on the screen. <a href='/c/kuechenplanung'>Make an appointment</a></p>",
          },
        ),
      ],
    },
  },
  beratung: advicePage({ de: "Beratung nach Termin", en: "Advice by appointment" }),
  kuechenplanung: advicePage(
    { de: "Küchenplanung nach Termin", en: "Kitchen planning by appointment" },
    { areaId: "11" },
  ),
  kontakt: textPage({ de: "Kontakt", en: "Contact" }, [
    [
      { de: "Wir sind für Sie da", en: "We are here for you" },
      {
        de: "<p>Montag bis Samstag von 9 bis 19 Uhr. Geht es um eine Bestellung, nennen Sie uns bitte die Auftragsnummer.</p><p>Telefon <a href='tel:+4315550100'>+43 1 555 01 00</a><br>E-Mail <a href='mailto:service@{domain}'>service@{domain}</a></p>",
        en: "<p>Monday to Saturday from 9 am to 7 pm. If it is about an order, please tell us its number.</p><p>Phone <a href='tel:+4315550100'>+43 1 555 01 00</a><br>Email <a href='mailto:service@{domain}'>service@{domain}</a></p>",
      },
    ],
  ]),
  retoure: {
    title: { de: "Rückgabe", en: "Returns" },
    slots: {
      top: [
        heading({ de: "30 Tage zum Probewohnen", en: "30 days to try it at home" }),
        paragraph(
          { de: "So geht es", en: "This is how it works" },
          { inApp: howToReturn(contactAddress.inApp), inWeb: howToReturn(contactAddress.inWeb) },
        ),
      ],
    },
  },
  // The terms of the brand whose products come with a video.
  smartphone_brandvideo: {
    title: { de: "Möbel nach Maß", en: "Made to measure" },
    slots: {
      top: [
        component<CmsYoutube>("CmsYoutubeComponent", { mediaDTO: { hashCode: "room" } }),
        component<CmsParagraph>("CmsParagraphComponent", {
          content: {
            de: "<p>Dieser Tisch entsteht für Sie allein, in Länge, Holz und Gestell nach Ihrer Wahl. Darum können wir ihn nicht zurücknehmen.</p>",
            en: "<p>This table is made for you alone: you choose its length, wood and frame. That is why we can't take it back.</p>",
          },
        }),
      ],
    },
  },
};

/** Pages that screens of the shop add to their own content. */
export const screenPages: Record<string, Page> = {
  mobile_productdetailpage: {
    title: { de: "Zum Möbelstück", en: "With this piece" },
    slots: {
      top: [
        products({ de: "Passt gut dazu", en: "Goes well with it" }, "accessories"),
        products({ de: "Zuletzt angesehen", en: "Recently viewed" }, "", {
          code: "product-recently-viewed",
          productProvider: "RECENTLY_VIEWED",
        }),
      ],
    },
  },
  mobile_addtocartpage: {
    title: { de: "Im Warenkorb", en: "In your cart" },
    slots: { top: [products({ de: "Gleich dazu bestellen", en: "Add to your order" }, "accessories")] },
  },
  mobile_emptysearchpage: {
    title: { de: "Nichts gefunden", en: "Nothing found" },
    slots: { top: [products({ de: "Andere suchen gerade", en: "Others are looking for" }, "new")] },
  },
};
