import { read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { loadInBackground } from "@core/loadModule";
import { storage } from "@core/storage/storage";

/** Looks for a newer phone app; the dialog host offers the one that lands in the store. */
export function checkUpdate(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    if (!config.supports("nativeUpdateCheck") || !updateCheckAvailable({ config })) return;

    // The web shop's first load does without it.
    const send = async () =>
      (await loadInBackground(() => import("./findNewerVersion")))?.findNewerVersion(config) ?? null;
    await dispatch(read({ type: actiontypes.UPDATE_CHECK, send }));
  };
}

/** Not while the customer's "later" still holds. */
export function updateCheckAvailable({ config }: { config: Config }): boolean {
  const postponedAt = Number(storage.local().get("lastNativeUpdateCheck"));
  const cooldown = (config.get("nativeUpdateCheck.cooldown") ?? 0) * 1000;
  if (postponedAt && Date.now() < postponedAt + cooldown) return false;
  return environment().isNative || Boolean(storage.local().get("forceUpdateCheck"));
}
