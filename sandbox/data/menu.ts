import type { Text } from "@sandbox/texts/text";

export interface MenuLink {
  title: Text;
  /** A path of the shop; "wishlist" shows the number of wishes. */
  url: string;
  /** File name of a picture; the style sheet draws a sign for links without one. */
  picture?: string;
}

/** What the side menu holds, in groups. */
export const menu: { title: Text; links: MenuLink[] }[] = [
  {
    title: { de: "Einkaufen", en: "Shop" },
    links: [
      { title: { de: "Alle Produkte", en: "All products" }, url: "/categories", picture: "sofa-petrol" },
      { title: { de: "Themenwelten", en: "Themes" }, url: "/themes", picture: "lampe-senf" },
      { title: { de: "Schnäppchen", en: "Bargains" }, url: "/hs", picture: "stuhl-rot" },
      { title: { de: "Angebote des Monats", en: "Offers of the month" }, url: "/monthlyoffers" },
      { title: { de: "Prospekte", en: "Brochures" }, url: "/brochures" },
      { title: { de: "Merkzettel", en: "Wish list" }, url: "wishlist" },
    ],
  },
  {
    title: { de: "Für Sie", en: "For you" },
    links: [
      { title: { de: "Mein Konto", en: "My account" }, url: "/account" },
      { title: { de: "Auftragsstatus", en: "Order status" }, url: "/orderstatus" },
      { title: { de: "Kundenkarte", en: "Price card" }, url: "/tarifo" },
      { title: { de: "Gutscheine", en: "Vouchers" }, url: "/voucher" },
    ],
  },
  {
    title: { de: "Service", en: "Service" },
    links: [
      { title: { de: "Filialen", en: "Stores" }, url: "/subsidiaries" },
      { title: { de: "Restaurants", en: "Restaurants" }, url: "/restaurants" },
      { title: { de: "Newsletter", en: "Newsletter" }, url: "/newsletter" },
      { title: { de: "Geschäftsbedingungen", en: "Terms and conditions" }, url: "c/agb" },
    ],
  },
];
