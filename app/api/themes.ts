/*
 * Reads the list of themes, the details of one theme and its products, all under `/theme`. The
 * theme's code passes through `pathSegment` before it becomes part of a path.
 */
import type { Config } from "@core/configuration/configuration";
import type { FlatPriceItem } from "@core/product/received";
import type { Inspirations, ThemeAnswer, ThemeList } from "@core/themes/types";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function themes(config: Config) {
  const api = createApiForEndpoint("/theme", config);
  return {
    getThemes: () => api.get<ThemeList>("all"),
    getThemeDetails: (code: string) => api.get<ThemeAnswer>(`detail/${pathSegment(code)}`),
    // Here the code leads the path, whereas the details put it after `detail/`.
    getInspirations: (code: string) => api.get<Inspirations<FlatPriceItem>>(`${pathSegment(code)}/products`),
  };
}
