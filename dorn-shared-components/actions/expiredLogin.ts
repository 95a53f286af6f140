import { loadModule } from "@core/loadModule";
import { whenLoginExpires } from "@shared/api/oauth";
import type { SharedThunk } from "@shared/reducers/reducers";

/** From now on a customer whose token can't be renewed is logged out with a notice; then it is the host's turn. */
export function watchLoginExpiry(onLoggedOut?: () => void): SharedThunk {
  return (dispatch) =>
    whenLoginExpires(async () => {
      const account = await loadModule(() => import("./account"));
      if (!account) return;
      void dispatch(account.logout(true)).then(({ state }) => state === "done" && onLoggedOut?.());
    });
}
