import { campaigns } from "@sandbox/data/campaigns";
import type { CountryCode } from "@sandbox/data/countries";
import { type Product, products } from "@sandbox/data/products";
import { energyColours } from "@sandbox/data/range/properties";
import { textFor } from "@sandbox/texts/text";
import type { Family } from "./endpoints";
import { slug } from "./navigation";

interface CampaignQuery {
  campaignSearchList?: { campaignId?: string; maxShown?: number }[];
}

/** The products of content pages, by campaign or by their codes. */
export const productCells: Family = ({ v2 }) => {
  v2.get<object>("/campaign", ({ country, query }) => {
    const { campaignSearchList = [] }: CampaignQuery = JSON.parse(query.search ?? "{}");
    return {
      campaigns: campaignSearchList.map(({ campaignId = "", maxShown }) => ({
        campaignId,
        items: cellItems(country, campaigns[campaignId]?.slice(0, maxShown) ?? []),
      })),
    };
  });

  v2.get<object>("/product/cellData", ({ country, query }) => ({
    listingData: cellItems(country, (query.codes ?? "").split(",")),
  }));
};

const cellItems = (country: CountryCode, codes: string[]) =>
  codes.flatMap((code) => {
    const product = products.find((entry) => entry.code === code);
    return product ? [cellItem(country, product)] : [];
  });

/** A product as searches and campaigns list it. */
export function cellItem(country: CountryCode, product: Product) {
  const { code, picture, price, oldPrice, eeClass } = product;
  const name = textFor(country, product.name);
  const data = {
    code,
    name,
    url: `https://www.dornvale.example/p/${slug(name)}-${code}`,
    images: [{ hashCode: picture, altText: name }],
    ratingData: product.rating && {
      ratingEnabled: true,
      ratingStatisticData: {
        ratingAverageRounded: product.rating.average,
        ratingCount: product.rating.count,
      },
    },
    availabilityStatus: product.availabilityStatus ?? "ONLINEAVAILABLE",
    eyecatchers: product.eyecatcher ?? [],
    onlineOnly: product.onlineOnly ?? false,
    configurable: product.configurable ?? false,
    priceData: {
      price,
      oldPrice,
      savedPercent: oldPrice && Math.round((1 - price / oldPrice) * 100),
      numberOfAsterisks: product.asterisks ?? 0,
    },
    energyEfficiencyData: eeClass && { eeClass, eeClassColor: energyColours[eeClass] },
  };
  return { type: "PRODUCTDATA", selectedVariantCode: code, variantProductWrapperMap: { [code]: { data } } };
}
