import { type Text, textFor } from "@sandbox/texts/text";
import type { Family } from "./endpoints";
import { FailedAnswer } from "./failures";

/** The pages of the content management, by their code. */
const pages: Record<string, { title: Text; content: Text }> = {
  agb: {
    title: { de: "Allgemeine Geschäftsbedingungen", en: "Terms and conditions" },
    content: {
      de: "<p>Diese Seite gehört zur Sandbox. Hier wird nichts verkauft, also gibt es auch nichts zu unterschreiben.</p>",
      en: "<p>This page belongs to the sandbox. Nothing is sold here, so there is nothing to sign.</p>",
    },
  },
};

export const content: Family = ({ v1, v3 }) => {
  v1.get("/cms/page/:code", ({ country, params: { code = "" } }) => {
    const page = pages[code];
    if (!page) throw new FailedAnswer(404, { errors: [{ code: "NOT_FOUND", message: `No page ${code}` }] });
    const component = {
      uid: code,
      restType: "CmsParagraphComponent",
      content: textFor(country, page.content),
    };
    return {
      code,
      title: textFor(country, page.title),
      contentSlots: [{ position: "top", components: [component] }],
    };
  });

  // Every visitor is at home here; the cookie "geoTestIp" makes one a guest from abroad.
  v3.get("/content/infobox", ({ country, query }) => {
    if (!query.geoTestIp) return {};
    const text = (de: string, en: string) => textFor(country, { de, en });
    const title = {
      restType: "CmsParagraphComponent",
      title: text("Willkommen!", "Welcome!"),
      content: text(
        "<p>Sie besuchen uns aus einem <b>anderen Land</b>. Wo möchten Sie einkaufen?</p>",
        "<p>You are visiting from <b>another country</b>. Where would you like to shop?</p>",
      ),
    };
    const image = { url: "/resources/images/map-marker.png" };
    const buttons = [
      { uid: "stay", linkName: text("Hier bleiben", "Stay here"), cssClass: "close", image },
      { uid: "leave", linkName: text("Zum Shop in Slowenien", "To the shop in Slovenia"), url: "/", image },
    ];
    const container = { restType: "CmsComponentContainer", components: buttons };
    return { contentSlots: [{ components: [title, container] }] };
  });
};
