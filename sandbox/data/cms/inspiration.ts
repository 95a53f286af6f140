/*
 * Builds the page on which a customer picks a room: a heading, a short instruction, then one
 * linked picture for each entry of `themes`, in the order of that list. A theme added there
 * appears here by itself, but its `room` needs a picture in 800x600 and its `code` becomes the
 * last part of the link.
 */
import type { CmsHeadline, CmsParagraph, CmsTextImage } from "@core/cms/types";
import { themes } from "@sandbox/data/themes";
import { component, type Page, picture } from "./content";

/**
 * Used twice, as the title of the page and as its H1, so that the two can't drift apart.
 */
const title = { de: "Inspiration", en: "Inspiration" };

/** Leads to the stack of cards of every theme; the last card of a stack leads back here. */
export const inspirationPage: Page = {
  title,
  slots: {
    top: [
      component<CmsHeadline>("CmsHeadingComponent", { title, headingTag: "H1", alignment: "LEFT" }),
      component<CmsParagraph>("CmsParagraphComponent", {
        content: {
          de: "<p>Wählen Sie einen Raum und wischen Sie Ihre Lieblingsstücke auf den Merkzettel.</p>",
          en: "<p>Choose a room, and swipe your favourites onto your wish list.</p>",
        },
      }),
      ...themes.map(({ code, name, room }) =>
        component<CmsTextImage>("CmsTextImageComponent", {
          title: name,
          url: `/inspiration/${code}`,
          columns: 1,
          styleType: "STYLE3",
          image: picture(`${room}-800x600`),
        }),
      ),
    ],
  },
};
