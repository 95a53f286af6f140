/*
 * Reads the navigation through the API and passes on the categories alone, not the answer around
 * them.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { navigation } from "@app/api/navigation";

/** Loads the category tree. */
export function getNavigation(): AppRequest {
  return read({
    type: actiontypes.GET_NAVIGATION,
    send: async ({ config }) => (await navigation(config).getNavigation()).categories,
  });
}
