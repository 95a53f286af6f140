import type { CmsHotspot } from "@core/cms/types";
import type { SearchProductItem } from "@core/product/received";

/** A product's place in a picture. */
export interface Marker {
  name?: string;
  /** In percent of the picture. */
  left: number;
  top: number;
}

/** One without a product, or on the picture's edge, is an editor's slip. */
export function isValidHotspot({ productCode, positionX = 0, positionY = 0 }: CmsHotspot): boolean {
  return Boolean(productCode) && [positionX, positionY].every((position) => position > 0 && position < 1);
}

/** Gives each hotspot its product: the first marker belongs to the first item, and so on. Others follow. */
export function markProducts(hotspots: CmsHotspot[], items: SearchProductItem[]) {
  const marked = hotspots
    .filter(isValidHotspot)
    .flatMap(({ productCode = "", positionX = 0, positionY = 0 }) => {
      const item = items.find(({ selectedVariantCode }) => selectedVariantCode === productCode);
      const name = item?.variantProductWrapperMap?.[productCode]?.data?.name;
      return item ? [{ item, marker: { name, left: positionX * 100, top: positionY * 100 } }] : [];
    });
  const markedItems = marked.map(({ item }) => item);
  return {
    markers: marked.map(({ marker }): Marker => marker),
    items: [...markedItems, ...items.filter((item) => !markedItems.includes(item))],
  };
}
