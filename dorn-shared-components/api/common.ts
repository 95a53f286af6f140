import type { Config } from "@core/configuration/configuration";
import type { FormData } from "@core/locale/locale";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The country settings and texts that the shop starts with. */
export interface InitialData {
  configuration?: {
    country?: string;
    /** Pattern such as "dd.MM.yyyy". */
    dateFormat?: string;
    /** A text: "true" or "false". */
    displayWarehouses?: string;
    trustedShopId?: string;
  };
  currency?: string;
  messages?: Record<string, string>;
  formData?: FormData;
}

export function common(config: Config) {
  const api = createApiForEndpoint("", "v2", config);
  return {
    getInitialDataDesktop: () => api.get<InitialData>("/initialData"),
    getInitialDataMobile: () => api.get<InitialData>("/initialData", { deviceType: "mobile" }),
  };
}
