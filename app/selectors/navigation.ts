import type { RootState } from "@app/reducer/reducers";
import { flattenCategories } from "@app/utils/datautils";
import type { CategoriesMapping, CategoryNode } from "@core/category/types";
import type { Config } from "@core/configuration/configuration";

const noCategories: CategoryNode[] = [];

/** The category tree as the back end sent it; empty until it has been loaded. */
export function categoriesSelector({ navigation }: RootState): CategoryNode[] {
  const { categoriesMapping }: { categoriesMapping?: unknown } = navigation;
  return Array.isArray(categoriesMapping) ? categoriesMapping : noCategories;
}

export const configSelector = ({ config }: RootState) => config;

/** Kept by hand: this one selector would bring the whole of `reselect` into the first load. */
const mappings = new WeakMap<CategoryNode[], { config: Config; mapping: CategoriesMapping | null }>();

/** Every category by its code; null while there is no tree. */
export function categoriesMappingSelector(state: RootState): CategoriesMapping | null {
  const config = configSelector(state);
  const tree = categoriesSelector(state);
  const known = mappings.get(tree);
  if (known?.config === config) return known.mapping;
  const mapping = flattenCategories(config, tree);
  mappings.set(tree, { config, mapping });
  return mapping;
}
