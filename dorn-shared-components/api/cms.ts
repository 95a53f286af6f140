import type { CmsComponentsAnswer } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { safeEncode } from "@core/urls/safeEncode";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** Components of the content management that a screen places itself. */
export function cms(config: Config) {
  const api = createApiForEndpoint("/cms", "v1", config);
  return {
    // Each code is encoded before the join, so the commas between them stay plain separators: "a"
    // and "b" ask for /components/a,b.
    getCmsComponents: (codes: string[]) =>
      api.get<CmsComponentsAnswer>(`/components/${codes.map(safeEncode).join(",")}`),
  };
}
