/*
 * Serves postal districts with their coordinates, country by country, and answers searches over
 * them. Compact rows are turned into places on request; suggestions and the single best match then
 * compare text that has been reduced to bare letters and digits, so "St. Pölten" and "st polten"
 * are equal. The order of the rows matters, because a search for one place takes the first that
 * matches. Distances are reckoned separately, from any two positions.
 */
import type { Position } from "@core/stores/Position";
import { type CountryCode, isCountryCode } from "./countries";

/** The middle of a postal district. */
export interface Place extends Position {
  country: CountryCode;
  /**
   * Text, not a number: "01067" would lose its zero, and Swedish codes such as "111 20" hold a
   * blank.
   */
  postalCode: string;
  town: string;
}

/**
 * Latitude comes before longitude. Both are plain numbers, so the compiler doesn't notice when a
 * row has them swapped.
 */
type Row = [postalCode: string, town: string, lat: number, lng: number];

/** A town's first row is its centre. The last row of "de" and of "se" is far from every store. */
const rows: Record<CountryCode, Row[]> = {
  at: [
    ["1010", "Wien", 48.2085, 16.3721],
    ["1050", "Wien", 48.1865, 16.355],
    ["1100", "Wien", 48.1621, 16.3782],
    ["1220", "Wien", 48.2352, 16.4614],
    ["2334", "Vösendorf", 48.1209, 16.3405],
    ["2700", "Wiener Neustadt", 47.8151, 16.2465],
    ["3100", "St. Pölten", 48.2047, 15.6256],
    ["4020", "Linz", 48.3064, 14.2861],
    ["4600", "Wels", 48.1575, 14.0289],
    ["5020", "Salzburg", 47.8095, 13.055],
    ["6020", "Innsbruck", 47.2692, 11.4041],
    ["6900", "Bregenz", 47.5031, 9.7471],
    ["7000", "Eisenstadt", 47.8457, 16.5233],
    ["8010", "Graz", 47.0707, 15.4395],
    ["8055", "Graz", 47.0251, 15.4322],
    ["9020", "Klagenfurt", 46.6247, 14.3053],
  ],
  ch: [
    ["8001", "Zürich", 47.3717, 8.5423],
    ["8002", "Zürich", 47.3609, 8.5311],
    ["8305", "Dietlikon", 47.4206, 8.6193],
    ["1003", "Lausanne", 46.5197, 6.6323],
    ["1201", "Genève", 46.2097, 6.1424],
    ["3011", "Bern", 46.948, 7.4474],
    ["4051", "Basel", 47.5546, 7.5886],
    ["6003", "Luzern", 47.0502, 8.3093],
    ["6900", "Lugano", 46.0037, 8.9511],
    ["7000", "Chur", 46.8508, 9.532],
    ["9000", "St. Gallen", 47.4245, 9.3767],
  ],
  cz: [
    ["11000", "Praha", 50.0875, 14.4213],
    ["15500", "Praha", 50.0489, 14.3105],
    ["19800", "Praha", 50.1063, 14.5779],
    ["30100", "Plzeň", 49.7384, 13.3736],
    ["37001", "České Budějovice", 48.9747, 14.4743],
    ["46001", "Liberec", 50.7663, 15.0543],
    ["60200", "Brno", 49.1951, 16.6068],
    ["70200", "Ostrava", 49.8347, 18.282],
  ],
  de: [
    ["01067", "Dresden", 51.0574, 13.7213],
    ["04109", "Leipzig", 51.3397, 12.3731],
    ["06108", "Halle", 51.4825, 11.9697],
    ["09111", "Chemnitz", 50.8333, 12.9214],
    ["10115", "Berlin", 52.5323, 13.3846],
    ["12099", "Berlin", 52.4629, 13.4001],
    ["13597", "Berlin", 52.5341, 13.2098],
    ["14467", "Potsdam", 52.4009, 13.0591],
    ["20095", "Hamburg", 53.5511, 9.9937],
    ["28195", "Bremen", 53.0793, 8.8017],
    ["30159", "Hannover", 52.3759, 9.732],
    ["40213", "Düsseldorf", 51.2254, 6.7763],
    ["44135", "Dortmund", 51.5136, 7.4653],
    ["50667", "Köln", 50.9384, 6.9599],
    ["60311", "Frankfurt am Main", 50.1109, 8.6821],
    ["70173", "Stuttgart", 48.7784, 9.18],
    ["79098", "Freiburg", 47.9959, 7.8522],
    ["80331", "München", 48.1372, 11.5755],
    ["85386", "Eching", 48.2989, 11.6199],
    ["90402", "Nürnberg", 49.4521, 11.0767],
    ["99084", "Erfurt", 50.9787, 11.0328],
    ["18546", "Sassnitz", 54.5164, 13.6411],
  ],
  hr: [
    ["10000", "Zagreb", 45.815, 15.9819],
    ["10360", "Sesvete", 45.8272, 16.1108],
    ["20000", "Dubrovnik", 42.6507, 18.0944],
    ["21000", "Split", 43.5147, 16.4435],
    ["23000", "Zadar", 44.1194, 15.2314],
    ["31000", "Osijek", 45.555, 18.6955],
    ["51000", "Rijeka", 45.3371, 14.4422],
  ],
  hu: [
    ["1051", "Budapest", 47.5008, 19.0503],
    ["1148", "Budapest", 47.5126, 19.1301],
    ["4024", "Debrecen", 47.5316, 21.6273],
    ["6720", "Szeged", 46.253, 20.1482],
    ["7621", "Pécs", 46.0763, 18.2281],
    ["9021", "Győr", 47.6875, 17.6504],
  ],
  se: [
    ["111 20", "Stockholm", 59.3326, 18.0649],
    ["141 75", "Kungens Kurva", 59.2707, 17.9186],
    ["211 22", "Malmö", 55.605, 13.0038],
    ["411 03", "Göteborg", 57.7089, 11.9746],
    ["582 23", "Linköping", 58.4108, 15.6214],
    ["753 20", "Uppsala", 59.8586, 17.6389],
    ["981 31", "Kiruna", 67.8558, 20.2253],
  ],
  si: [
    ["1000", "Ljubljana", 46.0569, 14.5058],
    ["2000", "Maribor", 46.5547, 15.6459],
    ["3000", "Celje", 46.2397, 15.2677],
    ["4000", "Kranj", 46.2389, 14.3556],
    ["6000", "Koper", 45.5381, 13.7302],
    ["8000", "Novo mesto", 45.8011, 15.171],
  ],
  sk: [
    ["81101", "Bratislava", 48.1436, 17.1097],
    ["82104", "Bratislava", 48.1692, 17.1834],
    ["01001", "Žilina", 49.2231, 18.7394],
    ["04001", "Košice", 48.7164, 21.2611],
    ["94901", "Nitra", 48.3061, 18.0764],
    ["97401", "Banská Bystrica", 48.7363, 19.1462],
  ],
};

/**
 * Builds new objects on every call and keeps the order of the rows, on which findPlace relies to
 * return a town's centre.
 */
export function placesOf(country: CountryCode): Place[] {
  return rows[country].map(([postalCode, town, lat, lng]) => ({ country, postalCode, town, lat, lng }));
}

/**
 * Object.keys gives mere strings, which the filter narrows to country codes. This runs while the
 * module loads, before "plain" at the end has its value, so placesOf must not use that. flatMap
 * also passes an index, which placesOf ignores.
 */
export const allPlaces = Object.keys(rows).filter(isCountryCode).flatMap(placesOf);

/** The places whose postal code or town begins with what somebody has typed. */
export function suggestPlaces(country: CountryCode, typed: string): Place[] {
  // Input of blanks or punctuation alone shrinks to nothing. Every text begins with nothing, so
  // without the next line the whole country would be suggested.
  const start = plain(typed);
  if (!start) return [];
  // Code and town are joined so that "1010 Wi" finds Wien as "1010wi"; the town by itself lets
  // "wie" find it too.
  return placesOf(country).filter(({ postalCode, town }) =>
    [postalCode + town, town].some((name) => plain(name).startsWith(start)),
  );
}

/** The place of a town or a postal code. A code that is not listed counts to the one that begins like it. */
export function findPlace(country: CountryCode, typed: string): Place | undefined {
  const text = plain(typed);
  const places = placesOf(country);
  // Whatever isn't purely digits counts as a town, even "1010 Wien", which no town equals but the
  // suggestions find. An exact name goes before a mere beginning. Empty input ends here as well
  // and gives undefined.
  if (!/^\d+$/.test(text)) {
    return places.find(({ town }) => plain(town) === text) ?? suggestPlaces(country, typed)[0];
  }
  // Only codes with as many digits as the typed one compete, so an unfinished "10" finds nothing.
  // Blanks don't count: "111 20" has five digits.
  const alike = places.filter(({ postalCode }) => plain(postalCode).length === text.length);
  return (
    alike.find(({ postalCode }) => plain(postalCode) === text) ??
    alike.find(({ postalCode }) => postalCode.startsWith(text.slice(0, 2)) && !text.endsWith("999"))
  );
}

/**
 * In metres, which makes metresBetween return metres.
 */
const EARTH_RADIUS = 6_371_000;

/**
 * Treats the small piece of globe between the two as flat, which is close enough within a country
 * and loses accuracy over long distances. The result is in whole metres, and 0 for equal
 * positions.
 */
export function metresBetween(one: Position, other: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const north = radians(other.lat - one.lat);
  // Degrees of longitude narrow towards the poles: at 48° north one spans about 74 km instead of
  // 111. Taking the latitude halfway between gives the same distance in both directions.
  const east = radians(other.lng - one.lng) * Math.cos(radians((one.lat + other.lat) / 2));
  return Math.round(Math.hypot(north, east) * EARTH_RADIUS);
}

/** Without case, accents, blanks and punctuation. */
const plain = (text: string) =>
  text
    .normalize("NFD")
    .toLowerCase()
    .replace(/[^a-z\d]/g, "");
