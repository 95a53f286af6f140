import type { ComponentType } from "react";

/** The showcase's pages by the last part of their address, as in /sandbox/forms. */
export const pages: Partial<Record<string, () => Promise<{ default: ComponentType }>>> = {
  forms: () => import("./forms/FormsPage"),
  kit: () => import("./kit/KitPage"),
  list: () => import("./kit/ListPage"),
};
