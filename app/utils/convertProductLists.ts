import type { PlainProductEntry, ReceivedItem } from "@core/product/received";
import type { ListingItem, ListingProduct } from "@core/product/types";
import { getSeoUrl } from "@core/urls/address";
import { convertItems, getSavedAmount, toPriceInfo } from "./convertProducts";

type Items = ReceivedItem[];

/** Its items lie under a property, or under the same name once more within it. */
type ListAnswer<Property extends string> = { className?: string } & {
  [Key in Property]?: Items | { [Key in Property]?: Items };
};

/** A copy of the answer with its items converted, and under the property itself wherever they lay. */
export function convertDataReceivedFromServer<
  Answer extends ListAnswer<Property>,
  Property extends string = "resultItems",
>(answer: Answer, options?: { property: Property }): Omit<Answer, Property> & Record<Property, ListingItem[]>;
export function convertDataReceivedFromServer(
  answer: { className?: string } & Record<string, Items | Record<string, Items>>,
  { property } = { property: "resultItems" },
): object {
  const found = answer[property];
  const items = (Array.isArray(found) ? found : found?.[property]) ?? [];
  const isSearchResult = ["RESTSearchV2DTO", "RESTCampaignsDTO"].includes(answer.className ?? "");
  return { ...answer, [property]: convertItems(items, isSearchResult) };
}

export function convertSearchV2Products(entries?: PlainProductEntry[]): ListingProduct[] {
  return (entries ?? []).map((entry) => {
    const { code, name, ratingData, onlineOnly, configurable, eeClass, eeClassColor, price, oldPrice } =
      entry;
    return {
      code,
      name,
      ratingData,
      onlineOnly,
      configurable,
      eeClass,
      eeClassColor,
      image: entry.picture,
      subsidiary: entry.store,
      availability: entry.availabilityStatus?.toLowerCase() ?? "",
      desktopUrl: entry.url,
      seoUrl: getSeoUrl(entry.url),
      eyecatcher: entry.eyecatchers?.map((eyecatcher) => eyecatcher.code) ?? [],
      savedAmount: getSavedAmount(oldPrice?.value, price?.value),
      price: toPriceInfo({
        price: price?.value,
        oldPrice: oldPrice?.value,
        savedPercent: entry.savedPercent,
        numberOfAsterisks: price?.specialOfferType?.numberOfAsterisks,
      }),
    };
  });
}
