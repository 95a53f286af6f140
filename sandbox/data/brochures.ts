/*
 * Sample brochures in named groups, as plain data without any logic. Titles and texts carry both
 * languages, while covers and categories are references by name into the pictures and the range.
 */
import type { Text } from "@sandbox/texts/text";

/**
 * The category here is a code of the range, such as "C1C1" for sofas or the top category "C8" for
 * lights, and not the group that the brochure stands in.
 */
export interface SampleBrochure {
  code: string;
  title: Text;
  text: Text;
  /** File name of its cover. */
  cover: string;
  /** It lists the models of this category of the range. */
  category: string;
  /** It is valid from the beginning of the running month for so many months. */
  months: number;
}

/**
 * A group may be empty, as "season" is, so readers can't count on a first brochure. The codes of
 * the brochures differ across the groups as well, not just within one.
 */
export const brochureCategories: { code: string; name: Text; brochures: SampleBrochure[] }[] = [
  {
    code: "current",
    name: { de: "Aktuelle Angebote", en: "Current offers" },
    brochures: [
      {
        code: "sofas",
        title: { de: "Sofa-Wochen", en: "Sofa weeks" },
        text: { de: "Vom Zweisitzer bis zum Ecksofa.", en: "From two seaters to corner sofas." },
        cover: "model-210101-petrol-room",
        category: "C1C1",
        months: 1,
      },
      {
        code: "lights",
        title: { de: "Licht an!", en: "Lights on!" },
        text: { de: "Leuchten für lange Abende.", en: "Lamps for long evenings." },
        cover: "model-280201-yellow-room",
        category: "C8",
        months: 2,
      },
    ],
  },
  {
    code: "catalogues",
    name: { de: "Kataloge", en: "Catalogues" },
    brochures: [
      {
        code: "bedroom",
        title: { de: "Schlafen", en: "Sleeping" },
        text: { de: "Betten, Matratzen und Schränke.", en: "Beds, mattresses and wardrobes." },
        cover: "model-230102-rose-room",
        category: "C3",
        months: 12,
      },
      {
        code: "kitchen",
        title: { de: "Kochen", en: "Cooking" },
        text: { de: "Küchen, Geräte und Geschirr.", en: "Kitchens, appliances and tableware." },
        cover: "model-240101-green-room",
        category: "C4",
        months: 12,
      },
    ],
  },
  { code: "season", name: { de: "Zur Saison", en: "For the season" }, brochures: [] },
];
