import type { RestSeoDTO } from "@core/cms/types";
import type { Media } from "@core/urls/media";

/** A category of the back end's category tree. */
export interface CategoryNode {
  code: string;
  /** May hold markup. */
  name?: string;
  children?: CategoryNode[];
  restSeoDTO?: RestSeoDTO;
  image?: Media;
  icon?: string;
  /** Codes of the categories above, from the top level down. */
  path?: string[];
  /** Whether the category has subcategories. */
  arrow?: boolean;
  /** Where the menus lead. */
  link?: string;
}

export type CategoriesMapping = Record<string, CategoryNode>;
