/*
 * Builds the client that lists, creates and deletes the ratings of a product and asks for the
 * options of rating it.
 */
import type { Config } from "@core/configuration/configuration";
import type { NewRating, RatingListAnswer, RatingOptions } from "@core/product/ratings";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function ratings(config: Config) {
  const api = createApiForEndpoint("/products", "v3", config);
  // Ratings live below their product, so the endpoint is that of the products. Product "12" gives
  // `/12/ratings`, and a deletion appends the rating's id.
  const ratingsOf = (productCode: string) => `/${pathSegment(productCode)}/ratings`;
  return {
    getRatings: async (productCode: string) => api.get<RatingListAnswer>(ratingsOf(productCode)),

    createRating: async (productCode: string, rating: NewRating) =>
      api.post(ratingsOf(productCode), { data: rating }),

    deleteRating: async (productCode: string, id: string) =>
      api.del(`${ratingsOf(productCode)}/${pathSegment(id)}`),

    getOptions: async (productCode: string): Promise<RatingOptions> => api.options(ratingsOf(productCode)),
  };
}
