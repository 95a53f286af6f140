/*
 * Fetches content by its code, as a page, a single component or several components in one request,
 * with the codes encoded into the path.
 */
import type { CmsComponent, CmsComponentsAnswer, CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { safeEncode } from "@core/urls/safeEncode";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** What the editors write: whole pages, and components that a screen places itself. */
export function cms(config: Config) {
  const api = createApiForEndpoint("/cms", config);
  return {
    getCmsPage: (code: string) => api.get<CmsPageData>(`page/${safeEncode(code)}`),
    getCmsComponent: (code: string) => api.get<CmsComponent>(`component/${safeEncode(code)}`),
    // Encodes each code by itself before joining, so the commas between the codes stay plain
    // separators.
    getCMSComponents: (codes: string[]) =>
      api.get<CmsComponentsAnswer>(`components/${codes.map(safeEncode).join(",")}`),
  };
}
