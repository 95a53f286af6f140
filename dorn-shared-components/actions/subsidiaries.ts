import type { Config } from "@core/configuration/configuration";
import { byDistance } from "@core/stores/byDistance";
import { isWarehouse, type Subsidiary } from "@core/stores/Subsidiary";
import { actionTypes } from "@shared/actionTypes";
import { subsidiaries } from "@shared/api/subsidiaries";
import { partition } from "es-toolkit";
import { read, type SharedRequest } from "./requests";

/** Loads the stores that a form offers as choices. */
export function getSubsidiaries(): SharedRequest<Subsidiary[]> {
  return read({
    type: actionTypes.SHARED_GET_SUBSIDIARIES,
    async send({ config }) {
      const answer = await subsidiaries(config).getSubsidiaries();
      return prepareSubsidiaries(config, answer?.subsidiaries);
    },
  });
}

/** The stores, then the warehouses where the country shows them; of each the nearest first. */
export function prepareSubsidiaries(config: Config, all: Subsidiary[] = []): Subsidiary[] {
  const [warehouses, stores] = partition([...all].sort(byDistance), isWarehouse);
  return config.get("displayWarehouses") ? [...stores, ...warehouses] : stores;
}
