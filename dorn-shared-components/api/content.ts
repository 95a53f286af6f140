import type { CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { safeEncode } from "@core/urls/safeEncode";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** What the back end has to tell a visitor from another country. */
export type Infobox = Pick<CmsPageData, "contentSlots">;

export function content(config: Config) {
  const api = createApiForEndpoint("/content", "v3", config);
  return {
    /** A test address takes the place of the visitor's own. */
    getInfobox: (geoTestIp?: string | null) =>
      api.get<Infobox>(geoTestIp ? `/infobox?geoTestIp=${safeEncode(geoTestIp)}` : "/infobox"),
    getCmsPage: (code = "") => api.get<CmsPageData>(`/pages/${safeEncode(code)}`),
  };
}
