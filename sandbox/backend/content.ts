/*
 * Answers two reads of the newest interface: a shared page looked up by its code, and an infobox
 * that greets visitors from another country. A code without a page ends in a thrown failure,
 * whereas an empty record is an ordinary answer for the infobox. The infobox is put together here,
 * with its texts in the language of the call's country.
 */
import type { CmsPageData } from "@core/cms/types";
import { sharedPages } from "@sandbox/data/cms/sharedPages";
import { textFor } from "@sandbox/texts/text";
import type { Infobox } from "@shared/api/content";
import { nothingFound, pageRecord } from "./cms";
import type { Family } from "./endpoints";

export const content: Family = ({ v3 }) => {
  v3.get<CmsPageData>("/content/pages/:code", ({ params: { code = "" }, ...reader }) => {
    const page = sharedPages[code];
    if (!page) throw nothingFound(code);
    return pageRecord(code, page, reader);
  });

  // Every visitor is at home here; the cookie "geoTestIp" makes one a guest from abroad.
  v3.get<Infobox>("/content/infobox", ({ country, query }) => {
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
    // The buttons travel inside one container, so the slot holds two components, the title and
    // then the container.
    const container = { restType: "CmsComponentContainer", components: buttons };
    return { contentSlots: [{ components: [title, container] }] };
  });
};
