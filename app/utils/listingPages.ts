/*
 * Adds a received page to a listing without changing the previous object. The page's items are
 * converted, marked as sold where offer ids are known, and paired into rows, while the counts are
 * taken from the raw items.
 */
import type { ListingData, ListingRow, ReceivedPage } from "@core/listing/types";
import type { OfferIds } from "@core/product/received";
import type { ListingItem } from "@core/product/types";
import { chunk } from "es-toolkit";
import { convertDataReceivedFromServer } from "./convertProductLists";
import { isCampaign } from "./convertProducts";

/** The listing with one more page. */
export function generateListingObject(previous: ListingData, page: ReceivedPage): ListingData {
  // A page without offer ids keeps using those of the page before.
  const { productList, offerIds = previous.offerIds } = page;
  const { listingData: received = [], productCount, paginationInfo, restType, seoData } = productList;
  const items = convertDataReceivedFromServer(productList, { property: "listingData" }).listingData;
  const productPages = [...(previous.productPages ?? []), prepareProductRows(items, offerIds)];
  // From index 40 with 40 results the page ends at 80, so a count of 95 means more to come.
  // Without paging data the end is Infinity and no further page is expected.
  const pageEnd = paginationInfo ? paginationInfo.fromIndex + paginationInfo.numResultsOnPage : Infinity;
  return {
    offerIds,
    productPages,
    productCount,
    pageCount: productPages.length,
    productsLoadedCount: (previous.productsLoadedCount ?? 0) + received.length,
    hasProductsInStore: hasProductsInStore(received),
    hasMoreProducts: (productCount ?? 0) > pageEnd,
    restType,
    categoryName: productList.category?.name ?? "",
    seoData,
  };
}

function prepareProductRows(items: ListingItem[], { offerIds = [] }: OfferIds = {}): ListingRow[] {
  // An empty id list means nothing is known about offers; checking against it would mark every
  // product as sold.
  const checked = offerIds.length > 0 ? items.map((item) => withSoldMark(item, offerIds)) : items;
  // Five items give three rows, the last with a single product.
  return chunk(checked, 2).map((products) => ({ products }));
}

function withSoldMark(item: ListingItem, offerIds: string[]): ListingItem {
  if (isCampaign(item) || !/^(fredhopperproductdto|productdata)$/i.test(item.type ?? "")) return item;
  // An empty variant also falls back to the code.
  return { ...item, alreadySold: !offerIds.includes(item.articleVariant || item.code) };
}

const hasProductsInStore = (items: { type?: string }[]) =>
  items.some(({ type = "" }) => /^(fredhopperproductdto(group)?|productdata)$/i.test(type));
