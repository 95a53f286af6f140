/*
 * Wraps the one GET under `/restaurant`; calling `restaurant` only builds the client, the request
 * waits for `getRestaurants`.
 */
import type { Config } from "@core/configuration/configuration";
import type { RestaurantsAnswer } from "@core/stores/Restaurants";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function restaurant(config: Config) {
  const api = createApiForEndpoint("/restaurant", config);
  return { getRestaurants: () => api.get<RestaurantsAnswer>("/all") };
}
