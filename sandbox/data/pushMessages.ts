/*
 * Supplies a fixed list of push messages, worded in both languages, whose targets differ in which
 * of className, code and url they carry. The product's code is taken from the shared samples and
 * follows when that sample changes; the other targets are written out here.
 */
import type { PushPayload } from "@core/push/types";
import type { Text } from "@sandbox/texts/text";
import { samples } from "./samples";

export interface SentPushMessage {
  /**
   * May hold blanks and slashes, as "service 1/2" does, so it has to be encoded before it goes
   * into a URL.
   */
  id: string;
  title: Text;
  text: Text;
  /**
   * Neither className nor code can be counted on: "service 1/2" has no className, and "ideas" has
   * no code.
   */
  target: PushPayload;
}

/** One for every kind of target, the newest first. The phone's panel sends the first. */
export const pushMessages: SentPushMessage[] = [
  {
    id: "sandbox",
    title: { de: "Sofa-Woche", en: "Sofa week" },
    text: {
      de: "Ihr neuer Lieblingsplatz ist jetzt günstiger.",
      en: "Your new favourite seat costs less now.",
    },
    target: { className: "RESTProductDTO", code: samples.reduced },
  },
  {
    id: "service 1/2",
    title: { de: "Wir liefern bis in die Wohnung", en: "We deliver to your room" },
    text: { de: "So kommen Ihre Möbel zu Ihnen.", en: "How your furniture gets to you." },
    target: { code: "lieferung" },
  },
  {
    id: "ideas",
    title: { de: "Neue Wohnideen", en: "New ideas for your home" },
    text: { de: "Für jedes Zimmer ist etwas dabei.", en: "There is something for every room." },
    target: { className: "RESTThemesDTO" },
  },
  {
    id: "theme",
    title: { de: "Zum Nachmachen", en: "Get the look" },
    text: { de: "Ein Zimmer, das uns gerade besonders gefällt.", en: "A room that we love right now." },
    target: { className: "RESTThemeDTO", code: "wohnzimmer" },
  },
  {
    id: "stores",
    title: { de: "Lange Einkaufsnacht", en: "Late-night shopping" },
    text: { de: "Finden Sie Ihre nächste Filiale.", en: "Find your nearest store." },
    target: { className: "RESTCmsLinkComponentDTO", url: "subsidiaries" },
  },
  {
    id: "update",
    title: { de: "Gefällt Ihnen die App?", en: "Do you like the app?" },
    text: { de: "Wir freuen uns über Ihre Bewertung.", en: "We would love your rating." },
    target: { className: "RESTCmsLinkComponentDTO", url: "{origin}/appstore" },
  },
];
