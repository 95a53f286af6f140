import type { RootState } from "@app/reducer/reducers";
import { flattenCategories } from "@app/utils/datautils";
import type { CategoryNode } from "@core/category/types";
import { createSelector } from "reselect";

const noCategories: CategoryNode[] = [];

/** The category tree as the back end sent it; empty until it has been loaded. */
export function categoriesSelector({ navigation }: RootState): CategoryNode[] {
  const { categoriesMapping }: { categoriesMapping?: unknown } = navigation;
  return Array.isArray(categoriesMapping) ? categoriesMapping : noCategories;
}

export const configSelector = ({ config }: RootState) => config;

/** Every category by its code; null while there is no tree. */
export const categoriesMappingSelector = createSelector(
  [configSelector, categoriesSelector],
  flattenCategories,
);
