import type { Text } from "@sandbox/texts/text";

/** A category of the range; its code is that of the category above it and one more step. */
export interface Category {
  code: string;
  name: Text;
  /** An icon of the shop's style sheet. */
  icon?: string;
  /** File name of a picture. */
  picture?: string;
  children?: Category[];
}

export const categories: Category[] = [
  {
    code: "C1",
    name: { de: "Wohnzimmer", en: "Living room" },
    icon: "living",
    children: [
      {
        code: "C1C1",
        name: { de: "Sofas", en: "Sofas" },
        picture: "sofa-petrol",
        children: [
          { code: "C1C1C1", name: { de: "Ecksofas", en: "Corner sofas" }, picture: "ecksofa-grau" },
          {
            code: "C1C1C2",
            name: { de: "Zwei- und Dreisitzer", en: "Two and three seaters" },
            picture: "sofa-gelb",
          },
          { code: "C1C1C3", name: { de: "Schlafsofas", en: "Sofa beds" }, picture: "schlafsofa-blau" },
        ],
      },
      { code: "C1C2", name: { de: "Sessel und Hocker", en: "Armchairs and stools" }, picture: "sessel-senf" },
      { code: "C1C3", name: { de: "Couchtische", en: "Coffee tables" }, picture: "tisch-wohnen" },
      {
        code: "C1C4",
        name: { de: "TV-Möbel und Lowboards", en: "TV units and lowboards" },
        picture: "lowboard-beige",
      },
      { code: "C1C5", name: { de: "Regale", en: "Shelves" }, picture: "regal-gruen" },
      {
        code: "C1C6",
        name: { de: "Wohnwände und Vitrinen", en: "Wall units and cabinets" },
        picture: "wohnschrank-blau",
      },
    ],
  },
  {
    code: "C2",
    name: { de: "Esszimmer", en: "Dining room" },
    icon: "dining",
    children: [
      { code: "C2C1", name: { de: "Esstische", en: "Dining tables" }, picture: "tisch-terra" },
      {
        code: "C2C2",
        name: { de: "Stühle und Bänke", en: "Chairs and benches" },
        picture: "stuhl-gruen",
        children: [
          { code: "C2C2C1", name: { de: "Esszimmerstühle", en: "Dining chairs" }, picture: "stuhl-petrol" },
          { code: "C2C2C2", name: { de: "Barstühle", en: "Bar stools" }, picture: "barstuhl-senf" },
          { code: "C2C2C3", name: { de: "Sitzbänke", en: "Benches" }, picture: "sitzbank-stuhl-grau" },
        ],
      },
      {
        code: "C2C3",
        name: { de: "Sideboards und Kommoden", en: "Sideboards and dressers" },
        picture: "sideboard-sand",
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
        picture: "bett-blau",
        children: [
          {
            code: "C3C1C1",
            name: { de: "Boxspringbetten", en: "Box spring beds" },
            picture: "boxspringbett-grau",
          },
          {
            code: "C3C1C2",
            name: { de: "Polsterbetten", en: "Upholstered beds" },
            picture: "polsterbett-rosa",
          },
          { code: "C3C1C3", name: { de: "Holzbetten", en: "Wooden beds" }, picture: "holzbett-natur" },
        ],
      },
      { code: "C3C2", name: { de: "Matratzen", en: "Mattresses" }, picture: "matratze-gruen" },
      { code: "C3C3", name: { de: "Kleiderschränke", en: "Wardrobes" }, picture: "schrank-creme" },
      { code: "C3C4", name: { de: "Nachttische", en: "Bedside tables" }, picture: "nachtkommode-petrol" },
    ],
  },
  {
    code: "C4",
    name: { de: "Küche", en: "Kitchen" },
    icon: "kitchen",
    children: [
      { code: "C4C1", name: { de: "Küchenzeilen", en: "Fitted kitchens" }, picture: "kueche-gruen" },
      {
        code: "C4C2",
        name: { de: "Elektrogeräte", en: "Appliances" },
        picture: "kueche-grau",
        children: [
          { code: "C4C2C1", name: { de: "Kühlschränke", en: "Fridges" }, picture: "kuehlschrank-grau" },
          { code: "C4C2C2", name: { de: "Backöfen und Herde", en: "Ovens and hobs" }, picture: "kueche-rot" },
          { code: "C4C2C3", name: { de: "Geschirrspüler", en: "Dishwashers" }, picture: "kueche-blau" },
        ],
      },
      {
        code: "C4C3",
        name: { de: "Geschirr und Gläser", en: "Tableware and glasses" },
        picture: "geschirr-senf",
      },
    ],
  },
  {
    code: "C5",
    name: { de: "Badezimmer", en: "Bathroom" },
    icon: "bathroom",
    children: [
      { code: "C5C1", name: { de: "Waschtische", en: "Washstands" }, picture: "bad-natur" },
      {
        code: "C5C2",
        name: { de: "Spiegel und Spiegelschränke", en: "Mirrors and cabinets" },
        picture: "spiegel-blau",
      },
      {
        code: "C5C3",
        name: { de: "Handtücher und Badematten", en: "Towels and bath mats" },
        picture: "textil-tuerkis",
      },
    ],
  },
  {
    code: "C6",
    name: { de: "Büro", en: "Office" },
    icon: "office",
    children: [
      { code: "C6C1", name: { de: "Schreibtische", en: "Desks" }, picture: "schreibtisch-gruen" },
      { code: "C6C2", name: { de: "Bürostühle", en: "Office chairs" }, picture: "drehstuhl-blau" },
      { code: "C6C3", name: { de: "Aktenschränke", en: "Filing cabinets" }, picture: "kommode-anthrazit" },
    ],
  },
  {
    code: "C7",
    name: { de: "Garten", en: "Garden" },
    icon: "garden",
    children: [
      { code: "C7C1", name: { de: "Loungemöbel", en: "Lounge furniture" }, picture: "gartensofa-sand" },
      {
        code: "C7C2",
        name: { de: "Gartentische und -stühle", en: "Garden tables and chairs" },
        picture: "gartentisch-gruen",
      },
      { code: "C7C3", name: { de: "Pflanzen und Töpfe", en: "Plants and pots" }, picture: "pflanze-terra" },
    ],
  },
  {
    code: "C8",
    name: { de: "Leuchten", en: "Lighting" },
    icon: "lighting",
    children: [
      { code: "C8C1", name: { de: "Pendelleuchten", en: "Pendant lights" }, picture: "licht-senf" },
      { code: "C8C2", name: { de: "Stehleuchten", en: "Floor lamps" }, picture: "lampe-petrol" },
      { code: "C8C3", name: { de: "Tischleuchten", en: "Table lamps" }, picture: "leuchte-terra" },
    ],
  },
  {
    code: "C9",
    name: { de: "Heimtextilien", en: "Home textiles" },
    icon: "textiles",
    children: [
      { code: "C9C1", name: { de: "Teppiche", en: "Rugs" }, picture: "teppich-rot" },
      { code: "C9C2", name: { de: "Kissen und Decken", en: "Cushions and throws" }, picture: "kissen-gelb" },
      { code: "C9C3", name: { de: "Bettwäsche", en: "Bed linen" }, picture: "textil-rosa" },
    ],
  },
  {
    code: "C10",
    name: { de: "Kinderzimmer", en: "Children's room" },
    icon: "children",
    children: [
      { code: "C10C1", name: { de: "Kinderbetten", en: "Children's beds" }, picture: "kinderbett-gelb" },
      {
        code: "C10C2",
        name: { de: "Kinderschreibtische", en: "Children's desks" },
        picture: "schreibtisch-rosa",
      },
      { code: "C10C3", name: { de: "Spielzeugregale", en: "Toy shelves" }, picture: "regal-blau" },
    ],
  },
  {
    code: "C11",
    name: { de: "Vorzimmer", en: "Hallway" },
    icon: "hallway",
    children: [
      { code: "C11C1", name: { de: "Garderoben", en: "Coat racks" }, picture: "garderobe-petrol" },
      { code: "C11C2", name: { de: "Schuhschränke", en: "Shoe cabinets" }, picture: "schuhkommode-creme" },
    ],
  },
  { code: "C12", name: { de: "Dekoration", en: "Decoration" }, icon: "decoration" },
];
