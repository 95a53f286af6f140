/*
 * The content of the side menu as plain data: three titled groups of links, with titles in German
 * and English. Nothing is filtered here, so whoever draws the menu has to apply `isAppOnly` and
 * `feature` to each link.
 */
import type { Text } from "@sandbox/texts/text";

/**
 * The two conditions are independent of each other. The messages have both, so they need the app
 * and the feature "pushNotifications"; the product scanner needs only the app, and the wish list
 * only its feature. A link with neither, such as the one to the stores, has no condition at all.
 * `feature` takes the short name from `features.ts`, such as "orderstatusNew", without the setting
 * in front that the full codes there carry.
 */
export interface MenuLink {
  /**
   * Carries its languages with it, so a new link needs no entry in a separate table of texts.
   */
  title: Text;
  /** A path of the shop; "wishlist" shows the number of wishes. */
  url: string;
  /** File name of a picture; the style sheet draws a sign for links without one. */
  picture?: string;
  /** The web shop's menu goes without it. */
  isAppOnly?: boolean;
  /** The link is left out while this feature is off. */
  feature?: string;
}

/** What the side menu holds, in groups. */
export const menu: { title: Text; links: MenuLink[] }[] = [
  {
    title: { de: "Einkaufen", en: "Shop" },
    links: [
      { title: { de: "Alle Produkte", en: "All products" }, url: "/categories", picture: "sign-squares-2x2" },
      { title: { de: "Themenwelten", en: "Themes" }, url: "/themes", picture: "sign-swatch" },
      {
        title: { de: "Inspiration", en: "Inspiration" },
        url: "/c/smartphone-inspiration",
        picture: "sign-light-bulb",
      },
      { title: { de: "Schnäppchen", en: "Bargains" }, url: "/hs", picture: "sign-receipt-percent" },
      {
        title: { de: "Angebote des Monats", en: "Offers of the month" },
        url: "/monthlyoffers",
        picture: "sign-calendar-days",
      },
      { title: { de: "Prospekte", en: "Brochures" }, url: "/brochures", picture: "sign-book-open" },
      {
        title: { de: "Merkzettel", en: "Wish list" },
        url: "wishlist",
        picture: "sign-heart",
        feature: "wishlist",
      },
    ],
  },
  {
    title: { de: "Für Sie", en: "For you" },
    links: [
      { title: { de: "Mein Konto", en: "My account" }, url: "/account", picture: "sign-user" },
      {
        title: { de: "Auftragsstatus", en: "Order status" },
        url: "/orderstatus",
        picture: "sign-truck",
        feature: "orderstatusNew",
      },
      { title: { de: "Preiskarte", en: "Price card" }, url: "/tarifo", picture: "sign-credit-card" },
      { title: { de: "Gutscheine", en: "Vouchers" }, url: "/voucher", picture: "sign-ticket" },
      {
        title: { de: "Nachrichten", en: "Messages" },
        url: "/push/inbox",
        picture: "sign-bell",
        isAppOnly: true,
        feature: "pushNotifications",
      },
    ],
  },
  {
    title: { de: "Service", en: "Service" },
    links: [
      { title: { de: "Filialen", en: "Stores" }, url: "/subsidiaries", picture: "sign-map-pin" },
      {
        title: { de: "Produkt scannen", en: "Scan a product" },
        url: "/productscanner",
        picture: "sign-qr-code",
        isAppOnly: true,
      },
      { title: { de: "Restaurants", en: "Restaurants" }, url: "/restaurants", picture: "sign-cake" },
      { title: { de: "Newsletter", en: "Newsletter" }, url: "/newsletter", picture: "sign-envelope" },
      {
        title: { de: "Geschäftsbedingungen", en: "Terms and conditions" },
        url: "c/agb",
        picture: "sign-document-text",
      },
    ],
  },
];
