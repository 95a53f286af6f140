/*
 * Holds the range as a tree of constant data, at most three levels deep: C1, then C1C1, then
 * C1C1C1. Top categories carry an icon and no picture, and those below them a picture and no icon.
 * Other sample data points into the tree by code: the advice areas name top categories such as C4,
 * and the brochures name C1C1, C3, C4 and C8. Whoever changes a code here has to change it there
 * too, since codes are plain strings and the compiler doesn't notice one that leads nowhere.
 */
import type { Text } from "@sandbox/texts/text";

/** A category of the range; its code is that of the category above it and one more step. */
export interface Category {
  /**
   * C1C1C2 is the second step below C1C1, which is the first below C1. Steps aren't padded with
   * zeros, so a plain prefix doesn't prove kinship: "C10C1" starts with "C1" but belongs to C10. A
   * prefix counts only if the code ends there or goes on with another "C". Sorting codes as text
   * doesn't give the order of the range either, since "C10" comes before "C2".
   */
  code: string;
  /**
   * Given in both languages even where the word is the same, as for Sofas. Names are for showing;
   * references go by code, so a name can change without breaking them. The advice areas have room
   * names of their own, "Wohnen" for C1 where this tree says "Wohnzimmer", so a change here
   * doesn't reach them.
   */
  name: Text;
  /** An icon of the shop's style sheet. */
  icon?: string;
  /** File name of a picture. */
  picture?: string;
  /**
   * Left out where nothing lies below, rather than given as an empty list, so a walk through the
   * tree has to take undefined as the end of a branch. That can happen at each level: C12 has no
   * children at the top, C1C2 has none while its neighbour C1C1 does, and a third level exists
   * only below C1C1, C2C2, C3C1 and C4C2.
   */
  children?: Category[];
}

/**
 * Siblings stand in the order of their last step, counted from 1 without gaps. A new category
 * therefore fits best at the end of its siblings; one put in between would need new codes for all
 * that follow and for everything below them. The parent's code is written out in each child and
 * isn't derived, so a branch that moves has to be recoded by hand down to its last level.
 */
export const categories: Category[] = [
  {
    code: "C1",
    name: { de: "Wohnzimmer", en: "Living room" },
    icon: "living",
    children: [
      {
        code: "C1C1",
        name: { de: "Sofas", en: "Sofas" },
        picture: "model-210101-petrol",
        children: [
          { code: "C1C1C1", name: { de: "Ecksofas", en: "Corner sofas" }, picture: "model-210103-grey" },
          {
            code: "C1C1C2",
            name: { de: "Zwei- und Dreisitzer", en: "Two and three seaters" },
            picture: "model-210112-yellow",
          },
          { code: "C1C1C3", name: { de: "Schlafsofas", en: "Sofa beds" }, picture: "model-210104-blue" },
        ],
      },
      {
        code: "C1C2",
        name: { de: "Sessel und Hocker", en: "Armchairs and stools" },
        picture: "model-210201-yellow",
      },
      { code: "C1C3", name: { de: "Couchtische", en: "Coffee tables" }, picture: "model-210301-natural" },
      {
        code: "C1C4",
        name: { de: "TV-Möbel und Lowboards", en: "TV units and lowboards" },
        picture: "model-210401-green",
      },
      { code: "C1C5", name: { de: "Regale", en: "Shelves" }, picture: "model-210502-natural" },
      {
        code: "C1C6",
        name: { de: "Wohnwände und Vitrinen", en: "Wall units and cabinets" },
        picture: "model-210603-natural",
      },
    ],
  },
  {
    code: "C2",
    name: { de: "Esszimmer", en: "Dining room" },
    icon: "dining",
    children: [
      { code: "C2C1", name: { de: "Esstische", en: "Dining tables" }, picture: "model-220101-natural" },
      {
        code: "C2C2",
        name: { de: "Stühle und Bänke", en: "Chairs and benches" },
        picture: "model-220201-green",
        children: [
          {
            code: "C2C2C1",
            name: { de: "Esszimmerstühle", en: "Dining chairs" },
            picture: "model-220203-black",
          },
          { code: "C2C2C2", name: { de: "Barstühle", en: "Bar stools" }, picture: "model-220202-natural" },
          { code: "C2C2C3", name: { de: "Sitzbänke", en: "Benches" }, picture: "model-220210-green" },
        ],
      },
      {
        code: "C2C3",
        name: { de: "Sideboards und Kommoden", en: "Sideboards and dressers" },
        picture: "model-220301-natural",
      },
    ],
  },
  {
    code: "C3",
    name: { de: "Schlafzimmer", en: "Bedroom" },
    icon: "bedroom",
    children: [
      {
        code: "C3C1",
        name: { de: "Betten", en: "Beds" },
        picture: "model-230101-blue",
        children: [
          {
            code: "C3C1C1",
            name: { de: "Boxspringbetten", en: "Box spring beds" },
            picture: "model-230101-grey",
          },
          {
            code: "C3C1C2",
            name: { de: "Polsterbetten", en: "Upholstered beds" },
            picture: "model-230102-rose",
          },
          { code: "C3C1C3", name: { de: "Holzbetten", en: "Wooden beds" }, picture: "model-230103-natural" },
        ],
      },
      { code: "C3C2", name: { de: "Matratzen", en: "Mattresses" }, picture: "model-230201-white" },
      { code: "C3C3", name: { de: "Kleiderschränke", en: "Wardrobes" }, picture: "model-230302-green" },
      { code: "C3C4", name: { de: "Nachttische", en: "Bedside tables" }, picture: "model-230402-rose" },
    ],
  },
  {
    code: "C4",
    name: { de: "Küche", en: "Kitchen" },
    icon: "kitchen",
    children: [
      { code: "C4C1", name: { de: "Küchenzeilen", en: "Fitted kitchens" }, picture: "model-240101-green" },
      {
        code: "C4C2",
        name: { de: "Elektrogeräte", en: "Appliances" },
        picture: "model-240206-red",
        children: [
          { code: "C4C2C1", name: { de: "Kühlschränke", en: "Fridges" }, picture: "model-240201-grey" },
          {
            code: "C4C2C2",
            name: { de: "Backöfen und Herde", en: "Ovens and hobs" },
            picture: "model-240205-black",
          },
          { code: "C4C2C3", name: { de: "Geschirrspüler", en: "Dishwashers" }, picture: "model-240202-grey" },
        ],
      },
      {
        code: "C4C3",
        name: { de: "Geschirr und Gläser", en: "Tableware and glasses" },
        picture: "model-240301-blue",
      },
    ],
  },
  {
    code: "C5",
    name: { de: "Badezimmer", en: "Bathroom" },
    icon: "bathroom",
    children: [
      { code: "C5C1", name: { de: "Waschtische", en: "Washstands" }, picture: "model-250101-petrol" },
      {
        code: "C5C2",
        name: { de: "Spiegel und Spiegelschränke", en: "Mirrors and cabinets" },
        picture: "model-250201-natural",
      },
      {
        code: "C5C3",
        name: { de: "Handtücher und Badematten", en: "Towels and bath mats" },
        picture: "model-250301-petrol",
      },
    ],
  },
  {
    code: "C6",
    name: { de: "Büro", en: "Office" },
    icon: "office",
    children: [
      { code: "C6C1", name: { de: "Schreibtische", en: "Desks" }, picture: "model-260102-green" },
      { code: "C6C2", name: { de: "Bürostühle", en: "Office chairs" }, picture: "model-260201-blue" },
      { code: "C6C3", name: { de: "Aktenschränke", en: "Filing cabinets" }, picture: "model-260301-red" },
    ],
  },
  {
    code: "C7",
    name: { de: "Garten", en: "Garden" },
    icon: "garden",
    children: [
      { code: "C7C1", name: { de: "Loungemöbel", en: "Lounge furniture" }, picture: "model-270101-beige" },
      {
        code: "C7C2",
        name: { de: "Gartentische und -stühle", en: "Garden tables and chairs" },
        picture: "model-270202-natural",
      },
      {
        code: "C7C3",
        name: { de: "Pflanzen und Töpfe", en: "Plants and pots" },
        picture: "model-270301-red",
      },
      { code: "C7C4", name: { de: "Sonnenschirme", en: "Parasols" }, picture: "model-270401-yellow" },
    ],
  },
  {
    code: "C8",
    name: { de: "Leuchten", en: "Lighting" },
    icon: "lighting",
    children: [
      { code: "C8C1", name: { de: "Pendelleuchten", en: "Pendant lights" }, picture: "model-280101-yellow" },
      { code: "C8C2", name: { de: "Stehleuchten", en: "Floor lamps" }, picture: "model-280201-petrol" },
      { code: "C8C3", name: { de: "Tischleuchten", en: "Table lamps" }, picture: "model-280301-red" },
    ],
  },
  {
    code: "C9",
    name: { de: "Heimtextilien", en: "Home textiles" },
    icon: "textiles",
    children: [
      { code: "C9C1", name: { de: "Teppiche", en: "Rugs" }, picture: "model-290103-red" },
      {
        code: "C9C2",
        name: { de: "Kissen und Decken", en: "Cushions and throws" },
        picture: "model-290202-blue",
      },
      { code: "C9C3", name: { de: "Bettwäsche", en: "Bed linen" }, picture: "model-290302-rose" },
    ],
  },
  {
    code: "C10",
    name: { de: "Kinderzimmer", en: "Children's room" },
    icon: "children",
    children: [
      { code: "C10C1", name: { de: "Kinderbetten", en: "Children's beds" }, picture: "model-300101-yellow" },
      {
        code: "C10C2",
        name: { de: "Kinderschreibtische", en: "Children's desks" },
        picture: "model-300201-rose",
      },
      { code: "C10C3", name: { de: "Spielzeugregale", en: "Toy shelves" }, picture: "model-300301-blue" },
    ],
  },
  {
    code: "C11",
    name: { de: "Vorzimmer", en: "Hallway" },
    icon: "hallway",
    children: [
      { code: "C11C1", name: { de: "Garderoben", en: "Coat racks" }, picture: "model-310101-petrol" },
      { code: "C11C2", name: { de: "Schuhschränke", en: "Shoe cabinets" }, picture: "model-310202-natural" },
    ],
  },
  { code: "C12", name: { de: "Dekoration", en: "Decoration" }, icon: "decoration" },
];
