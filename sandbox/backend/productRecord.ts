import type { ListingProduct, ProductRecord } from "@core/product/types";
import type { CountryCode } from "@sandbox/data/countries";
import type { Product } from "@sandbox/data/products";
import { colours, energyColours, materials } from "@sandbox/data/range/properties";
import { type Text, textFor } from "@sandbox/texts/text";
import { slug } from "./navigation";

/** A product as the shop's tiles, headers and cart entries read it. */
export function productRecord(country: CountryCode, product: Product): ListingProduct & ProductRecord {
  const { code, price, oldPrice, eeClass, packageSize, rating, bargain, size } = product;
  const text = (text: Text) => textFor(country, text);
  const name = text(product.name);
  const picture = { filename: product.picture, hashCode: product.picture, altText: name };
  const saved = oldPrice ? oldPrice - price : 0;
  return {
    code,
    name,
    articleNumber: `${code.slice(0, 4)}.${code.slice(4)}`,
    seoUrl: `/${bargain ? "h" : "p"}/${slug(name)}-${code}`,
    image: picture,
    mainPicture: picture,
    price: {
      current: price,
      old: oldPrice,
      savedPercent: oldPrice && Math.round((saved / oldPrice) * 100),
      showPrice: true,
      showOldPrice: saved > 0,
      asterisks: "*".repeat(product.asterisks ?? 0),
    },
    savedAmount: saved >= 50 ? Math.round(saved) : saved,
    ...(packageSize && {
      productUnitDiffersToPriceUnit: true,
      sellingAmount: packageSize,
      sellingUnit: "m²",
      pricePerSellingUnit: price,
    }),
    eyecatcher: product.eyecatcher,
    onlineOnly: product.onlineOnly,
    ratingData: rating && {
      ratingEnabled: true,
      ratingStatisticData: { ratingAverageRounded: rating.average, ratingCount: rating.count },
    },
    productSummaryPairs: [
      `${size.width} × ${size.depth} × ${size.height} cm`,
      text(materials[product.material]),
      text(colours[product.colour].name),
    ].join("|"),
    eeClass,
    eeClassColor: eeClass && energyColours[eeClass],
    configurable: product.configurable,
    availability: (product.availabilityStatus ?? "ONLINEAVAILABLE").toLowerCase(),
    subsidiary: bargain?.store,
    alreadySold: bargain?.isSold,
    basketShown: !bargain && !product.availabilityStatus,
    maxOrderableAmount: 10,
    maxReservableAmount: 3,
  };
}
