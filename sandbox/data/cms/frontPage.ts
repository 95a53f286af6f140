/*
 * Builds the start page from small helpers, each of which fixes the type, style and picture size
 * of one kind of component and leaves texts and targets to the caller. Components used on another
 * page too are constants of their own; they must stand above frontPage, which reads them while the
 * module loads. products spreads its extra fields last, so the recently viewed list replaces both
 * the provider "ASYNC" and the code derived from its empty campaign. Placeholders work in file
 * names as well: translate turns "{sofa}" in the banner's picture into the brand's colour.
 */
import type {
  CmsAdvisorTip,
  CmsComponent,
  CmsContactBox,
  CmsExtendedHeader,
  CmsFaq,
  CmsHeadline,
  CmsHotspotImage,
  CmsInspirationBox,
  CmsLinkContainer,
  CmsProductCellContainer,
  CmsSliderContainer,
  CmsSliderItem,
  CmsTextImage,
} from "@core/cms/types";
import type { Text } from "@sandbox/texts/text";
import { component, link, type Page, picture, sign } from "./content";

/**
 * Without an anchorId the field is still there with the value undefined, which translate passes on
 * as it is. An anchorId is given bare; the "#" belongs to the link that leads to it.
 */
export const heading = (title: Text, anchorId?: string) =>
  component<CmsHeadline>("CmsHeadingComponent", { title, headingTag: "H2", alignment: "LEFT", anchorId });

/** Products of a campaign. */
export const products = (title: Text, campaign: string, more: Partial<CmsProductCellContainer> = {}) =>
  component<CmsProductCellContainer>("CmsProductCellContainer", {
    title,
    campaign,
    code: `products-${campaign}`,
    productProvider: "ASYNC",
    maxShown: 8,
    asyncLoadingAnimation: "PROGRESS",
    ...more,
  });

/**
 * Codes made of digits can stand at the start of the file name, because picture looks for the size
 * only at the end: "210108-green-800x600" gives 800 by 600.
 */
const room = (title: Text, file: string, url: string) =>
  component<CmsTextImage>("CmsTextImageComponent", {
    title,
    url,
    columns: 1,
    styleType: "STYLE3",
    image: picture(`${file}-800x600`),
  });

/**
 * The picture is a component inside the component and is built first, so it has the lower uid of
 * the two; the link is a plain record and has none. Title and content share a type, as do file and
 * url, so swapping two of them gives no compile error.
 */
const theme = (title: Text, content: Text, file: string, url: string, linkName: Text) =>
  component<CmsSliderItem>("CmsSliderItemComponent", {
    title,
    content,
    styleType: "STYLE1",
    link: { url, linkName },
    media: component<CmsComponent>("CmsImageComponent", { media: picture(`${file}-1000x640`) }),
  });

/**
 * sign puts "sign-" before the name and sets 44 by 44, so "truck" becomes "sign-truck". signName
 * and pageCode are both strings: mind their order.
 */
const service = (name: Text, signName: string, pageCode: string) =>
  link(name, { pageCode, image: sign(signName) });

/** The quick ways of the phone app, which keeps them at the bottom of the screen. */
const menuBar = component("CmsImageMapComponent", {
  code: "m_app_stickyfootermenubar",
  name: "menubar",
  media: {
    hashCode: {
      de: "menubar_map-pin.Filialen_receipt-percent.Schnäppchen_book-open.Prospekte_credit-card.Preiskarte-750x124",
      en: "menubar_map-pin.Stores_receipt-percent.Bargains_book-open.Brochures_credit-card.Price~card-750x124",
    },
    maxWidth: 750,
    maxHeight: 124,
  },
  htmlImageMap: {
    de: menuAreas("Filialen", "Schnäppchen", "Prospekte", "Preiskarte"),
    en: menuAreas("Stores", "Bargains", "Brochures", "Price card"),
  },
});

/**
 * Has to remain a function declaration: menuBar calls it further up while the module loads, which
 * works only because declarations are hoisted. Names are matched to targets by position, so both
 * languages must list them in the same order, which is also that of the labels in the picture's
 * file name. A name too few would put "undefined" into an alt text, and one too many is dropped.
 */
function menuAreas(...names: string[]): string {
  const targets = ["/subsidiaries", "/hs", "/brochures", "/tarifo"];
  // 750 / 4 = 187.5, so the corners need rounding. 750 here and 124 below repeat the size that
  // menuBar states in its media and file names; change them together, or the areas no longer cover
  // the drawing.
  const width = 750 / targets.length;
  return targets
    .map((target, index) => {
      // Left, top, right, bottom. Neighbours round the same product for their common edge, so
      // there is neither gap nor overlap: the four areas run from 0 to 188, 188 to 375, 375 to 563
      // and 563 to 750. Rounding the width first would give 4 * 188 = 752, which is wider than the
      // picture.
      const corners = [index * width, 0, (index + 1) * width, 124].map(Math.round);
      // An array in a template string is joined with commas, which is the form that coords takes:
      // the second area gets "188,0,375,124".
      return `<area shape="rect" coords="${corners}" href="${target}" alt="${names[index]}">`;
    })
    .join("");
}

/**
 * A single object with one uid, shared by every page that shows it, so edits reach them all. The
 * order of the questions counts: five are listed, while initialShownQuestions is 3.
 */
export const questions = component<CmsFaq>("CmsFaqComponent", {
  title: { de: "Häufige Fragen", en: "Frequent questions" },
  tabTitle: { de: "Hilfe", en: "Help" },
  questions: [
    {
      question: { de: "Wie kommen meine Möbel nach Hause?", en: "How does my furniture get home?" },
      cmsPageCode: "hilfe-lieferung",
    },
    {
      question: { de: "Bauen Sie die Möbel auch auf?", en: "Do you assemble the furniture too?" },
      cmsPageCode: "hilfe-aufbau",
    },
    {
      question: {
        de: "Kann ich zurückgeben, was nicht passt?",
        en: "Can I return what doesn't fit?",
      },
      cmsPageCode: "hilfe-rueckgabe",
    },
    { question: { de: "Wie kann ich bezahlen?", en: "How can I pay?" }, cmsPageCode: "hilfe-zahlung" },
    {
      question: {
        de: "Wie reserviere ich ein Möbelstück in der Filiale?",
        en: "How do I reserve a piece in a store?",
      },
      cmsPageCode: "hilfe-reservierung",
    },
  ],
  initialShownQuestions: 3,
  showAllQuestionsButton: true,
  allQuestionsButtonText: { de: "Alle Fragen zeigen", en: "Show all questions" },
  showThemeLink: false,
});

/**
 * The two links are plain records, not made with link, so they carry neither uid nor restType. The
 * box itself is one shared object: spread it into a new one to vary it.
 */
export const contactBox = component<CmsContactBox>("CmsContactBoxComponent", {
  title: { de: "Wir sind für Sie da", en: "We are here for you" },
  content: {
    de: "<p>Montag bis Samstag von 9 bis 19 Uhr.</p>",
    en: "<p>Monday to Saturday from 9 am to 7 pm.</p>",
  },
  linkComponents: [
    {
      linkName: { de: "Anrufen", en: "Call us" },
      url: "tel:+4315550100",
      cssClass: "contact-box-button-phone",
    },
    {
      linkName: { de: "Schreiben", en: "Write to us" },
      url: "/kontaktcenter",
      cssClass: "contact-box-button",
    },
  ],
});

/**
 * Picture and hotspots belong together. The products in the file name stand in the same order as
 * the hotspots, from left to right, and each productCode begins with the digits used there:
 * "210501" and "21050101". Whoever changes the picture must therefore set codes and positions
 * anew. Positions lie between 0 and 1 and are not pixels, so they don't depend on the 1200 by 620
 * at the end of the name.
 */
export const hotspotImage = component<CmsHotspotImage>("CmsHotspotImageComponent", {
  code: "hotspots-living-room",
  title: { de: "So bekommen Sie den Look", en: "Get the look" },
  hotspotImage: picture("room_210501-white_210101-petrol_210301-natural_210201-yellow-1200x620", {
    de: "Wohnzimmer mit Sofa, Couchtisch und Sessel",
    en: "Living room with sofa, coffee table and armchair",
  }),
  hotspots: [
    { productCode: "21050101", positionX: 0.113, positionY: 0.66 },
    { productCode: "21010101", positionX: 0.41, positionY: 0.73 },
    { productCode: "21030101", positionX: 0.705, positionY: 0.74 },
    { productCode: "21020101", positionX: 0.885, positionY: 0.73 },
  ],
});

/** The start page. Types that a brand doesn't draw make room for the others. */
export const frontPage: Page = {
  title: { de: "Möbel und Einrichtung bei {brand}", en: "Furniture for every room at {brand}" },
  description: {
    de: "Möbel, Küchen und Wohnideen: online bestellen, liefern und aufbauen lassen oder in der Filiale abholen.",
    en: "Furniture, kitchens and ideas for your home: order online, have it delivered and assembled, or collect it.",
  },
  templateCode: "landingpage02",
  slots: {
    headerbanner: [
      component<CmsExtendedHeader>("CmsExtendedHeaderComponent", {
        headline: { de: "Ihr neues Lieblingssofa", en: "Meet your new favourite sofa" },
        content: {
          de: "Bis zu 30 % auf Sofas und Sessel",
          en: "Up to 30 % off sofas and armchairs",
        },
        overlayEffect: "GRADIENT",
        link: { url: "/sofas-C1C1" },
        backgroundImage: picture("room_lampe-senf_sofa-{sofa}_pflanze-terra-900x880"),
      }),
      component<CmsLinkContainer>("CmsAffirmatorContainer", {
        components: [
          service({ de: "Lieferung bis ins Zimmer", en: "Delivered to your room" }, "truck", "lieferung"),
          service({ de: "Aufbau durch Profis", en: "Assembled by experts" }, "wrench-screwdriver", "aufbau"),
          service({ de: "30 Tage Rückgabe", en: "30 days to return" }, "arrow-uturn-left", "retoure"),
          service({ de: "Kostenlose Planung", en: "Planned for free" }, "calendar-days", "planung"),
        ],
      }),
    ],
    right: [
      heading({ de: "Ein Zuhause, Raum für Raum", en: "Your home, room by room" }),
      room({ de: "Wohnen", en: "Living" }, "210108-green", "/wohnzimmer-C1"),
      room({ de: "Essen", en: "Dining" }, "220101-natural", "/esszimmer-C2"),
      room({ de: "Schlafen", en: "Sleeping" }, "230105-blue", "/schlafzimmer-C3"),
      room({ de: "Arbeiten", en: "Working" }, "schreibtisch-gruen", "/buero-C6"),
      products({ de: "Angebote der Woche", en: "Offers of the week" }, "weekly"),
    ],
    topleft: [
      hotspotImage,
      component<CmsSliderContainer>("CmsSliderContainer", {
        code: "themes",
        components: [
          theme(
            { de: "Natürlich wohnen", en: "Naturally at home" },
            {
              de: "Eiche, Leinen, warme Töne: Räume, die zur Ruhe kommen lassen.",
              en: "Oak, linen and warm tones: rooms that let you breathe.",
            },
            "room_regal-natur_210107-white_pflanze-natur",
            "/themes/natuerlich",
            { de: "Zur Themenwelt", en: "See the theme" },
          ),
          theme(
            { de: "Mut zur Farbe", en: "Be bold with colour" },
            {
              de: "Ein senfgelber Sessel genügt, und der Raum lebt.",
              en: "One mustard armchair, and the room comes alive.",
            },
            "room_280201-petrol_sessel-senf_220303-red",
            "/themes/farbe",
            { de: "Zur Themenwelt", en: "See the theme" },
          ),
          theme(
            { de: "Gut geschlafen", en: "A good night's sleep" },
            {
              de: "Betten und Matratzen, die zu Ihnen passen.",
              en: "Beds and mattresses that suit you.",
            },
            "room_kommode-natur_bett-blau_lampe-senf",
            "/schlafzimmer-C3",
            { de: "Betten ansehen", en: "See the beds" },
          ),
        ],
      }),
    ],
    bottomleft: [
      products({ de: "Neu bei {brand}", en: "New at {brand}" }, "new"),
      component<CmsInspirationBox>("CmsInspirationBoxComponent", {
        headline: { de: "Farbe macht glücklich", en: "Colour makes happy" },
        content: {
          de: "<p>Unsere liebsten Sessel, von Petrol bis Senf.</p>",
          en: "<p>Our favourite armchairs, from teal to mustard.</p>",
        },
        fontColor: "LIGHT",
        overlayEffect: "GRADIENT",
        link: { url: "/sessel-C1C2", linkName: { de: "Sessel ansehen", en: "See the armchairs" } },
        backgroundImage: picture("room_lampe-senf_sessel-petrol_pflanze-rosa-1000x640"),
      }),
      component<CmsAdvisorTip>("CmsAdvisorTipComponent", {
        headlineIcon: sign("home-modern"),
        headline: { de: "Tipp: Erst messen, dann träumen", en: "Tip: measure first, dream later" },
        content: {
          de: "<p>Messen Sie auch Türen und Stiegenhaus. So kommt Ihr Sofa sicher an seinen Platz.</p>",
          en: "<p>Measure doors and stairs too, and your sofa will find its way.</p>",
        },
      }),
      questions,
      contactBox,
      menuBar,
    ],
    campaigns: [
      products({ de: "Zuletzt angesehen", en: "Recently viewed" }, "", {
        code: "products-recently-viewed",
        productProvider: "RECENTLY_VIEWED",
      }),
      products({ de: "Das könnte Ihnen gefallen", en: "You might like" }, "home1", {
        productProvider: "PEERIUS",
      }),
    ],
  },
};
