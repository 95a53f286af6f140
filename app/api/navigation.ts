/*
 * Reads the category tree from the address of "/navigation" itself, and a menu entry by its id
 * from "cms" below it.
 */
import type { CategoryNode } from "@core/category/types";
import type { MenuEntry } from "@core/cms/MenuEntry";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function navigation(config: Config) {
  const api = createApiForEndpoint("/navigation", config);
  return {
    getNavigation: () => api.get<{ categories: CategoryNode[] }>(""),
    getMenuEntries: (id: string) => api.get<MenuEntry>(`cms?id=${id}`),
  };
}
