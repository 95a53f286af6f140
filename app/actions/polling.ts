import { common } from "@app/api/common";
import type { AppThunk } from "@app/reducer/reducers";
import { environment } from "@core/environment";

/** Leaves the server-error page as soon as the back end answers again. */
export function PollingAction(): AppThunk<Promise<void>> {
  return async (_dispatch, getState) => {
    try {
      await common(getState().config).getCSRFToken();
    } catch {
      return;
    }
    // The way back must not lead to the server-error page.
    if (!environment().isNative) return window.location.replace("/");
    // The phone app only has another hash then.
    window.location.replace("#");
    setTimeout(() => window.location.reload(), 300);
  };
}
