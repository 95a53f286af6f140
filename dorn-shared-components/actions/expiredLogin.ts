import { loadModule } from "@core/loadModule";
import { whenLoginExpires } from "@shared/api/oauth";
import type { SharedThunk } from "@shared/reducers/reducers";

/**
 * From now on a customer whose token renewal is refused is logged out with a notice; then it is the host's turn. What
 * waits for the token goes on after that, so that nothing of its end is shown for a moment and then lost.
 */
export function watchLoginExpiry(onLoggedOut?: () => void): SharedThunk {
  return (dispatch) =>
    whenLoginExpires(async () => {
      const account = await loadModule(() => import("./account"));
      if (!account) return;
      const { state } = await dispatch(account.logout(true));
      if (state === "done") onLoggedOut?.();
    });
}
