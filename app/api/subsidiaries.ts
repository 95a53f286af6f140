/*
 * Reads the subsidiaries as a full list, as those near a position, or singly by code. The client
 * gets an empty endpoint because the paths begin differently, with `subsidiaries` or `subsidiary`.
 */
import type { Config } from "@core/configuration/configuration";
import type { Position } from "@core/stores/Position";
import type { SubsidiariesAnswer, Subsidiary } from "@core/stores/Subsidiary";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function subsidiaries(config: Config) {
  const api = createApiForEndpoint("", config);
  return {
    getSubsidiaries: () => api.get<SubsidiariesAnswer>("subsidiaries"),
    // The position's `lng` goes out as the parameter `lon`.
    getNearSubsidiaries: ({ lat, lng }: Position) =>
      api.get<SubsidiariesAnswer>(`subsidiaries/near?lat=${lat}&lon=${lng}`),
    getSubsidiary: async (code: string) => api.get<Subsidiary>(`subsidiary/${pathSegment(code)}`),
  };
}
