import { whenLoginExpires } from "@shared/api/oauth";
import type { SharedThunk } from "@shared/reducers/reducers";

/** From now on a customer whose token can't be renewed is logged out with a notice. */
export function watchLoginExpiry(): SharedThunk {
  return (dispatch) =>
    whenLoginExpires(async () => {
      const { logout } = await import("./account");
      void dispatch(logout(true));
    });
}
