/*
 * Provides what belongs to the price card: a page about its benefits and the vouchers that a card
 * holder gets. `cardVoucherContainers` makes the vouchers afresh for the end date it is given,
 * through a small factory that fixes the type first and takes the details after. Each voucher gets
 * its pictures from `posterOf`, which writes sign, wording and size into the file name, so no
 * image has to be stored for a new voucher text.
 */
import type { CmsComponent, CmsVoucherItem } from "@core/cms/types";
import type { Text } from "@sandbox/texts/text";
import { component, picture, textPage, type Written } from "./content";

/**
 * Listed in pages.ts under `tfcvorteile`. Its links go to screens of the shop and not to content
 * pages, so pages.test.ts checks them against the routes.
 */
export const cardAdvantages = textPage(
  { de: "Ihre Vorteile mit der Preiskarte", en: "The benefits of your price card" },
  [
    [
      { de: "Jeden Monat neue Angebote", en: "New offers every month" },
      {
        de: "<p>Ausgewählte Möbel kosten mit Karte ein Fünftel weniger. <a href='/monthlyoffers'>Zu den Angeboten</a></p>",
        en: "<p>With the card, selected furniture costs a fifth less. <a href='/monthlyoffers'>See the offers</a></p>",
      },
    ],
    [
      { de: "Gutscheine", en: "Vouchers" },
      {
        de: "<p>Für den Einkauf und für unser Restaurant. <a href='/voucher'>Zu den Gutscheinen</a></p>",
        en: "<p>For your shopping and for our restaurant. <a href='/voucher'>See the vouchers</a></p>",
      },
    ],
    [
      { de: "Kostenlos und immer dabei", en: "Free, and always with you" },
      {
        de: "<p>An der Kasse genügt der Strichcode auf Ihrem Handy. <a href='/tarifo'>Zur Preiskarte</a></p>",
        en: "<p>At the till, the barcode on your phone is all you need. <a href='/tarifo'>To the price card</a></p>",
      },
    ],
  ],
);

/**
 * Stands in when a voucher brings no details of its own. It is replaced as a whole, never merged:
 * a voucher that passes only `notes` loses the disclaimer.
 */
const terms = {
  notes: {
    de: "Zeigen Sie den Gutschein an der Kasse zusammen mit Ihrer Preiskarte.",
    en: "Show the voucher at the till together with your price card.",
  },
  disclaimer: {
    de: "Einmal pro Karte. Nicht mit anderen Aktionen kombinierbar.",
    en: "Once for each card. Not to be combined with other offers.",
  },
};

/** The card's vouchers by container; each lasts until `validTo`. */
export function cardVoucherContainers(validTo: string): Written<CmsComponent>[] {
  // Called in two steps, so that each kind of voucher is named once. `more` is spread last and can
  // therefore override any field set before it, even the code or the pictures.
  const voucher =
    (type: string) =>
    (sign: string, name: Text, more: Written<CmsVoucherItem> = terms) => {
      // Keeps what `picture` returns for the size but swaps its `hashCode` for the poster's, which
      // is why the spread has to come first. The name differs by language, as the words are part
      // of the image.
      const poster = (size: string) => ({ ...picture(size), hashCode: posterOf(sign, name, size) });
      return component<CmsVoucherItem>(type, {
        code: `voucher-${sign}`,
        name,
        validTo,
        teaserImage: poster("640x640"),
        mainImage: poster("900x900"),
        ...more,
      });
    };
  const inStore = voucher("CmsVoucherItem");
  const inRestaurant = voucher("CmsRestaurantVoucherItem");

  // The code of a voucher is derived from its sign, `truck` giving `voucher-truck`, so no sign may
  // occur twice across both containers. The breakfast voucher passes an empty object on purpose of
  // its call: it has neither notes nor disclaimer.
  return [
    component("CmsVoucherItemContainer", {
      title: { de: "Für Ihren Einkauf", en: "For your shopping" },
      components: [
        inStore("light-bulb", { de: "20% auf Leuchten", en: "20% off lamps" }),
        inStore("truck", { de: "Gratis Lieferung", en: "Free delivery" }),
        inStore("wrench-screwdriver", { de: "Gratis Aufbau", en: "Free assembly" }),
        inStore("gift", { de: "Ein kleines Geschenk", en: "A small present" }),
      ],
    }),
    component("CmsVoucherItemContainer", {
      title: { de: "Im Restaurant", en: "In the restaurant" },
      components: [
        inRestaurant("cake", { de: "Kaffee und Kuchen", en: "Coffee and cake" }),
        inRestaurant("sun", { de: "Frühstück zu zweit", en: "Breakfast for two" }, {}),
      ],
    }),
  ];
}

/** A voucher is a picture that says what it is for. */
function posterOf(sign: string, { de, en }: Text, size: string): Text {
  // Spaces become `~`, which `encodeURIComponent` leaves alone, while other special characters are
  // escaped. "20% off lamps" with the sign `light-bulb` at 640x640 gives
  // `poster_light-bulb.20%25~off~lamps-640x640`.
  const file = (words: string) => `poster_${sign}.${encodeURIComponent(words.replaceAll(" ", "~"))}-${size}`;
  return { de: file(de), en: file(en) };
}
