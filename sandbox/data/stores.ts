import type { Position } from "@core/stores/Position";
import type { HourRange } from "@core/timendo/types";
import type { Text } from "@sandbox/texts/text";
import type { CountryCode } from "./countries";
import { findPlace } from "./places";

export interface Store extends Position {
  country: CountryCode;
  /** "S1" to "S4" and "W1" are there in every country. */
  code: string;
  name: string;
  isWarehouse: boolean;
  street: string;
  streetNumber: string;
  postalCode: string;
  town: string;
  phone: string;
  fax: string;
  email: string;
  /** Markup. */
  hours: Text;
  openHours: Record<"weekdays" | "saturday", HourRange>;
  /** The floor on which each top category of the range is exhibited; a category that is missing is not. */
  departments: Record<string, number>;
  hasRestaurant: boolean;
  /** Its group in the appointment service; only the large stores give advice by appointment. */
  appointmentGroup?: string;
}

function openAt(weekdays: HourRange, saturday: HourRange) {
  const de = ([from, to]: HourRange) => `${from} bis ${to} Uhr`;
  const en = ([from, to]: HourRange) => `${from} am to ${to - 12} pm`;
  const hours = {
    de: `Montag bis Freitag: ${de(weekdays)}<br />Samstag: ${de(saturday)}`,
    en: `Monday to Friday: ${en(weekdays)}<br />Saturday: ${en(saturday)}`,
  };
  return { hours, openHours: { weekdays, saturday } };
}

const kinds = {
  large: {
    ...openAt([9, 20], [9, 19]),
    departments: { C1: 1, C2: 1, C3: 2, C4: 2, C5: 2, C6: 3, C7: 0, C8: 0, C9: 0, C10: 3, C11: 1, C12: 0 },
  },
  small: {
    ...openAt([10, 19], [10, 17]),
    departments: { C1: 0, C2: 0, C3: 1, C8: 0, C9: 1, C12: 0 },
  },
  warehouse: {
    hours: {
      de: "Montag bis Samstag: 8 bis 18 Uhr<br />Nur Abholung",
      en: "Monday to Saturday: 8 am to 6 pm<br />Collection only",
    },
    openHours: { weekdays: [8, 18], saturday: [8, 18] },
    departments: {},
  },
} satisfies Record<string, Pick<Store, "hours" | "openHours" | "departments">>;

type Row = [name: string, kind: keyof typeof kinds, postalCode: string, street: string, number: string];

/** Each country's calling code and its stores, with the warehouse last. */
const chains: Record<CountryCode, [callingCode: number, stores: Row[]]> = {
  at: [
    43,
    [
      ["Graz", "large", "8055", "Kastanienallee", "210"],
      ["Wien Donaustadt", "large", "1220", "Auwiesenstraße", "18"],
      ["Linz", "large", "4020", "Werftweg", "7"],
      ["Salzburg", "large", "5020", "Moosbachstraße", "44"],
      ["Wien Mitte", "small", "1010", "Tuchmachergasse", "3"],
      ["Vösendorf", "large", "2334", "Am Handelspark", ""],
      ["St. Pölten", "large", "3100", "Mühlfeldring", "12"],
      ["Wiener Neustadt", "small", "2700", "Föhrenweg", "29"],
      ["Innsbruck", "large", "6020", "Innauen", "5"],
      ["Klagenfurt", "large", "9020", "Seeblickstraße", "81"],
      ["Wien Süd", "warehouse", "1100", "Ladehofstraße", "2"],
    ],
  ],
  ch: [
    41,
    [
      ["Zürich Dietlikon", "large", "8305", "Riedwiesenstrasse", "14"],
      ["Bern", "large", "3011", "Aarefeldweg", "6"],
      ["Basel", "large", "4051", "Hafenring", "31"],
      ["Zürich City", "small", "8001", "Färbergasse", "9"],
      ["St. Gallen", "large", "9000", "Bleichematte", "22"],
      ["Lausanne", "small", "1003", "Rue des Tilleuls", "4"],
      ["Luzern", "warehouse", "6003", "Güterweg", "1"],
    ],
  ],
  cz: [
    420,
    [
      ["Praha Stodůlky", "large", "15500", "Lipová", "18"],
      ["Brno", "large", "60200", "U Mlýna", "7"],
      ["Ostrava", "large", "70200", "Javorová", "42"],
      ["Plzeň", "small", "30100", "Sadová", "3"],
      ["Praha Černý Most", "warehouse", "19800", "Skladová", "1"],
    ],
  ],
  de: [
    49,
    [
      ["Dresden", "large", "01067", "Elbwiesenring", "20"],
      ["Berlin Tempelhof", "large", "12099", "Hangarstraße", "8"],
      ["München Eching", "large", "85386", "Heidefeldstraße", "51"],
      ["Hamburg", "large", "20095", "Speicherkai", "14"],
      ["Berlin Mitte", "small", "10115", "Tuchmacherstraße", "3"],
      ["Potsdam", "small", "14467", "Am Handelspark", ""],
      ["Leipzig", "large", "04109", "Auenring", "66"],
      ["Chemnitz", "small", "09111", "Webergasse", "12"],
      ["Hannover", "large", "30159", "Leinewiesen", "9"],
      ["Köln", "large", "50667", "Rheinauweg", "102"],
      ["Düsseldorf", "small", "40213", "Gerbergasse", "17"],
      ["Frankfurt", "large", "60311", "Mainfeldallee", "35"],
      ["Stuttgart", "large", "70173", "Rebhaldenstraße", "27"],
      ["Nürnberg", "large", "90402", "Pegnitzgrund", "4"],
      ["Berlin Spandau", "warehouse", "13597", "Ladehofstraße", "2"],
    ],
  ],
  hr: [
    385,
    [
      ["Zagreb", "large", "10000", "Lipova ulica", "24"],
      ["Split", "large", "21000", "Put maslina", "9"],
      ["Rijeka", "large", "51000", "Lučka cesta", "15"],
      ["Osijek", "small", "31000", "Vrbova ulica", "6"],
      ["Sesvete", "warehouse", "10360", "Skladišna ulica", "1"],
    ],
  ],
  hu: [
    36,
    [
      ["Budapest", "large", "1051", "Hársfa utca", "12"],
      ["Debrecen", "large", "4024", "Malom út", "30"],
      ["Győr", "large", "9021", "Rét utca", "8"],
      ["Szeged", "small", "6720", "Fűzfa utca", "5"],
      ["Budapest Zugló", "warehouse", "1148", "Raktár utca", "1"],
    ],
  ],
  se: [
    46,
    [
      ["Stockholm", "large", "111 20", "Lindvägen", "16"],
      ["Malmö", "large", "211 22", "Hamnängen", "4"],
      ["Göteborg", "large", "411 03", "Kvarngatan", "27"],
      ["Uppsala", "small", "753 20", "Björkgränd", "9"],
      ["Kungens Kurva", "warehouse", "141 75", "Lagervägen", "1"],
    ],
  ],
  si: [
    386,
    [
      ["Ljubljana", "large", "1000", "Lipova cesta", "33"],
      ["Maribor", "large", "2000", "Ob mlinu", "11"],
      ["Koper", "large", "6000", "Oljčna pot", "6"],
      ["Celje", "small", "3000", "Vrtna ulica", "2"],
      ["Kranj", "warehouse", "4000", "Skladiščna ulica", "1"],
    ],
  ],
  sk: [
    421,
    [
      ["Bratislava", "large", "81101", "Lipová", "21"],
      ["Košice", "large", "04001", "Pri mlyne", "8"],
      ["Žilina", "large", "01001", "Javorová", "14"],
      ["Nitra", "small", "94901", "Sadová", "5"],
      ["Bratislava Ružinov", "warehouse", "82104", "Skladová", "1"],
    ],
  ],
};

export function storesOf(country: CountryCode): Store[] {
  const [callingCode, rows] = chains[country];
  return rows.map(([name, kind, postalCode, street, streetNumber], index) => {
    const place = findPlace(country, postalCode);
    if (!place) throw new Error(`No place has the postal code of the store ${name}`);
    const code = kind === "warehouse" ? "W1" : `S${index + 1}`;
    const phone = `+${callingCode} 555 01${String(index + 1).padStart(2, "0")}`;
    return {
      country,
      code,
      name,
      isWarehouse: kind === "warehouse",
      street,
      streetNumber,
      postalCode,
      town: place.town,
      // A kilometre or two from the middle of its district.
      lat: Number((place.lat + 0.006 + (index % 3) * 0.003).toFixed(4)),
      lng: Number((place.lng + 0.012).toFixed(4)),
      phone: `${phone}0`,
      fax: `${phone}9`,
      email: `${code.toLowerCase()}.${country}@stores.example`,
      ...kinds[kind],
      hasRestaurant: kind === "large",
      appointmentGroup: kind === "large" ? String(501 + index) : undefined,
    };
  });
}

/** Filters write a store's code in lower case. */
export function findStore(country: CountryCode, code: string): Store | undefined {
  return storesOf(country).find((store) => store.code === code.toUpperCase());
}
