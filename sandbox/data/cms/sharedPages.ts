/*
 * Offers a page whose whole content is one large header, with title, bullet points, text, button
 * and pictures. It is kept in a record of its own that pages.ts doesn't spread, so a code added
 * here is not found in `pages`. Long and short versions of the paragraph and the picture go side
 * by side in the same component, the short ones for mobile, and both have to be kept in step when
 * the message changes.
 */
import type { ScCmsHeader } from "@core/cms/types";
import { component, type Page, picture } from "./content";

/**
 * The room without its size, since the header needs it twice: 1200x560 for the wide picture and
 * 600x450 for mobile. Changing it here keeps both showing the same room, but the description given
 * with the wide one names teal and light wood and would have to follow.
 */
const wideRoom = "room_regal-natur_sofa-petrol_pflanze-terra";

/** Pages that the shared package draws; it leaves out the types that it doesn't know. */
export const sharedPages: Record<string, Page> = {
  "wohnen-mit-farbe": {
    title: { de: "Wohnen mit Farbe", en: "Living with colour" },
    slots: {
      header: [
        component<ScCmsHeader>("ScCmsHeaderComponent", {
          inspiringHeader: true,
          title: { de: "Wohnen mit Farbe", en: "Living with colour" },
          subtitle: { de: "Petrol, Senf und warmes Holz", en: "Teal, mustard and warm wood" },
          bulletpoints: [
            { de: "Über 40 Stoffe zur Wahl", en: "More than 40 fabrics to choose from" },
            { de: "Stoffmuster kostenlos nach Hause", en: "Free fabric samples sent to your home" },
          ],
          paragraph: {
            de: "Ein kräftiger Ton genügt. Dazu helles Holz und viel Licht, und der Raum wirkt größer, als er ist.",
            en: "One bold colour is enough. Add light wood and daylight, and the room seems larger than it is.",
          },
          paragraphMobile: {
            de: "Ein kräftiger Ton genügt, dazu helles Holz und viel Licht.",
            en: "One bold colour is enough, with light wood and daylight.",
          },
          button: {
            text: { de: "Sofas ansehen", en: "See the sofas" },
            url: "/sofas-C1C1",
            style: "primary",
          },
          brandLogo: { hashCode: "logo-{brand}-240x80", altText: "{brand}" },
          media: picture(`${wideRoom}-1200x560`, {
            de: "Wohnzimmer in Petrol und hellem Holz",
            en: "Living room in teal and light wood",
          }),
          mediaMobile: picture(`${wideRoom}-600x450`),
        }),
      ],
    },
  },
};
