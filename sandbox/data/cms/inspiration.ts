import type { CmsInspirationBox } from "@core/cms/types";
import { themes } from "@sandbox/data/themes";
import { component, type Page, picture } from "./content";

/** Leads to the stack of cards of every theme; the last card of a stack leads back here. */
export const inspirationPage: Page = {
  title: { de: "Inspiration", en: "Inspiration" },
  slots: {
    top: themes.map(({ code, name, teaser, room }) =>
      component<CmsInspirationBox>("CmsInspirationBoxComponent", {
        headline: name,
        content: { de: `<p>${teaser.de}</p>`, en: `<p>${teaser.en}</p>` },
        fontColor: "LIGHT",
        overlayEffect: "GRADIENT",
        link: { url: `/inspiration/${code}`, linkName: { de: "Durchblättern", en: "Swipe through" } },
        backgroundImage: picture(`${room}-1000x640`),
      }),
    ),
  },
};
