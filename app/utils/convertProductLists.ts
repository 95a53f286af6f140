import type { ReceivedItem } from "@core/product/received";
import type { ListingItem } from "@core/product/types";
import { convertItems } from "./convertProducts";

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
