/*
 * Defines the footer as a page with two slots, one of links and one of social networks, whose
 * addresses stay open until readable knows the reader's brand and whether it is the app.
 */
import { component, contactAddress, link, type Page } from "./content";

/**
 * Joins four links into one string of markup, as the component takes a single text. "{domain}"
 * lacks a dollar sign and so stays for translate to fill in.
 */
const networks = ["facebook", "instagram", "pinterest", "youtube"]
  .map((name) => `<a class="${name}-icon" href="https://social.example/${name}/{domain}">${name}</a>`)
  .join("");

/** What every footer shows. */
export const footPage: Page = {
  title: { de: "Fußzeile", en: "Footer" },
  slots: {
    links: [
      link({ de: "Filialen", en: "Stores" }, { url: "/subsidiaries" }),
      link({ de: "Hilfe und Service", en: "Help and service" }, { url: "/helpcenteroverview/code/hilfe" }),
      link({ de: "Kontakt", en: "Contact" }, { url: contactAddress }),
      link({ de: "Lieferung", en: "Delivery" }, { pageCode: "lieferung" }),
      link({ de: "Rückgabe", en: "Returns" }, { pageCode: "retoure" }),
      link({ de: "AGB", en: "Terms and conditions" }, { pageCode: "agb" }),
      link({ de: "Aktionsbedingungen", en: "Terms of our offers" }, { pageCode: "newsaktion" }),
      link({ de: "Datenschutz", en: "Privacy" }, { pageCode: "privacy" }),
      link({ de: "Impressum", en: "Imprint" }, { pageCode: "impressum" }),
    ],
    socialmediabar: [
      component("CmsTextImageComponent", { text: `<div class='socialLinks'>${networks}</div>` }),
    ],
  },
};
