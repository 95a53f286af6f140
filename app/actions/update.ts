import { actiontypes } from "@app/actiontypes";
import { fetchLatestVersionInfo } from "@app/api/update";
import type { AppThunk } from "@app/reducer/reducers";
import { isNewerThan } from "@app/utils/isNewerThan";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { storage } from "@core/storage/storage";

/** Looks for a newer phone app; the dialog host offers the one that lands in the store. */
export function checkUpdate(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    if (!config.supports("nativeUpdateCheck") || !updateCheckAvailable({ config })) return;

    dispatch({ type: actiontypes.UPDATE_CHECK });
    try {
      const published = await fetchLatestVersionInfo({ config });
      const isNewer = isNewerThan(published, globalThis.VERSION ?? {});
      dispatch({ type: actiontypes.UPDATE_CHECK_SUCCESS, data: isNewer ? published : null });
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      dispatch({ type: actiontypes.UPDATE_CHECK_FAILURE, data: message });
    }
  };
}

/** Not while the customer's "later" still holds. */
export function updateCheckAvailable({ config }: { config: Config }): boolean {
  const postponedAt = Number(storage.local().get("lastNativeUpdateCheck"));
  const cooldown = (config.get("nativeUpdateCheck.cooldown") ?? 0) * 1000;
  if (postponedAt && Date.now() < postponedAt + cooldown) return false;
  return environment().isNative || Boolean(storage.local().get("forceUpdateCheck"));
}
