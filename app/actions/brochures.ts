/*
 * Fetches the full list of brochures as a `read` request, through the API set up with the store's
 * configuration.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { brochures } from "@app/api/brochures";
import type { BrochureList } from "@core/brochures/types";

export function getBrochuresAction(): AppRequest<BrochureList> {
  return read({
    type: actiontypes.REQUEST_BROCHURES,
    joins: true,
    send: ({ config }) => brochures(config).getAll(),
  });
}
