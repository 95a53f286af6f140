/*
 * Finds the address of a category by its code, in the mapping handed in or else in that of the
 * global store.
 */
import { categoriesMappingSelector } from "@app/selectors/navigation";
import { getRawCategoryCode } from "@app/utils/categoryUrls";
import type { CategoriesMapping } from "@core/category/types";
import type { Config } from "@core/configuration/configuration";
import { getSeoUrl } from "@core/urls/address";

function getCategoriesMappingFromStore(): CategoriesMapping | null | undefined {
  return globalThis.reduxStore && categoriesMappingSelector(globalThis.reduxStore.getState());
}

export function getCategoryUrlFromCategoriesMapping(
  config: Config,
  value?: string,
  mapping = getCategoriesMappingFromStore(),
): string | null | undefined {
  if (!value || !mapping) return undefined;
  // The lookup uses upper case, so the case of `value` does not matter; an unknown code gives no
  // entry to read from.
  const code = getRawCategoryCode(config, value)?.toUpperCase() ?? "";
  return getSeoUrl(mapping[code]?.restSeoDTO?.url);
}
