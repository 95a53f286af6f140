import type { CategoriesMapping, CategoryNode } from "@core/category/types";
import type { Config } from "@core/configuration/configuration";
import { osUtils } from "@core/device/osUtils";
import { environment } from "@core/environment";
import { getSeoUrl } from "@core/urls/address";

export function stripHtmlTags(value: unknown): string {
  return String(value).replace(/<\/?[^>]+>/g, "");
}

export function getTrackingDeviceType(): "app" | "mob" | "web" {
  if (environment().isNative) return "app";
  return osUtils.getDeviceType() === "DESKTOP" ? "web" : "mob";
}

/**
 * The categories of a tree by their code, with the whole tree under the root's code. Completes the tree's own
 * nodes with their place and their link. Null while there is no tree.
 */
export function flattenCategories(config: Config, tree: CategoryNode[]): CategoriesMapping | null {
  if (!tree.length) return null;

  const root: CategoryNode = { code: config.get("rootCategoryCode") ?? "root", children: tree };
  const mapping: CategoriesMapping = { [root.code]: root };
  addCategories(tree, []);
  return mapping;

  function addCategories(categories: CategoryNode[], path: string[]) {
    for (const category of categories) {
      const { code } = category;
      const children = category.children ?? [];
      const link = categoryLink(config, category);
      mapping[code] = Object.assign(category, { path, arrow: children.length > 0, link });
      addCategories(children, [...path, code]);
    }
  }
}

/** To the list of its subcategories, or else to its products. */
function categoryLink(config: Config, { code, children, restSeoDTO }: CategoryNode): string {
  const productsPath = children?.length ? null : getSeoUrl(restSeoDTO?.url);
  return productsPath ?? `${config.route("categories")}/${code}`;
}
