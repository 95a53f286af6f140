import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { navigation } from "@app/api/navigation";

/** Loads the entries of the side menu. */
export function getMenuEntries(id: string): AppRequest {
  return read({
    type: actiontypes.REQUEST_MENU_ENTRIES,
    send: ({ config }) => navigation(config).getMenuEntries(id),
  });
}
