/*
 * Turns a product of the range into the record that the rest of the backend sends out. Names,
 * colours and prices are resolved for one country, and the rules on whether a product can be
 * ordered or reserved are settled here once. Tiles pick from the record, the product's own answer
 * extends it, and configuredProductData takes its texts from it. Goods sold by area also carry the
 * amount and price of one package, from the same packagesFor that works out larger areas.
 */
import type {
  ConfiguredProductData,
  PriceInfo,
  ProductRecord,
  RatingData,
  UnitBasedData,
} from "@core/product/types";
import type { Media } from "@core/urls/media";
import { type Category, categories } from "@sandbox/data/categories";
import { asConfigured } from "@sandbox/data/configurations";
import type { CountryCode } from "@sandbox/data/countries";
import { dataSheetPath } from "@sandbox/data/dataSheets";
import { roundAmount } from "@sandbox/data/prices";
import { dimensionsOf } from "@sandbox/data/productFacts";
import { type Product, pricesOf, standsIn } from "@sandbox/data/products";
import { colours, energyColours, materials } from "@sandbox/data/range/properties";
import { type Text, textFor } from "@sandbox/texts/text";
import { round } from "es-toolkit";
import { slug } from "./navigation";

/** The sandbox knows the price and the address of all its products. */
export type SentProduct = ProductRecord & { price: PriceInfo; desktopUrl: string };

/** A product as baskets and orders hold it. Tiles show a part of it, and the product's own answer adds to it. */
export function productRecord(country: CountryCode, product: Product): SentProduct {
  // A product without a status counts as available online.
  const { code, eeClass, packageSize, bargain, availabilityStatus = "ONLINEAVAILABLE" } = product;
  const text = (text: Text) => textFor(country, text);
  const name = text(product.name);
  const color = text(colours[product.colour].name);
  const material = text(materials[product.material]);
  const { price, oldPrice, savedPercent } = pricesOf(country, product);
  // Ordering and reserving are decided separately. A product with ONLYINSTORE can be reserved but
  // not ordered, an onlineOnly one can be ordered but not reserved, and a bargain allows neither,
  // which makes it not sellable.
  const isOrderable = !bargain && availabilityStatus === "ONLINEAVAILABLE";
  const isReservable = !bargain && !product.onlineOnly && availabilityStatus !== "NOTAVAILABLE";
  // The article number splits the code after four characters: 21010101 becomes 2101.0101. In the
  // address "h" marks a bargain and "p" any other product, and the code comes last. The brand
  // picture's file name includes its size, 40 wide for each letter, so a name of five letters asks
  // for 200x100. Fields about packages exist only if the product has a packageSize.
  return {
    code,
    name,
    articleNumber: `${code.slice(0, 4)}.${code.slice(4)}`,
    desktopUrl: `https://www.dornvale.example/${bargain ? "h" : "p"}/${slug(name)}-${code}`,
    mainPicture: pictureRecord(product.picture, name),
    brands: [
      {
        name: product.brand,
        urlCode: slug(product.brand),
        picture: pictureRecord(
          `brand-${slug(product.brand)}-${product.brand.length * 40}x100`,
          product.brand,
        ),
      },
    ],
    color,
    type: material,
    dimensions: dimensionsOf(product),
    productSummaryPairs: [dimensionsOf(product), material, color].join("|"),
    trackingInfo: {
      categoryCode: product.category,
      categoryNames: categoriesAbove(product).map((category) => text(category.name)),
    },
    ratingData: ratingData(product),
    price: {
      current: price,
      old: oldPrice,
      savedPercent,
      showPrice: true,
      showOldPrice: oldPrice !== undefined,
      numberOfAsterisks: product.asterisks ?? 0,
    },
    ...(packageSize && {
      productUnitDiffersToPriceUnit: true,
      sellingAmount: packageSize,
      sellingUnit: "m²",
      pricePerSellingUnit: price,
      defaultUnitBasedCalculationData: packagesFor(country, product, packageSize),
    }),
    eyecatcher: product.eyecatcher ?? [],
    eeClass,
    eeClassColor: eeClass && energyColours[eeClass],
    availabilityStatus,
    onlineOnly: product.onlineOnly ?? false,
    configurable: product.configurable ?? false,
    brandVideoShown: product.brandVideoShown ?? false,
    schnaeppchen: bargain !== undefined,
    sellable: isOrderable || isReservable,
    basketShown: isOrderable,
    maxOrderableAmount: isOrderable ? 10 : undefined,
    reserveable: isReservable,
    maxReservableAmount: isReservable ? 3 : undefined,
  };
}

/** The whole packages that cover an area, for a product that is priced by it. */
export function packagesFor(country: CountryCode, product: Product, squareMetres: number): UnitBasedData {
  // Without a packageSize each package counts as one square metre.
  const { packageSize = 1 } = product;
  // Rounded first: 3 packages of 2.2 are 6.6, but 6.6 / 2.2 need not be 3.
  const packageAmount = Math.ceil(round(squareMetres / packageSize, 6));
  // Only whole packages are delivered: 16 m² at 2.22 need 7.2 packages, so 8 are sent, which is
  // 17.76 m². Rounding removes the tail that multiplying decimals can leave.
  const deliveryAmount = round(packageAmount * packageSize, 3);
  // The price follows the delivered area and not the one asked for: at 10 per m² those 16 m² cost
  // 177.6. An area of 0 gives 0 throughout.
  return {
    packageAmount,
    deliveryAmount,
    productUnitBasedAmount: deliveryAmount,
    price: roundAmount(country, deliveryAmount * pricesOf(country, product).price),
  };
}

/** What a basket says of a product that comes from the configurator. */
export function configuredProductData(
  country: CountryCode,
  product: Product,
  configuredId: string,
): ConfiguredProductData {
  // Name, size, material and colour describe the configured piece, while the product number and
  // the data sheet below stay with the product it was made from.
  const { name, dimensions, type, color } = productRecord(country, asConfigured(product, configuredId));
  return {
    configuredId,
    name: textFor(country, { de: `${name} nach Maß`, en: `${name}, made to measure` }),
    productNumber: `K-${product.code}`,
    summary: textFor(country, {
      de: `Maße: ${dimensions}<br>Material: ${type}<br>Farbe: ${color}`,
      en: `Size: ${dimensions}<br>Material: ${type}<br>Colour: ${color}`,
    }),
    datasheets: [{ dataSheetCode: "facts", dataSheetUrl: dataSheetPath(product, "facts") }],
  };
}

/** Some screens know a picture by its file name, others by its hash. */
export const pictureRecord = (file: string, altText: string): Media => ({
  filename: file,
  hashCode: file,
  altText,
});

/**
 * Stars are whole, so an average of 4.5 shows 5, while the statistics keep the average as it is. A
 * product without ratings has 0 stars and no statistics. Bargains can't be rated.
 */
function ratingData({ rating, ratingsDisabled, bargain }: Product): RatingData {
  return {
    restType: "Rating",
    ratingEnabled: !ratingsDisabled && !bargain,
    isRated: false,
    ratingStars: Math.round(rating?.average ?? 0),
    ratingStatisticData: rating && { ratingAverageRounded: rating.average, ratingCount: rating.count },
  };
}

/** From the widest to the one that it stands in. */
export function categoriesAbove(product: Product, among: Category[] = categories): Category[] {
  // At each level the first category that the product stands in is taken, and the search goes on
  // among its children. It ends where no child fits or there are none, and a product that fits
  // nowhere gets an empty list.
  const category = among.find(({ code }) => standsIn(product, code));
  return category ? [category, ...categoriesAbove(product, category.children ?? [])] : [];
}
