import type { ListingAnswer, SearchProductItem } from "@core/product/received";

export const searchItem = (code: string): SearchProductItem => ({
  type: "PRODUCTDATA",
  selectedVariantCode: code,
  variantProductWrapperMap: { [code]: { data: { code, name: `Product ${code}` } } },
});

/** The first page of a listing with these products; it is the only one unless a greater count is given. */
export function listingAnswer(codes: string[], more: Partial<ListingAnswer> = {}): ListingAnswer {
  return {
    className: "RESTSearchV2DTO",
    listingData: codes.map(searchItem),
    productCount: codes.length,
    paginationInfo: { fromIndex: 0, numResultsOnPage: codes.length },
    ...more,
  };
}
