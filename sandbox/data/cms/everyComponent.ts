/*
 * Assembles a page of sample components in four slots. Some are written here, others come from the
 * front page: contactBox, hotspotImage and questions by import, the rest through fromFrontPage,
 * which searches the finished slots by restType. frontPage therefore has to be built first, which
 * the import ensures as long as that module doesn't import this one in turn. Borrowed components
 * are the same objects with the same uid, so a change to the front page shows up here as well, and
 * questions stands here twice under one uid: in the tab container and by itself.
 */
import type {
  CmsComponent,
  CmsCustomMedia,
  CmsExtendedHeader,
  CmsHeader,
  CmsIntroBox,
  CmsLinkContainer,
  CmsParagraph,
  CmsProductOffer,
  CmsSliderContainer,
  CmsTextImage,
  CmsTimendo,
  CmsVoucherItem,
  CmsYoutube,
} from "@core/cms/types";
import type { Text } from "@sandbox/texts/text";
import { campaignComponent } from "./campaignComponent";
import { component, link, type Page, paragraph, picture, sign } from "./content";
import { contactBox, frontPage, heading, hotspotImage, products, questions } from "./frontPage";

/**
 * Ties the link in the CmsAnchorContainer, which puts "#" in front, to the heading that opens the
 * products slot, which takes it bare as its anchorId. If the two differed, the link would have
 * nothing to jump to.
 */
const TARGET = "ziel";

/**
 * The href holds the number in its international form, the text in the national one, so a new
 * number has to be changed in both. The attribute is in single quotes, which lets the link sit in
 * longer markup of either language.
 */
const HOTLINE = "<a href='tel:+4315550100'>01 555 01 00</a>";
/**
 * "{domain}" has no dollar sign, so it survives as plain text when this is put into a template
 * string at load. translate fills in both places later, with the reader's brand followed by
 * ".example". Replacing it with a fixed domain would show every brand the same mailbox.
 */
const SERVICE_MAIL = "<a href='mailto:service@{domain}'>service@{domain}</a>";

/** Their texts say what they are. */
const oddLinks = [
  "/medias/Widerrufsformular.pdf?context=form",
  "#ende",
  "#top",
  "/c/alle-komponenten#ende",
  "/#/c/agb",
  " HTTPS://magazin.example/",
  "MAILTO:service@{domain}",
]
  .map((address) => `<p><a href='${address}'>${address}</a></p>`)
  .concat("<a name='ende'></a>")
  .join("");

/**
 * An unknown slot gives an empty list instead of undefined, which flatMap would otherwise put
 * among the entries, where reading restType fails. flatMap also hands over the index and the whole
 * array. They are ignored here, but a second parameter would receive the index.
 */
const components = (slot: string) => frontPage.slots[slot] ?? [];
/**
 * Takes the first match, going through the slots in the order in which frontPage lists them. Only
 * the direct entries of a slot are searched, not the components nested in them:
 * "CmsSliderContainer" finds the themes slider in topleft, but the "CmsImageComponent" inside its
 * items would not be found. Without a match the result is an empty object, so removing a type from
 * the front page leaves an entry without restType here and no error. Callers that want other
 * fields must spread the result into a new object, as the inspiration box does, or they would
 * alter the front page.
 */
const fromFrontPage = (restType: string) =>
  Object.keys(frontPage.slots)
    .flatMap(components)
    .find((entry) => entry.restType === restType) ?? {};

/**
 * One component for each file, each with its own uid, for the billboard slider below. The first
 * gets the hashCode "sofa-petrol-1000x560" and thus a maxWidth of 1000 and a maxHeight of 560.
 */
const slides = ["sofa-petrol", "sessel-senf"].map((file) =>
  component("CmsImageComponent", {
    title: { de: "Ein Bild mit Titel", en: "A picture with a title" },
    media: picture(`${file}-1000x560`),
  }),
);

/**
 * One file name yields two pictures: "restaurant" becomes "restaurant-600x400" for the teaser and
 * "restaurant-900x600" for the main picture. Date, notes and disclaimer are the same for every
 * voucher. A name may contain braces of its own, as in "{10 EUR} for you": translate replaces only
 * "{brand}", "{sofa}" and "{domain}" and leaves others standing.
 */
const voucher = (code: string, name: Text, file: string) =>
  component<CmsVoucherItem>("CmsVoucherItem", {
    code,
    name,
    validTo: "2030-12-31",
    notes: { de: "Nur einmal einlösbar", en: "To be used once" },
    disclaimer: { de: "Solange der Vorrat reicht", en: "While stocks last" },
    teaserImage: picture(`${file}-600x400`),
    mainImage: picture(`${file}-900x600`),
  });

/**
 * The code is derived from pk, so pk must differ between offers: "1" gives "offer-1". With the
 * file "sofa-petrol" the picture is "sofa-petrol-750x320", 750 wide and 320 high.
 */
const offer = (pk: string, file: string) =>
  component<CmsProductOffer>("CmsProductOffer", {
    pk,
    code: `offer-${pk}`,
    name: { de: "Angebot des Monats", en: "Offer of the month" },
    mainPicture: picture(`${file}-750x320`),
  });

/** Shows each type of component once, for those who work on them. A brand leaves out the types that it doesn't draw. */
export const everyComponent: Page = {
  title: { de: "Alle Komponenten", en: "All components" },
  slots: {
    texts: [
      component<CmsHeader>("CmsHeaderComponent", {
        title: { de: "Alle Komponenten", en: "All components" },
        fontColor: "light",
        backgroundImage: picture("room_sofa-petrol_regal-natur-1000x500"),
      }),
      component<CmsExtendedHeader>("CmsExtendedHeaderComponent", {
        headline: { de: "Kopf mit Text", en: "A header with a text" },
        content: {
          de: `Der ganze Kopf ist ein Link, und ${SERVICE_MAIL} noch einer.`,
          en: `All of it is a link, and ${SERVICE_MAIL} is another.`,
        },
        overlayEffect: "GRADIENT",
        link: { url: "/c/lieferung" },
        backgroundImage: picture("room_bett-blau_lampe-senf-1000x600"),
      }),
      component<CmsLinkContainer>("CmsAnchorContainer", {
        title: { de: "Auf dieser Seite", en: "On this page" },
        components: [link({ de: "Zu den Produkten", en: "To the products" }, { anchorLink: `#${TARGET}` })],
      }),
      component("CmsHeadlineComponent", { title: { de: "Überschrift", en: "Headline" } }),
      heading({ de: "Überschrift mit Anker", en: "Heading with an anchor" }, "anfang"),
      paragraph(
        { de: "Absatz", en: "Paragraph" },
        {
          de: "<p>Mit Links <a href='/cms/page/agb?x=1'>im Shop</a>, <a href='https://magazin.example/'>nach außen</a> und <a href='tel:+4315550100'>zum Telefon</a>.</p><img src='/medias/lampe-senf-600x300.jpg' alt=''>",
          en: "<p>With links <a href='/cms/page/agb?x=1'>into the shop</a>, <a href='https://magazine.example/'>outside</a> and <a href='tel:+4315550100'>to the phone</a>.</p><img src='/medias/lampe-senf-600x300.jpg' alt=''>",
        },
        { paragraphStyle: "LARGE" },
      ),
      paragraph(
        { de: "Adressen, wie Redakteure sie schreiben", en: "Addresses as editors write them" },
        oddLinks,
      ),
      component<CmsParagraph>("CmsExtendedParagraphComponent", {
        anchorPointHeadline: "01",
        headline: { de: "Erweiterter Absatz", en: "Extended paragraph" },
        content: { de: "<p>Mit Nummer und Link.</p>", en: "<p>With a number and a link.</p>" },
        link: { url: "/c/lieferung", linkName: { de: "Weiterlesen", en: "Read on" } },
      }),
      component("CmsWysiwygComponent", {
        content:
          "<p id='written-by-script'></p><script>document.getElementById('written-by-script').textContent = 'Rich text: ✓'</script>",
      }),
      component("CmsContentElementComponent", {
        text: { de: "<p>Ein Textelement.</p>", en: "<p>A text element.</p>" },
      }),
      component("CmsSectionSeparatorComponent", {}),
      component<CmsIntroBox>("CmsIntroBoxComponent", {
        title: { de: "Einleitung", en: "Intro" },
        content: { de: "<p>Führt in ein Thema ein.</p>", en: "<p>Opens a topic.</p>" },
      }),
      fromFrontPage("CmsAdvisorTipComponent"),
      {
        ...fromFrontPage("CmsInspirationBoxComponent"),
        content: {
          de: `<p>Bestellung auch unter ${HOTLINE}.</p>`,
          en: `<p>Order by phone, too: ${HOTLINE}.</p>`,
        },
      },
      contactBox,
    ],
    media: [
      component("CmsImageComponent", { columns: 1, media: picture("stuhl-gruen-800x600") }),
      component<CmsCustomMedia>("CmsCustomMediaComponent", {
        columns: 1,
        mediaDTO: picture("tisch-natur-800x600"),
      }),
      component<CmsTextImage>("CmsTextImageComponent", {
        url: "/c/planung",
        title: { de: "Text und Bild", en: "Text and picture" },
        text: {
          de: `Beides führt zur Planung, und ${HOTLINE} zum Telefon.`,
          en: `Both lead to the planning, and ${HOTLINE} to the phone.`,
        },
        styleType: "STYLE3",
        image: picture("kueche-gruen-1000x500"),
      }),
      component("CmsImageMapComponent", {
        name: "rooms",
        media: picture("room_sofa-petrol_bett-blau-1000x500"),
        htmlImageMap:
          "<area shape='rect' coords='60,80,440,460' href='/wohnzimmer-C1' alt='Sofa'><area shape='circle' coords='750,300,170' href='/schlafzimmer-C3' alt='Bett'><area shape='rect' coords='460,10,560,110' href='/medias/raumplan.pdf?context=room' alt='Plan'>",
      }),
      component<CmsCustomMedia>("CmsCustomMediaComponent", {
        mediaDTO: { className: "RESTVideoDTO", hashCode: "room" },
      }),
      component<CmsYoutube>("CmsYoutubeComponent", { videoId: "room" }),
      component<CmsSliderContainer>("CmsSuperBillboardSliderContainer", {
        code: "billboard",
        interval: 6,
        transitionTime: 800,
        components: slides,
      }),
      fromFrontPage("CmsSliderContainer"),
    ],
    containers: [
      fromFrontPage("CmsAffirmatorContainer"),
      component<CmsLinkContainer>("CmsSubNavigationContainer", {
        title: { de: "Weitere Seiten", en: "More pages" },
        components: [
          link({ de: "Rückgabe", en: "Returns" }, { pageCode: "retoure", image: sign("arrow-uturn-left") }),
          link(
            { de: "Rücksendeschein", en: "Return slip" },
            { url: "/medias/ruecksendeschein.pdf?context=slip" },
          ),
        ],
      }),
      component("CmsTeaserGridContainer", {
        components: [
          component<CmsParagraph>("CmsExtendedParagraphComponent", {
            headline: { de: "Im Raster", en: "In a grid" },
            content: { de: "<p>Mehrere Teile in einem.</p>", en: "<p>Several parts in one.</p>" },
          }),
          component<CmsComponent>("CmsImageComponent", { media: picture("lampe-senf-1000x500") }),
        ],
      }),
      component("CmsFaqTabContainer", { components: [questions] }),
      questions,
    ],
    products: [
      heading({ de: "Produkte", en: "Products" }, TARGET),
      products({ de: "Als Liste", en: "As a list" }, "weekly", { representationType: "LIST", maxShown: 4 }),
      hotspotImage,
      component("CmsContentSlot", {
        components: [
          campaignComponent({ de: "Aus einer Kampagne", en: "From a campaign" }, "weekly"),
          offer("1", "sofa-petrol"),
          offer("2", "bett-blau"),
        ],
      }),
      component("CmsVoucherItemContainer", {
        title: { de: "Gutscheine", en: "Vouchers" },
        components: [
          voucher("v1", { de: "Kaffee und Kuchen", en: "Coffee and cake" }, "restaurant"),
          voucher("v2", { de: "{10 EUR} geschenkt", en: "{10 EUR} for you" }, "sessel-rot"),
        ],
      }),
      component<CmsTimendo>("CmsTimendoComponent", { storeId: "501" }),
    ],
  },
};
