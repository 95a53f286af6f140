import type { Text } from "@sandbox/texts/text";
import type { Colour, EnergyClass, Maker, Material, Size } from "./properties";

/** An article: one model in one colour and one size. Its amounts are euros; `localPrice` converts them. */
export interface Product {
  /** The six digits of its model and two of its own. */
  code: string;
  /** Articles of one model are each other's variants, by colour and by width. */
  model: string;
  /** The model's proper name, such as "Luneta". Models that share it form a series. */
  series: string;
  name: Text;
  /** One plain sentence. */
  teaser: Text;
  /** Markup. */
  description: Text;
  /** Code of the lowest category that it stands in. */
  category: string;
  brand: Maker;
  colour: Colour;
  material: Material;
  size: Size;
  /** File name of the main picture. */
  picture: string;
  /** File names of all views, the main picture first. */
  pictures: string[];
  /** File name at the video host. */
  video?: string;
  price: number;
  oldPrice?: number;
  /** Number of notes that belong to the price. */
  asterisks?: number;
  eyecatcher?: ("sale" | "special_offer" | "new" | "bestprice" | "liveshopping" | "campaign")[];
  /** Of the whole model; not given while nobody has rated it. */
  rating?: { average: number; count: number };
  /** Customers can't rate it. */
  ratingsDisabled?: boolean;
  /** Pieces sold last month, which decides the order of a listing. */
  sales: number;
  /** Days since it came into the range. */
  age: number;
  /** Can be ordered online when not given; "NOTAVAILABLE" is sold out. */
  availabilityStatus?: "ONLYINSTORE" | "NOTAVAILABLE";
  /** No store shows or keeps it. */
  onlineOnly?: boolean;
  /** Bulky goods come by carrier. */
  shipping: "parcel" | "carrier";
  /** Working days until it arrives. */
  deliveryDays: number;
  /** What it costs to have one piece assembled; not given where there is nothing to assemble. */
  assemblyCost?: number;
  configurable?: boolean;
  eeClass?: EnergyClass;
  /** File name of the picture of its energy label. */
  eeLabel?: string;
  /** Square metres in a package; the price is then that of one square metre. */
  packageSize?: number;
  /** A single piece that a store sells off. Every country has a store of that code. */
  bargain?: { store: string; isSold?: boolean };
  /** The brand's terms are shown before it goes into the cart. */
  brandVideoShown?: boolean;
}
