import type { CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function cms(config: Config) {
  const api = createApiForEndpoint("/cms", config);
  return { getCmsPage: (code: string) => api.get<CmsPageData>(`page/${encodeURIComponent(code)}`) };
}
